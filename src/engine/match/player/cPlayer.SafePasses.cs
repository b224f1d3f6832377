namespace ME;

/// <summary>The safe ball, level or backwards, the goalkeeper included.</summary>
public partial class cPlayer
{
    private static readonly float[] backpassDist = [0, -1, 3, 0, 10, 1, 25, 0.5f, 40, 0];
    private static readonly float[] backpassDistFinalThird = [0, -1, 3, 0, 5, 1, 8, 1, 15, 0.5f, 25, 0];
    private static readonly float[] backpassSpace = [0, 0, 3, 0.3f, 10, 1];

    // A goalkeeper is worth a wider turn.
    private static readonly float[] KeeperArc = [meConst.KickArc[0] * 1.25f, meConst.KickArc[1] * 1.25f];

    private const float DeepestBackPass = -30;
    private const float MatchMinute85 = 85 * 60;

    /// <summary>The speed of a pass to this player.</summary>
    public cRange? backPassType;

    /// <summary>The plan of the first feasible and safe pass in the ranking, or none.</summary>
    public cPlan? getBackPassScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo,
        float interceptTime, float interval)
    {
        if (team.PlayersCanOnlyDribble || team.ForcePlayerToAttack)
            return null;

        v3d ball = match.ball.getPosition(interval);
        float x = ball.vx * team.goalDirection;
        decisionResult.SetAsConsidered();
        if (teamPos == 1 && team.otherTeam.GetPlayersInCircle(ball, 7, interval).Count > 0)
        {
            decisionResult.Reject(KeeperPressed);
            return null;
        }
        float controlTotal = getKickControlTotal(controlInfo, interval);
        if (x < DeepestBackPass)
        {
            decisionResult.Reject("Position of kicker is too far back");
            return null;
        }

        List<cPlayer> nearby = team.GetPlayersInCircle(ball, 40, interval);
        float situation = SafetyWorth();
        foreach (PassCandidate candidate in RankBackPasses(nearby, ball, x, interval))
        {
            float score = candidate.score * cMatchSetup.MODDED_BACKPASS_WEIGHT.value
                + 5 * MathF.Min(NearestOpponentTo(candidate.Player) / 15, 1);
            // Held even when the kick then turns out not to work.
            planData.Offer(score, cPlanData.eHighestScorer.BACK_PASS);
            if (TryBackPass(candidate, ref score, controlInfo, controlTotal, ball, x, interceptTime, interval) is not { } plan)
                continue;

            Complete(decisionResult, plan, situation * score);
            decisionResult.scoreData.finalScore = situation * score;
            decisionResult.scoreData.scoreWeight = cMatchSetup.MODDED_BACKPASS_WEIGHT.value;
            return plan;
        }
        decisionResult.Reject(nearby.Count == 0
            ? "No candidates within range of this player"
            : "No good candidates for backpasses detected");
        return null;
    }

    /// <summary>Best first; the goalkeeper always last.</summary>
    private List<PassCandidate> RankBackPasses(List<cPlayer> nearby, v3d ball, float x, float interval)
    {
        var ranking = new List<PassCandidate>(nearby.Count);
        PassCandidate? keeper = null;
        foreach (cPlayer receiver in nearby)
        {
            if (receiver == this)
                continue;
            float fastDraw = soccerEngine.rand.Float();
            bool isKeeper = receiver.teamPos == 1;
            cRange range = PassRange(fastDraw, receiver.startPosition, startPosition);
            receiver.backPassType = range;
            v3d meeting = receiver.receiveBallPos(ball, range.min, range.max, interval);
            if (!isKeeper && (passGoesThroughBox(OwnGoal, ball, meeting) || meeting.vx * team.goalDirection >= x + 16.5f))
                continue;

            float score = cGameutil.scoreFromArray(v3d.dist(meeting, ball), x > 15 ? backpassDistFinalThird : backpassDist)
                + 0.1f * soccerEngine.rand.Float();
            float room = isKeeper ? 15 : 10;
            closestOppDist =
                MathF.Sqrt(MathF.Min(room * room, team.otherTeam.GetNearestPlayerQuick(receiver.startPosition, -1, true).dist));
            score *= cGameutil.scoreFromArray(closestOppDist, backpassSpace);

            var candidate = new PassCandidate(receiver, score, meeting);
            if (isKeeper)
            {
                if (closestOppDist >= 15)
                    keeper = candidate;
                continue;
            }
            candidate.useFastPass = fastDraw < 0.5f;
            candidate.passEndsAroundOwnBox = meeting.vx * team.goalDirection + 45 < 21.5f;
            // Inserting keeps the order of equal scores the same on every run.
            int place = ranking.Count;
            while (place > 0 && ranking[place - 1].score < score)
                place--;
            ranking.Insert(place, candidate);
        }
        if (keeper != null)
            ranking.Add(keeper);
        return ranking;
    }

    /// <summary>How much a safe ball is worth at this score and time, and after the safe balls already played.</summary>
    private float SafetyWorth()
    {
        int lead = team.getGoalDifference();
        float worth = lead > 4 ? 1.25f : 1;
        if (match.time > MatchMinute85 && lead != 0)
            worth *= lead > 0 ? 1.1f : 0.2f;
        worth *= Math.Clamp(1 - 0.125f * team.playedSafeCount, 0, 1);
        return worth * Math.Clamp(1 - 1.15f * (1 - team.patience), 0, 1);
    }

    private cPlan? TryBackPass(PassCandidate candidate, ref float score, cControlInfo? controlInfo,
        float controlTotal, v3d ball, float x, float interceptTime, float interval)
    {
        cPlayer receiver = candidate.Player;
        float[] arc = receiver.teamPos == 1 ? KeeperArc : meConst.KickArc;
        if (!SetUpKick(out KickSetup setup, controlInfo, controlTotal, ball, candidate.passTarget,
            receiver, arc, true, interceptTime, interval))
            return null;

        float at = interval + setup.delay;
        v3d ballThen = match.ball.getPosition(at);
        v3d passerThen = getPosition(at);
        v3d receiverThen = receiver.getPosition(at);
        cRange range;
        if (v3d.dist(candidate.passTarget, ballThen) < 15)
        {
            (range, candidate.passTarget) = ShortPass(receiver, ballThen, passerThen, receiverThen, at);
        }
        else
        {
            range = PassRange(candidate.useFastPass ? 0 : 1, receiverThen, passerThen);
            candidate.passTarget = receiver.receiveBallPos(ballThen, range.min, range.max, at);
        }
        receiver.backPassType = range;

        p3d kick = calcKick(candidate.passTarget, range, v3d.zero, setup.from, 0, meConst.BALL_FRICTION,
            meConst.BALL_AIR_FRICTION, true, at);
        cInterceptPointGenResult? result = SimulatePass(kick, receiver, candidate.passTarget, at);
        if (result == null)
            return null;
        float safety = GetSafePassMultiplier(result.closestOppositionInterceptTime);
        score *= candidate.passEndsAroundOwnBox ? safety : 0.25f + 0.75f * safety;
        if (result.player0 != receiver || result.player1 != null)
        {
            if (x <= 21.5f)
                return null;
            score *= 0.3f;
        }

        MeetPass(setup, receiver, result);
        if (setup.turn != null)
            setup.turn.receiverPos = candidate.passTarget;
        cPlan plan = setup.Plan(subPlan.PASS);
        plan.actions.Add(new cActionPass(receiver, candidate.passTarget, range, setup.Foot, true, true, false));
        return plan;
    }
}
