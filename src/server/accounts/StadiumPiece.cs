namespace Server;

/// <summary>A stand; the places go round the pitch, north first.</summary>
public sealed record StadiumPiece(int PieceLocation)
{
    private const int Corner = 0, Side = 1, Goal = 2;

    public int Part => PieceLocation % 2 == 1 ? Corner : PieceLocation % 4 == 0 ? Side : Goal;
    public long BuildTime { get; set; }
}
