namespace Zavo;

/// <summary>A call that may not be made. Nothing was sent.</summary>
public sealed class ServerCallException : Exception
{
    public ServerCallException(string message) : base("Server Call Exception: " + message) =>
        Debug.LogError("Server call not started. Error: " + message);
}
