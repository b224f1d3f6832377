using System.Globalization;
using System.Numerics;
using Newtonsoft.Json;
using Platform;

namespace Content;

/// <summary>
/// The countries' flags, small and simplified. Each is a line of flags.json: bands across ("h") or upright ("v"), each a
/// colour with its share, and signs on them with colour, place and size in fractions of the height.
/// </summary>
public sealed class FlagPicture(string design)
{
    private const float Width = 60, Height = 40;

    /// <summary>Signs that reach from edge to edge and so have no place of their own.</summary>
    private static readonly string[] fieldSigns =
        ["cross", "saltire", "band", "sash", "flanks", "triangle", "wedge", "diamond", "stripes", "canton", "jack"];

    private readonly string[] layers = design.Split(" | ");

    public static void Register()
    {
        var designs = JsonConvert.DeserializeObject<Dictionary<string, string>>(GameData.Read("flags"))!;
        foreach ((string country, string design) in designs)
            MenuPictures.Add("COUNTRYFLAGS/flag" + country, Width, Height, new FlagPicture(design).Paint);
    }

    private void Paint(Painter painter)
    {
        painter.Save();
        painter.Clip(new Rect(0, 0, Width, Height), 4);
        PaintBands(painter, layers[0].Split(' '));
        foreach (string layer in layers.Skip(1))
            PaintSign(painter, layer.Split(' '));
        painter.Restore();
        painter.Frame(new Rect(0, 0, Width, Height), Colour.Black.WithAlpha(0.25f), 1.2f, 4);
    }

    private static void PaintBands(Painter painter, string[] words)
    {
        bool isUpright = words[0] == "v";
        (Colour Colour, float Share)[] bands =
            [.. words.Skip(1).Select(static word => (Colour.Hex("#" + word[..6]), word.Length > 7 ? Number(word[7..]) : 1))];
        float all = bands.Sum(static band => band.Share), at = 0;
        foreach ((Colour colour, float share) in bands)
        {
            float size = share / all * (isUpright ? Width : Height);
            painter.Box(isUpright ? new Rect(at, 0, size + 0.5f, Height) : new Rect(0, at, Width, size + 0.5f), colour);
            at += size;
        }
    }

    private static void PaintSign(Painter painter, string[] words)
    {
        Colour colour = Colour.Hex("#" + words[1]);
        if (Array.IndexOf(fieldSigns, words[0]) >= 0)
        {
            PaintField(painter, words, colour);
            return;
        }
        var at = new Vector2(Number(words[2]) * Width, Number(words[3]) * Height);
        float radius = Number(words[4]) * Height / 2;
        var box = new Rect(at - new Vector2(radius), new Vector2(radius * 2));
        switch (words[0])
        {
            case "disc":
                painter.Oval(box, colour);
                break;
            case "half":
                painter.Arc(box, 90, 180, colour, 0);
                break;
            case "ring":
                painter.Arc(box, 0, 360, colour, radius * 0.35f);
                break;
            case "crescent":
                painter.Draw(Shape.Of($"""
                    M{at.X + radius * 0.5f} {at.Y - radius * 0.85f}
                    A{radius} {radius} 0 1 0 {at.X + radius * 0.5f} {at.Y + radius * 0.85f}
                    A{radius * 0.85f} {radius * 0.85f} 0 1 1 {at.X + radius * 0.5f} {at.Y - radius * 0.85f} Z
                    """), colour);
                break;
            case "star" or "leaf":
                painter.Draw(Star(at, radius, 0.42f), colour);
                break;
            case "pentagram":
                painter.Stroke(Star(at, radius, 0.4f), colour, 2.2f);
                break;
            case "eagle":
                painter.Draw(Shape.Of($"""
                    M{at.X} {at.Y - radius * 0.7f} L{at.X + radius * 0.35f} {at.Y - radius * 0.2f}
                    L{at.X + radius} {at.Y - radius * 0.6f} L{at.X + radius * 0.7f} {at.Y + radius * 0.3f}
                    L{at.X + radius * 0.25f} {at.Y + radius * 0.3f} L{at.X} {at.Y + radius * 0.8f}
                    L{at.X - radius * 0.25f} {at.Y + radius * 0.3f} L{at.X - radius * 0.7f} {at.Y + radius * 0.3f}
                    L{at.X - radius} {at.Y - radius * 0.6f} L{at.X - radius * 0.35f} {at.Y - radius * 0.2f} Z
                    """), colour);
                break;
            case "shield":
                painter.Draw(Shape.Of($"""
                    M{box.X + 2} {box.Y} L{box.Right - 2} {box.Y} L{box.Right - 2} {at.Y + radius * 0.3f}
                    Q{at.X} {box.Bottom + 2} {box.X + 2} {at.Y + radius * 0.3f} Z
                    """), colour);
                break;
            case "checks":
                for (int i = 0; i < 9; i++)
                    painter.Box(
                        new Rect(box.X + i % 3 * radius / 1.5f, box.Y + i / 3 * radius / 1.5f, radius / 1.5f, radius / 1.5f),
                        i % 2 == 0 ? colour : Colour.White);
                break;
            case "plus":
                painter.Box(new Rect(at.X - radius, at.Y - radius * 0.32f, radius * 2, radius * 0.64f), colour);
                painter.Box(new Rect(at.X - radius * 0.32f, at.Y - radius, radius * 0.64f, radius * 2), colour);
                break;
            case "bar":
                painter.Box(new Rect(at.X - radius * 1.4f, at.Y - 1.5f, radius * 2.8f, 3), colour);
                painter.Box(new Rect(at.X - radius * 1.2f, at.Y - 13, radius * 2.4f, 6), colour);
                break;
        }
    }

    private static void PaintField(Painter painter, string[] words, Colour colour)
    {
        float first = words.Length > 2 && words[2].Length < 6 ? Number(words[2]) : 1;
        switch (words[0])
        {
            case "cross":
                float thick = Number(words[3]) * Height;
                painter.Box(new Rect(first * Width - thick / 2, 0, thick, Height), colour);
                painter.Box(new Rect(0, (Height - thick) / 2, Width, thick), colour);
                break;
            case "saltire":
                painter.Line(new Vector2(-4, -3), new Vector2(Width + 4, Height + 3), colour, first * Height);
                painter.Line(new Vector2(-4, Height + 3), new Vector2(Width + 4, -3), colour, first * Height);
                break;
            case "band":
                painter.Line(new Vector2(2, -6), new Vector2(Width - 2, Height + 6), colour, first * Height);
                break;
            case "sash":
                painter.Line(new Vector2(-6, Height + 4), new Vector2(Width + 6, -4), Colour.Hex("#" + words[2]), 13);
                painter.Line(new Vector2(-6, Height + 4), new Vector2(Width + 6, -4), colour, 9);
                break;
            case "flanks":
                painter.Draw(Shape.Of($"""
                    M0 0 L{Width / 2} {Height / 2} L0 {Height} Z M{Width} 0 L{Width / 2} {Height / 2}
                    L{Width} {Height} Z
                    """), colour);
                break;
            case "triangle":
                painter.Draw(Shape.Of($"""
                    M0 {Height / 2 * (1 - first)} L{Width * 0.42f * first} {Height / 2} L0 {Height / 2 * (1 + first)}
                    Z
                    """), colour);
                break;
            case "wedge":
                painter.Draw(Shape.Of($"M{Width * 0.34f} 0 L{Width * 0.86f} 0 L{Width * 0.86f} {Height} Z"), colour);
                break;
            case "diamond":
                painter.Draw(Shape.Of($"""
                    M5 {Height / 2} L{Width / 2} 4 L{Width - 5} {Height / 2} L{Width / 2} {Height - 4} Z
                    """), colour);
                break;
            case "stripes":
                for (int i = 0; i < 3; i++)
                    painter.Box(new Rect(Width * 0.7f + i * 6, Height * 0.4f, 6, Height * 0.6f), Colour.Hex("#" + words[i + 1]));
                break;
            case "canton":
                painter.Box(new Rect(0, 0, Width * 0.4f, Height * 0.52f), colour);
                break;
            case "jack":
                PaintJack(painter, colour);
                break;
        }
    }

    /// <summary>The British flag in the upper corner, with the colour of its crosses.</summary>
    private static void PaintJack(Painter painter, Colour red)
    {
        const float Right = Width / 2, Bottom = Height / 2;
        painter.Save();
        painter.Clip(new Rect(0, 0, Right, Bottom));
        foreach ((Colour colour, float thick) in ((Colour, float)[])[(Colour.White, 4.4f), (red, 1.6f)])
        {
            painter.Line(new Vector2(-3, -2), new Vector2(Right + 3, Bottom + 2), colour, thick);
            painter.Line(new Vector2(-3, Bottom + 2), new Vector2(Right + 3, -2), colour, thick);
        }
        foreach ((Colour colour, float thick) in ((Colour, float)[])[(Colour.White, 7), (red, 4)])
        {
            painter.Box(new Rect(0, (Bottom - thick) / 2, Right, thick), colour);
            painter.Box(new Rect((Right - thick) / 2, 0, thick, Bottom), colour);
        }
        painter.Restore();
    }

    private static Shape Star(Vector2 at, float radius, float inner)
    {
        Span<Vector2> points = stackalloc Vector2[10];
        for (int i = 0; i < 10; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.PI / 5);
            points[i] = at + new Vector2(sin, -cos) * (i % 2 == 0 ? radius : radius * inner);
        }
        return Shape.Lines(points, closed: true);
    }

    private static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
}
