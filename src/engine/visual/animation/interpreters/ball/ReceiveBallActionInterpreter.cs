using static VisualEngine.ActionInterpreterHelpers;
using FixedDirection = VisualEngine.QueryInformation.FixedDirection;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

internal sealed class ReceiveBallActionInterpreter : IActionInterpreter
{
    private static readonly QueryWeights s_ReceiveBallWeights = new()
    {
        Ball = new() { Direction = 40, Height = 80 }, Player = new() { Direction = 5, Position = 25, Rotation = 5 },
    };

    private readonly QueryInformation info = new();
    private readonly QueryResultStore store = new(Tag.Control);

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent.EventType is not (ActionEventType.Receive or ActionEventType.Control)
            || plan.NodeOf(newEvent.Subject) is not { } node)
            return;
        float time = newEvent.StartTime;
        bool canOffset = FreeOrPinBall(plan.BallTimeline, time);
        info.Capture(plan.BallTimeline, node, time, FixedDirection.BallIn);
        QueryPotentialResult result = InterpretFromBallData();
        AddKickSound(time, 0.2f);
        if (!result.HasClip)
            return;

        ReportIfWithoutContact(result.m_metadata, "NULL CONTACT DATA FOR ");
        VisualEngineScheduledClip clip = ClipAtContact(node, result, info, canOffset);
        ScheduleClipWithRootMotionBlending(node, newEvent, plan, clip);
        float contactTime = GetNewContactTime(time, newEvent, node);
        AdjustContactTimeAndPosition(time, contactTime, newEvent, plan, clip, node);
        node.AddRunOverrideBlendTimed(newEvent, contactTime, plan.BallTimeline, clip, AutomaticBlend, AutomaticBlend);
    }

    private QueryPotentialResult InterpretFromBallData()
    {
        var query = new Query(info, Tag.Control, QueryKickData.NoKick(Foot.Right))
        {
            m_ExcludedTags = Tag.Quick | Tag.Shot | Tag.Header
        };
        return QueryRunner.RunQueryWithRootmotion(query, s_ReceiveBallWeights, true, store).BestOrEmpty();
    }
}
