/*
 * Chooses the plan for the player on the ball. SelectPlan_Qev first lets the cases that leave no
 * choice return a plan of their own: a pending duel, a debug spot kick, a ball that needs a touch.
 * Otherwise OnBallOptions scores into the player's decision results and the highest score wins,
 * with DribbleOn as the way out when none is usable.
 */
using static ME.eOnBallDecisions;

namespace ME;

/// <summary>What the player on the ball does next: every option is scored, the best plan wins.</summary>
public static partial class ModularMatchSections
{
    public static cPlan SelectPlan_Qev(cPlayer player, int specialShotType, float interval, List<int>? ignore)
    {
        cMatch match = soccerEngine.match;
        match.prevActionTemp = match.action;
        match.prevEngineStateTemp = match.engineStateVal;
        match.engineStateInfoTemp = match.nextEngineStateInfo;

        cPlayerDecisions decisions = player.onBallPlayerDecisions;
        player.playerDecisions = decisions;
        // The results belong to the player and are used again for each choice, so they are reset
        // before anything is scored.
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
            // The info is kept for the scoring below even when no touch comes of it. The player at
            // position 1 gets the info but not the touch.
            controlInfo = player.getControlInfo(interval);
            if (controlInfo != null && player.teamPos != 1
                && player.checkBallControl(decisions.results[(int)CONTROL], controlInfo, interval) is { } touch)
                return touch;
        }

        new OnBallOptions(player, specialShotType, controlInfo, interval).Score();
        cDecisionResult best = decisions.GetHighestScoringResult();
        // A winner needs a type, a score above 0 and a plan; if one of them is missing he dribbles
        // on.
        if (best.type < 0 || best.scoreData.score <= 0 || best.plan == null)
            return DribbleOn(player);

        // A ball from his own side is checked for a first touch only when the choice is a long
        // kick; the other options go ahead without it.
        bool longKick = (eOnBallDecisions)best.type is CROSS or LONG_BALL or SPACE_BALL or THROUGH_BALL;
        if (longKick && player.team.homeAway == match.prevTeamInPlay && !match.IsInAcrobatPass && player.teamPos != 1
            && player.getControlInfo(interval) is { } beforeKick
            && player.checkBallControl(decisions.results[(int)CONTROL], beforeKick, interval) is { } firstTouch)
            return firstTouch;

        decisions.bestDecisionIndex = best.type;
        return best.plan;
    }

    /// <summary>A side is steered by a person when it is the user's and no bot plays it.</summary>
    internal static bool IsSteeredByUser(TeamID side) =>
        side == SeController.instance.homeAway && !soccerEngine.match.teams[side].isBot;

    private static bool HasPendingFiftyFifty(ESI? info) =>
        info != null && info.ContainsKey("checkFoul") && info.ContainsKey("TackleWinnerTeam")
            && info.ContainsKey("TackleWinnerNum");

    private static cPlan DribbleOn(cPlayer player)
    {
        float score = 1;
        var plan = new cPlan(subPlan.DRIBBLE);
        plan.actions.Add(new cActionDribble(player.findBestDribble(ref score, false, 0)));
        return plan;
    }
}
