/*
 * Holds a club's ground and the rules for a ring of pieces, with stands at even indices and
 * corners at odd ones.
 */
namespace ME;

public sealed class Stadium
{
    public const int MAX_CORNER_LEVEL = 1, MAX_STAND_LEVEL = 8, MAX_STADIUM_CAPACITY = 128000;
    public const int Pieces = 8;

    public StadiumPiece?[] yourStadium = [];
    public int yourGrassCut;
    public bool yourStadiumGenerated;

    public static StadiumPiece?[] SetupStadium(int clubID, bool forceRegen) => new StadiumPiece?[Pieces];

    /// <summary>A stand needs no cap where a finished neighbour closes it.</summary>
    public static StadiumPiece[] CalculateEndCaps(StadiumPiece[] pieces)
    {
        for (int i = 0; i < pieces.Length; i += 2)
        {
            StadiumPiece stand = pieces[i];
            // Caps are only ever cleared, on the given pieces themselves. The first stand's
            // neighbour on this side is the last piece, which closes the ring.
            stand.leftCap &= !Closes(pieces[i == 0 ? ^1 : i - 1], stand);
            stand.rightCap &= !Closes(pieces[i + 1], stand);
        }
        return pieces;
    }

    /// <summary>
    /// True once at least two stands have roof type 1; corners do not count.
    /// </summary>
    public static bool ShouldPieceHaveRoof(StadiumPiece[] pieces) =>
        pieces.Where(static (piece, i) => i % 2 == 0 && piece.roofType == 1).Count() > 1;

    public void SetStadiumPieceAsComplete() { }

    private static bool Closes(StadiumPiece neighbour, StadiumPiece stand) =>
        neighbour.pieceLevel > (stand.isCorner ? 1 : 0) && !neighbour.underConstruction;
}
