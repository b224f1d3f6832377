using System.Numerics;
using Platform;

namespace Content;

/// <summary>The signs of the special abilities: a drawing on a disc whose colour tells what the ability is good for.</summary>
public static class AbilityPicture
{
    private const float Size = 96, Field = 24;

    private static readonly Colour shooting = Colour.Hex("#FF7A5C"), passing = Look.Information, running = Look.Good,
        defending = Colour.Hex("#9C7BFF"), keeping = Look.Premium, deadBalls = Colour.Hex("#4FD6D2");

    // By ability id, from 1 on.
    private static readonly (Colour Colour, string Drawing)[] signs =
    [
        (shooting, "M15.5 8 A4 4 0 1 0 15.5 16 A4 4 0 1 0 15.5 8 Z M3 9 L8.5 9 M2 12 L8 12 M3 15 L8.5 15"),
        (running, "M4 19 L8.5 14 L12 18 L16 12.5 M17.5 5 A3 3 0 1 0 17.5 11 A3 3 0 1 0 17.5 5 Z"),
        (running, "M4 6 L10 12 L4 18 M9.5 6 L15.5 12 L9.5 18 M15 6 L21 12 L15 18"),
        (defending, "M12 11.5 A4.2 4.2 0 1 0 12 20 A4.2 4.2 0 1 0 12 11.5 Z M12 3 A2.6 2.6 0 1 0 12 8.2 A2.6 2.6 0 1 0 12 3 Z"),
        (passing, "M3 12 L20.5 12 M15.5 7.5 L20.5 12 L15.5 16.5 M9 4 L9 8.5 M9 15.5 L9 20"),
        (passing, "M4 19 C4 8 12 4.5 19.5 8 M15 4 L19.5 8 L15.5 12.5"),
        (deadBalls, "M9 20 L9 13 M12 20 L12 13 M15 20 L15 13 M3 18 C6 4 17 3 21 11 M16.5 10.5 L21 11 L22 6.5"),
        (defending, "M3 19.5 L21 19.5 M4 15.5 L12 15.5 L18.5 7.5 L15 5 L10 11 L4 11 Z"),
        (shooting, "M4 19 C15 19.5 20 14 17.5 5 M13 8.5 L17.5 5 L21 9.5"),
        (passing, "M4 19 L12 6 L20 19 M8.8 8 L12 6 L13 9.6 M15.6 17.5 L20 19 L20.8 14.6"),
        (running, "M6 4 L6 12 A6 6 0 0 0 18 12 L18 4 L14 4 L14 12 A2 2 0 0 1 10 12 L10 4 Z M6 8 L10 8 M14 8 L18 8"),
        (passing, "M3 15 C7 5 16 5 20.5 13 M16 12.5 L20.5 13 L21.5 8.5 M7 19 L12 14.5 L17 19"),
        (keeping, "M4 20 L4 12 L7 9 L10 12 L10 20 M7 5.5 L7 5.6 M11 8 C14 3.5 19 5 21 12 M17.3 10.2 L21 12 L22.4 8"),
        (shooting, "M7 4 A2.8 2.8 0 1 0 7 9.6 A2.8 2.8 0 1 0 7 4 Z M10.5 9.5 L19.5 19 M19.5 13 L19.5 19 L13.5 19"),
        (shooting,
            "M12 8 A4 4 0 1 0 12 16 A4 4 0 1 0 12 8 Z M12 2.5 L12 5 M12 19 L12 21.5 M2.5 12 L5 12 M19 12 L21.5 12 M5.5 5.5 L7.2 7.2 M16.8 16.8 L18.5 18.5"),
        (shooting, "M12 3.5 L14.6 9 L20.6 9.7 L16.2 13.8 L17.3 19.8 L12 16.8 L6.7 19.8 L7.8 13.8 L3.4 9.7 L9.4 9 Z"),
        (passing,
            "M12 3.5 A2 2 0 1 0 12 7.5 A2 2 0 1 0 12 3.5 Z M5 16 A2 2 0 1 0 5 20 A2 2 0 1 0 5 16 Z M19 16 A2 2 0 1 0 19 20 A2 2 0 1 0 19 16 Z M11 8 L6.2 15.4 M13 8 L17.8 15.4 M8 18 L16 18"),
        (passing, "M3 19 C5 6 16 3 20 14 M15.8 13 L20 14 L21.5 10 M10 18.5 L15 18.5"),
        (defending, "M4 18 L10 14 L16 15 L20 11 M6.5 6 A2.2 2.2 0 1 0 6.5 10.4 A2.2 2.2 0 1 0 6.5 6 Z M3 21 L21 21"),
        (keeping, "M4 5 L4 19 M8 12 L20 12 M15 7 L20 12 L15 17"),
        (keeping,
            "M7 20 L5 12.5 L7 11.5 L8.6 14 L8.6 6 L10.6 6 L11 11 L11.8 4.5 L13.8 4.5 L13.8 11 L15.2 6 L17 6.6 L16.2 12 L18 9.5 L19.4 10.5 L17 20 Z"),
        (keeping,
            "M5 9 L8 6.5 L17 6.5 L19 9 L19 15 L16 18 L8 18 L5 15 Z M9 6.5 L9 11 M12.3 6.5 L12.3 11 M15.6 6.5 L15.6 11 M5 12.5 L12 12.5"),
        (defending, "M12 3.5 L19 6 L19 12 C19 16.5 15.5 19.5 12 21 C8.5 19.5 5 16.5 5 12 L5 6 Z M8.5 12 L11 14.7 L15.5 9.5"),
        (keeping,
            "M12 3.5 L19 6 L19 12 C19 16.5 15.5 19.5 12 21 C8.5 19.5 5 16.5 5 12 L5 6 Z M12 8.7 A3.2 3.2 0 1 0 12 15.1 A3.2 3.2 0 1 0 12 8.7 Z"),
        (deadBalls, "M6 20.5 L6 4 L14 6.5 L6 9.5 M3 20.5 L21 20.5 M12 20.5 A6 6 0 0 0 6 14.5"),
        (deadBalls, "M8 20.5 L8 13 L5 7 M8 13 L11 7 M8 9.3 L8 9.4 M12 5 C16 3 20 6 21 11 M17.2 9.6 L21 11 L22.3 7"),
        (keeping, "M4 20 L4 12 L11 12 L11 20 M12.5 10 C15 5 19 6 21 13 M17 11.6 L21 13 L22.4 9.2"),
        (deadBalls, "M3 20 L3 6 L21 6 L21 20 M12 14 A2.4 2.4 0 1 0 12 18.8 A2.4 2.4 0 1 0 12 14 Z M12 11.5 L16.5 8.5"),
    ];

    public static void Register()
    {
        for (int i = 0; i < signs.Length; i++)
        {
            (Colour colour, string drawing) = signs[i];
            var shape = new Shape(drawing);
            MenuPictures.Add($"SpecialAbilitiesIconsAtlas[Ability_{i + 1}]", Size, Size,
                painter => Paint(painter, colour, shape));
            Resources.Register<Picture>($"SpecialAbilitiesIconsAtlas[Ability_{i + 1}_Pressed]", () => new DrawnPicture(Size, Size,
                painter =>
                {
                    Paint(painter, colour, shape);
                    painter.Oval(new Rect(0, 0, Size, Size), colour.WithAlpha(0.45f));
                }));
        }
        foreach ((string name, int left, int all) in (ReadOnlySpan<(string, int, int)>)
            [
                ("_full", 1, 1), ("_half", 1, 2), ("_twoHalfs", 2, 2), ("_oneThird", 1, 3),
                ("_twoThirds", 2, 3), ("_threeThirds", 3, 3)
            ])
        {
            Resources.Register<Picture>($"drillchevronspritesheetupdated[{name}]",
                () => new DrawnPicture(Size, Size, painter => PaintCharges(painter, left, all)));
        }
    }

    private static void PaintCharges(Painter painter, int left, int all)
    {
        var disc = new Rect(0, 0, Size, Size);
        float share = 360f / all, gap = all > 1 ? 18 : 0;
        painter.Oval(disc, Look.GroundTop);
        for (int i = 0; i < all; i++)
            painter.Arc(disc.Grow(-3), i * share + gap / 2, share - gap, i < left ? Look.Accent : Look.Line, 5);
    }

    private static void Paint(Painter painter, Colour colour, Shape shape)
    {
        var disc = new Rect(0, 0, Size, Size);
        painter.Oval(disc, Fill.Slant(colour, Colour.Lerp(colour, Look.GroundTop, 0.6f)));
        painter.Oval(disc.Grow(-4), Fill.Slant(Colour.Lerp(colour, Look.GroundTop, 0.72f), Look.GroundTop));
        painter.Save();
        const float Inset = 21;
        painter.Translate(Inset, Inset);
        painter.Transform(Matrix3x2.CreateScale((Size - 2 * Inset) / Field));
        painter.Stroke(shape, Colour.Lerp(colour, Colour.White, 0.55f), 2.1f);
        painter.Restore();
    }
}
