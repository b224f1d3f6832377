/*
 * Covers the ways a player strikes the ball: a pass to a player, a pass into space and a shot.
 * They share a base class that can link the kick to the event receiving it. Live constructors set
 * their fields, call Record() and add just part of their state to the record. Parsed constructors
 * restore only that part, so the other properties keep their defaults until a caller sets them.
 */
namespace ME;

public abstract class KickMEEvent : MEEvent
{
    /// <summary>
    /// Neither constructor sets this link; it is null until a caller assigns it, so check before
    /// following it.
    /// </summary>
    public ReceiveMEEvent? ReceiveEvent { get; set; }

    protected KickMEEvent(float startTime, MEEventType type, Person subject, MEBallData? ball)
        : base(startTime, type, subject, ball) { }

    protected KickMEEvent(ParsedMatchEventData data) : base(data) { }
}

public sealed class PassMEEvent : KickMEEvent
{
    /// <summary>
    /// Power and accuracy start at 0.5 in both constructors and are not recorded.
    /// </summary>
    public float PassPower { get; set; } = 0.5f;
    public float PassAccuracy { get; set; } = 0.5f;
    public float PassTime { get; set; }
    public Player? PassTarget { get; }
    public bool IsSetPiece { get; set; }

    public PassMEEvent(float startTime, Player subject, MEBallData? ball, Player passTarget, bool isSetPiece)
        : base(startTime, MEEventType.Pass, subject, ball)
    {
        // Starts equal to the event's start but can be moved later. A rebuilt event skips this and
        // has 0 here.
        PassTime = startTime;
        PassTarget = passTarget;
        IsSetPiece = isSetPiece;
        // Records the receiver's id, the only payload of this event; IsSetPiece is therefore false
        // after a rebuild.
        Record().AddData("passTarget", passTarget.Id.GetIDVal());
    }

    public PassMEEvent(ParsedMatchEventData data) : base(data) => PassTarget = data.Player("passTarget");
}

public sealed class PassSpaceMEEvent : KickMEEvent
{
    public float PassPower { get; set; } = 0.5f;
    public float PassAccuracy { get; set; } = 0.5f;
    public float PassTime { get; set; }
    /// <summary>
    /// A point on the pitch, unlike the Player of the same name in PassMEEvent, and recorded under
    /// its own key, "passTargetPos".
    /// </summary>
    public Vector3 PassTarget { get; }
    public bool IsSetPiece { get; set; }

    public PassSpaceMEEvent(float startTime, Player subject, MEBallData? ball, Vector3 passTarget, bool isSetPiece)
        : base(startTime, MEEventType.PassSpace, subject, ball)
    {
        PassTime = startTime;
        PassTarget = passTarget;
        IsSetPiece = isSetPiece;
        Record().AddData("passTargetPos", passTarget);
    }

    public PassSpaceMEEvent(ParsedMatchEventData data) : base(data) => PassTarget = data.Read<Vector3>("passTargetPos");
}

public sealed class ShotMEEvent : KickMEEvent
{
    public float ShotPower { get; set; } = 0.5f;
    public float ShotAccuracy { get; set; } = 0.5f;
    public float ShotTime { get; set; }
    public bool Goal { get; }
    public Vector3 TargetPosition { get; }
    /// <summary>
    /// Available only on live events; it isn't recorded, so a rebuilt shot has 0.
    /// </summary>
    public float ShootingAttribute { get; }
    public bool IsSetPiece { get; set; }
    public float ShotEndTime { get; set; }
    public bool ShotIntercepted { get; set; }

    public ShotMEEvent(
        float startTime, Player subject, MEBallData? ball, Vector3 targetPosition, bool goal, float shotSpeed,
        float shootingAttribute, bool isSetPiece, float shotEndTime, bool shotIntercepted)
        : base(startTime, MEEventType.Shot, subject, ball)
    {
        ShotTime = startTime;
        // Replaces the 0.5 default with the shot speed, so the value is not confined to a 0 to 1
        // range here. ShotAccuracy keeps its 0.5.
        ShotPower = shotSpeed;
        Goal = goal;
        TargetPosition = targetPosition;
        ShootingAttribute = shootingAttribute;
        IsSetPiece = isSetPiece;
        ShotEndTime = shotEndTime;
        ShotIntercepted = shotIntercepted;
        MatchEventData recorded = Record();
        recorded.AddData("targetPos", targetPosition);
        recorded.AddData("isGoal", goal);
        // Copies the value as it is now; changing ShotEndTime or ShotIntercepted afterwards does
        // not update the record.
        recorded.AddData("endTime", shotEndTime);
        recorded.AddData("intercepted", shotIntercepted);
    }

    public ShotMEEvent(ParsedMatchEventData data) : base(data)
    {
        // Restores the four recorded values. ShotPower goes back to 0.5, and ShotTime stays 0, so
        // use the base start time for rebuilt shots.
        TargetPosition = data.Read<Vector3>("targetPos");
        Goal = data.Read<bool>("isGoal");
        ShotEndTime = data.Read<float>("endTime");
        ShotIntercepted = data.Read<bool>("intercepted");
    }
}
