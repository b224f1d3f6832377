using System.Numerics;
using Platform;
using static Content.Loft;

namespace Content;

/// <summary>
/// The body below the neck for a height of 1.80 m. Part 0 is the kit, part 1 the skin, part 2 the boots.
/// Everything is modelled with hanging arms; the arms are then raised to the pose in which meshes are bound.
/// </summary>
public static class BodyMesh
{
    private const float ShoulderX = 0.185f, ShoulderY = 1.435f;

    private static readonly Ring[] shirt =
    [
        new(0.865f, 0, 0.000f, 0.186f, 0.128f, 0.138f),
        new(0.94f, 0, 0.000f, 0.176f, 0.118f, 0.130f),
        new(1.02f, 0, 0.000f, 0.169f, 0.118f, 0.118f),
        new(1.11f, 0, 0.002f, 0.166f, 0.118f, 0.110f),
        new(1.20f, 0, 0.002f, 0.172f, 0.123f, 0.113f),
        new(1.29f, 0, 0.000f, 0.180f, 0.128f, 0.117f),
        new(1.36f, 0, -0.004f, 0.188f, 0.122f, 0.116f),
        new(1.415f, 0, -0.010f, 0.190f, 0.102f, 0.106f),
        new(1.450f, 0, -0.014f, 0.179f, 0.084f, 0.094f),
        new(1.477f, 0, -0.016f, 0.146f, 0.072f, 0.084f),
        new(1.500f, 0, -0.014f, 0.096f, 0.066f, 0.074f),
        new(1.520f, 0, -0.008f, 0.070f, 0.063f, 0.066f),
        new(1.532f, 0, -0.006f, 0.062f, 0.060f, 0.062f),
    ];

    private static readonly Ring[] sleeve =
    [
        new(1.205f, 0.188f, -0.004f, 0.058f, 0.065f, 0.065f),
        new(1.27f, 0.187f, -0.004f, 0.057f, 0.065f, 0.065f),
        new(1.34f, 0.184f, -0.004f, 0.057f, 0.066f, 0.066f),
        new(1.395f, 0.179f, -0.006f, 0.056f, 0.065f, 0.065f),
        new(1.426f, 0.171f, -0.008f, 0.047f, 0.054f, 0.054f),
        new(1.446f, 0.160f, -0.010f, 0.032f, 0.038f, 0.038f),
        new(1.455f, 0.150f, -0.010f, 0.010f, 0.014f, 0.014f),
    ];

    private static readonly Ring[] pelvis =
    [
        new(0.835f, 0, -0.006f, 0.020f, 0.050f, 0.060f),
        new(0.855f, 0, -0.006f, 0.110f, 0.084f, 0.104f),
        new(0.90f, 0, -0.004f, 0.160f, 0.101f, 0.110f),
        new(0.97f, 0, 0.000f, 0.160f, 0.102f, 0.116f),
        new(1.05f, 0, 0.000f, 0.150f, 0.100f, 0.098f),
    ];

    private static readonly Ring[] shortsLeg =
    [
        new(0.575f, 0.104f, 0.004f, 0.096f, 0.096f, 0.096f),
        new(0.66f, 0.101f, 0.003f, 0.096f, 0.097f, 0.099f),
        new(0.75f, 0.095f, 0.002f, 0.095f, 0.098f, 0.104f),
        new(0.83f, 0.088f, 0.000f, 0.091f, 0.098f, 0.106f),
        new(0.92f, 0.082f, 0.000f, 0.078f, 0.090f, 0.096f),
        new(0.97f, 0.076f, 0.000f, 0.040f, 0.050f, 0.050f),
    ];

    private static readonly Ring[] sock =
    [
        new(0.060f, 0.092f, -0.004f, 0.038f, 0.044f, 0.042f),
        new(0.115f, 0.092f, -0.006f, 0.040f, 0.042f, 0.044f),
        new(0.18f, 0.092f, -0.006f, 0.043f, 0.044f, 0.050f),
        new(0.26f, 0.093f, -0.008f, 0.053f, 0.050f, 0.064f),
        new(0.33f, 0.094f, -0.010f, 0.061f, 0.054f, 0.074f),
        new(0.39f, 0.094f, -0.008f, 0.061f, 0.055f, 0.070f),
        new(0.435f, 0.093f, -0.004f, 0.057f, 0.055f, 0.060f),
        new(0.450f, 0.093f, -0.003f, 0.054f, 0.052f, 0.056f),
    ];

    private static readonly Ring[] leg =
    [
        new(0.425f, 0.093f, -0.004f, 0.051f, 0.050f, 0.055f),
        new(0.465f, 0.093f, 0.000f, 0.053f, 0.056f, 0.052f),
        new(0.505f, 0.093f, 0.002f, 0.056f, 0.062f, 0.053f),
        new(0.545f, 0.093f, 0.002f, 0.060f, 0.064f, 0.058f),
        new(0.60f, 0.094f, 0.002f, 0.068f, 0.070f, 0.068f),
        new(0.68f, 0.095f, 0.002f, 0.078f, 0.080f, 0.080f),
    ];

    private static readonly Ring[] arm =
    [
        new(0.880f, ShoulderX, 0.004f, 0.020f, 0.029f, 0.029f),
        new(0.915f, ShoulderX, 0.002f, 0.023f, 0.030f, 0.030f),
        new(0.98f, ShoulderX, 0.000f, 0.032f, 0.036f, 0.036f),
        new(1.06f, ShoulderX, -0.002f, 0.041f, 0.043f, 0.043f),
        new(1.11f, ShoulderX, -0.004f, 0.042f, 0.043f, 0.043f),
        new(1.15f, ShoulderX, -0.005f, 0.039f, 0.040f, 0.042f),
        new(1.20f, ShoulderX, -0.005f, 0.042f, 0.044f, 0.044f),
        new(1.27f, ShoulderX, -0.005f, 0.048f, 0.052f, 0.050f),
    ];

    private static readonly Ring[] hand =
    [
        new(0.708f, ShoulderX + 0.004f, 0.014f, 0.004f, 0.012f, 0.014f),
        new(0.725f, ShoulderX + 0.001f, 0.012f, 0.009f, 0.026f, 0.030f),
        new(0.765f, ShoulderX - 0.003f, 0.009f, 0.011f, 0.033f, 0.036f),
        new(0.805f, ShoulderX - 0.003f, 0.006f, 0.014f, 0.037f, 0.038f),
        new(0.845f, ShoulderX - 0.001f, 0.004f, 0.016f, 0.035f, 0.034f),
        new(0.885f, ShoulderX, 0.003f, 0.018f, 0.027f, 0.027f),
    ];

    private static readonly Ring[] palm =
    [
        new(0.784f, ShoulderX - 0.004f, 0.003f, 0.008f, 0.030f, 0.030f),
        new(0.800f, ShoulderX - 0.003f, 0.003f, 0.013f, 0.037f, 0.036f),
        new(0.825f, ShoulderX - 0.002f, 0.004f, 0.016f, 0.037f, 0.036f),
        new(0.855f, ShoulderX, 0.004f, 0.018f, 0.031f, 0.031f),
        new(0.885f, ShoulderX, 0.003f, 0.019f, 0.026f, 0.026f),
    ];

    // From the first to the little one: how far to the front it begins, and where it ends.
    private static readonly (float Front, float Tip)[] fingers =
        [(0.031f, 0.722f), (0.012f, 0.712f), (-0.007f, 0.718f), (-0.025f, 0.736f)];

    private static readonly Ring[] thumb =
    [
        new(0.772f, ShoulderX - 0.006f, 0.060f, 0.005f, 0.006f, 0.006f),
        new(0.785f, ShoulderX - 0.005f, 0.057f, 0.010f, 0.011f, 0.011f),
        new(0.82f, ShoulderX - 0.002f, 0.044f, 0.011f, 0.012f, 0.014f),
        new(0.86f, ShoulderX, 0.022f, 0.012f, 0.014f, 0.016f),
    ];

    // Below the tables that they are made from.
    public static Mesh Near { get; } = Make(24, 14);
    public static Mesh Far { get; } = Make(10, 6);

    private static Mesh Make(int around, int limbSides)
    {
        var builder = new MeshBuilder();
        builder.Bind = BindTrunk;
        // A coarse mesh has no room for folds.
        float folds = around > 16 ? 0.007f : 0;
        builder.Skin(around, shirt, KitPicture.Shirt, squareness: 0.16f, folds);
        builder.Skin(around, pelvis, KitPicture.Shorts, squareness: 0.12f);
        foreach (int side in new[] { -1, 1 })
        {
            builder.Bind = at => BindLeg(at, side);
            builder.Skin(limbSides, shortsLeg.OnSide(side), HalfOf(KitPicture.Shorts, side), folds: folds);
            builder.Skin(limbSides, sock.OnSide(side), HalfOf(KitPicture.Socks, side));
            RaiseArm(builder, side);
            builder.Skin(limbSides, sleeve.OnSide(side), HalfOf(KitPicture.Sleeves, side), folds: folds / 2);
            builder.Place = Matrix4x4.Identity;
            builder.SoftenSeams(new Vector3(side * 0.165f, 1.40f, 0), 0.17f, 0.035f);
        }

        builder.NextPart();
        foreach (int side in new[] { -1, 1 })
        {
            builder.Bind = at => BindLeg(at, side);
            builder.Skin(limbSides, leg.OnSide(side));
            RaiseArm(builder, side);
            builder.Skin(limbSides, arm.OnSide(side));
            AddHand(builder, side, limbSides);
            builder.Skin(Math.Max(5, limbSides / 2), thumb.OnSide(side));
            builder.Place = Matrix4x4.Identity;
        }

        builder.NextPart();
        BootMesh.Add(builder, -1, limbSides);
        BootMesh.Add(builder, 1, limbSides);
        return builder.Build("body");
    }

    private static void AddHand(MeshBuilder builder, int side, int limbSides)
    {
        if (limbSides < 8)
        {
            builder.Skin(limbSides, hand.OnSide(side));
            return;
        }
        builder.Skin(limbSides, palm.OnSide(side));
        foreach ((float front, float tip) in fingers)
        {
            // At ease they bend towards the palm.
            float length = 0.80f - tip;
            Ring[] finger =
            [
                new(tip, ShoulderX - 0.026f, front * 0.8f, 0.002f, 0.003f, 0.003f),
                new(tip + 0.006f, ShoulderX - 0.023f, front * 0.82f, 0.0070f, 0.0075f, 0.0075f),
                new(tip + length * 0.4f, ShoulderX - 0.011f, front * 0.92f, 0.0082f, 0.0088f, 0.0088f),
                new(tip + length * 0.75f, ShoulderX - 0.004f, front, 0.0090f, 0.0096f, 0.0096f),
                new(0.812f, ShoulderX - 0.002f, front, 0.0095f, 0.0100f, 0.0100f),
            ];
            builder.Skin(6, finger.OnSide(side));
        }
    }

    private static Vector4 HalfOf(Vector4 area, int side) => area with { X = side > 0 ? 0 : 0.5f, Z = 0.5f };

    private static void RaiseArm(MeshBuilder builder, int side)
    {
        Bone upper = side < 0 ? Bone.LeftUpperArm : Bone.RightUpperArm;
        (Vector3 joint, Quaternion turn) = Skeleton.MeshPose.PlaceOf(upper);
        builder.Place =
            Matrix4x4.CreateTranslation(-joint) * Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(joint);
        builder.Bind = at => BindArm(at, side);
    }

    private static (Bone, Bone, float) BindTrunk(Vector3 at)
    {
        bool isLeft = at.X < 0;
        if (at.Y < 0.96f)
            return (Bone.Hips, isLeft ? Bone.LeftUpperLeg : Bone.RightUpperLeg,
                0.45f * Rise(0.96f, 0.84f, at.Y) * Rise(0, 0.09f, MathF.Abs(at.X)));
        if (at.Y < 1.14f)
            return (Bone.Hips, Bone.Spine, Rise(0.98f, 1.13f, at.Y));
        if (at.Y < 1.33f)
            return (Bone.Spine, Bone.Chest, Rise(1.15f, 1.31f, at.Y));
        float towardsArm = Rise(0.10f, 0.20f, MathF.Abs(at.X)) * Rise(1.33f, 1.42f, at.Y);
        return (Bone.Chest, isLeft ? Bone.LeftUpperArm : Bone.RightUpperArm, towardsArm * 0.45f);
    }

    private static (Bone, Bone, float) BindLeg(Vector3 at, int side)
    {
        (Bone upper, Bone lower, Bone foot) = side < 0
            ? (Bone.LeftUpperLeg, Bone.LeftLowerLeg, Bone.LeftFoot) : (Bone.RightUpperLeg, Bone.RightLowerLeg, Bone.RightFoot);
        if (at.Y > 0.72f)
            return (Bone.Hips, upper, 1 - 0.7f * Rise(0.78f, 0.95f, at.Y));
        if (at.Y > 0.3f)
            return (upper, lower, 1 - Rise(0.445f, 0.56f, at.Y));
        return (lower, foot, 1 - Rise(0.05f, 0.13f, at.Y));
    }

    private static (Bone, Bone, float) BindArm(Vector3 at, int side)
    {
        (Bone upper, Bone lower, Bone hand) = side < 0
            ? (Bone.LeftUpperArm, Bone.LeftLowerArm, Bone.LeftHand) : (Bone.RightUpperArm, Bone.RightLowerArm, Bone.RightHand);
        if (at.Y > 1.34f)
            return (Bone.Chest, upper, 1 - 0.5f * Rise(ShoulderY - 0.05f, ShoulderY + 0.05f, at.Y));
        if (at.Y > 1.0f)
            return (upper, lower, 1 - Rise(1.10f, 1.20f, at.Y));
        return (lower, hand, 1 - Rise(0.87f, 0.92f, at.Y));
    }
}
