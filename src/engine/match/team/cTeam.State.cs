namespace ME;

/// <summary>
/// A side's life through the match: built once, prepared and run for every engine state, saved and restored with it.
/// </summary>
public partial class cTeam
{
    private const float SecondsBetweenFreshnessUpdates = 60;
    private const float SafePlayDecay = 0.9f;
    private const int SmallestBackRow = 3;

    private cMatch match => soccerEngine.match;
    private DeterministicRandom rand => soccerEngine.rand;

    public cTeam()
    {
    }

    public cTeam(TeamID homeAway, FixtureInformation.TeamData teamInfo, cSquad squad, cSoccerEngine soccerEngine,
        PlayerMovementModel playerMovementModel)
    {
        this.soccerEngine = soccerEngine;
        this.homeAway = homeAway;
        this.teamInfo = teamInfo;
        this.squad = squad;
        m_PlayerMovementModel = playerMovementModel;
        index = homeAway == TeamID.AWAY ? 1 : 0;
        isBot = squad.isAI;
        PlayersCanOnlyDribble = !isBot;
        m_Pointer = new Team(match.Pointer!, homeAway);
    }

    public void SetOtherTeam(cTeam opposition) => otherTeam = opposition;

    public void initState(int goalDirection)
    {
        setGoalDirection(goalDirection);

        // Entry 0 of the fixture's players is nobody.
        for (int number = 1; number < teamInfo.players.Length; number++)
        {
            var player = new cPlayer(this, teamInfo, number, soccerEngine, m_PlayerMovementModel);
            playerCache.Add(number, player);
            SeController.instance.AssignPlayerVisuals(player);
            player.initState();

            if (number > numStarting || !squad.isAvailable(number - 1))
                continue;
            players.Add(number, player);
            teamPos.Add(number, player);
            player.onPitch = true;
        }

        inst = squad.currentInst;
        setFormation(inst.formationid);
        processLineup();

        // Not read, but one draw a side belongs to the match's sequence.
        debugSubTime = rand.Float();
    }

    public void setGoalDirection(int goalDirection)
    {
        this.goalDirection = goalDirection;
        dirIndex = goalDirection == 1 ? 0 : 1;
    }

    public void changeEnds() => setGoalDirection(-goalDirection);

    public void setFormation(int formationID)
    {
        this.formationID = formationID;
        formationGridToPercentage(FormationData.GetFormation(formationID));
        formationMetres = formationToMetres(formation!);

        int firstAhead = Array.FindIndex(formation!, spot => spot.x != 0);
        for (int position = 1; firstAhead > SmallestBackRow && position < firstAhead; position++)
            teamPosInfo[position].backRow = true;
    }

    public void prepareNextState(float nextStateInterval)
    {
        keeperCharging--;
        players.Clear();
        teamPos.Clear();
        currentStateTactics = match.getTeamTactics(homeAway, true);

        foreach (int squadIndex in squad.getPlayersOnPitch())
        {
            cPlayer player = playerCache[squadIndex + 1];
            PlaceForNextState(player, squad.currentLineUp[squadIndex] + 1, nextStateInterval);
            match.playerCollision.addPerson(player);
            if (SeController.instance.debugFormationsFromOppositionPositions)
                player.currentFormationData.Clear();
        }

        if (lastFreshnessUpdate <= match.time)
        {
            lastFreshnessUpdate = match.time + SecondsBetweenFreshnessUpdates;
            foreach ((_, cPlayer player) in players)
                player.calcFreshness();
        }

        prevFormationToX = formationToX;
        prevFormationFromX = formationFromX;
        formationToX = formationFromX = formationBallX = prevFormationBallX = -1;

        KeepLeavingPlayerInSight(nextStateInterval);

        if (ForcePlayerToAttack && !IsAnybodySuperSprinting())
            ForcePlayerToAttack = false;

        playedSafeCount = MathF.Max(0, playedSafeCount * SafePlayDecay);
        holdUpCount = MathF.Max(0, holdUpCount * SafePlayDecay);
    }

    private bool IsAnybodySuperSprinting()
    {
        foreach ((_, cPlayer player) in players)
            if (player.SuperSprintEndTime >= match.time)
                return true;
        return false;
    }

    /// <summary>Who is sent off or withdrawn stays in the state that shows him leaving, after everybody else.</summary>
    private void KeepLeavingPlayerInSight(float nextStateInterval)
    {
        if (match.nextEngineStateVal is not (engineStates.RED_CARD or engineStates.SENDING_OFF or engineStates.INJURY_WITHDRAWAL))
            return;
        if (match.nextEngineStateInfo is not { } info || !info.ContainsKey("team") || (TeamID)info.GetInt("team") != homeAway)
            return;

        int number = info.GetInt("playerNum");
        if (!playerCache.TryGetValue(number, out cPlayer? player) || players.ContainsKey(number))
            return;

        int slot = squad.currentLineUp[number - 1];
        if (slot < numStarting)
            PlaceForNextState(player, slot + 1, nextStateInterval);
    }

    private void PlaceForNextState(cPlayer player, int position, float nextStateInterval)
    {
        players[player.playerNum] = player;
        player.prepareNextState(nextStateInterval, position);
        teamPos[position] = player;
    }

    public void runState()
    {
        inst = squad.currentInst;
        if (formationID != inst.formationid)
            setFormation(inst.formationid);

        switch (match.engineStateVal)
        {
            case engineStates.PLAYER_IN_CONTROL:
            case engineStates.INTERCEPT:
            case engineStates.KEEPER_MAKING_SAVE:
                processPlayerInControl();
                break;
            case engineStates.KICK_OFF:
            case engineStates.KICK_OFF_PREPARE:
            case engineStates.KICK_OFF_DECISION:
                processKickOff();
                break;
            case engineStates.THROW_IN:
            case engineStates.THROW_IN_PREPARE:
                processThrowIn();
                break;
            case engineStates.GOAL_KICK:
            case engineStates.GOAL_KICK_PREPARE:
                processGoalKick();
                break;
            case engineStates.CORNER:
            case engineStates.CORNER_PREPARE:
                processCornerKick();
                break;
            case engineStates.FREE_KICK:
            case engineStates.FREE_KICK_PREPARE:
                processFreeKick();
                break;
            case engineStates.PENALTY:
            case engineStates.PENALTY_PREPARE:
                processPenalty();
                break;
            case engineStates.KEEPER_KICK:
            case engineStates.KEEPER_KICK_PREPARE:
                processKeeperKick();
                break;
            default:
                RunStoppage();
                break;
        }
    }

    private void RunStoppage()
    {
        switch (match.engineStateVal)
        {
            case engineStates.TACTICS_CHANCE:
                processTacticsCheck();
                break;
            case engineStates.MATCH_FIRST_STATE:
            case engineStates.KICKOFF_LINEUP_SHAKE:
            case engineStates.KICKOFF_LINEUP_TO_FORMATION:
                processLineup();
                break;
            case engineStates.YELLOW_CARD:
            case engineStates.RED_CARD:
            case engineStates.CARD_DECISION:
            case engineStates.NO_CARD:
            case engineStates.SECOND_YELLOW_CARD:
                if (MatchFeaturePlaceholder.RenderRefStates)
                    processCard();
                else
                    ProcessCardWithNoStop();
                break;
            case engineStates.SENDING_OFF:
                processSendingOff();
                break;
            case engineStates.INJURY_ASSESS:
            case engineStates.INJURY_PHYSIO_RUN_ON:
            case engineStates.INJURY_PHYSIO_ASSESS:
            case engineStates.INJURY_MEDICS_ASSESS:
            case engineStates.INJURY_NO_WITHDRAWAL:
            case engineStates.INJURY_WITHDRAWAL:
            case engineStates.INJURY_TEMP_WITHDRAWAL:
                processInjury();
                break;
            case engineStates.TACTICS_START:
            case >= engineStates.TACTICS_FAIL and <= engineStates.INST_END:
                processInstructions();
                break;
        }
    }

    public void processPlayerInControl() => ProcessPlayerInControl!(this);
    public void processKickOff() => KickOff!(this);
    public void processThrowIn() => ThrowIn!(this);
    public void processGoalKick() => GoalKick!(this);
    public void processCornerKick() => Corner!(this);
    public void processFreeKick() => FreeKickDelegate!(this);
    public void processPenalty() => Penalty!(this);
    public void processKeeperKick() => KeeperKick!(this);

    public cTeamState saveState(cTeamState? oldState)
    {
        var state = new cTeamState
        {
            goalDirection = goalDirection,
            charge = charge,
            lastFreshnessUpdate = lastFreshnessUpdate,
            prevFromX = prevFormationFromX,
            prevToX = prevFormationToX,
            fromX = formationFromX,
            toX = formationToX,
            ballX = formationBallX,
            prevBallX = prevFormationBallX,
            patience = patience,
            structure = structure,
            energy = energy,
            hasRunMaker = playerIsMakingRun,
            runMaker = runMaker,
            runEndTime = runEndTime,
            previousPlayer = previousTeammate,
        };

        for (int number = 1; number <= squad.totalPlayers; number++)
            if (players.ContainsKey(number))
                state.players.Add(playerCache[number].saveState(null));
        return state;
    }

    public void loadState(cTeamState state)
    {
        players.Clear();
        teamPos.Clear();
        foreach ((_, cPlayer player) in playerCache)
            player.onPitch = false;

        foreach (cPlayerState playerState in state.players)
        {
            cPlayer player = playerCache[playerState.playerNum];
            players[playerState.playerNum] = player;
            player.onPitch = true;
            player.loadState(playerState);
            teamPos[player.teamPos] = player;
        }

        setGoalDirection(state.goalDirection);
        charge = state.charge;
        lastFreshnessUpdate = state.lastFreshnessUpdate;
        prevFormationFromX = state.prevFromX;
        prevFormationToX = state.prevToX;
        formationFromX = state.fromX;
        formationToX = state.toX;
        formationBallX = state.ballX;
        prevFormationBallX = state.prevBallX;
        patience = state.patience;
        structure = state.structure;
        energy = state.energy;
        playerIsMakingRun = state.hasRunMaker;
        runMaker = state.runMaker;
        runEndTime = state.runEndTime;
        previousTeammate = state.previousPlayer;
    }

    public void StashRunTimelines()
    {
        foreach ((_, cPlayer player) in players)
            player.StashRunTimeline();
    }

    public void ApplyRunTimelineStash()
    {
        foreach ((_, cPlayer player) in players)
            player.ApplyRunTimelineStash();
    }

    public void setMatchState(cPlayResult result)
    {
        match.Take(result);
        match.action = result.action;
    }

    public int getGoalDifference() => match.goalsSoFar[(int)homeAway] - match.goalsSoFar[(int)otherTeam.homeAway];

    public int getKeeperNum() => teamPos.TryGetValue(1, out cPlayer? keeper) ? keeper.playerNum : 0;

    public bool IsAttacking()
    {
        match.CalculateAttackers(TeamID.UNDEFINED);
        return match.attackers == this;
    }

    /// <summary>Looks in the side in play, which need not be this one.</summary>
    public cPlayer? ConvertPlayerNumToPlayer(int playerNum) =>
        match.teams[match.teamVal].players.TryGetValue(playerNum, out cPlayer? player) ? player : null;

    public List<int> getIndependent(bool useTeamPos)
    {
        var independent = new List<int>();
        foreach ((int position, cPlayer player) in teamPos)
            if (player.isIndependent(0))
                independent.Add(useTeamPos ? position : player.playerNum);
        return independent;
    }

    public void setDribbleCount() => slideDribbleCount = match.action == actions.DRIBBLE ? slideDribbleCount + 1 : 0;

    public void updateRotation(float time)
    {
        foreach ((_, cPlayer player) in teamPos)
            player.updateRotation(time);
    }

    /// <summary>Players turn by their own timelines; the match asks every side all the same.</summary>
    public void applyRotation(float startTime, float endTime)
    {
    }

    public v3d flipCoords(v3d coord, v3d returnVector) => new(-coord.vx, -coord.vy, coord.vz);
}
