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
