namespace Zavo;

public sealed class HighlightEmptyPlayerTacticsCard : EventBase;
