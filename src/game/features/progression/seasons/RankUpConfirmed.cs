namespace Zavo;

public sealed class RankUpConfirmed : EventBase;
