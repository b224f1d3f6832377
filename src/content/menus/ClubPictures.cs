using System.Numerics;
using Newtonsoft.Json.Linq;
using Platform;

namespace Content;

/// <summary>Kits and nameplates as the club's editor and the shop show them.</summary>
public static class ClubPictures
{
    private const int Nameplates = 45;

    private static readonly Colour[] plateColours =
    [
        .. new[]
        {
            "#3F6FD8", "#C8102E", "#2FA864", "#7C3AED", "#E2662B", "#0F8C8C", "#B08D3C", "#5B6785", "#D8477F", "#1F9BCF",
            "#6B8F2A",
        }.Select(Colour.Hex),
    ];

    private static readonly Shape shirt = new(
        "M62 22 L24 40 L8 88 L38 98 L44 78 L44 176 L136 176 L136 78 L142 98 L172 88 L156 40 L118 22 Q90 46 62 22 Z");
    private static readonly Shape sleeves = new("M62 22 L24 40 L8 88 L38 98 L52 50 Z M118 22 L156 40 L172 88 L142 98 L128 50 Z");

    public static void Register()
    {
        using var file = new StreamReader(typeof(ClubPictures).Assembly.GetManifestResourceStream("kits")!);
        foreach (JToken kit in JArray.Parse(file.ReadToEnd()))
        {
            (string style, Colour main, Colour trim) = ((string)kit["style"]!, ColourOf(kit["shirt"]), ColourOf(kit["trim"]));
            Colour second = kit["stripe"] is { } stripe && (string)stripe! != "" ? ColourOf(stripe) : trim;
            Add($"KitCosmetics[kit{kit["id"]}]", 180, 190, painter => PaintShirt(painter, style, main, second, trim));
        }
        for (int number = 1; number <= Nameplates; number++)
        {
            int own = number;
            Add($"NameplateCosmetics[nameplate{number}]", 480, 96, painter => PaintNameplate(painter, own));
        }
    }

    private static Colour ColourOf(JToken? hex) => Colour.Hex("#" + (string)hex!);

    private static void Add(string name, float width, float height, Action<Painter> paint)
    {
        var picture = new DrawnPicture(width, height, paint);
        Resources.Register<Picture>(name, () => picture);
    }

    private static void PaintShirt(Painter painter, string style, Colour main, Colour second, Colour trim)
    {
        painter.Draw(shirt, main);
        painter.Save();
        painter.Clip(shirt);
        switch (style)
        {
            case "Stripes":
                for (int i = 0; i < 5; i++)
                    painter.Box(new Rect(36 + i * 24, 0, 12, 190), second);
                break;
            case "Hoops":
                for (int i = 0; i < 4; i++)
                    painter.Box(new Rect(0, 52 + i * 34, 180, 17), second);
                break;
            case "HalfHalf":
                painter.Box(new Rect(90, 0, 90, 190), second);
                break;
            case "Sleeves":
                painter.Draw(sleeves, second);
                break;
        }
        painter.Box(new Rect(0, 0, 180, 190), Fill.Across(Colour.White.WithAlpha(0.10f), Colour.Black.WithAlpha(0.22f)));
        painter.Restore();
        painter.Stroke(new Shape("M62 22 Q90 48 118 22"), trim, 7);
        painter.Stroke(new Shape("M9 86 L38 96 M171 86 L142 96"), trim, 6);
    }

    /// <summary>A band of colour with a pattern; number and colours go round together, so that no two are alike.</summary>
    private static void PaintNameplate(Painter painter, int number)
    {
        Colour from = plateColours[number % plateColours.Length];
        Colour to = Colour.Lerp(plateColours[number * 5 % plateColours.Length], Colour.Black, 0.45f);
        var area = new Rect(0, 0, 480, 96);
        painter.Save();
        painter.Clip(area, 16);
        painter.Box(area, Fill.Across(from, to));
        Colour line = Colour.White.WithAlpha(0.12f);
        for (int i = 0; i < 14; i++)
        {
            switch (number % 4)
            {
                case 0:
                    painter.Line(new Vector2(i * 48 - 96, 96), new Vector2(i * 48, 0), line, 16);
                    break;
                case 1:
                    painter.Stroke(new Shape($"M{i * 48 - 60} 0 L{i * 48 - 12} 48 L{i * 48 - 60} 96"), line, 12);
                    break;
                case 2:
                    painter.Oval(new Rect(i * 40 - 10, i % 2 * 44, 36, 36), line);
                    break;
                default:
                    painter.Box(new Rect(i * 40, 0, 3, 96), line);
                    break;
            }
        }
        painter.Restore();
    }
}
