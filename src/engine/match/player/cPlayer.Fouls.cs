namespace ME;

/// <summary>Tackles that a plan asks for, and what becomes of a challenge that may have been a foul.</summary>
public partial class cPlayer
{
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
    public static void createFoulCheck(cPlayer player, cPlayer interceptPlayer, tackleTypes type, ESI engineStateInfo)
    {
        var foul = new cFoul { tackledPlayer = player, tackler = interceptPlayer, type = type };
        SeController scene = SeController.instance;
        if (ModularMatchSections.IsSteeredByUser(scene.homeAway))
            foul.plannedAt = scene.time;
        engineStateInfo.Set("checkFoul", foul);
    }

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
    public cPlayResult? checkFoul(cFoul foul) => new JudgedFoul(this, foul).Judge();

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

    /// <summary>Lets the fouled player go down, by the hand or foot of who fouls him, if that is known.</summary>
    public bool HandleFoul(cPlayer tackled, out float animLength, bool isInjured, cFoul? foul = null)
    {
        animLength = 5;
        bool isPushed = foul?.type == tackleTypes.FIFTY_FIFTY;
        if (isInjured)
            MEEventHelpers.AddPlayerInjury(match.time, tackled.Pointer, true, foul?.tackler.Pointer, isPushed);
        else
            MEEventHelpers.AddFallOverMEEvent(tackled.Pointer, match.time, FallOverMEEvent.SeverityType.MildSeverity,
                animLength, false, foul?.tackler.Pointer, isPushed);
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

    internal void Signal(float time, MERefSignal signal) =>
        MEEventHelpers.AddRefSignal(time, match.referee.m_Pointer, match.linesmen[0].m_Pointer,
            match.linesmen[1].m_Pointer, signal);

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
