namespace Zavo;

public sealed class InternetConnectionFound : EventBase;
public sealed class InternetConnectionLost : EventBase;

/// <summary>From 1, no connection, to 5, a good one.</summary>
public sealed class WifiConnectionStatusChanged(int connectionLevel) : EventBase
{
    public readonly int connectionLevel = connectionLevel;
}
