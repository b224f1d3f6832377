using System.Numerics;
using static Content.Forms;
using static Content.Shaping;

namespace Content;

/// <summary>The ways in which heads differ. Each moves places, not corners, so hair and beards follow the skin.</summary>
internal static class FaceShapes
{
    /// <summary>Those that a preset names, at their full weight.</summary>
    public static readonly (string Name, Func<Vector3, Vector3> Move)[] OfPresets =
    [
        ("SquareJaw", static at => Aside(at, 0.006f) * Bump(at.Y - 1.605f, 0.045f) * Front(at)),
        ("NarrowJaw", static at => Aside(at, -0.005f) * Bump(at.Y - 1.605f, 0.045f) * Front(at)),
        ("StrongChin", static at => Vector3.UnitZ * 0.008f * Near(at, new(0, 1.58f, 0.085f), 0.04f)),
        ("SoftChin", static at => Vector3.UnitZ * -0.006f * Near(at, new(0, 1.58f, 0.085f), 0.04f)),
        ("LongNose", static at => new Vector3(0, -0.002f, 0.007f) * Near(at, new(0, 1.645f, 0.113f), 0.028f)),
        ("FlatNose", static at => new Vector3(at.X * 0.3f, 0, -0.005f) * Near(at, new(0, 1.645f, 0.108f), 0.034f)),
        ("ArchedNose", static at => Vector3.UnitZ * 0.006f * Near(at, new(0, 1.674f, 0.099f), 0.022f)),
        ("HighCheeks",
            static at => (Aside(at, 0.004f) + Vector3.UnitZ * 0.003f) * Near(Right(at), new(0.058f, 1.662f, 0.066f), 0.036f)),
        ("HollowCheeks", static at => Aside(at, -0.005f) * Near(Right(at), new(0.060f, 1.630f, 0.055f), 0.036f)),
        ("HeavyBrow", static at => Vector3.UnitZ * 0.005f * Bump(at.Y - 1.713f, 0.02f) * Front(at)),
        ("HighCrown", static at => Vector3.UnitY * 0.008f * Rise(1.72f, 1.80f, at.Y)),
    ];

    /// <summary>After those come the two that the card decides: wider cheeks and a longer chin, by a centimetre.</summary>
    public static readonly Func<Vector3, Vector3>[] All =
    [
        .. OfPresets.Select(static shape => shape.Move),
        static at => Aside(at, 0.01f) * Rise(1.56f, 1.63f, at.Y),
        static at => Vector3.UnitY * -0.01f * Rise(1.60f, 1.575f, at.Y) * Rise(0.045f, 0.07f, at.Z) * Rise(1.49f, 1.52f, at.Y),
    ];

    private static Vector3 Aside(Vector3 at, float metres) =>
        new(MathF.Sign(at.X) * metres * Rise(0.015f, 0.075f, MathF.Abs(at.X)), 0, 0);

    private static float Front(Vector3 at) => Rise(-0.04f, 0.02f, at.Z);

    private static float Near(Vector3 at, Vector3 middle, float reach) => Bump(Vector3.Distance(at, middle), reach);
}
