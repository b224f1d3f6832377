namespace Zavo;

public sealed class PlayerAddedToMatchSquad : EventBase;
