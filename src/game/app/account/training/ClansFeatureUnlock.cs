namespace Zavo;

public sealed class ClansFeatureUnlock : FeatureUnlocks<ClansFeature>;
