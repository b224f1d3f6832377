namespace Zavo;

/// <summary>A step of the ladder at the season's end.</summary>
public sealed class RewardLadderRewards
{
    public RewardItem? FreeReward;

    /// <summary>The product that is sold for this step.</summary>
    public string? PaidReward;
}
