namespace ME;

public partial class cPerson
{
    /// <summary>Answers of <see cref="CalculateInterceptRunTime"/> for a person who cannot set off in time.</summary>
    public const float SlowerThanReaction = 10000f;
    public const float BusyTooLong = 20001f;

    private const float Reach = 0.8f;

    /// <summary>Seconds the person needs to reach a ball position, from the values cached for this batch of tests.</summary>
    public float CalculateInterceptRunTime(
        cPlayer? kicker, v3d ballPos, float maxTime, float interval, bool controlling,
        InterceptPointResult? result = null, bool showDebugLine = false)
    {
        float start = interceptCachedData.ReactionTime;
        if (maxTime < start)
            return SlowerThanReaction;

        cIndySection busy = GetIndySectionAtTime(start + (match.time + interval - Match.SimTime));
        if (busy.type is not (indyTypes.NONE or indyTypes.DEFENSIVE))
        {
            float free = busy.endTime - Match.SimTime;
            if (maxTime <= free)
                return BusyTooLong;
            start = MathF.Max(start, free);
        }

        float distance = v3d.dist(interceptCachedData.TravelStartPos, new v3d(ballPos.vx, ballPos.vy, 0f));
        float height = Math.Clamp((ballPos.vz - 0.2f) / 1.55f, 0f, 1f);
        return start + PlayerMovementModel.CalculateTimeOfAcceleratedMovementOverDistance(
            distance - Reach, interceptCachedData.TravelStartSpeed, interceptCachedData.MaxSpeed * (1f - 0.75f * height),
            interceptCachedData.MaxAccel);
    }

    /// <summary>The result is one object for all calls: read it before the next.</summary>
    public InterceptPointResult interceptPoint(
        cPlayer? kicker, v3d ballPos, float time, float tolerance, bool controlling, float interval, bool showDebugLine = false)
    {
        interceptTimeToDestination = CalculateInterceptRunTime(kicker, ballPos, time, interval, false);
        interceptTimeDelta = interceptTimeToDestination - time;
        interceptResult.timeUntilIntercept = interceptTimeDelta;
        interceptResult.success = time >= interceptTimeToDestination;
        return interceptResult;
    }

    /// <summary>Whether the person can go on from the end of its run so as to be at a point exactly after a time.</summary>
    public bool interceptPointNew(v3d ballPos, float t, float tolerance)
    {
        v3d way = ballPos - newRun.endPosition();
        way.vz = 0f;
        float distanceSquared = v3d.lengthSquared(way);
        if (distanceSquared == 0f)
            return true;
        if (distanceSquared > maxiSpeed * t * (maxiSpeed * t))
            return false;

        float distance = MathF.Sqrt(distanceSquared);
        float towards = MathF.Min(maxiSpeed, v3d.dot(way, newRun.endVelocity()) / distance);
        float furthest = PlayerMovementModel.CalculateDistanceOfAcceleratedMovementOverTime(t, towards, maxiSpeed, maxiAccel);
        if (!(distance < furthest + tolerance))
            return false;
        return LeastDistanceCovered(towards, t) - tolerance < distance;
    }

    /// <summary>How far a running person gets at least: braking at once and running back.</summary>
    private float LeastDistanceCovered(float speed, float t)
    {
        if (speed <= 0f)
            return 0f;
        float turning = (maxiSpeed + speed) / maxiAccel;
        if (t <= turning)
            return speed * t - maxiAccel * t * t / 2f;
        return speed * turning - turning * (maxiAccel * turning / 2f) + (t - turning) * (speed - maxiAccel * turning);
    }
}
