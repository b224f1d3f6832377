namespace ME;

public partial class cMatch
{
    private const int deadBallGoalLine = 0, deadBallTouchline = 1;
    private const int runAtSpeed = 1;
    private const float longestGoalState = 11f;

    public cPlayResult processOutOfPlay()
    {
        ball.player = null;
        return engineStateVal switch
        {
            engineStates.GOAL => processGoal(),
            engineStates.END_GOAL_CELEBRATION => processEndOfCelebration(),
            engineStates.KICKOFF_RETURN => processKickOffReturn(),
            engineStates.OUT_OF_PLAY => processLineCrossed(),
            _ => new cPlayResult(),
        };
    }

    private static ESI newInfo(string type) => new() { { "type", type } };

    /// <summary>The ball keeps its way, but no longer asks whether it crosses a line.</summary>
    private void restartFlight() => ball.kickP3d(ball.getPosition(0f), ball.getVelocity(0f), false, false);

    private cPlayResult processGoal()
    {
        cPlayerID[] players = engineStateInfo.Get<cPlayerID[]>("players")!;
        (cPlayerID? scorer, cPlayerID? assister) = (players[0], players[1]);
        TeamID scoring = ball.getPosition(0f).vx * HomeTeam.goalDirection > 0f ? TeamID.HOME : TeamID.AWAY;
        cTeam side = teams[scoring];
        cTeam conceding = side.otherTeam;
        bool ownGoal = scorer.team != scoring;
        if (engineStateInfo.GetText("type") == "deadBall")
            ball.kickP3d(engineStateInfo.GetVec("pPos"), engineStateInfo.GetVec("pVel"), true, false);

        bool celebrate = !ownGoal && side.getGoalDifference() > -3;
        foreach ((_, cPlayer player) in conceding.players)
            player.syncToState();
        ESI info = newInfo("celebrate");
        if (ownGoal)
            info.Set("owngoal", "true");
        info.Set("celebrator", ownGoal ? 0 : scorer.playerNum);
        info.Set("goalDirection", side.goalDirection);
        info.Set("team", scoring);
        info.Set("players", players);
        engineStateInfo.Set("celebrate", celebrate);

        float duration = 3f;
        if (celebrate)
        {
            duration = side.celebrateGoal(info, 0);
            foreach (cTeam team in teams)
                team.KeepStillUntil(time + duration, null);
        }
        else
        {
            side.returnPlayersToKickOffPositions(RunSpeedType.Jog, conceding.homeAway, null, false, false, false);
            conceding.returnPlayersToKickOffPositions(RunSpeedType.Sprint, conceding.homeAway, null, false, false, false);
        }

        cPlayer? fetchesBall = fetchBallFromNet(conceding, ref duration);
        referee.recordStoppage(time + duration, seSetup.timings.goalStoppageTime, currentPeriod);
        rateGoal(side, scorer, assister, ownGoal);
        int next = fetchesBall != null && fetchesBall == conceding.getKickoffTaker()
            ? AreWinConditionMet() ? engineStates.END_GOAL_CELEBRATION : engineStates.KICKOFF_RETURN
            : engineStates.END_GOAL_CELEBRATION;
        goalsSoFar[(int)scoring]++;
        return new cPlayResult
        {
            t = duration, engineStateVal = next, engineStateInfo = info, teamInPlay = scoring, playerOnBall = scorer.playerNum
        };
    }

    /// <summary>Nobody else can play it back, so all wait for him, even if there is nothing to celebrate.</summary>
    private cPlayer? fetchBallFromNet(cTeam conceding, ref float duration)
    {
        v3d net = ball.getPosition(duration);
        cPlayer? runner = conceding.GetPlayerWithNumber(conceding.getClosePlayer(net, duration, conceding.getIndependent(false)));
        if (runner == null)
            return null;
        float run = runner.appendRun(net, runAtSpeed, 6f);
        runner.newRun.stopAtEnd(9f, false);
        duration = MathF.Min(MathF.Max(run, duration), longestGoalState);
        return runner;
    }

    private void rateGoal(cTeam side, cPlayerID scorer, cPlayerID assister, bool ownGoal)
    {
        cForm? scorerForm = teams[scorer.team].GetPlayerWithNumber(scorer.playerNum)?.form;
        if (ownGoal)
            scorerForm?.updateAddons(formAddonTypes.OWN_GOAL);
        else
        {
            scorerForm?.updateAddons(formAddonTypes.GOAL);
            side.otherTeam.GetPlayerWithNumber(side.otherTeam.getKeeperNum())?.form.updateAddons(formAddonTypes.OWN_GOAL);
            side.teamFormAddons(0.7f, 0.5f);
            teams[cSoccerEngine.otherTeam(teamVal)].teamFormAddons(0.7f, -0.5f);
        }
        if (assister.team == side.homeAway)
            side.GetPlayerWithNumber(assister.playerNum)?.form.updateAddons(formAddonTypes.GOAL);
    }

    private cPlayResult processEndOfCelebration()
    {
        if (AreWinConditionMet())
        {
            triggerPeriodEndState();
            return new cPlayResult();
        }
        cTeam kicking = teams[cSoccerEngine.otherTeam(teamVal)];
        cPlayer? taker = kicking.getKickoffTaker();
        float duration = taker == null ? shortestState : kicking.giveBallToPlayer(taker, taker, v3d.zero, shortestState);
        foreach (cTeam team in teams)
            team.returnPlayersToKickOffPositions(RunSpeedType.Sprint, kicking.homeAway, null, false, false, false);
        return new cPlayResult
        {
            t = duration, engineStateVal = engineStates.KICKOFF_RETURN, engineStateInfo = newInfo(""),
            teamInPlay = teamVal, playerOnBall = taker?.playerNum ?? kicking.getKeeperNum(),
        };
    }

    private cPlayResult processKickOffReturn()
    {
        cTeam kicking = teams[cSoccerEngine.otherTeam(teamVal)];
        float duration = shortestState;
        if (nearestToCentreSpot(kicking) is { } carrier)
        {
            ball.player = carrier;
            restartFlight();
            duration = carrier.appendRun(new v3d(-0.85f * kicking.goalDirection, 0f, 0f), runAtSpeed, 2f);
            carrier.newRun.stopAtEnd(9f, false);
        }
        var longest = new float[2];
        foreach (cTeam team in (ReadOnlySpan<cTeam>)[teams[teamVal], kicking])
        {
            team.returnPlayersToKickOffPositions(RunSpeedType.Sprint, kicking.homeAway, longest, false, false, false);
            duration = MathF.Max(duration, longest[0]);
        }
        adjustRunSpeeds(duration);
        return new cPlayResult
        {
            t = duration, engineStateVal = engineStates.KICK_OFF_PREPARE,
            engineStateInfo = new ESI { { "type", "kickOffPrepare" }, { "phase", 4 } },
            teamInPlay = kicking.homeAway, playerOnBall = kicking.getKeeperNum(),
        };
    }

    private static cPlayer? nearestToCentreSpot(cTeam team)
    {
        v2d[] spots = team.formationToOwnHalf(team.formationMetres!);
        cPlayer? nearest = null;
        float best = 1000f;
        foreach ((int position, cPlayer player) in team.teamPos)
        {
            v2d spot = spots[position - 1];
            float distance = v3d.length(new v3d(spot.x, spot.y, 0f));
            if (distance >= best)
                continue;
            best = distance;
            nearest = player;
        }
        return nearest;
    }

    private cPlayResult processLineCrossed()
    {
        int[]? boundary = engineStateInfo.Get<int[]>("boundaryInfo");
        int kind = boundary?[0] ?? -1;
        if (engineStateInfo.GetText("type") != "deadBall" || kind is not (deadBallGoalLine or deadBallTouchline))
        {
            ESI info = newInfo("");
            info.Set("setPieceState", engineStates.PLAYER_IN_CONTROL);
            return new cPlayResult
            {
                t = 0.1f, engineStateVal = engineStates.TACTICS_CHANCE, engineStateInfo = info,
                teamInPlay = TeamID.UNDEFINED, playerOnBall = teams[teamVal].getKeeperNum(),
            };
        }
        applyDeveloperSetPiece();
        TeamID awarded = cSoccerEngine.otherTeam(teamVal);
        v3d position = engineStateInfo.GetVec("pPos");
        cPlayResult result = kind == deadBallTouchline ? awardThrowIn(teams[awarded], position)
            : whoseGoal(boundary![1]) == teamVal ? awardGoalKick(teams[awarded], position)
            : awardCorner(teams[awarded], position);

        // The restart takes over what is known of this state, but nothing of an earlier restart.
        foreach (string key in (ReadOnlySpan<string>)["kickPos", "takerNum", "doneRunDown", "throwAction"])
            engineStateInfo.Remove(key);
        result.engineStateVal = engineStates.TACTICS_CHANCE;
        result.engineStateInfo = engineStateInfo;
        result.teamInPlay = awarded;
        return result;
    }

    private void applyDeveloperSetPiece()
    {
        if (ForceSetPieceYours)
            teamVal = oppositionTeam;
        if (debugSpotHomeAway != TeamID.UNDEFINED)
            teamVal = cSoccerEngine.otherTeam(debugSpotHomeAway);
    }

    private float restartWait(float[] baseAndSpread) => (baseAndSpread[0] + soccerEngine.rand.Float() * baseAndSpread[1]) * 0.1f;

    private cPlayResult awardThrowIn(cTeam awarded, v3d position)
    {
        float duration = restartWait(seSetup.timings.throwInReturn);
        int taker = awarded.getClosestPlayers(position, [awarded.getKeeperNum()], null, null, float.MaxValue)[0];
        currentSetPiece = eFormationSetPiece.THROW_IN;
        ball.kickP3d(position, engineStateInfo.GetVec("pVel"), false, true);
        if (MathF.Abs(position.vx) > 45f || position.vy is > 32f or < -45f)
        {
            position = ball.getPosition(0f);
            engineStateInfo.Set("pPos", position);
        }
        formationParams.Set(cFormation.cFormationParams.FormationScenario.OutOfPlay, teams[teamVal],
            duration, position, awarded.homeAway, 0f, 0f);
        adjustRunSpeeds(duration);
        engineStateInfo.Set("setPieceState", engineStates.THROW_IN_PREPARE);
        return new cPlayResult { t = duration, playerOnBall = taker };
    }

    private cPlayResult awardGoalKick(cTeam awarded, v3d position)
    {
        float duration = restartWait(seSetup.timings.goalKickReturn);
        formationParams.Set(cFormation.cFormationParams.FormationScenario.GoalKick, teams[teamVal],
            duration, v3d.zero, teamVal, 0f, 0f);
        engineStateInfo.Set("setPieceState", engineStates.GOAL_KICK_PREPARE);
        letBallRunOut(position);
        return new cPlayResult { t = duration, playerOnBall = awarded.getKeeperNum() };
    }

    private cPlayResult awardCorner(cTeam awarded, v3d position)
    {
        float duration = restartWait(seSetup.timings.cornerReturn);
        int keeper = teams[teamVal].getKeeperNum();
        v3d spot = soccerEngine.places.penaltySpot[1 - awarded.dirIndex];
        formationParams.Set(cFormation.cFormationParams.FormationScenario.OutOfPlay, awarded, duration,
            spot, awarded.homeAway, 0f, 0f);
        engineStateInfo.Set("setPieceState", engineStates.CORNER_PREPARE);
        letBallRunOut(position);
        return new cPlayResult { t = duration, playerOnBall = keeper };
    }

    private void letBallRunOut(v3d position)
    {
        bool besideGoal = MathF.Abs(position.vy) > seSetup.dimensions.goal.vy * 0.5f;
        ball.kickP3d(position, engineStateInfo.GetVec("pVel"), besideGoal, true);
        engineStateInfo.Set("cornerIdx", soccerEngine.rand.Int(2));
    }

    public cPlayResult processFreeBall()
    {
        ball.player = null;
        restartFlight();
        cPlayer finder = HomeTeam.GetPlayerWithNumber(HomeTeam.getKeeperNum()) ?? HomeTeam.teamPos.First().Value;
        List<cPlayer>? ignore = cPlayer.currentQevDefensive is { } steered ? [steered] : null;
        cPlayResult result = findFirstToBall(finder, ball.currentP3d, ignore, dive: true);
        followBall(result);
        return result;
    }

    public cPlayResult processSlidingTackle()
    {
        cPlayer? tackler = teams[teamVal].GetPlayerWithNumber(playerOnBall);
        if (tackler == null)
            return processFreeBall();
        if (tackler.checkDelayedEvents() is { } delayed)
            return delayed;
        ball.kickP3d(ball.getPosition(0f), ball.getVelocity(0f) + tackler.getVelocity(0f) * 1.4f, false, false);
        cPlayResult result = findFirstToBall(tackler, ball.currentP3d, null, dive: false);
        followBall(result);
        return result;
    }

    internal static cPlayResult findFirstToBall(cPlayer finder, p3d flight, List<cPlayer>? ignore, bool dive) =>
        finder.interceptFreeBallNew(
            flight, TeamID.UNDEFINED, true, true, ignore, false, dive, 1f / 30f, false, false, null, true);

    private void followBall(cPlayResult result)
    {
        var options = new cFormation.cFormationOptions { maxTime = result.t };
        foreach (cTeam team in teams)
            team.formationToBallPos(ball.getPosition(result.t), result.teamInPlay, options);
    }

    public cPlayResult processHittingPost()
    {
        v3d velocity = engineStateInfo.GetVec("pVel");
        if (v3d.length(velocity) > 25f)
            velocity = v3d.normScale(velocity, 25f);
        cPlayer shooter = prevTeamInPlay is TeamID.HOME or TeamID.AWAY
            ? teams[prevTeamInPlay].playerCache[prevStatePlayerOnBall]
            : HomeTeam.teamPos.First().Value;
        p3d flight = shooter.calcFreeBall(velocity, v3d.zero, ball.getPosition(0f), meConst.BALL_GRAVITY);
        ball.kick(flight, true, true, -1f);
        cPlayResult result = findFirstToBall(shooter, flight, null, dive: false);

        if (result.teamInPlay is TeamID.HOME or TeamID.AWAY && result.engineStateVal != engineStates.OUT_OF_PLAY)
        {
            cTeam attacking = teams[result.teamInPlay];
            v3d landing = ball.getPosition(result.t);
            v3d goal = soccerEngine.places.goal[1 - attacking.dirIndex];
            if (ball.getPosition(0f).vx * attacking.goalDirection > 0f && v3d.dist(landing, goal) < 15f)
                attacking.otherTeam.GetPlayerWithNumber(attacking.otherTeam.getKeeperNum())?.chargeBall(landing, result.t);
        }
        formationParams.Set(cFormation.cFormationParams.FormationScenario.HittingPost, shooter.team,
            result.t, ball.getPosition(0f), teamVal, 0f, 0f);
        bookSound(flight.t, VisualEngine.AudioManager.eSound.PostHit);
        shooter.endPlan();
        return result;
    }

    public float formationsToStandstill(List<int>? playersToIgnore, float randomDistance)
    {
        cTeam side = teams[teamVal];
        return MathF.Max(side.standstill(playersToIgnore, randomDistance),
            side.otherTeam.standstill(playersToIgnore, randomDistance));
    }

    public void adjustRunSpeeds(float timeTaken)
    {
        foreach (cTeam team in teams)
            team.adjustRunSpeeds(timeTaken);
    }
}
