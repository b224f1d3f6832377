using System.Numerics;
using Platform;
using static Content.NameplatePicture.Pattern;

namespace Content;

/// <summary>
/// The band behind a club's name: two colours and a pattern that fades towards the left, where the name begins.
/// </summary>
public static class NameplatePicture
{
    public enum Pattern { Bare, Slants, Chevrons, Grain, Checks, Pins, Waves, Rays, Dots, Diamonds, Bars, Net, Sparks }

    private const float Width = 480, Height = 96, Corner = 16, Pitch = 32;

    // In the order of the nameplates' numbers, from 1; the shop knows them by these names.
    private static readonly (string From, string To, Pattern Pattern, string Ink)[] plates =
    [
        ("#2B3A58", "#43567E", Bare, "#FFFFFF"),     // Plain
        ("#12357F", "#2F6FE8", Slants, "#9CC4FF"),   // Diagonal
        ("#7A0C1E", "#D81E3C", Chevrons, "#FFD0D6"), // Chevron
        ("#3A4352", "#8793A6", Grain, "#FFFFFF"),    // Brushed
        ("#0D0F14", "#2B303B", Checks, "#6B7486"),   // Carbon
        ("#0E1A3A", "#1E3466", Pins, "#F5D98A"),     // Pinstripe
        ("#6B1340", "#D8477F", Waves, "#FFD6E6"),    // Ribbon
        ("#0A2346", "#1F6FB5", Waves, "#8FD4FF"),    // Harbour
        ("#2A1660", "#E2662B", Sparks, "#FFE2B8"),   // Dusk
        ("#A8325E", "#FFB347", Rays, "#FFF3C4"),     // Dawn
        ("#1C5C8C", "#8EDCF5", Diamonds, "#FFFFFF"), // Frost
        ("#3B0A06", "#E8500F", Sparks, "#FFD25E"),   // Ember
        ("#14552B", "#4FB548", Bars, "#C9F59A"),     // Meadow
        ("#06444D", "#14B8A6", Waves, "#C8FFF4"),    // Tide
        ("#30333B", "#6C7079", Sparks, "#D9DCE3"),   // Granite
        ("#566074", "#C3C9D6", Waves, "#FFFFFF"),    // Marble
        ("#1D2733", "#4A5D73", Slants, "#8FA3BA"),   // Slate
        ("#54260E", "#D4813F", Grain, "#FFE0BD"),    // Copper
        ("#0B3D25", "#2E9E5B", Rays, "#FFFFFF"),     // Floodlight
        ("#59122A", "#9E2B4E", Bars, "#9BD3F0"),     // Terrace
        ("#3B1787", "#C026D3", Sparks, "#FDE047"),   // Confetti
        ("#7C0F1C", "#C8102E", Bars, "#FFFFFF"),     // Scarf
        ("#17352B", "#2F6B55", Pins, "#D6E8DE"),     // Turnstile
        ("#6B4E1B", "#C9A65A", Dots, "#3A2A0C"),     // Programme
        ("#12502A", "#2FA864", Rays, "#FFFFFF"),     // Corner
        ("#10243A", "#1F6A4A", Net, "#FFFFFF"),     // Net
        ("#14307A", "#2A57D0", Chevrons, "#FFD75E"), // Pennant
        ("#0F3A22", "#2C7A3F", Chevrons, "#F0CE6A"), // Laurel
        ("#0B4A5C", "#1F9BCF", Checks, "#FFD9A0"),   // Mosaic
        ("#3A1366", "#7C3AED", Diamonds, "#FFC857"), // Harlequin
        ("#101319", "#2A2F3A", Checks, "#FFFFFF"),   // Chequers
        ("#A31355", "#F0468F", Dots, "#FFF06B"),     // Halftone
        ("#1B1464", "#12B886", Waves, "#B9FFD9"),    // Aurora
        ("#0D0A33", "#7A2BC2", Sparks, "#FFFFFF"),   // Nebula
        ("#04241C", "#0A5C44", Net, "#4DFFB5"),     // Circuit
        ("#0F3A8C", "#1E63D6", Net, "#DDEBFF"),     // Blueprint
        ("#1A5E8F", "#E9A45B", Slants, "#FFFFFF"),   // Postcard
        ("#9A3F0A", "#F59E0B", Dots, "#FFF3D6"),     // Ticket
        ("#18261F", "#33493D", Grain, "#FFFFFF"),    // Chalk
        ("#12062B", "#3A0F6B", Chevrons, "#FF4DE1"), // Neon
        ("#2E0619", "#8A1245", Diamonds, "#E8739F"), // Velvet
        ("#14161A", "#3A3320", Slants, "#F2C230"),   // Captain
        ("#12408F", "#3B7CE6", Bars, "#FFFFFF"),     // Kick-off
        ("#6B1230", "#58A9DB", Slants, "#FFFFFF"),   // Derby
        ("#5C3A05", "#E5A823", Rays, "#FFF6CF"),     // Cup
    ];

    public static void Register()
    {
        foreach ((int index, (string from, string to, Pattern pattern, string ink)) in plates.Index())
        {
            MenuPictures.Add($"NameplateCosmetics[nameplate{index + 1}]", Width, Height,
                painter => Paint(painter, Colour.Hex(from), Colour.Hex(to), pattern, Colour.Hex(ink)));
        }
    }

    private static void Paint(Painter painter, Colour from, Colour to, Pattern pattern, Colour ink)
    {
        var area = new Rect(0, 0, Width, Height);
        painter.Save();
        painter.Clip(area, Corner);
        painter.Box(area, Fill.Across(from, to));
        for (int i = 0; i <= Width / Pitch + 1; i++)
            PaintColumn(painter, pattern, i, ink.WithAlpha(0.04f + 0.5f * MathF.Pow(i * Pitch / Width, 2.5f)));
        painter.Box(area with { Height = Height / 2 }, Fill.Down(Colour.White.WithAlpha(0.14f), Colour.White.WithAlpha(0)));
        painter.Restore();
        painter.Frame(area, Fill.Down(Colour.White.WithAlpha(0.5f), Colour.White.WithAlpha(0.12f)), 2.5f, Corner);
    }

    private static void PaintColumn(Painter painter, Pattern pattern, int column, Colour ink)
    {
        int x = column * (int)Pitch;
        switch (pattern)
        {
            case Slants:
                painter.Line(new(x - 56, Height + 8), new(x, -8), ink, 12);
                break;
            case Chevrons:
                painter.Draw(Shape.Of($"M{x - 40} 0 h14 l36 48 l-36 48 h-14 l36 -48 Z"), ink);
                break;
            case Pins:
                painter.Box(new Rect(x, 0, 2, Height), ink);
                painter.Box(new Rect(x + Pitch / 2, 0, 2, Height), ink);
                break;
            case Bars:
                painter.Box(new Rect(x, 0, Pitch / 2, Height), ink);
                break;
            case Rays when column % 2 == 0:
                painter.Draw(Shape.Of($"M470 130 L{x * 5 / 4 - 110} -4 h40 Z"), ink);
                break;
            default:
                for (int row = 0; row <= 6; row++)
                    PaintCell(painter, pattern, x, row * 16, ink);
                break;
        }
    }

    private static void PaintCell(Painter painter, Pattern pattern, int x, int y, Colour ink)
    {
        int staggered = x + y % 32;
        // Scattered, but the same at every start.
        int scatter = (x * 73 + y * y * 19 + x * y * 7) / 16 % 29;
        switch (pattern)
        {
            case Checks:
                painter.Box(new Rect(staggered, y, 16, 16), ink);
                break;
            case Dots:
                painter.Oval(new Rect(staggered, y, 0, 0).Grow(2 + 7 * x / Width), ink);
                break;
            case Diamonds when y % 48 == 0:
                painter.Draw(Shape.Of($"M{x} {y - 24} l16 24 l-16 24 l-16 -24 Z"), ink);
                break;
            case Waves:
                painter.Draw(Shape.Of($"M{x} {y} q8 -8 16 0 t16 0 v4 q-8 8 -16 0 t-16 0 Z"), ink);
                break;
            case Net:
                painter.Box(new Rect(x, y, Pitch, 1.5f), ink);
                painter.Box(new Rect(x, y, 1.5f, 16), ink);
                painter.Box(new Rect(x + 16, y, 1.5f, 16), ink);
                break;
            case Grain:
                painter.Box(new Rect(x - scatter, y + scatter % 14, 30 + scatter, 1.2f), ink);
                break;
            case Sparks:
                painter.Oval(
                    new Rect(new Vector2(x + scatter, y + scatter * 5 % 16), new Vector2(2 + scatter % 6)),
                    ink.WithAlpha(ink.A * 1.6f));
                break;
        }
    }
}
