namespace Zavo;

/// <summary>How many seasons in one division ended in each way.</summary>
public sealed class DivisionHistory
{
    public int Champions { get; set; }
    public int MidTables { get; set; }
    public int Promotions { get; set; }
    public int Relegations { get; set; }
}
