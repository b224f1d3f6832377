using static VisualEngine.ActionInterpreterHelpers;
using FixedDirection = VisualEngine.QueryInformation.FixedDirection;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

/// <summary>Shots and passes, also those from a set piece.</summary>
internal sealed class KickInterpreter : IActionInterpreter
{
    /// <summary>So long after the kick the ball surely is on its new flight.</summary>
    private const float k_EndTimeOffset = 0.01f;

    private readonly QueryWeights m_kickWeights = new()
    {
        Ball = new() { Height = 60, Direction = 20, Speed = 15 }, Player = new() { Position = 30 },
    };

    private readonly QueryInformation info = new();
    private readonly QueryResultStore store = new(Tag.KickBall | Tag.Shot);

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (KickEventData.Extract(newEvent) is not { } kick || plan.NodeOf(newEvent.Subject) is not { } node)
            return;
        BallTimeline ball = plan.BallTimeline;
        float volume = VolumeOf(ball.GetVelocity(newEvent.StartTime + k_EndTimeOffset, true).Length());
        AddKickSound(kick.Time, volume);

        bool canOffsetBall = !node.IsPreviousActionAllowedToOffset(kick.Time) && !kick.IsSetPiece;
        if (!canOffsetBall)
            UpdateBallPosition(ball, kick.Time);
        info.Capture(ball, node, kick.Time, FixedDirection.BallOut);
        QueryPotentialResult result = InterpretFromBallData(kick, newEvent.Subject!, ball);
        AnimationMetaData record = WithAbilityOverride(newEvent, result.m_metadata);
        if (record.InputContact == null)
            return;

        VisualEngineScheduledClip clip = ClipAtContact(node, record, result.m_mirrorResult, info, canOffsetBall);
        ScheduleClipWithRootMotionBlending(node, newEvent, plan, clip);
        float contactTime = GetNewContactTime(kick.Time, newEvent, node);
        node.AddRunOverrideBlendTimed(newEvent, contactTime, ball, clip, AutomaticBlend, 2);
        AdjustContactTimeAndPosition(kick.Time, contactTime, newEvent, plan, clip, node);
        CheckToTriggerVisualEffect(newEvent, contactTime);
        CheckToTriggerSoundEffect(newEvent, contactTime);
        // A second time, at another pitch. Both have one source, so only one of them is heard.
        AddKickSound(kick.Time, volume);
    }

    internal static float VolumeOf(float ballSpeed)
    {
        float hardness = MathF.Max(ballSpeed - 15, 0) * 0.04f;
        return hardness > 0.35f ? 1 : hardness + 0.35f;
    }

    private QueryPotentialResult InterpretFromBallData(KickEventData kick, ActionEventSubject kicker, BallTimeline ball)
    {
        QueryInformation.PositionData player = info.CharacterPositionData;
        Foot foot = FootDecisionHelpers.GetFootForKickingBall(player.PositionAtContactXZ,
            new Vector3(0, Rotations.ToEulerDegrees(player.RotationAtContact).Y, 0),
            ball.GetPosition(kick.Time + 0.2f, considerHolding: false));
        var kickData = new QueryKickData(true, foot, kick.Skill, kick.Effort, KickContext.OpenPlay, 0, 0);
        AnimationLibraryTag excluded = Tag.Quick | (kicker.Properties.IsGoalKeeper ? Tag.ExcludeGoalKeeper : Tag.GoalKeeper);
        Query query = kick.IsShot
            ? new(info, Tag.None, kickData) { m_OptionalTags = Tag.Shot | Tag.KickBall, m_ExcludedTags = excluded }
            : new(info, Tag.KickBall, kickData) { m_ExcludedTags = excluded | Tag.Shot };
        m_kickWeights.OutputBallSpeed = kick.IsShot ? 10 : 1;
        KickActionInterpreterDebugRenderer.Instance.results =
            QueryRunner.RunQueryWithRootmotion(query, m_kickWeights, true, store);
        return store.m_results.FirstOrDefault() ?? QueryPotentialResult.Empty();
    }
}
