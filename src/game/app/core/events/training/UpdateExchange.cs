namespace Zavo;

public sealed class UpdateExchange : EventBase;
