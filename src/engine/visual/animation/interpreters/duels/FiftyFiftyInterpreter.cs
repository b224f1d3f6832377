using static VisualEngine.ActionInterpreterHelpers;
using FixedDirection = VisualEngine.QueryInformation.FixedDirection;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

/// <summary>Each of the two men has an event of his own, and both play on the spot.</summary>
internal sealed class FiftyFiftyInterpreter : IActionInterpreter
{
    private const AnimationLibraryTag m_MandatoryTagsForWinner = Tag.MultiCharacter2 | Tag.Header;
    private const AnimationLibraryTag m_MandatoryTagsForLoser = Tag.Contest | Tag.Intercept;

    private static readonly QueryWeights m_weights = new()
    {
        Ball = new() { Direction = 3, Height = 35 }, Player = new() { Direction = 5, StartDiff = 20, Position = 5, Rotation = 7 },
    };

    private readonly QueryInformation info = new();
    private readonly QueryResultStore store = new();

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is not FiftyFiftyActionEvent duel)
            return;
        Log.Info($"5050: interpreting 5050,  winner: {duel.IsWinner},  time {duel.StartTime}");
        if (plan.NodeOf(duel.player) is not { } node)
            return;
        if (duel.IsWinner)
            InterpretWinner(duel, plan, node);
        else
            InterpretLoser(duel, plan, node);
    }

    private void InterpretWinner(FiftyFiftyActionEvent duel, VisualEnginePlan plan, AnimationPlayerNode node)
    {
        float time = duel.StartTime;
        bool canOffset = FreeOrPinBall(plan.BallTimeline, time);
        info.Capture(plan.BallTimeline, node, time, FixedDirection.BallIn);
        QueryPotentialResult result = InterpretFromBallData(m_MandatoryTagsForWinner);
        AnimationMetaData record = WithAbilityOverride(duel, result.m_metadata);
        if (record.Clip == null)
            return;
        VisualEngineScheduledClip clip = ClipAtContact(node, record, result.m_mirrorResult, info, canOffset);
        ScheduleClipInstructionsWithDefaultBlending(duel, plan, clip);
        AdjustContactTimeAndPosition(time, GetNewContactTime(time, duel, node), duel, plan, clip, node);
    }

    private void InterpretLoser(FiftyFiftyActionEvent duel, VisualEnginePlan plan, AnimationPlayerNode node)
    {
        info.Capture(plan.BallTimeline, node, duel.StartTime, FixedDirection.BallIn);
        QueryPotentialResult result = InterpretFromBallData(m_MandatoryTagsForLoser);
        if (!result.HasClip)
            return;
        VisualEngineScheduledClip clip = ClipAtContact(node, result, info, canOffsetBall: false);
        clip.ApplyRootMotion = false;
        duel.Subject = duel.player;
        ScheduleClipWithRootMotionBlending(node, duel, plan, clip);
    }

    private QueryPotentialResult InterpretFromBallData(AnimationLibraryTag tags, bool useRootMotion = true)
    {
        var query = new Query(info, tags, QueryKickData.NoKick(Foot.Both));
        KickActionInterpreterDebugRenderer.Instance.keeperResults = useRootMotion
            ? QueryRunner.RunQueryWithRootmotion(query, m_weights, true, store)
            : QueryRunner.RunQuery(query, m_weights, true, -1, store);
        return store.BestOrEmpty();
    }
}
