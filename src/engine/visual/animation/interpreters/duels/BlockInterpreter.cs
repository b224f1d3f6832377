using static VisualEngine.ActionInterpreterHelpers;
using FixedDirection = VisualEngine.QueryInformation.FixedDirection;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

/// <summary>The man throws himself in the ball's way from where he is; the ball keeps its path.</summary>
internal sealed class BlockInterpreter : IActionInterpreter
{
    private const float blendInDuration = 5, blendOutDuration = 5;
    private const float ShortOfBall = 0.3f, ReachSeconds = 0.15f;

    private static readonly QueryWeights missed_m_weights = new()
    {
        Ball = new() { Height = 20, Direction = 10 },
        Player = new() { Direction = 5, ContactDiff = 50, Position = 10, Rotation = 2 },
    };

    private readonly QueryInformation info = new();
    private readonly QueryResultStore store = new();

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent.EventType != ActionEventType.Block || plan.NodeOf(newEvent.Subject) is not { } node)
            return;
        info.Capture(plan.BallTimeline, node, newEvent.StartTime, FixedDirection.BallIn, captureOffsets: true);
        if (newEvent is BlockActionEvent { IsOnTheRun: true })
        {
            ReachOnTheRun(newEvent, plan);
            return;
        }
        QueryPotentialResult result = InterpretFromBallData();
        if (!result.HasClip)
            return;
        VisualEngineScheduledClip clip = ClipAtContact(node, result, info, canOffsetBall: false);
        Vector3 incoming = plan.BallTimeline.GetVelocity(newEvent.StartTime - 0.01f);
        (clip.EndRotation, clip.EventPosition) = (clip.StartRotation, BesidePath(EventPositionAtPlayer(info, result), incoming));
        ScheduleClipWithRootMotionBlending(node, newEvent, plan, clip);
        node.AddRunOverrideBlendTimed(newEvent, newEvent.StartTime, plan.BallTimeline, clip, blendInDuration, blendOutDuration);
    }

    private void ReachOnTheRun(ActionEvent newEvent, VisualEnginePlan plan)
    {
        QueryInformation.PositionData man = info.CharacterPositionData;
        Vector3 right = Vector3.Transform(Vector3.UnitX, man.RotationAtContact);
        bool isRight = Vector3.Dot(right, info.BallPositionData.PositionAtContact - man.PositionAtContact) > 0;
        AnimationMetaData clip =
            Library.GetAnimationWithName(isRight ? SignalActionEvent.ReachingRight : SignalActionEvent.ReachingLeft);
        plan.Play(newEvent, newEvent.Subject, clip, newEvent.StartTime - ReachSeconds, AnimationBody.Upper);
    }

    /// <summary>Who stops the ball does so with a touch of its own; this leg only reaches for it.</summary>
    private Vector3 BesidePath(Vector3 touch, Vector3 way)
    {
        Vector3 ball = info.BallPositionData.PositionAtContactXZ;
        Vector3 aside = Rotations.Normalize(new Vector3(way.Z, 0, -way.X));
        if (Vector3.Dot(aside, info.CharacterPositionData.PositionAtContact - ball) < 0)
            aside = -aside;
        return touch + aside * MathF.Max(ShortOfBall - Vector3.Dot(aside, touch - ball), 0);
    }

    private QueryPotentialResult InterpretFromBallData()
    {
        var query = new Query(info, Tag.Block, QueryKickData.NoKick(Foot.Both)) { m_ExcludedTags = Tag.GoalKeeper };
        KickActionInterpreterDebugRenderer.Instance.keeperResults =
            QueryRunner.RunQueryWithRootmotion(query, missed_m_weights, true, store);
        return store.BestOrEmpty();
    }
}
