namespace Zavo;

public sealed class TrainingUpdated(int slotID) : EventBase
{
    public readonly int slotID = slotID;
}
