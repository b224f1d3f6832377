using System.Numerics;
using Content;
using Platform;
using VisualEngine;
using static VisualEngine.ActionEventType;

namespace Desktop;

/// <summary>Looks in each shown frame for a ball inside somebody who has nothing to do with it.</summary>
internal sealed class BodyWatch(MovementTable table, int seed)
{
    /// <summary>Half of the ball inside a limb; less is a touch, or the skin's give.</summary>
    private const float Inside = MatchConst.k_BallRadius;

    /// <summary>Whoever meets the ball may have it at him for so long before and after; two who fight for it, longer.</summary>
    private const float TouchSeconds = 0.2f, DuelSeconds = 0.35f;

    /// <summary>A ball that goes less in a frame lies still, and whoever is to play it may stand at it.</summary>
    private const float Resting = 0.002f;

    /// <summary>What somebody does without the ball.</summary>
    private static readonly ActionEventType[] apart =
    [
        Block, Idle, Mark, ActionEventType.Run, ActionEventType.Emotion, Turn, Context, Deadball, SetupSetPiece, RefObserve,
        ActionEventType.RefSignal, Signal, Feint, WallJump,
    ];

    private readonly VisualEngineManager visuals = VisualEngineManager.instance!;
    private Vector3 ballBefore;

    public void Watch(float time, bool follows)
    {
        Vector3 ball = visuals.GetBallTimeline().GetPosition(time);
        if (follows && !visuals.m_HoldBallManager.IsAnyoneHoldingBall(time))
        {
            foreach (AnimationPlayerNode node in visuals.m_AnimationPlayerNodeRepository.GetNodes().Values)
            {
                if (node.PlayerTransform.IsActive)
                    WatchBall(node, ball, time);
            }
        }
        ballBefore = ball;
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
                || action is KeeperDeflectBallActionEvent { deflectedBall: false }
                    or TackleActionEvent { TackleLoss: true, Dribbler: null })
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
}
