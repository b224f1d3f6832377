using static VisualEngine.ActionInterpreterHelpers;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

internal sealed class FallOverInterpreter : IActionInterpreter
{
    private const AnimationLibraryTag k_FallOverTags = Tag.Fouled, k_HeaderTags = Tag.Header;

    /// <summary>From the pushing man to the pushed one, whom his hands then reach.</summary>
    private const float PushMetres = 0.58f;

    private const float BlendSeconds = 0.4f;

    /// <summary>
    /// Degrees between the way from the fouler and the way of the fall: who is tripped goes on past the leg, who is pushed goes
    /// where he is pushed.
    /// </summary>
    private const float MostOffTripped = 110, MostOffPushed = 40, SeesPush = 110;

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        // A tackle may have shown already what it led to.
        if (newEvent is not FallOverActionEvent { Subject: { } subject } fall
            || fall.AnimationData.HasDataForEntity(subject.EntityID))
            return;
        if (plan.NodeOf(fall.Fouler) is { } fouler && plan.NodeOf(fall.Subject) is { } fouled)
            BringDown(fall, fall.IsPushed, plan, fouler, fouled);
        else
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

    /// <summary>
    /// One event moves two men: he falls away from the other, who is seen to push him unless he tackles. At its moment he is in
    /// his clip already, and has just lost his balance.
    /// </summary>
    public static void BringDown(ActionEvent fall, bool isPushed, VisualEnginePlan plan, AnimationPlayerNode fouler,
        AnimationPlayerNode fouled)
    {
        float time = fall.StartTime, facing = Headings.Of(fouled.GetRotation(time));
        Vector3 place = fouled.GetRunPosition(time);
        string forwards = fall is InjuredActionEvent ? FallOverActionEvent.Hurt : FallOverActionEvent.Forwards;
        if (!isPushed)
        {
            if (Library.GetAnimationWithName(forwards) is not { Clip: not null } record)
                return;
            float most = fall is InjuredActionEvent ? 0 : MostOffTripped;
            LaidClip laid = ClearFall.Lay(record, isMirrored: false, QueryInformation.FixedDirection.PlayerIn, fouled);
            (place, float heading) =
                ClearFall.Find(laid, plan.BallTimeline, fouled, fouler, isBroughtDown: true, time, facing, most);
            Move(fall, plan, fouled, forwards, place, heading);
            return;
        }
        Vector3 way = (place - fouler.GetRunPosition(time)) with { Y = 0 };
        float away = way.Length() < 0.1f
            ? Headings.Of(fouler.GetRotation(time))
            : Headings.DegreesPerRadian * MathF.Atan2(way.X, way.Z);
        float off = Headings.Turn(away, facing);
        if (MathF.Abs(off) > SeesPush && fall is not InjuredActionEvent)
            Move(fall, plan, fouled, FallOverActionEvent.Backwards, place, away + 180);
        else
            Move(fall, plan, fouled, forwards, place, away + Math.Clamp(off, -MostOffPushed, MostOffPushed));
        Vector3 behind = place - Vector3.Transform(Vector3.UnitZ, Headings.Facing(away)) * PushMetres;
        Move(fall, plan, fouler, FallOverActionEvent.Pushing, behind, away);
    }

    /// <summary>The clip's contact falls on the event.</summary>
    private static void Move(ActionEvent action, VisualEnginePlan plan, AnimationPlayerNode node, string name, Vector3 place,
        float heading)
    {
        AnimationMetaData record = Library.GetAnimationWithName(name);
        if (record.Clip == null)
            return;
        var clip = new VisualEngineScheduledClip
        {
            entityId = node.EntityID,
            animationMetaData = record,
            animationStartTime = action.StartTime - record.InputContactTime,
            ApplyRootMotion = true,
            StartRotation = Headings.Facing(heading),
            EventPosition = place with { Y = 0 },
            FixedDirection = QueryInformation.FixedDirection.PlayerIn,
            CanOffsetBall = false,
        };
        ScheduleClipWithRootMotionBlending(node, action, plan, clip);
        node.AddRunOverrideBlendTimed(action, action.StartTime, plan.BallTimeline, clip, BlendSeconds, BlendSeconds);
    }
}
