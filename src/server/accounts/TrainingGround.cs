namespace Server;

public sealed class TrainingGround
{
    public int Level { get; set; } = 1;
    public List<TrainingSlot> TrainingSlots { get; set; } = [];

    public void Release(int playerId)
    {
        int slot = TrainingSlots.FindIndex(slot => slot.PlayerID == playerId);
        if (slot >= 0)
            TrainingSlots[slot] = new TrainingSlot();
    }
}

public sealed class TrainingSlot
{
    public int PlayerID { get; set; } = Account.EmptySlot;
    public long DrillCompleteTime { get; set; }

    /// <summary>1 while a drill is under way.</summary>
    public int DrillState { get; set; }

    public int AbilityID { get; set; }
    public int AbilityLevel { get; set; }
}
