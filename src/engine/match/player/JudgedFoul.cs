namespace ME;

/// <summary>A challenge that the referee judges: play goes on, or both sides stop for a kick, a card, an injury.</summary>
/// <param name="protester">Who shows what he thinks of it.</param>
internal sealed class JudgedFoul(cPlayer protester, cFoul foul)
{
    private const float FurthestReach = 2, ShortestFall = 2.5f;

    /// <summary>A press may bring them together sooner than anybody could be seen to get there.</summary>
    private const float SoonestSeen = 0.2f;

    private readonly cMatch match = cMatch.instance;
    private readonly DeterministicRandom rand = protester.soccerEngine.rand;
    private readonly cPlayer tackler = foul.tackler, fouled = foul.tackledPlayer;
    private readonly cTeam victims = foul.tackledPlayer.team;

    /// <summary>None when play goes on.</summary>
    public cPlayResult? Judge()
    {
        if (IsPassedOver())
            return null;
        cFoulResult verdict = cReferee.checkForFoul(protester.soccerEngine, foul.type, fouled, tackler, 0,
            match.squads[tackler.team.homeAway].getYCs(tackler.playerNum - 1));
        return verdict.isFoul > 0 ? Stop(verdict) : null;
    }

    private bool IsPassedOver()
    {
        if (SeController.instance.CheckToOverrideFoul?.Invoke(tackler, fouled) == true || match.fiftyFiftyState)
            return true;
        if (!tackler.team.players.ContainsKey(tackler.playerNum) || !victims.players.ContainsKey(fouled.playerNum))
            return true;
        if (match.prevEngineStateInfo?.ContainsKey("isSuperSlide") == true
            || match.engineStateInfo?.ContainsKey("isSuperSlide") == true)
            return true;
        if (match.time < foul.plannedAt + SoonestSeen)
            return true;
        return v3d.dist(tackler.getPosition(0), fouled.getPosition(0)) > FurthestReach;
    }

    private cPlayResult Stop(cFoulResult verdict)
    {
        v3d place = tackler.getPosition(0);
        bool penalty = cReferee.ForcePens || SeController.instance.debugForcePenalty
            || protester.soccerEngine.inPenaltyArea(place, victims.goalDirection);
        int nextState = penalty ? engineStates.PENALTY_PREPARE : engineStates.FREE_KICK_PREPARE;
        cBall ball = match.ball;
        ball.kick(protester.calcFreeBall(ball.getVelocity(0) * 0.75f, v3d.zero, ball.getPosition(0), meConst.BALL_GRAVITY));
        int nextOnBall = victims.getClosePlayer(ball.getPosition(1), 1, [fouled.playerNum]);

        var info = new ESI();
        info.Set("type", "foul");
        info.Set("t", match.time);
        info.Set("foulPos", place);
        info.Set("team", tackler.team.homeAway);
        if (verdict.refState != 0)
        {
            AddCard(info, verdict, nextState);
            nextState = engineStates.CARD_DECISION;
            match.referee.runToPos(place, 6, 2);
            StopEverybody(victims);
            StopEverybody(victims.otherTeam);
        }
        protester.Signal(match.time + 2, penalty ? MERefSignal.Penalty : MERefSignal.FreeKick);

        ESI injury = protester.checkForInjury(Contact(verdict), fouled, tackler);
        bool injured = injury.GetBool("isInjured");
        if (injured)
        {
            fouled.injuryFreshness(0.05f + 0.05f * rand.Float());
            info = InjuryBefore(nextState, info, injury, place);
            nextState = engineStates.INJURY_ASSESS;
        }

        protester.HandleFoul(fouled, out float down, injured, foul);
        LieDown(down, injured);
        return new cPlayResult
        {
            t = 1,
            engineStateVal = nextState,
            engineStateInfo = info,
            teamInPlay = victims.homeAway,
            playerOnBall = nextOnBall,
            action = actions.FOUL,
        };
    }

    private cInjuryProps Contact(cFoulResult verdict) => new()
    {
        teamPos = fouled.teamPos, playerHeight = fouled.attributes.height, height = 0.1f, danger = verdict.dangerLevel
    };

    private void AddCard(ESI info, cFoulResult verdict, int restart)
    {
        info.Set("type", "card");
        info.Set("kickState", restart);
        info.Set("cardState", verdict.cardState);
        info.Set("playerNum", tackler.playerNum);
        info.Set("fouledNum", fouled.playerNum);
        info.Set("refState", verdict.refState);
    }

    /// <summary>The foul waits until the injury has been seen to.</summary>
    private ESI InjuryBefore(int foulState, ESI foulInfo, ESI injury, v3d place)
    {
        var info = new ESI();
        info.Set("type", "inj");
        info.Set("injID", injury.GetInt("injID"));
        info.Set("injLen", injury.GetInt("injLen"));
        info.Set("foulPos", place);
        info.Set("team", victims.homeAway);
        info.Set("playerNum", fouled.playerNum);
        info.Set("foulEs", foulState);
        info.Set("foulEsi", foulInfo);
        return info;
    }

    private void StopEverybody(cTeam side)
    {
        foreach ((_, cPlayer player) in side.players)
        {
            player.newRun.FinishAtTime(match.time + rand.Float());
            player.newRun.slowToStop(player.maxAccel(), 0.1f);
        }
    }

    private void LieDown(float seconds, bool injured)
    {
        fouled.pause(seconds, injured ? indyTypes.INJURED : indyTypes.FALLING, 0, false);
        fouled.SpinDown(0, seconds);
        MEEventHelpers.AddEmotionMEEvent(protester.Pointer, match.time + 0.5f, MEEmotion.Denial, match.referee.m_Pointer);
        tackler.pause(MathF.Max(seconds, ShortestFall), indyTypes.FALLING, 0, false);
    }
}
