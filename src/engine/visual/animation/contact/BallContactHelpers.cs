namespace VisualEngine;

/// <summary>Where to stand and which way to face for a contact, from the way the ball has just come.</summary>
public static class BallContactHelpers
{
    public static readonly Quaternion k_180DegreeYRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI);

    private const float LookBackSeconds = 0.2f;

    /// <summary>Towards the oncoming ball; forwards for a ball that lies still.</summary>
    public static Quaternion CalculateRotationForInputBasedOnBallDirection(
        BallContactData contact, BallTimeline ballTimeline, float time) =>
        Rotations.Look(BallAt(ballTimeline, time - LookBackSeconds) - BallAt(ballTimeline, time), Vector3.UnitY);

    public static Quaternion CalculateRotationForInterceptInputBasedOnBallDirection(
        BallContactData contact, BallTimeline ballTimeline, float time) =>
        CalculateRotationForInputBasedOnBallDirection(contact, ballTimeline, time) * k_180DegreeYRotation;

    public static Vector3 CalculatePositionForInputBasedOnBallDirection(
        BallContactData contact, BallTimeline ballTimeline, float time)
    {
        Quaternion facing = CalculateRotationForInputBasedOnBallDirection(contact, ballTimeline, time);
        return (BallAt(ballTimeline, time) - Vector3.Transform(contact.GetCombinedPosition(), facing)) with { Y = 0 };
    }

    public static Vector3 CalculatePositionForInterceptInputBasedOnBallDirection(
        BallContactData contact, BallTimeline ballTimeline, float time)
    {
        Vector3 spot = CalculatePositionForInputBasedOnBallDirection(contact, ballTimeline, time);
        return (2 * BallAt(ballTimeline, time) - spot) with { Y = 0 };
    }

    public static Vector3 RotatePointAroundPivot(Vector3 point, Vector3 pivot, Quaternion rotation) =>
        pivot + Vector3.Transform(point - pivot, rotation);

    public static float GetReceiveHorizontalAngle(Vector3 d1, Vector3 d2) =>
        AngleOffAroundAxis(d1 with { Y = 0 }, d2 with { Y = 0 }, Vector3.UnitY, clockwise: true);

    public static float GetReceiveVerticalAngle(Vector3 d1, Vector3 d2) =>
        AngleOffAroundAxis(new Vector3(0, d1.Y, 0), d2, Vector3.UnitX, clockwise: true);

    public static float AngleOffAroundAxis(Vector3 v, Vector3 forward, Vector3 axis, bool clockwise)
    {
        (v, forward) = (Rotations.Normalize(v), Rotations.Normalize(forward));
        Vector3 right = clockwise ? Vector3.Cross(forward, axis) : Vector3.Cross(axis, forward);
        Vector3 ahead = clockwise ? Vector3.Cross(axis, right) : Vector3.Cross(right, axis);
        return MathF.Atan2(Vector3.Dot(v, right), Vector3.Dot(v, ahead)) * Headings.DegreesPerRadian;
    }

    public static float AngleOffAroundAxis(Vector3 dir1, Vector3 dir2, Vector3 normal)
    {
        (dir1, dir2) = (Rotations.Normalize(dir1), Rotations.Normalize(dir2));
        return MathF.Atan2(Vector3.Dot(normal, Vector3.Cross(dir1, dir2)), Vector3.Dot(dir1, dir2)) * Headings.DegreesPerRadian;
    }

    /// <summary>Degrees from one direction to another, negative when the turn goes against the axis.</summary>
    public static float SignedAngle(Vector3 from, Vector3 to, Vector3 axis)
    {
        float lengths = from.Length() * to.Length();
        if (lengths < 1e-15f)
            return 0;
        float degrees = MathF.Acos(Math.Clamp(Vector3.Dot(from, to) / lengths, -1, 1)) * Headings.DegreesPerRadian;
        return Vector3.Dot(axis, Vector3.Cross(from, to)) < 0 ? -degrees : degrees;
    }

    public static Quaternion GetRotationForBallContact(
        BallContactData contact, BallTimeline ballTimeline, Vector3 playerPosition, float time)
    {
        float degrees = SignedAngle(Vector3.UnitZ, contact.GetCombinedPosition() with { Y = 0 }, Vector3.UnitY);
        return Headings.Facing(degrees);
    }

    public static float GetDistanceOfPlayerFromBallDuringContact(BallContactData contact) =>
        contact.GetCombinedPosition().Length();

    private static Vector3 BallAt(BallTimeline ballTimeline, float time) =>
        ballTimeline.GetPosition(time, considerHolding: false);
}
