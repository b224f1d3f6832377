using System.Numerics;
using Platform;

namespace Content;

/// <summary>The stands of the club's own stadium at one level, in metres: x along the pitch, y across it, z up.</summary>
internal sealed class StadiumPlan(int level)
{
    public const float RowDepth = 1.9f, RowRise = 1.25f, FrontWall = 1.6f, RoofClearance = 5, CornerRadius = 6;

    public static readonly Rect Field = Rect.Between(-52, -34, 52, 34);

    /// <summary>Inside the stands.</summary>
    public static readonly Rect Arena = Field.Grow(6);

    // Rows of seats by level. The far stands grow first, so that the near ones hide little; from so many rows on one has a roof.
    private static readonly (int Main, int FarEnd, int Opposite, int NearEnd, int Corners, int RoofedFrom)[] plans =
    [
        (3, 0, 0, 0, 0, 9),
        (6, 3, 2, 0, 0, 6),
        (7, 5, 3, 3, 0, 7),
        (8, 7, 4, 4, 0, 7),
        (10, 8, 5, 5, 4, 8),
        (11, 9, 7, 7, 6, 9),
        (12, 11, 8, 8, 8, 9),
        (13, 12, 10, 10, 10, 11),
        (14, 14, 12, 12, 12, 12),
        (15, 15, 15, 15, 15, 15),
    ];

    /// <summary>
    /// A piece of a stand, between two points of the arena's edge and the directions in which they look outwards.
    /// </summary>
    public readonly record struct Sector(Vector2 From, Vector2 FromOut, Vector2 To, Vector2 ToOut, int Rows)
    {
        public float Depth => Rows * RowDepth;
        public float Height => FrontWall + Rows * RowRise;
        public Vector2 Outward => Vector2.Normalize(FromOut + ToOut);

        public Vector3 At(float along, float depth, float height) =>
            new(Vector2.Lerp(From + FromOut * depth, To + ToOut * depth, along), height);

        public Vector3 Seat(float along, float row) => At(along, row * RowDepth, FrontWall + row * RowRise);
    }

    public (int Main, int FarEnd, int Opposite, int NearEnd, int Corners, int RoofedFrom) Plan =>
        plans[Math.Clamp(level, 1, plans.Length) - 1];

    public Rect Footprint => Rect.Between(
        Arena.X - Plan.FarEnd * RowDepth, Arena.Y - Plan.Main * RowDepth,
        Arena.Right + Plan.NearEnd * RowDepth, Arena.Bottom + Plan.Opposite * RowDepth).Grow(4);

    public bool HasLightsInRoof => Plan.Corners >= Plan.RoofedFrom;

    public bool HasRoof(Sector sector) => sector.Rows >= Plan.RoofedFrom;

    /// <summary>Once round the arena, clockwise from the far corner.</summary>
    public IEnumerable<Sector> Sectors()
    {
        const int PiecesOfCorner = 4;
        Vector3[] corners = Diorama.Corners(Arena.Grow(-CornerRadius));
        int[] rows = [Plan.Main, Plan.NearEnd, Plan.Opposite, Plan.FarEnd];
        for (int side = 0; side < 4; side++)
        {
            Vector2 from = corners[side].AsVector2(), to = corners[(side + 1) % 4].AsVector2();
            float angle = (side - 1) * MathF.PI / 2;
            Vector2 outward = Heading(angle);
            int pieces = side % 2 == 0 ? 13 : 9;
            for (int i = 0; i < pieces; i++)
                yield return new Sector(Along(i), outward, Along(i + 1), outward, rows[side]);
            for (int i = 0; i < PiecesOfCorner; i++)
                yield return new Sector(
                    to + Round(i) * CornerRadius, Round(i), to + Round(i + 1) * CornerRadius, Round(i + 1), Plan.Corners);

            Vector2 Along(int i) => Vector2.Lerp(from, to, i / (float)pieces) + outward * CornerRadius;
            Vector2 Round(int i) => Heading(angle + i * MathF.PI / 2 / PiecesOfCorner);
        }
    }

    public static Vector2 Heading(float radians) => new(MathF.Cos(radians), MathF.Sin(radians));
}
