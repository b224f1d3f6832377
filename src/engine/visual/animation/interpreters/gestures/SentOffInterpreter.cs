/*
 * Plays a clip of denial, picked by seed, on the man sent off; unlike the emotion itself, it turns
 * him towards nobody and sets no blend times.
 */
using static VisualEngine.ActionInterpreterHelpers;

namespace VisualEngine;

internal sealed class SentOffInterpreter : IActionInterpreter
{
    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        List<AnimationMetaData> records = EmotionInterpreter.ClipsShowing(Emotion.Denial);
        if (records.Count == 0)
            Debug.LogError("SentOffInterpreter: No disappointed emotion found");
        plan.Play(newEvent, newEvent.Subject, PickSeeded(records), newEvent.StartTime);
    }
}
