using Newtonsoft.Json;
using Platform;
using static Zavo.GameStatePending;
using Screen = Zavo.UIConstants.Screen;

namespace Zavo.Tests;

public sealed class LaunchFlowTests : PlayingTest
{
    private const string Kept = "GameStage";

    private static MainSceneLaunchFlowController Flow => ZavoController.Instance.MainSceneLaunchFlow!;

    private static (GameStatePending, int) Place =>
        (Flow.playerGameStateData.gameState, Flow.playerGameStateData.stepsInCurrentFlow);

    [Theory]
    [InlineData(NewUser, 1, null, 0, NewUser, 1, Screen.ClubCreation)]
    [InlineData(NewUser, 2, null, 0, NewUser, 2, Screen.Landing)]
    [InlineData(NewUser, 3, null, 1, ReturningUser, 0, Screen.Landing)]
    [InlineData(NewUser, 4, null, 0, NewUser, 0, Screen.LaunchLoading)]
    [InlineData(PostMatch, 0, null, 1, FirstMatchCompleted, 0, Screen.Landing)]
    [InlineData(PostMatch, 0, null, 5, ReturningUser, 0, Screen.Landing)]
    [InlineData(PostMatch, 1, null, 5, ReturningUser, 0, Screen.Landing)]
    [InlineData(PostMatch, 5, null, 5, ReturningUser, 0, Screen.Landing)]
    [InlineData(MatchInProgress, 0, null, 5, ReturningUser, 0, Screen.Landing)]
    [InlineData(MatchEnded, 0, """{"MatchStatus": "FAILED"}""", 5, MatchEnded, 0, Screen.Landing)]
    [InlineData(PostFriendlyMatch, 0, null, 5, ReturningUser, 0, Screen.Landing)]
    [InlineData(FirstMatchCompleted, 1, null, 1, FirstMatchCompleted, 1, Screen.ClubUpgrade)]
    [InlineData(NewSeasonDraft, 1, "no players", 5, ReturningUser, 0, Screen.Landing)]
    [InlineData(MinorSeasonEnd, 1, """{"endSeasonData": {"Reward": "", "DivisionData": {}}}""", 5,
        ReturningUser, 0, Screen.Landing)]
    [InlineData(MinorSeasonEnd, 1, """{"endSeasonData": {"Reward": "Gone#Division#1"}}""", 5, ReturningUser, 0, Screen.Landing)]
    public void A_start_goes_on_at_the_saved_step(
        GameStatePending state, int step, string? data, int played, GameStatePending rests, int restsAt, Screen shown)
    {
        StartAt(state, step, data);
        Account.Club.TotalWins = played;
        Flow.CheckLaunchFlow();
        WaitFor(() => !Flow.IsSaving && UIController.CurrentScreen == shown);
        Restart();
        Assert.Equal((rests, restsAt), Place);
    }

    [Fact]
    public void A_step_that_is_reported_twice_skips_and_loses_nothing()
    {
        StartAt(NewUser, 1);
        Flow.CheckLaunchFlow();
        object? handedOn = null;
        Flow.CurrentFlowCheckpoint!.FlowSteps[1].FlowAction += data => handedOn = data;
        using var held = new ManualResetEventSlim();
        server.Running.FailsAt = _ => !held.Wait(TimeSpan.FromMinutes(1));
        ZavoController.Instance.Events.Emit(new OnCompletedFlowStep("the reward"));
        ZavoController.Instance.Events.Emit(new OnCompletedFlowStep());
        held.Set();
        WaitFor(static () => !Flow.IsSaving);
        Assert.Equal(((NewUser, 2), Screen.Landing, "the reward"), (Place, UIController.CurrentScreen, handedOn));
    }

    [Fact]
    public void Without_the_server_the_flow_goes_on_and_the_next_start_knows_it()
    {
        StartAt(NewUser, 1);
        ZavoController.Instance.InternetHandler.pingSentResult = false;
        Flow.CheckLaunchFlow();
        ZavoController.Instance.Events.Emit(new OnCompletedFlowStep());
        Assert.Equal(Screen.Landing, UIController.CurrentScreen);

        Restart();
        Restart();
        Assert.Equal((NewUser, 2), Place);
        ZavoController.Instance.InternetHandler.pingSentResult = true;
        Flow.CheckLaunchFlow();
        WaitFor(static () => !Flow.IsSaving);
        Assert.False(Settings.Has(Kept));
    }

    [Theory]
    [InlineData("""{"State": 0, "StateStep": 3, "User": "somebody else", "ServerState": 0, "ServerStep": 1}""", 1)]
    [InlineData("""{"State": 0, "StateStep": 3, "ServerState": 0, "ServerStep": 0}""", 1)]
    [InlineData("""{"State": 0, "StateStep": 3}""", 3)]
    [InlineData("{ damaged", 1)]
    public void A_kept_step_counts_only_for_its_user_and_while_the_server_has_not_moved_on(string kept, int step)
    {
        StartAt(NewUser, 1);
        Settings.Set(Kept, kept);
        Restart();
        Assert.Equal((NewUser, step), Place);
    }

    [Fact]
    public void The_seasons_players_are_read_as_record_as_json_and_as_text()
    {
        var players = new OrderedDictionary<int, Player> { [7] = new() { PlayerID = 7 } };
        string text = JsonConvert.SerializeObject(players);
        foreach (object? data in (object?[])[players, text, JsonConvert.DeserializeObject(text)])
            Assert.Equal(7, FlowStep.Read<OrderedDictionary<int, Player>>(data)![7].PlayerID);
    }

    private void StartAt(GameStatePending state, int step, string? data = null)
    {
        Do(new SaveGameStateClient((int)state, step, data, null));
        Restart();
        Step();
    }
}
