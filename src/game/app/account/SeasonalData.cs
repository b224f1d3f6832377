namespace Zavo;

/// <summary>The results of the running season.</summary>
public sealed class SeasonalData
{
    public int Wins { get; set; }
    public int Losses { get; set; }
    public int Draws { get; set; }
}
