/*
 * Runs a match host and a real game server in one process and checks what players hear, what the
 * server books and when a match ends. The constructor starts the server, writes and reads the
 * host's settings and opens a local host; the fleet tests destroy that one and make their own.
 * Join seats a player and Begin brings both to a running match, after which a test speaks through
 * its clients or changes the host's state directly. Settings, host and controllers are static, so
 * Dispose has to end everything before the next test.
 */
using ME;
using ME.Data;
using Microsoft.IdentityModel.JsonWebTokens;
using Newtonsoft.Json.Linq;
using Platform;
using Server.Tests;
using VelderSpace;
using Zavo;
using PlayerAccount = Server.Tests.Player;

/// <summary>A match host in front of a real game server, and clients that speak to it in bytes.</summary>
public class HostTests : Fresh
{
    /// <summary>
    /// Kept for all tests of the run, since making an RSA key takes long; the first constructor
    /// fills it.
    /// </summary>
    private static string matchKey = "";

    private readonly RunningServer server = new();
    private readonly List<MatchClient> clients = [];
    private readonly PlayerAccount home, away;

    public HostTests()
    {
        GameStatics.Reset();
        MatchdaySetup.SceneSeed = 1;
        Settings.Set("matchKey", matchKey == "" ? matchKey = MakeKey() : matchKey);
        server.Running.WriteHostFile(server.Folder);
        // Port 0 lets the system pick a free one, so clients ask the network manager for the port.
        // The file must be written before it is read here.
        HostSettings.Current = HostSettings.Read(server.Folder) with { Port = 0 };
        AjaxRequest.ServerAddress = server.Address;
        Scenes.Persistent.Add(new SceneObject("Clock")).Add<CustomerDataController>();
        Open(new FleetServerConnect { isLocal = true });
        (home, away) = (server.NewPlayer(), server.NewPlayer());
    }

    private static ServerSide Host => ServerSide.instance!;

    public override void Dispose()
    {
        // Clients go first, then the host, then the server it reports to, so that each ends before
        // what it depends on.
        clients.ForEach(static client => client.Dispose());
        QuonNetworkManager.instance?.StopServer();
        server.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// The stranger cancels without a name, the forger has a true name with a false token, and the
    /// thief pairs one player's name with the other's token. None may take a seat or disturb the
    /// home player, who hears of no opponent until the true one joins. A third with a valid token
    /// finds both places taken and is told so, while the two stay connected.
    /// </summary>
    [Fact]
    public void Whoever_can_not_prove_who_he_is_changes_nothing_and_the_true_players_meet()
    {
        MatchClient stranger = Connect();
        stranger.Say("UserMsgCancel");
        MatchClient first = Join(home), forger = Connect(), thief = Connect();
        forger.Introduce(away.User, "forged");
        thief.Introduce(home.User, away.HostToken);
        WaitFor(() => forger.IsClosed && thief.IsClosed);
        Assert.Empty(first.Heard.Except(["ClearSkipsOnNewMatch"]));
        Assert.False(Application.IsQuitting);

        MatchClient second = Join(away);
        WaitFor(() => first.Fixture != null && second.Fixture != null);
        Assert.Equal(away.User, ((TeamData)first.Last("FoundOpp")[0]!).uid);
        Assert.Equal(home.User, ((TeamData)second.Last("FoundOpp")[0]!).uid);
        Assert.Equal(first.Fixture, second.Fixture);

        MatchClient third = Connect();
        PlayerAccount late = server.NewPlayer();
        third.Introduce(late.User, late.HostToken);
        WaitFor(() => third.Heard.Contains("SpectatorLimit"));
        Assert.False(first.IsClosed || second.IsClosed);
    }

    [Fact]
    public void A_host_that_is_not_taken_says_why_once_where_it_was_started()
    {
        // Later tests may still write to it.
        var terminal = new StringWriter();
        (TextWriter console, TextWriter errors, string folder) = (Console.Out, Console.Error, Application.DataFolder);
        (HostSettings right, HostRegistration host) = (HostSettings.Current, FleetServerConnect.instance!.Registration);
        Application.DataFolder = server.Folder;
        // Set before the log is opened, which then takes over the console; the reasons still have
        // to reach this writer.
        Console.SetError(terminal);
        string log = "";
        try
        {
            (log, _) = HostLog.SetServerLog(1600);
            (string, string)[] cases =
            [
                (server.Address, right.Secret), ("http://127.0.0.1:1/", right.Secret), (server.Address, "old"),
                (server.Address, "old"), (server.Address, right.Secret),
            ];
            // Each try sets address and secret and waits for the answer. The wrong secret is tried
            // twice but must be told once: five tries leave three lines, of which the middle one
            // names the file to look at.
            foreach ((string address, string secret) in cases)
            {
                (AjaxRequest.ServerAddress, HostSettings.Current) = (address, right with { Secret = secret });
                Task telling = host.Refresh();
                WaitFor(() => telling.IsCompleted);
            }
        }
        finally
        {
            // By now Console.Out is the log itself. It is closed while it can still be reached,
            // before the old console returns, and so that the file can be read below.
            Console.Out.Dispose();
            Console.SetOut(console);
            Console.SetError(errors);
            Application.DataFolder = folder;
        }
        string[] told = terminal.ToString().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries);
        Assert.Equal([false, true, false], told.Select(static line => line.Contains(HostSettings.ServersFile)));
        Assert.EndsWith("This match host is not known here.", told[1]);
        Assert.Single(File.ReadLines(log), line => line.EndsWith(told[1]));
    }

    public static IEnumerable<object[]> Matches => Enumerable.Range(1, 3).Select(static match => new object[] { match });

    /// <summary>
    /// Plays one match three times over: on the host under noise, then once as each client would
    /// from what it was sent. Equal hashes mean that neither client's match departs from the
    /// host's.
    /// </summary>
    [Theory]
    [MemberData(nameof(Matches))]
    public void Host_and_both_clients_play_the_same_match_whatever_others_send_and_each_player_is_paid(int match)
    {
        MatchdaySetup.SceneSeed = match;
        (MatchClient first, MatchClient second) = Begin();
        List<string> shown = NoteStates();
        SendNoise(new Random(match));
        int cash = Cash(home), other = Cash(away);
        Host.speedLevel = 5;
        WaitFor(() => first.Heard.Contains("MatchEnd") && second.Heard.Contains("MatchEnd"));
        ulong played = Host.Hash;

        var (firstResult, secondResult) = ((ResultData)first.Last("MatchEnd")[0]!, (ResultData)second.Last("MatchEnd")[0]!);
        Assert.Equal((cash + firstResult.cashAmount, other + secondResult.cashAmount), (Cash(home), Cash(away)));
        Assert.True(firstResult.cashAmount > 0);
        Assert.NotNull(firstResult.momPlayerData);
        foreach (PlayerAccount player in new[] { home, away })
        {
            JObject account = player.Account;
            JToken cards = account["Zavo_Players"]!;
            // The first eleven of the sixteen in the line-up have played and got a rating above 0;
            // the five after them have not.
            Assert.Equal(Enumerable.Range(1, 16).Select(static number => number <= 11),
                account["Zavo_Tactics"]!["lineUp"]!.Select(id => (float)cards[$"{id}"]!["LastMatchRating"]! > 0));
        }
        ExpectSame(Replay(first, home, isHome: true));
        ExpectSame(Replay(second, away, isHome: false));

        void ExpectSame((ulong Hash, List<string> States) client)
        {
            // The host's notes begin only after Begin has returned, so a client's earlier states
            // are passed over until the host's first. The first unequal pair after it only serves
            // the message; the hashes decide.
            var parting = shown.Zip(client.States.SkipWhile(state => state != shown[0]))
                .FirstOrDefault(static pair => pair.First != pair.Second);
            Assert.True(played == client.Hash, $"Host and client part at {parting}");
        }
    }

    /// <summary>What tells two matches apart, state by state.</summary>
    private static List<string> NoteStates()
    {
        // The list fills while a match runs and belongs to the controller that is there at the
        // call, so the match has to exist already.
        List<string> states = [];
        SeController.instance.OnStateShown += state => states.Add(
            $"{state.time} s: {state.engineStateVal}, {state.teamInPlay} {state.playerOnBall}, {state.seed}, {state.noiseSeed}");
        return states;
    }

    /// <summary>Half a message, one of two gigabytes, and thousands of chance, some to the match and its players.</summary>
    private static void SendNoise(Random random)
    {
        int port = QuonNetworkManager.instance!.networkPort;
        using RawLine cut = new(port), huge = new(port), noisy = new(port);
        // The length stands in front, lowest byte first: 100 bytes are announced but three follow,
        // and 0x80 in the highest byte makes 2,147,483,648, or a negative number if read as
        // signed. Both lines stay open until the method ends, so the host has to live with
        // unfinished messages.
        cut.Send(100, 0, 0, 0, 1, 2, 3);
        huge.Send(0, 0, 0, 0x80);
        Task noise = Task.Run(() =>
        {
            for (int i = 0; i < 10_000; i++)
            {
                byte[] arguments = new byte[random.Next(60)];
                random.NextBytes(arguments);
                // Half of the calls go to object 1, the rest to objects 1000 to 1005. Component
                // and call are left to chance as well, with 0 to 59 bytes of arguments.
                int target = random.Next(2) == 0 ? 1 : 1000 + random.Next(6);
                noisy.Call(target, (byte)random.Next(3), (ushort)random.Next(65536), arguments);
            }
        });
        while (!noise.IsCompleted)
            Step(seconds: 0.02f);
        Assert.True(noise.IsCompletedSuccessfully);
    }

    /// <summary>
    /// The order matters: substitutes are refused until TestPreMatch has been called and accepted
    /// after it, and then refused again for the ids -5 and -6.
    /// </summary>
    [Fact]
    public void Developers_try_the_calls_of_a_match_without_players()
    {
        Settings.Set(ServerSide.TestAccount, home.User);
        Settings.Set(ServerSide.TestOpponent, away.User);
        Settings.Set(ServerSide.TestPlayers, string.Join(',', home.Account["Zavo_Tactics"]!["lineUp"]!.Take(2)));
        Assert.Equal(home.User, new JsonWebToken(ServerSide.TestJWT()).GetPayloadValue<string>("homeUID"));
        Assert.False(Answer(Host.TestSubs()));
        Assert.True(Answer(Host.TestPreMatch()));
        Assert.True(Answer(Host.TestSubs()));
        Settings.Set(ServerSide.TestPlayers, "-5,-6");
        Assert.False(Answer(Host.TestSubs()));

        bool Answer(Task<bool> call)
        {
            WaitFor(() => call.IsCompleted);
            return call.Result;
        }
    }

    [Fact]
    public void A_vote_counts_for_the_one_who_sends_it()
    {
        (MatchClient first, MatchClient second) = Begin();
        VornSkip.Instance.AddSkip(0, 1000);
        // Home names away in the first vote and itself in the second. Both are passed on, but both
        // count for home, since the line and not the argument tells who votes; the list holds home
        // once.
        first.Say("SendSkippableReplayInput", 0, away.User);
        first.Say("SendSkippableReplayInput", 0, home.User);
        WaitFor(() => second.Heard.Count(static call => call == "OnOtherPlayerWantsToSkip") == 2);
        Assert.Equal([home.User], VornSkip.Instance.GetSkipByID(0)!.idsThatWantToSkip);
    }

    [Fact]
    public void What_both_vote_to_skip_is_passed_over()
    {
        (MatchClient first, MatchClient second) = Begin();
        VornSkip.Instance.AddSkip(0, 60);
        first.Say("SendSkippableReplayInput", 0, home.User);
        second.Say("SendSkippableReplayInput", 0, away.User);
        WaitFor(() => Host.MatchTime >= 60);
    }

    [Fact]
    public void Each_player_may_ask_for_two_breaks_and_the_computer_for_those_it_is_given()
    {
        (MatchClient first, MatchClient second) = Begin();
        // After the first break 1 is left and one count has been heard, after the second 0 and
        // two. The engine is let go each time so that the next request finds a running match.
        foreach (int left in (int[])[1, 0])
        {
            // That it were forced, and so free, doesn't count.
            first.Say("UserMsgTacticsPause", home.User, true);
            WaitFor(() => first.Heard.Count(static call => call == "TacticsChangeCount") == 2 - left);
            Assert.Equal(left, first.Last("TacticsChangeCount")[0]);
            Host.UnpauseEngine();
        }
        first.Say("UserMsgTacticsPause", home.User, true);

        // Asked before the computer is given a break, this one has no effect. With one given, the
        // next is taken and the number falls to 0.
        Host.PauseForTactics(TeamID.AWAY, isBot: true, null);
        Host.botNumChanges = 1;
        Host.PauseForTactics(TeamID.AWAY, isBot: true, null);
        WaitFor(() => Host.botNumChanges == 0);
        Host.UnpauseEngine();

        second.Say("UserMsgTacticsPause", away.User, false);
        WaitFor(() => second.Heard.Contains("TacticsChangeCount"));
        // Two breaks of home, one of the computer and one of away make four; a flag for home's
        // third request or the computer's first would make it more.
        Assert.Equal(4, second.Heard.Count(static call => call == "TacticsPauseFlag"));
    }

    [Fact]
    public void A_lost_player_comes_back_and_the_match_goes_on()
    {
        (MatchClient first, MatchClient second) = Begin();
        WaitFor(() => Host.MatchTime > 0.2f);
        second.Dispose();
        WaitFor(() => first.Heard.Contains("OpponentLeft"));
        // Twenty seconds are not enough to end the match; sixty are, as the next test shows.
        Step(20, seconds: 1);
        float stoppedAt = Host.MatchTime;
        Assert.Equal([away.User], Host.MissedPlayers);
        MatchClient back = Connect();
        back.Introduce(away.User, away.HostToken);
        WaitFor(() => !Host.IsSomebodyAway);
        // His game was started anew, and has to load the match again.
        back.Say("RequestFixtureInfo");
        WaitFor(() => back.Fixture != null);
        // Being back and having the fixture is not enough: the clock stands still until the client
        // says that it has loaded the match.
        Step(20, seconds: 1);
        Assert.Equal(stoppedAt, Host.MatchTime);
        back.Say("FixtureAccepted");
        Step(15, seconds: 1);
        WaitFor(() => Host.MatchTime > stoppedAt && back.Heard.Contains("StartMatch")
            && first.Heard.Contains("MatchResumePostDisconnect"));
        Assert.Equal(["OpponentLeft", "OpponentReconnected", "StartMatch", "MatchResumePostDisconnect"],
            first.Heard.SkipWhile(static call => call != "OpponentLeft"));
        // By this a game knows a host that was started anew.
        Assert.Contains("ClearSkipsOnNewMatch", second.Heard);
        Assert.DoesNotContain("ClearSkipsOnNewMatch", back.Heard);
    }

    [Fact]
    public void Whoever_waits_in_vain_gets_his_result_and_then_the_reason()
    {
        (MatchClient first, MatchClient second) = Begin();
        WaitFor(() => Host.MatchTime > 0.2f);
        second.Dispose();
        WaitFor(() => first.Heard.Contains("OpponentLeft"));
        Step(60, seconds: 1);
        WaitFor(() => first.Heard.Contains("EndMatchDueToReconnectTimeout"));
        Assert.Equal(["OpponentLeft", "ScoreSync", "MatchEnd", "EndMatchDueToReconnectTimeout"],
            first.Heard.SkipWhile(static call => call != "OpponentLeft"));
        Assert.Equal((1, 0), Wins());
    }

    /// <summary>
    /// Home leaves, so away is given at least three goals: 0 become 3, while 4 stay 4.
    /// </summary>
    [Theory]
    [InlineData(0, 3)]
    [InlineData(4, 4)]
    public void Whoever_leaves_by_his_own_wish_loses_at_once(byte othersGoals, int countedGoals)
    {
        (MatchClient first, MatchClient second) = Begin();
        WaitFor(() => Host.MatchTime > 0.2f);
        cMatch.instance.matchStats.teams[TeamID.AWAY].score = othersGoals;
        first.Leave();
        WaitFor(() => second.Heard.Contains("EndMatchDueToReconnectTimeout"));
        Assert.DoesNotContain("OpponentLeft", second.Heard);
        Assert.Equal([0, countedGoals], second.Last("ScoreSync"));
        Assert.Equal((0, 1), Wins());
    }

    /// <summary>Else a player who asks for a stranger would throw his opponent out, and win.</summary>
    [Fact]
    public void Refused_substitutes_end_the_match_for_nobody()
    {
        (MatchClient first, MatchClient second) = Begin();
        Settings.Set(ServerSide.TestAccount, home.User);
        Settings.Set(ServerSide.TestPlayers, "-5");
        Task<bool> asked = Host.TestSubs();
        WaitFor(() => asked.IsCompleted);
        // The emote reaches the opponent after the refusal and on the same line. Once it has
        // arrived, an error sent before it would have been heard too, so the absence of one proves
        // something.
        first.Say("SendEmote", 1);
        WaitFor(() => second.Heard.Contains("ReceiveEmote"));
        Assert.DoesNotContain("MatchErrorReported", second.Heard);
    }

    [Fact]
    public void Nobody_begins_a_match_before_his_opponent_has_loaded_it()
    {
        MatchClient hasty = Join(home), slow = Join(away);
        WaitFor(() => hasty.Fixture != null && slow.Fixture != null);
        // One side goes through all its steps alone, and ten seconds pass. Even when the other
        // accepts and hears the start, the clock stays at 0, because slow hasn't yet said that its
        // setup is complete.
        hasty.Say("FixtureAccepted");
        hasty.Say("UserMsgSetupComplete");
        Step(10, seconds: 1);
        slow.Say("FixtureAccepted");
        WaitFor(() => slow.Heard.Contains("StartMatch"));
        Assert.Equal(0, Host.MatchTime);
    }

    /// <summary>
    /// With null the client sends no version at all. The client that does fit is told as well, and
    /// never hears of an opponent.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData("another")]
    public void A_game_of_another_version_plays_no_match_and_both_players_are_told(string? version)
    {
        MatchClient first = Join(home), second = Connect(version);
        second.Introduce(away.User, away.HostToken);
        WaitFor(() => first.Heard.Contains("MatchErrorReported") && second.Heard.Contains("MatchErrorReported"));
        Assert.Equal(ServerSide.DifferentVersions, first.Last("MatchErrorReported")[0]);
        Assert.DoesNotContain("FoundOpp", first.Heard);
    }

    [Fact]
    public void A_line_that_does_not_say_who_it_is_gives_its_place_to_others()
    {
        MatchClient idle = Connect(), nameless = Connect();
        nameless.Introduce("", "");
        WaitFor(() => nameless.IsClosed);
        MatchClient player = Join(home);
        // Five seconds of silence are allowed, eleven are not, so the limit lies between them. The
        // player who has given his name is not bound by it.
        Step(5, seconds: 1);
        Assert.False(idle.IsClosed);
        Step(6, seconds: 1);
        WaitFor(() => idle.IsClosed);
        Assert.False(player.IsClosed);
    }

    [Fact]
    public void A_result_waits_for_a_game_server_that_is_away()
    {
        (MatchClient first, MatchClient second) = Begin();
        // The match ends while the game server can't be reached. Two seconds of steps must bring
        // no error, and the result comes when the server is back, with the win booked for home
        // because away cancelled.
        server.BeAwayWhile(() =>
        {
            second.Say("UserMsgCancel");
            WaitFor(() => Host.IsOver);
            Step(20, seconds: 0.1f);
            Assert.DoesNotContain("MatchErrorReported", first.Heard);
        });
        WaitFor(() => first.Heard.Contains("MatchEnd"));
        Assert.Equal((1, 0), Wins());
    }

    [Fact]
    public void A_host_of_a_fleet_takes_those_who_were_sent_to_it_and_leaves_after_their_match()
    {
        (TextWriter console, TextWriter errors, string folder) = (Console.Out, Console.Error, Application.DataFolder);
        Application.DataFolder = server.Folder;
        // The host from the constructor must be gone, and a step taken, before another opens,
        // since both are reached through static instances.
        QuonNetworkManager.instance!.StopServer();
        Host.Object.Destroy();
        Step();
        try
        {
            Open(new FleetServerConnect { isLocal = false });
            WaitFor(() => QuonNetworkManager.instance.IsServerActive);
            home.Do("StartMatchmaking", new { divid = 1 });
            JToken ticket = away.Do("StartMatchmaking", new { divid = 1 })["data"]!["MatchmakingTicket"]!;
            JToken? place = null;
            WaitFor(() => (place = away.Do("GetMatchmakingStatus", new { ticketid = (string)ticket["TicketId"]! })
                ["data"]!["TicketList"]![0]!["GameSessionConnectionInfo"]) is JObject);
            Assert.Equal(QuonNetworkManager.instance.networkPort, (int)place!["Port"]!);
            PlayerAccount stranger = server.NewPlayer();
            MatchClient uninvited = Connect();
            uninvited.Introduce(stranger.User, stranger.HostToken);
            WaitFor(() => uninvited.IsClosed);

            (MatchClient first, MatchClient second) = Begin();
            Host.speedLevel = 5;
            WaitFor(() => first.Heard.Contains("MatchEnd") && second.Heard.Contains("MatchEnd"));
            WaitFor(() => Application.IsQuitting);
        }
        finally
        {
            Console.Out.Dispose();
            Console.SetOut(console);
            Console.SetError(errors);
            Application.DataFolder = folder;
        }
    }

    /// <summary>
    /// The session's own termination or the application's end may tell the fleet, and with true
    /// both happen. Destroying the component and ending the application once more adds nothing: the
    /// count stays 1.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_fleet_hears_once_that_a_host_has_ended(bool endsByItself)
    {
        Host.Object.Destroy();
        Step();
        var connect = new FleetServerConnect { isLocal = false };
        Scenes.Persistent.Add(new SceneObject("Host")).Add(connect);
        var fleet = new CountingFleet();
        connect.Service = fleet;
        if (endsByItself)
            connect.server.TerminateGameSession();
        Application.End();
        Assert.Equal(1, fleet.Ends);

        connect.Object.Destroy();
        Step();
        Application.End();
        Assert.Equal(1, fleet.Ends);
    }

    private static void Open(FleetServerConnect connect)
    {
        var host = new SceneObject("Host");
        Scenes.Persistent.Add(host);
        host.Add(connect);
        host.Add<ServerSide>().LineupSeconds = 0;
        Step();
    }

    private static string MakeKey()
    {
        using var key = System.Security.Cryptography.RSA.Create(2048);
        return key.ExportPkcs8PrivateKeyPem();
    }

    private (int Home, int Away) Wins() => (WinsOf(home), WinsOf(away));

    private static int WinsOf(PlayerAccount player) => (int)player.Account["SeasonalData"]!["Wins"]!;

    private static int Cash(PlayerAccount player) => (int)player.Account["Zavo_Cash"]!;

    /// <summary>What a client does with the fixture: its own cards come from its account, the opponent's from the host.</summary>
    private static (ulong Hash, List<string> States) Replay(MatchClient client, PlayerAccount player, bool isHome)
    {
        FixtureInformation fixture = FixtureMessage.Read(client.Fixture!).fixture!;
        JObject account = player.Account;
        IEnumerable<Zavo.Player?> own = account["Zavo_Tactics"]!["lineUp"]!.Select(id =>
            account["Zavo_Players"]![(string)id!]?.ToObject<Zavo.Player>());
        IEnumerable<Zavo.Player?> others = ((TeamData)client.Last("FoundOpp")[0]!).Tactics!.Lineup!;
        // Which side gets the client's own cards depends on where it plays. Both must be filled
        // before the match is made from the fixture.
        OnlineFixture.Complete(fixture.Data.home, isHome ? own : others);
        OnlineFixture.Complete(fixture.Data.away, isHome ? others : own);
        var match = new HeadlessMatch(fixture);
        SeController.instance.homeAway = isHome ? TeamID.HOME : TeamID.AWAY;
        List<string> states = NoteStates();
        match.Play();
        return (match.Hash, states);
    }

    private MatchClient Connect(string? version = PlayVersion.Hashes)
    {
        var client = new MatchClient(QuonNetworkManager.instance!.networkPort, version);
        // Noted before the wait, so that Dispose also closes a client that never becomes ready.
        // The wait is needed because commands carry an id that the host gives.
        clients.Add(client);
        WaitFor(() => client.IsReady);
        return client;
    }

    private MatchClient Join(PlayerAccount player)
    {
        MatchClient client = Connect();
        client.Introduce(player.User, player.HostToken);
        // Asks at once, when the host may not have seated the player yet, and again when he has
        // his seat, which makes sure of one request that the host can answer.
        client.Say("RequestFixtureInfo");
        WaitFor(() => Host.GetPlayerByTeamID(player == home ? TeamID.HOME : TeamID.AWAY) != null);
        client.Say("RequestFixtureInfo");
        return client;
    }

    /// <summary>Both have loaded the match, and the host plays it.</summary>
    private (MatchClient, MatchClient) Begin()
    {
        MatchClient first = Join(home), second = Join(away);
        foreach (MatchClient client in (MatchClient[])[first, second])
        {
            WaitFor(() => client.Fixture != null);
            client.Say("FixtureAccepted");
        }
        WaitFor(() => first.Heard.Contains("StartMatch") && second.Heard.Contains("StartMatch"));
        first.Say("UserMsgSetupComplete");
        second.Say("UserMsgSetupComplete");
        WaitFor(() => Host.MatchTime > 0);
        return (first, second);
    }

    /// <summary>One that starts no match.</summary>
    private sealed class CountingFleet : IFleetService
    {
        /// <summary>
        /// Counts the ends of the process, not those of a session. As startGameSession is never
        /// called here, no match begins.
        /// </summary>
        public int Ends { get; private set; }

        public string Version => "";

        public FleetOutcome Initialise() => FleetOutcome.Done;

        public FleetOutcome ProcessReady(int port, IReadOnlyList<string> logPaths, Action<GameSession> startGameSession,
            Action terminate, Func<bool> isHealthy) => FleetOutcome.Done;

        public FleetOutcome ActivateGameSession() => FleetOutcome.Done;

        public FleetOutcome AcceptPlayerSession(string playerSessionId) => FleetOutcome.Done;

        public FleetOutcome RemovePlayerSession(string playerSessionId) => FleetOutcome.Done;

        public PlayerSessionStatus DescribePlayerSession(string playerSessionId) => PlayerSessionStatus.NOT_SET;

        public FleetOutcome TerminateGameSession() => FleetOutcome.Done;

        public FleetOutcome ProcessEnding()
        {
            Ends++;
            return FleetOutcome.Done;
        }
    }
}
