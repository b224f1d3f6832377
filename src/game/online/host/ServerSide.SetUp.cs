using System.Globalization;
using VelderSpace;
using Zavo;
using DataTitles = Zavo.AjaxRequest.DataTitles;
using PlayerData = Zavo.PlayerData;

namespace ME;

// From the first player to the kick-off.
public sealed partial class ServerSide
{
    /// <summary>Each machine would show another match, and a third result would count.</summary>
    public const string DifferentVersions = "Your games and the match host are of different versions, so there is no match. "
        + "Update them all, and start the host anew.";

    private const int LongestWaitForSecondClient = 5000;

    private readonly HashSet<NetworkConnection> fixtureSent = [];
    private readonly HashSet<Player> accepted = [], ready = [];
    private bool allClientsReady, waitingForSecondClientLoad;
    private int timeWaitingForSecondClient;

    /// <summary>
    /// Both sides of a match that a player's own machine plays against the game's club. It ends only when they have come.
    /// </summary>
    public static Task<TeamData[]> InitializeOfflineMatch()
    {
        var sides = new TaskCompletionSource<TeamData[]>();
        string token = MatchKey.SignToken(CustomerDataController.Instance.GetCurUserID(), awayUID: null);
        ZavoController.Instance.ServerCallController.RequestServerCall(new PrematchServerCall(token, isBot: true, _ =>
        {
            TeamData[] teams = [.. OfflineMatchLoader.instance.teamData];
            foreach (PlayerData record in teams.SelectMany(static team => team.PlayerData!).OfType<PlayerData>())
                StaticData.AddPlayerData(record);
            AutoPick.AutoPickBotTeam(teams[1]);
            sides.TrySetResult(teams);
        }));
        return sides.Task;
    }

    public void RequestFixtureInfo(NetworkConnection connection)
    {
        // Its pieces bear no name, so two at a time would mix.
        if (GetPlayerByConnection(connection) is not { spectator: false } player || !fixtureSent.Add(connection))
            return;
        // Whoever comes back with a new game has to load the match again.
        accepted.Remove(player);
        StartRoutine(SendFixtureWhenReady(connection));
    }

    public bool HaveAllAccepted => accepted.Count == connectedPlayers.Count;

    /// <summary>Both have the same match before them. A match against the game's club has only one to ask.</summary>
    private bool CanStart => HaveAllAccepted && (isBotMatch || accepted.Count == 2);

    public void FixtureAccepted(NetworkConnection connection)
    {
        if (GetPlayerByConnection(connection) is not { spectator: false } player || fixInfo is not { isReady: true })
            return;
        accepted.Add(player);
        if (!HasBegun && CanStart)
            clientPlug.StartMatch();
    }

    /// <summary>
    /// A client shows its match. The host begins when both do, but doesn't wait long for the second. Before the start nobody
    /// can show it; a client that says so would have the match begin without its opponent.
    /// </summary>
    public void UserMsgSetupComplete(NetworkConnection connection)
    {
        if (GetPlayerByConnection(connection) is not { spectator: false } player || !HasBegun && !CanStart)
            return;
        if (ready.Add(player))
        {
            if (isBotMatch || ready.Count == 2)
                allClientsReady = true;
            else
                (timeWaitingForSecondClient, waitingForSecondClientLoad) = (0, true);
        }
        SendScoreToClient(connection);
    }

    public void SendScoreToClient(NetworkConnection connection)
    {
        if (homeScore > 0 || awayScore > 0)
            clientPlug.ScoreSync(connection, homeScore, awayScore);
    }

    private void CreateGame(string club, GameType type, bool forceBot)
    {
        Logger("ServerSide.CreateGame() - Attempting to create game");
        gameType = type;
        stopwatch.Restart();
        StartRoutine(MatchTimerCallback());
        StartRoutine(SendKeepAlive());
        Logger($"ServerSide.CreateGame() - OnCreateGame {club}, {type}");
        (isTutorialMatch, isBotMatch) = (type == GameType.Tutorial, forceBot || type is GameType.Tutorial or GameType.Debug);
        Logger($"ServerSide.CreateGame() - GameType.{type}, isBotMatch={isBotMatch}");
        if (isBotMatch && type != GameType.Replay)
            LadderOpponentTimeoutCallback();
    }

    /// <summary>Nobody else is coming, so the game's own club is the opponent.</summary>
    private void LadderOpponentTimeoutCallback()
    {
        if (awayClubId == "")
            InitializeMatch(homeClubId, "");
    }

    private async void InitializeMatch(string home, string away)
    {
        Logger($"InitializeMatch() CALLED! {home} {away}");
        Logger($"{home} {away} hasAwayTeam-{away != ""} isBot-{away == ""} isBotMatch-{isBotMatch}");
        if (connectedPlayers.Values.Any(static player => player.conn is { } line && line.Version != Manager.Version))
        {
            ReportErrorToClients(DifferentVersions, "", failMatch: true);
            return;
        }
        minutes = await ReadMinutes();
        await ReadKits();
        await AskForTeams(home, away, TakeTeams);
    }

    private Task<bool> AskForTeams(string home, string away, Action<JObject> take) =>
        Call(DataTitles.fleetPrematch, () => MatchKey.SignToken(home, away == "" ? null : away),
            new() { ["isBot"] = isBotMatch }, take, failMatch: false,
            "Server error setting up match", "Server error when processing match setup response.");

    private void TakeTeams(JObject reply)
    {
        (teamData[0], teamData[1]) = (reply["homeData"]!.Read<TeamData>(), reply["awayData"]!.Read<TeamData>());
        foreach (PlayerData record in teamData.SelectMany(static team => team.PlayerData!).OfType<PlayerData>())
            StaticData.AddPlayerData(record);
        if (awayClubId == "")
            AutoPick.AutoPickBotTeam(teamData[1]);
        var fixture = new FixtureInformation();
        MatchdaySetup.PopulateFixture(fixture, teamData[0], teamData[1], TeamID.HOME, isBotMatch: awayClubId == "");
        TakeOverTactics(reply["homeTactics"], fixture.Data.home);
        TakeOverTactics(reply["awayTactics"], fixture.Data.away);
        fixInfo = fixture;
        SendOpponentTeamToClient(TeamID.BOTH);
    }

    private static void TakeOverTactics(JToken? chosen, FixtureInformation.TeamData side)
    {
        if (chosen is JObject instructions)
            MatchdaySetup.TakeOverChoices(instructions.Read<cTactics.Instructions>(), side.inst);
    }

    private void SendOpponentTeamToClient(TeamID side)
    {
        if (fixInfo == null)
            return;
        if (side is TeamID.HOME or TeamID.BOTH && GetPlayerByTeamID(TeamID.HOME)?.conn is { } home)
            clientPlug.FoundOpp(home, teamData[1]);
        if (side is TeamID.AWAY or TeamID.BOTH && GetPlayerByTeamID(TeamID.AWAY)?.conn is { } away)
            clientPlug.FoundOpp(away, teamData[0]);
    }

    private IEnumerable<Wait> SendFixtureWhenReady(NetworkConnection connection)
    {
        yield return Wait.Until(() => fixInfo is { isReady: true } || !connection.IsOpen);
        if (connection.IsOpen)
            clientPlug.LNTSendFixture(connection, fixInfo!);
    }

    /// <summary>The same switch that the clients read, and not what one of them claims.</summary>
    private static async Task<float> ReadMinutes()
    {
        FinishedRequest switches = await AjaxRequest.Ask("RemoteConfig");
        string told = (switches.Reply?[nameof(RemoteKeys.MatchTime)] as JValue)?.ToString(CultureInfo.InvariantCulture) ?? "";
        return float.TryParse(told, CultureInfo.InvariantCulture, out float read) && read > 0
            ? read
            : OfflineMatchLoader.UsualMinutes;
    }

    /// <summary>The fixture says how a side's shirts look.</summary>
    private static async Task ReadKits()
    {
        FinishedRequest cosmetics = await AjaxRequest.Ask("GetUpdatedCosmetics");
        if (cosmetics.Reply?["data"]?["Kit"] is JArray kits)
            StaticData.MetaDataCosmeticKitData = kits.Read<List<CosmeticKitData>>();
    }
}
