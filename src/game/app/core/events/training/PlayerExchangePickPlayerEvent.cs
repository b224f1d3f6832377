namespace Zavo;

public sealed class PlayerExchangePickPlayerEvent(int pickedPlayerID, int slotIndex) : EventBase
{
    public int PickedPlayerID { get; set; } = pickedPlayerID;
    public int SlotIndex { get; set; } = slotIndex;
}
