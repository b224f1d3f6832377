namespace Zavo;

/// <summary>The last card of a pack has been turned over.</summary>
public sealed class ShowSummary : EventBase;
