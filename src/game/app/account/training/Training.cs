namespace Zavo;

public sealed class Training
{
    public int Level = 1;
    public List<TrainingSlot> TrainingSlots = [];

    public int GetPlayerTrainingSlot(int playerID) => TrainingSlots.FindIndex(slot => slot.PlayerID == playerID);

    public void ForceRemovePlayerFromSlot(int playerID)
    {
        int slot = GetPlayerTrainingSlot(playerID);
        if (slot >= 0)
            TrainingSlots[slot] = new TrainingSlot();
    }
}
