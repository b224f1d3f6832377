/*
 * Stores one player's reach for interception tests, with margins that make him slower than his
 * limits.
 */
namespace ME;

/// <summary>What an interception test needs of a person, worked out once for a batch of tests.</summary>
public struct InterceptCachedData
{
    public const float k_TravelAssumption = 0.5f;

    public bool CacheUpdated;
    public float MaxSpeed;
    public float MaxAccel;
    public float ReactionTime;
    public float RunStartTime;
    public float TravelStartTime;
    public float IndependentTime;
    public v3d TravelStartPos;
    public v3d InvervalPosition;
    public float TravelStartSpeed;

    /// <summary>
    /// Fills the struct in place, so call it on the stored field and not on a copy. IndependentTime
    /// is not touched and keeps its earlier value.
    /// </summary>
    public void RefreshCache(cPlayer reactor, float matchTime, float interval, float ballHeight,
        cPlayer? kicker, bool controlling)
    {
        CacheUpdated = true;
        // A top speed of 9 counts as 8.1, and an acceleration of 10 as 6.
        MaxSpeed = reactor.maxSpeed() * 0.9f;
        MaxAccel = reactor.maxAccel() * 0.6f;
        InvervalPosition = reactor.getPosition(interval);
        ReactionTime = reactor.GetInterceptionReactionTime(ballHeight, kicker, controlling);
        RunStartTime = matchTime + interval;
        TravelStartTime = RunStartTime + ReactionTime;
        // He keeps to his old run while reacting; the start is put midway between his places
        // before and after that delay.
        TravelStartPos = v3d.Lerp(reactor.newRun.positionAbs(RunStartTime), reactor.newRun.positionAbs(TravelStartTime),
            k_TravelAssumption);
        TravelStartSpeed = v3d.length(reactor.newRun.velocityAbs(RunStartTime)) * 0.5f;
    }
}
