using System.Numerics;
using Platform;

namespace Content;

/// <summary>The match ball: an object on the ground with a dark spot, whose first child is the ball itself.</summary>
public static class Ball
{
    public const float Radius = VisualEngine.MatchConst.k_BallRadius;

    private static readonly Mesh mesh = new MeshBuilder().Ball(Vector3.Zero, new Vector3(Radius), 24, 16).Build("ball");
    private static readonly Picture panels = Paint();

    private static readonly Picture blot = new DrawnPicture(64, 64, static painter =>
    {
        for (int i = 0; i < 2; i++)
            painter.Oval(new Rect(0, 0, 64, 64), Fill.Glow(Colour.Black.WithAlpha(0.66f), Colour.Clear, new(0.5f), new(0.5f)));
    });

    public static SceneObject Make()
    {
        var ground = new SceneObject("Ball");
        SceneObject ball = ground.AddChild(new SceneObject("Sphere") { LocalPosition = new Vector3(0, Radius, 0) });
        SceneObject spot = ground.AddChild(new SceneObject("Spot") { LocalPosition = new Vector3(0, 0.015f, 0) });
        spot.LocalEulerDegrees = new Vector3(90, 0, 0);
        // The sun's shadow of a flying ball would be a second spot, in the wrong place.
        MeshModel model = ball.Add(new MeshModel(mesh, MakeMaterial()) { CastsShadow = false });
        ground.Add(new BallPresence(model, spot.Add(new PlateModel(Vector2.One, blot))));
        return ground;
    }

    internal static Material MakeMaterial() => new Material("Ball").Set("_BaseMap", panels);

    /// <summary>
    /// Twelve pentagons and twenty hexagons. Only every other pentagon is coloured, so that it stays white from afar and its
    /// spin is still seen.
    /// </summary>
    private static PixelPicture Paint()
    {
        const int Width = 512, Height = 256;
        const float Golden = 1.618034f, PentagonLead = 0.974f;
        Vector3[] pentagons = [.. Around(1, Golden)];
        Vector3[] middles =
        [
            .. pentagons.Select(static middle => middle * PentagonLead),
            .. Around(Golden, 1 / Golden),
            .. Enumerable.Range(0, 8)
            .Select(static i => Vector3.Normalize(new Vector3(i & 1, i >> 1 & 1, i >> 2) - new Vector3(0.5f))),
        ];
        Colour white = Colour.White, navy = Colour.Hex("#14213D"), coral = Colour.Hex("#FF4F3A"), seam = Colour.Hex("#B4BCCB");
        byte[] pixels = new byte[Width * Height * 4];
        for (int i = 0; i < Width * Height; i++)
        {
            (float sin, float cos) = MathF.SinCos((0.5f - (i / Width + 0.5f) / Height) * MathF.PI);
            float angle = (i % Width + 0.5f) / Width * MathF.Tau;
            (int panel, float lead) = Nearest(middles, new Vector3(MathF.Sin(angle) * -cos, sin, MathF.Cos(angle) * cos));
            Colour dye = panel switch { 0 or 4 or 9 or 11 => navy, 2 or 7 or 10 => coral, _ => white };
            (pixels[i * 4], pixels[i * 4 + 1], pixels[i * 4 + 2], pixels[i * 4 + 3]) =
                Colour.Lerp(seam, dye, Shaping.Rise(0.002f, 0.012f, lead)).ToBytes();
        }
        return new PixelPicture(Width, Height, pixels);

        static IEnumerable<Vector3> Around(float first, float second) =>
            from a in new[] { -first, first }
            from b in new[] { -second, second }
            from way in new[] { new Vector3(0, a, b), new Vector3(a, b, 0), new Vector3(b, 0, a) }
            select Vector3.Normalize(way);
    }

    /// <summary>The panel that a direction lies in, and by how much it is nearer than the next.</summary>
    private static (int Panel, float Lead) Nearest(Vector3[] middles, Vector3 way)
    {
        (int panel, float nearest, float second) = (0, -1, -1);
        for (int i = 0; i < middles.Length; i++)
        {
            float nearness = Vector3.Dot(middles[i], way);
            if (nearness > nearest)
                (panel, nearest, second) = (i, nearness, nearest);
            else if (nearness > second)
                second = nearness;
        }
        return (panel, nearest - second);
    }
}
