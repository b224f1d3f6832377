namespace Zavo;

public sealed class RefreshTiers : EventBase;
