using System.Numerics;
using Platform;

namespace Content;

/// <summary>
/// What a player's card is made of: the metal or stone of its type, a fine pattern pressed into it, light from the upper
/// left, and an edge. The further up a type stands, the more there is to see.
/// </summary>
public sealed class CardPicture
{
    private const float Width = 216, Height = 304, Corner = 16;
    private const int Gold = 4, FirstShiny = 31, LastShiny = 36;

    private enum Pattern { Stripes, Rays, Chevrons, Rings, Diamonds }

    // Light, dark, edge. The first five are the ordinary types, the shiny ones take their colours up again.
    private static readonly (string Light, string Dark, string Edge, Pattern Pattern)[] looks =
    [
        ("#C3CCDA", "#6B7890", "#EEF3FA", Pattern.Stripes),
        ("#5BD08A", "#11633F", "#B8F5CF", Pattern.Stripes),
        ("#4FA3F7", "#153E8C", "#B4DCFF", Pattern.Stripes),
        ("#9A6BF0", "#3B1B85", "#D9C4FF", Pattern.Chevrons),
        ("#FFDE73", "#A66A0C", "#FFF3BF", Pattern.Rays),
        ("#F4F6FB", "#8A1426", "#FFE08A", Pattern.Diamonds),
        ("#FF8A5C", "#7A0F45", "#FFD2B0", Pattern.Rays),
        ("#E84A5F", "#0F4A33", "#FFE9C9", Pattern.Diamonds),
        ("#5C7CFA", "#0B1A55", "#FFD75E", Pattern.Rings),
        ("#4DC9F0", "#13306B", "#E5F7FF", Pattern.Chevrons),
        ("#FFD84D", "#0C6A44", "#FFF6CC", Pattern.Rings),
        ("#3F7BE0", "#101C4A", "#8FE3FF", Pattern.Rays),
        ("#FF6FB5", "#5B1273", "#FFD1EA", Pattern.Rings),
        ("#4EE0B5", "#0A4A4F", "#D0FFF0", Pattern.Diamonds),
        ("#9AA3B2", "#262C3A", "#FF8A3D", Pattern.Diamonds),
        ("#FF7A45", "#20123F", "#FFD0A8", Pattern.Rays),
        ("#B9F24A", "#1D5A2A", "#F0FFD0", Pattern.Chevrons),
        ("#C9A56B", "#3A2412", "#FFE8BF", Pattern.Stripes),
        ("#FFE94A", "#3B3FA8", "#FFFBD0", Pattern.Chevrons),
        ("#66D9E8", "#1D3C5E", "#E0FBFF", Pattern.Rings),
        ("#A5876B", "#2B2523", "#E8D3BD", Pattern.Diamonds),
        ("#7AE582", "#5A189A", "#EAFBD9", Pattern.Stripes),
        ("#F2A65A", "#5E2D2D", "#FFE5C4", Pattern.Stripes),
        ("#57CC99", "#14425A", "#FFE066", Pattern.Rings),
        ("#F9C74F", "#1A5C3A", "#FFF0BF", Pattern.Chevrons),
        ("#52D273", "#0B3D20", "#E7FFC9", Pattern.Diamonds),
        ("#54627F", "#0D1322", "#B9F24A", Pattern.Rays),
        ("#FFCF56", "#5F0F40", "#FFF1C2", Pattern.Rays),
        ("#6C8CFF", "#14123A", "#FFC857", Pattern.Rings),
        ("#E05780", "#2A1245", "#FFD9E4", Pattern.Chevrons),
        ("#7FDBDA", "#22577A", "#E9FFFB", Pattern.Stripes),
        ("#D8DFEA", "#4A5468", "#FFFFFF", Pattern.Diamonds),
        ("#67E8A0", "#0B4A30", "#FFFFFF", Pattern.Diamonds),
        ("#62B6FF", "#0F2F75", "#FFFFFF", Pattern.Diamonds),
        ("#B48CFF", "#2E1370", "#FFFFFF", Pattern.Diamonds),
        ("#FFE68A", "#8A5200", "#FFFFFF", Pattern.Diamonds),
        ("#FFF0C2", "#1B1035", "#FFD257", Pattern.Rays),
    ];

    private readonly int type;
    private readonly Colour light, dark, edge, shadow;
    private readonly Pattern pattern;

    private CardPicture(int type)
    {
        this.type = type;
        (string light, string dark, string edge, pattern) = looks[type];
        (this.light, this.dark, this.edge) = (Colour.Hex(light), Colour.Hex(dark), Colour.Hex(edge));
        shadow = Colour.Lerp(this.dark, Colour.Black, 0.25f);
    }

    private bool IsPrecious => type >= Gold;

    public static void Register()
    {
        for (int type = 0; type < looks.Length; type++)
        {
            var picture = new DrawnPicture(Width, Height, new CardPicture(type).Paint);
            foreach (string size in (string[])["Large", "Small"])
                Resources.Register<Picture>($"{size}PlayerCardImages[CardImage{type}]", () => picture);
        }
    }

    private void Paint(Painter painter)
    {
        var area = new Rect(0, 0, Width, Height);
        painter.Save();
        painter.Clip(area, Corner);
        painter.Box(area, Fill.Slant(light, dark));
        if (IsPrecious)
            painter.Box(
                area, Fill.Glow(
                    Colour.Lerp(light, Colour.White, 0.65f).WithAlpha(0.75f), light.WithAlpha(0), new Vector2(0.62f, 0.30f),
                    new Vector2(0.85f, 0.55f)));
        PaintPattern(painter);
        painter.Box(
            area, Fill.Glow(
                Colour.White.WithAlpha(IsPrecious ? 0.40f : 0.22f), Colour.White.WithAlpha(0), new Vector2(0.72f, 0.1f),
                new Vector2(0.7f, 0.5f)));
        if (type is >= FirstShiny and <= LastShiny)
            PaintShine(painter);
        // The white figures in this corner need something darker behind them.
        painter.Box(
            area, Fill.Glow(shadow.WithAlpha(0.72f), shadow.WithAlpha(0), new Vector2(0, 0.08f), new Vector2(0.62f, 0.62f)));
        painter.Restore();
        painter.Frame(area, Fill.Slant(edge, Colour.Lerp(edge, dark, 0.5f)), 2.5f, Corner);
        if (IsPrecious)
            painter.Frame(area.Grow(-6), edge.WithAlpha(0.35f), 1, Corner - 5);
    }

    private void PaintPattern(Painter painter)
    {
        Colour line = Colour.White.WithAlpha(IsPrecious ? 0.17f : 0.10f), groove = dark.WithAlpha(0.16f);
        switch (pattern)
        {
            case Pattern.Stripes:
                for (int i = 0; i < 16; i++)
                    painter.Line(
                        new Vector2(i * 30 - 110, Height), new Vector2(i * 30 + 60, 0), i % 2 == 0 ? line : groove,
                        i % 2 == 0 ? 9 : 5);
                break;
            case Pattern.Rays:
                for (int i = 0; i < 24; i++)
                {
                    (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 24 + 0.07f);
                    (float sinNext, float cosNext) = MathF.SinCos((i + 0.46f) * MathF.Tau / 24 + 0.07f);
                    painter.Draw(
                        Shape.Of($"M134 92 L{134 + 380 * cos} {92 + 380 * sin} L{134 + 380 * cosNext} {92 + 380 * sinNext} Z"),
                        line);
                }
                break;
            case Pattern.Chevrons:
                for (int i = 0; i < 12; i++)
                    painter.Stroke(
                        Shape.Of($"M-10 {i * 34 - 10} L108 {i * 34 - 74} L226 {i * 34 - 10}"), i % 2 == 0 ? line : groove,
                        i % 2 == 0 ? 7 : 4);
                break;
            case Pattern.Rings:
                for (int i = 1; i < 10; i++)
                    painter.Arc(
                        new Rect(134 - i * 30, 92 - i * 30, i * 60, i * 60), 0, 360, i % 2 == 0 ? line : groove,
                        i % 2 == 0 ? 7 : 4);
                break;
            case Pattern.Diamonds:
                for (int i = 0; i < 12; i++)
                {
                    painter.Line(new Vector2(i * 36 - 150, Height), new Vector2(i * 36 + 20, 0), line, 2.5f);
                    painter.Line(new Vector2(i * 36 - 150, 0), new Vector2(i * 36 + 20, Height), line, 2.5f);
                }
                break;
        }
    }

    /// <summary>A card that lasts only for some matches gleams like foil.</summary>
    private static void PaintShine(Painter painter)
    {
        string[] foil = ["#FF9AE4", "#9AF0FF", "#D8FF9A"];
        for (int i = 0; i < foil.Length; i++)
            painter.Line(
                new Vector2(i * 62 - 50, Height), new Vector2(i * 62 + 120, 0), Colour.Hex(foil[i]).WithAlpha(0.28f), 34);
    }
}
