using System.Security.Cryptography;
using Newtonsoft.Json.Linq;

namespace Zavo.Tests;

using Player = Server.Tests.Player;

/// <summary>The search for an opponent, in front of the real game server.</summary>
public sealed class SearchTests : PlayingTest
{
    public SearchTests() => MatchmakingClient.PauseBetweenPolls = TimeSpan.FromMilliseconds(20);

    public override void Dispose()
    {
        MatchmakingClient.Reset();
        base.Dispose();
    }

    [Fact]
    public void Two_who_search_are_sent_to_the_host_that_is_there()
    {
        Player other = server.NewPlayer();
        FindGame();
        other.Do("StartMatchmaking", new { divid = 10 });
        WaitFor(() => MatchmakingClient.status == MatchmakingStatus.PLACING);
        Register(other, port: 1607);
        WaitFor(() => MatchmakingClient.Found != null);
        Assert.Equal(("127.0.0.1", "1607"), (MatchmakingClient.Found!.ipAdress, MatchmakingClient.Found.port));
        Assert.NotEmpty(MatchmakingClient.Found.playerSessionId);
        Assert.Equal(MatchmakingStatus.COMPLETED, MatchmakingClient.status);
    }

    [Fact]
    public void A_search_that_the_server_has_forgotten_goes_on()
    {
        Player other = server.NewPlayer();
        FindGame();
        Search(other);
        WaitFor(() => MatchmakingClient.status == MatchmakingStatus.PLACING);
        StopServerWhile(static () => { });
        Register(other, port: 1607);
        Search(other);
        WaitFor(() => MatchmakingClient.Found != null);
    }

    [Fact]
    public void Whoever_cancels_is_met_by_nobody()
    {
        FindGame();
        Step(frames: 5);
        MatchmakingClient.CancelFindingGame();
        Player other = server.NewPlayer();
        WaitFor(() => StatusOf(other, Search(other)) == "MatchmakingQueued");
        Assert.Null(MatchmakingClient.Found);
        Assert.False(MatchmakingClient.failed);
    }

    [Fact]
    public void Whoever_cancels_while_the_host_plays_leaves_his_opponent_to_others()
    {
        Player other = server.NewPlayer();
        Register(other, port: 1607, isPlaying: true);
        string ticket = Search(other);
        FindGame();
        WaitFor(static () => MatchmakingClient.WaitsFor == "Host");
        MatchmakingClient.CancelFindingGame();
        WaitFor(() => StatusOf(other, ticket) == "MatchmakingQueued");
    }

    /// <summary>Four tickets: the first and three in its place.</summary>
    [Fact]
    public void Without_a_host_the_search_is_given_up_after_the_fourth_ticket()
    {
        Player other = server.NewPlayer();
        string ticket = Search(other);
        FindGame();
        WaitFor(() =>
        {
            string status = StatusOf(other, ticket);
            if (status == "MatchmakingSearching")
                server.Clock.Pass(TimeSpan.FromSeconds(11));
            else if (status != "MatchmakingQueued")
                ticket = Search(other);
            return MatchmakingClient.failed;
        });
        Assert.Equal(0, MatchmakingClient.retry);
        Assert.Null(MatchmakingClient.Found);
    }

    private static void FindGame()
    {
        BeMainThread();
        MatchmakingClient.FindGame(ZavoConstants.MatchType.Division);
    }

    private static string Search(Player player) =>
        (string)player.Do("StartMatchmaking", new { divid = 10 })["data"]!["MatchmakingTicket"]!["TicketId"]!;

    private static string StatusOf(Player player, string ticket) =>
        (string)player.Do("GetMatchmakingStatus", new { ticketid = ticket })["data"]!["TicketList"]![0]!["Status"]!;

    private void Register(Player sender, int port, bool isPlaying = false)
    {
        server.Running.WriteHostFile(server.Folder);
        JObject file = JObject.Parse(File.ReadAllText(Path.Combine(server.Folder, "match-host.json")));
        using var key = RSA.Create(2048);
        sender.Do("RegisterMatchHost", new
        {
            secret = (string)file["secret"]!, session = "match", port, isPlaying, matchKey = key.ExportSubjectPublicKeyInfoPem(),
        });
    }
}
