namespace ME;

/// <summary>
/// Pictures of a side that do not follow the ball: the kick-off, the standstill, and where substitutes join play.
/// </summary>
public partial class cTeam
{
    /// <summary>The template pressed into the own half, in the own frame.</summary>
    public v2d[] formationToOwnHalf(v2d[] formation)
    {
        return formationCompress(formation, soccerEngine.matchSetup.dimensions.penaltyarea.x + 12f, 44.5f, 2f, 63f, 0.9f);
    }

    /// <summary>
    /// Everybody in his own half, outside the centre circle but for the kicker. Answers the numbers of the kicker and
    /// of the man for the first pass, both 0 for the side that does not kick off.
    /// </summary>
    public int[] returnPlayersToKickOffPositions(
        RunSpeedType runSpeedType, TeamID teamInPlay, float[]? retTime = null, bool notMoved = false, bool faceTheBall = false,
        bool dontMoveKicker = false)
    {
        v2d[] template = formationToOwnHalf(formationMetres!);
        bool kicksOff = teamInPlay == homeAway;
        int kicker = 0;
        int supporter = 0;
        if (kicksOff)
        {
            kicker = NearestInTemplate(template, v3d.zero, 0);
            supporter = NearestInTemplate(template, new v3d(-10f, 0f, 0f), kicker);
        }

        float longest = 0f;
        Span<v3d> taken = stackalloc v3d[players.Count];
        int count = 0;
        foreach ((_, cPlayer player) in players)
        {
            if (!player.onPitch)
                continue;
            // The circle's edge is narrow: who finds no room there stands back.
            v3d spot = RoomAmongMates.Beside(
                taken[..count], OutsideCircle(getFormationPos(player.teamPos, template)), player.OwnGoal);
            if (player.playerNum == kicker)
                spot = dontMoveKicker ? player.startPosition : new v3d(-goalDirection, 0f, 0f);
            taken[count++] = spot;
            longest = MathF.Max(longest, TakeKickOffSpot(player, spot, runSpeedType, notMoved));
            TurnForKickOff(player, spot, faceTheBall);
        }
        if (retTime != null)
            retTime[0] = longest;
        return [kicker, supporter];
    }

    /// <summary>Everybody comes to rest where his momentum takes him.</summary>
    public float standstill(List<int>? playersToIgnore = null, float randDist = 0f)
    {
        float longest = 0.1f;
        foreach ((_, cPlayer player) in teamPos)
        {
            if (player.moved || playersToIgnore?.Contains(player.playerNum) == true)
                continue;
            v3d velocity = player.getVelocity(0f);
            float speed = v3d.length(velocity);
            v3d target = player.getPosition(0f) + v3d.normScale(velocity, speed * speed / 6f + randDist);
            longest =
                MathF.Max(longest, player.move(match.clampToPitch(target, -2f), cSoccerEngine.runTypes.SPEED, player.maxSpeed()));
            player.runFromFormation = true;
        }
        return longest;
    }

    /// <summary>Where substitutes join play, by the restart that the substitution interrupted.</summary>
    public v2d[] getSubOnPositions()
    {
        ESI? info = match.engineStateInfo?.Get<ESI>("preInstEsi");
        v3d ball = match.ball.getPosition(0f);
        switch (match.engineStateInfo?.GetInt("preInstEs", engineStates.PLAYER_IN_CONTROL))
        {
            case engineStates.KICK_OFF_PREPARE:
                return formationToOwnHalf(formationMetres!);
            case engineStates.THROW_IN_PREPARE when info?.ContainsKey("pPos") == true:
                ball = info.GetVec("pPos");
                break;
            case engineStates.GOAL_KICK_PREPARE:
                ball = v3d.zero;
                break;
            case engineStates.CORNER_PREPARE:
                int attacked = match.teams[match.teamVal].goalDirection > 0 ? 1 : 0;
                ball = soccerEngine.places.penaltySpot[attacked];
                break;
            case engineStates.FREE_KICK_PREPARE when info?.ContainsKey("foulPos") == true:
                ball = info.GetVec("foulPos");
                break;
        }
        return formationToPos(v3d.pitchPos(goalDirection, ball), match.teamVal);
    }

    /// <summary>Brings on the substitutes of the interval.</summary>
    public void halftimeInstructions(cSquad.cPendingRes tactics)
    {
        foreach (int number in tactics.subs[1])
            playerCache[number].initState();
        // Just inside this state, so that a rollback to its start asks for them again.
        squad.doPendingInstructions(match.time + 0.001f);
    }

    private int NearestInTemplate(v2d[] template, v3d point, int except)
    {
        int nearest = 0;
        float nearestSquared = float.MaxValue;
        foreach ((int number, cPlayer player) in players)
        {
            if (!player.onPitch || number == except || player.teamPos == 1)
                continue;
            v2d spot = template[player.teamPos - 1];
            float squared = v3d.distSquaredXY(new v3d(spot.x, spot.y, 0f), point);
            if (squared >= nearestSquared)
                continue;
            nearestSquared = squared;
            nearest = number;
        }
        return nearest;
    }

    private v3d OutsideCircle(v3d spot)
    {
        float radius = soccerEngine.matchSetup.dimensions.penwall;
        if (v3d.getLengthXY(spot) >= radius)
            return spot;
        if (v3d.getLengthXY(spot) == 0f)
            spot.vx = -goalDirection;
        return v3d.normScale(spot, radius);
    }

    private float TakeKickOffSpot(cPlayer player, v3d spot, RunSpeedType runSpeedType, bool notMoved)
    {
        if (player.moved || player.getIndyType(0f) is indyTypes.OCCUPIED or indyTypes.DIVING)
            return 0f;
        float time;
        if (runSpeedType == RunSpeedType.InstantTeleport)
        {
            time = player.move(spot, 0, 9f);
            if (notMoved)
                player.moved = false;
        }
        else
        {
            time = player.move(spot, cSoccerEngine.runTypes.SPEED, PlayerMovementModel.GetRandomRunSpeedFromRange(runSpeedType));
            player.AddRunSection(0.1f, spot, v3d.zero, v3d.zero);
        }
        player.runFromFormation = true;
        return time;
    }

    private static void TurnForKickOff(cPlayer player, v3d spot, bool faceTheBall)
    {
        if (v3d.distXY(player.startPosition, spot) > 0.5f)
            player.rot = cRot.rotFromRun(player.newRun, player.rot.angle(0f), 15f);
        if (!faceTheBall)
            return;
        v3d arrival = player.getPosition(player.rot.stop);
        cRot.append(player.rot, cRot.GetAngleFromDirection(-arrival), 0f, cRot.maxAcc,
            cSoccerEngine.runTypes.SPEED, 0f, cRot.maxAcc);
    }
}
