using static VisualEngine.ActionInterpreterHelpers;
using FixedDirection = VisualEngine.QueryInformation.FixedDirection;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

/// <summary>The event's second man takes the ball; its subject is the one he takes it from.</summary>
internal sealed class InterceptInterpreter : IActionInterpreter
{
    private static readonly QueryWeights s_InterceptorWeights = new()
    {
        Ball = new() { Direction = 10, Height = 25 }, Player = new() { Position = 5 },
    };

    private static readonly QueryWeights s_ContestantWeights = new()
    {
        Ball = new() { Height = 10 }, Player = new() { Position = 10 }
    };

    private readonly QueryInformation interceptorInfo = new(), contestantInfo = new();
    private readonly QueryResultStore interceptorStore = new(), contestantStore = new();

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is not InterceptActionEvent intercept)
            return;
        float time = intercept.StartTime;
        BallTimeline ball = plan.BallTimeline;
        bool canOffset = FreeOrPinBall(ball, time);
        if (plan.NodeOf(intercept.SecondarySubject) is not { } interceptor)
            return;
        QueryPotentialResult result =
            InterpretInterceptor(interceptorInfo.Capture(ball, interceptor, time, FixedDirection.BallIn), false);
        if (!result.HasClip)
            return;
        AnimationPlayerNode? contestant = plan.NodeOf(intercept.Subject);
        VisualEngineScheduledClip? contestantClip = null;
        if (contestant != null
            && InterpretContestant(
                contestantInfo.Capture(ball, contestant, time, FixedDirection.PlayerIn)) is { HasClip: true } lost)
            contestantClip = ClipAtContact(contestant, lost, contestantInfo, canOffset);

        ReportIfWithoutContact(result.m_metadata, "NULL CONTACT DATA FOR ");
        VisualEngineScheduledClip clip = ClipAtContact(interceptor, result, interceptorInfo, canOffset);
        ScheduleClipWithRootMotionBlending(interceptor, intercept, plan, clip);
        if (contestantClip != null)
            ScheduleClipWithRootMotionBlending(contestant!, intercept, plan, contestantClip);
        float contactTime = GetNewContactTime(time, intercept, interceptor);
        AdjustContactTimeAndPosition(time, contactTime, intercept, plan, clip, interceptor);
        interceptor.AddRunOverrideBlendTimed(intercept, contactTime, ball, clip, AutomaticBlend, AutomaticBlend);
        if (contestantClip != null)
            contestant!.AddRunOverrideBlendTimed(intercept, contactTime, ball, contestantClip, AutomaticBlend, 2);
        AddKickSound(time, 0.2f);
    }

    internal QueryPotentialResult InterpretInterceptor(QueryInformation info, bool isGoalkeeper)
    {
        AnimationLibraryTag mandatory = Tag.Intercept | (isGoalkeeper ? Tag.Punch | Tag.GoalKeeper : Tag.None);
        var query = new Query(info, mandatory, QueryKickData.NoKick(Foot.Right))
        {
            m_ExcludedTags = Tag.Contest | Tag.Block | Tag.Quick | Tag.Tackle | (isGoalkeeper ? Tag.None : Tag.GoalKeeper),
        };
        return QueryRunner.RunQueryWithRootmotion(query, s_InterceptorWeights, true, interceptorStore).BestOrEmpty();
    }

    private QueryPotentialResult InterpretContestant(QueryInformation info)
    {
        var query = new Query(info, Tag.Contest, QueryKickData.NoKick(Foot.Right))
        {
            m_ExcludedTags = Tag.Block | Tag.Quick | Tag.GoalKeeper
        };
        return QueryRunner.RunQuery(query, s_ContestantWeights, true, -1, contestantStore).BestOrEmpty();
    }
}
