namespace Zavo;

public sealed class MatchdayGotUIDataEvent : MatchdayUIEventBase;
