using System.Numerics;
using Platform;

namespace Content;

/// <summary>Where hair begins: a height for each angle around the head, from the forehead at 0 to the neck at pi.</summary>
internal sealed class Hairline
{
    private const float HeadRadius = 0.09f, Step = 0.05f;

    private readonly Curve heights = new();

    public Hairline(params ReadOnlySpan<(float Radians, float Height)> keys)
    {
        foreach ((float radians, float height) in keys)
            heights.AddKey(radians, height, Tangents.Straight);
    }

    /// <summary>Cut around the ears, with the forehead free up to a height.</summary>
    public static Hairline Short(float forehead) => new(
        (0, forehead), (0.55f, forehead - 0.002f), (0.85f, 1.738f), (1.08f, 1.712f), (1.22f, 1.678f), (1.38f, 1.678f),
        (1.50f, 1.704f), (1.80f, 1.700f), (2.05f, 1.655f), (2.45f, 1.622f), (MathF.PI, 1.616f));

    public static float AngleOf(Vector3 at) => MathF.Atan2(at.X, at.Z);

    /// <summary>How far a place lies inside the hair, in metres.</summary>
    public float Inside(Vector3 at)
    {
        float angle = MathF.Abs(AngleOf(at)), before = heights.Evaluate(angle - Step), after = heights.Evaluate(angle + Step);
        float slope = (after - before) / (2 * Step * HeadRadius);
        return (at.Y - (before + after) / 2) / MathF.Sqrt(1 + MathF.Min(slope * slope, 3));
    }
}
