using System.Numerics;
using Platform;

namespace Content;

/// <summary>The crest and the trophy of each division, numbered from 1 for the lowest. Both grow finer on the way up.</summary>
public static class HonourPictures
{
    private const float Size = 200;
    private const int Divisions = 10;

    private static readonly string[] divisionColours =
        ["#8996AD", "#B9834F", "#3FBF7F", "#2FB5C4", "#4FA3F7", "#6B74FA", "#A678FF", "#F0609B", "#FF7A4C", "#FFC857"];

    private static readonly (Colour Light, Colour Dark) bronze = (Colour.Hex("#F3BE8B"), Colour.Hex("#8A4E22")),
        silver = (Colour.Hex("#F6FAFF"), Colour.Hex("#7786A0")), gold = (Colour.Hex("#FFF0A8"), Colour.Hex("#C07F12"));

    private static readonly Shape shield =
        new("M100 26 Q132 42 164 40 L164 108 Q164 164 100 194 Q36 164 36 108 L36 40 Q68 42 100 26 Z");
    private static readonly Shape wing = new("M38 62 L2 52 Q4 72 20 82 L8 82 Q12 100 26 106 L18 108 Q24 126 40 130 Z");
    private static readonly Shape crown = new("M70 36 L64 6 L84 20 L100 0 L116 20 L136 6 L130 36 Z");
    private static readonly Shape star =
        new("M0 -12 L3.2 -4.4 L11.4 -3.7 L5.2 1.7 L7 9.7 L0 5.5 L-7 9.7 L-5.2 1.7 L-11.4 -3.7 L-3.2 -4.4 Z");
    private static readonly Shape stem = new("M92 112 L108 112 Q104 140 124 158 L76 158 Q96 140 92 112 Z");

    /// <summary>From a shallow bowl to a tall cup.</summary>
    private static readonly (Shape Cup, Shape Handle, float Rim, float HalfWidth)[] cups =
    [
        (new("M56 66 L144 66 Q142 118 100 122 Q58 118 56 66 Z"), new("M58 76 Q34 74 40 92 Q46 106 72 108"), 66, 44),
        (new("M62 44 L138 44 Q142 112 100 124 Q58 112 62 44 Z"), new("M62 56 Q30 50 38 78 Q46 102 76 108"), 44, 38),
        (new("M66 28 L134 28 Q124 46 138 68 Q144 112 100 126 Q56 112 62 68 Q76 46 66 28 Z"),
            new("M68 48 Q26 22 30 62 Q36 100 74 112"), 28, 34),
    ];

    public static void Register()
    {
        for (int number = 1; number <= Divisions; number++)
        {
            int division = number - 1;
            Add($"DivisionIcons[DivIcon{number}]", painter => PaintCrest(painter, division));
            Add($"TrophyImages[Cab_Trophy{number}]", painter => PaintTrophy(painter, division));
        }
    }

    internal static void Write(Painter painter, string words, float size, Vector2 centre, Colour colour)
    {
        var text = new TextLayout(words, new TextStyle(size, FontWeight.Bold, colour));
        painter.Text(text, centre - text.Size / 2, colour);
    }

    internal static void PaintStar(Painter painter, Vector2 centre, float scale, Fill fill)
    {
        painter.Save();
        painter.Transform(Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(centre));
        painter.Draw(star, fill);
        painter.Restore();
    }

    private static void Add(string name, Action<Painter> paint) => MenuPictures.Add(name, Size, Size, paint);

    private static (Colour Light, Colour Dark) MetalOf(int division) => division < 4 ? bronze : division < 7 ? silver : gold;

    private static void OnBothSides(Painter painter, Action paint)
    {
        paint();
        painter.Save();
        painter.Transform(Matrix3x2.CreateScale(-1, 1, new Vector2(Size / 2)));
        paint();
        painter.Restore();
    }

    private static void PaintCrest(Painter painter, int division)
    {
        Colour colour = Colour.Hex(divisionColours[division]);
        (Colour light, Colour dark) = MetalOf(division);
        Fill metal = Fill.Slant(light, dark);

        if (division >= 4)
            OnBothSides(painter, () => painter.Draw(wing, metal));
        if (division == Divisions - 1)
            painter.Draw(crown, metal);

        painter.Draw(shield, Fill.Down(Colour.Lerp(colour, Look.GroundTop, 0.15f), Colour.Lerp(colour, Look.GroundTop, 0.72f)));
        painter.Save();
        painter.Clip(shield);
        painter.Box(new Rect(0, 0, Size / 2, Size), Colour.White.WithAlpha(0.1f));
        painter.Draw(new Shape("M30 138 L100 160 L170 138 L170 150 L100 172 L30 150 Z"), colour);
        painter.Restore();
        painter.Stroke(shield, metal, 8);

        int stars = division switch { < 2 => 0, < 5 => 1, < 8 => 2, _ => 3 };
        for (int i = 0; i < stars; i++)
            PaintStar(painter, new Vector2(100 + (i - (stars - 1) / 2f) * 24, 58), 0.85f, light);

        Write(painter, $"{Divisions - division}", 76, new Vector2(100, stars == 0 ? 96 : 106), Colour.White);
    }

    private static void PaintTrophy(Painter painter, int division)
    {
        (Colour light, Colour dark) = MetalOf(division);
        (Shape cup, Shape handle, float rim, float halfWidth) = cups[division < 2 ? 0 : division < 6 ? 1 : 2];
        var metal = Fill.Glow(light, dark, new Vector2(0.35f, 0.25f), new Vector2(0.75f, 0.95f));
        Colour ribbon = Colour.Hex(divisionColours[division]);

        OnBothSides(painter, () =>
        {
            if (division >= 3)
                painter.Draw(new Shape("M42 88 Q28 116 30 146 L38 138 L46 148 Q42 118 52 96 Z"), ribbon);

            painter.Stroke(handle, Fill.Down(light, dark), 7);
        });
        painter.Draw(stem, Fill.Across(light, dark));
        painter.Draw(cup, metal);
        painter.Box(new Rect(96 - halfWidth, rim - 4, 2 * halfWidth + 8, 8), Fill.Across(light, dark), 4);
        painter.Oval(new Rect(87, 118, 26, 10), Fill.Across(light, dark));
        PaintStar(painter, new Vector2(100, 88), 1.4f, dark.WithAlpha(0.75f));
        if (division == Divisions - 1)
        {
            painter.Draw(new Shape("M70 25 Q100 2 130 25 Z"), metal);
            PaintStar(painter, new Vector2(100, 9), 0.75f, light);
        }

        painter.Box(new Rect(66, 158, 68, 34), Fill.Across(Colour.Hex("#39425A"), Colour.Hex("#141A28")), 4);
        painter.Box(new Rect(58, 190, 84, 10), Fill.Across(light, dark), 3);
        painter.Box(new Rect(82, 163, 36, 23), Fill.Slant(light, dark), 3);
        Write(painter, $"{Divisions - division}", 19, new Vector2(100, 174.5f), Colour.Hex("#1A1408"));
    }
}
