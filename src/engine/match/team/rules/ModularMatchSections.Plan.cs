using static ME.eOnBallDecisions;

namespace ME;

/// <summary>What the player on the ball does next: every option is scored, the best plan wins.</summary>
public static partial class ModularMatchSections
{
    private const float TooHighToKickLong = 1.25f;
    private const float LowEnoughForSpaceBall = 0.5f;
    private const string MayNotPass = "Opposition team can't pass (debugLetBotPass value set to false)";
    private const string TooHigh = "Ball is too high off the ground to attempt a long ball";

    public static cPlan SelectPlan_Qev(cPlayer player, int specialShotType, float interval, List<int>? ignore)
    {
        cMatch match = soccerEngine.match;
        match.prevActionTemp = match.action;
        match.prevEngineStateTemp = match.engineStateVal;
        match.engineStateInfoTemp = match.nextEngineStateInfo;

        cPlayerDecisions decisions = player.onBallPlayerDecisions;
        player.playerDecisions = decisions;
        decisions.Reset();
        player.prevDecisionSet = eDecisionSet.ON_BALL;
        decisions.decisionTime = match.time;
        cMatchSetup.ModDecisionWeights(player);

        if (HasPendingFiftyFifty(match.nextEngineStateInfo)
            && player.ResolveFiftyFifty(decisions.results[(int)TACKLE], interval) is { } duel)
            return duel;
        if (player.debugSpotKicks() is { } outOfPlay)
            return outOfPlay;

        cPlayer.cControlInfo? controlInfo = null;
        bool ballFromOtherSide = player.team.homeAway != match.prevTeamInPlay
            || match.nextEngineStateInfo?.ContainsKey("forceDeflection") == true;
        if (!match.IsInAcrobatPass && ballFromOtherSide)
        {
            controlInfo = player.getControlInfo(interval);
            if (controlInfo != null && player.teamPos != 1
                && player.checkBallControl(decisions.results[(int)CONTROL], controlInfo, interval) is { } touch)
                return touch;
        }

        ScoreOptions(player, specialShotType, controlInfo, interval);
        cDecisionResult best = decisions.GetHighestScoringResult();
        if (best.type < 0 || best.scoreData.score <= 0 || best.plan == null)
            return DribbleOn(player);

        bool longKick = (eOnBallDecisions)best.type is CROSS or LONG_BALL or SPACE_BALL or THROUGH_BALL;
        if (longKick && player.team.homeAway == match.prevTeamInPlay && !match.IsInAcrobatPass && player.teamPos != 1
            && player.getControlInfo(interval) is { } beforeKick
            && player.checkBallControl(decisions.results[(int)CONTROL], beforeKick, interval) is { } firstTouch)
            return firstTouch;

        decisions.bestDecisionIndex = best.type;
        return best.plan;
    }

    private static void ScoreOptions(cPlayer player, int specialShotType, cPlayer.cControlInfo? controlInfo, float interval)
    {
        cMatch match = soccerEngine.match;
        v3d ball = match.ball.getPosition(interval);
        v3d toGoal = player.getVecToGoal(interval);
        cPlayerDecisions decisions = player.onBallPlayerDecisions;
        cDecisionResult Option(eOnBallDecisions decision) => decisions.results[(int)decision];
        var planData = new cPlayer.cPlanData { scoreVariance = ScoreVariance(player) };

        // While a user's side keeps the ball, its kicks come from his inputs alone.
        bool engineKicks = !IsSteeredByUser(match.teamVal) || match.teamVal != match.nextTeamInPlay;
        float interceptTime = player.team.otherTeam.firstToPoint(ball, null, interval).time;
        bool botMayPass = player.team.homeAway == TeamID.HOME || player.teamPos == 1
            || (!SeController.instance.debugNoBotPass && !SeController.instance.debugKnobbleBots);
        bool mayPass = engineKicks && botMayPass;

        if (mayPass)
        {
            if (match.action == actions.PASS)
                Option(PASS_FORWARDS).Reject("Not allowed to do passes back-to-back");
            else
                player.getBestPassScore(Option(PASS_FORWARDS), planData, controlInfo, true, 1, interceptTime, interval);

            if (ball.vz > TooHighToKickLong)
            {
                Option(CROSS).Reject(TooHigh);
                Option(LONG_BALL).Reject(TooHigh);
                Option(CLEARANCE).Reject(TooHigh);
            }
            else
            {
                player.getCrossScore(Option(CROSS), specialShotType, planData, controlInfo, interceptTime, interval);
                player.getLongBallScore(Option(LONG_BALL), specialShotType, planData, controlInfo, interceptTime, interval);
            }
        }
        else
        {
            Option(PASS_FORWARDS).Reject(MayNotPass);
            Option(LONG_BALL).Reject(MayNotPass);
        }

        player.getDribbleScore(Option(DRIBBLE_FORWARDS), toGoal, planData, controlInfo, interval);

        float shootingRange = 33 + 7 * Math.Clamp(player.attributes.longshots.value, 0, 1);
        if (ball.vz > TooHighToKickLong)
            shootingRange /= 2;
        if (engineKicks && v3d.length(toGoal) < shootingRange)
            player.getShotScore(Option(SHOOT), specialShotType, planData, controlInfo, interceptTime, interval);
        else
            Option(SHOOT).Reject("Too far away to shoot");

        if (engineKicks && player.teamPos == 1)
            player.getKeeperActionScore(Option(KEEPER_ACTION), true, interval);

        if (mayPass && ball.vz < LowEnoughForSpaceBall && player.team.homeAway == match.teamVal)
        {
            if (decisions.totalCompletedResults == 0 || decisions.GetHighestScoringDecision() != (int)SHOOT)
                player.getSpaceBallScore(Option(SPACE_BALL), planData, controlInfo, cSpaceballConfig.spaceBall,
                    interceptTime, interval, null);
            if (ball.vx * player.team.goalDirection > 0)
                player.getSpaceBallScore(Option(THROUGH_BALL), planData, controlInfo,
                    cSpaceballConfig.throughBall, interceptTime, interval, null);
        }

        if (mayPass)
            player.getBackPassScore(Option(PASS_BACKWARDS), planData, controlInfo, interceptTime, interval);

        if (engineKicks && SeController.instance.debugAllScorers)
        {
            float highScore = decisions.GetHighestScoringResult().scoreData.score;
            if (ball.vz <= TooHighToKickLong)
                player.getClearanceScore(Option(CLEARANCE), specialShotType, planData, controlInfo, interceptTime, interval);
            player.getHoldBallScore(Option(HOLD_BALL), ref highScore, interval);
            player.getStandoffScore(Option(STANDOFF), v3d.length(toGoal) < shootingRange, ref highScore, interval);
        }
    }

    /// <summary>A side is steered by a person when it is the user's and no bot plays it.</summary>
    private static bool IsSteeredByUser(TeamID side) =>
        side == SeController.instance.homeAway && !soccerEngine.match.teams[side].isBot;

    private static bool HasPendingFiftyFifty(ESI? info) =>
        info != null && info.ContainsKey("checkFoul") && info.ContainsKey("TackleWinnerTeam")
            && info.ContainsKey("TackleWinnerNum");

    private static float ScoreVariance(cPlayer player)
    {
        float rating = player.attributes.rating / 100f;
        return rating + (cMatchSetup.PLAN_SCORE_FUZZ_LOW_RATED_MAX.value - rating)
            * Math.Clamp(cMatchSetup.PLAN_SCORE_FUZZ_HIGH_RATED_MAX.value, 0, 1);
    }

    private static cPlan DribbleOn(cPlayer player)
    {
        float score = 1;
        var plan = new cPlan(subPlan.DRIBBLE);
        plan.actions.Add(new cActionDribble(player.findBestDribble(ref score, false, 0)));
        return plan;
    }
}
