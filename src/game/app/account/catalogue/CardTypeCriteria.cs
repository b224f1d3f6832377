namespace Zavo;

public sealed class CardTypeCriteria
{
    public int MaxLevel { get; set; }
    public int TotalPlayerCount { get; set; }
}
