namespace ME;

public partial class cMatch
{
    internal const float shortestState = 0.01f;

    /// <summary>Resolves the state that has just begun and decides which one follows.</summary>
    public void runState()
    {
        ApplyDeveloperStates();
        seController.OnStateBegins?.Invoke();
        currentSetPiece = eFormationSetPiece.NONE;
        formationParams.Reset();
        currentlyPlayerWithBall = false;
        if (teamVal is not (TeamID.HOME or TeamID.AWAY))
            teamVal = TeamID.HOME;
        if (!IsTimeToEnd())
            FindPlayerWithBall();

        if (prevEngineState == engineStates.MATCH_END_DEPART)
            KeepLeaving();
        else if (IsInShootout)
            processShootout();
        else
        {
            CheckPeriodAndInstructions();
            ResolveState();
            FinishState();
        }

        foreach (cTeam team in teams)
            team.updateRotation(nextStateTime - time);
        if (nextEngineStateVal is engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT)
            PlanNextMove();
        foreach (cTeam team in teams)
            team.setDribbleCount();
        prevBallPos = ball.getPosition(0f);
        if (!HasKickedBallThisState && ball.player != null)
            cBall.OnHoldAdded?.Invoke(time, prevBallPos, v3d.zero, v3d.zero);
        applyRotation(time, nextStateTime);
        seController.OnNewStateData?.Invoke(
            currentState!.nextPlayerOnBall, currentState.nextTeamVal, time, currentState.nextEngineStateVal,
            currentState.engineStateVal);
    }

    private void ApplyDeveloperStates()
    {
        if (seController.debugStandstill)
            engineStateVal = engineStates.DEBUG_STANDSTILL;
        if (seController.debugTriggerShootout && !IsInShootout)
            engineStateVal = engineStates.SHOOTOUT_PREPARE;
        if (endsNow)
            engineStateVal = engineStates.MATCH_END_DEPART;
    }

    private void FindPlayerWithBall()
    {
        cTeam side = teams[teamVal];
        cPlayer? onBall = side.GetPlayerWithNumber(playerOnBall);
        if (onBall != null)
        {
            playerWithBall = onBall;
            currentlyPlayerWithBall = true;
        }
        else if (prevPlayerOnBall != 0 && prevTeamInPlay is TeamID.HOME or TeamID.AWAY)
            playerWithBall = teams[prevTeamInPlay].GetPlayerWithNumber(prevPlayerOnBall) ?? playerWithBall;

        // A man on the ground or in a dive cannot play the ball: it is loose, unless it is dead.
        if (onBall == null || onBall.teamPos == 1 || engineStateVal >= engineStates.OUT_OF_PLAY)
            return;
        if (engineStateVal is engineStates.HITTING_POST or engineStates.SLIDING_TACKLE)
            return;
        indyTypes busy = onBall.getIndyType(0f);
        if (busy is not (indyTypes.NONE or indyTypes.FALLING or indyTypes.PASSING or indyTypes.SHOOTING or indyTypes.DEFENSIVE))
            engineStateVal = engineStates.FREE_BALL;
    }

    private void KeepLeaving()
    {
        foreach (cTeam team in teams)
            team.returnPlayersToTunnel(1f);
        GoOn(engineStates.MATCH_END_DEPART, engineStateInfo, time + 5f);
        HasKickedBallThisState = true;
    }

    /// <summary>The same side and player go on into the next state.</summary>
    internal void GoOn(int nextState, ESI? info, float end)
    {
        nextEngineStateVal = nextState;
        nextEngineStateInfo = info;
        nextStateTime = end;
        nextTeamInPlay = teamVal;
        nextPlayerOnBall = playerOnBall;
    }

    private void CheckPeriodAndInstructions()
    {
        if (periods[currentPeriod][periodVar.END_MARK] != 0f)
            return;
        if (IsTimeToEnd())
        {
            bool isOver = IsLongDurationState();
            if (!isOver && goodTimeToBlowWhistle())
                triggerPeriodEndState();
            return;
        }
        if (!subAllowed(engineStateVal) || isSubState(prevEngineState) || !CanStopForChanges())
            return;
        forceSub = false;
        foreach (cSquad squad in squads)
        {
            if (!squad.hasPendingInstructions())
                continue;
            triggerInstructionState();
            return;
        }
    }

    private bool IsTimeToEnd()
    {
        if (AreWinConditionMet())
            return true;
        float end = periods[currentPeriod][periodVar.CLOCK_END];
        float clock = PeriodClock(currentPeriod, clockTime);
        return clock >= end && clock >= end + 60f * referee.getStoppageMinutes(time, currentPeriod);
    }

    private void ResolveState()
    {
        cPlayResult? result = engineStateVal switch
        {
            engineStates.GOAL or engineStates.OUT_OF_PLAY or engineStates.GOAL_CELEBRATION
                or engineStates.END_GOAL_CELEBRATION or engineStates.KICKOFF_RETURN => processOutOfPlay(),
            engineStates.HITTING_POST => processHittingPost(),
            engineStates.FREE_BALL => processFreeBall(),
            engineStates.SLIDING_TACKLE => processSlidingTackle(),
            engineStates.MATCH_END or engineStates.MATCH_END_DEPART
                or engineStates.HALF_END_DEPART or engineStates.HALF_END_DEPART_END => processEndOfHalf(),
            engineStates.DEBUG_STANDSTILL => debugStandstill(),
            _ => null,
        };
        if (result is { engineStateVal: not 0 })
            Take(result);
        else if (result == null)
            foreach (cTeam team in teams)
                team.runState();
    }

    internal void Take(cPlayResult result)
    {
        nextEngineStateVal = result.engineStateVal;
        nextEngineStateInfo = result.engineStateInfo;
        nextTeamInPlay = result.teamInPlay;
        nextPlayerOnBall = result.playerOnBall;
        nextStateTime = time + result.t;
    }

    private void FinishState()
    {
        if (nextEngineStateVal == 0)
            PlayOn();
        if (!(nextStateTime - time >= shortestState))
            nextStateTime = time + shortestState;
        foreach (cTeam team in teams)
            team.UpdatePreviousTeammate();

        if (formationParams.isSet)
        {
            CalculateAttackers(TeamID.UNDEFINED);
            cFormation.CalculateFormations(attackers!, defenders!, formationParams.ballPos);
            currentGatheredData = GatherMatchData(time);
            formationParams.team!.formationsToBallPos(formationParams);
        }
        physio.physioRunState();
    }

    /// <summary>Nobody answered for this state. The match must not stand still, so the nearest man plays on.</summary>
    private void PlayOn()
    {
        Log.Error($"Nothing follows state {engineStateVal} at {time:F2} s; the nearest player takes the ball.");
        (cPlayer? nearest, _) = findNearestPlayer(ball.getPosition(0f), 0f);
        nextEngineStateVal = nearest == null ? engineStates.KICK_OFF_PREPARE : engineStates.PLAYER_IN_CONTROL;
        nextEngineStateInfo = nearest == null ? new ESI { { "type", "kickOffPrepare" }, { "phase", currentPeriod } } : null;
        nextTeamInPlay = nearest?.team.homeAway ?? TeamID.HOME;
        nextPlayerOnBall = nearest?.playerNum ?? HomeTeam.getKeeperNum();
        nextStateTime = time + 0.1f;
        plan = null;
    }

    private void PlanNextMove()
    {
        if (nextTeamInPlay is not (TeamID.HOME or TeamID.AWAY))
            nextTeamInPlay = teamVal;
        float duration = nextStateTime - time;
        cTeam side = teams[nextTeamInPlay];
        cTeam other = side.otherTeam;
        if (side.GetPlayerWithNumber(nextPlayerOnBall) == null)
            nextPlayerOnBall = side.getClosePlayer(ball.getPosition(duration), duration, null);
        cPlayer? player = side.GetPlayerWithNumber(nextPlayerOnBall);
        if (player == null)
            return;

        if (plan == null)
        {
            debugSelectedAction = "";
            if (!formationParams.isSet)
            {
                (cTeam first, cTeam second) = teamVal == side.homeAway ? (side, other) : (other, side);
                first.CreateQuickTeamPos();
                first.StoreStateEndPositions(false);
                second.CreateQuickTeamPos();
                second.StoreStateEndPositions(false);
            }
            if (player.runStop < time)
                player.newRun.FinishAtTime(time);
            player.ChopIndyListAtEnd(time);
            plan = player.selectPlan((int)cSoccerEngine.specialShotTypes.OPEN_PLAY, duration, null);
            planIndex = 0;
            side.UpdateStructure(duration);
            side.UpdateEnergy(duration);
            other.UpdateStructure(duration);
            other.UpdateEnergy(duration);
            side.UpdatePatience(plan, duration);
            other.RegenPatience(duration);
        }
        if (plan != null)
            player.runPlan(plan, duration);
        player.stateEndPosition = player.getPosition(duration);
        other.UpdatePressurePlayerOnBallPosition(player, ball.getPosition(duration));
    }
}
