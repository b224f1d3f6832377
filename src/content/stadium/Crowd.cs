using System.Numerics;
using Platform;

namespace Content;

/// <summary>
/// The spectators of the stands. Each is a flat figure towards the pitch whose outline and movement the shader makes,
/// so that ten thousand cost little. The home crowd fills the ground, the away crowd has the end on the left.
/// </summary>
public sealed class Crowd : Component
{
    private const float SeatWidth = 0.56f;
    private const int AwayStand = 2;

    private static readonly Colour[] coats =
    [
        Colour.Hex("#2B3242"), Colour.Hex("#454C59"), Colour.Hex("#5B4A3D"), Colour.Hex("#7B8391"), Colour.Hex("#C9CDD4"),
        Colour.Hex("#39506E"), Colour.Hex("#6E3B3B"), Colour.Hex("#3F5A45"),
    ];

    private readonly Material material = new Material("Crowd") { IsTwoSided = true };

    /// <summary>How high they jump, 0 to 1: x the home crowd, y the away crowd.</summary>
    public Vector2 Joy
    {
        get => new(material.GetVector("_Joy").X, material.GetVector("_Joy").Y);
        set => material.Set("_Joy", new Vector4(value.X, value.Y, 0, 0));
    }

    public int Count { get; private set; }

    /// <summary>Seats that many spectators, spread evenly over the seats that there are.</summary>
    public static SceneObject Make(int spectators, Colour[] home, Colour[] away, int seed = 1)
    {
        var item = new SceneObject("Crowd");
        var crowd = item.Add(new Crowd());
        var random = new Random(seed);
        int seats = Enumerable.Range(0, 8).Sum(SeatsIn), left = Math.Min(spectators, seats);
        for (int piece = 0; piece < 8; piece++)
        {
            Mesh mesh = crowd.Fill(piece, piece == AwayStand ? away : home, ref left, ref seats, random);
            item.AddChild(new SceneObject(StandPlan.Names[piece]))
                .Add(new MeshModel(mesh, crowd.material) { CastsShadow = false });
        }
        return item;
    }

    private static int SeatsIn(int piece)
    {
        int seats = 0;
        for (int row = 0; row < Stands.Rows; row++)
            seats += SeatsIn(piece, row);
        return seats;
    }

    private static int SeatsIn(int piece, int row) => (int)(StandPlan.LengthOf(piece, Stands.DistanceOf(row)) / SeatWidth);

    private Mesh Fill(int piece, Colour[] shirts, ref int left, ref int seats, Random random)
    {
        List<Vertex> vertices = [];
        List<int> triangles = [];
        for (int row = 0; row < Stands.Rows; row++)
        {
            int inRow = SeatsIn(piece, row);
            for (int seat = 0; seat < inRow; seat++)
            {
                // Drawn so that exactly the wanted number finds a seat.
                bool isTaken = random.Next(seats--) < left;
                if (!isTaken)
                    continue;
                left--;
                Count++;
                Colour coat = random.NextSingle() < 0.66f ? shirts[random.Next(shirts.Length)] : coats[random.Next(coats.Length)];
                float light = 0.82f + random.NextSingle() * 0.25f, shade = 1 - 0.25f * row / Stands.Rows;
                coat = new Colour(coat.R * light * shade, coat.G * light * shade, coat.B * light * shade, random.NextSingle());
                Seat(vertices, triangles, piece, row, (seat + 0.5f + (random.NextSingle() - 0.5f) * 0.2f) / inRow, coat, random);
            }
        }
        var mesh = new Mesh("crowd");
        mesh.Set([.. vertices], [.. triangles]);
        return mesh;
    }

    private static void Seat(List<Vertex> vertices, List<int> triangles, int piece, int row, float along,
        Colour coat, Random random)
    {
        const float halfWidth = 0.34f, height = 1.15f;
        Vector3 foot = StandPlan.At(piece, along, Stands.DistanceOf(row) + 0.3f,
            Stands.HeightOf(row) + 0.18f + random.NextSingle() * 0.12f);
        Vector3 outwards = StandPlan.Outwards(piece, along);
        Vector3 side = new Vector3(outwards.Z, 0, -outwards.X) * halfWidth, up = outwards * 0.12f + new Vector3(0, height, 0);
        // The normal carries what the shader needs of each person: its own moment, and its side.
        var person = new Vector3(random.NextSingle(), piece == AwayStand ? 1 : 0, 0);
        int first = vertices.Count;
        Colour32 colour = coat.ToBytes();
        vertices.Add(new Vertex(foot - side, person, new Vector2(-halfWidth, 0), colour));
        vertices.Add(new Vertex(foot - side + up, person, new Vector2(-halfWidth, height), colour));
        vertices.Add(new Vertex(foot + side + up, person, new Vector2(halfWidth, height), colour));
        vertices.Add(new Vertex(foot + side, person, new Vector2(halfWidth, 0), colour));
        triangles.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
    }
}
