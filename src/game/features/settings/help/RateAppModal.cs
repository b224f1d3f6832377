namespace Zavo;

/// <summary>Leads to the page on which the game is rated, or says that there is none.</summary>
public sealed class RateAppModal : QuestionModal
{
    private const string StorePageSetting = "storePage";

    public static Widget Create()
    {
        var modal = new RateAppModal { ModalID = UIConstants.Modal.RateApp };
        return Create(
            modal, Answer("RemindButton", "qev-remind-me-later", modal.CloseModalSafely),
            Answer("RateButton", "qev-rate-app", modal.Rate));
    }

    public override void InitModal(BaseModalEvent opts) => SetModalTitle(Translation.GetText("qev-rate-app"));

    private void Rate()
    {
        Settings.Set(ZavoConstants.PlayerPrefsRateApp, 1);
        CloseModalSafely();
        if (!WebPage.Open(Settings.GetText(StorePageSetting)))
            UIController.Instance.ShowToast(Translation.GetText("qev-rating-not-available"), overrideShowing: true);
    }
}
