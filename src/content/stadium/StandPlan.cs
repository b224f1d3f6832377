using System.Numerics;
using static Content.PitchMeasures;

namespace Content;

/// <summary>
/// The ground plan of the stands: a rectangle with round corners in eight pieces, clockwise from the camera's side.
/// A place is a share of the way along a piece and a distance outwards from its front.
/// </summary>
public static class StandPlan
{
    private const float Corner = 9;
    private const float HalfX = HalfLength + EndMargin + 2, HalfZ = HalfWidth + SideMargin + 2;

    public static readonly string[] Names =
        ["StandN", "CornerNE", "StandE", "CornerSE", "StandS", "CornerSW", "StandW", "CornerNW"];

    public static bool IsCorner(int piece) => piece % 2 == 1;

    /// <summary>Seen from the pitch, the way along a piece runs from right to left.</summary>
    public static Vector3 At(int piece, float along, float outwards, float height)
    {
        (Vector2 place, Vector2 direction) = FrontOf(piece, along);
        Vector2 at = place + direction * outwards;
        return new Vector3(at.X, height, at.Y);
    }

    public static Vector3 Outwards(int piece, float along)
    {
        Vector2 direction = FrontOf(piece, along).Direction;
        return new Vector3(direction.X, 0, direction.Y);
    }

    public static float LengthOf(int piece, float outwards) => piece switch
    {
        0 or 4 => 2 * (HalfX - Corner),
        2 or 6 => 2 * (HalfZ - Corner),
        _ => (Corner + outwards) * MathF.PI / 2,
    };

    private static (Vector2 Place, Vector2 Direction) FrontOf(int piece, float along)
    {
        // Quarter turns: the front of piece 0 lies at -z and runs towards -x.
        int quarter = piece / 2;
        bool isLong = quarter % 2 == 0;
        float reach = isLong ? HalfZ : HalfX, half = (isLong ? HalfX : HalfZ) - Corner;
        Vector2 place, direction;
        if (IsCorner(piece))
        {
            (float sin, float cos) = MathF.SinCos(along * MathF.PI / 2);
            direction = new Vector2(-sin, -cos);
            place = new Vector2(-half, -(reach - Corner)) + direction * Corner;
        }
        else
        {
            direction = new Vector2(0, -1);
            place = new Vector2(half * (1 - 2 * along), -reach);
        }
        return (Turn(place, quarter), Turn(direction, quarter));
    }

    private static Vector2 Turn(Vector2 v, int quarters)
    {
        for (int i = 0; i < quarters; i++)
            v = new Vector2(v.Y, -v.X);
        return v;
    }
}
