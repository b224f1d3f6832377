namespace Zavo;

/// <summary>What the menus ask of the host of an online match. The game makes no such host yet.</summary>
public sealed class ServerSide
{
    public static ServerSide? instance { get; set; }

    public bool EndDueToDisconnect { get; set; }
}
