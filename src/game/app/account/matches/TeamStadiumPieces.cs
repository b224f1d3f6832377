/*
 * Describes one piece of a stadium in four numbers, 0 until set.
 */
namespace Zavo;

public sealed class TeamStadiumPieces
{
    public int Capacity, Part, PieceLevel, PieceLocation;
}
