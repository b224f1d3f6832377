using static VisualEngine.ActionInterpreterHelpers;
using FixedDirection = VisualEngine.QueryInformation.FixedDirection;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

/// <summary>One event moves two men: the tackler, and the dribbler who falls or goes on.</summary>
internal sealed class TackleInterpreter : IActionInterpreter
{
    private const AnimationLibraryTag NeverInTackles = Tag.Block | Tag.Quick | Tag.GoalKeeper;

    private const float SlideSeconds = 0.35f, LongestPastSeconds = 0.8f, LongestLead = 0.8f, LosingStep = 0.2f;

    /// <summary>From the way he runs to the way he falls.</summary>
    private const float MostTurned = 100;

    /// <summary>A tackle and what the referee makes of it are told by two states of the match.</summary>
    private const float SameMoment = 0.02f;

    private static readonly QueryWeights s_TacklerWeights = new()
    {
        Ball = new() { Height = 10 }, Player = new() { Position = 8, Direction = 13 }
    };
    private static readonly QueryWeights s_DribblerWeights = new()
    {
        Ball = new() { Height = 10 }, Player = new() { Position = 10 }
    };

    private readonly QueryInformation tacklerInfo = new(), dribblerInfo = new();
    private readonly QueryResultStore tacklerStore = new(), dribblerStore = new();
    private readonly TacklersLegs legs;

    public TackleInterpreter() => legs = new TacklersLegs(tacklerInfo);

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is not TackleActionEvent tackle)
            return;
        float time = tackle.StartTime;
        BallTimeline ball = plan.BallTimeline;
        if (!tackle.ForceSlide)
            UpdateBallPosition(ball, time);
        if (plan.NodeOf(tackle.Subject) is not { } tackler)
            return;
        bool isLostSlide = tackle is { ForceSlide: true, TackleLoss: true };
        bool isNearBall = isLostSlide && !tackle.PurelyVisual;
        tacklerInfo.Capture(ball, tackler, isNearBall ? NearestToBall(ball, tackler, time) : time, FixedDirection.PlayerIn);
        AnimationPlayerNode? dribbler = plan.NodeOf(tackle.Dribbler);
        if (!tackle.TackleLoss && FoulBy(tackle) is { } foul && plan.NodeOf(foul.Subject) is { } fouled)
        {
            tackle.Foul = foul;
            FallOverInterpreter.BringDown(foul, isPushed: false, plan, tackler, fouled);
            legs.AimAtLegOf(fouled, foul, tackle.ForceSlide);
        }
        QueryPotentialResult result = ChooseForTackler(tackle, ball);
        if (!result.HasClip)
            return;

        VisualEngineScheduledClip clip = ClipAtContact(tackler, result, tacklerInfo, canOffsetBall: false);
        VisualEngineScheduledClip? dribblerClip = dribbler == null ? null
            : ChooseForDribbler(tackle, ball, dribbler, isSwept: tackle.ForceSlide && legs.Sweep(clip, dribbler));
        clip.ApplyRootMotion = clip.ApplyRootMotionRotation = !tackle.KeeperCharge;
        // Led all the way to the ball, he would have to be moved back afterwards.
        if (isLostSlide)
        {
            Vector3 atPlayer = EventPositionAtPlayer(tacklerInfo, result);
            clip.EventPosition = atPlayer + Ways.Shorten(clip.EventPosition - atPlayer, isNearBall ? LongestLead : 0);
        }
        if (tackle.KeeperCharge)
            ScheduleClipInstructionsWithDefaultBlending(tackle, plan, clip);
        else
            ScheduleClipWithRootMotionBlending(tackler, tackle, plan, clip);
        float impactTime = time;
        if (dribblerClip != null)
        {
            impactTime = GetNewContactTime(time, tackle, dribbler!);
            if (tackle is { ForceSlide: true, TackleLoss: false })
                FallClear(dribblerClip, ball, dribbler!, tackler);
            Log.Info($"Slide Tackle: scheduling clip for dribbler{time}");
            ScheduleClipWithRootMotionBlending(dribbler!, tackle, plan, dribblerClip);
        }

        if (tackle is { KeeperCharge: true, ForceSlide: false, TackleLoss: false })
            return;
        if (tackle.ForceSlide || !tackle.TackleLoss)
            CheckToTriggerSoundEffect(tackle, impactTime);
        (float dribblerOut, float tacklerIn, float tacklerOut) = tackle switch
        {
            { ForceSlide: true } => (AutomaticBlend, AutomaticBlend, 2f),
            { TackleLoss: true } => (2, 1.5f, 2),
            _ => (2, 1.5f, AutomaticBlend),
        };
        if (dribblerClip != null)
            dribbler!.AddRunOverrideBlendTimed(tackle, impactTime, ball, dribblerClip, AutomaticBlend, dribblerOut);
        if (isLostSlide)
            impactTime = tacklerInfo.ContactTime;
        tackler.AddRunOverrideBlendTimed(tackle, impactTime, ball, clip, tacklerIn, tacklerOut);
    }

    /// <summary>Whom he fouls isn't the tackle's any more: he has an event of his own.</summary>
    private static ActionEvent? FoulBy(TackleActionEvent tackle)
    {
        ActionEventTimeline events = VisualEngineManager.instance!.ActionEventTimeline;
        for (int i = events.GetEventIndexAtOrAfterTime(tackle.StartTime - SameMoment);
            events.GetEvent(i) is { } action && action.StartTime < tackle.StartTime + SameMoment; i++)
        {
            if (action is IFoul { Fouler: { } fouler } && fouler.EntityID.Equals(tackle.Subject!.EntityID))
                return action;
        }
        return null;
    }

    /// <summary>
    /// A slide is judged when the simulated man has long run past the ball that he goes for. But there must be time to go down.
    /// </summary>
    private static float NearestToBall(BallTimeline ball, AnimationPlayerNode tackler, float time)
    {
        (float nearest, float least) = (time, float.PositiveInfinity);
        for (float at = time; at > time - LongestPastSeconds; at -= 0.05f)
        {
            Vector3 place = ball.GetPosition(at, considerHolding: false) with { Y = 0 };
            float metres = Vector3.Distance(place, tackler.RunTimeline.GetPositionAtTime(at));
            if (metres < least)
                (nearest, least) = (at, metres);
        }
        return MathF.Max(nearest, MathF.Min(time, VisualEngineManager.ShownTime + SlideSeconds + 0.02f));
    }

    private QueryPotentialResult ChooseForTackler(TackleActionEvent tackle, BallTimeline ball)
    {
        if (tackle.TackleLoss)
        {
            // Who is past the ball already can only lunge after it.
            bool canSlide = tacklerInfo.ContactTime > VisualEngineManager.ShownTime + SlideSeconds;
            return tackle.ForceSlide && canSlide ? InterpretSliderPostFailed() : InterpretTacklerPostFailed();
        }
        if (!tackle.ForceSlide)
            return InterpretTackler();
        QueryPotentialResult best = InterpretSlideTackler();
        return best.HasClip && tackle.Foul == null ? legs.ChooseFreeing(ball, tacklerStore.m_results) : best;
    }

    private QueryPotentialResult InterpretTackler() => BestOf(Tag.Tackle, NeverInTackles | Tag.Contest | Tag.Intercept);

    private QueryPotentialResult InterpretTacklerPostFailed() => BestOf(Tag.Contest | Tag.Reaction | Tag.Tackle, Tag.None);

    private QueryPotentialResult InterpretSlideTackler() =>
        BestOf(Tag.Intercept | Tag.Tackle, NeverInTackles | Tag.Contest | Tag.Reaction);

    private QueryPotentialResult InterpretSliderPostFailed() => BestOf(Tag.Intercept | Tag.Reaction | Tag.Tackle, Tag.None);

    private QueryPotentialResult BestOf(AnimationLibraryTag mandatory, AnimationLibraryTag excluded)
    {
        var query = new Query(tacklerInfo, mandatory, QueryKickData.NoKick(Foot.Right)) { m_ExcludedTags = excluded };
        return QueryRunner.RunQueryWithRootmotion(query, s_TacklerWeights, true, tacklerStore).BestOrEmpty();
    }

    private VisualEngineScheduledClip? ChooseForDribbler(TackleActionEvent tackle, BallTimeline ball,
        AnimationPlayerNode dribbler, bool isSwept)
    {
        dribblerInfo.Capture(ball, dribbler, tackle.StartTime, FixedDirection.BallOut);
        QueryPotentialResult result = InterpretDribbler(dribblerLosesBall: !tackle.TackleLoss, isSwept);
        if (!result.HasClip)
            return null;
        VisualEngineScheduledClip clip = ClipAtContact(dribbler, result, dribblerInfo, canOffsetBall: false);
        // Who is robbed by a slide is carried on by his run; the simulation lets him stand.
        clip.ApplyRootMotion = clip.ApplyRootMotionRotation = !tackle.ForceSlide || !tackle.TackleLoss;
        // A man does not fall before he is hit, but he has just lost his step when the ball goes.
        if (!tackle.TackleLoss)
            clip.animationStartTime = MathF.Max(clip.animationStartTime, tackle.StartTime - LosingStep);
        return clip;
    }

    /// <summary>He falls from where he is, out of the way of the other and the ball.</summary>
    private void FallClear(VisualEngineScheduledClip clip, BallTimeline ball, AnimationPlayerNode dribbler,
        AnimationPlayerNode tackler)
    {
        LaidClip fall = ClearFall.Lay(clip.animationMetaData, clip.mirrorClip, clip.FixedDirection, dribbler);
        (clip.EventPosition, float degrees) = ClearFall.Find(fall, ball, dribbler, tackler, isBroughtDown: false,
            dribblerInfo.ContactTime, fall.FacingWhenLaid(dribblerInfo.BaseAnimationRotation), MostTurned);
        clip.StartRotation = Heading(degrees);
    }

    /// <summary>A slide may take his legs away; else he only stumbles.</summary>
    private QueryPotentialResult InterpretDribbler(bool dribblerLosesBall, bool isSwept)
    {
        (AnimationLibraryTag mandatory, AnimationLibraryTag optional, AnimationLibraryTag excluded) =
            !dribblerLosesBall ? (Tag.None, Tag.Dribble | Tag.Trick, NeverInTackles | Tag.Movement)
            : isSwept ? (Tag.Fouled, Tag.None, NeverInTackles | Tag.Reaction)
            : (Tag.Fouled | Tag.Reaction, Tag.None, NeverInTackles);
        var query = new Query(dribblerInfo, mandatory, QueryKickData.NoKick(Foot.Right))
        {
            m_OptionalTags = optional, m_ExcludedTags = excluded,
        };
        QueryRunner.RunQueryWithRootmotion(query, s_DribblerWeights, true, dribblerStore);
        return dribblerStore.IsUsable ? dribblerStore.GetPorportionallyRandomResult() : QueryPotentialResult.Empty();
    }
}
