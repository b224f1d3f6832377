using System.Numerics;
using Platform;

namespace Content;

/// <summary>
/// A level cut through a body part: its middle, and how far it reaches to the sides, to the front and to the back.
/// </summary>
public readonly record struct Ring(float Y, float X, float Z, float Side, float Front, float Back)
{
    public Vector3 At(float angle, float squareness)
    {
        (float sin, float cos) = MathF.SinCos(angle);
        float x = MathF.CopySign(MathF.Pow(MathF.Abs(sin), 1 - squareness), sin);
        float z = MathF.CopySign(MathF.Pow(MathF.Abs(cos), 1 - squareness), cos);
        return new Vector3(X + x * Side, Y, Z + z * (cos > 0 ? Front : Back));
    }
}

public static class Loft
{
    /// <summary>
    /// Skin over rings given from the bottom up. It begins and ends at the right side of the body, so that front and back
    /// are each whole on the texture; the area of the texture is left, top, width, height. Folds
    /// are the depth of loose cloth's waves.
    /// </summary>
    public static MeshBuilder Skin(this MeshBuilder builder, int sides, Ring[] rings, Vector4? texture = null,
        float squareness = 0,
        float folds = 0)
    {
        Vector4 area = texture ?? new Vector4(0, 0, 1, 1);
        float bottom = rings[0].Y, height = rings[^1].Y - bottom;
        return builder.Surface(sides, rings.Length - 1,
            (u, v) =>
            {
                Ring ring = rings[(int)MathF.Round(v * (rings.Length - 1))];
                float wave = folds * MathF.Sin(AngleAt(u) * 3 + ring.Y * 26) * MathF.Sin(AngleAt(u) * 4 - ring.Y * 17);
                return (ring with { Side = ring.Side + wave, Front = ring.Front + wave, Back = ring.Back + wave }).At(AngleAt(u),
                    squareness);
            },
            (u, v) =>
            {
                float level = (rings[(int)MathF.Round(v * (rings.Length - 1))].Y - bottom) / height;
                return new Vector2(area.X + u * area.Z, area.Y + (1 - level) * area.W);
            });
    }

    /// <summary>0 looks forward, a quarter turn looks to the body's right.</summary>
    public static float AngleAt(float u) => MathF.PI / 2 - u * MathF.Tau;

    /// <summary>The same rings for the other side of the body.</summary>
    public static Ring[] OnSide(this Ring[] rings, int side) => [.. rings.Select(ring => ring with { X = ring.X * side })];

    public static float Rise(float from, float to, float value)
    {
        float t = Math.Clamp((value - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }
}
