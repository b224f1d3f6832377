/*
 * Holds the events that start, change or sync a player's run, and those that turn him. Changes to
 * a run derive from RunChangeMEEvent, which keeps the runner and his id, passes no ball and gives
 * them the Run type. They only hold values and don't call Record themselves. The run order and the
 * two turn events do call it, and have a parsed constructor that reads the same keys back.
 */
namespace ME;

/// <summary>
/// Shares the Run type with the change and sync events below, so the type alone doesn't tell them
/// apart; the class does.
/// </summary>
public sealed class RunMEEvent : MEEvent
{
    public float Urgency { get; set; } = 0.5f;
    public Vector3 TargetPosition { get; }

    public RunMEEvent(float startTime, Player subject, MEBallData? ball, Vector3 targetPosition)
        : base(startTime, MEEventType.Run, subject, ball)
    {
        TargetPosition = targetPosition;
        Record().AddData("targetPos", targetPosition);
    }

    /// <summary>
    /// Urgency isn't recorded and starts at 0.5 again here.
    /// </summary>
    public RunMEEvent(ParsedMatchEventData data) : base(data) => TargetPosition = data.Read<Vector3>("targetPos");
}

/// <summary>
/// Position is taken at the moment of application, while velocity and acceleration are those that
/// hold from then on.
/// </summary>
public sealed class RunAccelerationMEEvent(float t, EntityId runnerId, Player runner, Vector3 pos, Vector3 vel, Vector3 acc)
    : RunChangeMEEvent(t, runnerId, runner)
{
    public Vector3 PositionAtApplication { get; } = pos;
    public Vector3 VelocityAfterApplication { get; } = vel;
    public Vector3 AccelerationAfterApplication { get; } = acc;
}

/// <summary>A change to somebody's run, or to how he turns on it.</summary>
public abstract class RunChangeMEEvent(float t, EntityId runnerId, Player runner) : MEEvent(t, MEEventType.Run, runner, null)
{
    public EntityId RunnerId { get; } = runnerId;
    public Player Runner { get; } = runner;
}

/// <summary>
/// Pairs a scale with the last time that is still unscaled, so a reader needs both to map times.
/// </summary>
public sealed class RunScaleMEEvent(float t, EntityId runnerId, Player runner, float scale, float lastUnscaledTime)
    : RunChangeMEEvent(t, runnerId, runner)
{
    public float Scale { get; } = scale;
    public float LastUnscaledTime { get; } = lastUnscaledTime;
}

public sealed class RunModifyStopTimeMEEvent(float t, EntityId runnerId, Player runner, float stop)
    : RunChangeMEEvent(t, runnerId, runner)
{
    public float Stop { get; } = stop;
}

public sealed class RunChopTimelineMEEvent(float t, EntityId runnerId, Player runner, float chopLimit, bool applyAtStart)
    : RunChangeMEEvent(t, runnerId, runner)
{
    public float ChopLimit { get; } = chopLimit;
    public bool ApplyAtStart { get; } = applyAtStart;
}

/// <summary>
/// Carries a whole Run instead of a single change. It derives from MEEvent directly, so code that
/// matches on RunChangeMEEvent doesn't catch it.
/// </summary>
public sealed class RunSyncMEEvent(float startTime, Player subject, Run run) : MEEvent(startTime, MEEventType.Run, subject, null)
{
    public Run run = run;
    /// <summary>
    /// Taken from the subject, whereas the RunChangeMEEvent types are handed the id and the player
    /// separately and don't check that they agree.
    /// </summary>
    public EntityId RunnerId = subject.Id;
}

public sealed class RotationMEEvent(float t, EntityId runnerId, Player runner, float angle,
    float angularVelocity, float angularAcceleration)
    : RunChangeMEEvent(t, runnerId, runner)
{
    public float Angle { get; } = angle;
    public float AngularVelocity { get; } = angularVelocity;
    public float AngularAcceleration { get; } = angularAcceleration;
}

public sealed class RotationStopMEEvent(float t, EntityId runnerId, Player runner, float stop)
    : RunChangeMEEvent(t, runnerId, runner)
{
    public float Stop { get; } = stop;
}

/// <summary>
/// Replaces single turn values with a whole Rotation, as RunSyncMEEvent does with a Run.
/// </summary>
public sealed class RotationSyncMEEvent(float t, EntityId runnerId, Player runner, Rotation rot)
    : RunChangeMEEvent(t, runnerId, runner)
{
    public Rotation Rot { get; } = rot;
}

/// <summary>
/// Turns towards a direction and has its own Turn type, unlike the rotation events above, which use
/// Run.
/// </summary>
public sealed class TurnMEEvent : MEEvent
{
    public Vector3 DirectionToFace;

    public TurnMEEvent(float startTime, Player subject, Vector3 directionToFace)
        : base(startTime, MEEventType.Turn, subject, null)
    {
        DirectionToFace = directionToFace;
        Record().AddData("dirToFace", directionToFace);
    }

    public TurnMEEvent(ParsedMatchEventData data) : base(data) => DirectionToFace = data.Read<Vector3>("dirToFace");
}

/// <summary>
/// Gives the turn as an angle together with the point faced; both are recorded, so a rebuilt event
/// has the same two values.
/// </summary>
public sealed class TurnByAngleMEEvent : MEEvent
{
    public float angle;
    public Vector3 pointFacing;

    public TurnByAngleMEEvent(float startTime, Player subject, MEBallData? ball, float angle, Vector3 pointFacing)
        : base(startTime, MEEventType.TurnAngle, subject, ball)
    {
        // The parameters hide the fields of the same name, so "this." is needed for the assignment
        // to reach the field.
        this.angle = angle;
        this.pointFacing = pointFacing;
        MatchEventData recorded = Record();
        recorded.AddData("angle", angle);
        recorded.AddData("point", pointFacing);
    }

    public TurnByAngleMEEvent(ParsedMatchEventData data) : base(data)
    {
        angle = data.Read<float>("angle");
        pointFacing = data.Read<Vector3>("point");
    }
}
