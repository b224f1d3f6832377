namespace Zavo;

public sealed class ClansFeature
{
    public List<int> LockedExchangeUpgradeOptionsIndex = [];
    public int ModelVisualUpgradesLevel;
}
