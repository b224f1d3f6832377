using VelderSpace;

namespace Zavo;

/// <summary>What this process tells its fleet service, and what it does when that calls.</summary>
public sealed class FleetServer(FleetServerConnect connect)
{
    public bool RequestedTermination { get; private set; }
    public int port { get; private set; }
    public bool health { get; set; } = true;
    public string logsPath { get; set; } = "";
    public string errorPath { get; set; } = "";

    /// <summary>Nobody else is coming, so the game's own club is the opponent.</summary>
    public bool forceBotMatch { get; private set; }

    private bool hasReportedEnd;

    private IFleetService Service => connect.Service;

    public static void Logger(string text) => ZavoLogger.InfoLogger(text);

    public void StartFleet()
    {
        (health, port) = (true, connect.portToConnect);
        Logger(" SDK VERSION: " + Service.Version);
        if (!Try(Service.Initialise, " SERVER NOT IN A FLEET.", Logger))
            return;
        Logger(" SERVER IS IN A FLEET");
        ProcessReady();
    }

    public void ProcessReady()
    {
        if (Try(() => Service.ProcessReady(port, [logsPath], OnStartGameSession, OnTerminate, () => health),
            " PROCESSREADY FAILED.", ZavoLogger.ErrorLogger))
            Logger(" PROCESSREADY SUCCESS.");
    }

    public void StartTheGameSession(GameSession session)
    {
        Logger("-Created game session");
        QuonNetworkManager.GetOrCreate().networkAddress = session.IpAddress;
        FleetOutcome activated = Service.ActivateGameSession();
        if (!activated.Success)
        {
            ZavoLogger.ErrorLogger($" activateGameSessionOutcome = {activated} \n\n");
            ZavoLogger.ErrorLogger($" activateGameSessionOutcome.Error = {activated.Error} \n\n");
            ZavoLogger.ErrorLogger(" TERMINATING SERVER...\n\n");
            TerminateServer();
            return;
        }
        Logger("-Game session activated\n\n");
        Logger("-Game session data: " + session.GameSessionData);
        Logger("-Game session MatchmakerData: " + session.MatchmakerData);
        int players = GetMatchmakingPlayers(session.MatchmakerData);
        Logger("-Game session MatchmakingPlayers: " + players);
        forceBotMatch = players <= 1;
        connect.OnGameSessionActive(session.IpAddress);
    }

    public static int GetMatchmakingPlayers(string matchmakerData) =>
        JObject.Parse(matchmakerData)["teams"]!.Sum(static team => team["players"]!.Count());

    public bool ConnectPlayer(string playerSessionId)
    {
        bool isAccepted = Try(() => Service.AcceptPlayerSession(playerSessionId), " PLAYER SESSION REJECTED.", Logger,
            thrown: " REJECTED PLAYER SESSION.");
        if (isAccepted)
            Logger(" PLAYER SESSION VALIDATED");
        return isAccepted;
    }

    public bool DisconnectPlayer(string playerSessionId)
    {
        if (Service.DescribePlayerSession(playerSessionId) == PlayerSessionStatus.NOT_SET)
        {
            ZavoLogger.ErrorLogger(" INVALID PLAYER SESSION. The fleet service doesn't know it.");
            return false;
        }
        bool isRemoved =
            Try(() => Service.RemovePlayerSession(playerSessionId), " PLAYER SESSION REMOVE FAILED.", ZavoLogger.ErrorLogger);
        if (isRemoved)
            Logger(" PLAYER SESSION REMOVED");
        return isRemoved;
    }

    public void TerminateGameSession()
    {
        if (RequestedTermination)
        {
            Platform.Application.Quit();
            return;
        }
        if (!Try(Service.TerminateGameSession, ":( GAME SESSION TERMINATION FAILED.", ZavoLogger.ErrorLogger))
            return;
        Logger(":) GAME SESSION TERMINATED");
        ProcessEnding();
    }

    public void ProcessEnding()
    {
        if (!ReportEnd())
            return;
        Logger(" PROCESSENDING");
        Platform.Application.Quit();
    }

    public void TerminateServer()
    {
        ReportEnd();
        Platform.Application.Quit();
    }

    /// <summary>Whoever ends a host by itself reports it at once, and the end of the program would do so again.</summary>
    public bool ReportEnd() =>
        hasReportedEnd = hasReportedEnd || Try(Service.ProcessEnding, " PROCESSENDING FAILED.", ZavoLogger.ErrorLogger);

    private void OnStartGameSession(GameSession session)
    {
        Logger(" GAME SESSION REQUESTED");
        try
        {
            StartTheGameSession(session);
        }
        catch (Exception fault)
        {
            health = false;
            ZavoLogger.ErrorLogger(" GAME SESSION ACTIVATION FAILED. " + fault.Message);
        }
    }

    private void OnTerminate()
    {
        Logger(" PROCESS TERMINATION REQUESTED");
        RequestedTermination = true;
        TerminateServer();
    }

    /// <summary>A service that fails may say so or throw.</summary>
    private static bool Try(Func<FleetOutcome> request, string trouble, Action<string> tell, string? thrown = null)
    {
        FleetOutcome outcome;
        try
        {
            outcome = request();
        }
        catch (Exception fault)
        {
            (outcome, trouble) = (new FleetOutcome(false, fault.Message), thrown ?? trouble);
        }
        if (!outcome.Success)
            tell($"{trouble} {outcome.Error}");
        return outcome.Success;
    }
}
