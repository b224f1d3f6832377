namespace Zavo;

public sealed class MatchdaySubEvent : MatchdayUIEventBase;
