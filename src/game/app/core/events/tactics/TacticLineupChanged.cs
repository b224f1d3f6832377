namespace Zavo;

public sealed class TacticLineupChanged : EventBase;
