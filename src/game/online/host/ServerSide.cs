using VelderSpace;
using Zavo;
using MatchType = Zavo.ZavoConstants.MatchType;

namespace ME;

/// <summary>
/// The host of an online match. It takes two players in, fetches their teams, plays the match that both watch, and gives the
/// result. It lives for one match.
/// </summary>
public sealed partial class ServerSide : Component
{
    private const int MostInputs = 1000;

    public static ServerSide? instance { get; private set; }

    private readonly Dictionary<string, Player> connectedPlayers = [];
    private readonly List<Player> spectators = [];

    private ClientPlug clientPlug = null!;
    private FixtureInformation? fixInfo;
    private GameType gameType;
    private MatchType matchType;
    private string HomeUID = "", homeClubId = "", awayClubId = "";

    /// <summary>Home first.</summary>
    public TeamData[] teamData { get; } = [new(), new()];

    public bool isBotMatch { get; private set; }

    public bool isTutorialMatch { get; private set; }

    /// <summary>The match ended because somebody did not come back.</summary>
    public bool EndDueToDisconnect { get; private set; }

    public bool IsSomebodyAway => connectedPlayers.Values.Any(static player => player.disconnected);

    /// <summary>Their places in the match are kept for them.</summary>
    public string[] MissedPlayers => !HasBegun || IsOver ? []
        : [.. connectedPlayers.Values.Where(static player => player.disconnected).Select(static player => player.uid)];

    private static QuonNetworkManager Manager => QuonNetworkManager.GetOrCreate();

    private static FleetServerConnect? Fleet => FleetServerConnect.instance;

    public Player? GetPlayerByConnection(NetworkConnection connection) =>
        connectedPlayers.Values.Concat(spectators).FirstOrDefault(player => player.conn == connection);

    public Player? GetPlayerByTeamID(TeamID side) => connectedPlayers.Values.FirstOrDefault(player => player.teamID == side);

    public Player? GetOpponentOf(Player player) => connectedPlayers.Values.FirstOrDefault(other => other != player);

    public bool HasPlayers() => GetPlayerByTeamID(TeamID.HOME)?.conn != null;

    public void Forget(Player spectator) => spectators.Remove(spectator);

    /// <summary>The players themselves hear little; the details stand in the host's log.</summary>
    public void ReportErrorToClients(string errorBasic, string errorDetails, bool failMatch)
    {
        ZavoLogger.ErrorLogger($"{errorBasic} {errorDetails}");
        clientPlug.MatchErrorReported(errorBasic, "");
        if (failMatch)
            FailMatch("");
    }

    public void SendEmote(NetworkConnection connection, int emote)
    {
        if (GetPlayerByConnection(connection) is { spectator: false } player)
            clientPlug.ReceiveEmote(player.teamID, emote);
    }

    public void SendTutorialInfo(int stage) => clientPlug.SetTutorial(stage);

    public void TellClientsItsTutorial()
    {
        foreach (Player player in connectedPlayers.Values)
            if (player.conn is { } connection)
                clientPlug.SetMatchAsTutorial(connection);
    }

    /// <summary>Nobody steers an online match, so it is only kept.</summary>
    public void RecordMatchInput(NetworkConnection connection, string name, object? input)
    {
        if (name != "")
            Logger($"ServerSide.{name}() - Input recieved.");
        if (GetPlayerByConnection(connection) is not { matchInputs.Count: < MostInputs } player)
        {
            Logger("ServerSide.RecordMatchInput() - Player not found.");
            return;
        }
        player.matchInputs.Add(input);
        Logger("ServerSide.RecordMatchInput() - Added to inputs.");
    }

    /// <summary>One line for the console, and for those clients that want to read along.</summary>
    public void Logger(string text)
    {
        FleetServer.Logger(text);
        SendLogToClients(text);
    }

    public void SendLogToClients(string text)
    {
        foreach (Player player in connectedPlayers.Values)
            if (player is { receiveServerLogs: true, conn: { } connection })
                clientPlug.SendLog(connection, $"{text} - - {Clock.RealTime}");
    }

    protected override void OnCreated()
    {
        if (instance.Exists())
        {
            Object.Destroy();
            return;
        }
        instance = this;
        clientPlug = Manager.clientPlug;
    }

    protected override void OnStart()
    {
        bool isAlone = ArgumentHelpers.HasArgFlag("RUN_WITHOUT_USERS");
        Console.WriteLine("RUN_WITHOUT_USERS: " + isAlone);
        if (!isAlone)
            return;
        string uid = ArgumentHelpers.GetArgFlagValue("uid") ?? Settings.GetText(TestAccount);
        Logger("Run without users, as uid: " + uid);
        RunMatchWithFakeUser(uid);
    }

    protected override void OnDestroyed()
    {
        if (instance == this)
            instance = null;
    }
}
