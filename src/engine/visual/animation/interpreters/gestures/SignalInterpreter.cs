using static VisualEngine.ActionInterpreterHelpers;

namespace VisualEngine;

internal sealed class SignalInterpreter : IActionInterpreter
{
    private const string k_PointAnimationName = "Pointing Where to play ball";

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent.EventType != ActionEventType.Signal)
            return;
        AnimationMetaData record = Library.GetAnimationWithName(k_PointAnimationName);
        plan.Play(newEvent, newEvent.Subject, record, newEvent.StartTime, AnimationBody.Upper, weight: Chance.Range(0.5f, 0.9f));
    }
}
