namespace Zavo;

public sealed class SwapPlayerEvent(int swappingPlayerID) : EventBase
{
    public int SwappingPlayerID { get; set; } = swappingPlayerID;
}
