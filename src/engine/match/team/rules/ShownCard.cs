using static ME.engineStates;

namespace ME;

/// <summary>A card: it is decided on, then given and shown. Who has to go is sent off before play goes on.</summary>
internal sealed class ShownCard
{
    private const float Moment = 0.1f, PassingSeconds = 0.25f, SecondYellowSeconds = 2.1f;

    private readonly cTeam fouled, offending;
    private readonly cMatch match = cMatch.instance;
    private readonly ESI info;
    private readonly cPlayer? player;
    private readonly int card;

    private int nextState;
    private ESI nextInfo;

    public ShownCard(cTeam fouled)
    {
        (this.fouled, offending, info) = (fouled, fouled.otherTeam, match.engineStateInfo);
        player = offending.players.TryGetValue(info.GetInt("playerNum"), out cPlayer? carded) ? carded : null;
        card = info.GetInt("cardState");
        (nextState, nextInfo) = (card, info);
    }

    private bool IsBeingDecided => match.engineStateVal == CARD_DECISION;

    /// <summary>While play gets ready for the restart.</summary>
    public void ShowInPassing()
    {
        match.ball.dieDown();
        float end = match.time + PassingSeconds;
        if (IsBeingDecided)
        {
            match.GoOn(nextState, nextInfo, end);
            return;
        }
        Give();
        match.GoOn(nextState, nextInfo, end);
        Show(end);
    }

    /// <summary>The carded player walks to the referee, and both sides take their places.</summary>
    public void ShowInStop()
    {
        v3d foulPos = info.GetVec("foulPos");
        if (fouled.players.TryGetValue(fouled.NearestOutfield(foulPos), out cPlayer? nearest))
            nearest.standStill(Moment);
        player?.standStill(Moment);
        match.ball.dieDown();

        float pause = !IsBeingDecided ? GiveInStop() : player != null ? WalkToReferee(player) : Moment;
        float own = fouled.formationToBallPos(foulPos, fouled.homeAway,
            new cFormation.cFormationOptions { speed = 3, maxTime = pause });
        float other = offending.formationToBallPos(foulPos, fouled.homeAway, new cFormation.cFormationOptions
        {
            speed = 3,
            maxTime = own,
            playersToIgnore = player == null ? null : [player.teamPos],
        });
        float end = match.time + MathF.Max(own, other);
        if (!IsBeingDecided)
            Show(end);
        match.GoOn(nextState, nextInfo, end);
    }

    /// <summary>Gives the seconds for which the sides may take their places.</summary>
    private float GiveInStop()
    {
        float pause = Moment;
        if (Give())
        {
            pause = card == RED_CARD ? Moment : SecondYellowSeconds;
        }
        else if (card == NO_CARD)
        {
            pause += Moment;
            player?.removeRun();
            player?.standStill(Moment);
        }
        if (card == RED_CARD)
        {
            match.referee.recordStoppage(match.time + Moment, fouled.soccerEngine.matchSetup.timings.goalStoppageTime,
                match.currentPeriod);
        }
        return pause;
    }

    /// <summary>Books it on the squad sheet; true when the player has to go.</summary>
    private bool Give()
    {
        int squadIndex = info.GetInt("playerNum") - 1;
        if (card is YELLOW_CARD or SECOND_YELLOW_CARD)
            offending.squad.giveYC(squadIndex, match.time);
        else if (card == RED_CARD)
            offending.squad.sendOff(squadIndex, match.time);
        if (card is not (RED_CARD or SECOND_YELLOW_CARD))
        {
            nextState = info.GetInt("kickState");
            nextInfo = new ESI { { "type", "foul" }, { "foulPos", info.GetVec("foulPos") } };
            return false;
        }
        if (player != null)
        {
            player.removeRun();
            player.standStill(Moment);
            v3d[] exits = fouled.soccerEngine.places.subEntrance;
            v3d exit = exits[Math.Min(fouled.dirIndex, exits.Length - 1)];
            MEEventHelpers.AddSentOffMEEvent(player.Pointer, match.time, exit.ToScreen(true));
        }
        nextState = SENDING_OFF;
        // It is acted by the side that it names.
        info.Set("team", offending.homeAway);
        return true;
    }

    private void Show(float time) =>
        MEEventHelpers.AddRefereeMEEvent(time, match.referee.m_Pointer, player?.Pointer, card switch
        {
            // Nobody would see why he leaves after a mere warning.
            RED_CARD or SECOND_YELLOW_CARD => RefereeMEEvent.RefereeActionType.RedCard,
            YELLOW_CARD => RefereeMEEvent.RefereeActionType.YellowCard,
            _ => RefereeMEEvent.RefereeActionType.Warning,
        });

    private float WalkToReferee(cPlayer carded)
    {
        v3d beside = match.referee.getPlayerApproachPos(carded.getPosition(0));
        float time = carded.appendRun(beside, cSoccerEngine.runTypes.SPEED, 3, 0, 9);
        carded.rot = cRot.moveTo(carded.rot.angle(0), carded.getRotationToFaceReferee(0), 0, 0, 0, cRot.maxSpeed, cRot.maxAcc);
        return MathF.Max(time, Moment);
    }
}
