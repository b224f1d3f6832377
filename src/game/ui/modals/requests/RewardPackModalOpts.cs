/*
 * Requests the reward pack dialog, carrying the post-match rewards that it was constructed with.
 */
namespace Zavo;

public sealed class RewardPackModalOpts : BaseModalEvent
{
    public readonly PostMatchRewardsData PostMatchRewards;

    public RewardPackModalOpts(PostMatchRewardsData postMatchRewards)
    {
        ModalID = UIConstants.Modal.RewardPack;
        PostMatchRewards = postMatchRewards;
    }
}
