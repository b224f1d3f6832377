using static ME.engineStates;

namespace ME;

/// <summary>Where a press of a pass button sends the ball, with some help in hitting a team-mate.</summary>
internal sealed class PassAim
{
    private const float ReceiverRange = 45f, SpaceTolerance = 10f;

    private const float Degree = meConst.DEG_TO_RAD, WidestCone = 55 * Degree, NarrowestCone = 5 * Degree;

    /// <summary>A shorter one is a stick at rest, whose last tremble points anywhere.</summary>
    private const float ShortestDirectionSquared = 0.1f;

    /// <summary>
    /// Tolerance: how far a team-mate may stand from the aimed length; shortest and longest: the length at no and full power.
    /// </summary>
    private record Reach(float Tolerance, float Shortest, float Longest, float WideCone, float NarrowCone, bool FindsTeammates);

    private static readonly Reach
        openPlay = new(5f, 4f, 35f, WidestCone, NarrowestCone, true),
        keeper = new(10f, 10f, 53.5f, WidestCone, NarrowestCone, false),
        throwIn = new(3f, 5f, 25f, WidestCone, NarrowestCone, false),
        corner = new(3f, 7.85f, 56.15f, 25 * Degree, 15 * Degree, false);

    private readonly cMatch match = cMatch.instance;
    private readonly cPlayer kicker;

    /// <summary>Until half a second after the end of the state being resolved.</summary>
    private readonly float lookAhead;

    /// <summary>Where the pass begins: a kick that an older input asked for would have taken the ball away from there.</summary>
    private readonly v3d from;

    public PassAim(cPlayer kicker)
    {
        this.kicker = kicker;
        lookAhead = match.LookAhead;
        from = match.GroundUnderBall;
    }

    private SwipeKickAreaController? KickArea => match.EnableDebugVisuals ? SwipeKickAreaController.Instance : null;

    public v3d Target(v3d direction, float power)
    {
        Reach reach = match.engineStateVal switch
        {
            KEEPER_KICK_PREPARE or GOAL_KICK_PREPARE => keeper,
            THROW_IN_PREPARE => throwIn,
            CORNER_PREPARE => corner,
            _ => openPlay,
        };
        direction = v3d.normalize(v3d.lengthSquared(direction) >= ShortestDirectionSquared ? direction : DefaultDirection());
        power = Math.Clamp(power, 0f, 1f);
        float length = reach.Shortest + power * (reach.Longest - reach.Shortest);
        float cone = reach.WideCone + Maths.Pow(power, 0.75f) * (reach.NarrowCone - reach.WideCone);
        KickArea?.Setup(from.ToScreen(), (from + direction * length).ToScreen());
        KickArea?.DrawConeZone(from.ToScreen(), (from + direction).ToScreen(), v3d.radToDeg(cone), length + reach.Tolerance,
            MathF.Max(0f, length - reach.Tolerance));
        cPlayer? receiver = reach.FindsTeammates ? BestReceiver(direction, length, cone, reach.Tolerance) : null;
        v3d target = receiver?.getPosition(lookAhead) ?? from + direction * length;
        if (match.engineStateVal != CORNER_PREPARE)
            return target;
        int forward = kicker.team.goalDirection;
        return new v3d(Math.Clamp(target.vx * forward, 23.5f, 44f) * forward, target.vy, target.vz);
    }

    /// <summary>The team-mate who stands furthest along the direction among those nearer to the target than the kicker.</summary>
    public cPlayer? FurthestTowards(v3d direction, v3d target)
    {
        v3d here = kicker.getPosition(0f);
        float reach = v3d.dist(here, target);
        cPlayer? best = null;
        float bestScore = 0f;
        foreach (cPlayer mate in TeammatesNearBall())
        {
            v3d position = mate.getPosition(lookAhead);
            float score = v3d.dot(position - here, direction);
            if (v3d.dist(position, target) >= reach || score <= bestScore)
                continue;
            bestScore = score;
            best = mate;
        }
        return best;
    }

    public cPlayer? NearestTo(v3d target)
    {
        cPlayer? nearest = null;
        float distance = float.MaxValue;
        foreach (cPlayer mate in kicker.team.GetPlayersInCircle(target, cMatch.CloseLimit, lookAhead))
        {
            float away = v3d.dist(mate.getPosition(0f), target);
            if (away >= distance)
                continue;
            distance = away;
            nearest = mate;
        }
        return nearest;
    }

    public cPlayer? SpaceReceiver(v3d direction, float power)
    {
        float length = 7f + Math.Clamp(power, 0f, 1f) * 29f;
        float cone = WidestCone - Maths.Pow(Math.Clamp((length - 4f) / 36f, 0f, 1f), 0.75f) * (50 * Degree);
        return BestReceiver(v3d.normalize(OrAhead(direction)), length, cone, SpaceTolerance);
    }

    public v3d SpacePosition(v3d direction, float power) => from + v3d.normalize(OrAhead(direction)) * SpaceLength(power);

    public static float SpaceLength(float power) => 7f + Math.Clamp(power, 0f, 1f) * 33f;

    private v3d OrAhead(v3d direction) =>
        v3d.lengthSquared(direction) < ShortestDirectionSquared ? RunOrFacing() : direction;

    private List<cPlayer> TeammatesNearBall()
    {
        List<cPlayer> near = kicker.team.GetPlayersInCircle(from, ReceiverRange, lookAhead);
        near.Remove(kicker);
        return near;
    }

    private v3d DefaultDirection()
    {
        switch (match.engineStateVal)
        {
            case KEEPER_KICK_PREPARE or GOAL_KICK_PREPARE:
                return -from;
            case THROW_IN_PREPARE:
                return new v3d(from.vx, 0f, 0f) - from;
            case CORNER_PREPARE:
                return match.soccerEngine.places.penaltySpot[1 - kicker.team.dirIndex] - from;
            // He faces his opponents, and nobody of his own side may stand before him yet.
            case KICK_OFF_PREPARE or KICK_OFF_DECISION or KICK_OFF:
                return TeammatesNearBall().Select(mate => mate.getPosition(lookAhead) - from)
                    .MinBy(way => v3d.lengthSquared(way));
            default:
                return RunOrFacing();
        }
    }

    private v3d RunOrFacing()
    {
        v3d velocity = kicker.getVelocity(lookAhead);
        return v3d.lengthSquared(velocity) >= 0.1f
            ? velocity
            : v3d.rotateXY(new v3d(0f, -1f, 0f), kicker.getRotation(lookAhead));
    }

    private cPlayer? BestReceiver(v3d direction, float length, float cone, float tolerance)
    {
        cPlayer? best = null;
        float bestScore = 0f;
        v3d aim = from + direction * length;
        foreach (cPlayer mate in TeammatesNearBall())
        {
            v3d way = mate.getPosition(lookAhead) - from;
            float closeness = 1f - MathF.Min(1f, 0.75f * MathF.Abs(v3d.length(way) - length) / tolerance);
            float angle = cone > 0f ? Math.Clamp(v3d.angleTo(direction, way) / cone, 0f, 1f) : 0f;
            float score = closeness * (1f - angle);
            if (score > 0f)
                KickArea?.AddPlayer(aim.ToScreen(), (from + way).ToScreen());
            if (score <= bestScore)
                continue;
            KickArea?.SetBestPlayer(aim.ToScreen(), (from + way).ToScreen());
            bestScore = score;
            best = mate;
        }
        return best;
    }
}
