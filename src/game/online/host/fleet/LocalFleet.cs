namespace Zavo;

/// <summary>
/// A fleet of this one host. It starts a match for two at once and lets the game server send the players; whoever does not
/// come in time loses his place.
/// </summary>
public sealed class LocalFleet(HostRegistration registration) : IFleetService
{
    private const string TwoPlayers = """{"teams":[{"name":"home","players":[{}]},{"name":"away","players":[{}]}]}""";
    private const double SecondsToArrive = 60;

    private readonly Dictionary<string, PlayerSessionStatus> sessions = [];
    private readonly Dictionary<string, double> reservedAt = [];
    private Action terminate = static () => { };
    private Func<bool> isHealthy = static () => true;

    public string Version => Application.Version;

    private bool IsEmpty => !sessions.ContainsValue(PlayerSessionStatus.ACTIVE) && registration.Players.Count == 0;

    public FleetOutcome Initialise() => FleetOutcome.Done;

    public FleetOutcome ProcessReady(int port, IReadOnlyList<string> logPaths, Action<GameSession> startGameSession,
        Action terminate, Func<bool> isHealthy)
    {
        (this.terminate, this.isHealthy) = (terminate, isHealthy);
        MainThread.Run(() => startGameSession(new GameSession(HostSettings.Current.Address, "", TwoPlayers)));
        registration.StartRoutine(CheckHealth());
        return FleetOutcome.Done;
    }

    public FleetOutcome ActivateGameSession() => FleetOutcome.Done;

    public FleetOutcome AcceptPlayerSession(string playerSessionId)
    {
        if (DescribePlayerSession(playerSessionId) != PlayerSessionStatus.RESERVED)
            return new FleetOutcome(false, "Nobody is expected under this name.");
        sessions[playerSessionId] = PlayerSessionStatus.ACTIVE;
        return FleetOutcome.Done;
    }

    public FleetOutcome RemovePlayerSession(string playerSessionId)
    {
        if (!sessions.ContainsKey(playerSessionId))
            return new FleetOutcome(false, "Nobody has come under this name.");
        sessions[playerSessionId] = PlayerSessionStatus.COMPLETED;
        return FleetOutcome.Done;
    }

    public PlayerSessionStatus DescribePlayerSession(string playerSessionId)
    {
        if (sessions.TryGetValue(playerSessionId, out PlayerSessionStatus status))
            return status;
        if (!registration.Players.Values.Contains(playerSessionId))
            return PlayerSessionStatus.NOT_SET;
        reservedAt.TryAdd(playerSessionId, Clock.RealTime);
        return Clock.RealTime - reservedAt[playerSessionId] > SecondsToArrive
            ? PlayerSessionStatus.TIMEDOUT
            : PlayerSessionStatus.RESERVED;
    }

    public FleetOutcome TerminateGameSession() => FleetOutcome.Done;

    public FleetOutcome ProcessEnding() => FleetOutcome.Done;

    /// <summary>One that is unwell is replaced, but not under its players' feet.</summary>
    private IEnumerable<Wait> CheckHealth()
    {
        while (isHealthy() || !IsEmpty)
            yield return Wait.RealSeconds(1);
        terminate();
    }
}
