/*
 * Asks for the first launch dialog and brings the cash and the IDs of the packs given as a reward.
 */
namespace Zavo;

public sealed class FirstLaunchModalOpts : BaseModalEvent
{
    public readonly int cashReward;
    public readonly int[] rewardPackIDs;

    public FirstLaunchModalOpts(int cashReward, int[] rewardPackIDs)
    {
        ModalID = UIConstants.Modal.FirstLaunch;
        this.cashReward = cashReward;
        this.rewardPackIDs = rewardPackIDs;
    }
}
