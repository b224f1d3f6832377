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

public sealed class TrainingSlot
{
    public int PlayerID = -1;
    public long DrillCompleteTime;

    /// <summary>0 while the place is free, 1 from the start of a drill until it is collected.</summary>
    public int DrillState;

    public int AbilityID, AbilityLevel;

    /// <summary>By the server's clock; below zero once the drill is over.</summary>
    public TimeSpan TimeLeft() => CustomerDataController.Instance.TimeUntil(DrillCompleteTime);
}
