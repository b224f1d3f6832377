/*
 * Checks how the shared MatchdayData hub is filled, validated and emptied, and how a match scene
 * is opened from it. The hub is a single shared instance, so Dispose resets it after a test, and
 * tests that need it empty reset it first. HeadlessHost.Host fills it from a made fixture, after
 * which a test edits the hosted data or asks the hub or the loader for results.
 */
namespace Engine.Tests.Data;

public sealed class HubTests : IDisposable
{
    private readonly MatchdayData hub = MatchdayData.instance;

    public void Dispose() => hub.Reset();

    [Fact]
    public void A_match_is_valid_only_when_everything_needed_is_there()
    {
        hub.Reset();
        Assert.Contains("'fixture' is missing", Problem());

        HeadlessHost.Host(FixtureMaker.Make(1));
        Assert.Null(Problem());

        MatchdayFixture view = MatchdayData.matchFixture!;
        FixtureInformation.TeamData home = view.CurrentFixture!.Data.home;
        view.CurrentFixture.Data.home = null!;
        Assert.Equal(
            "MatchdayData is invalid: MatchdayNotValidException - Match 'homeTeam' is missing from 'SeFixture'. Check this is being set by MatchdayDataLoader.",
            Problem());

        // The home team goes back first, so the away team's missing name is the fault that gets
        // reported.
        view.CurrentFixture.Data.home = home;
        view.awayTeam.Name = null;
        Assert.Contains("'awayTeam' data is invalid", Problem());

        view.CurrentFixture = null;
        Assert.Contains("'SeFixtureInfo' is missing", Problem());
    }

    private string? Problem()
    {
        try
        {
            hub.Validate();
            return null;
        }
        catch (MatchdayNotValidException e)
        {
            return e.Message;
        }
    }

    [Fact]
    public void A_loader_does_not_open_the_match_without_teams()
    {
        hub.Reset();
        int built = 0;
        Scenes.Register(MatchdayConstants.MATCH_SCENE, _ => built++);
        var loader = new MatchDayLoaderBase();

        loader.LoadMatchScene();
        // A step runs before the count is read, so a scene load put off to the next frame would
        // show up too.
        GameLoop.Step(0.1f);
        Assert.Equal(0, built);

        HeadlessHost.Host(FixtureMaker.Make(1));
        loader.LoadMatchScene();
        GameLoop.Step(0.1f);
        Assert.Equal(1, built);
    }

    [Fact]
    public void Setting_a_team_again_replaces_its_players()
    {
        FixtureInformation fixture = FixtureMaker.Make(1);
        HeadlessHost.Host(fixture);

        MatchdayTeam? view = hub.SetHomeTeam(fixture.Data.away);

        // Appending to the players set by Host would give 32 numbers instead of 16. Slot 0 of the
        // fixture's list is left out of the view, so number 16 sits at index 15.
        Assert.Equal(Enumerable.Range(1, 16), view!.players.Select(player => player.Number));
        Assert.Equal(fixture.Data.away.players[16].id, view.players[15].PlayerID);
    }

    [Fact]
    public void An_empty_slot_says_so_and_answers_with_nothing()
    {
        using var log = new LoggedLines();
        hub.Reset();

        Assert.Equal(0, hub.GetTotalPlayerCount.Execute());
        Assert.Null(hub.GetTranslation.Execute("yes"));
        hub.LeaveMatch.Execute();

        Assert.Equal(Enumerable.Repeat("Handler not set! Ensure Register() is called first.", 3), log.Errors);
    }

    /// <summary>
    /// "hoops" finds Hoops in spite of its case, "3" is read as a number, and an unknown word ends
    /// as noStripes.
    /// </summary>
    [Theory]
    [InlineData("hoops", MatchdayKitStyle.Hoops)]
    [InlineData("3", MatchdayKitStyle.centreStripe)]
    [InlineData("25", MatchdayKitStyle.noStripes)]
    [InlineData("tartan", MatchdayKitStyle.noStripes)]
    public void A_kit_pattern_is_read_from_text(string text, MatchdayKitStyle style)
    {
        var kit = new MatchdayKit();
        kit.SetHomeKitStyle(text);
        Assert.Equal(style, kit.HomeKitStyle);
    }
}
