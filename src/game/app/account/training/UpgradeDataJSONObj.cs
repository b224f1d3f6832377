namespace Zavo;

public sealed class UpgradeDataJSONObj
{
    public int Level { get; set; }
    public long CashCost { get; set; }
    public int Time { get; set; }
    public string? UpgradeText { get; set; }
    public string? FinishUpgradeText { get; set; }
    public int[] DropRate { get; set; } = [];
}
