/*
 * Plays the clip that the signal event names on the subject's upper body, with a random weight
 * between 0.5 and 0.9 to vary its strength.
 */
using static VisualEngine.ActionInterpreterHelpers;

namespace VisualEngine;

internal sealed class SignalInterpreter : IActionInterpreter
{
    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is not SignalActionEvent signal)
            return;
        AnimationMetaData record = Library.GetAnimationWithName(signal.ClipName);
        plan.Play(newEvent, newEvent.Subject, record, newEvent.StartTime, AnimationBody.Upper, weight: Chance.Range(0.5f, 0.9f));
    }
}
