namespace ME;

/// <summary>One state of a side's substitutions, swaps and new instructions, as they are played out on the pitch.</summary>
internal sealed class InstructionStep
{
    private const float InstructionSeconds = 3, AtOnce = 0.1f;

    private readonly cTeam team;
    private readonly cMatch match = cMatch.instance;

    /// <summary>What the changes carry from state to state.</summary>
    private readonly ESI info;
    private readonly bool isHalfTime;

    /// <summary>Who comes on, goes off or changes places. Everybody else has stood still since play stopped.</summary>
    private readonly List<int> involved = [];

    private float seconds = InstructionSeconds;

    public InstructionStep(cTeam team)
    {
        this.team = team;
        info = match.engineStateInfo;
        isHalfTime = info.GetInt("preInstEs") == engineStates.HALF_END_DEPART_END;
    }

    private float End => match.time + seconds;

    private int AfterSubstitutions => info.ContainsKey("instChanges") ? engineStates.INST_START : engineStates.TACTICS_END;

    public void Play()
    {
        switch (match.engineStateVal)
        {
            case engineStates.TACTICS_START:
                GoOn(engineStates.SUB_START);
                break;

            case engineStates.TACTICS_FAIL or engineStates.TACTICS_END:
                // A new order of the bench has nothing to show, but must not stop play again and again.
                CarryOut();
                HandOverOrResume();
                break;

            case engineStates.SUB_START:
                MakeSubstitutions();
                CarryOut();
                match.referee.recordStoppage(End, team.soccerEngine.matchSetup.timings.subStoppageTime, match.currentPeriod);
                GoOn(engineStates.SUB_END);
                break;

            case engineStates.SUB_END:
                if (isHalfTime)
                {
                    team.standstill();
                    seconds = AtOnce;
                }
                foreach (int number in Numbers("playersOff"))
                    team.playerCache[number].onPitch = false;
                GoOn(AfterSubstitutions);
                break;

            case engineStates.SWAP_START:
                GoOn(engineStates.SWAP_END);
                break;

            case engineStates.SWAP_END:
                GoOn(AfterSubstitutions);
                break;

            case engineStates.INST_START:
                TakeNewShape();
                CarryOut();
                GoOn(engineStates.INST_END);
                break;

            case engineStates.INST_END:
                GoOn(engineStates.TACTICS_END);
                break;
        }
        if (!isHalfTime)
            EndRunsStanding();
    }

    private List<int> Numbers(string key) => info.Get<List<int>>(key) ?? [];

    private void GoOn(int state) => match.GoOn(state, info, End);

    /// <summary>What was announced, and only once; a request made since then waits for its own turn.</summary>
    private void CarryOut()
    {
        if (info.Get<cTactics>("request") is { } announced)
            team.squad.doPendingInstructions(End, announced);
        info.Remove("request");
    }

    /// <summary>Whoever had a way to go stands where it ends. The other side stands already.</summary>
    private void EndRunsStanding()
    {
        foreach ((int number, cPlayer player) in team.players)
            if (involved.Contains(number))
                player.runStandStill(AtOnce);
        foreach ((_, cPlayer player) in team.otherTeam.players)
            player.runStandStill(AtOnce);
    }

    /// <summary>
    /// After one side's changes the other's follow, if it has any that hold; then play goes on where it stopped.
    /// </summary>
    private void HandOverOrResume()
    {
        cTeam other = team.otherTeam;
        var first = (TeamID)info.GetInt("doneTeam");
        int interrupted = info.GetInt("preInstEs");
        ESI interruptedInfo = info.Get<ESI>("preInstEsi") ?? new ESI();
        if (other.homeAway != first && other.squad.hasPendingInstructions())
        {
            cSquad.cPendingRes pending = other.squad.testPendingInstructions();
            if (pending.success && !match.isNeededForPlay(other.homeAway, pending, interruptedInfo))
            {
                int state = pending.subs[0].Count > 0 ? engineStates.SUB_START
                    : pending.swaps[0].Count > 0 ? engineStates.SWAP_START
                    : pending.instChanges >= 0 ? engineStates.INST_START
                    : engineStates.TACTICS_FAIL;
                match.GoOn(state,
                    match.instructionInfo(other.homeAway, pending, first, interrupted, interruptedInfo), End);
                return;
            }
            if (!pending.success && other.squad.isAI)
                other.squad.clearPendingChanges();
        }
        match.GoOn(interrupted, interruptedInfo, End);
    }

    /// <summary>The state lasts until everybody has arrived.</summary>
    private void MakeSubstitutions()
    {
        (List<int> off, List<int> on) = (Numbers("playersOff"), Numbers("playersOn"));
        v2d[] shape = team.getSubOnPositions();
        float earliest = 1000, latest = 0;
        for (int i = 0; i < off.Count && i < on.Count; i++)
        {
            involved.Add(off[i]);
            involved.Add(on[i]);
            cPlayer incoming = team.playerCache[on[i]];
            incoming.initState();
            team.players[on[i]] = incoming;
            incoming.onPitch = true;
            incoming.showNameOverride = true;

            if (team.players.TryGetValue(off[i], out cPlayer? outgoing) && team.squad.isAvailable(off[i] - 1))
            {
                SwapAtTouchline(incoming, outgoing, i);
                continue;
            }

            // He takes the place of one who has gone already.
            int slot = team.squad.currentLineUp[off[i] - 1];
            v3d target = slot < shape.Length ? team.getFormationPos(slot + 1, shape) : v3d.zero;
            float met = EnterFromTunnel(incoming, target, i);
            earliest = MathF.Min(earliest, met);
            latest = MathF.Max(latest, met);
        }

        info.Set("meetTimeMin", earliest);
        info.Set("meetTimeMax", latest);
        SwapPlaces();
        if (isHalfTime)
            seconds = AtOnce;
    }

    private void SwapAtTouchline(cPlayer incoming, cPlayer outgoing, int order)
    {
        cPlaces places = team.soccerEngine.places;
        v3d place = outgoing.getPosition(0);
        outgoing.removeRun();
        v3d bench = outgoing.newRun.GetBenchPosition(places.bench, team.goalDirection);
        float leaving = outgoing.AppendRun(bench, 9, 2, cSoccerEngine.runTypes.SPEED, 1);

        v3d entrance = incoming.newRun.GetSubStartPosition(places.subEntrance, order);
        incoming.syncToState();
        incoming.teleport(entrance, v3d.zero, AtOnce);
        incoming.newRun.standStill(leaving);
        incoming.newRun.FinishAtTime(match.time + leaving);
        incoming.moveTo(place, 9);

        float angle = cRot.vectorToAngle(entrance, place);
        MEEventHelpers.AddSubMEEvent(
            incoming.Pointer, outgoing.Pointer, match.time, match.time + leaving, v3d.radToDeg(angle));
        incoming.rot = cRot.append(new cRot(), angle, 99, 99, 1, 1, 60);
        incoming.setNewRun();
        outgoing.setNewRun();
        outgoing.showNameOverride = true;
        WaitFor(incoming);
        WaitFor(outgoing);
    }

    private void WaitFor(cPlayer player) => seconds = MathF.Max(seconds, player.getRunStateInterval());

    /// <summary>Gives the time at which he passes the one who goes.</summary>
    private float EnterFromTunnel(cPlayer incoming, v3d target, int order)
    {
        cPlaces places = team.soccerEngine.places;
        v3d entrance = incoming.newRun.GetSubStartPosition(places.subEntrance, order);
        v3d bench = places.bench[team.dirIndex];
        incoming.syncToState();
        incoming.newRun.subApproachPitch(true, entrance, bench, places.tunnel,
            v3d.distXY(bench, entrance) / cNewRun.ApproachSpeed);
        float met = incoming.newRun.stop;
        incoming.newRun.standStill(1);
        incoming.newRun.leaveOrEnterPitch(target, entrance, team.goalDirection,
            PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog), seconds, true);
        incoming.setNewRun();
        return met;
    }

    /// <summary>The sheet lists squad indices and the line-up slots they move to.</summary>
    private void SwapPlaces()
    {
        (List<int> movers, List<int> slots) = (Numbers("swapsOff"), Numbers("swapsOn"));
        float time = seconds;
        for (int i = 0; i < movers.Count && i < slots.Count; i++)
        {
            if (!team.players.TryGetValue(movers[i] + 1, out cPlayer? player))
                continue;
            involved.Add(player.playerNum);
            v3d from = player.getPosition(0);
            v3d to = team.teamPos.TryGetValue(slots[i] + 1, out cPlayer? other) ? other.getPosition(0) : from;
            player.newRun.FinishAtTime(match.time);
            player.newRun.runFromTo(from, to, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog), time);
            player.rot = cRot.rotFromRun(player.newRun, player.rot.angle(0), 5);
            player.showNameOverride = true;
            WaitFor(player);
        }
    }

    private void TakeNewShape()
    {
        int formation = info.GetInt("instChanges", -1);
        if (formation < 0)
            return;
        team.setFormation(formation);
        if (!isHalfTime)
            return;
        team.returnPlayersToKickOffPositions(
            match.halfStart ? RunSpeedType.InstantTeleport : RunSpeedType.Walk, match.teamVal);
        seconds = AtOnce;
    }
}
