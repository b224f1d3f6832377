using System.Runtime.CompilerServices;
using Desktop;
using ME;
using ME.Data;
using Platform;
using VelderSpace;
using Zavo;

/// <summary>A whole game, and what a match host may tell it at wrong moments.</summary>
public sealed class OnlineMatchTests : ShownClub
{
    private SpokenHost host = null!;

    /// <summary>Whoever follows the last host takes its time for that of the next match.</summary>
    [Fact]
    public void Whose_opponent_goes_while_the_sides_line_up_sees_his_win_and_nothing_holds_that_match()
    {
        OpenClub();
        host = Scenes.Persistent.Add(new SceneObject("Host")).Add<SpokenHost>();
        host.StartServer();
        WeakReference[] match = LoadMatch();
        Assert.True(CutScenesController.instance!.IsCutscenePlaying);
        host.Plug.MatchEnd(host.Client!, new ResultData { cashAmount = 100 });
        host.Plug.EndMatchDueToReconnectTimeout();
        WaitFor(driver, () => driver.Sees("MatchStatsScreen"));
        SeeRewards(driver);
        driver.Press("Primary");
        WaitForLanding(driver);

        Showing.PaintChanges();
        GC.Collect();
        Assert.Equal([], match.Select(static part => part.Target).OfType<object>());
        Assert.Empty(Errors);
    }

    /// <summary>Up to the line-up.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference[] LoadMatch()
    {
        Task<TeamData[]> asked = ServerSide.InitializeOfflineMatch();
        WaitFor(driver, () => asked.IsCompleted);
        var fixture = new FixtureInformation();
        MatchdaySetup.PopulateFixture(fixture, asked.Result[0], asked.Result[1], TeamID.HOME, isBotMatch: true);

        QuonNetworkManager.GetOrCreate().clientPlug.SetForceLANGame(true, $"127.0.0.1:{host.networkPort}");
        MatchDayFlow.SearchAgain();
        driver.Wait(0.5);
        driver.Press("ConfirmButton");
        WaitFor(driver, () =>
        {
            // An advert may be offered first.
            if (ModalController.Instance.ModalCount > 0)
                GoBack(driver);
            return host.Client != null;
        });
        host.Plug.FoundOpp(host.Client!, asked.Result[1]);
        host.Plug.LNTSendFixture(host.Client!, fixture);
        WaitFor(driver, static () => ZavoController.Instance.IsMatchScene());
        host.Plug.StartMatch();
        WaitFor(driver, static () => SeController.instance is { completedFirstUpdate: true, MatchLoadersComplete: true }
            && CutScenesController.instance!.IsCutscenePlaying);
        return [new(SeController.instance), new(cMatch.instance), new(ClientPlug.instance!.matchdayLoader)];
    }
}
