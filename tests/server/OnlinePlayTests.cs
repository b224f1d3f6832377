using System.Net;
using System.Security.Cryptography;
using Newtonsoft.Json.Linq;

namespace Server.Tests;

/// <summary>How players find each other and a host, and whom the server believes about their match.</summary>
public sealed class OnlinePlayTests : IDisposable
{
    private static readonly RSA hostKey = RSA.Create(2048);

    private readonly RunningServer server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public void Two_searchers_get_the_same_host_and_a_third_waits()
    {
        (Player first, Player second, Player third) = (server.NewPlayer(), server.NewPlayer(), server.NewPlayer());
        Assert.Equal("MatchmakingQueued", Ticket(Search(first, out string firstTicket))["Status"]);
        Search(second, out string secondTicket);
        JToken paired = Ticket(Ask(first, firstTicket));
        Assert.Equal(("MatchmakingSearching", "AnyHost"), ((string?)paired["Status"], (string?)paired["WaitsFor"]));

        Register(first, "match 1", port: 1600);
        JToken found = Ticket(Ask(first, firstTicket)), same = Ticket(Ask(second, secondTicket));
        Assert.Equal("MatchmakingSucceeded", found["Status"]);
        Assert.Equal(("127.0.0.1", 1600), Place(found));
        Assert.Equal(Place(found), Place(same));
        Assert.Equal([first.User, second.User],
            Register(first, "match 1", port: 1600)["players"]!.Select(player => (string)player["PlayerId"]!));

        Search(third, out string thirdTicket);
        Assert.Equal("MatchmakingQueued", Ticket(Ask(third, thirdTicket))["Status"]);
    }

    [Theory]
    [InlineData("the other cancels", 0, "MatchmakingQueued")]
    [InlineData("the other has gone before", 4, "MatchmakingQueued")]
    [InlineData("the other has gone since", 4, "MatchmakingSearching")]
    [InlineData("no host comes", 11, "MatchmakingTimedOut")]
    public void A_search_goes_on_or_fails_when(string what, int seconds, string status)
    {
        (Player other, Player player) = (server.NewPlayer(), server.NewPlayer());
        Search(other, out string otherTicket);
        if (what == "the other has gone before")
            server.Clock.Pass(TimeSpan.FromSeconds(seconds));
        Search(player, out string ticket);
        if (what == "the other cancels")
            other.Do("CancelMatchmaking", new { ticketid = otherTicket });
        if (what is "the other has gone since" or "no host comes")
            server.Clock.Pass(TimeSpan.FromSeconds(seconds));
        if (what == "the other has gone since")
            Register(player, "match", port: 1600);
        Assert.Equal(status, Ticket(Ask(player, ticket))["Status"]);
    }

    /// <summary>A host with an address of its own always plays, so nobody is sent there; one that hangs is given up.</summary>
    [Theory]
    [InlineData(false, 1, "MatchmakingSearching", "Host")]
    [InlineData(false, 61, "MatchmakingTimedOut", null)]
    [InlineData(true, 2, "MatchmakingTimedOut", null)]
    public void A_pair_waits_for_a_host_that_plays(bool isLocal, int tensOfSeconds, string status, string? waitsFor)
    {
        (Player first, Player second) = (server.NewPlayer(), server.NewPlayer());
        Register(first, "match", port: 1600, isPlaying: true, isLocal: isLocal);
        Assert.Equal("Opponent", Ticket(Search(first, out string firstTicket))["WaitsFor"]);
        JToken ticket = Ticket(Search(second, out string secondTicket));
        for (int i = 0; i < tensOfSeconds; i++)
        {
            server.Clock.Pass(TimeSpan.FromSeconds(10));
            Register(first, "match", port: 1600, isPlaying: true, isLocal: isLocal);
            Ask(first, firstTicket);
            ticket = Ticket(Ask(second, secondTicket));
        }
        Assert.Equal((status, waitsFor), ((string?)ticket["Status"], (string?)ticket["WaitsFor"]));
    }

    [Fact]
    public void Only_a_host_reports_a_match_of_two_and_each_is_paid_once()
    {
        (Player winner, Player loser) = (server.NewPlayer(), server.NewPlayer());
        Register(winner, "match", port: 1600);
        var fields = new
        {
            homeData = new { uid = winner.User, name = "", goals = 2, players = new { }, disconnected = false },
            awayData = new { uid = loser.User, name = "", goals = 1, players = new { }, disconnected = false },
            isBot = false, seed = 77, matchType = 0,
        };
        JObject sides = winner.DoForMatch("ZavoPreMatch", new { isBot = false }, hostKey, loser.User);
        Assert.Equal((winner.User, loser.User), ((string)sides["homeData"]!["uid"]!, (string)sides["awayData"]!["uid"]!));
        Assert.False((bool)sides["awayData"]!["isBot"]!);

        winner.DoForMatch("ZavoMatchEnd", fields);
        Assert.Equal(HttpStatusCode.Conflict, winner.Status);
        winner.DoForMatch("ZavoMatchEnd", fields, RSA.Create(2048), loser.User);
        Assert.Equal(HttpStatusCode.Unauthorized, winner.Status);

        (int cash, int other) = (Cash(winner), Cash(loser));
        JObject result = winner.DoForMatch("ZavoMatchEnd", fields, hostKey, loser.User);
        JObject again = winner.DoForMatch("ZavoMatchEnd", fields, hostKey, loser.User);
        Assert.Equal(result["resultData"]!.ToString(), again["resultData"]!.ToString());
        int won = (int)result["resultData"]!["homeRewards"]!["cashAmount"]!;
        int lost = (int)result["resultData"]!["awayRewards"]!["cashAmount"]!;
        Assert.True(won > lost);
        Assert.Equal((cash + won, other + lost), (Cash(winner), Cash(loser)));
    }

    [Theory]
    [InlineData(false, true, 0, 2, "Win", "3:0")]
    [InlineData(true, false, 1, 1, "Lose", "0:3")]
    [InlineData(true, false, 1, 5, "Lose", null)]
    [InlineData(true, true, 2, 1, "Win", null)]
    public void Whoever_leaves_has_lost_unless_both_are_gone(
        bool isHomeGone, bool isAwayGone, int homeGoals, int awayGoals, string result, string? awarded)
    {
        (Player home, Player away) = (server.NewPlayer(), server.NewPlayer());
        Register(home, "match", port: 1600);
        home.DoForMatch("ZavoPreMatch", new { isBot = false }, hostKey, away.User);
        int[] scorers = [home.Cards[0], away.Cards[0]];
        JToken reply = home.DoForMatch("ZavoMatchEnd", new
        {
            homeData = Side(scorers[0], homeGoals, isHomeGone), awayData = Side(scorers[1], awayGoals, isAwayGone), seed = 78,
        }, hostKey, away.User)["resultData"]!;

        Assert.Equal(awarded, reply["awarded"] is { } score ? $"{score["home"]}:{score["away"]}" : null);
        string others = result == "Win" ? "Lose" : "Win";
        Assert.Equal((result, others), (LastResult(home), LastResult(away)));
        Assert.Equal((5.5f, 5.5f), (LastRating(home, scorers[0]), LastRating(away, scorers[1])));

        static string LastResult(Player player) =>
            $"{(MatchOutcome)(int)player.Account["Zavo_LastFixtures"]![0]!["Result"]!}";

        static float LastRating(Player player, int id) =>
            (float)player.Account["Zavo_Players"]![$"{id}"]!["LastMatchRating"]!;

        static object Side(int scorer, int goals, bool disconnected) => new
        {
            goals, disconnected, players = new Dictionary<int, object> { [scorer] = new { GoalsScored = goals } },
            ratings = new Dictionary<int, float> { [scorer] = 5.5f },
        };
    }

    [Fact]
    public void Whoever_is_missed_in_a_match_is_sent_back_to_it_and_not_to_the_next_opponent()
    {
        (Player missed, Player other) = (server.NewPlayer(), server.NewPlayer());
        Register(other, "free", port: 1601);
        Register(other, "match", port: 1600, isPlaying: true, missed: [missed.User]);
        Search(other, out string waiting);
        Assert.Equal(("127.0.0.1", 1600), Place(Ticket(Search(missed, out _))));
        Assert.Equal("MatchmakingQueued", Ticket(Ask(other, waiting))["Status"]);
    }

    /// <summary>It travels over an open line to whoever says that he is a host.</summary>
    [Fact]
    public void What_a_host_is_shown_opens_nothing_but_a_match()
    {
        Player player = server.NewPlayer();
        player.Do("CheckToken");
        Assert.Equal(HttpStatusCode.Unauthorized, player.Status);
        player.Token = player.HostToken;
        player.Do("CheckToken");
        Assert.Equal(HttpStatusCode.OK, player.Status);
        foreach (string path in (string[])["RetrieveUserData", "StartMatchmaking", "SaveUserZavo", "DeleteUser"])
        {
            player.Do(path, new { divid = 1 });
            Assert.Equal(HttpStatusCode.Unauthorized, player.Status);
        }
    }

    [Fact]
    public void A_host_that_has_fallen_silent_is_not_believed()
    {
        (Player home, Player away) = (server.NewPlayer(), server.NewPlayer());
        Register(home, "match", port: 1600);
        server.Clock.Pass(TimeSpan.FromSeconds(16));
        home.DoForMatch("ZavoPreMatch", new { isBot = false }, hostKey, away.User);
        Assert.Equal(HttpStatusCode.Unauthorized, home.Status);
    }

    [Fact]
    public void A_stranger_is_no_host()
    {
        Player player = server.NewPlayer();
        Register(player, "match", port: 1600, secret: "guessed");
        Assert.Equal(HttpStatusCode.Unauthorized, player.Status);
    }

    [Fact]
    public async Task On_a_network_it_speaks_only_https_with_the_certificate_it_names()
    {
        if (RunningServer.OwnAddress is not { } own)
            return;
        string folder = Directory.CreateTempSubdirectory("brisvale-").FullName;
        var open = new GameServer(server.Clock);
        open.Start(folder, 0, own);
        try
        {
            string[] parts = open.AddressForPlayers.Split('#');
            string shown = "";
            using var http = new HttpClient(new HttpClientHandler
            {
                UseProxy = false,
                ServerCertificateCustomValidationCallback = (_, certificate, _, _) =>
                    (shown = certificate!.GetCertHashString(HashAlgorithmName.SHA256)) != "",
            });
            string at = parts[0], plain = at.Replace("https", "http");
            Assert.Equal(HttpStatusCode.OK, (await http.GetAsync(at + "Echo")).StatusCode);
            Assert.Equal(parts[1], shown);
            await Assert.ThrowsAsync<HttpRequestException>(() => http.GetAsync(plain + "Echo"));
            // Who plays on the server's own machine keeps the address that he has always had.
            Assert.Equal(HttpStatusCode.OK, (await http.GetAsync(plain.Replace($"{own}", "127.0.0.1") + "Echo")).StatusCode);
        }
        finally
        {
            open.Stop();
            Directory.Delete(folder, recursive: true);
        }
    }

    private static JObject Search(Player player, out string ticket)
    {
        JObject reply = player.Do("StartMatchmaking", new { divid = 1 });
        ticket = (string)reply["data"]!["MatchmakingTicket"]!["TicketId"]!;
        return Ask(player, ticket);
    }

    private static JObject Ask(Player player, string ticket) => player.Do("GetMatchmakingStatus", new { ticketid = ticket });

    private static JToken Ticket(JObject reply) => reply["data"]!["TicketList"]![0]!;

    private static (string, int) Place(JToken ticket) =>
        ((string)ticket["GameSessionConnectionInfo"]!["IpAddress"]!, (int)ticket["GameSessionConnectionInfo"]!["Port"]!);

    private static int Cash(Player player) => (int)player.Account["Zavo_Cash"]!;

    private JObject Register(
        Player sender, string session, int port, bool isPlaying = false, string? secret = null, string[]? missed = null,
        bool isLocal = false)
    {
        server.Running.WriteHostFile(server.Folder);
        JObject file = JObject.Parse(File.ReadAllText(Path.Combine(server.Folder, GameServer.HostFile)));
        return sender.Do("RegisterMatchHost", new
        {
            secret = secret ?? (string)file["secret"]!, session, port, isPlaying, isLocal, missed,
            matchKey = hostKey.ExportSubjectPublicKeyInfoPem(),
        });
    }
}
