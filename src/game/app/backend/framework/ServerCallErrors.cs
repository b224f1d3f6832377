namespace Zavo;

/// <summary>A call could not be made or was not answered.</summary>
public sealed class ServerCallError(ServerCallBase serverCall) : EventBase
{
    public ServerCallBase ServerCall { get; set; } = serverCall;
}

/// <summary>A call that may not be made. Nothing was sent.</summary>
public sealed class ServerCallException : Exception
{
    public ServerCallException(string message) : base("Server Call Exception: " + message) =>
        Debug.LogError("Server call not started. Error: " + message);
}

/// <summary>A reply without what the call needs. Nothing of it is applied.</summary>
public sealed class ServerResponseException : Exception
{
    public ServerResponseException(string message) : base("Server Call Exception: " + message) =>
        Debug.LogError("Issue with the server response data: " + message);
}
