namespace Zavo;

/// <summary>Tells of a nearly full squad and leads to the two ways of making room, a button for each.</summary>
public sealed class SquadCapWarningOpts : GenericModalOpts
{
    public SquadCapState.AccountPlayerCapState warningState;

    public SquadCapWarningOpts(SquadCapState.AccountPlayerCapState warningState)
    {
        this.warningState = warningState;
        cancelButtonEnabled = true;
        confirmSecondButtonEnabled = true;
        OnConfirm = ShowPlayerExchange;
        OnSecondaryAction = ShowSquadCapModal;
        OnCancel = CloseModal;
    }

    /// <summary>
    /// Whoever has sold enough then stands before the other way of making room, unless the assistant has yet to explain it:
    /// he would take the selling away.
    /// </summary>
    public void ShowSquadCapModal()
    {
        if (TutorialController.HasShownFirstTimeTutoForScreen(UIConstants.Screen.PlayerExchangeOptions))
            ShowPlayerExchange();
        else
            CloseModal();
        ModalController.Instance.ShowModal(UIConstants.Modal.SquadCapSell);
    }

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-squadcap-title");
        TextComponents[1].Value = Translation.GetText(SquadCapState.GetAccountWarningText(warningState));
        TextComponents[2].Value = Translation.GetText("zavo-go-to-squadcap");
        TextComponents[5].Value = Translation.GetText("zavo-go-to-playerexchange");
    }

    private static void ShowPlayerExchange()
    {
        // Where the players came from may still be open below, and would lie over the exchange.
        ModalController.Instance.CloseAllModal();
        UIController.Instance.ChangeScreen(UIConstants.Screen.PlayerExchangeOptions);
    }
}
