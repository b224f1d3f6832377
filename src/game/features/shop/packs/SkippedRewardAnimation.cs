namespace Zavo;

/// <summary>The user has seen enough of the card or reward that is being shown.</summary>
public sealed class SkippedRewardAnimation : EventBase;
