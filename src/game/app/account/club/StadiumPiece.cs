namespace Zavo;

/// <summary>A stand at one of the eight places around the pitch.</summary>
public sealed class StadiumPiece
{
    public ZavoConstants.StadiumPosition PieceLocation;
    public long BuildTime { get; set; }
    public StadiumPartID Part { get; set; }
    public int Capacity { get; set; }

    /// <summary>Every stand is as high as the club's level.</summary>
    [JsonIgnore]
    public int PieceLevel => ZavoController.Zavoaccount.ClubLevel;

    [JsonConstructor]
    public StadiumPiece() { }

    public StadiumPiece(ZavoConstants.StadiumPosition piecePos, int level)
    {
        PieceLocation = piecePos;
        Part = piecePos switch
        {
            ZavoConstants.StadiumPosition.North or ZavoConstants.StadiumPosition.South => StadiumPartID.Pitch,
            ZavoConstants.StadiumPosition.East or ZavoConstants.StadiumPosition.West => StadiumPartID.Goal,
            _ => StadiumPartID.Corner,
        };
    }

    public bool UnderConstruction() => BuildTime > 0;
}
