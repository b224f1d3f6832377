using Platform;

namespace Zavo.Tests;

/// <summary>The server goes away while the game runs, and comes back.</summary>
public sealed class ReconnectTests : PlayingTest
{
    private static InternetHandler Connection => ZavoController.Instance.InternetHandler;

    [Fact]
    public void A_press_in_a_short_break_is_done_when_the_server_is_back()
    {
        WaitFor(() => Connection.pingSentResult);
        int sold = Account.GetNoneLineupPlayers()[0].PlayerID;
        long cash = Account.ZavoCash;
        var press = new SellPlayers([sold], null);
        StopServerWhile(() =>
        {
            ZavoController.Instance.ServerCallController.RequestServerCall(press);
            for (int i = 0; i < 100; i++)
            {
                Step(seconds: 0.01f);
                Thread.Sleep(10);
            }
            Assert.False(press.Running.IsCompleted);
        });
        WaitFor(() => press.Running.IsCompleted);
        Assert.False(Account.HasPlayer(sold));
        Assert.True(Account.ZavoCash > cash);
    }

    [Fact]
    public void A_long_break_is_told_calmly_and_ends_by_itself()
    {
        WaitFor(() => Connection.pingSentResult);
        StopServerWhile(() =>
        {
            // Hours pass in moments, so each look for the server fails.
            while (Connection.pingSentResult)
                Step(seconds: 0.5f);
            Assert.Equal([UIConstants.Modal.Reconnection], ModalController.Instance.ActiveModals);
            ZavoController.Instance.ServerCallController.RequestServerCall(new OpenFreePack());
            Assert.Equal(Translation.GetText("qev-no-internet"),
                UIController.Instance.OverlayCanvas.Find<Text>("Toast/Text")!.Value);
        });
        WaitFor(() => Connection.pingSentResult);
        Assert.Empty(ModalController.Instance.ActiveModals);
        int before = Account.Players.Count;
        Do(new OpenFreePack());
        Assert.True(Account.Players.Count > before);
    }

    [Fact]
    public void A_step_of_the_introduction_is_kept_here_until_the_server_knows_it()
    {
        List<object> told = [];
        StopServerWhile(() =>
        {
            var save = new SaveGameStateClient(13, 4, null, told.Add);
            save.ajaxRequest = new AjaxRequest { Patience = TimeSpan.FromSeconds(0.2) };
            Do(save);
            Do(new SaveGameStateClient(1, 1, null, null)
            {
                ajaxRequest = new AjaxRequest { Patience = TimeSpan.FromSeconds(0.2) }
            });
        });
        Assert.Equal([true], told);
        Assert.Contains("\"State\": 1", Settings.GetText("GameStage"));
        Do(new SaveGameStateClient(13, 5, null, told.Add));
        Assert.False(Settings.Has("GameStage"));
        Assert.Equal((13, 5), (Account.GameStage!.State, Account.GameStage.StateStep));
    }
}
