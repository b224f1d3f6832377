/*
 * Gives a goal celebration its clip, chosen at random among the goal reactions whose metadata name
 * the event's type: background or scorer. The clip is played once at the event's start, and a
 * looping one is then laid again and again up to shortly before the subject's next action. Events
 * of another kind, or a type without clips, add nothing to the plan.
 */
using static VisualEngine.ActionInterpreterHelpers;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

internal sealed class CelebrationInterpreter : IActionInterpreter
{
    private const AnimationLibraryTag k_GoalCelebrationTags = Tag.Goal | Tag.Reaction;
    private const float k_StartAnimationOffset = 1;

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is not GoalCelebrationActionEvent celebration)
            return;
        CelebrationType type = celebration.IsBackground ? CelebrationType.Background : CelebrationType.Scorer;
        List<AnimationMetaData> records = Library.FindMatchingAnimations(k_GoalCelebrationTags)
            .FindAll(record => record.Clip != null && DataOf(record)?.CelebrationType == type);
        if (records.Count == 0)
            return;
        AnimationMetaData chosen = Chance.Pick(records);
        CelebrationMetadata data = DataOf(chosen)!;
        plan.Play(newEvent, newEvent.Subject, chosen, newEvent.StartTime, data.ToPlayOn);

        // The repeats are counted back from the next action, so that the last is over in time.
        float length = chosen.Clip!.Length, end = newEvent.NextActionStart - k_StartAnimationOffset;
        // An endless wait, or a clip without length, would keep the loop below from ever ending.
        if (data.CelebrationPlayMode != CelebrationPlayMode.Looping || length <= 0 || !float.IsFinite(end))
            return;
        // With start 0, end 20 and a clip of 4 seconds, repeats begin at 12, 8 and 4; at back = 5
        // the test gives -4 and stops.
        for (int back = 2; end - (back + 1) * length >= newEvent.StartTime; back++)
            plan.Play(newEvent, newEvent.Subject, chosen, end - back * length, data.ToPlayOn);
    }

    private static CelebrationMetadata? DataOf(AnimationMetaData record) =>
        record.GetQueryData<CelebrationMetadata>(QueryDataType.Celebration);
}
