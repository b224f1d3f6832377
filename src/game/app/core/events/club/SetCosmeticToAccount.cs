namespace Zavo;

/// <summary>Has every list of stadium goods write its choice into the club.</summary>
public sealed class SetCosmeticToAccount : EventBase;
