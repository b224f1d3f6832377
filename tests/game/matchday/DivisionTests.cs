using ME;
using ME.Data;
using Newtonsoft.Json.Linq;
using Platform;

namespace Zavo.Tests;

/// <summary>A new club in the hands of a simple player, against the clubs of each division.</summary>
public sealed class DivisionTests : PlayingTest
{
    private readonly global::Server.Tests.Player user;

    public DivisionTests() => user = Away(server.NewPlayer);

    [Theory]
    [InlineData(0, 6, 8)]
    [InlineData(9, 0, 3)]
    public void The_lowest_division_is_mostly_won_and_the_highest_seldom(int division, int fewestWins, int mostWins) =>
        Assert.InRange(Results(division, 8).Count(static goals => goals.Own > goals.Other), fewestWins, mostWins);

    [Fact]
    public void A_beginner_enjoys_his_first_evening()
    {
        (int Own, int Other)[] results = [.. Results(division: 0, matches: 20, isBeginner: true)];
        Assert.InRange(results.Count(static goals => goals.Own > goals.Other), 7, 16);
        Assert.InRange(results.Count(static goals => goals.Own < goals.Other), 0, 5);
        Assert.InRange(results.Count(static goals => goals.Own > 0), 10, 20);
    }

    /// <summary>The goals of both sides in each match. More matches than the test has tell how the divisions differ.</summary>
    internal IEnumerable<(int Own, int Other)> Results(int division, int matches, int firstSeed = 1, bool isBeginner = false)
    {
        for (int seed = firstSeed; seed < firstSeed + matches; seed++)
        {
            // Anew each time, or the draws that the server is told would take the club down after a season.
            Away(() =>
            {
                server.Change(account => account.Division = new() { DivisionID = division }, user.User);
                return 0;
            });
            JObject sides = Away(() => user.BeginMatch());
            Away(() => user.EndMatch(0, 0, seed));
            yield return Play(sides, division, seed, isBeginner);
        }
    }

    private static (int Own, int Other) Play(JObject sides, int division, int seed, bool isBeginner)
    {
        TeamData home = sides["homeData"]!.Read<TeamData>(), away = sides["awayData"]!.Read<TeamData>();
        away.PlayerData!.OfType<PlayerData>().ToList().ForEach(StaticData.AddPlayerData);
        AutoPick.AutoPickBotTeam(away);
        var fixture = new FixtureInformation();
        MatchdaySetup.PopulateFixture(fixture, home, away, TeamID.HOME, isBotMatch: true);
        fixture.Data.seed = seed;
        cMatch.CurrentQevDivision = ZavoConstants.NumberOfDivisions - division;
        MatchBotAI.SetOverrideProfile((JObject)sides["botLogic"]!);
        var game = new HeadlessMatch(fixture);
        SimplePlayer player = isBeginner ? new BeginnerPlayer(game, seed) : new CasualPlayer(game, seed);
        player.Play();
        return (game.Match.matchStats.teams[TeamID.HOME].score, game.Match.matchStats.teams[TeamID.AWAY].score);
    }

    /// <summary>The server answers beside the frames.</summary>
    private static T Away<T>(Func<T> ask)
    {
        SynchronizationContext.SetSynchronizationContext(null);
        T answer = ask();
        BeMainThread();
        return answer;
    }
}
