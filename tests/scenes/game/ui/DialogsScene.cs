using Platform;
using Zavo;
using Modal = Zavo.UIConstants.Modal;

namespace Desktop;

/// <summary>The dialogs that ask, tell and wait.</summary>
public sealed class DialogsScene : TestScene
{
    private TaskCompletionSource reply = new();

    public DialogsScene()
    {
        Show("ask before a card is sold", "ConfirmButton",
            static () => Raise(new ReleasePlayerOpts(Somebody, false)));
        Show("offer two ways out of a full squad", "ConfirmButton2",
            static () => Raise(new SquadCapWarningOpts(SquadCapState.AccountPlayerCapState.Under400)));
        Show("say that something failed", "RetryBtn",
            static () => Raise(new ServerFailModalOpts(static () => { }, Translation.GetText("qev-connection-error"))));
        Show("look for the connection", "LoadingPanel", static () => Raise(new InternetReconnectionModalOpts()));
        Show("say that it did not come back", "RetryBtn", static () => Raise(new ConnectionErrorModalOpts()));
        Show("wait for the server", "LoadingPanel", () =>
        {
            reply = new TaskCompletionSource();
            ModalController.Instance.ShowSpinnerModalForTask(reply.Task);
        });
        Show("choose a language", "de_DE", static () => Raise(new FilterSelectModalOpts(Modal.LanguageSelect, 61)));
        Ask("offer a simpler picture",
            static () => new ChangeGameQualityOpts(GraphicsQualitySettings.GraphicsQualitySetting.Medium, null));
        Ask("hand over gems",
            static () => new ItemReceivedModalOpts(BattlePassConstants.BattlePassRewardType.PremiumCurrency, 25));
        Ask("point to where gems come from", static () => new ConfirmShowCoinsScreenModalOpts(40));
        Ask("ask before a member is sent away",
            static () => new ConfirmRemoveGroupMemberOpts("Port Calder", 3, static () => { }));
        Ask("ask before a player joins the match", static () => new MovePlayerToMatchdaySquadOpts(Somebody));
        Ask("ask before he leaves it", static () => new RemovePlayerFromTacticsOpts(Somebody));
        Ask("ask before wildcards are used", static () => new ApplyWildCardsConfirmationModalOpts(Somebody));
        Ask("warn that there is little room for them", static () => new WildCardWarningModalOpts(null, maxedOut: false));
        Ask("explain picks", static () => new PlayerPickInfoOpts());
        Ask("ask before a pack is left behind", static () => new LastChancePackExitConfirmationModalOpts(null));
        Step("show a message", static driver =>
        {
            ModalController.Instance.CloseAllModal();
            UIController.Instance.ShowToast(Translation.GetText("match-result-waits"));
            driver.Wait(0.6);
            driver.Expect(driver.Sees("Toast"), "the message is there");
        });
    }

    private static Player Somebody => MenuStage.MakePlayer(1, CardConstants.PlayerCardType.Blue);

    public override void Build(Scene scene) => MenuStage.Build(scene).ChangeScreen(UIConstants.Screen.PlayerExchangeOptions);

    private void Ask(string words, Func<BaseModalEvent> request) => Show(words, "Modal_Template", () => Raise(request()));

    private void Show(string words, string expected, Action open) => Step(words, driver =>
    {
        reply.TrySetResult();
        ModalController.Instance.CloseAllModal();
        open();
        driver.Wait(0.6);
        driver.Expect(driver.Sees(expected), $"\"{expected}\" is there to {words}");
    });

    private static void Raise(BaseModalEvent request) => ZavoController.Instance.Events.Emit(request);
}
