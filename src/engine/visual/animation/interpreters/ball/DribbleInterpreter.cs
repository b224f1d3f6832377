using static VisualEngine.ActionInterpreterHelpers;
using FixedDirection = VisualEngine.QueryInformation.FixedDirection;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

internal sealed class DribbleInterpreter : IActionInterpreter
{
    /// <summary>Short of the whole body, so that the run goes on beneath the touches and keeps its own step.</summary>
    private const float Weight = 0.95f;

    private static readonly QueryWeights s_DribbleWeights = new()
    {
        Ball = new() { Height = 20, Direction = 50, Speed = 10 }, Player = new() { Position = 2.5f },
    };

    private readonly QueryInformation info = new();
    private readonly QueryResultStore store = new(Tag.Dribble);

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is not DribbleActionEvent dribble || plan.NodeOf(dribble.Subject) is not { } node)
            return;
        float time = dribble.StartTime;
        info.Capture(plan.BallTimeline, node, time, FixedDirection.BallIn);
        if (InterpretFromBallData(dribble, node) is not { m_weight: > 0 } result)
            return;
        VisualEngineScheduledClip clip = ClipAtContact(node, result, info, canOffsetBall: false);
        clip.Weight = Weight;
        ScheduleClipWithRootMotionBlending(node, dribble, plan, clip);
        float contactTime = GetNewContactTime(time, dribble, node);
        node.AddRunOverrideBlendTimed(dribble, contactTime, plan.BallTimeline, clip, AutomaticBlend, AutomaticBlend);
        AdjustContactTimeAndPosition(time, contactTime, dribble, plan, clip, node);
    }

    private QueryPotentialResult? InterpretFromBallData(DribbleActionEvent dribble, AnimationPlayerNode node)
    {
        var query = new Query(info, Tag.Dribble, QueryKickData.NoKick(Foot.Both))
        {
            m_OptionalTags = dribble.IsTurn ? Tag.Movement : Tag.None,
            m_ExcludedTags = Tag.Quick | Tag.Trick | (dribble.IsTurn ? Tag.None : Tag.Movement),
            FootThatTouchedLast = FootThatTouchedLast(node, dribble.StartTime),
        };
        return QueryRunner.RunQueryWithRootmotion(query, s_DribbleWeights, true, store).m_results.FirstOrDefault();
    }

    /// <summary>Read from the plan and not remembered, so that a rollback takes it back too.</summary>
    private static Foot FootThatTouchedLast(AnimationPlayerNode node, float time)
    {
        if (node.GetPreviousActionEvent(time)?.AnimationData.GetAnimationData(node.EntityID)
            .PlayableGraphClips is not [.., var last])
            return Foot.Neither;
        BallContactData? contact = last.AnimationMetadata.InputContact?.contactData;
        return QueryHelpers.FootOf(last.MirrorAnimation ? contact?.MirroredContactData : contact);
    }
}
