/*
 * Asks whether to rank up for a number of coins, and answers with an event on the bus.
 */
namespace Zavo;

public sealed class ConfirmRankUpModalOpts : GenericModalOpts
{
    public long coinsNeeded;

    public ConfirmRankUpModalOpts(long coinsNeeded)
    {
        this.coinsNeeded = coinsNeeded;
        cancelButtonEnabled = true;
        // The base starts with true, which would give one button with a price.
        isPurchase = false;
        OnConfirm = static () => ZavoController.Instance.Events.Emit(new RankUpConfirmed());
        OnCancel = CloseModal;
    }

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-rank-up-title");
        // The number goes in as plain digits: 1500 gives 1500, without a separator.
        TextComponents[1].Value = Translation.GetText("zavo-rank-up-confirm").Replace("{Number}", $"{coinsNeeded}");
    }
}
