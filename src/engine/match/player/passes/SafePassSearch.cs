using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>The safe ball, level or backwards, the goalkeeper included.</summary>
internal sealed class SafePassSearch(cPlayer kicker, cDecisionResult decision, cPlayer.cControlInfo? controlInfo,
    float interceptTime, float interval)
    : PassSearch(kicker, decision, controlInfo, interceptTime, interval, kicker.match.ball.getPosition(interval))
{
    private const float LongestPass = 40, DeepestPass = -30, MatchMinute85 = 85 * 60;

    private static readonly float[] distanceWorth = [0, -1, 3, 0, 10, 1, 25, 0.5f, 40, 0];
    private static readonly float[] distanceWorthFinalThird = [0, -1, 3, 0, 5, 1, 8, 1, 15, 0.5f, 25, 0];
    private static readonly float[] roomWorth = [0, 0, 3, 0.3f, 10, 1];

    // A goalkeeper is worth a wider turn.
    private static readonly float[] keeperArc = [meConst.KickArc[0] * 1.25f, meConst.KickArc[1] * 1.25f];

    private float X => from.vx * forward;

    /// <summary>The plan of the first feasible and safe pass in the ranking, or none.</summary>
    public cPlan? Run(cPlayer.cPlanData planData)
    {
        if (!Begin())
            return null;
        if (X < DeepestPass)
        {
            decision.Reject("Position of kicker is too far back");
            return null;
        }

        List<cPlayer> nearby = team.GetPlayersInCircle(from, LongestPass, interval);
        float situation = SafetyWorth();
        foreach (cPlayer.PassCandidate candidate in Rank(nearby))
        {
            candidate.score = candidate.score * cMatchSetup.MODDED_BACKPASS_WEIGHT.value
                + 5 * MathF.Min(kicker.NearestOpponentTo(candidate.Player) / 15, 1);
            // Held even when the kick then turns out not to work.
            planData.Offer(candidate.score, cPlayer.cPlanData.eHighestScorer.BACK_PASS);
            if (Try(candidate) is not { } plan)
                continue;

            float score = situation * candidate.score;
            cPlayer.Complete(decision, plan, score);
            decision.scoreData.finalScore = score;
            decision.scoreData.scoreWeight = cMatchSetup.MODDED_BACKPASS_WEIGHT.value;
            return plan;
        }
        decision.Reject(nearby.Count == 0
            ? "No candidates within range of this player"
            : "No good candidates for backpasses detected");
        return null;
    }

    /// <summary>How much a safe ball is worth at this score and time, and after the safe balls already played.</summary>
    private float SafetyWorth()
    {
        int lead = team.getGoalDifference();
        float worth = lead > 4 ? 1.25f : 1;
        // Seconds of play, not of the match clock, so a usual match never gets there: it is settled so.
        if (match.time > MatchMinute85 && lead != 0)
            worth *= lead > 0 ? 1.1f : 0.2f;
        worth *= Math.Clamp(1 - 0.125f * team.playedSafeCount, 0, 1);
        return worth * Math.Clamp(1 - 1.15f * (1 - team.patience), 0, 1);
    }

    /// <summary>Best first; the goalkeeper always last.</summary>
    private List<cPlayer.PassCandidate> Rank(List<cPlayer> nearby)
    {
        var ranking = new List<cPlayer.PassCandidate>(nearby.Count);
        cPlayer.PassCandidate? keeper = null;
        foreach (cPlayer receiver in nearby)
        {
            if (receiver == kicker)
                continue;
            float fastDraw = rand.Float();
            bool isKeeper = receiver.teamPos == 1;
            cRange range = PassRange(fastDraw, receiver.startPosition, kicker.startPosition);
            receiver.backPassType = range;
            v3d meeting = receiver.receiveBallPos(from, range.min, range.max, interval);
            if (!isKeeper && (cPlayer.passGoesThroughBox(kicker.OwnGoal, from, meeting) || meeting.vx * forward >= X + 16.5f))
                continue;

            float score = cGameutil.scoreFromArray(v3d.dist(meeting, from), X > 15 ? distanceWorthFinalThird : distanceWorth)
                + 0.1f * rand.Float();
            float room = isKeeper ? 15 : 10;
            float opponent = team.otherTeam.GetNearestPlayerQuick(receiver.startPosition, -1, true).dist;
            kicker.closestOppDist = MathF.Sqrt(MathF.Min(room * room, opponent));
            score *= cGameutil.scoreFromArray(kicker.closestOppDist, roomWorth);

            var candidate = new cPlayer.PassCandidate(receiver, score, meeting);
            if (isKeeper)
            {
                if (kicker.closestOppDist >= 15)
                    keeper = candidate;
                continue;
            }
            candidate.useFastPass = fastDraw < 0.5f;
            candidate.passEndsAroundOwnBox = meeting.vx * forward + HalfLength < 21.5f;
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

    private cPlan? Try(cPlayer.PassCandidate candidate)
    {
        cPlayer receiver = candidate.Player;
        float[] arc = receiver.teamPos == 1 ? keeperArc : meConst.KickArc;
        if (!SetUpKick(out KickSetup setup, receiver, candidate.passTarget, arc, true))
            return null;

        float at = interval + setup.delay;
        cRange range = receiver.backPassType = Lead(candidate, at);
        if (Simulate(setup, receiver, candidate.passTarget, range, at) is not { } result)
            return null;
        float safety = kicker.GetSafePassMultiplier(result.closestOppositionInterceptTime);
        candidate.score *= candidate.passEndsAroundOwnBox ? safety : 0.25f + 0.75f * safety;
        if (result.player0 != receiver || result.player1 != null)
        {
            if (X <= 21.5f)
                return null;
            candidate.score *= 0.3f;
        }

        Meet(setup, receiver, result);
        if (setup.turn != null)
            setup.turn.receiverPos = candidate.passTarget;
        cPlan plan = setup.Plan(subPlan.PASS);
        plan.actions.Add(new cActionPass(receiver, candidate.passTarget, range, setup.Foot, backpass: true));
        return plan;
    }

    /// <summary>Aims at where the receiver will be, and gives the speed of the pass.</summary>
    private cRange Lead(cPlayer.PassCandidate candidate, float at)
    {
        cPlayer receiver = candidate.Player;
        v3d ball = match.ball.getPosition(at), passerThen = kicker.getPosition(at), receiverThen = receiver.getPosition(at);
        if (v3d.dist(candidate.passTarget, ball) < 15)
        {
            (cRange soft, candidate.passTarget) = ShortPass(receiver, ball, passerThen, receiverThen, at);
            return soft;
        }
        cRange range = PassRange(candidate.useFastPass ? 0 : 1, receiverThen, passerThen);
        candidate.passTarget = receiver.receiveBallPos(ball, range.min, range.max, at);
        return range;
    }
}
