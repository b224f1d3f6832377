/*
 * Requests the reward ladder purchase dialog; it carries only the ModalID.
 */
namespace Zavo;

public sealed class RewardLadderPurchaseModalOpts : BaseModalEvent
{
    public RewardLadderPurchaseModalOpts() => ModalID = UIConstants.Modal.RewardLadderPurchase;
}
