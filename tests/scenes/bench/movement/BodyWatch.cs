using System.Numerics;
using Content;
using Platform;
using VisualEngine;
using static VisualEngine.ActionEventType;

namespace Desktop;

/// <summary>
/// Looks in each shown frame for a ball inside somebody who has nothing to do with it, and for two people in one place.
/// </summary>
internal sealed class BodyWatch(MovementTable table, int seed)
{
    /// <summary>Half of the ball inside a limb; less is a touch, or the skin's give.</summary>
    private const float Inside = MatchConst.k_BallRadius;

    /// <summary>Whoever meets the ball may have it at him for so long before and after; two who fight for it, longer.</summary>
    private const float TouchSeconds = 0.2f, DuelSeconds = 0.35f;

    /// <summary>A ball that goes less in a frame lies still, and whoever is to play it may stand at it.</summary>
    private const float Resting = 0.002f;

    /// <summary>Between their hips.</summary>
    private const float OnePlace = 0.2f;

    /// <summary>What somebody does without the ball.</summary>
    private static readonly ActionEventType[] apart =
    [
        Block, Idle, Mark, ActionEventType.Run, ActionEventType.Emotion, Turn, Context, Deadball, SetupSetPiece, RefObserve,
        ActionEventType.RefSignal, Signal, Feint, WallJump,
    ];

    private readonly VisualEngineManager visuals = VisualEngineManager.instance!;
    private readonly HashSet<(uint, uint)> together = [];
    private Vector3 ballBefore;

    public void Watch(float time, bool follows)
    {
        Vector3 ball = visuals.GetBallTimeline().GetPosition(time);
        List<AnimationPlayerNode> people =
            [.. visuals.m_AnimationPlayerNodeRepository.GetNodes().Values.Where(node => node.PlayerTransform.IsActive)];
        if (follows && !visuals.m_HoldBallManager.IsAnyoneHoldingBall(time))
        {
            foreach (AnimationPlayerNode node in people)
                WatchBall(node, ball, time);
        }
        ballBefore = ball;
        for (int i = 1; i < people.Count; i++)
        {
            for (int j = 0; j < i; j++)
                WatchPair(people[i], people[j], time);
        }
    }

    private void WatchBall(AnimationPlayerNode node, Vector3 ball, float time)
    {
        if (Vector3.Distance(node.PlayerTransform.Position, ball with { Y = 0 }) > 3)
            return;
        Skeleton skeleton = node.PlayableGraphController.LegacyAnimatorController;
        (Bone bone, float depth) = ClipFaults.DeepestHit(
            skeleton.Pose, skeleton.Object.ToLocal(ballBefore), skeleton.Object.ToLocal(ball), node.PlayerHeightScale);
        if (depth > Inside && !HasToDoWithBall(node, ball, time))
            table.BallInBody.Add(depth, new Sighting(seed, time, $"{bone}", $"ball in {bone}", node.EntityID.GetIDVal()));
    }

    /// <summary>He touches it about now, or has it at his feet between two touches of his own.</summary>
    private bool HasToDoWithBall(AnimationPlayerNode node, Vector3 ball, float time)
    {
        (bool isLast, bool isNext) = (false, true);
        float last = float.MinValue, next = float.MaxValue;
        for (int i = 0; visuals.ActionEventTimeline.GetEvent(i) is { } action; i++)
        {
            if (apart.Contains(action.EventType) || action.ToBeSkipped
                || action is KeeperDeflectBallActionEvent { deflectedBall: false })
                continue;
            bool isHis = IsIn(action, node);
            bool isDuel = action is TackleActionEvent or InterceptActionEvent or FiftyFiftyActionEvent;
            if (isHis && MathF.Abs(action.StartTime - time) < (isDuel ? DuelSeconds : TouchSeconds))
                return true;
            if (action.StartTime <= time && action.StartTime >= last)
                (last, isLast) = (action.StartTime, isHis || isLast && action.StartTime == last);
            if (action.StartTime > time && action.StartTime <= next)
                (next, isNext) = (action.StartTime, isHis || isNext && action.StartTime == next);
        }
        return isNext && (isLast || Vector3.Distance(ball, ballBefore) < Resting);
    }

    private static bool IsIn(ActionEvent action, AnimationPlayerNode node) =>
        action is not TackleActionEvent { TackleLoss: true } && action.Subject?.EntityID.Equals(node.EntityID) == true
        || action is TackleActionEvent { Dribbler: { } dribbler } && dribbler.EntityID.Equals(node.EntityID)
        || action is InterceptActionEvent { SecondarySubject: { } second } && second.EntityID.Equals(node.EntityID);

    private void WatchPair(AnimationPlayerNode one, AnimationPlayerNode other, float time)
    {
        (uint, uint) pair = (one.EntityID.GetIDVal(), other.EntityID.GetIDVal());
        if (Vector3.Distance(one.PlayerTransform.Position, other.PlayerTransform.Position) > 2)
        {
            together.Remove(pair);
            return;
        }
        Vector3 hips = one.PlayableGraphController.LegacyAnimatorController.WorldPosition(Bone.Hips);
        float gap = Vector3.Distance(hips, other.PlayableGraphController.LegacyAnimatorController.WorldPosition(Bone.Hips));
        if (gap > OnePlace)
            together.Remove(pair);
        else if (together.Add(pair))
            table.ThroughEachOther.Add(OnePlace - gap, new Sighting(seed, time, "all", $"with person {pair.Item2}", pair.Item1));
    }
}
