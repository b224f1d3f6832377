namespace ME;

/// <summary>Who gets there first. Ties go by the order of asking, never by chance.</summary>
public partial class cTeam
{
    private const float NearFlightSquared = 15 * 15;
    private const float NoShortfallYet = -100000;
    private const float Never = 10000;
    private const float BlockLookAhead = 1.7f;

    [NotCarried] private readonly List<cPlayer> nearFlight = [];
    [NotCarried] private readonly List<cPlayer> farFromFlight = [];

    public cInterception checkInterception(v3d[] ballPoints, List<int> idxList, float timeStep,
        int first, float tolerance, float flatTolerance,
        List<int>? ignore, float speed = 0, float interval = 0, float extraTime = 0)
    {
        if (first < 0)
            return new cInterception(null, -1, 0);

        v3d middle = (ballPoints[idxList[0]] + ballPoints[idxList[first]]) * 0.5f;
        nearFlight.Clear();
        farFromFlight.Clear();
        foreach ((_, cPlayer player) in teamPos)
        {
            if (Contains(ignore, player.playerNum))
                continue;
            bool isNear = v3d.distSquared(player.getPosition(interval), middle) < NearFlightSquared;
            (isNear ? nearFlight : farFromFlight).Add(player);
        }

        // The near ones first: each earlier point found shortens the search of all who follow.
        cPlayer? interceptor = null;
        float shortfall = NoShortfallYet;
        Ask(nearFlight);
        Ask(farFromFlight);
        return interceptor == null ? new cInterception(null, -1, shortfall) : new cInterception(interceptor, first, 0);

        void Ask(List<cPlayer> candidates)
        {
            for (int i = candidates.Count - 1; i >= 0; i--)
            {
                cPlayer player = candidates[i];
                float reach = player.interceptPointList(idxList, ballPoints, first, timeStep, tolerance, flatTolerance,
                    speed == 0 ? player.InterceptMaxSpeed() : speed, interval, extraTime);
                TakeInterception(player, reach, ref interceptor, ref first, ref shortfall);
            }
        }
    }

    public cInterception shotCheckInterception(v3d[] ballPoints, List<int> idxList, float timeStep,
        int first, float tolerance, float flatTolerance, List<int>? ignore)
    {
        if (first < 0)
            return new cInterception(null, -1, 0);

        cPlayer? interceptor = null;
        float shortfall = NoShortfallYet;
        foreach ((_, cPlayer player) in teamPos)
        {
            if (Contains(ignore, player.playerNum))
                continue;
            float speed = PlayerMovementModel.GetRunSpeedUsingSkill(RunSpeedType.Walk, player.attributes.positioning.value) / 2;
            float reach = player.interceptPointList(idxList, ballPoints, first, timeStep, tolerance,
                player.getFlatTolerance(), speed, 0, 0);
            TakeInterception(player, reach, ref interceptor, ref first, ref shortfall);
        }

        return interceptor == null ? new cInterception(null, -1, shortfall) : new cInterception(interceptor, first, 0);
    }

    private static void TakeInterception(cPlayer player, float reach, ref cPlayer? interceptor,
        ref int first, ref float shortfall)
    {
        if (reach >= 0)
        {
            interceptor = player;
            first = Math.Min(first, (int)reach);
        }
        else if (reach > shortfall)
        {
            shortfall = reach;
        }
    }

    public cClosestPlayer firstToPoint(v3d point, List<int>? ignore, float interval)
    {
        var first = new cClosestPlayer(null, Never);
        foreach ((_, cPlayer player) in teamPos)
        {
            if (Contains(ignore, player.playerNum))
                continue;
            float time = player.getInterceptPointTime(point, interval, true);
            if (time >= first.time)
                continue;
            first.player = player;
            first.time = time;
        }

        return first;
    }

    /// <summary>Sends the first man in front of an attacker, unless he still is where this side does not press.</summary>
    public cPlayer? block(cPlayer attacker, float time)
    {
        float upfield = attacker.getPosition(0).vx * attacker.team.goalDirection;
        int pressing = PressingInstruction();
        if ((pressing == Tactics.PressingOwnHalf && upfield < -10) || (pressing == Tactics.PressingOwnArea && upfield < 15))
            return null;

        v3d point = attacker.getPosition(time == 0 ? BlockLookAhead : time);
        cPlayer? blocker = firstToPoint(point, [getKeeperNum()], 0).player;
        if (blocker == null)
            return null;

        blocker.removeRun();
        blocker.moveTo(point, blocker.maxSpeed(true));
        attacker.blockerNum = blocker.playerNum;
        return blocker;
    }

    public cClosestPlayer? checkBlock(v3d point, float interval)
    {
        int pressing = PressingInstruction();
        if (pressing == Tactics.PressingOwnHalf && point.vx * goalDirection > 10)
            return null;
        if (pressing == Tactics.PressingOwnArea && v3d.distXY(point, soccerEngine.places.goal[dirIndex]) > 25)
            return null;
        return firstToPoint(point, [getKeeperNum()], interval);
    }

    internal int PressingInstruction() => StateInstructions.pressingid.value;

    public float getUrgency()
    {
        float urgency = StateInstructions.tempoid.value switch
        {
            Tactics.TempoSlow => 0.25f,
            Tactics.TempoFast => 0.75f,
            _ => 0.5f,
        };

        int lead = getGoalDifference();
        float late = MathF.Max(match.time * 60 / 80, 1);
        if (lead < 0)
            urgency += 0.25f * late;
        else if (lead > 0)
            urgency -= 0.15f * late;
        return urgency;
    }

    /// <summary>The two nearest players; the second is none who stands beyond the limit, when there is such a one.</summary>
    public int[] getClosestPlayers(v3d point, List<int>? ignore, Dictionary<int, v2d>? positions,
        v2d[]? teamPositions, float xLimit)
    {
        List<int> onPitch = getPlayersOnPitch(ignore);
        int first = onPitch.Count > 0 ? onPitch[0] : 0;
        int second = onPitch.Count > 1 ? onPitch[1] : first;
        float firstDistance = float.PositiveInfinity;
        float secondDistance = float.PositiveInfinity;
        float firstUpfield = float.NegativeInfinity;

        foreach (int number in onPitch)
        {
            v3d position = players[number].getPosition(0);
            if (positions != null && positions.TryGetValue(number, out v2d? given))
                position = new v3d(given.x, given.y, 0);
            else if (teamPositions != null)
                position = new v3d(teamPositions[players[number].teamPos - 1].x, teamPositions[players[number].teamPos - 1].y, 0);

            float distance = v3d.dist(position, point);
            float upfield = position.vx * goalDirection;
            if (distance < firstDistance)
            {
                if (firstUpfield <= xLimit)
                {
                    second = first;
                    secondDistance = firstDistance;
                }

                first = number;
                firstDistance = distance;
                firstUpfield = upfield;
            }
            else if (distance < secondDistance && upfield <= xLimit)
            {
                second = number;
                secondDistance = distance;
            }
        }

        return [first, second];
    }

    public int getClosestPlayerLive(v3d point)
    {
        List<int> onPitch = getPlayersOnPitch();
        int closest = onPitch.Count > 0 ? onPitch[0] : 0;
        float closestDistance = float.PositiveInfinity;
        foreach (int number in onPitch)
        {
            float distance = v3d.dist(players[number].livePosition, point);
            if (distance >= closestDistance)
                continue;
            closest = number;
            closestDistance = distance;
        }

        return closest;
    }

    public int getClosePlayer(v3d point, float t, List<int>? ignore)
    {
        int closest = 1;
        float closestDistance = float.PositiveInfinity;
        foreach ((int number, cPlayer player) in players)
        {
            if (!player.onPitch || player.isIndependent(t) || Contains(ignore, number))
                continue;
            float distance = StreetDistance(player.getPosition(t), point);
            if (distance >= closestDistance)
                continue;
            closest = number;
            closestDistance = distance;
        }

        return closest;
    }

    public cNearest getClosePlayer2(v3d point, float t, List<int>? ignore)
    {
        var closest = new cNearest(null, float.PositiveInfinity);
        foreach ((int number, cPlayer player) in players)
        {
            if (!player.onPitch || Contains(ignore, number))
                continue;
            float distance = StreetDistance(player.getPosition(t), point);
            if (distance >= closest.dist)
                continue;
            closest.player = player;
            closest.dist = distance;
        }

        return closest;
    }

    private static float StreetDistance(v3d a, v3d b) => MathF.Abs(a.vx - b.vx) + MathF.Abs(a.vy - b.vy);

    public cInterceptors getInterceptors(v3d start, v3d end, List<cPlayer> candidates, float minRatio, float interval)
    {
        float fastestKick = soccerEngine.matchSetup.kick.strike.max;
        var found = new cInterceptors();
        for (int i = 0; i < candidates.Count; i++)
        {
            v3d position = v3d.flattenZ(candidates[i].getPosition(interval));
            cMinPath path = v3d.minPathToLine(position, start, end);
            float toPlayer = path.dPointToIntercept / PlayerMovementModel.SprintSpeed;
            float toPoint = path.dStartToIntercept / fastestKick;
            float ratio = toPoint / MathF.Max(toPlayer, 0.0001f);

            if (ratio > found.bestRatio)
            {
                found.bestRatio = ratio;
                found.bestRatioIndex = i;
            }

            if (ratio <= minRatio)
                continue;
            found.interceptors.Add(new cInterceptor
            {
                playerNum = candidates[i].playerNum,
                point = start + path.vStartToIntercept,
                ratio = ratio,
                dToPlayer = path.dPointToIntercept,
                tToPlayer = toPlayer,
                dToPoint = path.dStartToIntercept,
                tToPoint = toPoint,
            });
        }

        return found;
    }

    /// <summary>Where to aim at somebody who moves; too far ahead, a point beyond him on the line to block.</summary>
    public static v3d FirstOrderIntercept(v3d shooterPos, v3d shooterVel, float shotSpeed, v3d targetPos,
        v3d targetVel, v3d pointToBlock, float distance)
    {
        v3d relativeVelocity = targetVel - shooterVel;
        float time = FirstOrderInterceptTime(shotSpeed, targetPos - shooterPos, relativeVelocity);
        return time <= 5
            ? targetPos + relativeVelocity * time
            : targetPos + v3d.normalize(targetPos - pointToBlock) * distance;
    }

    /// <summary>Solves |position + velocity t| = speed t.</summary>
    public static float FirstOrderInterceptTime(float shotSpeed, v3d relativePos, v3d relativeVel)
    {
        float velocitySquared = v3d.lengthSquared(relativeVel);
        if (velocitySquared < 0.001f)
            return 0;

        float a = velocitySquared - shotSpeed * shotSpeed;
        float along = v3d.dot(relativePos, relativeVel);
        float distanceSquared = v3d.lengthSquared(relativePos);
        if (MathF.Abs(a) < 0.001f)
            return along == 0 ? 0 : MathF.Max(-distanceSquared / (2 * along), 0);

        float b = 2 * along;
        float determinant = b * b - 4 * a * distanceSquared;
        if (determinant < 0)
            return 0;
        if (determinant == 0)
            return MathF.Max(-b / (2 * a), 0);

        float root = MathF.Sqrt(determinant);
        float t1 = (-b + root) / (2 * a);
        float t2 = (-b - root) / (2 * a);
        if (t1 <= 0)
            return MathF.Max(t2, 0);
        return t2 > 0 ? MathF.Min(t1, t2) : t1;
    }
}
