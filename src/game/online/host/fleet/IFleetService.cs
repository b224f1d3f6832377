namespace Zavo;

/// <summary>A service that starts match hosts on many machines, gives each its match and ends it afterwards.</summary>
public interface IFleetService
{
    string Version { get; }

    FleetOutcome Initialise();

    /// <summary>The callbacks come on the main thread.</summary>
    FleetOutcome ProcessReady(int port, IReadOnlyList<string> logPaths, Action<GameSession> startGameSession,
        Action terminate, Func<bool> isHealthy);

    FleetOutcome ActivateGameSession();

    FleetOutcome AcceptPlayerSession(string playerSessionId);

    FleetOutcome RemovePlayerSession(string playerSessionId);

    PlayerSessionStatus DescribePlayerSession(string playerSessionId);

    FleetOutcome TerminateGameSession();

    FleetOutcome ProcessEnding();
}
