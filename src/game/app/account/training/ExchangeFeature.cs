namespace Zavo;

public sealed class ExchangeFeature
{
    /// <summary>The card types that an exchange can't yield yet.</summary>
    public List<int> LockedExchangeUpgradeOptionsIndex = [];

    public int ModelVisualUpgradesLevel;
}
