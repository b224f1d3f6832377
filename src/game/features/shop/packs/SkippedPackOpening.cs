namespace Zavo;

/// <summary>The user wants to see all that a pack held, now.</summary>
public sealed class SkippedPackOpening : EventBase;
