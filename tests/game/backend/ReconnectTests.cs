using Platform;

namespace Zavo.Tests;

/// <summary>The server goes away while the game runs, and comes back.</summary>
public sealed class ReconnectTests : PlayingTest
{
    private static InternetHandler Connection => ZavoController.Instance.InternetHandler;

    [Fact]
    public void A_press_in_a_short_break_fails_and_can_be_repeated()
    {
        WaitFor(() => Connection.pingSentResult);
        int sold = Account.GetNoneLineupPlayers()[0].PlayerID;
        long cash = Account.ZavoCash;
        StopServerWhile(() => Do(new SellPlayers([sold], null)));
        Assert.True(Account.HasPlayer(sold));
        Do(new SellPlayers([sold], null));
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
            Do(new SaveGameStateClient(13, 4, null, told.Add));
            Do(new SaveGameStateClient(1, 1, null, null));
        });
        Assert.Equal([true], told);
        Assert.Contains("\"State\": 1", Settings.GetText("GameStage"));
        Do(new SaveGameStateClient(13, 5, null, told.Add));
        Assert.False(Settings.Has("GameStage"));
        Assert.Equal((13, 5), (Account.GameStage!.State, Account.GameStage.StateStep));
    }
}
