namespace Zavo;

/// <summary>A call could not be made or was not answered.</summary>
public sealed class ServerCallError(ServerCallBase serverCall) : EventBase
{
    public ServerCallBase ServerCall { get; set; } = serverCall;
}
