namespace ME;

/// <summary>What the computer side changes during a match, and the memory of who had the ball before.</summary>
public partial class cTeam
{
    private const float SecondsBetweenLateChanges = 300;
    private const int FirstReplaceableSlot = 5;
    private const int LastReplaceableSlot = 10;

    [WhenShown] private DeterministicRandom? changeChance;

    /// <summary>
    /// Changes are weighed at the shown time, apart from the simulation; their luck must not touch the match's.
    /// </summary>
    internal DeterministicRandom ChangeChance =>
        changeChance ??= new DeterministicRandom(Math.Max(1, match.fixtureInfo.seed + 7919 * (index + 1)));

    public List<bool> runOnce
    {
        get
        {
            if (RunOnce == null)
            {
                RunOnce = Enumerable.Repeat(true, NumberOfSubs.maxSubsForFixture).ToList();
                count = RunOnce.Count;
            }

            return RunOnce;
        }
    }

    /// <summary>Takes over what the host asks for; roles follow from who stands where.</summary>
    public cTactics fillSETacticsFromTacticObject(cTactics tactics, TacticAction tacticinfo)
    {
        cTactics.Instructions to = tactics.inst;
        to.formationid = (byte)tacticinfo.formationid;
        to.attackingstyle.ModifyValue(tacticinfo.attackingstyle);
        to.mentality.ModifyValue(tacticinfo.mentality);
        to.passingstyleid.ModifyValue(tacticinfo.passingstyleid);
        to.pressingid.ModifyValue(tacticinfo.pressingid);
        to.tempoid.ModifyValue(tacticinfo.tempoid);
        to.tacklingstyle.ModifyValue(tacticinfo.tacklingstyle);
        to.creativity.ModifyValue(tacticinfo.creativity);
        to.width.ModifyValue(tacticinfo.width);
        to.backline.ModifyValue(tacticinfo.backline);
        to.attforwards.ModifyValue(tacticinfo.attforwards);
        to.attmidfielders.ModifyValue(tacticinfo.attmidfielders);
        to.attwingers.ModifyValue(tacticinfo.attwingers);
        to.attbuildupplay.ModifyValue(tacticinfo.BuildupPlay);
        to.formationFluidityid.ModifyValue(tacticinfo.FormationFluidity);
        to.workrateid.ModifyValue(tacticinfo.WorkRate);
        to.timewasting.ModifyValue(tacticinfo.TimeWasting);
        to.captain.ModifyValue(tacticinfo.captain);
        to.penaltytaker.ModifyValue(tacticinfo.penaltytaker);
        to.cornertakerleft.ModifyValue(tacticinfo.cornertakerleft);
        to.cornertakerright.ModifyValue(tacticinfo.cornertakerright);
        to.deadballtakerleft.ModifyValue(tacticinfo.deadballtakerleft);
        to.deadballtakerright.ModifyValue(tacticinfo.deadballtakerright);
        to.counterattack = tacticinfo.counterattack;
        to.menbehindball = tacticinfo.menbehindball;
        to.playoffside = tacticinfo.playoffside;
        to.tightmarking = tacticinfo.tightmarking;
        to.usetargetman = tacticinfo.usetargetman;
        to.useplaymaker = tacticinfo.useplaymaker;
        to.sweeperKeeper = tacticinfo.SweeperKeeper;

        tacticinfo.plyrinst?.AsSpan(0, numStarting).CopyTo(to.plyrinst);
        for (int slot = 0; tacticinfo.plyix != null && slot < totalPlayers; slot++)
            tactics.lineUp[tacticinfo.plyix[slot]] = slot;
        for (int slot = 0; tacticinfo.playerRoles != null && slot < numStarting; slot++)
            to.playerRoles[slot].ModifyValue(RoleOf(tacticinfo.formationid, slot));
        return tactics;
    }

    private int RoleOf(int formation, int slot)
    {
        int[] cell = MatchdayData.instance.FormationPosHandler.Execute(new DelegateStructs.FormationPos(formation, slot));
        var position = (FormationData.TacticalPos)FormationData.GetTacticalPosFromPosition(cell);
        int description = MatchdayHelpers.GetPlayerDescriptionFromPosition(teamInfo.players[slot + 1].pos);
        return FormationData.AvailableRoles.TryGetValue(position, out FormationData.PlayerRoles[]? roles)
            ? Math.Max(0, Array.IndexOf(roles, (FormationData.PlayerRoles)description))
            : 0;
    }

    public TacticInfo? fillTacticObjectFromSETactics(TacticInfo? tacticinfo, cTactics tactics)
    {
        if (tacticinfo == null)
            return null;

        cTactics.Instructions from = tactics.inst;
        tacticinfo.Initialise();
        tacticinfo.formationid = from.formationid;
        tacticinfo.attackingstyle = from.attackingstyle.value;
        tacticinfo.mentality = from.mentality.value;
        tacticinfo.passingstyleid = from.passingstyleid.value;
        tacticinfo.tacklingstyle = from.tacklingstyle.value;
        tacticinfo.tempoid = from.tempoid.value;
        tacticinfo.pressingid = from.pressingid.value;
        tacticinfo.counterattack = from.counterattack;
        tacticinfo.menbehindball = from.menbehindball;
        tacticinfo.playoffside = from.playoffside;
        tacticinfo.tightmarking = from.tightmarking;
        tacticinfo.useplaymaker = from.useplaymaker;
        tacticinfo.usetargetman = from.usetargetman;
        tacticinfo.captain = from.captain.value;
        tacticinfo.penaltytaker = from.penaltytaker.value;
        tacticinfo.cornertakerleft = from.cornertakerleft.value;
        // The record has room for one taker of free kicks. It is settled that he is the one for the right.
        tacticinfo.deadballtakerleft = from.deadballtakerright.value;
        tacticinfo.width = from.width.value;
        tacticinfo.backline = from.backline.value;
        tacticinfo.creativity = from.creativity.value;
        tacticinfo.attforwards = from.attforwards.value;
        tacticinfo.attmidfielders = from.attmidfielders.value;
        tacticinfo.attwingers = from.attwingers.value;
        tacticinfo.workRate = inst.workrateid.value;
        tacticinfo.buildUpPlay = inst.attbuildupplay.value;
        tacticinfo.FormationFluidity = inst.formationFluidityid.value;
        tacticinfo.sweeperKeeper = inst.sweeperKeeper;
        tacticinfo.timeWasting = inst.timewasting.value;

        for (int i = 0; i < totalPlayers && i < tactics.lineUp.Length; i++)
        {
            int slot = tactics.lineUp[i];
            tacticinfo.plyix[slot] = i;
            tacticinfo.fitness[i] = (int)MathF.Floor(squad.getFitness(i + 1));
        }

        for (int slot = 0; slot < numStarting; slot++)
        {
            tacticinfo.plyrinst[slot] = from.plyrinst[slot];
            tacticinfo.playerRoles[slot] = from.playerRoles[slot].value;
        }

        return tacticinfo;
    }

    public float GetFitnessByID(int id) => PlayerWithDataID(id)?.getFitness() ?? 0;

    public bool IsPlayerSentOff(int id) => PlayerWithDataID(id)?.hasBeenSentOff == true;

    private cPlayer? PlayerWithDataID(int id)
    {
        foreach ((_, cPlayer player) in playerCache)
            if (player.attributes.id == id)
                return player;
        return null;
    }

    /// <summary>
    /// Once a match. The request waits on the squad sheet and the next state generated takes it up; starting it here,
    /// between two states, would overwrite the time of the one to come.
    /// </summary>
    public void UpdateTacticsAfterSendOff(TeamID team)
    {
        if (hasPerformedLineupChange)
            return;
        hasPerformedLineupChange = true;
        cTactics tactics = match.getTeamTactics(team);
        fillTacticObjectFromSETactics(SeController.instance.seTacticInfo, tactics);
        match.setTeamTactics(tactics, team);
    }

    public void DoLateMatchSubs(TeamID team, cState shown)
    {
        int made = soccerEngine.matchStats.teams[team].sub.Count;
        int allowed = NumberOfSubs.maxSubsForFixture;
        if (SeController.instance.seTacticInfo is { } shared)
            shared.numsubsmade = made;
        if (made >= allowed)
            return;
        while (randomIntervals.Count < allowed)
            randomIntervals.Add(ChangeChance.minMax(-2, 2));

        // A short match counts the minutes of a long one.
        float clock = match.simTimeToMatchTime(shown.clockTime) * cTimescale.TIMER_SCALE;
        if (lastSubCheckTime >= 0 && clock - lastSubCheckTime <= SecondsBetweenLateChanges)
            return;
        if (!CanWeMakeASub(TimeSpan.FromSeconds(clock)))
            return;
        lastSubCheckTime = clock;

        int deficit = Math.Max(0, shown.goalsSoFar[(int)otherTeam.homeAway] - shown.goalsSoFar[(int)team]);
        if (!WantsChange(deficit, allowed - made, ChangeChance.Float()))
            return;

        TacticInfo? info = fillTacticObjectFromSETactics(SeController.instance.seTacticInfo, match.getTeamTactics(team));
        if (team != match.managedTeam)
            OppSubs = subbedOff;
        MatchdayData.instance.GetBestSubInMatch((int)team, MostTiredSlot(info), team != match.managedTeam);
    }

    private static bool WantsChange(int deficit, int left, float luck) => deficit switch
    {
        >= 3 => luck < 0.7f || left > 1,
        2 => true,
        _ => luck < 0.1f,
    };

    /// <summary>The keeper and the back four are never offered.</summary>
    private static int MostTiredSlot(TacticInfo? info)
    {
        int slot = FirstReplaceableSlot;
        int lowest = 100;
        for (int i = FirstReplaceableSlot; info != null && i <= LastReplaceableSlot; i++)
        {
            int fitness = info.fitness[info.plyix[i]];
            if (fitness >= lowest)
                continue;
            slot = i;
            lowest = fitness;
        }

        return slot;
    }

    public bool CanWeMakeASub(TimeSpan gametime)
    {
        int[] minutes = NumberOfSubs.maxSubsForFixture switch
        {
            3 => [60, 70, 80],
            5 => [60, 70, 80, 50, 65],
            _ => [],
        };
        int now = (int)gametime.TotalMinutes;
        for (int i = 0; i < minutes.Length && i < randomIntervals.Count; i++)
            if (randomIntervals[i] + minutes[i] <= now && runOnce[i])
                return true;
        return false;
    }

    /// <summary>Tells the host what happened to the side, so that it can answer with other tactics.</summary>
    public void manageAITactics(TeamID team, int type)
    {
        if (type is engineStates.RED_CARD or engineStates.SENDING_OFF or engineStates.SECOND_YELLOW_CARD
            or engineStates.INJURY_WITHDRAWAL)
            match.clearPendingTactics(team);
        cTactics tactics = match.getTeamTactics(team);
        if (tactics.pending || fillTacticObjectFromSETactics(SeController.instance.seTacticInfo, tactics) is not { } info)
            return;

        cTeamStats stats = soccerEngine.matchStats.teams[team];
        info.numsubsmade = stats.sub.Count;
        info.numinj = stats.injIDs.Count;
        info.numreds = stats.rcIDs.Count;
        info.numreds_opp = soccerEngine.matchStats.teams[cSoccerEngine.otherTeam(team)].rcIDs.Count;
        if (info.numsubsmade >= NumberOfSubs.maxSubsForFixture)
            return;

        for (int i = 0; i < stats.sub.Count && i < info.subsmade.Length; i++)
            info.subsmade[i].plyoff = stats.sub[i].playerOff;
        for (int i = 0; i < stats.injIDs.Count && i < info.injinfo.Length; i++)
        {
            int number = stats.injIDs[i];
            info.injinfo[i].plyoff = number - 1;
            info.injinfo[i].time = (int)MathF.Floor((stats.injInfo[number]?[0].time ?? 0) / 60);
        }

        for (int i = 0; i < stats.rcIDs.Count && i < info.redinfo.Length; i++)
        {
            int number = stats.rcIDs[i];
            info.redinfo[i].plyoff = number - 1;
            info.redinfo[i].time = (int)MathF.Floor(stats.rcInfo[number] / 60);
        }
    }

    /// <summary>A short breath after every stoppage, in which changes can be made.</summary>
    public void processTacticsCheck()
    {
        int restart = match.engineStateInfo?.GetInt("setPieceState") ?? 0;
        if (restart == 0)
            restart = match.prevEngineStateInfo?.GetInt("setPieceState") ?? 0;
        if (restart == 0)
            restart = engineStates.KICK_OFF_PREPARE;

        // Both sides come here, so each stops its own players.
        foreach ((_, cPlayer player) in players)
            player.runStandStill(0.1f);
        match.GoOn(restart, match.engineStateInfo, match.time + 0.5f);
    }

    public void processInstructions()
    {
        if ((TeamID)match.engineStateInfo.GetInt("team") == homeAway)
            new InstructionStep(this).Play();
        PlayerPositionRecorder.Instance.OnSubstitutionCheck();
    }

    public void UpdatePreviousTeammate()
    {
        if (match.teamVal == homeAway)
        {
            // The number is an opponent's when the ball was just won.
            if (match.prevTeamInPlay == homeAway && players.TryGetValue(match.prevPlayerOnBall, out cPlayer? previous))
                previousTeammate = previous;
            return;
        }

        if (match.engineStateVal is not (engineStates.GOAL or engineStates.HITTING_POST
            or engineStates.FREE_BALL or engineStates.KEEPER_MAKING_SAVE))
            previousTeammate = null;
    }
}
