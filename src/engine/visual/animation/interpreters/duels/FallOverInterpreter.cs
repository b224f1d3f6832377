using static VisualEngine.ActionInterpreterHelpers;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

internal sealed class FallOverInterpreter : IActionInterpreter
{
    private const AnimationLibraryTag k_FallOverTags = Tag.Fouled, k_HeaderTags = Tag.Header;

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is FallOverActionEvent fall)
            FallOver(fall, fall.StartTime, plan, fall.PauseLength, fall.PostHeader);
    }

    public static void FallOver(ActionEvent newEvent, float time, VisualEnginePlan plan, float pauseLength, bool isAfterHeader)
    {
        (AnimationLibraryTag mandatory, AnimationLibraryTag excluded) =
            isAfterHeader ? (k_FallOverTags | k_HeaderTags, Tag.None) : (k_FallOverTags, k_HeaderTags);
        List<AnimationMetaData> falls = GetUpInterpreter.Prefer(
            Library.FindMatchingAnimations(mandatory, Tag.None, excluded),
            static record => !GetUpInterpreter.IsGettingUp(record) && record.RootMotionMovement == null);
        if (falls.Count == 0)
        {
            Debug.LogError($"No animations found with tags {mandatory}|{excluded}");
            return;
        }
        // The longest that is over before play goes on, or else the nearest.
        AnimationMetaData fall =
            falls.MinBy(record => (record.Clip!.Length >= pauseLength, MathF.Abs(record.Clip.Length - pauseLength)));
        plan.Play(newEvent, newEvent.Subject, fall, isAfterHeader ? time - fall.InputContactTime : time);
    }
}
