/*
 * Warns that a pack will be lost, with its picture, and can close the dialogs about it.
 */
namespace Zavo;

/// <summary>Asks before a pack for which there is no place is left behind.</summary>
public sealed class LastChancePackExitConfirmationModalOpts : GenericModalOpts
{
    public Picture? packSprite;

    public LastChancePackExitConfirmationModalOpts(Picture? packSprite)
    {
        this.packSprite = packSprite;
        // Without this the dialog would take the form with a single price button.
        isPurchase = false;
        OnConfirm = CloseAllMatchPackModals;
    }

    public override bool KeepsLetters => true;

    /// <summary>
    /// Closes the dialog this request opened, then the MatchPacksFull dialog by its ID, as that one
    /// belongs to another request.
    /// </summary>
    public void CloseAllMatchPackModals()
    {
        CloseModal();
        ModalController.Instance.CloseModal(UIConstants.Modal.MatchPacksFull);
    }

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-are-you-sure");
        TextComponents[1].Value = Translation.GetText("zavo-sure-to-discard");
        TextComponents[2].Value = Translation.GetText("zavo-back");
        TextComponents[3].Value = Translation.GetText("zavo-discard");
        modalImage.Picture = packSprite;
        modalImage.SetActive(true);
    }
}
