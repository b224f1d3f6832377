namespace ME;

/// <summary>Cards, injuries and sendings-off: who stops, who leaves, and what play goes on with.</summary>
public partial class cTeam
{
    private const float CardSeconds = 0.25f;

    /// <summary>The fouled side acts; the card is shown while play gets ready for the restart.</summary>
    public void ProcessCardWithNoStop()
    {
        if (homeAway != match.teamVal)
            return;

        ESI info = match.engineStateInfo;
        match.ball.dieDown();
        if (match.engineStateVal == engineStates.CARD_DECISION)
        {
            SetNextState(info.GetInt("cardState"), info, match.time + CardSeconds);
            return;
        }

        cPlayer? carded = CardedPlayer(info);
        if (GiveCard(info, carded))
            SetNextState(engineStates.SENDING_OFF, SendingOffInfo(info), match.time + CardSeconds);
        else
            SetNextState(info.GetInt("kickState"), FoulInfo(info), match.time + CardSeconds);
        ShowCard(info.GetInt("cardState"), carded, match.time + CardSeconds);
    }

    /// <summary>The same with a stop: the carded player walks to the referee and both sides take their places.</summary>
    public void processCard()
    {
        if (homeAway != match.teamVal)
            return;

        ESI info = match.engineStateInfo;
        v3d foulPos = info.GetVec("foulPos");
        cPlayer? carded = CardedPlayer(info);
        if (players.TryGetValue(NearestOutfield(foulPos), out cPlayer? nearest))
            nearest.standStill(0.1f);
        carded?.standStill(0.1f);
        match.ball.dieDown();

        int cardState = info.GetInt("cardState");
        bool decision = match.engineStateVal == engineStates.CARD_DECISION;
        int nextState = decision ? cardState : info.GetInt("kickState");
        ESI nextInfo = decision ? info : FoulInfo(info);
        float pause = 0.1f;
        if (decision)
        {
            if (carded != null)
                pause = WalkToReferee(carded);
        }
        else
        {
            if (GiveCard(info, carded))
            {
                nextState = engineStates.SENDING_OFF;
                nextInfo = SendingOffInfo(info);
                pause = cardState == engineStates.RED_CARD ? 0.1f : 2.1f;
            }
            else if (cardState == engineStates.NO_CARD)
            {
                pause += 0.1f;
                carded?.removeRun();
                carded?.standStill(0.1f);
            }

            if (cardState == engineStates.RED_CARD)
                match.referee.recordStoppage(match.time + 0.1f, soccerEngine.matchSetup.timings.goalStoppageTime,
                    match.currentPeriod);
        }

        float own = formationToBallPos(foulPos, homeAway, new cFormation.cFormationOptions { speed = 3, maxTime = pause });
        float other = otherTeam.formationToBallPos(foulPos, homeAway, new cFormation.cFormationOptions
        {
            speed = 3,
            maxTime = own,
            playersToIgnore = carded == null ? null : [carded.teamPos],
        });
        float end = match.time + MathF.Max(own, other);
        if (!decision)
            ShowCard(cardState, carded, end);
        SetNextState(nextState, nextInfo, end);
    }

    private cPlayer? CardedPlayer(ESI info) =>
        otherTeam.players.TryGetValue(info.GetInt("playerNum"), out cPlayer? player) ? player : null;

    private static ESI FoulInfo(ESI info)
    {
        var foul = new ESI();
        foul.Set("type", "foul");
        foul.Set("foulPos", info.GetVec("foulPos"));
        return foul;
    }

    /// <summary>The sending-off is acted by the side it names.</summary>
    private ESI SendingOffInfo(ESI info)
    {
        info.Set("team", otherTeam.homeAway);
        return info;
    }

    /// <summary>Books it on the squad sheet; true when the player has to go.</summary>
    private bool GiveCard(ESI info, cPlayer? carded)
    {
        int squadIndex = info.GetInt("playerNum") - 1;
        switch (info.GetInt("cardState"))
        {
            case engineStates.YELLOW_CARD:
                otherTeam.squad.giveYC(squadIndex, match.time);
                return false;
            case engineStates.SECOND_YELLOW_CARD:
                otherTeam.squad.giveYC(squadIndex, match.time);
                break;
            case engineStates.RED_CARD:
                otherTeam.squad.sendOff(squadIndex, match.time);
                break;
            default:
                return false;
        }

        if (carded != null)
        {
            carded.removeRun();
            carded.standStill(0.1f);
            v3d exit = soccerEngine.places.subEntrance[Math.Min(dirIndex, soccerEngine.places.subEntrance.Length - 1)];
            MEEventHelpers.AddSentOffMEEvent(carded.Pointer, match.time, exit.ToScreen(true));
        }

        return true;
    }

    private void ShowCard(int cardState, cPlayer? carded, float time) =>
        MEEventHelpers.AddRefereeMEEvent(time, match.referee.m_Pointer, carded?.Pointer, cardState switch
        {
            // Nobody would see why he leaves after a mere warning.
            engineStates.RED_CARD or engineStates.SECOND_YELLOW_CARD => RefereeMEEvent.RefereeActionType.RedCard,
            engineStates.YELLOW_CARD => RefereeMEEvent.RefereeActionType.YellowCard,
            _ => RefereeMEEvent.RefereeActionType.Warning,
        });

    private float WalkToReferee(cPlayer carded)
    {
        float time = carded.appendRun(match.referee.getPlayerApproachPos(carded.getPosition(0)), 1, 3, 0, 9);
        carded.rot = cRot.moveTo(carded.rot.angle(0), carded.getRotationToFaceReferee(0), 0, 0, 0, cRot.maxSpeed, cRot.maxAcc);
        return MathF.Max(time, 0.1f);
    }

    public void processSendingOff()
    {
        ESI info = match.engineStateInfo;
        if ((TeamID)info.GetInt("team") != homeAway)
            return;

        squad.clearPendingChanges();
        float seconds = 0.1f;
        if (players.TryGetValue(info.GetInt("playerNum"), out cPlayer? player))
        {
            player.removeRun();
            seconds = MathF.Max(player.leavePitch("tunnel", dirIndex), 0.1f);
        }

        v3d foulPos = info.GetVec("foulPos");
        formationToBallPos(foulPos, homeAway, new cFormation.cFormationOptions { speed = 3 });
        otherTeam.formationToBallPos(foulPos, homeAway, new cFormation.cFormationOptions { speed = 3 });
        SetNextState(info.GetInt("kickState"), info, match.time + seconds);
    }

    /// <summary>The injured player's side acts, one step a state: assess, treat, go on or go off.</summary>
    public void processInjury()
    {
        if (homeAway != match.teamVal)
            return;

        ESI info = match.engineStateInfo;
        if (!playerCache.TryGetValue(info.GetInt("playerNum"), out cPlayer? injured)
            || !soccerEngine.injuries.data.TryGetValue(info.GetInt("injID"), out cInjuries.cInjuredPart? part))
        {
            Log.Error($"Injury {info.GetInt("injID")} of player {info.GetInt("playerNum")} is unknown; play goes on.");
            SetNextState(info.GetInt("foulEs", engineStates.FREE_BALL), info.Get<ESI>("foulEsi") ?? new ESI(), match.time + 0.1f);
            return;
        }

        ESI foulInfo = info.Get<ESI>("foulEsi") ?? new ESI();
        StopForInjury(injured, foulInfo);
        InjuryStep step = RunInjuryStep(info, injured, part) ?? new InjuryStep(info.GetInt("foulEs"), foulInfo, 3);

        if (injured.rot.flag == 0)
        {
            float facing = injured.rot.angle(0);
            injured.rot = cRot.moveToTime(facing, facing, injured.rot.angvel(0), step.Seconds, 0, 30, 60);
        }

        v3d foulPos = info.GetVec("foulPos");
        var options = new cFormation.cFormationOptions { speed = 1, pause = new cRange(5.1f, 7) };
        options.playersToIgnore = [injured.teamPos];
        formationToBallPos(foulPos, homeAway, options);
        options.playersToIgnore = null;
        otherTeam.formationToBallPos(foulPos, homeAway, options);

        float end = match.time + step.Seconds;
        if (soccerEngine.injuries.isInjuryRecordState(match.engineStateVal))
        {
            squad.injure(info.GetInt("playerNum") - 1, match.time, info.GetInt("injID"), info.GetInt("injLen"));
            match.referee.recordStoppage(end, end - foulInfo.GetFloat("t", match.time), match.currentPeriod);
        }

        SetNextState(step.State, step.Info, end);
    }

    private readonly record struct InjuryStep(int State, ESI Info, float Seconds);

    private void StopForInjury(cPlayer injured, ESI foulInfo)
    {
        if (players.TryGetValue(match.playerOnBall, out cPlayer? onBall))
            onBall.standStill(0.1f);
        injured.standStill(10);
        if (foulInfo.GetText("type") == "card"
            && otherTeam.players.TryGetValue(foulInfo.GetInt("playerNum"), out cPlayer? fouler))
            fouler.standStill(0.1f);
        match.ball.dieDown();
    }

    /// <summary>Nothing when play resumes after the usual pause.</summary>
    private InjuryStep? RunInjuryStep(ESI info, cPlayer injured, cInjuries.cInjuredPart part)
    {
        cInjuries injuries = soccerEngine.injuries;
        ESI foulInfo = info.Get<ESI>("foulEsi") ?? new ESI();
        int resume = info.GetInt("foulEs");
        switch (match.engineStateVal)
        {
            case engineStates.INJURY_ASSESS:
                return new InjuryStep(injuries.needsPhysio(part)
                    ? engineStates.INJURY_PHYSIO_RUN_ON
                    : engineStates.INJURY_NO_WITHDRAWAL, info, 3);

            case engineStates.INJURY_PHYSIO_RUN_ON:
                match.physio.syncToLiveTime(Match.SimTime);
                v3d there = injured.getPosition(0);
                float run = match.physio.runToFoulPos(there + new v3d(there.vx > 0 ? -0.7f : 0.7f, -0.7f, 0));
                MEEventHelpers.AddPhysioInjuryCheck(match.time + run, (Physio)match.physio.m_Pointer,
                    injured.Pointer, injuries.needsMedics(part));
                return new InjuryStep(engineStates.INJURY_PHYSIO_ASSESS, info, run);

            case engineStates.INJURY_PHYSIO_ASSESS:
                return new InjuryStep(injuries.needsMedics(part)
                    ? engineStates.INJURY_MEDICS_ASSESS
                    : engineStates.INJURY_TEMP_WITHDRAWAL, info, 4);

            case engineStates.INJURY_MEDICS_ASSESS:
                MEEventHelpers.AddMedicInjuryCheck(match.time, (Medic)match.medics.m_Pointer, injured.Pointer);
                return new InjuryStep(engineStates.INJURY_WITHDRAWAL, info, 3);

            case engineStates.INJURY_NO_WITHDRAWAL:
                injured.removeRun();
                MEEventHelpers.AddPlayerFinishInjury(match.time, injured.Pointer, false);
                return null;

            case engineStates.INJURY_WITHDRAWAL:
                MEEventHelpers.AddPlayerFinishInjury(match.time, injured.Pointer, true);
                return match.prevEngineState == engineStates.INJURY_MEDICS_ASSESS
                    ? new InjuryStep(resume, foulInfo, MathF.Max(WithdrawWithPhysio(injured), 3))
                    : null;

            case engineStates.INJURY_TEMP_WITHDRAWAL:
                match.physio.syncToLiveTime(Match.SimTime);
                float leave = match.physio.newRun.withdrawFromPos(soccerEngine.places.tunnel, 6);
                injured.removeRun();
                MEEventHelpers.AddPlayerFinishInjury(match.time, injured.Pointer, true);
                return new InjuryStep(resume, foulInfo, MathF.Max(leave, 3));

            default:
                return null;
        }
    }

    private float WithdrawWithPhysio(cPlayer injured)
    {
        match.physio.syncToLiveTime(Match.SimTime);
        float seconds = match.physio.newRun.withdrawFromPos(soccerEngine.places.tunnel, 2);
        injured.removeRun();
        injured.newRun.withdrawFromPos(soccerEngine.places.tunnel, 2);
        injured.playerMoved(true, false);
        injured.rot = cRot.rotFromRun(injured.newRun, injured.rot.angle(0), 5);
        MEEventHelpers.AddGetUpMEEvent(injured.Pointer, match.time - 2, GetUpMEEvent.GetUpType.Injured);
        return seconds;
    }

    /// <summary>At the end everybody walks off; who stands close to the tunnel's side goes straight in.</summary>
    public float returnPlayersToTunnel(float speed)
    {
        v3d tunnel = soccerEngine.places.tunnel;
        float longest = 0.1f;
        foreach ((_, cPlayer player) in players)
        {
            v3d start = player.startPosition;
            v3d target = start.vy >= 34 && v3d.dist(start, tunnel) >= 3 ? tunnel : tunnel - new v3d(0, 8, 0);
            if (v3d.dist(start, target) <= 3)
                continue;
            longest = MathF.Max(longest,
                player.moveAndRotate(target, 1, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Walk)));
            player.newRun.stopAtEnd(100);
        }

        return longest;
    }

    public bool checkForInjuredPlayer()
    {
        foreach ((_, cPlayer player) in teamPos)
            if (player.getIndyType(0) == indyTypes.INJURED)
                return true;
        return false;
    }
}
