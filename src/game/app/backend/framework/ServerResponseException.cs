namespace Zavo;

/// <summary>A reply without what the call needs. Nothing of it is applied.</summary>
public sealed class ServerResponseException : Exception
{
    public ServerResponseException(string message) : base("Server Call Exception: " + message) =>
        Debug.LogError("Issue with the server response data: " + message);
}
