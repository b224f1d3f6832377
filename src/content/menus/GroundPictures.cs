using System.Numerics;
using Platform;

namespace Content;

/// <summary>What a stadium's pitch can be dressed in: flags for its corners, and patterns for its grass.</summary>
internal static class GroundPictures
{
    private const float Size = 160;

    /// <summary>The colours that the club's other stadium goods have, by their numbers.</summary>
    private static readonly Colour[] cloths =
    [
        Colour.Hex("#8A94A8"), Colour.Hex("#3B6BE0"), Colour.Hex("#2FAE5F"), Colour.Hex("#37C5CF"), Colour.Hex("#F28A2E"),
        Colour.Hex("#D24CC0"), Colour.Hex("#E0434B"), Colour.Hex("#F3F6FB"), Colour.Hex("#F6CF3A"), Colour.Hex("#232B3D"),
    ];

    private static readonly Colour light = Colour.Hex("#4FC074"), dark = Colour.Hex("#35A05A");

    /// <summary>Whether a place on the grass, from -1 to 1 each way, is mown towards the eye.</summary>
    private static readonly Func<Vector2, bool>[] patterns =
    [
        static at => IsOdd(at.X * 4), static at => IsOdd(at.Y * 4), static at => IsOdd(at.X * 4) != IsOdd(at.Y * 4),
        static at => IsOdd((at.X + at.Y) * 3) != IsOdd((at.X - at.Y) * 3), static at => IsOdd(at.Length() * 5), static _ => true,
    ];

    public static void Register()
    {
        foreach ((int i, Colour cloth) in cloths.Index())
            Add($"CornerFlagCosmetics[flag{i + 1}]", painter => PaintFlag(painter, cloth));
        foreach ((int i, Func<Vector2, bool> pattern) in patterns.Index())
            Add($"PitchCosmetics[pitch{i + 1}]", painter => PaintPitch(painter, pattern));
    }

    private static void Add(string name, Action<Painter> paint) => MenuPictures.Add(name, Size, Size, paint);

    private static bool IsOdd(float stripe) => ((int)MathF.Floor(stripe) & 1) != 0;

    private static void PaintFlag(Painter painter, Colour cloth)
    {
        painter.Oval(new Rect(16, 132, 76, 18), Look.GroundTop.WithAlpha(0.4f));
        painter.Box(new Rect(50, 16, 7, 126), Fill.Across(Look.Ink, Look.Quiet), 3.5f);
        var shape = new Shape("M57 20 C78 10 92 34 124 24 L124 74 C92 84 78 60 57 70 Z");
        painter.Draw(shape, Fill.Across(cloth, Colour.Lerp(cloth, Look.GroundTop, 0.3f)));
    }

    private static void PaintPitch(Painter painter, Func<Vector2, bool> isLight)
    {
        const int Cells = 48;
        var field = new Rect(6, 28, Size - 12, Size - 56);
        painter.Save();
        painter.Clip(field, 10);
        painter.Box(field, dark);
        for (int y = 0; y < Cells; y++)
        {
            for (int x = 0; x < Cells; x++)
            {
                if (isLight(new Vector2((x + 0.5f) / Cells, (y + 0.5f) / Cells) * 2 - Vector2.One))
                    painter.Box(new Rect(field.X + field.Width * x / Cells, field.Y + field.Height * y / Cells,
                        field.Width / Cells + 0.5f, field.Height / Cells + 0.5f), light);
            }
        }
        painter.Restore();
        painter.Frame(field, Look.Ink.WithAlpha(0.8f), 2, 10);
        painter.Line(new(Size / 2, field.Y), new(Size / 2, field.Bottom), Look.Ink.WithAlpha(0.8f), 2);
        painter.Arc(new Rect(Size / 2 - 16, Size / 2 - 16, 32, 32), 0, 360, Look.Ink.WithAlpha(0.8f), 2);
    }
}
