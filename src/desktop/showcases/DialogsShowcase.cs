/*
 * Opens one dialog after another over the squad screen and checks that a telling widget of each
 * appears. The constructor lists the steps; most go through Show, which clears away the dialog
 * before, opens the next and looks for the expected name. Requests travel as events through Raise,
 * while the spinner and the toast are called directly. The spinner also hangs on the shared reply,
 * which the next Show completes.
 */
using Platform;
using Zavo;
using Modal = Zavo.UIConstants.Modal;

namespace Desktop;

/// <summary>The dialogs that ask, tell and wait.</summary>
public sealed class DialogsShowcase : Showcase
{
    /// <summary>
    /// Starts with a source nobody waits for, so that the first Show has something to complete.
    /// </summary>
    private TaskCompletionSource reply = new();

    public DialogsShowcase()
    {
        Show("ask before a card is sold", "ConfirmButton",
            static () => Raise(new ReleasePlayerOpts(MenuStage.MakePlayer(1, CardConstants.PlayerCardType.Blue), false)));
        Show("offer two ways out of a full squad", "ConfirmButton2",
            static () => Raise(new SquadCapWarningOpts(SquadCapState.AccountPlayerCapState.Under400)));
        Show("say that something failed", "RetryBtn",
            static () => Raise(new ServerFailModalOpts(static () => { }, Translation.GetText("qev-connection-error"))));
        Show("look for the connection", "LoadingPanel", static () => Raise(new InternetReconnectionModalOpts()));
        Show("say that it did not come back", "RetryBtn", static () => Raise(new ConnectionErrorModalOpts()));
        Show("wait for the server", "LoadingPanel", () =>
        {
            // A completed source can't be used again, and Show has just completed the old one.
            reply = new TaskCompletionSource();
            ModalController.Instance.ShowSpinnerModalForTask(reply.Task);
        });
        Show("choose a language", "de_DE", static () => Raise(new FilterSelectModalOpts(Modal.LanguageSelect, 61)));
        Step("show a message", static driver =>
        {
            // The spinner's task needs no ending here, as the language step before has done that.
            ModalController.Instance.CloseAllModal();
            UIController.Instance.ShowToast(Translation.GetText("match-not-there-yet"));
            driver.Wait(0.6);
            driver.Expect(driver.Sees("Toast"), "the message is there");
        });
    }

    public override void Build(Scene scene) => MenuStage.Build(scene).ChangeScreen(UIConstants.Screen.Squad);

    private void Show(string words, string expected, Action open) => Step(words, driver =>
    {
        // Ends a spinner's wait before its dialog is closed. Most steps find the task already
        // completed, where SetResult would throw.
        reply.TrySetResult();
        ModalController.Instance.CloseAllModal();
        open();
        driver.Wait(0.6);
        driver.Expect(driver.Sees(expected), $"\"{expected}\" is there to {words}");
    });

    private static void Raise(BaseModalEvent request) => ZavoController.Instance.Events.Emit(request);
}
