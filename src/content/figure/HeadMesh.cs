using System.Numerics;
using Platform;

namespace Content;

/// <summary>Head, ears and neck. The face is painted on from the front.</summary>
public static class HeadMesh
{
    /// <summary>The part of the head that the face's picture covers, in metres.</summary>
    public const float FaceWidth = 0.17f;

    private static readonly Ring[] neck =
    [
        new(1.455f, 0, -0.014f, 0.085f, 0.060f, 0.066f),
        new(1.490f, 0, -0.010f, 0.063f, 0.055f, 0.060f),
        new(1.535f, 0, -0.006f, 0.056f, 0.052f, 0.058f),
        new(1.600f, 0, -0.004f, 0.055f, 0.050f, 0.066f),
    ];

    // Below the table that they are made from.
    public static Mesh Near { get; } = Make(40, 30, 12);
    public static Mesh Far { get; } = Make(12, 9, 6);

    private static Mesh Make(int around, int up, int neckSides)
    {
        var builder = new MeshBuilder { Bind = Bind };
        builder.Surface(around, up, (u, v) => HeadShape.At(AngleAt(u), ShareAt(v)), (u, v) => FaceUv(AngleAt(u), ShareAt(v)));
        builder.Skin(neckSides, neck, new Vector4(0, 0, 0, 0));
        foreach (int side in new[] { -1, 1 })
        {
            var middle = new Vector3(side * 0.077f, HeadShape.HeightAt(0.46f), 0.002f);
            builder.Place = Matrix4x4.CreateTranslation(-middle) * Matrix4x4.CreateRotationY(side * -0.35f)
                * Matrix4x4.CreateTranslation(middle);
            builder.Surface(neckSides, neckSides / 2, (u, v) =>
            {
                (float sin, float cos) = MathF.SinCos((v - 0.5f) * MathF.PI);
                return middle + new Vector3(-MathF.Sin(u * MathF.Tau) * cos * 0.009f, sin * 0.031f,
                    MathF.Cos(u * MathF.Tau) * cos * 0.018f);
            }, (_, _) => Vector2.Zero);
            builder.Place = Matrix4x4.Identity;
        }
        return builder.Build("head");
    }

    /// <summary>Closer steps in front, where the face is.</summary>
    private static float AngleAt(float u)
    {
        float from = (0.5f - u) * 2;
        return MathF.PI * (0.62f * from + 0.38f * from * from * from);
    }

    private static float ShareAt(float v) => v;

    private static Vector2 FaceUv(float angle, float share)
    {
        // The back of the head lies outside the picture, whose edge is clear.
        if (MathF.Cos(angle) < 0.12f)
            return Vector2.Zero;
        Vector3 at = HeadShape.At(angle, share, features: false);
        return new Vector2(0.5f - at.X / FaceWidth, 1 - share);
    }

    private static (Bone, Bone, float) Bind(Vector3 at) => at.Y < 1.50f
        ? (Bone.Chest, Bone.Neck, Loft.Rise(1.45f, 1.50f, at.Y))
        : (Bone.Neck, Bone.Head, Loft.Rise(1.52f, 1.59f, at.Y + MathF.Max(0, at.Z - 0.05f)));
}
