using Assets.Character;
using Platform;

namespace Content;

/// <summary>A kit as the shop and the club's editor show it: the shirt hanging over its shorts.</summary>
public sealed class ShirtPicture(KitLook kit)
{
    private const float Width = 200, Height = 236;

    private static readonly Shape shirt = new("""
        M76 8 Q100 20 124 8 L154 18 Q166 23 172 36 L194 78 L163 93 L151 71 Q147 120 152 168 Q100 178 48 168 Q53 120 49 71
        L37 93 L6 78 L28 36 Q34 23 46 18 Z
        """);
    private static readonly Shape sleeves =
        new("M46 16 Q58 44 49 72 L37 96 L0 80 L20 20 Z M154 16 Q142 44 151 72 L163 96 L200 80 L180 20 Z");
    private static readonly Shape seams = new("M46 18 Q58 44 49 71 M154 18 Q142 44 151 71 M49 162 Q100 172 151 162");
    private static readonly Shape folds = new("""
        M50 72 Q66 110 60 170 L46 170 Z M150 72 Q132 104 138 172 L154 170 Z M118 118 Q126 146 122 174 L113 174 Q120 146 118 118 Z
        M80 134 Q76 156 82 174 L74 174 Q73 154 80 134 Z
        """);
    private static readonly Shape neck = new("M76 8 Q100 14 124 8 Q118 28 100 38 Q82 28 76 8 Z");
    private static readonly Shape cuffs = new("M6 75 L40 91 M194 75 L160 91");
    private static readonly Shape crest = new("M116 50 L132 50 L132 61 Q131 68 124 71 Q117 68 116 61 Z");
    private static readonly Shape shorts = new("M53 160 L147 160 L158 224 Q132 233 106 229 L100 204 L94 229 Q68 233 42 224 Z");
    private static readonly Shape piping = new("M57 166 L47 226 M143 166 L153 226");

    private static readonly Colour shade = Colour.Black.WithAlpha(0.13f);

    /// <summary>Keeps a black kit from sinking into the dark page.</summary>
    private static readonly Colour rimLight = Colour.White.WithAlpha(0.28f);

    public static void Register()
    {
        foreach ((int number, KitLook look) in Kits.All)
            MenuPictures.Add($"KitCosmetics[kit{number}]", Width, Height, new ShirtPicture(look).Paint);
    }

    private void Paint(Painter painter)
    {
        PaintShorts(painter);
        painter.Draw(shirt, kit.Shirt);
        painter.Save();
        painter.Clip(shirt);
        PaintPattern(painter);
        painter.Stroke(cuffs, kit.Trim, 9);
        painter.Draw(folds, shade);
        painter.Stroke(seams, shade, 1.6f);
        painter.Box(
            new Rect(0, 0, Width, 180),
            Fill.Glow(Colour.White.WithAlpha(0.24f), Colour.White.WithAlpha(0), new(0.38f, 0.2f), new(0.45f, 0.6f)));
        painter.Box(new Rect(0, 0, Width, 180), Fill.Slant(Colour.Black.WithAlpha(0), Colour.Black.WithAlpha(0.26f)));
        painter.Restore();
        painter.Stroke(shirt, rimLight, 1.2f);
        painter.Draw(neck, Colour.Lerp(kit.Shirt, Colour.Black, 0.6f));
        painter.Stroke(neck, kit.Trim, 4.5f);
        painter.Draw(crest, Fill.Down(Colour.Hex("#FFE9A8"), Colour.Hex("#D89A2B")));
        painter.Stroke(crest, Colour.Black.WithAlpha(0.4f), 1);
    }

    private void PaintShorts(Painter painter)
    {
        painter.Draw(shorts, kit.Shorts);
        painter.Save();
        painter.Clip(shorts);
        painter.Stroke(piping, kit.Shorts == kit.Trim ? kit.Shirt : kit.Trim, 4);
        painter.Box(new Rect(0, 164, Width, 40), Fill.Down(Colour.Black.WithAlpha(0.5f), Colour.Black.WithAlpha(0)));
        painter.Box(new Rect(40, 160, 120, 76), Fill.Across(Colour.Black.WithAlpha(0), Colour.Black.WithAlpha(0.24f)));
        painter.Restore();
        painter.Stroke(shorts, rimLight, 1.2f);
    }

    private void PaintPattern(Painter painter)
    {
        switch (kit.Pattern)
        {
            case KitPattern.Stripes:
                for (int i = 0; i < 4; i++)
                    painter.Box(new Rect(53 + i * 27, 0, 13, Height), kit.SecondShirt);
                break;
            case KitPattern.Hoops:
                for (int i = 0; i < 4; i++)
                    painter.Box(new Rect(0, 42 + i * 34, Width, 17), kit.SecondShirt);
                break;
            case KitPattern.Halves:
                painter.Box(new Rect(Width / 2, 0, Width / 2, Height), kit.SecondShirt);
                break;
            case KitPattern.Sleeves:
                painter.Draw(sleeves, kit.SecondShirt);
                break;
        }
    }
}
