using System.Numerics;
using Platform;

namespace Content;

/// <summary>A football boot: skin over cuts from the heel to the toes, with the tip towards the other foot.</summary>
public static class BootMesh
{
    // Distance forward, half width, height of the top, and how far the middle lies towards the other foot.
    private static readonly (float Z, float Half, float Top, float Inwards)[] cuts =
    [
        (-0.077f, 0.001f, 0.022f, 0.000f),
        (-0.072f, 0.024f, 0.078f, 0.000f),
        (-0.045f, 0.034f, 0.108f, 0.000f),
        (0.000f, 0.037f, 0.118f, 0.000f),
        (0.045f, 0.039f, 0.094f, 0.000f),
        (0.095f, 0.046f, 0.068f, 0.002f),
        (0.140f, 0.046f, 0.052f, 0.006f),
        (0.180f, 0.036f, 0.042f, 0.012f),
        (0.202f, 0.018f, 0.034f, 0.017f),
        (0.208f, 0.001f, 0.019f, 0.018f),
    ];

    public static void Add(MeshBuilder builder, int side, int sides)
    {
        (Bone foot, Bone toes) = side < 0 ? (Bone.LeftFoot, Bone.LeftToes) : (Bone.RightFoot, Bone.RightToes);
        builder.Bind = at => (foot, toes, Loft.Rise(0.09f, 0.15f, at.Z));
        builder.Surface(sides, cuts.Length - 1, (u, v) =>
        {
            (float z, float half, float top, float inwards) = cuts[(int)MathF.Round(v * (cuts.Length - 1))];
            // The sole is flat, the upper round.
            (float sin, float cos) = MathF.SinCos(u * MathF.Tau);
            float height = cos > 0 ? 0.018f + (top - 0.018f) * cos : 0.018f + MathF.Min(0.018f, half) * MathF.Max(cos * 2.5f, -1);
            return new Vector3(side * (0.092f - inwards) + sin * half, height, z);
        }, paint: (u, v) =>
        {
            float up = MathF.Cos(u * MathF.Tau);
            if (up < -0.15f)
                return (Colour.Hex("#20242C"), 0);
            bool isCollar = v is > 0.15f and < 0.4f && up > 0.3f, isLaced = v is > 0.4f and < 0.6f && up > 0.85f;
            return isCollar || isLaced ? (Colour.Hex("#3A404C"), 0.4f) : (Colour.White, 1);
        });
    }
}
