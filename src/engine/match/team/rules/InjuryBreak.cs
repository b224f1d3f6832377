using static ME.engineStates;

namespace ME;

/// <summary>An injury, one step a state: assess it, treat it, go on or go off.</summary>
internal sealed class InjuryBreak(cTeam team, ESI info, cPlayer injured, cInjuries.cInjuredPart part)
{
    private const float ShortStep = 3;

    private readonly cMatch match = cMatch.instance;
    private readonly cInjuries injuries = team.soccerEngine.injuries;
    private readonly v3d tunnel = team.soccerEngine.places.tunnel;

    /// <summary>What play goes on with after the break.</summary>
    private readonly ESI foulInfo = info.Get<ESI>("foulEsi") ?? new ESI();

    public void TakeStep()
    {
        StopPlay();
        (int state, ESI next, float seconds) = Treat();
        if (injured.rot.flag == 0)
        {
            float facing = injured.rot.angle(0);
            injured.rot = cRot.moveToTime(facing, facing, injured.rot.angvel(0), seconds, 0, 30, 60);
        }

        v3d foulPos = info.GetVec("foulPos");
        var options = new cFormation.cFormationOptions { speed = 1, pause = new cRange(5.1f, 7) };
        options.playersToIgnore = [injured.teamPos];
        team.formationToBallPos(foulPos, team.homeAway, options);
        options.playersToIgnore = null;
        team.otherTeam.formationToBallPos(foulPos, team.homeAway, options);

        float end = match.time + seconds;
        if (injuries.isInjuryRecordState(match.engineStateVal))
        {
            team.squad.injure(info.GetInt("playerNum") - 1, match.time, info.GetInt("injID"), info.GetInt("injLen"));
            match.referee.recordStoppage(end, end - foulInfo.GetFloat("t", match.time), match.currentPeriod);
        }
        match.GoOn(state, next, end);
    }

    private void StopPlay()
    {
        if (team.players.TryGetValue(match.playerOnBall, out cPlayer? onBall))
            onBall.standStill(0.1f);
        injured.standStill(10);
        if (foulInfo.GetText("type") == "card"
            && team.otherTeam.players.TryGetValue(foulInfo.GetInt("playerNum"), out cPlayer? fouler))
            fouler.standStill(0.1f);
        match.ball.dieDown();
    }

    private (int State, ESI Info, float Seconds) Treat()
    {
        switch (match.engineStateVal)
        {
            case INJURY_ASSESS:
                return (injuries.needsPhysio(part) ? INJURY_PHYSIO_RUN_ON : INJURY_NO_WITHDRAWAL, info, ShortStep);

            case INJURY_PHYSIO_RUN_ON:
                match.physio.syncToLiveTime(Match.SimTime);
                v3d there = injured.getPosition(0);
                float run = match.physio.runToFoulPos(there + new v3d(there.vx > 0 ? -0.7f : 0.7f, -0.7f, 0));
                MEEventHelpers.AddPhysioInjuryCheck(match.time + run, (Physio)match.physio.m_Pointer,
                    injured.Pointer, injuries.needsMedics(part));
                return (INJURY_PHYSIO_ASSESS, info, run);

            case INJURY_PHYSIO_ASSESS:
                return (injuries.needsMedics(part) ? INJURY_MEDICS_ASSESS : INJURY_TEMP_WITHDRAWAL, info, 4);

            case INJURY_MEDICS_ASSESS:
                MEEventHelpers.AddMedicInjuryCheck(match.time, (Medic)match.medics.m_Pointer, injured.Pointer);
                return (INJURY_WITHDRAWAL, info, ShortStep);

            case INJURY_NO_WITHDRAWAL:
                injured.removeRun();
                MEEventHelpers.AddPlayerFinishInjury(match.time, injured.Pointer, false);
                return PlayAfter(ShortStep);

            case INJURY_WITHDRAWAL:
                MEEventHelpers.AddPlayerFinishInjury(match.time, injured.Pointer, true);
                return PlayAfter(match.prevEngineState == INJURY_MEDICS_ASSESS ? WithdrawWithPhysio() : ShortStep);

            case INJURY_TEMP_WITHDRAWAL:
                match.physio.syncToLiveTime(Match.SimTime);
                float leave = match.physio.newRun.withdrawFromPos(tunnel, 6);
                injured.removeRun();
                MEEventHelpers.AddPlayerFinishInjury(match.time, injured.Pointer, true);
                return PlayAfter(leave);

            default:
                return PlayAfter(ShortStep);
        }
    }

    private (int State, ESI Info, float Seconds) PlayAfter(float seconds) =>
        (info.GetInt("foulEs"), foulInfo, MathF.Max(seconds, ShortStep));

    private float WithdrawWithPhysio()
    {
        match.physio.syncToLiveTime(Match.SimTime);
        float seconds = match.physio.newRun.withdrawFromPos(tunnel, 2);
        injured.removeRun();
        injured.newRun.withdrawFromPos(tunnel, 2);
        injured.KeepRun();
        injured.rot = cRot.rotFromRun(injured.newRun, injured.rot.angle(0), 5);
        MEEventHelpers.AddGetUpMEEvent(injured.Pointer, match.time - 2, GetUpMEEvent.GetUpType.Injured);
        return seconds;
    }
}
