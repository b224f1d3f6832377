namespace Zavo;

public sealed class SaveTactics : EventBase;
