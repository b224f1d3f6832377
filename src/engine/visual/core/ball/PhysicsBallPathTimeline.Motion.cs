/*
 * Computes the ball's place, velocity and rotation at a time directly from the start values of one
 * curve section, not step by step. Without a given section, the one for that time is looked up.
 * Friction slows the horizontal motion through SlowedTime, while height follows the real time. The
 * flight's height offset and the preserved position are then laid over the path, unless somebody
 * carries the ball.
 */
namespace VisualEngine;

public sealed partial class PhysicsBallPathTimeline
{
    private const float CarriedHeight = 1.5f;

    /// <param name="section">The piece to follow, even outside its own time.</param>
    public Vector3 Position(float absTime, CurveSection? section = null, bool applyPreserved = true)
    {
        if (ballTravel.Count == 0)
            return Vector3.Zero;
        section ??= SectionAtTime(absTime);
        if (section.Person?.GetPositionAbs is { } carrierAt)
            return carrierAt(absTime).ToScreen() with { Y = CarriedHeight };
        return PositionInFlight(absTime, section, applyPreserved);
    }

    public Vector3 Velocity(float time, CurveSection? section = null)
    {
        section ??= SectionAtTime(time);
        float dt = time - section.StartTime, damping = section.Damping(dt);
        Vector3 slowed = section.StartVelocity * damping;
        if (section.IsBallOnGround())
            return slowed with { Y = 0 };
        // The derivative of the path in PositionInFlight: SlowedTime grows at the rate of Damping,
        // so its half square grows by SlowedTime times Damping. Change both methods together.
        Vector3 curled = slowed + section.Force * (damping * section.SlowedTime(dt));
        return curled with { Y = section.StartVelocity.Y + dt * section.Force.Y };
    }

    /// <summary>A rolling ball turns with its way, a flying one with its curl.</summary>
    public Quaternion Rotation(float time, CurveSection? section = null)
    {
        if (ballTravel.Count == 0)
            return Quaternion.Identity;
        section ??= SectionAtTime(time);
        Vector3 way = Position(time) - section.StartPosition;
        if (section.IsBallOnGround())
            return Turned(section, Vector3.Cross(Vector3.UnitY, Velocity(time)), way.Length() / k_Radius);

        float curl = Vector3.Cross(section.Force, section.StartVelocity).Y;
        Vector3 axis = curl < -0.1f ? -Vector3.UnitY : Vector3.UnitY;
        // A way of 20 with a curl of -5 gives 20 * 5 * 0.1 = 10 degrees, about the downward axis.
        float degrees = (way with { Y = 0 }).Length() * MathF.Abs(curl) * 0.1f;
        return Turned(section, axis, degrees / Headings.DegreesPerRadian);
    }

    private Vector3 PositionInFlight(float absTime, CurveSection section, bool applyPreserved)
    {
        float dt = absTime - section.StartTime, slowed = section.SlowedTime(dt);
        Vector3 position = section.StartPosition + section.StartVelocity * slowed + section.Force * (0.5f * slowed * slowed);
        float height = section.IsBallOnGround()
            ? 0
            : section.StartPosition.Y + section.StartVelocity.Y * dt + 0.5f * section.Force.Y * dt * dt;
        // A rolling ball comes in with height 0 and is lifted to its radius here, as the position
        // is that of its centre.
        position.Y = MathF.Max(height + TravelSectionAtTime(absTime).GetHeightOffsetAtTime(absTime), k_Radius);
        if (!float.IsFinite(position.X))
            return Vector3.Zero;
        // ApplyPreservedPosition asks for the bare path with applyPreserved off; without that
        // switch the two would call each other endlessly.
        return applyPreserved ? ApplyPreservedPosition(absTime, position) : position;
    }

    private static Quaternion Turned(CurveSection section, Vector3 axis, float radians)
    {
        axis = Rotations.Normalize(axis);
        if (axis == Vector3.Zero)
            return section.StartRotation;
        // Every piece starts from the one before: rounding would add up over a match.
        return Quaternion.Normalize(Quaternion.CreateFromAxisAngle(axis, radians) * section.StartRotation);
    }
}
