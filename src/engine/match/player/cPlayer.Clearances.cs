/*
 * Scores three ways to deal with pressure on the ball: clearing it, standing still with it, and
 * holding off an opponent. Each method first rules itself out by team orders, place or ball
 * height, then builds a plan and hands it with its score to Complete. Holding and standing off
 * share BrakingPoint for where he stops and JustKeptBall against doing it twice running.
 * Clearances pass their score on through planData, the other two through highScore.
 */
namespace ME;

/// <summary>
/// Getting the ball away, keeping it until help comes, or holding off a man. They compete only by a developer switch.
/// </summary>
public partial class cPlayer
{
    public void getClearanceScore(cDecisionResult decisionResult, int shotType, cPlanData planData,
        cControlInfo? controlInfo, float interceptTime, float interval)
    {
        if (team.PlayersCanOnlyDribble || team.ForcePlayerToAttack || shotType == (int)cSoccerEngine.specialShotTypes.FREE_KICK)
            return;
        v3d from = getPosition(interval);
        // Multiplying by goalDirection makes his own goal lie at negative x for both sides, which
        // the limits below depend on.
        float x = from.vx * team.goalDirection;
        cDecisionData? explained = cDecisionData.Begin(decisionResult);
        if (!IsBehind(-28.5f, "In your area, with lots of players around you, clear the ball."))
            return;

        decisionResult.SetAsConsidered();
        v3d ball = match.ball.getPosition(interval);
        // With no opponent found the distance is as large as can be, so every test for pressure
        // below fails.
        float pressure = team.otherTeam.getClosePlayer2(ball, interval, null).player is { } nearest
            ? v3d.dist(nearest.getPosition(interval), ball)
            : float.MaxValue;
        // Under 5 panic is a matter of chance; under 3 it is certain inside the second line. An
        // opponent at 2 with x = -41 always causes it, one at 4 only by the draw. The second line
        // is tested only when the draw has not settled it and someone is that near.
        bool panic = (soccerEngine.rand.Float() < cMatchSetup.CLEAR_PANIC_CHANCE.value && pressure < 5)
            || (pressure < 3 && IsBehind(-39.5f, "In your 6 yd box, with lots of players around you, clear the ball."));
        var clearance = new Clearance(this, interval);
        // When no ball to the flag is found, a panicking player goes on to the calm clearance
        // below.
        if (panic && clearance.ToFlag() is { } hasty)
        {
            float urgency = cMatchSetup.MODDED_CLEAR_PANIC_WEIGHT.value * 10000 * (teamPos == 1 ? 1.5f : 1);
            var plan = new cPlan(subPlan.LONG_BALL) { actions = { hasty }, debugSelectedAction = "Panic Clearance" };
            cDebugMatch.breakAt(plan.debugSelectedAction);
            Complete(decisionResult, plan, urgency);
            planData.Offer(urgency, clearance.Side);
            return;
        }

        // He may find no ball upfield either; the decision then stays marked as considered but
        // gets no plan.
        if (clearance.Upfield(controlInfo, interceptTime) is not { } calm)
            return;
        cDebugMatch.breakAt(calm.debugSelectedAction);
        float score = cMatchSetup.MODDED_CLEAR_WEIGHT.value;
        // More than two opponents within 5 count as a crowd even if none is within 3. The crowd
        // passes on a hundred times the base weight, the passing style a flat 10.
        if (pressure < 3 || team.otherTeam.CountPlayersInCircle(ball, 5, interval) > 2)
            cPlayerSpecificDecisionData.AddScoreValue(ref score, "Crowded Box", cMatchSetup.MODDED_CLEAR_WEIGHT.value * 100);
        if (Instructions.passingstyleid.value is Tactics.PassingStyleDirect or Tactics.PassingStyleLongBall)
            cPlayerSpecificDecisionData.AddScoreValue(ref score, "Passing Style", 10);
        Complete(decisionResult, calm, score);
        planData.Offer(score, cPlanData.eHighestScorer.CLEARANCE_3);

        bool IsBehind(float line, string reason) =>
            cDecisionData.AddPitchPosCheck(x, cDecisionOperator.LESS_THAN, line, cDecisionAxis.X, false, reason, explained);
    }

    /// <summary>The clearance alone, without a score.</summary>
    public cActionLongball? controlClearance()
    {
        // The ball to the flag comes first and the one forward only when there is none, so null
        // means neither was found.
        var clearance = new Clearance(this, 0);
        return clearance.ToFlag() ?? clearance.Forward();
    }

    public bool getHoldBallScore(cDecisionResult decisionResult, ref float highScore, float interval)
    {
        float score = cMatchSetup.MODDED_HOLD_WEIGHT.value * 10;
        v3d ball = match.ball.getPosition(interval);
        // Only a strictly lower score loses, so on a tie holding the ball replaces the best so
        // far.
        if (team.PlayersCanOnlyDribble || team.ForcePlayerToAttack || score < highScore || JustKeptBall())
            return false;
        // He does not hold again within 4 of the last place, nor with the ball off the ground, nor
        // deeper than 30 into his own half.
        if (v3d.dist(ball, match.lastHoldPos) < 4 || ball.vz > 0.1f || getPosition(interval).vx * team.goalDirection < -30)
            return false;
        v3d stop = BrakingPoint(interval, out float time);
        cClosestPlayer? block = team.otherTeam.checkBlock(stop, interval);
        // An opponent must need over 0.25 longer to get there than he needs to stop. If he stops
        // after 0.6, one arriving at 0.8 rules it out and one at 0.9 does not.
        if (!soccerEngine.isOnPitch(stop, 1) || block is { player: not null } near && near.time <= time + 0.25f)
            return false;

        var plan = new cPlan(subPlan.HOLD_BALL)
        {
            actions = { new cActionHoldBall { pos = stop, time = time, block = block } }, debugSelectedAction = "Hold Ball"
        };
        Complete(decisionResult, plan, score);
        highScore = score;
        return true;
    }

    public void getStandoffScore(cDecisionResult decisionResult, bool inRange, ref float highScore, float interval)
    {
        // An order to attack rules this out, except when the players may only dribble.
        if ((team.ForcePlayerToAttack && !team.PlayersCanOnlyDribble) || match.ball.getPosition(interval).vz > 0.1f
            || JustKeptBall())
            return;
        v3d stop = BrakingPoint(interval, out float time);
        if (!soccerEngine.isOnPitch(stop, 0) || GetOppositionKeeper() is not { } keeper
            || Blocker(keeper, stop, interval) is not { } blocker)
            return;

        float x = getPosition(interval).vx * team.goalDirection;
        // With a weight of 100, out of range, one hold-up so far and patience 0.8, this is 1000 -
        // 500 - 25 = 475. At x = -27 the next line takes it down to 380.
        float score = (inRange ? 5 : 10) * cMatchSetup.MODDED_STANDOFF_WEIGHT.value - 500 * team.holdUpCount
            - 125 * (1 - team.patience);
        score *= x < -30 ? 0.5f : x < -25 ? 0.8f : 1;
        var plan = new cPlan(subPlan.STANDOFF)
        {
            actions = { new cActionStandoff { pos = stop, time = time, standoff = true, blocker = blocker } }
        };
        Complete(decisionResult, plan, score);
        // Unlike getHoldBallScore, this completes the plan even when it scores below highScore,
        // which only ever rises here.
        highScore = MathF.Max(highScore, score);
    }

    private bool JustKeptBall() => match.action is actions.HOLD_BALL or actions.STANDOFF or actions.TURN;

    /// <summary>Where he comes to a stand when he brakes as hard as he can.</summary>
    private v3d BrakingPoint(float interval, out float time)
    {
        v3d velocity = getVelocity(interval);
        // Under even braking he stops after speed divided by acceleration and covers half of what
        // full speed would have covered. At 6 with a braking of 4 that is 1.5 and a way of 4.5.
        time = v3d.length(velocity) / maxAccel();
        return getPosition(interval) + velocity * (time / 2);
    }

    /// <summary>The opponent in the way, unless he comes from behind.</summary>
    private cPlayer? Blocker(cPlayer keeper, v3d stop, float interval)
    {
        v3d gate = keeper.blockPos(stop, 2.5f);
        if (team.otherTeam.firstToPoint(gate, [keeper.playerNum], interval).player is { } first)
        {
            v3d ahead = v3d.normalize(AttackedGoal - stop);
            // The limit is the cosine of 110 degrees: an opponent further round than that from the
            // line to the goal is behind him and blocks nothing.
            return v3d.dot(ahead, v3d.normalize(first.getPosition(interval) - stop)) < -0.342f ? null : first;
        }
        // Only when nobody is named first to the point does anyone within 10 of it count, and then
        // without the test of angle.
        List<cPlayer> near = team.otherTeam.GetPlayersInCircle(gate, 10, interval);
        return near.Count > 0 ? near[0] : null;
    }
}
