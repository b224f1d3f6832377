using System.Numerics;
using Platform;
using static Content.PitchMeasures;

namespace Content;

/// <summary>
/// The measures of one stand or corner in its own space, where z leads away from the pitch. A place is a share of the way
/// along it, from left to right as the players see it, a distance outwards from its front, and a height.
/// </summary>
internal sealed class StandPlan
{
    /// <summary>The fronts of all pieces make a rectangle with round corners.</summary>
    public const float HalfX = HalfLength + EndMargin + 2, HalfZ = HalfWidth + SideMargin + 2, Rounding = 9;

    /// <summary>Between that of a side and of an end; a stand is stretched to fit its place.</summary>
    public const float StandLength = 72;

    public const float Tread = 0.82f, FrontHeight = 1.25f, BoxesHeight = 5.2f, RoofFront = 2.5f, AisleWidth = 1.3f;

    private static readonly int[] lowerRows = [0, 4, 7, 11, 15, 19, 19, 19, 19];
    private static readonly int[] upperRows = [0, 0, 0, 0, 0, 0, 6, 10, 14];

    public StandPlan(bool isCorner, int level, bool hasOneTier = false)
    {
        (IsCorner, HasBoxes) = (isCorner, level >= 4);
        // Steeper the higher they are, so that everyone sees the near line.
        Lower = [.. Enumerable.Range(0, lowerRows[level] + 1)
            .Select(static row => new Vector2(1 + row * Tread, FloorOf(row)))];
        Upper = hasOneTier || upperRows[level] == 0 ? [] : [.. Enumerable.Range(0, upperRows[level] + 1)
            .Select(row => Lower[^1] + new Vector2(0.3f + row * Tread, BoxesHeight + row * 0.62f))];
    }

    /// <summary>Whether something is behind the front of the stands and below the heads of those who sit there.</summary>
    public static bool IsInCrowd(Vector3 place)
    {
        const float head = 1.2f;
        Vector2 pastRounding = Vector2.Abs(new Vector2(place.X, place.Z)) - new Vector2(HalfX - Rounding, HalfZ - Rounding);
        float outwards = Vector2.Max(pastRounding, Vector2.Zero).Length() - Rounding;
        return outwards > 0 && place.Y < (outwards < 1 ? FrontHeight : FloorOf((outwards - 1) / Tread) + head);
    }

    public bool IsCorner { get; }
    public bool HasBoxes { get; }

    /// <summary>The distance and the height of each row's floor, and of the wall behind the last.</summary>
    public Vector2[] Lower { get; }
    public Vector2[] Upper { get; }

    public IEnumerable<Vector2> Rows => Lower.SkipLast(1).Concat(Upper.SkipLast(1));

    public int Blocks => IsCorner ? 1 : 4;

    /// <summary>Where the roof meets the back wall.</summary>
    public Vector2 Eaves =>
        Upper.Length > 0 ? Upper[^1] + new Vector2(0, 3) : Lower[^1] + new Vector2(0, HasBoxes ? BoxesHeight : 3);

    public float RoofHeight => Eaves.Y + 1.6f;

    private static float FloorOf(float row) => FrontHeight + row * 0.36f + row * row * 0.0065f;

    public float LengthAt(float outwards) => IsCorner ? (Rounding + outwards) * MathF.PI / 2 : StandLength;

    public Vector3 At(float along, float outwards, float height)
    {
        if (!IsCorner)
            return new Vector3((along - 0.5f) * StandLength, height, outwards);
        (float sin, float cos) = MathF.SinCos(along * MathF.PI / 2);
        return new Vector3(sin * (Rounding + outwards), height, cos * (Rounding + outwards));
    }

    /// <summary>The shares of the way at which a block's seats begin and end, between its aisles.</summary>
    public (float From, float To) SeatsOf(int block, float outwards)
    {
        float halfAisle = AisleWidth / 2 / LengthAt(outwards);
        return ((float)block / Blocks + halfAisle, (block + 1f) / Blocks - halfAisle);
    }

    /// <summary>
    /// A surface between two lines, each a distance and a height. It has one side only, so that a camera behind or above
    /// the stand looks through it: towards the pitch when the second line is higher, and up when it is farther.
    /// </summary>
    public void Strip(MeshBuilder builder, Vector2 first, Vector2 second, float from = 0, float to = 1)
    {
        int steps = (int)MathF.Ceiling(8 * (to - from));
        for (int i = 0; i < steps; i++)
        {
            float left = float.Lerp(from, to, (float)i / steps), right = float.Lerp(from, to, (i + 1f) / steps);
            builder.Quad(At(left, first.X, first.Y), At(left, second.X, second.Y),
                At(right, second.X, second.Y), At(right, first.X, first.Y));
        }
    }
}
