namespace Zavo;

public sealed class RemovePlayerFromPlayerExchangeEvent(int playerID) : EventBase
{
    public int PlayerID { get; set; } = playerID;
}
