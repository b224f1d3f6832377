/*
 * Describes one position of the ring and works out which support pillars its model shows.
 * ShouldDisableSupports finds the two neighbours by position, picks the left pillar itself and
 * leaves the right side to MeetRightNeighbour. It changes only models, never the levels it reads.
 * The generator runs it for each piece once all the models exist.
 */
using static ME.StadiumGenerator;
using static ME.StadiumGenerator.StadiumPos;

namespace ME;

/// <summary>What is to stand at one of the eight positions round the pitch.</summary>
public sealed class StadiumPiece
{
    /// <summary>Whatever a club has built, a match is played in a ground of this size.</summary>
    public const int MatchLevel = 5;

    public StadiumPos pieceLocation;
    public int pieceLevel;

    /// <summary>0 is none.</summary>
    public int roofType;
    public bool isCorner, underConstruction;
    public bool leftCap = true, rightCap = true;

    public StadiumPiece() { }

    /// <summary>
    /// Anything that is not one of the four main directions is a corner.
    /// </summary>
    public StadiumPiece(StadiumPos piecePos, int level) =>
        (pieceLocation, pieceLevel, isCorner) = (piecePos, level, piecePos is not (NORTH or EAST or SOUTH or WEST));

    /// <summary>
    /// The position is cast by number, so both enumerations must list the positions in the same
    /// order.
    /// </summary>
    public StadiumPiece(MatchdayStadiumPiece piece)
    {
        (pieceLocation, pieceLevel, roofType) = ((StadiumPos)piece.location, MatchLevel, piece.roofType);
        (isCorner, underConstruction) = (piece.isCorner, piece.underConstruction);
        (leftCap, rightCap) = (piece.leftCap, piece.rightCap);
    }

    /// <summary>
    /// Left is the next position clockwise, with NORTH_WEST (7) leading back to NORTH (0).
    /// </summary>
    private StadiumPos Left => (StadiumPos)(((int)pieceLocation + 1) % Stadium.Pieces);
    /// <summary>
    /// Adding 8 first keeps the number from going negative: NORTH gives 7, NORTH_WEST.
    /// </summary>
    private StadiumPos Right => (StadiumPos)(((int)pieceLocation + Stadium.Pieces - 1) % Stadium.Pieces);

    public string GetStandName() => pieceLocation switch
    {
        NORTH => "North",
        NORTH_EAST => "North East",
        EAST => "East",
        SOUTH_EAST => "South East",
        SOUTH => "South",
        SOUTH_WEST => "South West",
        WEST => "West",
        NORTH_WEST => "North West",
        _ => "UNKNOWN",
    };

    /// <summary>Shows the pillars that suit the heights of its neighbours.</summary>
    public void ShouldDisableSupports(StadiumPiece[] stadium, StadiumPieceModel myModel, bool updateBothAdj, int overrideValue)
    {
        // A model without left pillars is left as it is, its right support included.
        if (myModel.leftSupportParent is not { Children.Count: > 0 } supports)
            return;
        // No child has index -1, so this hides them all.
        ShowOnly(supports, -1);
        foreach (StadiumPiece other in stadium)
        {
            if (other.pieceLocation == Left)
                ShowOnly(supports, other.pieceLevel >= 3 ? Math.Min(other.pieceLevel, Stadium.MAX_STAND_LEVEL) - 1 : 1);
            if (other.pieceLocation == Right)
                MeetRightNeighbour(other, myModel, updateBothAdj, overrideValue == -1 ? pieceLevel : overrideValue);
        }
        foreach (StadiumPiece other in stadium)
        {
            if (other.pieceLevel <= 2 && (pieceLocation, other.pieceLocation)
                is (NORTH, NORTH_WEST) or (EAST, SOUTH_EAST) or (SOUTH, SOUTH_WEST) or (WEST, NORTH_EAST))
                myModel.rightSupport?.SetActive(true);
        }
    }

    private void MeetRightNeighbour(StadiumPiece neighbour, StadiumPieceModel myModel, bool updateBothAdj, int support)
    {
        // These three positions skip the check of their own right support here.
        if (pieceLocation is not (NORTH or SOUTH or WEST))
        {
            if (myModel.rightSupport == null)
                return;
            // The support is needed only beside a low neighbour: up to level 2 for EAST and
            // SOUTH_WEST, up to 1 for the others. It is switched on here and never off.
            if (neighbour.pieceLevel <= (pieceLocation is EAST or SOUTH_WEST ? 2 : 1))
                myModel.rightSupport.SetActive(true);
        }
        // The neighbour's model is changed only on request; PerformSupportCheck passes false, as
        // it visits each piece anyway.
        if (!updateBothAdj || Instance?.AnchorOf(Right).GetInChildren<StadiumPieceModel>()?.leftSupportParent is not { } theirs)
            return;
        theirs.SetActive(true);
        ShowOnly(theirs, support);
    }

    private static void ShowOnly(SceneObject parent, int child)
    {
        for (int i = 0; i < parent.Children.Count; i++)
            parent.Children[i].SetActive(i == child);
    }
}
