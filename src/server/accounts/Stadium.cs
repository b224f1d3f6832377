namespace Server;

public sealed class Stadium
{
    public const int NoUpgrade = -1;

    public string Name { get; set; } = "";
    public int Level { get; set; } = 1;

    /// <summary>When the running upgrade ends.</summary>
    public long BuildTime { get; set; } = NoUpgrade;

    public int UpgradeTargetLevel { get; set; } = NoUpgrade;
    public string Colour { get; set; } = "000000";
    public int Pitch { get; set; }
    public List<StadiumPiece> StadiumPieces { get; set; } = [.. Enumerable.Range(0, 8).Select(place => new StadiumPiece(place))];
}

/// <summary>A stand; the places go round the pitch, north first.</summary>
public sealed record StadiumPiece(int PieceLocation)
{
    private const int Corner = 0, Side = 1, Goal = 2;

    public int Part => PieceLocation % 2 == 1 ? Corner : PieceLocation % 4 == 0 ? Side : Goal;
    public long BuildTime { get; set; }
}
