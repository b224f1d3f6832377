/*
 * Leads the match from a goal to the kick-off in three steps, each of which normally sends players
 * on their runs and returns how long that takes and which state follows. Celebrate leads to
 * END_GOAL_CELEBRATION or, when the man who fetches the ball also kicks off, directly to
 * KICKOFF_RETURN. EndCelebration leads there too, unless the match is won, and ReturnToKickOff
 * leads to KICK_OFF_PREPARE. The kick-off goes to the side opposite match.teamVal, so these steps
 * count on teamVal being the side that scored.
 */
namespace ME;

/// <summary>From a goal to the next kick-off: it is celebrated, the ball is fetched from the net, and all walk back.</summary>
internal sealed class AfterGoal(cMatch match)
{
    private const float LongestCelebration = 11, FetchingSpeed = 6, WalkingSpeed = 2;

    /// <summary>
    /// Taken when the object is made, so it belongs to the state that was current at that moment.
    /// </summary>
    private readonly ESI info = match.engineStateInfo;

    private cTeam KickingOff => match.teams[cSoccerEngine.otherTeam(match.teamVal)];

    public cPlayResult Celebrate()
    {
        cPlayerID[] players = info.Get<cPlayerID[]>("players")!;
        (cPlayerID scorer, cPlayerID assister) = (players[0], players[1]);
        // The end where the ball lies decides, not the scorer, so an own goal counts for the other
        // side: at vx 50 with a home direction of -1 the product is -50, and AWAY has scored.
        TeamID scoring = match.ball.getPosition(0f).vx * match.HomeTeam.goalDirection > 0f ? TeamID.HOME : TeamID.AWAY;
        cTeam side = match.teams[scoring];
        cTeam conceding = side.otherTeam;
        bool ownGoal = scorer.team != scoring;
        // This has to come before FetchBallFromNet, which reads the ball's path.
        if (info.GetText("type") == "deadBall")
            match.ball.kickP3d(info.GetVec("pPos"), info.GetVec("pVel"), checkGoal: true);

        // A side at -3 or worse does not celebrate, one at -2 does.
        bool celebrate = !ownGoal && side.getGoalDifference() > -3;
        foreach ((_, cPlayer player) in conceding.players)
            player.syncToState();
        ESI next = cMatch.NewInfo("celebrate");
        if (ownGoal)
            next.Set("owngoal", "true");
        next.Set("celebrator", ownGoal ? 0 : scorer.playerNum);
        next.Set("goalDirection", side.goalDirection);
        next.Set("team", scoring);
        next.Set("players", players);
        info.Set("celebrate", celebrate);

        float duration = 3f;
        if (celebrate)
        {
            duration = side.celebrateGoal(next, 0);
            foreach (cTeam team in match.teams)
                team.KeepStillUntil(match.time + duration, null);
        }
        else
        {
            side.returnPlayersToKickOffPositions(RunSpeedType.Jog, conceding.homeAway);
            conceding.returnPlayersToKickOffPositions(RunSpeedType.Sprint, conceding.homeAway);
        }

        // This may change the duration, so it comes before the stoppage and the result that use
        // it.
        cPlayer? fetchesBall = FetchBallFromNet(conceding, ref duration);
        match.referee.recordStoppage(
            match.time + duration, match.seSetup.timings.goalStoppageTime, match.currentPeriod);
        Rate(side, scorer, assister, ownGoal);
        // If the fetcher takes the kick-off himself, no ball has to be handed over, so the state
        // between is left out.
        bool isReadyToReturn = fetchesBall != null && fetchesBall == conceding.getKickoffTaker() && !match.AreWinConditionMet();
        match.goalsSoFar[(int)scoring]++;
        return new cPlayResult
        {
            t = duration,
            engineStateVal = isReadyToReturn ? engineStates.KICKOFF_RETURN : engineStates.END_GOAL_CELEBRATION,
            engineStateInfo = next,
            teamInPlay = scoring,
            playerOnBall = scorer.playerNum,
        };
    }

    public cPlayResult EndCelebration()
    {
        if (match.AreWinConditionMet())
        {
            // The period's end takes over from here, so nobody is sent back for a kick-off.
            match.triggerPeriodEndState();
            return new cPlayResult();
        }
        cTeam kicking = KickingOff;
        cPlayer? taker = kicking.getKickoffTaker();
        float duration = taker == null
            ? cMatch.shortestState
            : kicking.giveBallToPlayer(taker, taker, v3d.zero, cMatch.shortestState);
        foreach (cTeam team in match.teams)
            team.returnPlayersToKickOffPositions(RunSpeedType.Sprint, kicking.homeAway);
        return new cPlayResult
        {
            t = duration, engineStateVal = engineStates.KICKOFF_RETURN, engineStateInfo = cMatch.NewInfo(""),
            teamInPlay = match.teamVal, playerOnBall = taker?.playerNum ?? kicking.getKeeperNum(),
        };
    }

    public cPlayResult ReturnToKickOff()
    {
        cTeam kicking = KickingOff;
        float duration = cMatch.shortestState;
        if (NearestToCentreSpot(kicking) is { } carrier)
        {
            match.ball.player = carrier;
            match.RestartFlight();
            // Just inside his own half: -0.85 for a goal direction of 1.
            v3d spot = new(-0.85f * kicking.goalDirection, 0f, 0f);
            duration = carrier.appendRun(spot, cSoccerEngine.runTypes.SPEED, WalkingSpeed);
            carrier.newRun.stopAtEnd(9f, false);
        }
        var longest = new float[2];
        foreach (cTeam team in (ReadOnlySpan<cTeam>)[match.teams[match.teamVal], kicking])
        {
            team.returnPlayersToKickOffPositions(RunSpeedType.Sprint, kicking.homeAway, longest);
            // The state lasts as long as the slowest run, and adjustRunSpeeds needs that final
            // figure, so it waits until both teams are done.
            duration = MathF.Max(duration, longest[0]);
        }
        match.adjustRunSpeeds(duration);
        return new cPlayResult
        {
            t = duration, engineStateVal = engineStates.KICK_OFF_PREPARE,
            engineStateInfo = new ESI { { "type", "kickOffPrepare" }, { "phase", 4 } },
            teamInPlay = kicking.homeAway, playerOnBall = kicking.getKeeperNum(),
        };
    }

    /// <summary>Nobody else can play it back, so all wait for him, even if there is nothing to celebrate.</summary>
    private cPlayer? FetchBallFromNet(cTeam conceding, ref float duration)
    {
        // Where the ball will be once the pause is over, not where it is now.
        v3d net = match.ball.getPosition(duration);
        cPlayer? runner = conceding.GetPlayerWithNumber(conceding.getClosePlayer(net, duration, conceding.getIndependent(false)));
        if (runner == null)
            return null;
        float run = runner.appendRun(net, cSoccerEngine.runTypes.SPEED, FetchingSpeed);
        runner.newRun.stopAtEnd(9f, false);
        // The longer of run and pause, but at most 11: a run of 7 in a pause of 3 gives 7, one of
        // 14 gives 11.
        duration = MathF.Min(MathF.Max(run, duration), LongestCelebration);
        return runner;
    }

    private void Rate(cTeam side, cPlayerID scorer, cPlayerID assister, bool ownGoal)
    {
        cForm? scorerForm = match.teams[scorer.team].GetPlayerWithNumber(scorer.playerNum)?.form;
        if (ownGoal)
            scorerForm?.updateAddons(formAddonTypes.OWN_GOAL);
        else
        {
            scorerForm?.updateAddons(formAddonTypes.GOAL);
            // The beaten keeper's form is marked with the same addon as the scorer of an own goal.
            side.otherTeam.GetPlayerWithNumber(side.otherTeam.getKeeperNum())?.form.updateAddons(formAddonTypes.OWN_GOAL);
            side.teamFormAddons(0.7f, 0.5f);
            KickingOff.teamFormAddons(0.7f, -0.5f);
        }
        if (assister.team == side.homeAway)
            side.GetPlayerWithNumber(assister.playerNum)?.form.updateAddons(formAddonTypes.GOAL);
    }

    private static cPlayer? NearestToCentreSpot(cTeam team)
    {
        v2d[] spots = team.formationToOwnHalf(team.formationMetres!);
        cPlayer? nearest = null;
        float best = 1000f;
        foreach ((int position, cPlayer player) in team.teamPos)
        {
            // Positions count from 1, the array from 0. The spots of the formation are compared,
            // not where the men are now, and a team without positions gives null.
            v2d spot = spots[position - 1];
            float distance = v3d.length(new v3d(spot.x, spot.y, 0f));
            if (distance >= best)
                continue;
            best = distance;
            nearest = player;
        }
        return nearest;
    }
}
