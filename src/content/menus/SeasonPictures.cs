using System.Numerics;
using Platform;

namespace Content;

/// <summary>The pictures of the long game: the two passes and their skies, the podium, the target goal, the team mates.</summary>
public static class SeasonPictures
{
    private const float Size = 400;
    private const float SkyWidth = 1792, SkyHeight = 984;

    /// <summary>By the type of the season: the glow behind the hills, and the hills.</summary>
    private static readonly (string Glow, string Hills)[] skies =
        [("#E8935E", "#3B2A4E"), ("#5AB0FF", "#1E3A66"), ("#3DDC97", "#17484A"), ("#FFC857", "#4A3626"), ("#F0609B", "#43255A")];

    private static readonly Shape ticket = new(
        "M20 100 L380 100 L380 172 Q352 172 352 200 Q352 228 380 228 L380 300 L20 300 L20 228 Q48 228 48 200 Q48 172 20 172 Z");

    private static readonly Shape shirt = new(
        "M-22 0 Q0 10 22 0 L58 12 Q76 20 84 66 L58 74 L54 54 L54 150 L-54 150 L-54 54 L-58 74 L-84 66 Q-76 20 -58 12 Z");

    public static void Register()
    {
        Add("SeasonPassFree", static painter => PaintPass(painter, Colour.Hex("#5FE0E0"), Colour.Hex("#0B6577"), Colour.White));
        Add("SeasonPassGold",
            static painter => PaintPass(painter, Colour.Hex("#FFEBA0"), Colour.Hex("#D38E1A"), Colour.Hex("#4A2E04")));
        Add("Podium", PaintPodium);
        Add("TargetGoal", PaintTargetGoal);
        Add("TeamMates", PaintTeamMates);
        foreach ((int type, (string glow, string hills)) in skies.Index())
        {
            var sky =
                new DrawnPicture(SkyWidth, SkyHeight, painter => PaintSky(painter, Colour.Hex(glow), Colour.Hex(hills), type));
            Resources.Register<Picture>($"SeasonPassBackgrounds[Background_{type}]", () => sky);
        }
    }

    private static void Add(string name, Action<Painter> paint) => MenuPictures.Add(name, Size, Size, paint);

    private static void PaintPass(Painter painter, Colour light, Colour dark, Colour ink)
    {
        painter.Save();
        painter.Transform(Matrix3x2.CreateRotation(-0.16f, new Vector2(Size / 2)));
        painter.Draw(ticket, Fill.Slant(light, dark));
        painter.Frame(new Rect(64, 118, 206, 164), ink.WithAlpha(0.55f), 4, 6);
        painter.Frame(new Rect(64, 164, 30, 72), ink.WithAlpha(0.55f), 4);
        painter.Frame(new Rect(240, 164, 30, 72), ink.WithAlpha(0.55f), 4);
        painter.Arc(new Rect(113, 146, 108, 108), 0, 360, ink.WithAlpha(0.55f), 4);
        HonourPictures.PaintStar(painter, new Vector2(167, 203), 3.4f, ink);
        for (float y = 108; y < 296; y += 16)
            painter.Box(new Rect(286, y, 4, 9), ink.WithAlpha(0.5f));
        for (int bar = 0; bar < 15; bar++)
            painter.Box(new Rect(304, 126 + bar * 10, 36, bar * 7 % 3 * 2 + 2), ink.WithAlpha(0.8f));

        painter.Restore();
    }

    /// <summary>The ground from afar at dusk, along the top of the page; below it stays calm.</summary>
    private static void PaintSky(Painter painter, Colour glow, Colour hills, int seed)
    {
        const float Horizon = 250;
        var sky = new Rect(0, 0, SkyWidth, Horizon);
        painter.Box(new Rect(0, 0, SkyWidth, SkyHeight), Look.Surface);
        painter.Box(sky, Fill.Down(Look.GroundTop, hills));
        painter.Box(sky, Fill.Glow(glow.WithAlpha(0.75f), glow.WithAlpha(0), new Vector2(0.4f, 1), new Vector2(0.55f, 0.85f)));

        var chance = new Random(seed);
        for (float x = 0; x < SkyWidth; x += 44)
        {
            float height = 22 + chance.Next(50);
            painter.Box(new Rect(x, Horizon - height, 45, height), Colour.Lerp(hills, Look.GroundTop, 0.55f));
            painter.Box(new Rect(x + 8 + chance.Next(24), Horizon - height + 9, 5, 6), glow.WithAlpha(0.7f));
        }

        painter.Draw(new Shape("M480 250 L440 160 Q710 196 980 160 L940 250 Z"), Look.Hollow);
        painter.Stroke(new Shape("M440 160 Q710 196 980 160"), Colour.Lerp(glow, Colour.White, 0.6f), 3);
        foreach (float x in (ReadOnlySpan<float>)[530, 650, 770, 890])
        {
            painter.Line(new Vector2(x, 180), new Vector2(x, 128), Look.Hollow, 4);
            painter.Oval(
                new Rect(x - 40, 88, 80, 80), Fill.Glow(Look.Ink.WithAlpha(0.6f), Look.Ink.WithAlpha(0), new(0.5f), new(0.5f)));
            painter.Box(new Rect(x - 11, 122, 22, 11), Colour.White, 2);
        }

        painter.Box(new Rect(0, Horizon - 1, SkyWidth, 400), Fill.Down(Look.Hollow, Look.Surface));
    }

    private static void PaintPodium(Painter painter)
    {
        (float X, float Top, string Metal)[] steps = [(136, 204, "#FFC857"), (8, 252, "#D5DEEC"), (264, 284, "#D9955C")];
        painter.Oval(new Rect(-10, 364, 420, 36), Colour.Black.WithAlpha(0.4f));
        foreach ((int i, (float x, float top, string metal)) in steps.Index())
        {
            painter.Box(new Rect(x, top, 128, 384 - top), Fill.Down(Look.Line, Look.Surface), 4);
            painter.Box(new Rect(x, top, 128, 12), Colour.Hex(metal), 4);
            HonourPictures.Write(painter, $"{i + 1}", 60, new Vector2(x + 64, (top + 396) / 2), Colour.Hex(metal));
        }
    }

    private static void PaintTargetGoal(Painter painter)
    {
        var mouth = new Rect(16, 80, 368, 170);
        painter.Box(mouth, Look.Hollow.WithAlpha(0.45f));
        for (float x = mouth.X; x < 384; x += 16)
            painter.Line(new Vector2(x, 80), new Vector2(x, 250), Colour.White.WithAlpha(0.2f), 1.5f);
        for (float y = mouth.Y; y < 250; y += 16)
            painter.Line(new Vector2(16, y), new Vector2(384, y), Colour.White.WithAlpha(0.2f), 1.5f);

        painter.Line(new Vector2(0, 252), new Vector2(Size, 252), Colour.White.WithAlpha(0.6f), 3);
        painter.Stroke(new Shape("M16 252 L16 80 L384 80 L384 252"), Colour.White, 9);
        PaintTarget(painter, new Vector2(72, 134), 40, Look.Bad);
        PaintTarget(painter, new Vector2(200, 204), 32, Look.Information);
        PaintTarget(painter, new Vector2(326, 134), 44, Look.Accent);

        for (float t = 0.16f; t < 0.95f; t += 0.08f)
        {
            Vector2 at = Vector2.Lerp(Vector2.Lerp(new(130, 340), new(340, 300), t),
                Vector2.Lerp(new(340, 300), new(326, 134), t), t);
            painter.Oval(new Rect(at - new Vector2(6 - 3 * t), new Vector2(12 - 6 * t)), Look.Accent);
        }

        PaintBall(painter, new Vector2(130, 346), 40);
    }

    private static void PaintTarget(Painter painter, Vector2 centre, float radius, Colour colour)
    {
        for (int ring = 3; ring > 0; ring--)
            painter.Oval(new Rect(centre - new Vector2(radius * ring / 3), new Vector2(radius * ring / 1.5f)),
                ring == 2 ? Look.Ink : colour);
    }

    private static void PaintBall(Painter painter, Vector2 centre, float radius)
    {
        var ball = new Rect(centre - new Vector2(radius), new Vector2(2 * radius));
        painter.Oval(new Rect(centre.X - radius, centre.Y + radius * 0.75f, 2 * radius, radius * 0.5f),
            Colour.Black.WithAlpha(0.4f));
        painter.Oval(ball, Fill.Glow(Colour.White, Colour.Hex("#AEB9CC"), new Vector2(0.38f, 0.3f), new Vector2(0.8f)));
        painter.Save();
        painter.Clip(ball, radius);
        Patch(centre, 0);
        for (int i = 0; i < 5; i++)
        {
            painter.Line(centre, centre + Corner(i) * radius, Look.Line, 2);
            Patch(centre + Corner(i) * radius, 2.5f);
        }

        painter.Restore();

        void Patch(Vector2 at, float turn) => painter.Draw(
            Shape.Lines([.. Enumerable.Range(0, 5).Select(i => at + Corner(i + turn) * radius * 0.36f)], closed: true),
            Look.Surface);

        static Vector2 Corner(float fifths) => new(MathF.Sin(fifths * MathF.Tau / 5), -MathF.Cos(fifths * MathF.Tau / 5));
    }

    /// <summary>Three shirts of three clubs on one line.</summary>
    private static void PaintTeamMates(Painter painter)
    {
        (Vector2 Neck, float Turn, Colour Colour, string Number)[] shirts =
            [
                (new(92, 112), 0.1f, Look.Bad, "7"), (new(308, 112), -0.1f, Look.Information, "9"),
                (new(200, 126), 0, Look.Premium, "10")
            ];
        painter.Stroke(new Shape("M0 100 Q200 156 400 100"), Look.Quiet, 3);
        foreach ((Vector2 neck, float turn, Colour colour, string number) in shirts)
        {
            painter.Save();
            painter.Transform(Matrix3x2.CreateRotation(turn) * Matrix3x2.CreateTranslation(neck));
            painter.Stroke(shirt, Look.Hollow.WithAlpha(0.6f), 5);
            painter.Draw(shirt, Fill.Down(colour, Colour.Lerp(colour, Look.GroundTop, 0.35f)));
            painter.Stroke(new Shape("M-22 1 Q0 13 22 1"), Colour.White, 5);
            HonourPictures.Write(painter, number, 62, new Vector2(-turn * 90, 78), Colour.White);
            painter.Box(new Rect(-44, -8, 7, 26), Colour.Hex("#D9B98C"), 2);
            painter.Box(new Rect(37, -8, 7, 26), Colour.Hex("#D9B98C"), 2);
            painter.Restore();
        }

        PaintBall(painter, new Vector2(200, 352), 32);
    }
}
