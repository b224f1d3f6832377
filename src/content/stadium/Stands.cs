using Platform;

namespace Content;

/// <summary>Rows of seats round the pitch, with a roof over all but the camera's side.</summary>
public static class Stands
{
    public const int Rows = 19;
    private const float Tread = 0.82f, FrontHeight = 1.15f, RoofFront = 2.5f;

    /// <summary>The floor of a row, steeper the higher it is, so that everyone sees the near line.</summary>
    public static float HeightOf(int row) => FrontHeight + row * 0.36f + row * row * 0.0065f;

    public static float DistanceOf(int row) => 1.0f + row * Tread;

    public static SceneObject Make(Colour seats)
    {
        var stands = new SceneObject("Stands");
        var stone = new Material("Matte");
        Material chairs = new Material("Matte").Set("_Color", seats);
        var roof = new Material("Matte") { IsTwoSided = true };
        for (int piece = 0; piece < StandPlan.Names.Length; piece++)
        {
            SceneObject stand = stands.AddChild(new SceneObject(StandPlan.Names[piece]));
            stand.Add(new MeshModel(Seating(piece), stone, chairs) { CastsShadow = false });
            bool isOverCamera = piece is 0 or 1 or 7;
            if (!isOverCamera)
                stand.AddChild(new SceneObject("Roof")).Add(new MeshModel(Roof(piece), roof) { CastsShadow = false });
        }
        return stands;
    }

    private static int Steps(int piece) => StandPlan.IsCorner(piece) ? 8 : 1;

    private static Mesh Seating(int piece)
    {
        var builder = new MeshBuilder();
        float back = DistanceOf(Rows);
        builder.Colour = Colour.Hex("#8A93A3");
        Strip(builder, piece, 0, 0, 0, FrontHeight);
        builder.Colour = Colour.Hex("#6F7888");
        Strip(builder, piece, 0, FrontHeight, DistanceOf(0), FrontHeight);
        for (int row = 0; row < Rows; row++)
        {
            // Deeper in the stand, less of the sky reaches the steps.
            float shade = 1 - 0.35f * row / Rows;
            builder.Colour = new Colour(0.40f * shade, 0.43f * shade, 0.49f * shade);
            Strip(builder, piece, DistanceOf(row), HeightOf(row), DistanceOf(row + 1), HeightOf(row));
            Strip(builder, piece, DistanceOf(row + 1), HeightOf(row), DistanceOf(row + 1), HeightOf(row + 1));
        }
        AddBoxes(builder, piece, back, HeightOf(Rows));

        builder.NextPart();
        for (int row = 0; row < Rows; row++)
        {
            float shade = 1 - 0.3f * row / Rows, seat = DistanceOf(row) + Tread * 0.62f, floor = HeightOf(row);
            builder.Colour = new Colour(0.9f * shade, 0.9f * shade, 0.9f * shade);
            Strip(builder, piece, seat, floor + 0.12f, seat + 0.06f, floor + 0.62f);
        }
        builder.Colour = new Colour(0.8f, 0.8f, 0.8f);
        Strip(builder, piece, back - 0.05f, HeightOf(Rows) + 3.25f, back - 0.05f, HeightOf(Rows) + 4.05f);
        return builder.Build(StandPlan.Names[piece]);
    }

    /// <summary>
    /// Behind the last row: a parapet, a row of boxes with lamps behind their glass, and the dark under the roof.
    /// </summary>
    private static void AddBoxes(MeshBuilder builder, int piece, float back, float floor)
    {
        const float sill = 1.1f, lintel = 3.1f, top = 5.2f, width = 3.6f, post = 0.05f;
        builder.Colour = Colour.Hex("#596376");
        Strip(builder, piece, back, floor, back, floor + sill);
        builder.Colour = Colour.Hex("#1A2232");
        Strip(builder, piece, back, floor + sill, back, floor + top);
        int count = (int)(StandPlan.LengthOf(piece, back) / width);
        var random = new Random(piece);
        for (int i = 0; i < count; i++)
        {
            float from = (i + post) / count, to = (i + 1 - post) / count, near = back - 0.05f, lamp = 0.35f
                + random.NextSingle() * 0.5f;
            // Brightest under the ceiling, where the lamps are.
            builder.Colour = Colour.Lerp(Colour.Hex("#26344C"), Colour.Hex("#F2C98A"), lamp * 0.45f);
            Pane(builder, piece, from, to, near, floor + sill + 0.1f, floor + lintel - 0.7f);
            builder.Colour = Colour.Lerp(Colour.Hex("#3A4A66"), Colour.Hex("#FFE2B0"), lamp);
            Pane(builder, piece, from, to, near, floor + lintel - 0.7f, floor + lintel);
        }
    }

    private static void Pane(MeshBuilder builder, int piece, float from, float to, float distance, float low, float high) =>
        builder.Quad(StandPlan.At(piece, from, distance, low), StandPlan.At(piece, from, distance, high),
            StandPlan.At(piece, to, distance, high), StandPlan.At(piece, to, distance, low));

    private static Mesh Roof(int piece)
    {
        var builder = new MeshBuilder();
        float back = DistanceOf(Rows) + 0.5f, height = HeightOf(Rows) + 5.2f;
        builder.Colour = Colour.Hex("#2A3346");
        Strip(builder, piece, RoofFront, height + 1.6f, back, height);
        builder.Colour = Colour.Hex("#DDE3EC");
        Strip(builder, piece, RoofFront, height + 1.6f, RoofFront, height + 2.3f);
        builder.Colour = Colour.Hex("#AEB8C6");
        Strip(builder, piece, RoofFront, height + 2.3f, back, height + 0.7f);
        return builder.Build("roof");
    }

    /// <summary>
    /// A surface along the whole piece between two lines, each given by its distance and height; it faces the pitch or up.
    /// </summary>
    private static void Strip(MeshBuilder builder, int piece, float nearDistance, float nearHeight,
        float farDistance, float farHeight)
    {
        int steps = Steps(piece);
        for (int i = 0; i < steps; i++)
        {
            float from = (float)i / steps, to = (i + 1f) / steps;
            builder.Quad(StandPlan.At(piece, from, nearDistance, nearHeight), StandPlan.At(piece, from, farDistance, farHeight),
                StandPlan.At(piece, to, farDistance, farHeight), StandPlan.At(piece, to, nearDistance, nearHeight));
        }
    }
}
