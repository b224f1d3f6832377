using System.Numerics;
using Platform;
using static Content.Forms;
using static Content.Shaping;
using static Content.HeadForm;

namespace Content;

/// <summary>Each way to wear hair, with the outline that it has on a card.</summary>
internal static class Haircuts
{
    private static readonly Hairline close = Hairline.Short(1.757f), fringed = Hairline.Short(1.753f), combedBack =
        Hairline.Short(1.768f);

    private static readonly Hairline parted =
        new((0, 1.772f), (0.45f, 1.748f), (0.9f, 1.712f), (1.3f, 1.65f), (1.7f, 1.55f), (2.2f, 1.51f), (MathF.PI, 1.50f));

    private static readonly Hairline hanging =
        new((0, 1.760f), (0.5f, 1.748f), (0.95f, 1.715f), (1.2f, 1.65f), (1.4f, 1.56f), (2.0f, 1.535f), (MathF.PI, 1.53f));

    private static readonly Dictionary<HairStyle, Sculpture> all = new()
    {
        [HairStyle.Shaved] = Make("shaved", at => Layer(at, close.Inside(at), 0.003f),
            at => 0.62f * Edge(close, at), FromCrown, 0, 700),
        [HairStyle.Cropped] = Make("cropped", Cropped, at => Edge(close, at) * Faded(at), FromCrown, 0.3f, 900),
        [HairStyle.Short] = Make("short", Short, at => Edge(fringed, at) * Faded(at), FromCrown, 1, 1500),
        [HairStyle.Normal] = Make("parted", Parted, static at => Rise(-0.001f, 0.006f, SweptInside(at)), FromParting, 1, 1600),
        [HairStyle.Mohican] = Make("mohican", Mohican, MohicanCover, FromBrow, 0.8f, 1400),
        [HairStyle.Afro] = Make("afro", Afro, at => MathF.Max(Edge(close, at), Rise(0.002f, 0.006f, Plain(at))),
            FromCrown, 0, 2000),
        [HairStyle.Ponytail] =
            Make("bun", Bun, at => Edge(combedBack, at), static at => new(at.X, at.Y - 1.80f - at.Z * 0.1f), 1, 1400),
        [HairStyle.Long] = Make("long", Long, static _ => 1, FromCrown, 1, 1800),
        [HairStyle.Dreadlocks] = Make("locks", Locks, static _ => 1, FromCrown, 0, 3000),
    };

    /// <summary>What is left to a man who went bald by himself: from ear to ear round the back of the head.</summary>
    public static Sculpture Wreath { get; } = Make("wreath", static at => Layer(at, InWreath(at), 0.009f),
        static at => Rise(-0.002f, 0.008f, InWreath(at)), FromCrown, 0, 700);

    public static IEnumerable<Sculpture> All => [.. all.Values, Wreath];

    public static Sculpture? Of(HairStyle style) => all.GetValueOrDefault(style);

    /// <summary>Hair of a thickness on a form. Beyond its edge it dives under the skin, and soon ends.</summary>
    public static float Layer(float skin, float inside, float thickness, float slope) => MathF.Max(
        skin - float.Lerp(-0.004f, thickness, Rise(-0.007f, slope, inside)), -inside - 0.012f);

    /// <param name="cover">How much of the skin it hides.</param>
    /// <param name="fromWhorl">A place as seen along the axis from which the strands spread.</param>
    public static Piece Grown(Form form, Func<Vector3, float> cover, Func<Vector3, Vector2> fromWhorl,
        float strands, params int[] triangles) =>
        new(form, new(-0.15f, 1.40f, -0.17f), new(0.15f, 1.90f, 0.15f), 0.004f, triangles)
        {
            Bind = BindHair, Surroundings = form, ShadeReach = 0.016f, FarGrowth = 0.008f,
            Paint = (at, light) => (fromWhorl(at), new Colour(light, Rise(0, 0.022f, Face(at)), strands, cover(at))),
        };

    private static Sculpture Make(
        string name, Form form, Func<Vector3, float> cover, Func<Vector3, Vector2> fromWhorl, float strands, int triangles) =>
        new($"{name} hair", [[Grown(form, cover, fromWhorl, strands, triangles, triangles / 3, 90)]]) { Shapes = FaceShapes.All };

    private static float Layer(Vector3 at, float inside, float thickness) =>
        Layer(Plain(at), inside, thickness, 0.003f + thickness * 0.6f);

    private static float Edge(Hairline line, Vector3 at) => Rise(-0.001f, 0.007f, line.Inside(at));

    /// <summary>Clipped thin above the ears and in the neck.</summary>
    private static float Faded(Vector3 at) => 0.62f + 0.38f * Rise(1.67f, 1.74f, at.Y - MathF.Min(at.Z, 0) * 0.4f);

    private static float InWreath(Vector3 at) => MathF.Min(close.Inside(at), (1.757f - at.Y - MathF.Max(at.Z, 0) * 0.3f) * 0.8f);

    private static float OnTop(Vector3 at) => Rise(1.70f, 1.80f, at.Y);

    private static Vector2 FromCrown(Vector3 at) => new(at.X, at.Z + 0.035f * OnTop(at));

    private static Vector2 FromBrow(Vector3 at) => new(at.X, at.Y - 1.62f);

    private static Vector2 FromParting(Vector3 at) => new(at.Z - 0.02f - at.X * 0.6f, at.Y - 1.66f);

    /// <summary>Ridges that run along the strands, from 0 in a groove to 1.</summary>
    private static float Tufts(Vector2 fromWhorl, float count)
    {
        float angle = MathF.Atan2(fromWhorl.X, fromWhorl.Y);
        return float.Lerp(0.6f, MathF.Abs(MathF.Sin(angle * count + MathF.Sin(angle * 5))),
            Rise(0.01f, 0.05f, fromWhorl.Length()));
    }

    private static float Cropped(Vector3 at) => Layer(at, close.Inside(at), 0.0035f + 0.006f * OnTop(at));

    private static float Short(Vector3 at)
    {
        float tufts = Tufts(FromCrown(at), 11);
        return Layer(at, fringed.Inside(at) + 0.005f * (tufts - 0.6f) * Rise(0.04f, 0.08f, at.Z),
            0.005f + (0.015f + 0.005f * tufts) * OnTop(at));
    }

    /// <summary>The fringe falls from a parting on his left over the right brow.</summary>
    private static float SweptInside(Vector3 at) => close.Inside(at) + Rise(0.03f, 0.07f, at.Z) * (0.004f + at.X * 0.24f);

    private static float Parted(Vector3 at)
    {
        float parting = Bump(at.X + 0.044f, 0.011f) * Rise(-0.06f, 0, at.Z), quiff =
            Rise(-0.06f, 0.06f, at.Z) * Rise(-0.06f, -0.02f, at.X);
        return Layer(at, SweptInside(at),
            0.008f + (0.016f + 0.011f * quiff + 0.005f * Tufts(FromParting(at), 9) - 0.008f * parting) * OnTop(at));
    }

    private static float Crest(Vector3 at) => Rise(0.044f, 0.012f, MathF.Abs(at.X)) * Rise(-0.004f, 0.04f, close.Inside(at));

    private static float Mohican(Vector3 at)
    {
        float height = 0.016f + 0.036f * Rise(1.66f, 1.82f, at.Y) + 0.004f * MathF.Sin(MathF.Atan2(at.Z, at.Y - 1.7f) * 13);
        return Layer(at, close.Inside(at), 0.003f) - height * Crest(at);
    }

    private static float MohicanCover(Vector3 at) => Edge(close, at) * (0.4f + 0.6f * Rise(0.043f, 0.034f, MathF.Abs(at.X)));

    private static float Afro(Vector3 at)
    {
        Vector3 waves = Vector3.Sin(at * 190 + Vector3.Sin(new Vector3(at.Y, at.Z, at.X) * 110) * 1.4f);
        float ball = Egg(at, new(0, 1.755f, -0.018f), new(0.122f, 0.116f, 0.128f)) + 0.0016f * (waves.X + waves.Y + waves.Z);
        float inside = close.Inside(at);
        return Blend(Within(ball, 0.002f - inside - MathF.Max(0, Skull(at)) * 0.35f, 0.022f), Layer(at, inside, 0.004f), 0.008f);
    }

    private static float Bun(Vector3 at)
    {
        float hair = Layer(at, combedBack.Inside(at), 0.006f + (0.008f + 0.003f * Tufts(FromBrow(at), 14)) * OnTop(at));
        return Blend(hair, Egg(at, new(0, 1.818f, -0.056f), new(0.033f, 0.030f, 0.034f)), 0.008f);
    }

    /// <summary>The skull as hair sees it that falls straight from its widest place.</summary>
    private static float Fall(Vector3 at) =>
        Skull(at with { Y = MathF.Max(at.Y, 1.705f), Z = at.Z - 0.016f * Rise(1.70f, 1.54f, at.Y) });

    private static float Long(Vector3 at)
    {
        float tufts = Tufts(FromCrown(at), 10), parting = Bump(at.X, 0.012f) * Rise(-0.05f, 0, at.Z);
        float inside = parted.Inside(at) + 0.014f * tufts * Rise(1.66f, 1.58f, at.Y);
        float hair = Fall(at) - 0.004f - 0.005f * tufts - 0.012f * Rise(0, 0.05f, inside) - 0.007f * OnTop(at) + 0.008f * parting;
        return Within(hair, -inside, 0.016f);
    }

    private static float Locks(Vector3 at)
    {
        const float Count = 26;
        Vector2 fromCrown = FromCrown(at);
        float turn = MathF.Atan2(fromCrown.X, fromCrown.Y) / MathF.Tau * Count, number = MathF.Round(turn);
        float beside = (turn - number) / Count * MathF.Tau * fromCrown.Length(), inside = hanging.Inside(at), skull = Fall(at);
        float one = new Vector2(skull - 0.012f - 0.005f * OnTop(at), beside)
            .Length() - 0.0115f - 0.0009f * MathF.Sin(at.Y * 210 + number * 2);
        float end = (0.012f + 0.012f * MathF.Sin(number * 2.4f)) * Rise(1.68f, 1.6f, at.Y);
        return Blend(Within(one, -inside - end, 0.012f), Within(skull - 0.010f, 0.003f - inside, 0.006f), 0.003f);
    }
}
