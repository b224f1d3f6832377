using System.Numerics;
using Platform;
using static Content.PitchMeasures;

namespace Content;

/// <summary>Boards round the pitch with the names of the valley's businesses.</summary>
public static class Hoardings
{
    private const float Height = 0.92f, BoardLength = 9.6f;

    private static readonly (string Name, string Ground, string Text)[] boards =
    [
        ("VALE DAIRY", "#F3F6FB", "#1F5FBF"), ("KESTREL AIR", "#10233F", "#FFFFFF"), ("ORRIN TYRES", "#FFC857", "#161A22"),
        ("BRISVALE", "#0F1A08", "#B9F24A"), ("NORTHBECK", "#B3202C", "#FFFFFF"), ("LUMO LIGHT", "#1C1235", "#C79BFF"),
        ("HALLOW & SONS", "#0E4D3A", "#F4EBD0"), ("TIDEWELL", "#5AB0FF", "#0A1730"),
    ];

    public static SceneObject Make()
    {
        var hoardings = new SceneObject("Hoardings");
        Material[] materials =
        [
            .. boards.Select(static board => new Material("Matte").Set("_BaseMap", Board(board.Name, board.Ground, board.Text)))
        ];
        const float x = HalfLength + EndMargin, z = HalfWidth + SideMargin;
        // Each side starts at another board, so that the camera never sees the same one twice in a row.
        Side(hoardings, materials, new Vector3(-x, 0, z), new Vector3(x, 0, z), 0);
        Side(hoardings, materials, new Vector3(x, 0, z), new Vector3(x, 0, -z), 3);
        Side(hoardings, materials, new Vector3(x, 0, -z), new Vector3(-x, 0, -z), 5);
        Side(hoardings, materials, new Vector3(-x, 0, -z), new Vector3(-x, 0, z), 6);
        return hoardings;
    }

    private static void Side(SceneObject hoardings, Material[] materials, Vector3 from, Vector3 to, int first)
    {
        int count = (int)MathF.Round((to - from).Length() / BoardLength);
        Vector3 up = new(0, Height, 0), step = (to - from) / count, back = Vector3.Normalize(Vector3.Cross(up, step)) * -0.12f;
        var builder = new MeshBuilder();
        for (int i = 0; i < count; i++)
        {
            Vector3 a = from + step * i, b = a + step;
            builder.Quad(a - back * 0.5f, a + up, b + up, b - back * 0.5f);
            builder.NextPart();
        }
        builder.Colour = Colour.Hex("#2A3040");
        builder.Quad(from + up, from + up + back, to + up + back, to + up);
        builder.Quad(to + back, to + back + up, from + back + up, from + back);
        Material[] row = [.. Enumerable.Range(first, count).Select(i => materials[i % materials.Length]), new Material("Matte")];
        hoardings.AddChild(new SceneObject("Side")).Add(new MeshModel(builder.Build("hoarding"), row) { CastsShadow = false });
    }

    private static DrawnPicture Board(string name, string ground, string text)
    {
        const float width = 1024, height = 96;
        var words = new TextLayout(name, new TextStyle(68, FontWeight.Bold, Colour.Hex(text)));
        return new DrawnPicture(width, height, painter =>
        {
            Colour colour = Colour.Hex(ground);
            painter.Box(new Rect(0, 0, width, height), Fill.Down(Colour.Lerp(colour, Colour.White, 0.08f), colour));
            painter.Text(words, new Vector2((width - words.Size.X) / 2, (height - words.Size.Y) / 2), Colour.Hex(text));
        });
    }
}
