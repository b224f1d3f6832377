using System.Numerics;
using ME;
using Platform;
using static Content.PitchMeasures;

namespace Content;

/// <summary>A band of screens round the pitch with the names of the valley's businesses.</summary>
public static class Hoardings
{
    private const float Height = 0.92f, BoardWidth = 768, BoardHeight = 80;

    private static readonly (string Name, string Ground, string Text)[] boards =
    [
        ("VALE DAIRY", "#C9D3E2", "#1A4C96"), ("KESTREL AIR", "#10233F", "#E6ECF5"), ("ORRIN TYRES", "#D9A845", "#161A22"),
        ("BRISVALE", "#0F1A08", "#B9F24A"), ("NORTHBECK", "#96202A", "#F3E6E6"), ("LOXEN LIGHT", "#1C1235", "#C79BFF"),
        ("HALLOW & SONS", "#0E4D3A", "#F4EBD0"), ("TIDEWELL", "#4A8FD0", "#0A1730"),
    ];

    private static readonly Picture band = new DrawnPicture(BoardWidth * boards.Length, BoardHeight, Paint);

    public static void Register() => Resources.Register("PitchHoardingQuon", static () => band);

    /// <summary>They rest for most of a round and then glide on, so that they don't pull the eye from the ball.</summary>
    public static MatchBillboardController Controller() => new()
    {
        scrollingAnimCurves =
        [
            Resting((0, 0), (0.7f, 0), (1, 1)),
            Resting((0, 0), (0.3f, 0), (0.5f, 0.5f), (0.8f, 0.5f), (1, 1)),
            Resting((0, 0), (0.35f, 0), (0.5f, -0.25f), (0.85f, -0.25f), (1, 0)),
        ],
    };

    /// <summary>All but the game's own board.</summary>
    internal static (string Name, Colour Ground, Colour Ink)[] Firms =>
    [
        .. boards.Where(static board => board.Name != "BRISVALE")
            .Select(static board => (board.Name, Colour.Hex(board.Ground), Colour.Hex(board.Text))),
    ];

    public static SceneObject Make()
    {
        const float x = HalfLength + EndMargin, z = HalfWidth + SideMargin, cut = 2.5f;
        Vector3[] corners =
        [
            new(cut - x, 0, z), new(x - cut, 0, z), new(x, 0, z - cut), new(x, 0, cut - z),
            new(x - cut, 0, -z), new(cut - x, 0, -z), new(-x, 0, cut - z), new(-x, 0, z - cut), new(cut - x, 0, z),
        ];
        (Vector3 From, Vector3 To)[] sides = [.. corners.Zip(corners.Skip(1))];
        Vector3 up = new(0, Height, 0);
        var builder = new MeshBuilder();
        float way = 0;
        // The way round is counted in heights of a board, so that a picture of any width keeps its shape.
        foreach ((Vector3 from, Vector3 to) in sides)
            builder.Quad(from, from + up, to + up, to, new Vector4(way, 0, way += Vector3.Distance(from, to) / Height, 1));
        builder.NextPart().Colour = Colour.Hex("#2A3040");
        foreach ((Vector3 from, Vector3 to) in sides)
        {
            Vector3 back = Vector3.Normalize(Vector3.Cross(up, to - from)) * -0.16f;
            builder.Quad(from + up, from + up + back, to + up + back, to + up);
            builder.Quad(to + back, to + back + up, from + back + up, from + back);
        }
        var hoardings = new SceneObject("Hoardings");
        hoardings.Add(new MeshModel(builder.Build("hoardings"),
            new Material("Hoarding").Set(MatchBillboardController.TEXTURE_1_ID, band), new Material("Matte")));
        return hoardings;
    }

    private static Curve Resting(params (float Time, float Offset)[] stops) =>
        new([.. stops.Select(static stop => new CurveKey(stop.Time, stop.Offset, 0, 0))]);

    private static void Paint(Painter painter)
    {
        foreach ((int i, (string name, string ground, string text)) in boards.Index())
        {
            var words = new TextLayout(name, new TextStyle(54, FontWeight.Bold, Colour.Hex(text)));
            Colour colour = Colour.Hex(ground);
            painter.Box(new Rect(i * BoardWidth, 0, BoardWidth, BoardHeight),
                Fill.Down(Colour.Lerp(colour, Colour.White, 0.08f), colour));
            painter.Text(words, new Vector2((i + 0.5f) * BoardWidth, BoardHeight / 2) - words.Size / 2, Colour.Hex(text));
        }
    }
}
