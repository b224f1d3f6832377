namespace ME;

/// <summary>Tackles that a plan asks for, and what becomes of a challenge that may have been a foul.</summary>
public partial class cPlayer
{
    private const float FurthestFoul = 2;
    private const float ShortestFall = 2.5f;

    /// <summary>Seconds after an offside. By then the flag points to the place, and the referee does too.</summary>
    private const float FlagLowered = 4;

    /// <summary>From no injury to the gravest, by a roll between 0 and 1.</summary>
    private static readonly float[] InjurySeverities = [0.025f, 0.00125f, 0.00015f, 0.00003f, 0];

    public cPlayResult tackle(cActionTackle action)
    {
        p3d flight = calcFreeBall(action.velocity, v3d.zero, match.ball.getPosition(0), Gravity);
        match.ball.kick(flight);
        cPlayResult result = interceptFreeBallNew(new InterceptFreeBallConfig { projectile = flight }, true);
        result.action = actions.TACKLE;
        match.fiftyFiftyState = true;
        return result;
    }

    /// <summary>A man with room slides; one who runs with the ball chops at it, one who runs against it barges.</summary>
    public tackleTypes getTackleType(cPlayer tackled, float space, v3d ballPos, float interval)
    {
        if (ballPos.vz > 1.3f)
            return tackleTypes.HEADER;

        v3d ballVelocity = match.ball.getVelocity(interval);
        bool chases = v3d.dot(getVelocity(interval), ballVelocity) > v3d.dot(tackled.getVelocity(interval), ballVelocity);
        float chop = chases ? 0.25f * 6 : 0.25f / 3;
        float slide = space > 1 ? 10 : space + 0.05f;
        float barge = chases ? 0.25f / 3 : 0.25f * 6;
        float draw = soccerEngine.rand.Float() * (chop + slide + 0.25f + barge);
        return draw < chop ? tackleTypes.CHOP
            : draw < chop + slide ? tackleTypes.SLIDE
            : draw < chop + slide + 0.25f ? tackleTypes.CUT_OFF
            : tackleTypes.BARGE;
    }

    /// <summary>Leaves a challenge to be judged when the next state begins.</summary>
    public static void createFoulCheck(cPlayer player, cPlayer interceptPlayer, tackleTypes type, ESI engineStateInfo) =>
        engineStateInfo.Set("checkFoul", new cFoul { tackledPlayer = player, tackler = interceptPlayer, type = type });

    /// <summary>What the state before left to be judged, or none.</summary>
    public cPlayResult? checkDelayedEvents()
    {
        ESI? info = match.engineStateInfo;
        if (info == null)
            return null;
        if (info.Get<cFoul>("checkFoul") is { } foul)
            return checkFoul(foul);
        if (info.GetText("type") != "offside")
            return null;

        Signal(match.time, MERefSignal.Offside);
        Signal(match.time + FlagLowered, MERefSignal.FreeKick);
        cTeam other = team.otherTeam;
        return new cPlayResult
        {
            t = SoonestState,
            engineStateInfo = info,
            engineStateVal = engineStates.FREE_KICK_PREPARE,
            teamInPlay = other.homeAway,
            playerOnBall = other.getKeeperNum(),
            action = actions.OFFSIDE,
        };
    }

    /// <summary>The stoppage that follows when the referee sees a foul, or none.</summary>
    public cPlayResult? checkFoul(cFoul foul)
    {
        cPlayer tackler = foul.tackler;
        cPlayer fouled = foul.tackledPlayer;
        if (PlayGoesOn(tackler, fouled))
            return null;
        cFoulResult verdict = cReferee.checkForFoul(soccerEngine, foul.type, fouled, tackler, 0,
            match.squads[tackler.team.homeAway].getYCs(tackler.playerNum - 1));
        if (verdict.isFoul <= 0)
            return null;

        cTeam victims = fouled.team;
        v3d place = tackler.getPosition(0);
        bool penalty = cReferee.ForcePens || SeController.instance.debugForcePenalty
            || soccerEngine.inPenaltyArea(place, victims.goalDirection);
        int restart = penalty ? engineStates.PENALTY_PREPARE : engineStates.FREE_KICK_PREPARE;
        cBall ball = match.ball;
        ball.kick(calcFreeBall(ball.getVelocity(0) * 0.75f, v3d.zero, ball.getPosition(0), Gravity));
        int nextOnBall = victims.getClosePlayer(ball.getPosition(1), 1, [fouled.playerNum]);

        var info = new ESI();
        info.Set("type", "foul");
        info.Set("t", match.time);
        info.Set("foulPos", place);
        info.Set("team", tackler.team.homeAway);
        int nextState = restart;
        if (verdict.refState != 0)
        {
            AddCard(info, verdict, restart, tackler, fouled);
            nextState = engineStates.CARD_DECISION;
            match.referee.runToPos(place, 6, 2);
            StopEverybody(victims);
            StopEverybody(victims.otherTeam);
        }
        Signal(match.time + 2, penalty ? MERefSignal.Penalty : MERefSignal.FreeKick);

        ESI injury = checkForInjury(ContactOf(fouled, verdict), fouled, tackler);
        bool injured = injury.GetBool("isInjured");
        if (injured)
        {
            fouled.injuryFreshness(0.05f + 0.05f * soccerEngine.rand.Float());
            info = InjuryBefore(nextState, info, injury, place, fouled);
            nextState = engineStates.INJURY_ASSESS;
        }

        HandleFoul(fouled, out float down, injured);
        LieDown(fouled, tackler, down, injured);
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

    private static cInjuryProps ContactOf(cPlayer fouled, cFoulResult verdict) => new()
    {
        teamPos = fouled.teamPos, playerHeight = fouled.attributes.height, height = 0.1f, danger = verdict.dangerLevel
    };

    /// <summary>Rolls for an injury of the fouled player.</summary>
    public ESI checkForInjury(cInjuryProps injAttrs, cPlayer tackledPlayer, cPlayer interceptPlayer)
    {
        float roll = Maths.Pow(soccerEngine.rand.Float(), 1 - injAttrs.danger / 100);
        int severity = 0;
        while (severity < InjurySeverities.Length && roll >= 1 - Maths.Pow(InjurySeverities[severity], 1.1f))
            severity++;
        severity = SeController.instance.debugForceInjuries switch
        {
            SeController.NoInjuries => 0,
            SeController.LotsOfInjuries => 1 + (int)(roll * InjurySeverities.Length),
            _ => severity,
        };

        int id = 0;
        bool possible = severity >= 1 && InjuriesSoFar(tackledPlayer.team) <= 1 && injAttrs.teamPos != 1
            && injAttrs.playerHeight > injAttrs.height;
        if (possible)
        {
            List<int> candidates = PossibleInjuries(severity, injAttrs.height < injAttrs.playerHeight / 2);
            if (candidates.Count > 0)
                id = soccerEngine.rand.list(candidates);
        }
        var result = new ESI();
        result.Set("isInjured", id >= 1);
        result.Set("injID", id);
        result.Set("injLen", id >= 1 ? soccerEngine.injuries.getDuration(soccerEngine.injuries.data[id]) : 0);
        return result;
    }

    /// <summary>Lets the fouled player go down.</summary>
    public bool HandleFoul(cPlayer tackled, out float animLength, bool isInjured)
    {
        animLength = 5;
        if (isInjured)
            MEEventHelpers.AddPlayerInjury(match.time, tackled.Pointer, true);
        else
            MEEventHelpers.AddFallOverMEEvent(tackled.Pointer, match.time, FallOverMEEvent.SeverityType.MildSeverity,
                animLength, false);
        return isInjured;
    }

    /// <summary>The opponents close enough to go up for the ball with him.</summary>
    public List<cPlayer> GetPlayersWhoCouldBeChallenging(float interval, v3d myPos)
    {
        var near = new List<cPlayer>();
        foreach ((_, cPlayer player) in team.otherTeam.players)
        {
            if (v3d.dist(player.getPosition(interval), myPos) <= 1.5f)
                near.Add(player);
        }
        return near;
    }

    private bool PlayGoesOn(cPlayer tackler, cPlayer fouled)
    {
        if (SeController.instance.CheckToOverrideFoul?.Invoke(tackler, fouled) == true || match.fiftyFiftyState)
            return true;
        if (!tackler.team.players.ContainsKey(tackler.playerNum) || !fouled.team.players.ContainsKey(fouled.playerNum))
            return true;
        if (match.prevEngineStateInfo?.ContainsKey("isSuperSlide") == true
            || match.engineStateInfo?.ContainsKey("isSuperSlide") == true)
            return true;
        return v3d.dist(tackler.getPosition(0), fouled.getPosition(0)) > FurthestFoul;
    }

    private static void AddCard(ESI info, cFoulResult verdict, int restart, cPlayer tackler, cPlayer fouled)
    {
        info.Set("type", "card");
        info.Set("kickState", restart);
        info.Set("cardState", verdict.cardState);
        info.Set("playerNum", tackler.playerNum);
        info.Set("fouledNum", fouled.playerNum);
        info.Set("refState", verdict.refState);
    }

    /// <summary>The foul waits until the injury has been seen to.</summary>
    private static ESI InjuryBefore(int foulState, ESI foulInfo, ESI injury, v3d place, cPlayer fouled)
    {
        var info = new ESI();
        info.Set("type", "inj");
        info.Set("injID", injury.GetInt("injID"));
        info.Set("injLen", injury.GetInt("injLen"));
        info.Set("foulPos", place);
        info.Set("team", fouled.team.homeAway);
        info.Set("playerNum", fouled.playerNum);
        info.Set("foulEs", foulState);
        info.Set("foulEsi", foulInfo);
        return info;
    }

    private void Signal(float time, MERefSignal signal) =>
        MEEventHelpers.AddRefSignal(time, match.referee.m_Pointer, match.linesmen[0].m_Pointer,
            match.linesmen[1].m_Pointer, signal);

    private void StopEverybody(cTeam side)
    {
        foreach ((_, cPlayer player) in side.players)
        {
            player.newRun.FinishAtTime(match.time + soccerEngine.rand.Float());
            player.newRun.slowToStop(player.maxAccel(), 0.1f);
        }
    }

    private void LieDown(cPlayer fouled, cPlayer tackler, float down, bool injured)
    {
        fouled.pause(down, injured ? indyTypes.INJURED : indyTypes.FALLING, 0, false);
        fouled.SpinDown(0, down);
        MEEventHelpers.AddEmotionMEEvent(Pointer, match.time + 0.5f, MEEmotion.Denial, match.referee.m_Pointer);
        tackler.pause(MathF.Max(down, ShortestFall), indyTypes.FALLING, 0, false);
    }

    private int InjuriesSoFar(cTeam side) => side.squad.starting.Count(player => player?.injuries.Count > 0);

    private List<int> PossibleInjuries(int severity, bool lowContact)
    {
        cInjuries injuries = soccerEngine.injuries;
        int highLeg = injuries.height["HIGHLEG"];
        var possible = new List<int>();
        foreach ((int id, cInjuries.cInjuredPart part) in injuries.data)
        {
            bool height = lowContact ? part.height <= highLeg : part.height > highLeg;
            bool direction = part.direction == injuries.direction["BACK"] || part.direction == injuries.direction["ANY"];
            bool cause = part.cause == injuries.causes["CHALLENGE"] || part.cause == injuries.causes["ANY"];
            if (height && direction && cause && part.severity == severity)
                possible.Add(id);
        }
        return possible;
    }
}
