namespace Zavo;

public sealed class InGameItemsContainerZavo
{
    public PreOrderRewardsContainer? PreOrderRewards { get; set; }
}
