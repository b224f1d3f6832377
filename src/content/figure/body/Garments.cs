/*
 * Gives each garment as a function of a place that is negative inside the cloth and positive
 * outside, from which Body's pieces take their form. Blend melts shapes together, Within cuts one
 * by another, and the last number of each is how soft the join is. Shirts are made in Top from
 * Trunk and a sleeve, shorts and trousers in Seat from two legs and the hips. Seat measures
 * against Trunk, so a change to the trunk also moves the waist of shorts and trousers. BindTop
 * then decides which bones carry the shirt.
 */
using System.Numerics;
using Platform;
using static Content.Forms;
using static Content.Shaping;
using static Content.Limbs;

namespace Content;

/// <summary>Clothes as they lie on the body and hang from it, in the pose in which meshes are bound.</summary>
internal static class Garments
{
    /// <summary>
    /// Heights in the binding pose; SleeveHem is measured along the hanging arm, after ByArm.
    /// </summary>
    public const float ShirtHem = 0.935f, SleeveHem = 1.245f, ShortsHem = 0.635f, SockTop = 0.448f;

    /// <summary>Chest, back and sloping shoulders, and the cloth that falls from them to the hips.</summary>
    public static float Trunk(Vector3 at)
    {
        // Folds both halves onto one side, so each pair of shapes is written once and comes out
        // symmetrical.
        Vector3 right = Right(at);
        float chest = Egg(at, new(0, 1.335f, -0.006f), new(0.158f, 0.170f, 0.104f));
        chest = Blend(chest, Egg(right, new(0.055f, 1.375f, 0.036f), new(0.118f, 0.078f, 0.060f)), 0.03f);
        chest = Blend(chest, Egg(right, new(0.055f, 1.385f, -0.046f), new(0.104f, 0.104f, 0.060f)), 0.03f);
        chest = Blend(chest, Egg(at, new(0, 1.485f, -0.022f), new(0.084f, 0.066f, 0.074f)), 0.02f);
        chest = Blend(chest, Limb(right, new(0.04f, 1.492f, -0.026f), 0.040f, new(0.165f, 1.440f, -0.012f), 0.043f), 0.03f);
        // The cloth's half width is 0.171 at the hips, where hips is 1 and ribs 0, and 0.160 from
        // 1.30 up, where it is the other way round.
        float hips = Rise(1.13f, 0.92f, at.Y), ribs = Rise(1.10f, 1.30f, at.Y);
        float fall = Column(
            at.X, at.Z - 0.004f + 0.012f * hips, 0.151f + 0.020f * hips + 0.009f * ribs,
            0.108f + 0.013f * hips, 0.35f + 0.3f * hips);
        return Blend(chest, Within(fall, at.Y - 1.37f, 0.09f), 0.025f);
    }

    /// <summary>
    /// Top cuts this shape out and Collar follows its surface, so that hole and band move together.
    /// </summary>
    public static float NeckHole(Vector3 at) => Limb(at, new(0, 1.60f, -0.018f), 0.064f, new(0, 1.532f, 0.004f), 0.069f);

    public static float Shirt(Vector3 at) => Top(at, ShortSleeve(ByArm(at)));

    public static float LongShirt(Vector3 at) => Top(at, LongSleeve(ByArm(at)));

    /// <summary>A band along the line where the neck's hole meets the shirt.</summary>
    public static float Collar(Vector3 at) => new Vector2((Trunk(at) + 0.002f) * 1.5f, NeckHole(at) - 0.002f).Length() - 0.0082f;

    public static float Shorts(Vector3 at)
    {
        Vector3 right = Right(at);
        float around = MathF.Atan2(at.Z, right.X - 0.1f), loose = Rise(0.88f, 0.64f, at.Y);
        // The sign of x shifts the wave, so the two legs don't crease as mirror images. Folds
        // begin at 0.88 and reach 0.0036 at 0.64.
        float folds = 0.0036f * loose * MathF.Sin(around * 5 + at.Y * 13 + MathF.Sin(around * 3) + MathF.Sign(at.X));
        float legs = Limb(right, new(0.086f, 0.90f, 0), 0.090f, new(0.103f, 0.60f, 0.008f), 0.087f) + folds;
        // The hem rises outwards: 0.635 at x = 0.1 and 0.645 at x = 0.2.
        return Within(Seat(at, legs), ShortsHem + 0.10f * (right.X - 0.1f) - at.Y, 0.005f);
    }

    public static float Trousers(Vector3 at)
    {
        Vector3 right = Right(at);
        // Both limbs have the same point and radius at the knee, so a plain minimum joins them
        // without a step.
        float legs = MathF.Min(
            Limb(right, new(0.086f, 0.90f, 0), 0.088f, new(0.094f, 0.50f, 0), 0.066f),
            Limb(right, new(0.094f, 0.50f, 0), 0.066f, new(0.092f, 0.06f, -0.004f), 0.052f));
        return Within(Seat(at, legs + 0.002f * MathF.Sin(at.Y * 48 + at.Z * 40) * Rise(0.7f, 0.4f, at.Y)), 0.075f - at.Y, 0.006f);
    }

    /// <summary>Over a shin pad, and turned down below the knee.</summary>
    public static float Sock(Vector3 at)
    {
        float sock = Blend(Leg(at), Egg(at, new(LegX, 0.28f, 0.016f), new(0.040f, 0.115f, 0.034f)), 0.012f);
        // Adds 0.003 over the leg and 0.0025 more above the turn-down at 0.40. Below 0.08 the sum
        // is -0.003, which draws the sock in under the boot. The ankle's ball is blended in
        // afterwards and keeps its size.
        sock -= 0.003f + 0.0025f * Rise(0.395f, 0.405f, at.Y) - 0.006f * Rise(0.11f, 0.08f, at.Y);
        return Within(Blend(sock, Vector3.Distance(at, new(LegX, 0.085f, -0.006f)) - 0.031f, 0.01f), at.Y - SockTop, 0.004f);
    }

    /// <summary>Padded all round the hanging hand, with a cuff.</summary>
    public static float Glove(Vector3 at)
    {
        // The cuff reaches from 0.885 to 0.945 and overlaps the hand, which is grown by 0.0075.
        float cuff = Within(Column(at.X - ArmX, at.Z + 0.008f, 0.034f, 0.037f), MathF.Abs(at.Y - 0.915f) - 0.03f, 0.008f);
        return Blend(Hand(at) - 0.0075f, cuff, 0.008f);
    }

    /// <summary>A player in his kit, as far as he shades himself.</summary>
    public static float Dressed(Vector3 at) => at.Y switch
    {
        > 1.05f => MathF.Min(MathF.Min(Shirt(at), Arm(ByArm(at))), at.Y > 1.42f ? HeadForm.Plain(at) : 1),
        > 0.55f => MathF.Min(MathF.Min(Shirt(at), Shorts(at)), MathF.Min(Leg(Right(at)), ArmAndHand(ByArm(at)))),
        _ => MathF.Min(MathF.Min(Leg(Right(at)), Sock(Right(at))), Shoe(Right(at))),
    };

    public static (Bone, Bone, float) BindTop(Vector3 at)
    {
        Vector3 byArm = ByArm(at);
        // Compares the distances to trunk and sleeve: equal ones give a half share, and 0.06 in
        // the sleeve's favour leaves the cloth to the arm. The long sleeve serves for short shirts
        // too, so both kinds bind alike.
        float onSleeve = Rise(-0.06f, 0.06f, Trunk(at) - LongSleeve(byArm));
        (Bone first, Bone second, float share) = onSleeve >= 1 ? BindArm(byArm)
            : at.Y > 1.26f ? (Bone.Chest, Bone.RightUpperArm, onSleeve)
            : at.Y > 1.15f ? (Bone.Spine, Bone.Chest, Rise(1.15f, 1.26f, at.Y))
            : at.Y > 1.02f ? (Bone.Hips, Bone.Spine, Rise(1.02f, 1.15f, at.Y))
            : BindLeg(Right(at));
        // All of the above is worked out for the right side; places on the left swap to the
        // opposite bones.
        return at.X < 0 ? (first.OtherSide(), second.OtherSide(), share) : (first, second, share);
    }

    private static float Top(Vector3 at, float sleeve)
    {
        float around = MathF.Atan2(at.X, at.Z * 1.4f), loose = Rise(1.30f, 1.02f, at.Y);
        float drape = 0.0034f * loose * MathF.Sin(around * 8 + 2.2f * MathF.Sin(around * 2 + 1) + at.Y * 9 * MathF.Sin(around));
        // The hem lies at 0.935 in front and behind and 0.014 higher at the sides. It is cut
        // before the sleeve joins, so it trims the trunk alone.
        float trunk = Within(Trunk(at) + drape, ShirtHem + 0.014f * MathF.Abs(MathF.Sin(around)) - at.Y, 0.006f);
        // The neck is cut last; blending after it could fill the hole again.
        return Within(Blend(trunk, sleeve, 0.028f), -NeckHole(at), 0.006f);
    }

    /// <summary>
    /// Both sleeves start from this form, so short and long shirts sit alike on the shoulder.
    /// </summary>
    private static float Shoulder(Vector3 byArm) => Blend(
        Egg(byArm, new(ArmX - 0.004f, 1.402f, -0.009f), new(0.052f, 0.062f, 0.060f)),
        Limb(byArm, new(ArmX, 1.37f, -0.010f), 0.052f, new(ArmX, 1.22f, -0.010f), 0.058f), 0.012f);

    private static float ShortSleeve(Vector3 byArm) => Within(Shoulder(byArm), SleeveHem - byArm.Y, 0.005f);

    /// <summary>
    /// The limb runs on to 0.90 and is cut at 0.915, which leaves a flat cuff instead of a rounded
    /// end.
    /// </summary>
    private static float LongSleeve(Vector3 byArm) => Within(
        Blend(Shoulder(byArm), Limb(byArm, new(ArmX, 1.13f, -0.01f), 0.057f, new(ArmX, 0.90f, -0.008f), 0.040f), 0.02f),
        0.915f - byArm.Y, 0.005f);

    /// <summary>Joins two legs of cloth to the hips; above the shirt's hem it keeps inside the shirt.</summary>
    private static float Seat(Vector3 at, float legs)
    {
        float seat = Blend(legs, Egg(at, new(0, 0.895f, 0.002f), new(0.15f, 0.125f, 0.092f)), 0.025f);
        seat = Blend(seat, Egg(Right(at), new(0.066f, 0.895f, -0.036f), new(0.080f, 0.090f, 0.076f)), 0.025f);
        // Opens a slot 0.022 wide between the legs below 0.785, where the blends would otherwise
        // web them together.
        seat = Within(seat, MathF.Min(0.011f - MathF.Abs(at.X), 0.785f - at.Y), 0.012f);
        // From 0.96 up the waist stays 0.016 inside the trunk, more than the shirt's drape of
        // 0.0034 can take back. Further down the limit loosens by up to 0.2, so the legs aren't
        // trimmed, and at 1.02 the garment ends.
        return Within(seat,
            MathF.Max(Trunk(at) + 0.016f * Rise(0.88f, 0.96f, at.Y) - Rise(0.92f, 0.6f, at.Y) * 0.2f, at.Y - 1.02f), 0.01f);
    }
}
