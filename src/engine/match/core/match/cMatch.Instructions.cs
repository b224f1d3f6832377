namespace ME;

public partial class cMatch
{
    public int tacticsChangeSuggested;

    [WhenShown] private bool changesWereAsked;

    /// <summary>Changes begin where the shown state ends, however far the match had run ahead when they were asked for.</summary>
    private void MakeRoomForChanges()
    {
        // What a replay shows is long past, so they wait for its end.
        if (seController.IsInReplay)
            return;
        if (changesWereAsked && subAllowed(engineStateVal))
            RollBackStates(currentState!.nextStateTime);
        changesWereAsked = false;
    }

    /// <summary>A kick-off, a shot, a ball over the line and what follows a goal or a foul are seen to their end first.</summary>
    private bool CanStopForChanges() => prevAction != actions.SHOOT && !ballOutOfPlay() && engineStateVal is not (
        engineStates.KICK_OFF or engineStates.KICK_OFF_DECISION or engineStates.HITTING_POST or engineStates.KEEPER_MAKING_SAVE
        or >= engineStates.YELLOW_CARD and <= engineStates.INJURY_TEMP_WITHDRAWAL);

    /// <summary>Whether the changes would take away the man with whom play is to go on.</summary>
    public bool isNeededForPlay(TeamID side, cSquad.cPendingRes changes, ESI? restart)
    {
        bool Moves(int number) => changes.subs[0].Contains(number) || changes.swaps[0].Contains(number - 1);
        if (ball.player is { } holder && holder.team.homeAway == side && Moves(holder.playerNum))
            return true;
        return side == teamVal
            && (Moves(playerOnBall) || restart != null && (Moves(restart.GetInt("takerNum")) || Moves(restart.GetInt("taker"))));
    }

    /// <summary>Stops play to carry out one side's pending changes.</summary>
    public void triggerInstructionState()
    {
        var candidates = new List<(TeamID side, cSquad.cPendingRes changes)>();
        foreach (cSquad squad in squads)
        {
            if (!squad.hasPendingInstructions())
                continue;
            cSquad.cPendingRes tested = squad.testPendingInstructions();
            if (tested is not { success: true, hasChanges: true })
                squad.clearPendingChanges();
            else if (IsLongDurationState() || !isNeededForPlay(squad.homeAway, tested, engineStateInfo))
                candidates.Add((squad.homeAway, tested));
        }
        if (candidates.Count == 0)
            return;

        // The pick must not move the match's chance.
        int seed = soccerEngine.rand.seed;
        (TeamID side, cSquad.cPendingRes? changes) = soccerEngine.rand.list(candidates);
        setSeed(seed);

        if (halfStart)
        {
            foreach ((TeamID candidate, cSquad.cPendingRes tested) in candidates)
                if (candidate == managedTeam)
                    teams[candidate].halftimeInstructions(tested);
            return;
        }

        ESI info = instructionInfo(side, changes, side, engineStateVal, engineStateInfo);
        ball.stop();
        plan = null;
        engineStateVal = engineStates.TACTICS_PREPARE;
        engineStateInfo = info;
        int next = changes.subs[0].Count > 0 || changes.swaps[0].Count > 0 ? engineStates.SUB_START
            : changes.instChanges < 0 ? engineStates.TACTICS_FAIL : engineStates.INST_START;
        GoOn(next, info, time + 2f);
        foreach (cTeam team in teams)
            foreach ((_, cPlayer player) in team.players)
            {
                player.removeRun();
                player.runStandStill(0.1f);
            }
    }

    /// <summary>What one side's changes carry from state to state, with the state that they interrupted.</summary>
    public ESI instructionInfo(TeamID side, cSquad.cPendingRes changes, TeamID firstSide, int interrupted, ESI? interruptedInfo)
    {
        ESI info = NewInfo("inst");
        info.Set("team", side);
        info.Set("doneTeam", firstSide);
        info.Set("playersOff", changes.subs[0]);
        info.Set("playersOn", changes.subs[1]);
        info.Set("idsOff", IdsOf(teams[side], changes.subs[0]));
        info.Set("idsOn", IdsOf(teams[side], changes.subs[1]));
        info.Set("swapsOff", changes.swaps[0]);
        info.Set("swapsOn", changes.swaps[1]);
        info.Set("instChanges", changes.instChanges);
        info.Set("preInstEs", interrupted);
        info.Set("preInstEsi", interruptedInfo);
        info.Set("lineUp", changes.lineUp);
        info.Set("request", squads[side].pendingChanges);
        return info;
    }

    private static List<int> IdsOf(cTeam team, List<int> numbers)
    {
        var ids = new List<int>();
        foreach ((int number, cPlayer player) in team.playerCache)
            if (numbers.Contains(number))
                ids.Add(player.attributes.id);
        return ids;
    }

    public cTactics getTeamTactics(TeamID side, bool ignorePending = false)
    {
        cSquad squad = squads[side];
        cTactics? pending = ignorePending ? null : squad.getPendingChangesStringKeys();
        int[] lineUp = (pending?.lineUp ?? squad.currentLineUp).Take(squad.totalPlayers).ToArray();
        return new cTactics(0f, pending?.inst ?? squad.getCurrentInstStringKeys(), lineUp, pending != null);
    }

    /// <summary>The line-up that held at a time, with the instructions of now.</summary>
    public cTactics getTeamTacticsAtTime(TeamID side, float time)
    {
        cTactics tactics = getTeamTactics(side);
        if (!tactics.pending && squads[side].getPrevTimelineEntry(time) is { } entry)
            tactics.lineUp = [.. entry.lineUp];
        return tactics;
    }

    /// <summary>A side of UNDEFINED stands for the user's.</summary>
    public cSquad.cChanges setTeamTactics(cTactics tactics, TeamID side = TeamID.UNDEFINED)
    {
        cSquad squad = squads[side == TeamID.UNDEFINED ? managedTeam : side];
        if (tactics.inst != null && tactics.inst.captain.value != 0)
            tactics.inst = squad.instructionDataToStringKeys(tactics.inst);
        cSquad.cChanges result = squad.requestChanges(tactics, liveMatchTime, false);
        changesWereAsked |= result.hasChanges;
        return result;
    }

    public void clearPendingTactics(TeamID side)
    {
        // The states ahead may have begun to carry them out.
        changesWereAsked = true;
        squads[side].clearPendingChanges();
    }

    public bool subAllowed(int state) => MatchFeaturePlaceholder.UseTactics;
    public bool isSubState(int state) => state is >= engineStates.TACTICS_PREPARE and <= engineStates.INST_END;

    /// <summary>Despite its name, true in the states in which the tactics page stays shut.</summary>
    public bool isTacticsAllowed(int state) => state is engineStates.PENALTY or engineStates.PENALTIES_END
        or engineStates.PENALTY_PREPARE or engineStates.PENALTIES_DEPART
        or >= engineStates.YELLOW_CARD and <= engineStates.SECOND_YELLOW_CARD and not engineStates.TACKLE;

    public string isTacticsChangeSuggested() => "";
    public void clearSuggestedTacticsChange() => tacticsChangeSuggested = 0;
    public bool IsInReplay() => IsShowingReplay && seController.shownTransitionAnimation;
    public void enableCommentary(bool enabled) => commentaryEnabled = enabled;
}
