/*
 * Announces a received amount of currency, in a dialog chosen by the kind of reward.
 */
namespace Zavo;

public sealed class ItemReceivedModalOpts : BaseModalEvent
{
    public readonly int Amount;

    public ItemReceivedModalOpts(BattlePassConstants.BattlePassRewardType kind, int amount)
    {
        ModalID = GetModalID(kind);
        Amount = amount;
    }

    /// <summary>
    /// PremiumCurrency gives the credits dialog; every other kind falls to the cash dialog.
    /// </summary>
    public static UIConstants.Modal GetModalID(BattlePassConstants.BattlePassRewardType kind) =>
        kind == BattlePassConstants.BattlePassRewardType.PremiumCurrency
            ? UIConstants.Modal.ItemReceivedCredits
            : UIConstants.Modal.ItemReceivedCash;
}
