namespace Zavo;

public sealed class PlayerTrainingDrillPickPlayerEvent(int pickedPlayerID, int slotIndex) : EventBase
{
    public int PickedPlayerID { get; set; } = pickedPlayerID;
    public int SlotIndex { get; set; } = slotIndex;
}
