namespace Zavo;

/// <summary>The season-pass points of one match.</summary>
public sealed class BattlePassData
{
    public int BPXPAdded, BPLevelUpAmt;
    public BPXPDetailed BPXPDetailed = new();

    public override string ToString() => $"BattlePassData: BPXPAdded: {BPXPAdded} BPLevelUpAmt: {BPLevelUpAmt}";
}
