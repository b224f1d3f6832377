namespace Zavo;

public sealed class ExchangeFeatureUnlock : FeatureUnlocks<ExchangeFeature>;
