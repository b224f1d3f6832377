namespace ME;

/// <summary>Where a press of a pass button sends the ball, with some help in hitting a team-mate.</summary>
public partial class cMatch
{
    private const float receiverRange = 45f;

    /// <summary>Of two men in the stick's direction the pass finds the one who is onside.</summary>
    private const float offsideWorth = 0.2f;

    private const float widestCone = 0.9599311f, narrowestCone = 0.08726646f;

    /// <summary>A shorter one is a stick at rest, whose last tremble points anywhere.</summary>
    private const float shortestDirectionSquared = 0.1f;

    /// <summary>
    /// tolerance: how far a team-mate may stand from the aimed length; shortest and longest: the length at no and full power.
    /// </summary>
    private record ButtonPass(float tolerance, float shortest, float longest, float wideCone,
        float narrowCone, bool findsTeammates);

    private static readonly ButtonPass
        openPlayPass = new(5f, 4f, 35f, widestCone, narrowestCone, true),
        keeperPass = new(10f, 10f, 53.5f, widestCone, narrowestCone, false),
        throwIn = new(3f, 5f, 25f, widestCone, narrowestCone, false),
        cornerPass = new(3f, 7.85f, 56.15f, 0.43633232f, 0.2617994f, false);

    /// <summary>Half a second after the end of the state being resolved.</summary>
    private float lookAhead => nextStateTime - time + 0.5f;

    /// <summary>Where the pass begins: a kick that an older input asked for would have taken the ball away from there.</summary>
    public v3d GroundUnderBall
    {
        get
        {
            float at = time + lookAhead;
            cState? replaced = stateHistory.Find(state => state.time >= nextStateTime && state.time < at && state.IsKickState());
            return v3d.flattenZ(ball.getPositionAbs(replaced?.time ?? at));
        }
    }

    private SwipeKickAreaController? kickArea => EnableDebugVisuals ? SwipeKickAreaController.Instance : null;

    /// <summary>
    /// Lets a side search by what everybody knew in the shown state. They remember the newest one, and how many seconds that
    /// lies ahead depends on the length of the frames.
    /// </summary>
    public void SearchAsShown(Action search)
    {
        CarriedValues shown = currentState!.carried!, newest = carriedMemory.Keep();
        restoreKnowledge(shown);
        restoreSeeds(currentState);
        try
        {
            search();
        }
        finally
        {
            restoreSeeds(currentState);
            restoreKnowledge(newest);
            carriedMemory.GiveBack(newest);
        }
    }

    private void restoreKnowledge(CarriedValues carried)
    {
        foreach (cTeam team in teams)
        {
            carried.Of(team).RestoreKnowledge();
            foreach ((_, cPlayer player) in team.playerCache)
                carried.Of(player).RestoreKnowledge();
        }
    }

    private List<cPlayer> teammatesNearBall(cPlayer kicker)
    {
        var near = kicker.team.GetPlayersInCircle(GroundUnderBall, receiverRange, lookAhead);
        near.Remove(kicker);
        return near;
    }

    /// <summary>The team-mate who stands furthest along the direction among those nearer to the target than the kicker.</summary>
    public cPlayer? GetPlayerToTargetWithAimAssist(cPlayer kicker, v3d direction, v3d target)
    {
        var from = kicker.getPosition(0f);
        var reach = v3d.dist(from, target);
        cPlayer? best = null;
        var bestScore = 0f;
        foreach (var mate in teammatesNearBall(kicker))
        {
            var position = mate.getPosition(lookAhead);
            if (v3d.dist(position, target) >= reach) continue;
            var score = v3d.dot(position - from, direction);
            if (score <= bestScore) continue;
            bestScore = score;
            best = mate;
        }
        return best;
    }

    public cPlayer? GetPlayerCloseToTarget(v3d target, cPlayer kicker)
    {
        cPlayer? nearest = null;
        var distance = float.MaxValue;
        foreach (var mate in kicker.team.GetPlayersInCircle(target, CloseLimit, lookAhead))
        {
            var from = v3d.dist(mate.getPosition(0f), target);
            if (from >= distance) continue;
            distance = from;
            nearest = mate;
        }
        return nearest;
    }

    public v3d GetButtonPassTargetWithAimAssist(cPlayer? kicker, v3d direction, float power)
    {
        if (kicker == null) return v3d.zero;
        var pass = engineStateVal switch
        {
            engineStates.KEEPER_KICK_PREPARE or engineStates.GOAL_KICK_PREPARE => keeperPass,
            engineStates.THROW_IN_PREPARE => throwIn,
            engineStates.CORNER_PREPARE => cornerPass,
            _ => openPlayPass,
        };
        var from = GroundUnderBall;
        direction = v3d.normalize(
            v3d.lengthSquared(direction) >= shortestDirectionSquared ? direction : defaultDirection(kicker, from));
        power = Math.Clamp(power, 0f, 1f);
        var length = pass.shortest + power * (pass.longest - pass.shortest);
        var cone = pass.wideCone + Maths.Pow(power, 0.75f) * (pass.narrowCone - pass.wideCone);
        kickArea?.Setup(from.ToScreen(), (from + direction * length).ToScreen());
        kickArea?.DrawConeZone(from.ToScreen(), (from + direction).ToScreen(), v3d.radToDeg(cone), length + pass.tolerance,
            MathF.Max(0f, length - pass.tolerance));
        var receiver = pass.findsTeammates ? bestReceiver(kicker, from, direction, length, cone, pass.tolerance) : null;
        var target = receiver?.getPosition(lookAhead) ?? from + direction * length;
        if (engineStateVal != engineStates.CORNER_PREPARE) return target;
        return new v3d(Math.Clamp(target.vx * kicker.team.goalDirection, 23.5f, 44f) * kicker.team.goalDirection,
            target.vy, target.vz);
    }

    private v3d defaultDirection(cPlayer kicker, v3d from)
    {
        switch (engineStateVal)
        {
            case engineStates.KEEPER_KICK_PREPARE or engineStates.GOAL_KICK_PREPARE:
                return -from;
            case engineStates.THROW_IN_PREPARE:
                return new v3d(from.vx, 0f, 0f) - from;
            case engineStates.CORNER_PREPARE:
                return soccerEngine.places.penaltySpot[1 - kicker.team.dirIndex] - from;
            // He faces his opponents, and nobody of his own side may stand before him yet.
            case engineStates.KICK_OFF_PREPARE or engineStates.KICK_OFF_DECISION or engineStates.KICK_OFF:
                return teammatesNearBall(kicker).Select(mate => mate.getPosition(lookAhead) - from)
                    .MinBy(way => v3d.lengthSquared(way));
            default:
                var velocity = kicker.getVelocity(lookAhead);
                return v3d.lengthSquared(velocity) >= 0.1f
                    ? velocity
                    : v3d.rotateXY(new v3d(0f, -1f, 0f), kicker.getRotation(lookAhead), true);
        }
    }

    private cPlayer? bestReceiver(cPlayer kicker, v3d from, v3d direction, float length, float cone, float tolerance)
    {
        cPlayer? best = null;
        var bestScore = 0f;
        var kickTime = nextStateTime - time;
        var offsideLine = kicker.team.otherTeam.findOffsideLine(kickTime, 0f);
        foreach (var mate in teammatesNearBall(kicker))
        {
            var way = mate.getPosition(lookAhead) - from;
            var closeness = 1f - MathF.Min(1f, 0.75f * MathF.Abs(v3d.length(way) - length) / tolerance);
            var angle = cone > 0f ? Math.Clamp(v3d.angleTo(direction, way) / cone, 0f, 1f) : 0f;
            var score = closeness * (1f - angle);
            if (mate.getPosition(kickTime).vx * kicker.team.goalDirection > offsideLine) score *= offsideWorth;
            if (score > 0f) kickArea?.AddPlayer((from + direction * length).ToScreen(), (from + way).ToScreen());
            if (score <= bestScore) continue;
            kickArea?.SetBestPlayer((from + direction * length).ToScreen(), (from + way).ToScreen());
            bestScore = score;
            best = mate;
        }
        return best;
    }

    public cPlayer? GetButtonPassSpaceReceiver(cPlayer? kicker, v3d direction, float power)
    {
        if (kicker == null) return null;
        if (v3d.lengthSquared(direction) < shortestDirectionSquared) direction = kicker.getVelocity(lookAhead);
        var length = 7f + Math.Clamp(power, 0f, 1f) * 29f;
        var cone = widestCone - Maths.Pow(Math.Clamp((length - 4f) / 36f, 0f, 1f), 0.75f) * 0.87266463f;
        return bestReceiver(kicker, GroundUnderBall, v3d.normalize(direction), length, cone, 10f);
    }

    public v3d GetButtonPassSpacePosition(cPlayer kicker, v3d direction, float power)
    {
        if (v3d.lengthSquared(direction) < shortestDirectionSquared) direction = kicker.getVelocity(lookAhead);
        return GroundUnderBall + v3d.normalize(direction) * spaceLength(power);
    }

    private static float spaceLength(float power) => 7f + Math.Clamp(power, 0f, 1f) * 33f;

    /// <summary>A negative interval stands for half a second after this state.</summary>
    public v3d GetButtonCrossPosition(cPlayer kicker, float power, float interval)
    {
        var from = interval < 0f ? GroundUnderBall : ball.getPosition(interval);
        var direction = kicker.team.goalDirection;
        var aimX = (from.vx * direction) switch
        {
            > 39.5f => 38.5f * direction,
            > 28.5f => from.vx + direction,
            _ => 28.5f * direction,
        };
        var target = from + v3d.normalize(new v3d(aimX, 0f, 0f) - from) * spaceLength(power);
        return target + new v3d(0f, 0f, 0.4f + 1.7f * soccerEngine.rand.Float());
    }
}
