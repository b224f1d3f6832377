namespace ME;

/// <summary>Substitutions, swaps and new instructions, played out on the pitch one state at a time.</summary>
public partial class cTeam
{
    private const float InstructionSeconds = 3;
    private const float AtOnce = 0.1f;

    public void processInstructions()
    {
        if ((TeamID)match.engineStateInfo.GetInt("team") == homeAway)
            PlayOutInstructions(match.engineStateInfo);
        PlayerPositionRecorder.Instance.OnSubstitutionCheck();
    }

    private void PlayOutInstructions(ESI info)
    {
        bool halfTime = info.GetInt("preInstEs") == engineStates.HALF_END_DEPART_END;
        var involved = new List<int>();
        float end = match.time + InstructionSeconds;
        switch (match.engineStateVal)
        {
            case engineStates.TACTICS_START:
                SetNextState(engineStates.SUB_START, info, end);
                break;

            case engineStates.TACTICS_FAIL:
            case engineStates.TACTICS_END:
                // A new order of the bench has nothing to show, but must not stop play again and again.
                CarryOut(info, end);
                HandOverOrResume(info, end);
                break;

            case engineStates.SUB_START:
                end = match.time + MakeSubstitutions(info, halfTime, involved);
                CarryOut(info, end);
                match.referee.recordStoppage(end, soccerEngine.matchSetup.timings.subStoppageTime, match.currentPeriod);
                SetNextState(engineStates.SUB_END, info, end);
                break;

            case engineStates.SUB_END:
                if (halfTime)
                {
                    standstill();
                    end = match.time + AtOnce;
                }

                foreach (int number in info.Get<List<int>>("playersOff") ?? [])
                    playerCache[number].onPitch = false;
                SetNextState(info.ContainsKey("instChanges") ? engineStates.INST_START : engineStates.TACTICS_END, info, end);
                break;

            case engineStates.SWAP_START:
                SetNextState(engineStates.SWAP_END, info, end);
                break;

            case engineStates.SWAP_END:
                SetNextState(info.ContainsKey("instChanges") ? engineStates.INST_START : engineStates.TACTICS_END, info, end);
                break;

            case engineStates.INST_START:
                end = match.time + TakeNewShape(info, halfTime);
                CarryOut(info, end);
                SetNextState(engineStates.INST_END, info, end);
                break;

            case engineStates.INST_END:
                SetNextState(engineStates.TACTICS_END, info, end);
                break;
        }

        if (!halfTime)
            LetOthersWait(involved);
    }

    /// <summary>What was announced, and only once; a request made since then waits for its own turn.</summary>
    private void CarryOut(ESI info, float time)
    {
        if (info.Get<cTactics>("request") is { } announced)
            squad.doPendingInstructions(time, announced);
        info.Remove("request");
    }

    private void LetOthersWait(List<int> involved)
    {
        foreach ((int number, cPlayer player) in players)
            if (involved.Contains(number))
                player.runStandStill(AtOnce);
        foreach ((_, cPlayer player) in otherTeam.players)
            player.runStandStill(AtOnce);
    }

    /// <summary>
    /// After one side's changes the other's follow, if it has any that hold; then play goes on where it stopped.
    /// </summary>
    private void HandOverOrResume(ESI info, float end)
    {
        var first = (TeamID)info.GetInt("doneTeam");
        int interrupted = info.GetInt("preInstEs");
        ESI interruptedInfo = info.Get<ESI>("preInstEsi") ?? new ESI();
        if (otherTeam.homeAway != first && otherTeam.squad.hasPendingInstructions())
        {
            cSquad.cPendingRes pending = otherTeam.squad.testPendingInstructions();
            if (pending.success && !match.isNeededForPlay(otherTeam.homeAway, pending, interruptedInfo))
            {
                int state = pending.subs[0].Count > 0 ? engineStates.SUB_START
                    : pending.swaps[0].Count > 0 ? engineStates.SWAP_START
                    : pending.instChanges >= 0 ? engineStates.INST_START
                    : engineStates.TACTICS_FAIL;
                SetNextState(state, match.instructionInfo(otherTeam.homeAway, pending, first, interrupted, interruptedInfo), end);
                return;
            }

            if (!pending.success && otherTeam.squad.isAI)
                otherTeam.squad.clearPendingChanges();
        }

        SetNextState(interrupted, interruptedInfo, end);
    }

    /// <summary>Gives the seconds until everybody has arrived.</summary>
    private float MakeSubstitutions(ESI info, bool halfTime, List<int> involved)
    {
        List<int> off = info.Get<List<int>>("playersOff") ?? [];
        List<int> on = info.Get<List<int>>("playersOn") ?? [];
        v2d[] shape = getSubOnPositions();
        float earliest = 1000, latest = 0, wait = InstructionSeconds;
        for (int i = 0; i < off.Count && i < on.Count; i++)
        {
            involved.Add(off[i]);
            involved.Add(on[i]);
            cPlayer incoming = playerCache[on[i]];
            incoming.initState();
            players[on[i]] = incoming;
            incoming.onPitch = true;
            incoming.showNameOverride = true;

            if (players.TryGetValue(off[i], out cPlayer? outgoing) && squad.isAvailable(off[i] - 1))
            {
                wait = MathF.Max(wait, SwapAtTouchline(incoming, outgoing, i));
                continue;
            }

            // He takes the place of one who has gone already.
            int slot = squad.currentLineUp[off[i] - 1];
            v3d target = slot < shape.Length ? getFormationPos(slot + 1, shape) : v3d.zero;
            float met = EnterFromTunnel(incoming, target, i, wait);
            earliest = MathF.Min(earliest, met);
            latest = MathF.Max(latest, met);
        }

        info.Set("meetTimeMin", earliest);
        info.Set("meetTimeMax", latest);
        wait = MathF.Max(wait, SwapPlaces(info, involved, wait));
        return halfTime ? AtOnce : wait;
    }

    private float SwapAtTouchline(cPlayer incoming, cPlayer outgoing, int order)
    {
        cPlaces places = soccerEngine.places;
        v3d place = outgoing.getPosition(0);
        outgoing.removeRun();
        float leaving = outgoing.AppendRun(outgoing.newRun.GetBenchPosition(places.bench, goalDirection), 9, 2, 1, 1);

        v3d entrance = incoming.newRun.GetSubStartPosition(places.subEntrance, order);
        incoming.syncToState();
        incoming.teleport(entrance, v3d.zero, AtOnce);
        incoming.newRun.standStill(leaving);
        incoming.newRun.FinishAtTime(match.time + leaving);
        incoming.moveTo(place, 9);

        float heading = v3d.radToDeg(cRot.vectorToAngle(entrance, place));
        MEEventHelpers.AddSubMEEvent(incoming.Pointer, outgoing.Pointer, match.time, match.time + leaving, heading);
        incoming.rot = cRot.append(incoming.rot, cRot.vectorToAngle(entrance, place), 99, 99, 1, 1, 60);
        incoming.setNewRun();
        outgoing.setNewRun();
        outgoing.showNameOverride = true;
        return MathF.Max(incoming.getRunStateInterval(), outgoing.getRunStateInterval());
    }

    private float EnterFromTunnel(cPlayer incoming, v3d target, int order, float wait)
    {
        cPlaces places = soccerEngine.places;
        v3d entrance = incoming.newRun.GetSubStartPosition(places.subEntrance, order);
        v3d bench = places.bench[dirIndex];
        incoming.syncToState();
        incoming.newRun.subApproachPitch(true, entrance, bench, places.tunnel,
            v3d.distXY(bench, entrance) / cNewRun.ApproachSpeed);
        float met = incoming.newRun.stop;
        incoming.newRun.standStill(1);
        incoming.newRun.leaveOrEnterPitch(target, entrance, goalDirection,
            PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog), wait, true);
        incoming.setNewRun();
        return met;
    }

    /// <summary>The sheet lists squad indices and the line-up slots they move to.</summary>
    private float SwapPlaces(ESI info, List<int> involved, float wait)
    {
        List<int> movers = info.Get<List<int>>("swapsOff") ?? [];
        List<int> slots = info.Get<List<int>>("swapsOn") ?? [];
        float longest = wait;
        for (int i = 0; i < movers.Count && i < slots.Count; i++)
        {
            if (!players.TryGetValue(movers[i] + 1, out cPlayer? player))
                continue;
            involved.Add(player.playerNum);
            v3d from = player.getPosition(0);
            v3d to = teamPos.TryGetValue(slots[i] + 1, out cPlayer? other) ? other.getPosition(0) : from;
            player.newRun.FinishAtTime(match.time);
            player.newRun.runFromTo(from, to, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog), wait);
            player.rot = cRot.rotFromRun(player.newRun, player.rot.angle(0), 5);
            player.showNameOverride = true;
            longest = MathF.Max(longest, player.getRunStateInterval());
        }

        return longest;
    }

    private float TakeNewShape(ESI info, bool halfTime)
    {
        int formation = info.GetInt("instChanges", -1);
        if (formation < 0)
            return InstructionSeconds;
        setFormation(formation);
        if (!halfTime)
            return InstructionSeconds;
        returnPlayersToKickOffPositions(match.halfStart ? RunSpeedType.InstantTeleport : RunSpeedType.Walk,
            match.teamVal, null, false, false, false);
        return AtOnce;
    }
}
