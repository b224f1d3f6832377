namespace Zavo;

/// <summary>Asks the server every few seconds whether it is there, and tells the game when it goes and comes back.</summary>
public sealed class InternetHandler : Component
{
    public int latestPingValue { get; private set; }
    public ConnectionType lastConnection { get; private set; }
    public int failedPingCount { get; private set; }
    public PingState pingState { get; private set; } = PingState.pingSent;

    /// <summary>The last echo was answered. Until then no call goes out.</summary>
    public bool pingSentResult { get; private set; }
}
