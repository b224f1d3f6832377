/*
 * Offers the way to the coins screen when coins are missing.
 */
namespace Zavo;

public sealed class ConfirmShowCoinsScreenModalOpts : GenericModalOpts
{
    /// <summary>How many are missing.</summary>
    public long coinsNeeded;

    public ConfirmShowCoinsScreenModalOpts(long coinsNeeded)
    {
        this.coinsNeeded = coinsNeeded;
        cancelButtonEnabled = true;
        isPurchase = false;
        // With a cancel button beside it, confirming does not close the dialog, so ShowCoins has
        // to.
        OnConfirm = ShowCoins;
        OnCancel = CloseModal;
    }

    /// <summary>
    /// Closes first, so that the question is dismissed before listeners to ShowCoinsScreen act.
    /// </summary>
    public void ShowCoins()
    {
        CloseModal();
        ZavoController.Instance.Events.Emit(new ShowCoinsScreen());
    }

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-get-more-credits");
        TextComponents[1].Value = Translation.GetText("zavo-get-more-credits-confirm").Replace("{Number}", $"{coinsNeeded}");
    }
}
