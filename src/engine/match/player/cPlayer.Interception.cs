namespace ME;

/// <summary>Whether and when the player reaches a ball.</summary>
public partial class cPlayer
{
    /// <summary>From his middle to where a ball only grazes him, and his shoulders as a share of his height.</summary>
    private const float HalfBody = 0.15f, ShoulderHeight = 0.82f, AtKickersSide = 1;

    /// <summary>A keeper has his hands ready before him.</summary>
    private const float HalfKeeper = 0.35f;

    /// <summary>
    /// The first place in <paramref name="idxList"/> whose point the player reaches in time; -1000 when he is busy for the
    /// whole flight; otherwise minus the distance to the last point tested.
    /// </summary>
    public float interceptPointList(List<int> idxList, v3d[] posList, int last, float timeStep,
        float tolerance, float flatTolerance, float speed, float interval, float extraTime) =>
        interceptPointList(idxList, posList, last, timeStep, tolerance, flatTolerance, v3d.zero,
            float.MaxValue, speed, interval, extraTime);

    /// <summary>The same among the points within <paramref name="maxDist"/> of <paramref name="pointToRemainNear"/>.</summary>
    public float interceptPointList(List<int> idxList, v3d[] posList, int last, float timeStep,
        float tolerance, float flatTolerance, v3d pointToRemainNear, float maxDist, float speed, float interval, float extraTime)
    {
        float acceleration = maxAccel();
        v3d from = getPosition(interval);
        v3d velocity = getVelocity(interval);
        int start = 0;
        if (getIndyType(0) is not (indyTypes.NONE or indyTypes.DEFENSIVE))
        {
            float busy = getRunStateInterval();
            if (busy >= last * timeStep)
                return -1000;
            from = getPosition(busy);
            velocity = getVelocity(busy);
            start = Math.Max(0, (int)(busy / timeStep));
        }
        if (speed == 0)
            speed = maxSpeed();

        float missing = 0;
        for (int k = start; k <= last && k < idxList.Count; k++)
        {
            int step = idxList[k];
            v3d point = posList[step];
            if (maxDist < float.MaxValue && v3d.dist(point, pointToRemainNear) > maxDist)
                continue;
            float distance = v3d.distXY(from, point);
            if (distance == 0)
                return k;
            missing = distance;
            float t = step * timeStep + extraTime;
            if (distance > speed * t)
                continue;
            float towards = SpeedTowards(from, velocity, point, distance, speed);
            float covered = PlayerMovementModel.CalculateDistanceOfAcceleratedMovementOverTime(t, towards, speed, acceleration);
            if (distance < step * tolerance + covered + flatTolerance)
                return k;
        }
        return -missing;
    }

    /// <summary>The tackle of a player whose slide meets the ball, or none.</summary>
    public cPlayResult? sliderInterceptPointList(List<int> idxList, v3d[] posList, int first,
        float timeStep, float tolerance, float speed)
    {
        for (int k = 1; k <= first && k < idxList.Count; k++)
        {
            float t = idxList[k] * timeStep;
            if (v3d.dist(getPosition(t), posList[idxList[k]]) > tolerance)
                continue;
            return new cPlayResult
            {
                t = t,
                engineStateVal = engineStates.SLIDING_TACKLE,
                teamInPlay = team.homeAway,
                action = actions.INTERCEPT_DRIBBLE,
                playerOnBall = playerNum,
            };
        }
        return null;
    }

    /// <summary>The sideways speed that a dive must add to reach the ball, 0 at the ball, or -1 out of reach.</summary>
    public float interceptPointDive(v3d ballPos, float time, float tolerance)
    {
        v3d from = getPosition(0);
        float distance = v3d.distXY(from, ballPos);
        if (distance == 0)
            return 0;

        float top = maxSpeed();
        float acceleration = maxAccel();
        float towards = SpeedTowards(from, getVelocity(0), ballPos, distance, top);
        float furthest = PlayerMovementModel.CalculateDistanceOfAcceleratedMovementOverTime(time, towards, top, acceleration);
        if (distance >= furthest + tolerance)
            return -1;

        float turned = (top + towards) / acceleration;
        float least = time <= turned
            ? towards * time - acceleration * time * time / 2
            : towards * turned - acceleration * turned * turned / 2 + (time - turned) * (towards - acceleration * turned);
        return distance > least - tolerance ? (distance - (furthest + least) / 2) / time : -1;
    }

    /// <summary>
    /// How far on its way between two places a ball hits his body, from 0 to 1; -1 when it passes him. Being hit needs no time
    /// to react; but whoever stands at the kicker's very side has just been played past.
    /// </summary>
    internal float HitAt(v3d kickedFrom, v3d ballFrom, v3d ballTo, float seconds)
    {
        (float half, float shoulders) = IsKeeperByPosition
            ? (HalfKeeper, attributes.height)
            : (HalfBody, ShoulderHeight * attributes.height);
        if (MathF.Min(ballFrom.vz, ballTo.vz) > shoulders || isOnGround(0))
            return -1;
        v3d here = getPosition(seconds);
        if (v3d.distSquaredXY(here, kickedFrom) < AtKickersSide * AtKickersSide)
            return -1;
        v3d way = v3d.flattenZ(ballTo - ballFrom), toHim = v3d.flattenZ(here - ballFrom);
        float share = Math.Clamp(v3d.dot(toHim, way) / MathF.Max(v3d.lengthSquared(way), 0.0001f), 0, 1);
        bool isHit = v3d.lengthSquared(toHim - way * share) < half * half
            && v3d.Lerp(ballFrom, ballTo, share).vz < shoulders;
        return isHit ? share : -1;
    }

    /// <summary>Seconds to reach a point.</summary>
    public float getInterceptPointTime(v3d vPoint, float interval, bool useMaxSpeed)
    {
        v3d from = getPosition(interval);
        v3d velocity = getVelocity(interval);
        float distance = v3d.dist(from, vPoint);
        if (distance == 0)
            return 0;
        float target = useMaxSpeed ? maxSpeed() : v3d.length(velocity);
        float towards = v3d.dot(velocity, vPoint - from) / distance;
        return PlayerMovementModel.CalculateTimeOfAcceleratedMovementOverDistance(distance, towards, target, maxAccel());
    }

    public float GetInterceptionReactionTime(float ballHeight, cPlayer? kicker, bool controlling)
    {
        if (!controlling || IsKeeperByPosition)
            return reactionTime;
        float controlTime = meConst.GetControlTime(ballHeight);
        return kicker == this ? controlTime : controlTime + reactionTime;
    }

    /// <summary>
    /// Where the player takes a ball played from <paramref name="ballPos"/>: a little on in his run, leaning towards the ball.
    /// </summary>
    public v3d receiveBallPos(v3d ballPos, float minSpeed, float maxSpeed, float interval, bool createEvent = false)
    {
        v3d from = getPosition(interval);
        float distance = MathF.Max(v3d.dist(from, ballPos), 0.01f);
        return from + getVelocity(interval) * (0.25f * distance / ((minSpeed + maxSpeed) / 2)) + (ballPos - from) * 0.1f;
    }

    public float getFlatTolerance() => 1 + 0.7f * attributes.marking.value;

    public cInterceptPointGenResult GetCachedInterceptResult() => new();

    private static float SpeedTowards(v3d from, v3d velocity, v3d point, float distance, float limit) =>
        MathF.Min(limit, (velocity.vx * (point.vx - from.vx) + velocity.vy * (point.vy - from.vy)) / distance);
}
