namespace Zavo;

/// <summary>Asked until it is answered: who enjoys the game is asked for a rating later, who doesn't for his reasons.</summary>
public sealed class GameEnjoymentModal : QuestionModal
{
    public const int Unasked = 0, Enjoys = 1, DoesNotEnjoy = 2;

    public static Widget Create()
    {
        var modal = new GameEnjoymentModal { ModalID = UIConstants.Modal.GameEnjoyment };
        return Create(modal, Answer("NoButton", "qev-no", modal.No), Answer("YesButton", "qev-yes", modal.Yes));
    }

    public override void InitModal(BaseModalEvent opts) => SetModalTitle(Translation.GetText("qev-leave-feedback"));

    private void Yes()
    {
        UIController.Instance.ShowToast(Translation.GetText("qev-feedback-thanks"));
        Settings.Set(ZavoConstants.PlayerPrefsGameEnjoyment, Enjoys);
        CloseModalSafely();
    }

    private void No()
    {
        Settings.Set(ZavoConstants.PlayerPrefsGameEnjoyment, DoesNotEnjoy);
        CloseModalSafely();
        Events.Emit(new LeaveFeedbackModalOpts());
    }
}
