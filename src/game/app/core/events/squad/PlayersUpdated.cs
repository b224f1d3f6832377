namespace Zavo;

public sealed class PlayersUpdated : EventBase;
