using ME;

namespace VisualEngine;

/// <summary>A piece of a flight, up to the next bounce or collision.</summary>
public sealed class CurveSection(float time, Vector3 position, Vector3 velocity, Vector3 force, Quaternion rotation,
    float friction, int kickIndex, bool drawTrajectory, bool collision, Person? person)
{
    public const float LeastFriction = 0.01f;

    public float StartTime = time;
    public Vector3 StartPosition = position;
    public Vector3 StartVelocity = velocity;

    /// <summary>Gravity and curl, as an acceleration.</summary>
    public Vector3 Force = force;

    /// <summary>Who carries the ball during this piece.</summary>
    public Person? Person = person;
    public float Friction = MathF.Max(friction, LeastFriction);
    public int KickIndex = kickIndex;
    public Quaternion StartRotation = rotation;
    public bool DrawTrajectory = drawTrajectory;

    /// <summary>Starts where the ball hit something fixed.</summary>
    public bool Collision = collision;

    public bool IsBallOnGround() => StartPosition.Y <= 0.12f && StartVelocity.Y <= 0.5f && Force.Y <= 0.1f;

    public override string ToString() =>
        $"CurveSection - Start:{StartTime:F3},  Pos:{StartPosition}, Vel:{StartVelocity}, KickIndex:{KickIndex}";

    /// <summary>The share of its horizontal speed that friction has left after so long.</summary>
    internal float Damping(float seconds) => MathF.Exp(-seconds * Friction / PhysicsBallPathTimeline.k_Mass);

    /// <summary>The time in which a ball without friction would come as far.</summary>
    internal float SlowedTime(float seconds) => PhysicsBallPathTimeline.k_Mass / Friction * (1 - Damping(seconds));
}
