/*
 * Defines the events around stoppages and restarts: the ball going dead, being picked up, moved
 * and placed, then corners, free kicks, goal kicks and throw-ins. Each class has a live
 * constructor that calls Record() and, where there is a payload, adds it to the record that call
 * returns. A second constructor rebuilds the event from ParsedMatchEventData, reading the same
 * keys. The key strings and value types therefore form a contract between the two constructors,
 * and changing one side alone breaks the rebuild.
 */
namespace ME;

public sealed class DeadballMEEvent : MEEvent
{
    public DeadballMEEvent(float startTime) : base(startTime, MEEventType.Deadball, null, null) => Record();

    public DeadballMEEvent(ParsedMatchEventData data) : base(data) { }
}

public sealed class PickUpMEEvent : MEEvent
{
    public Vector3 PickUpLocation;

    public PickUpMEEvent(float startTime, Player subject, MEBallData? ball, Vector3 pickUpLoc)
        : base(startTime, MEEventType.PickUp, subject, ball)
    {
        PickUpLocation = pickUpLoc;
        // The vector is stored as a Vector3 under this key, and the parsed constructor asks for
        // that same type.
        Record().AddData("pickupLocation", pickUpLoc);
    }

    public PickUpMEEvent(ParsedMatchEventData data) : base(data) => PickUpLocation = data.Read<Vector3>("pickupLocation");
}

public sealed class PositionBallMEEvent : MEEvent
{
    /// <summary>
    /// Recorded under "positionBall", not under the field's own name.
    /// </summary>
    public Vector3 NewPosition;

    public PositionBallMEEvent(float startTime, Player subject, Vector3 newPos)
        : base(startTime, MEEventType.PositionBall, subject, null)
    {
        NewPosition = newPos;
        Record().AddData("positionBall", newPos);
    }

    public PositionBallMEEvent(ParsedMatchEventData data) : base(data) => NewPosition = data.Read<Vector3>("positionBall");
}

public sealed class PlaceBallMEEvent : MEEvent
{
    /// <summary>
    /// Getter-only, so the placement stays as constructed and matches the value recorded with it.
    /// </summary>
    public Vector3 Placement { get; }

    public PlaceBallMEEvent(float startTime, Player subject, MEBallData? ball, Vector3 placement)
        : base(startTime, MEEventType.PlaceBall, subject, ball)
    {
        Placement = placement;
        Record().AddData("placement", placement);
    }

    public PlaceBallMEEvent(ParsedMatchEventData data) : base(data) => Placement = data.Read<Vector3>("placement");
}

/// <summary>
/// Names the player to set up as the event's subject, so no separate payload is needed.
/// </summary>
public sealed class SetupPostDeadballSetpieceMEEvent : MEEvent
{
    public SetupPostDeadballSetpieceMEEvent(float startTime, Player toSetup)
        : base(startTime, MEEventType.SetupSetPiece, toSetup, null) =>
        Record();

    public SetupPostDeadballSetpieceMEEvent(ParsedMatchEventData data) : base(data) { }
}

public sealed class CornerMEEvent : MEEvent
{
    public Player? PassTarget { get; }

    public CornerMEEvent(float startTime, Player subject, MEBallData? ball, Player passTarget)
        : base(startTime, MEEventType.Corner, subject, ball)
    {
        PassTarget = passTarget;
        // Stores the id value in place of the Player object; data.Player("target") resolves it on
        // rebuild.
        Record().AddData("target", passTarget.Id.GetIDVal());
    }

    public CornerMEEvent(ParsedMatchEventData data) : base(data) => PassTarget = data.Player("target");
}

public sealed class FreeKickMEEvent : MEEvent
{
    /// <summary>
    /// Neither constructor fills this, so it is null until a caller assigns it.
    /// </summary>
    public List<Player>? Wall { get; set; }

    public FreeKickMEEvent(float startTime, Player subject, MEBallData? ball)
        : base(startTime, MEEventType.FreeKick, subject, ball) =>
        Record();

    public FreeKickMEEvent(ParsedMatchEventData data) : base(data) { }
}

public sealed class WallJumpMEEvent : MEEvent
{
    /// <summary>
    /// Set only by the live constructor and not added to the record, so a rebuilt event has null
    /// here.
    /// </summary>
    public List<Player>? WallPlayers { get; }

    public WallJumpMEEvent(float startTime, Player subject, MEBallData? ball, List<Player>? wallPlayers)
        : base(startTime, MEEventType.WallJump, subject, ball)
    {
        WallPlayers = wallPlayers;
        Record();
    }

    public WallJumpMEEvent(ParsedMatchEventData data) : base(data) { }
}

public sealed class GoalKickMEEvent : MEEvent
{
    public Vector3 TargetPosition { get; }

    public GoalKickMEEvent(float startTime, Player subject, MEBallData? ball, Vector3 targetPosition)
        : base(startTime, MEEventType.GoalKick, subject, ball)
    {
        TargetPosition = targetPosition;
        Record().AddData("targetPos", targetPosition);
    }

    public GoalKickMEEvent(ParsedMatchEventData data) : base(data) => TargetPosition = data.Read<Vector3>("targetPos");
}

public sealed class ThrowinMEEvent : MEEvent
{
    /// <summary>
    /// Compared with a squared length, so the cut-off is a distance of about 0.00001. A target of
    /// (0.001, 0, 0) has squared length 0.000001 and still counts.
    /// </summary>
    private const float NoTargetBelow = 9.99999944e-11f;

    public Player? PassTarget { get; }
    public List<Player>? Feints { get; set; }
    public Vector3 throwIntoSpaceTarget;
    public bool isThrowingIntoSpace;

    public ThrowinMEEvent(float startTime, Player subject, MEBallData? ball, Player? passTarget, Vector3 throwIntoSpaceTarget)
        : base(startTime, MEEventType.ThrowIn, subject, ball)
    {
        PassTarget = passTarget;
        MatchEventData recorded = Record();
        // The key is left out when there is no receiver; the parsed constructor checks for it
        // before reading.
        if (passTarget != null)
            recorded.AddData("passTarget", passTarget.Id.GetIDVal());
        // A near-zero vector means no space target: the flag stays false and "throwTarget" is not
        // written.
        if (throwIntoSpaceTarget.LengthSquared() < NoTargetBelow)
            return;
        this.throwIntoSpaceTarget = throwIntoSpaceTarget;
        isThrowingIntoSpace = true;
        recorded.AddData("throwTarget", throwIntoSpaceTarget);
    }

    public ThrowinMEEvent(ParsedMatchEventData data) : base(data)
    {
        // The presence of the key stands in for the flag, which is not stored itself. If both keys
        // exist the space target wins and PassTarget stays null; with neither, both targets keep
        // their defaults.
        isThrowingIntoSpace = data.data.ContainsKey("throwTarget");
        if (isThrowingIntoSpace)
            throwIntoSpaceTarget = data.Read<Vector3>("throwTarget");
        else if (data.data.ContainsKey("passTarget"))
            PassTarget = data.Player("passTarget");
    }
}
