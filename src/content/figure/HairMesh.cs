/*
 * Builds the hair and beard of a head as one mesh and keeps it for the next person with the same
 * style, beard and detail. Make looks in the shared table and calls Build on a miss; Build lays a
 * Cap for the styles other than bald, adds the parts that hang or stand up, then a beard. Cap and
 * Beard take their points from HeadShape, so a change to the head's form moves them with it, while
 * the other parts hold positions of their own that must be kept in step by hand.
 */
using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>Hair and full beards as a layer over the head, from a hairline up or from a jaw line down.</summary>
public static class HairMesh
{
    private static readonly Dictionary<(HairStyle, BeardStyle, bool), Mesh> made = [];

    public static Mesh Make(HairStyle style, BeardStyle beard, bool isNear)
    {
        // Building happens inside the lock, so two threads that ask for the same key can't both
        // build it. Callers share the returned mesh, and a change to it would show on everyone who
        // wears it.
        lock (made)
        {
            if (made.TryGetValue((style, beard, isNear), out Mesh? known))
                return known;
            return made[(style, beard, isNear)] = Build(style, beard, isNear);
        }
    }

    private static Mesh Build(HairStyle style, BeardStyle beard, bool isNear)
    {
        var builder = new MeshBuilder { Bind = static at => (Bone.Neck, Bone.Head, Loft.Rise(1.48f, 1.56f, at.Y)) };
        (int around, int up) = isNear ? (36, 12) : (12, 5);
        switch (style)
        {
            case HairStyle.Bald:
                break;
            case HairStyle.Shaved:
                Cap(builder, around, up, 0.0035f, 0);
                break;
            case HairStyle.Cropped:
                Cap(builder, around, up, 0.009f, 0.001f);
                break;
            case HairStyle.Short:
                Cap(builder, around, up, 0.016f, 0.003f);
                break;
            case HairStyle.Afro:
                Cap(builder, around, up, 0.046f, 0.004f);
                break;
            case HairStyle.Mohican:
                Cap(builder, around, up, 0.0035f, 0);
                Comb(builder, isNear);
                break;
            case HairStyle.Long:
                Cap(builder, around, up, 0.020f, 0.004f);
                Fall(builder, isNear, 0.19f);
                break;
            case HairStyle.Ponytail:
                Cap(builder, around, up, 0.012f, 0.002f);
                Tail(builder, isNear);
                break;
            case HairStyle.Dreadlocks:
                Cap(builder, around, up, 0.019f, 0.009f);
                Locks(builder, isNear);
                break;
            // Takes Normal and any value outside the enum.
            default:
                Cap(builder, around, up, 0.021f, 0.006f, quiff: 0.014f);
                break;
        }
        // Other beards add no geometry here. A bald, clean-shaven person therefore gets a mesh
        // without any surface.
        if (beard is BeardStyle.Full or BeardStyle.Long)
            Beard(builder, isNear, beard == BeardStyle.Long ? 0.034f : 0.010f);
        return builder.Build($"{style} hair, {beard} beard");
    }

    /// <summary>
    /// The share of the head's height at which hair begins: high over the forehead, before the
    /// ears a little lower, low in the neck.
    /// </summary>
    private static float Hairline(float angle)
    {
        // Left and right share one line. Straight ahead it lies at 0.80 - 0.02 = 0.78; at a turn
        // of 0.63 the cosine is -1 and it recedes to 0.82; at 1.38, before the ear, it drops to
        // 0.47; at the back it ends at 0.20.
        float turn = MathF.Abs(angle);
        float temples = 0.80f - 0.02f * MathF.Cos(turn * 5);
        float side = MathF.Abs(turn - 1.38f) < 0.17f ? 0.47f : 0.56f;
        float line = turn < 0.9f ? temples : temples + (side - temples) * Loft.Rise(0.9f, 1.3f, turn);
        return line + (0.20f - line) * Loft.Rise(1.62f, 2.35f, turn);
    }

    private static void Cap(MeshBuilder builder, int around, int up, float thickness, float waves, float quiff = 0)
    {
        builder.Surface(around, up, (u, v) =>
        {
            // The middle of u looks forwards and both ends meet at the back, which hides the seam.
            // The waves below use a whole 9 turns per round, so they close there as well.
            float angle = (0.5f - u) * MathF.Tau;
            float line = Hairline(angle), share = line + (1 - line) * v;
            // Thin at the hairline and full from v = 0.30 on; the constant 0.0015 keeps even the
            // edge clear of the skin.
            float full = thickness * Loft.Rise(-0.05f, 0.30f, v) + 0.0015f;
            full += waves * MathF.Sin(angle * 9 + v * 7) * Loft.Rise(0, 0.4f, v) * 0.5f;
            // The quiff lifts only the front, within 1.3 radians of the middle, and fades out at
            // the hairline and towards the crown.
            full += quiff * Loft.Rise(1.3f, 0, MathF.Abs(angle)) * Loft.Rise(0, 0.35f, v) * Loft.Rise(1.1f, 0.5f, v);
            return HeadShape.At(angle, share, full, features: false);
        }, paint: (u, v) => (Strand(u, v), 1));
    }

    /// <summary>Darker at the roots and in strands, so that hair isn't a helmet.</summary>
    private static Colour Strand(float u, float v)
    {
        // The sines depend on u alone, so strands run from root to tip. The result stays between
        // 0.70 and 1.10.
        float light = 0.80f + 0.20f * v + 0.10f * MathF.Sin(u * 70) * MathF.Sin(u * 31 + 2);
        return new Colour(light, light, light);
    }

    /// <summary>
    /// A closed tube bent over the head: v follows the arc from front to back, u goes round the
    /// section. The clamp on v keeps the ends about 0.006 high instead of letting them shrink
    /// further, against 0.036 in the middle.
    /// </summary>
    private static void Comb(MeshBuilder builder, bool isNear) => builder.Surface(isNear ? 10 : 6, isNear ? 14 : 7, (u, v) =>
    {
        // Over the head from the forehead to the neck.
        float way = -0.35f + v * 2.5f, height = 0.032f * MathF.Sin(Math.Clamp(v, 0.02f, 0.98f) * MathF.PI) + 0.004f;
        var middle = new Vector3(0, 1.700f, 0.0f);
        var up = new Vector3(0, MathF.Cos(way - 0.75f), -MathF.Sin(way - 0.75f));
        (float sin, float cos) = MathF.SinCos(u * MathF.Tau);
        return middle + up * (0.098f + height * cos) + new Vector3(-sin * 0.016f, 0, 0);
    });

    /// <summary>Hair that hangs from the sides and the back of the head to the shoulders.</summary>
    private static void Fall(MeshBuilder builder, bool isNear, float length) =>
        builder.Surface(isNear ? 30 : 10, isNear ? 9 : 4, (u, v) =>
    {
        // Reaches 2.05 radians to either side of the back, which leaves the face open.
        float from = (0.5f - u) * 2, angle = MathF.PI + from * 2.05f;
        (float sin, float cos) = MathF.SinCos(angle);
        // Fuller over the ears, drawn in at the neck, a little uneven at its end.
        float drop = 1 - v, full = 0.012f * MathF.Sin(MathF.Min(drop * 1.6f, 1) * MathF.PI) + 0.004f * MathF.Sin(u * 60);
        // Hangs from 1.731, so a length of 0.19 ends near 1.541 at the back and 0.02 higher at the
        // sides. v = 1 is the top edge here.
        float y = HeadShape.HeightAt(0.70f) - drop * (length - 0.02f * MathF.Abs(from) + 0.006f * MathF.Sin(u * 43));
        return new Vector3(sin * (0.086f + full), y, 0.006f + cos * (0.104f + full - 0.012f * drop));
    }, paint: (u, v) => (Strand(u, v), 1));

    private static void Tail(MeshBuilder builder, bool isNear)
    {
        builder.Ball(new Vector3(0, 1.725f, -0.118f), new Vector3(0.022f), isNear ? 10 : 6, isNear ? 8 : 4);
        builder.Bar([new(0, 1.725f, -0.125f), new(0, 1.700f, -0.155f), new(0, 1.640f, -0.162f), new(0, 1.575f, -0.148f)],
            0.019f, isNear ? 10 : 5);
    }

    private static void Locks(MeshBuilder builder, bool isNear)
    {
        int count = isNear ? 16 : 8;
        for (int i = 0; i < count; i++)
        {
            // Spreads the locks evenly about the back: 16 of them reach 1.73 radians to either
            // side, 8 reach 1.62.
            float angle = MathF.PI + (i - (count - 1) / 2f) / count * 3.7f;
            (float sin, float cos) = MathF.SinCos(angle);
            // Lengths vary from 0.105 to 0.155 by index, not by chance, so a rebuilt mesh looks
            // the same.
            float drop = 0.13f + 0.025f * MathF.Sin(i * 2.4f);
            var top = new Vector3(sin * 0.080f, 1.735f, cos * 0.100f);
            builder.Bar(
            [
                top, top + new Vector3(sin * 0.014f, -drop * 0.4f, cos * 0.014f),
                top + new Vector3(sin * 0.010f, -drop, cos * 0.008f)
            ], 0.0105f, isNear ? 7 : 4);
        }
    }

    private static void Beard(MeshBuilder builder, bool isNear, float length) =>
        builder.Surface(isNear ? 26 : 10, isNear ? 9 : 4, (u, v) =>
    {
        float angle = (0.5f - u) * 2.9f, turn = MathF.Abs(angle);
        // Below the lips in front, up to the ears at the sides.
        float top = 0.165f + 0.29f * Loft.Rise(0.35f, 1.35f, turn), share = top * v;
        // Only 0.004 thick at the upper edge, full from v = 0.25 down, and thinned out towards the
        // ears.
        float full = (0.003f + length * Loft.Rise(1, 0.25f, v)) * Loft.Rise(1.5f, 0.9f, turn) + 0.001f;
        Vector3 at = HeadShape.At(angle, share, full);
        // Pulls the lower edge down most under the chin; the angle stays within 1.45, where the
        // cosine is positive, so no point is lifted.
        at.Y -= length * (1 - v) * MathF.Cos(angle);
        return at;
    }, paint: (u, v) => (Strand(u, 1 - v), 1));
}
