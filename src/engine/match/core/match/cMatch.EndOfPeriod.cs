namespace ME;

public partial class cMatch
{
    /// <summary>Somebody has won, or the period's time is over.</summary>
    public bool AreWinConditionMet() => IsDecided(currentPeriod, clockTime, goalsSoFar);

    internal bool IsDecided(int period, float clock, int[] goals) =>
        PeriodClock(period, clock) > periods[period][periodVar.CLOCK_END] + MATCH_DURATION_OVERFLOW_TIME
            || MatchFeaturePlaceholder.UseGoalWinCount && Math.Max(goals[0], goals[1]) >= ScoreToWin;

    public bool goodTimeToBlowWhistle()
    {
        // What is already on its way still counts.
        if (engineStateVal is engineStates.GOAL or engineStates.HITTING_POST or engineStates.KEEPER_MAKING_SAVE
            or engineStates.PENALTY or engineStates.PENALTY_PREPARE)
            return false;
        // A foul is judged first: it may be a card or a penalty.
        if (engineStateVal is >= engineStates.YELLOW_CARD and <= engineStates.INJURY_TEMP_WITHDRAWAL)
            return false;
        if (AreWinConditionMet())
            return true;
        v3d position = ball.getPosition(0f);
        return engineStateVal == engineStates.PLAYER_IN_CONTROL
            && !soccerEngine.inPenaltyArea(position, -1) && !soccerEngine.inPenaltyArea(position, 1);
    }

    public void triggerPeriodEndState()
    {
        // The record stays with this state: the shot or the tackle that it tells of was seen and is counted.
        int next = engineStates.HALF_END_DEPART;
        switch (currentPeriod)
        {
            case 0:
                engineStateVal = engineStates.FIRST_HALF_END;
                break;
            case 1:
                engineStateVal = engineStates.SECOND_HALF_END;
                kickoffTeam = soccerEngine.rand.list(KEY.teams);
                next = EndOrGoOn();
                break;
            case 2:
                engineStateVal = engineStates.ET_FIRST_HALF_END;
                break;
            case 3:
                engineStateVal = engineStates.ET_SECOND_HALF_END;
                next = EndOrGoOn();
                break;
        }
        plan = null;
        GoOn(next, new ESI(), time + MathF.Max(formationsToStandstill(null, 1f), shortestState));
    }

    private enum Verdict { Ends, GoesOn, Penalties }

    private int EndOrGoOn()
    {
        Verdict verdict = gameEndsInThisHalf();
        if (verdict == Verdict.Ends)
        {
            SettleBall();
            return engineStates.MATCH_END_DEPART;
        }
        if (verdict == Verdict.GoesOn)
            return engineStates.HALF_END_DEPART;
        endCurrentPeriod(clockTime + 3f, shootout: true);
        return engineStates.SHOOTOUT_PREPARE;
    }

    private Verdict gameEndsInThisHalf()
    {
        if (!MatchFeaturePlaceholder.UseHalfTime || !MatchFeaturePlaceholder.UseTiebreakers)
            return Verdict.Ends;
        (bool tied, _) = scoresTied(
            goalsSoFar[0], goalsSoFar[1], fixtureInfo.isLeg2, fixtureInfo.leg1HomeScore, fixtureInfo.leg1AwayScore);
        if (!tied)
            return Verdict.Ends;
        if (currentPeriod == 1 && fixtureInfo.extraTime)
            return Verdict.GoesOn;
        return fixtureInfo.penalties ? Verdict.Penalties : Verdict.Ends;
    }

    /// <summary>Over two legs the sides swap grounds, and away goals count no more than others.</summary>
    public static (bool tied, TeamID winner) scoresTied(int home, int away, bool isLeg2, int leg1Home, int leg1Away)
    {
        if (isLeg2)
            (home, away) = (home + leg1Away, away + leg1Home);
        return home == away ? (true, TeamID.UNDEFINED) : (false, home > away ? TeamID.HOME : TeamID.AWAY);
    }

    private void SettleBall()
    {
        v3d position = ball.getPosition(0f);
        cPlayer? player = playerWithBall;
        // Played to the feet of a man right below it, a ball in the air would be smashed into the grass.
        if (player == null || v3d.dist(player.getPosition(0f), position) >= 2f || position.vz > 0.2f)
        {
            RestartFlight();
            return;
        }
        player.standStill(5f);
        float speed = v3d.length(ball.getVelocity(0f));
        p3d kick = player.calcKick(player.getPosition(0f), new cRange(speed, speed, 1f), v3d.zero, position,
            MathF.PI / 6f, meConst.BALL_FRICTION, meConst.BALL_AIR_FRICTION, false, 0f);
        ball.kick(kick, false, false, -1f);
    }

    public cPlayResult processEndOfHalf()
    {
        var result = new cPlayResult { teamInPlay = teamVal, playerOnBall = playerOnBall };
        switch (engineStateVal)
        {
            case engineStates.MATCH_END:
                result.t = 0.1f;
                result.engineStateVal = engineStates.MATCH_END_DEPART;
                result.engineStateInfo = NewInfo("");
                break;
            case engineStates.MATCH_END_DEPART:
                result.t = MathF.Max(WalkToTunnel(), 1f) + 0.1f;
                result.engineStateVal = engineStates.MATCH_END_DEPART;
                result.engineStateInfo = NewInfo("");
                break;
            case engineStates.HALF_END_DEPART:
                result.t = MathF.Max(WalkToTunnel(), 15f) + 0.1f;
                result.engineStateVal = engineStates.HALF_END_DEPART_END;
                endCurrentPeriod(clockTime + result.t, shootout: false);
                halfTimeRun = false;
                break;
            case engineStates.HALF_END_DEPART_END:
                halfStart = true;
                // The first of these states is the pause, also when a rollback makes it again after the pause has ended.
                bool pauseIsOver = halfTimeRun && prevEngineState == engineStates.HALF_END_DEPART_END;
                result.t = pauseIsOver ? 0.1f : 0.5f;
                result.engineStateVal = pauseIsOver ? engineStates.KICK_OFF_PREPARE : engineStates.HALF_END_DEPART_END;
                if (!pauseIsOver)
                    break;
                result.engineStateInfo = new ESI { { "type", "kickOffPrepare" }, { "phase", currentPeriod } };
                result.teamInPlay = cSoccerEngine.otherTeam(kickoffTeam);
                break;
        }
        RestartFlight();
        return result;
    }

    private float WalkToTunnel()
    {
        cTeam side = teams[teamVal];
        return MathF.Max(side.returnPlayersToTunnel(1f), side.otherTeam.returnPlayersToTunnel(1f));
    }

    public cPlayResult debugStandstill()
    {
        seController.debugMatch?.PlaceTaggedPlayer();
        formationsToStandstill(null, 0f);
        return new cPlayResult
        {
            t = 0.1f, action = actions.NONE, teamInPlay = teamVal, playerOnBall = playerOnBall,
            engineStateVal = seController.debugStandstill ? engineStates.DEBUG_STANDSTILL : engineStates.PLAYER_IN_CONTROL,
        };
    }
}
