namespace Zavo;

/// <summary>A card of a new user's line-up is ready to be pointed at.</summary>
public sealed class TacticsPlayerFullyLoaded : EventBase;
