using System.Numerics;
using Platform;
using static Content.Forms;
using static Content.Shaping;

namespace Content;

/// <summary>A head and neck in the proportions of the cards' portraits, so that their faces fit it from the front.</summary>
internal static class HeadForm
{
    public const float Eyes = 1.685f, Mouth = 1.606f;

    public static Sculpture Sculpture { get; } = new("head",
    [[
        new Piece(Whole, new(-0.12f, 1.40f, -0.13f), new(0.12f, 1.82f, 0.14f), 0.0033f, 2400, 620, 96)
        {
            Bind = Bind, Surroundings = static at => MathF.Min(Plain(at) + 0.002f, Garments.Collar(at)),
            ShadeReach = 0.045f, FarGrowth = 0.003f,
            Paint = static (at, light) =>
                (Portrait.OnFace(at),
                    Body.Skin(at, light * UnderChin(at))
                        .Item2.WithAlpha(Rise(0.004f, 0.022f, at.Z) * Rise(0.008f, 0.002f, Face(at) - Rise(1.59f, 1.6f, at.Y)))),
        },
    ]])
    {
        // The first six would move the eyes, which are painted.
        Shapes = [.. new Func<Vector3, Vector3>?[6], .. FaceShapes.All],
    };

    public static float Skull(Vector3 at) => Blend(
        Egg(at, new(0, 1.708f, -0.006f), new(0.079f, 0.090f, 0.098f)),
        Egg(at, new(0, 1.738f, 0.030f), new(0.064f, 0.050f, 0.058f)), 0.02f);

    /// <summary>Without neck, nose and ears: what a beard grows on.</summary>
    public static float Face(Vector3 at)
    {
        Vector3 right = Right(at);
        float face = Egg(at, new(0, 1.654f, 0.020f), new(0.075f, 0.078f, 0.068f));
        face = Blend(face, Limb(right, new(0.050f, 1.618f, 0.008f), 0.017f, new(0.018f, 1.584f, 0.062f), 0.018f), 0.022f);
        face = Blend(face, Egg(at, new(0, 1.581f, 0.070f), new(0.027f, 0.017f, 0.018f)), 0.012f);
        face = Blend(face, Egg(at, new(0, 1.616f, 0.058f), new(0.052f, 0.036f, 0.032f)), 0.014f);
        face = Blend(face, Egg(right, new(0.044f, 1.664f, 0.050f), new(0.022f, 0.026f, 0.023f)), 0.018f);
        return Blend(face, Skull(at), 0.016f);
    }

    public static float Plain(Vector3 at) => Blend(Face(at), Neck(at), 0.012f);

    public static (Bone, Bone, float) Bind(Vector3 at) => at.Y + at.Z * 0.3f < 1.556f
        ? (Bone.Chest, Bone.Neck, Rise(1.515f, 1.556f, at.Y + at.Z * 0.3f))
        : BindHair(at);

    public static (Bone, Bone, float) BindHair(Vector3 at) =>
        (Bone.Neck, Bone.Head, Rise(1.565f, 1.615f, at.Y + MathF.Max(0, at.Z - 0.015f) * 1.4f));

    /// <summary>The shadow of the jaw on the neck, which the cards have too.</summary>
    private static float UnderChin(Vector3 at) =>
        1 - 0.5f * Rise(0.001f, 0.008f, Face(at)) * Rise(0.05f, 0.012f, Face(at))
            * Rise(1.63f, 1.60f, at.Y) * Rise(-0.04f, 0.02f, at.Z);

    private static float Neck(Vector3 at) => Limb(at, new(0, 1.50f, -0.014f), 0.061f, new(0, 1.63f, -0.008f), 0.052f);

    private static float Whole(Vector3 at)
    {
        Vector3 right = Right(at);
        float fromSocket = new Vector2((right.X - 0.035f) * 0.6f, at.Y - Eyes - 0.001f).Length();
        float socket = Bump(fromSocket, 0.021f) * Rise(0.03f, 0.06f, at.Z);
        float head = Plain(at) + 0.0034f * socket;
        head = Blend(head, Limb(right, new(0.012f, 1.711f, 0.081f), 0.009f, new(0.050f, 1.713f, 0.064f), 0.008f), 0.014f);
        float nose = Limb(at, new(0, 1.694f, 0.081f), 0.007f, new(0, 1.646f, 0.099f), 0.0108f);
        nose = Blend(nose, Egg(right, new(0.011f, 1.640f, 0.091f), new(0.0085f, 0.007f, 0.009f)), 0.007f);
        head = Blend(head, nose, 0.011f);
        head = Blend(head, Egg(at, new(0, Mouth - 0.001f, 0.087f), new(0.024f, 0.008f, 0.009f)), 0.006f);
        // The skin that the collar leaves bare.
        float bib = Within(Garments.Trunk(at) + 0.007f, Garments.NeckHole(at) - 0.018f, 0.01f);
        return Blend(Blend(head, Ear(right), 0.005f), bib, 0.016f);
    }

    private static float Ear(Vector3 right)
    {
        // It stands off the head at its back and at its top.
        Vector3 at = right with { X = right.X + (right.Z + 0.004f) * 0.45f - (right.Y - 1.67f) * 0.16f };
        float hollow = Egg(at, new(0.090f, 1.671f, -0.002f), new(0.007f, 0.017f, 0.009f));
        return Within(Egg(at, new(0.082f, 1.671f, -0.004f), new(0.008f, 0.028f, 0.018f)), -hollow, 0.004f);
    }
}
