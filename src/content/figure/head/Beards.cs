using System.Numerics;
using static Content.Forms;
using static Content.Shaping;
using static Content.HeadForm;

namespace Content;

/// <summary>The body of a beard. Its soft edge, and stubble, are painted on the face beneath it.</summary>
internal static class Beards
{
    private static readonly Dictionary<BeardStyle, Sculpture> all = new()
    {
        [BeardStyle.Moustache] = Make("moustache", static at => Haircuts.Layer(Face(at), OnLip(at), 0.0065f, 0.003f), 240, 0),
        [BeardStyle.Goatee] =
            Make("goatee", static at => Haircuts.Layer(Face(at), MathF.Max(OnLip(at), OnChin(at)), 0.006f, 0.004f), 600, 0),
        [BeardStyle.Full] = Make("full beard", static at => Haircuts.Layer(Face(at), OnJaw(at), Fullness(at), 0.008f), 1000, 0),
        [BeardStyle.Long] = Make("long beard", Long, 1100, 50),
    };

    public static IEnumerable<Sculpture> All => all.Values;

    public static Sculpture? Of(BeardStyle style) => all.GetValueOrDefault(style);

    private static Sculpture Make(string name, Form form, int near, int far)
    {
        Piece beard = Haircuts.Grown(form, static _ => 1, static at => new(at.X, at.Y - 1.76f), 0.7f, near, near / 3, far);
        return new Sculpture(name, [[beard with { Cell = 0.0026f, To = new(0.1f, 1.72f, 0.13f), FarGrowth = 0.004f }]])
        {
            Shapes = FaceShapes.All
        };
    }

    private static float Long(Vector3 at) => Blend(
        Haircuts.Layer(Face(at), OnJaw(at), Fullness(at), 0.008f),
        Egg(at, new(0, 1.562f, 0.062f), new(0.050f, 0.038f, 0.032f)), 0.014f);

    private static float Fullness(Vector3 at) => 0.0035f + 0.0035f * Rise(1.66f, 1.60f, at.Y);

    private static float OnLip(Vector3 at) =>
        MathF.Min(0.0055f - MathF.Abs(at.Y - Mouth - 0.016f + at.X * at.X * 8) - at.X * at.X * 3, at.Z - 0.05f);

    private static float OnChin(Vector3 at) =>
        MathF.Min(MathF.Min(0.036f - MathF.Abs(at.X), Mouth - at.Y), MathF.Min(OffMouth(at), at.Z - 0.05f));

    private static float OnJaw(Vector3 at)
    {
        float cheekLine = 1.627f + 0.022f * Rise(0.03f, 0.08f, MathF.Abs(at.X)) + 0.05f * Rise(0.048f, 0.026f, at.Z);
        float beforeEar = at.Z - 0.014f - 0.03f * Rise(1.61f, 1.57f, at.Y);
        return MathF.Min(MathF.Min((cheekLine - at.Y) * 0.8f, beforeEar), OffMouth(at));
    }

    private static float OffMouth(Vector3 at) => Column(at.X, at.Y - Mouth + 0.001f, 0.034f, 0.0135f) - 0.001f;
}
