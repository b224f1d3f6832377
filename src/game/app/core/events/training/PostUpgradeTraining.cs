namespace Zavo;

public sealed class PostUpgradeTraining : EventBase;
