namespace Zavo;

/// <summary>What a feature offers from a club level on.</summary>
public class FeatureUnlocksBase
{
    public int levelRequired;
    public FeatureUnlockScreenCategory featureCategory;
}
