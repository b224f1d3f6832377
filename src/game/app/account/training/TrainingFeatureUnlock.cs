namespace Zavo;

public sealed class TrainingFeatureUnlock : FeatureUnlocks<TrainingFeature>;
