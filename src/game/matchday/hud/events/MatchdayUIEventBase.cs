using ME.MatchdayEvent;

namespace Zavo;

/// <summary>What the match's interface tells itself, on the hub's bus for pages.</summary>
public abstract class MatchdayUIEventBase : MatchdayEventBase;
