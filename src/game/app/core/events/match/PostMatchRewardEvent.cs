namespace Zavo;

/// <summary>Travels on the match day's own bus.</summary>
public sealed class PostMatchRewardEvent : MatchdayEventBase;
