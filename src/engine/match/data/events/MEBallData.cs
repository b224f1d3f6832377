/*
 * Holds plain snapshots of the ball: MEBallData for the moments around one event, MECurveSection
 * for the start of one stretch of flight. The first is fixed once built, while a section's fields
 * can be rewritten.
 */
namespace ME;

/// <summary>Where the ball was around an action, in scene space.</summary>
public sealed class MEBallData(SceneObject? visual, Vector3 entryPosition, Vector3 exitPosition, Vector3 entryVelocity)
{
    public SceneObject? Visual { get; } = visual;
    public Vector3 EntryPosition { get; } = entryPosition;
    public Vector3 ExitPosition { get; } = exitPosition;
    public Vector3 EntryVelocity { get; } = entryVelocity;
}

/// <summary>One section of a ball flight in scene space.</summary>
public sealed class MECurveSection(
    float t, Vector3 pos, Vector3 vel, Vector3 force, Quaternion rotation, float friction, int kickIndex, bool collision,
    Person? person)
{
    public float StartTime = t;
    public Vector3 StartPosition = pos;
    public Vector3 StartVelocity = vel;
    public Vector3 Force = force;
    public Person? Person = person;
    public float Friction = friction;
    public int KickIndex = kickIndex;
    public Quaternion StartRotation = rotation;
    public bool Collision = collision;

    /// <summary>
    /// Compares with exact zero, so a ball at height 0.01 isn't on the ground. An upward force also
    /// rules it out, since the ball would lift off.
    /// </summary>
    public bool IsBallOnGround() => StartPosition.Y == 0 && StartVelocity.Y == 0 && Force.Y <= 0;
}
