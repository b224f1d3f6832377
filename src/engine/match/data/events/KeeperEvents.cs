/*
 * Groups the goalkeeper's ball actions (taking, holding, smothering, deflecting and kicking) under
 * one base class, so they can be recognised by a single type check. The base only forwards its
 * arguments; each derived live constructor calls Record() itself once its own fields are set.
 * Parsed constructors rebuild the events, and those that need a payload fall back to a default
 * when the stored value is missing.
 */
namespace ME;

public class KeeperMEEventBase : MEEvent
{
    /// <summary>
    /// Does not call Record(), so a new derived event has to do so in its own live constructor.
    /// </summary>
    public KeeperMEEventBase(float st, MEEventType type, Person subject, MEBallData? ball) : base(st, type, subject, ball) { }

    public KeeperMEEventBase(ParsedMatchEventData data) : base(data) { }
}

public sealed class KeeperTakeBallMEEvent : KeeperMEEventBase
{
    public float endTime;

    public KeeperTakeBallMEEvent(float startTime, Player subject, MEBallData? ball, float endTime)
        : base(startTime, MEEventType.KeeperTakeBall, subject, ball)
    {
        this.endTime = endTime;
        Record().AddData("endTime", endTime);
    }

    public KeeperTakeBallMEEvent(ParsedMatchEventData data) : base(data)
    {
        // The pattern fails on a missing key and also on a value of another type, such as a boxed
        // double; both lead to the fallback.
        if (data.data.GetValueOrDefault("endTime") is float stored)
        {
            endTime = stored;
            return;
        }
        Log.Info($"Error getting target pos {data.data.Count}");
        // Relies on StartTime from the base constructor: a start of 30 gives an end of 40.
        endTime = StartTime + 10;
    }
}

public sealed class KeeperHoldBallMEEvent : KeeperMEEventBase
{
    public KeeperHoldBallMEEvent(float startTime, Player subject, MEBallData? ball)
        : base(startTime, MEEventType.KeeperHoldBall, subject, ball) =>
        Record();

    public KeeperHoldBallMEEvent(ParsedMatchEventData data) : base(data) { }
}

public sealed class KeeperSmotherBallMEEvent : KeeperMEEventBase
{
    public KeeperSmotherBallMEEvent(float startTime, Player subject, MEBallData? ball)
        : base(startTime, MEEventType.KeeperSmotherBall, subject, ball) =>
        Record();

    public KeeperSmotherBallMEEvent(ParsedMatchEventData data) : base(data) { }
}

public sealed class KeeperDeflectBallMEEvent : KeeperMEEventBase
{
    /// <summary>
    /// Set only by the live constructor, so it is false on a rebuilt event.
    /// </summary>
    public bool deflectedBall;

    public KeeperDeflectBallMEEvent(float startTime, Player subject, MEBallData? ball, bool success)
        : base(startTime, MEEventType.KeeperDeflectBall, subject, ball)
    {
        deflectedBall = success;
        Record();
    }

    public KeeperDeflectBallMEEvent(ParsedMatchEventData data) : base(data) { }
}

public sealed class KeeperKickBallMEEvent : KeeperMEEventBase
{
    public Vector3 targetPosition;

    public KeeperKickBallMEEvent(float startTime, Player subject, MEBallData? ball, Vector3 targetPosition)
        : base(startTime, MEEventType.KeeperKick, subject, ball)
    {
        this.targetPosition = targetPosition;
        Record().AddData("targetPos", targetPosition);
    }

    public KeeperKickBallMEEvent(ParsedMatchEventData data) : base(data)
    {
        // Matches only a stored Vector3; otherwise the problem is logged and construction
        // continues.
        if (data.data.GetValueOrDefault("targetPos") is Vector3 stored)
        {
            targetPosition = stored;
            return;
        }
        Log.Info($"Error getting target pos {data.data.Count}");
        // The fallback target is the zero vector, so a reader can't tell it from a recorded target
        // at the origin.
        targetPosition = default;
    }
}
