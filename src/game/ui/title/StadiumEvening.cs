using System.Globalization;
using System.Text;

namespace Zavo;

/// <summary>
/// A full ground under floodlights, drawn in perspective: every point is given in metres (right of the pitch's middle,
/// above the grass, away from the near goal line) and seen from a place in the near stand.
/// </summary>
internal sealed class StadiumEvening : Widget
{
    private const float HalfWidth = 34, Length = 105;
    private const float EyeHeight = 11, EyeBehind = 12;
    private const float Zoom = 1_060;

    private static readonly Vector2 vanishing = new(1_230, 470);
    private static readonly Colour[] crowdColours =
    [
        Colour.Hex("#B3212E"),
        Colour.Hex("#C3CDDD"),
        Colour.Hex("#2C3E63"),
        Colour.Hex("#8A97B0"),
        Colour.Hex("#7C1A25"),
        Colour.Hex("#C9A27E"),
    ];

    private static readonly Colour light = Colour.Hex("#EAF3FF");
    private static readonly Colour chalk = Colour.Hex("#EAF6EEB8");

    private static readonly Shape[] crowd = DrawCrowd();

    private readonly Action<Painter> draw;
    /// <summary>Shared by the pages of the start, which come one after the other.</summary>
    private static object? kept;

    /// <summary>Without the dark side on which a menu stands.</summary>
    private static object? keptWhole;

    private readonly bool hasMenu;

    public StadiumEvening(bool hasMenu = true) => (draw, this.hasMenu) = (Draw, hasMenu);

    protected override void Paint(Painter painter) =>
        painter.Kept(ref hasMenu ? ref kept : ref keptWhole, new Rect(Vector2.Zero, Size), draw);

    private void Draw(Painter painter)
    {
        painter.Box(new Rect(Vector2.Zero, Size), Fill.Down(Colour.Hex("#060A14"), Colour.Hex("#0E1830")));
        painter.Save();
        // The picture is drawn for 1920 x 1080 and grows to cover any other canvas.
        float scale = MathF.Max(Size.X / 1920, Size.Y / 1080);
        painter.Transform(
            Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(Size.X - 1920 * scale, (Size.Y - 1080 * scale) / 2));
        PaintSky(painter);
        PaintStands(painter);
        PaintPitch(painter);
        // Behind the veil of the other pages it would look like a speck.
        if (hasMenu)
            PaintBall(painter, new Vector3(0, 0, 11));
        PaintLights(painter);
        painter.Restore();
        if (!hasMenu)
            return;
        // The menu stands on calm dark.
        float calm = 560 * scale;
        painter.Box(new Rect(0, 0, calm, Size.Y), Colour.Hex("#080D19F0"));
        painter.Box(new Rect(calm, 0, calm, Size.Y), Fill.Across(Colour.Hex("#080D19F0"), Colour.Hex("#080D1900")));
        painter.Box(
            new Rect(0, Size.Y * 0.7f, Size.X, Size.Y * 0.3f), Fill.Down(Colour.Hex("#080D1900"), Colour.Hex("#080D1970")));
    }

    private static void PaintSky(Painter painter)
    {
        var sky = new Rect(-400, 0, 2720, 560);
        painter.Box(sky, Fill.Down(Colour.Hex("#070C18"), Colour.Hex("#23355C")));
        painter.Box(
            sky, Fill.Glow(Colour.Hex("#E8935E66"), Colour.Hex("#E8935E00"), new Vector2(0.6f, 1), new Vector2(0.5f, 0.5f)));
    }

    private void PaintStands(Painter painter)
    {
        Quad(painter, Colour.Hex("#0B1222"), new(-70, 20.5f, 118), new(70, 20.5f, 118), new(70, 0, 118), new(-70, 0, 118));
        Quad(
            painter, Fill.Down(Colour.Hex("#18233D"), Colour.Hex("#0C1322")), new(-46, 15, 116), new(46, 15, 116),
            new(46, 0, 112), new(-46, 0, 112));
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            Quad(
                painter, Colour.Hex("#111A2E"), new(side * 40, 0, -12), new(side * 40, 0, 112), new(side * 54, 15, 112),
                new(side * 54, 15, -12));
        for (int i = 0; i < crowd.Length; i++)
            painter.Draw(crowd[i], crowdColours[i].WithAlpha(0.75f));

        // Roofs seen from below, with a lit front edge.
        Colour roof = Colour.Hex("#0B1222"), edge = Colour.Hex("#5D739E");
        Quad(painter, roof, new(-47, 21, 111), new(47, 21, 111), new(47, 15, 117), new(-47, 15, 117));
        Line(painter, edge, 2.5f, new(-47, 21, 111), new(47, 21, 111));
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            Quad(painter, roof, new(side * 43, 21, -6), new(side * 43, 21, 111), new(side * 55, 15, 111), new(side * 55, 15, -6));
            Line(painter, edge, 3, new(side * 43, 21, -6), new(side * 43, 21, 111));
        }
    }

    private static void PaintPitch(Painter painter)
    {
        Quad(painter, Colour.Hex("#143A2A"), new(-40, 0, -12), new(-40, 0, 112), new(40, 0, 112), new(40, 0, -12));
        const int Stripes = 18;
        for (int i = 0; i < Stripes; i++)
        {
            float near = Length * i / Stripes;
            float far = Length * (i + 1) / Stripes;
            Quad(
                painter, Colour.Hex(i % 2 == 0 ? "#2F8A4C" : "#277A43"), new(-HalfWidth, 0, near), new(-HalfWidth, 0, far),
                new(HalfWidth, 0, far), new(HalfWidth, 0, near));
        }
        Box(painter, HalfWidth, 0, Length);
        Box(painter, HalfWidth, 0, Length / 2);
        foreach (int end in (ReadOnlySpan<int>)[0, 1])
        {
            float line = end * Length, inwards = end == 0 ? 1 : -1;
            Box(painter, 20.16f, line, line + 16.5f * inwards);
            Box(painter, 9.16f, line, line + 5.5f * inwards);
        }
        Curve(painter, new Vector2(0, Length / 2), 9.15f, 0, 360);
        Curve(painter, new Vector2(0, 11), 9.15f, 37, 143);
        Curve(painter, new Vector2(0, Length - 11), 9.15f, 217, 323);
        PaintGoal(painter, Length, 1);
        // Boards along the far line, and the floodlights' pool on the grass.
        Quad(
            painter, Fill.Across(Look.Accent, Look.Good), new(-34, 1, 109), new(-6, 1, 109),
            new(-6, 0, 109), new(-34, 0, 109));
        Quad(
            painter, Fill.Across(Look.Information, Look.Ink), new(6, 1, 109), new(34, 1, 109),
            new(34, 0, 109), new(6, 0, 109));
        painter.Oval(
            new Rect(560, 540, 1340, 420),
            Fill.Glow(Colour.Hex("#F4FFE03A"), Colour.Hex("#F4FFE000"), new Vector2(0.5f), new Vector2(0.5f)));
    }

    private static void PaintGoal(Painter painter, float line, int outwards)
    {
        Colour net = Colour.White.WithAlpha(0.25f);
        Quad(
            painter, net, new(-3.66f, 2.44f, line), new(3.66f, 2.44f, line), new(3.66f, 0, line + 2 * outwards),
            new(-3.66f, 0, line + 2 * outwards));
        Line(painter, Colour.White, 2.5f, new(-3.66f, 0, line), new(-3.66f, 2.44f, line));
        Line(painter, Colour.White, 2.5f, new(-3.66f, 2.44f, line), new(3.66f, 2.44f, line));
        Line(painter, Colour.White, 2.5f, new(3.66f, 2.44f, line), new(3.66f, 0, line));
    }

    private static void PaintBall(Painter painter, Vector3 spot)
    {
        Vector2 at = See(spot);
        painter.Oval(new Rect(at.X - 15, at.Y - 3, 30, 8), Colour.Black.WithAlpha(0.35f));
        var ball = new Rect(at.X - 10, at.Y - 19, 20, 20);
        painter.Oval(ball, Fill.Glow(Colour.White, Colour.Hex("#D5DEEC"), new Vector2(0.4f, 0.3f), new Vector2(0.8f)));
    }

    private static void PaintLights(Painter painter)
    {
        foreach (Vector3 foot in (ReadOnlySpan<Vector3>)[new(-52, 0, 120), new(52, 0, 120), new(-58, 0, 44), new(58, 0, 44)])
        {
            Vector3 top = foot with { Y = 36 };
            Vector2 at = See(top);
            float size = Zoom / (foot.Z + EyeBehind);
            Line(painter, Colour.Hex("#2B3A5C"), size * 0.5f, foot with { Y = 15 }, top);
            foreach ((float reach, float strength) in (ReadOnlySpan<(float, float)>)[(60, 0.10f), (30, 0.16f), (12, 0.35f)])
                painter.Oval(
                    new Rect(at - new Vector2(size * reach), new Vector2(size * reach * 2)),
                    Fill.Glow(light.WithAlpha(strength), light.WithAlpha(0), new Vector2(0.5f), new Vector2(0.5f)));
            painter.Box(
                new Rect(at - new Vector2(size * 3.2f, size * 2), new Vector2(size * 6.4f, size * 4)), Colour.Hex("#2B3A5C"),
                size * 0.4f);
            for (int lamp = 0; lamp < 12; lamp++)
            {
                Vector2 place = at + new Vector2(lamp % 4 - 1.5f, lamp / 4 - 1) * new Vector2(1.5f, 1.2f) * size;
                painter.Oval(new Rect(place - new Vector2(size * 0.5f), new Vector2(size)), Colour.White);
            }
        }
    }

    /// <summary>One shape for each colour of clothes, so that thousands of people cost a few drawings.</summary>
    private static Shape[] DrawCrowd()
    {
        var paths = crowdColours.Select(static _ => new StringBuilder()).ToArray();
        var chance = new Random(7);
        for (int row = 0; row < 22; row++)
        {
            float height = 1.5f + row * 0.6f;
            for (float x = -45; x < 45; x += 0.75f)
                Seat(new Vector3(x + chance.NextSingle() * 0.3f, height, 112.5f + row * 0.16f));
            for (float z = -6; z < 110; z += 0.9f)
            {
                Seat(new Vector3(-41 - row * 0.58f, height, z + chance.NextSingle() * 0.4f));
                Seat(new Vector3(41 + row * 0.58f, height, z + chance.NextSingle() * 0.4f));
            }
        }
        return [.. paths.Select(static path => new Shape(path.ToString()))];

        void Seat(Vector3 place)
        {
            if (chance.NextSingle() < 0.12f)
                return;
            Vector2 at = See(place);
            float size = Zoom / (place.Z + EyeBehind) * 0.42f;
            StringBuilder path = paths[Math.Min(chance.Next(crowdColours.Length), chance.Next(crowdColours.Length + 2))];
            path.Append(CultureInfo.InvariantCulture, $"M{at.X:0.#} {at.Y:0.#}h{size:0.##}v{size * 1.3f:0.##}h{-size:0.##}z");
        }
    }

    private static Vector2 See(Vector3 place) =>
        vanishing + new Vector2(place.X, EyeHeight - place.Y) * Zoom / MathF.Max(1, place.Z + EyeBehind);

    private static void Quad(Painter painter, Fill fill, Vector3 a, Vector3 b, Vector3 c, Vector3 d) =>
        painter.Draw(Shape.Lines([See(a), See(b), See(c), See(d)], closed: true), fill);

    private static void Line(Painter painter, Colour colour, float width, Vector3 from, Vector3 to) =>
        painter.Line(See(from), See(to), colour, width);

    /// <summary>Chalk lines: the far ones are thinner.</summary>
    private static void Box(Painter painter, float halfWidth, float near, float far)
    {
        Chalk(painter, new(-halfWidth, near), new(halfWidth, near));
        Chalk(painter, new(-halfWidth, far), new(halfWidth, far));
        Chalk(painter, new(-halfWidth, near), new(-halfWidth, far));
        Chalk(painter, new(halfWidth, near), new(halfWidth, far));
    }

    private static void Curve(Painter painter, Vector2 middle, float radius, float fromDegrees, float toDegrees)
    {
        const int Steps = 40;
        Vector2 last = default;
        for (int i = 0; i <= Steps; i++)
        {
            float angle = float.Lerp(fromDegrees, toDegrees, i / (float)Steps) * MathF.PI / 180;
            Vector2 next = middle + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * radius;
            if (i > 0)
                Chalk(painter, last, next);
            last = next;
        }
    }

    private static void Chalk(Painter painter, Vector2 from, Vector2 to)
    {
        const float HalfLine = 0.07f;
        Vector2 side = Vector2.Normalize(to - from) * HalfLine;
        (side.X, side.Y) = (-side.Y, side.X);
        Quad(painter, chalk, Ground(from + side), Ground(to + side), Ground(to - side), Ground(from - side));
    }

    private static Vector3 Ground(Vector2 place) => new(place.X, 0, place.Y);
}
