namespace VisualEngine;

/// <summary>Angles about the vertical axis, in degrees: 0 faces +z and 90 faces +x.</summary>
internal static class Headings
{
    public const float DegreesPerRadian = 57.29578f;

    public static Quaternion Facing(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, degrees / DegreesPerRadian);

    /// <summary>In 0 to 360.</summary>
    public static float Of(Quaternion rotation) => Rotations.ToEulerDegrees(rotation).Y;

    /// <summary>The shorter way round, in -180 to 180.</summary>
    public static float Turn(float from, float to)
    {
        float turn = Math.Clamp(to - from - MathF.Floor((to - from) / 360) * 360, 0, 360);
        return turn > 180 ? turn - 360 : turn;
    }

    public static float Blend(float from, float to, float share) => from + Turn(from, to) * Spans.Clamp01(share);
}
