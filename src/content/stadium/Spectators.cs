using System.Numerics;
using ME;
using ME.Crowds;
using Platform;

namespace Content;

/// <summary>The seats of a block, and the pictures from which the shader makes those who sit on them.</summary>
internal static class Spectators
{
    private const float SeatWidth = 0.58f;
    private const int Kinds = 4, CellWidth = 128, CellHeight = 256;

    /// <summary>What a cell of the picture shows, in metres above the row's floor. The shader has the same figures.</summary>
    private const float Wide = 0.76f, Lowest = 0.5f, Highest = 2.1f;

    private enum Pose { Sitting, Disappointed, Standing, Cheering }

    private static readonly Colour[] coats =
    [
        Colour.Hex("#2B3242"), Colour.Hex("#454C59"), Colour.Hex("#5B4A3D"), Colour.Hex("#6B7381"), Colour.Hex("#9DA2AB"),
        Colour.Hex("#39506E"), Colour.Hex("#33363C"), Colour.Hex("#3F5245"),
    ];

    /// <summary>
    /// A column for each pose and a row for each kind of person. Red is his coat, green his skin, blue his scarf.
    /// </summary>
    public static Picture Poses { get; } = new DrawnPicture(4 * CellWidth, Kinds * CellHeight, static painter =>
    {
        foreach (Pose pose in Enum.GetValues<Pose>())
        {
            for (int kind = 0; kind < Kinds; kind++)
            {
                painter.Save();
                painter.Clip(new Rect((int)pose * CellWidth, kind * CellHeight, CellWidth, CellHeight - 8));
                painter.Transform(Matrix3x2.CreateTranslation(0, -Highest * 100)
                    * Matrix3x2.CreateScale(CellWidth / Wide / 100, -CellHeight / (Highest - Lowest) / 100)
                    * Matrix3x2.CreateTranslation(((int)pose + 0.5f) * CellWidth, kind * CellHeight));
                Draw(painter, pose, kind);
                painter.Restore();
            }
        }
    });

    /// <summary>
    /// Over a stand from left to right and from its front up: how many wear the first colour, how many the second.
    /// </summary>
    public static Picture Colours { get; } = new DrawnPicture(64, 32, static painter =>
    {
        (float First, float Second)[] blocks = [(0.4f, 0.1f), (0.82f, 0.08f), (0.25f, 0.55f), (0.7f, 0.1f)];
        foreach ((int i, (float first, float second)) in blocks.Index())
            painter.Box(new Rect(i * 16, 0, 16, 32),
                Fill.Down(new Colour(first, second, 0), new Colour(first * 0.6f, second * 0.6f, 0)));
    });

    public static ParticleCrowd AddBlock(SceneObject piece, StandPlan plan, int block)
    {
        Mesh seats = Seats(plan, block);
        MeshModel model = piece.Part($"Crowd{block}", new Mesh("crowd"));
        // The rows of a corner are not straight, and so no place for flags.
        if (!plan.IsCorner)
            model.Object.Add(new CrowdSegment { m_crowdMesh = seats });
        return model.Object.Add(new ParticleCrowd(model, seats));
    }

    /// <summary>
    /// The normal carries a seat's place in the picture of colours and a lot; the colour its owner's coat and skin.
    /// </summary>
    private static Mesh Seats(StandPlan plan, int block)
    {
        List<Vertex> seats = [];
        var random = new Random(block + (plan.IsCorner ? 8 : 0));
        foreach (Vector2 row in plan.Rows.Reverse())
        {
            (float from, float to) = plan.SeatsOf(block, row.X);
            int count = (int)((to - from) * plan.LengthAt(row.X) / SeatWidth);
            for (int seat = 0; seat < count; seat++)
            {
                float along = float.Lerp(from, to, (seat + 0.35f + 0.3f * random.NextSingle()) / count);
                var own = new Vector3(plan.IsCorner ? 0.1f : along, row.Y / plan.Eaves.Y, random.NextSingle());
                Colour coat = coats[random.Next(coats.Length)].WithAlpha(MathF.Sqrt(random.NextSingle()));
                seats.Add(new Vertex(plan.At(along, row.X + 0.3f, row.Y), own, default, coat.ToBytes()));
            }
        }
        var mesh = new Mesh("seats");
        mesh.Set([.. seats], []);
        return mesh;
    }

    /// <summary>In centimetres, upwards from the floor.</summary>
    private static void Draw(Painter painter, Pose pose, int kind)
    {
        Colour coat = new(0.95f, 0, 0), sleeve = new(0.72f, 0, 0), skin = new(0, 0.95f, 0), scarf = new(0, 0, 1);
        float shoulders = pose switch { Pose.Sitting => 102, Pose.Disappointed => 94, _ => 140 } - kind * 2;
        float half = 20 - kind, chin = shoulders + (pose == Pose.Disappointed ? -6 : 3);
        // Knees in the shade of the row before, so that the rows stand out from each other.
        bool sits = pose is Pose.Sitting or Pose.Disappointed;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            painter.Box(new Rect(side * (half - 9) - 8, 30, 16, sits ? 37 : 60), new Colour(0.13f, 0.05f, 0.05f), 6);
        float hem = sits ? 60 : 72;
        painter.Box(new Rect(-half, hem, 2 * half, shoulders - hem), Fill.Down(new Colour(0.3f, 0, 0), coat), 10);
        painter.Box(new Rect(-4, shoulders - 3, 8, 10), new Colour(0, 0.6f, 0));
        if (kind % 2 == 1 && pose != Pose.Cheering)
        {
            painter.Box(new Rect(-10, shoulders - 5, 20, 8), scarf, 4);
            painter.Box(new Rect(2, shoulders - 34, 8, 32), scarf, 2);
        }
        Colour hair = kind == 2 ? scarf : new Colour(0, 0.16f + kind * 0.07f, 0);
        painter.Oval(new Rect(-10.5f, chin + (kind == 3 ? -2 : 5), 21, kind == 3 ? 28 : 21), hair);
        painter.Oval(new Rect(-8.5f, chin, 17, pose == Pose.Disappointed ? 12 : 19.5f),
            Fill.Across(skin, new Colour(0, 0.72f, 0)));
        if (pose == Pose.Cheering && kind % 2 == 1)
            painter.Box(new Rect(-30, shoulders + 46, 60, 13), scarf, 2);

        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            // From the shoulder, sideways and up.
            (Vector2 elbow, Vector2 hand) = (pose, kind) switch
            {
                (Pose.Cheering, 2) when side < 0 => (new Vector2(11, -14), new Vector2(9, 12)),
                (Pose.Cheering, _) => (new Vector2(10, 22), new Vector2(kind == 0 ? 15 : 10, 52)),
                (Pose.Disappointed, 0 or 3) => (new Vector2(14, 8), new Vector2(-9, 20)),
                (Pose.Disappointed, _) => (new Vector2(0, -26), new Vector2(-10, 4)),
                (Pose.Standing, 0 or 3) => (new Vector2(7, -24), new Vector2(-13, -12)),
                _ => (new Vector2(6, -25), new Vector2(kind == 1 ? -14 : 2, -40)),
            };
            Vector2 joint = new(side * (half - 3), shoulders - 8), mirror = new(side, 1);
            painter.Stroke(Shape.Lines([joint, joint + elbow * mirror, joint + hand * mirror]), sleeve, 9);
            painter.Oval(new Rect(joint.X + hand.X * side - 4.5f, joint.Y + hand.Y - 5, 9, 10), skin);
        }
    }
}
