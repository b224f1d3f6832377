using System.Text;
using Newtonsoft.Json.Linq;
using Platform;

namespace Zavo.Tests;

public sealed class MatchdayTesterTests : ServerTest
{
    private const string Sides =
        """{"success": true, "homeData": {"Name": "Ours", "PlayerData": [{"PlayerID": 4}, {"PlayerID": 5}]}, "awayData": {}}""";

    private const string Reward =
        """{"success": true, "resultData": {"homeRewards": {"cashAmount": 50}, "TacticsLineUp": [5, 4]}}""";

    private readonly MatchdayTester tester = new();
    private readonly List<string> errors = [];
    private int completed;

    public MatchdayTesterTests() => ZavoController.Zavoaccount = new ZavoAccount { Tactics = { lineUp = [4, 5] } };

    [Theory]
    [InlineData(-1, 0, 0, 1, 4)]
    [InlineData(1, 1, 4, 0, 0)]
    [InlineData(2, 0, 4, 0, 4)]
    public void The_wanted_result_bounds_the_score(int result, int homeLeast, int homeMost, int awayLeast, int awayMost)
    {
        (int Home, int Away)[] scores = [.. Enumerable.Range(0, 400).Select(_ => MatchdayTester.DrawScore(result))];
        Assert.Equal((homeLeast, homeMost), (scores.Min(static score => score.Home), scores.Max(static score => score.Home)));
        Assert.Equal((awayLeast, awayMost), (scores.Min(static score => score.Away), scores.Max(static score => score.Away)));
        Assert.All(Enumerable.Range(0, 40).Select(static _ => MatchdayTester.DrawScore(0)),
            static draw => Assert.Equal(draw.Home, draw.Away));
    }

    [Fact]
    public void Each_match_is_begun_and_booked_before_the_next()
    {
        using var held = new ManualResetEventSlim();
        Answer(Sides, Reward, held);
        Run(matches: 2);
        tester.SimulateSingleMatch("u1", 1, static (_, _, _, _, _) => { }, static () => { }, errors.Add);
        held.Set();
        Assert.Equal(["Sim already running."], errors);
        WaitFor(() => completed == 1);

        Assert.Equal(["ZavoPreMatch", "ZavoMatchEnd", "ZavoPreMatch", "ZavoMatchEnd"],
            server.Requests.Select(static request => request.Path));
        Answerer.Request booked = server.Requests[1];
        Assert.Equal(["4"], ((JObject)booked.Body["homeData"]!["players"]!).Properties().Select(static player => player.Name));
        Assert.Equal((true, 0), ((bool)booked.Body["isBot"]!, (int)booked.Body["seed"]!));
        JObject claims = ClaimsOf(booked);
        Assert.Equal(("u1", JTokenType.Null), ((string)claims["homeUID"]!, claims["awayUID"]!.Type));
        Assert.Equal([5, 4], ZavoController.Zavoaccount.Tactics.lineUp);
    }

    [Theory]
    [InlineData("""{"success": false, "error": "There is no match to end."}""")]
    [InlineData("""{"success": true, "resultData": {"homeRewards": {}, "UpdatedPlayerData": [{"PlayerID": 9}]}}""")]
    public void A_refused_or_incomplete_result_changes_nothing_and_ends_the_run(string reply)
    {
        Answer(Sides, reply);
        Run(matches: 2);
        WaitFor(() => errors.Count > 0);
        Assert.Equal((0, 0), (completed, ZavoController.Zavoaccount.Players.Count));
        Assert.Equal([4, 5], ZavoController.Zavoaccount.Tactics.lineUp);

        Answer(Sides, Reward);
        Run(matches: 1);
        WaitFor(() => completed == 1);
    }

    [Fact]
    public void Without_its_key_nothing_is_sent()
    {
        Settings.Delete(MatchKey.Setting);
        Run(matches: 1);
        Assert.Contains("key", Assert.Single(errors));
        Assert.Empty(server.Requests);
    }

    private void Run(int matches)
    {
        BeMainThread();
        tester.SimulateMultipleMatches("u1", matches, 1, () => completed++, errors.Add);
    }

    private void Answer(string begin, string end, ManualResetEventSlim? held = null) => server.Answer = request =>
    {
        held?.Wait(TimeSpan.FromMinutes(1));
        return (200, request.Path == "ZavoPreMatch" ? begin : end);
    };

    private static JObject ClaimsOf(Answerer.Request request)
    {
        string claims = request.Headers["Authorization"].Split('.')[1].Replace('-', '+').Replace('_', '/');
        claims = claims.PadRight((claims.Length + 3) / 4 * 4, '=');
        return JObject.Parse(Encoding.UTF8.GetString(Convert.FromBase64String(claims)));
    }
}
