namespace Zavo;

/// <summary>The footballer whom the reveal dialog turns over.</summary>
public sealed record PlayerRewardInfo(int RewardPlayerID);
