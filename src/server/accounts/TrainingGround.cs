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

/// <summary>An ability from training; it wears off match by match.</summary>
public sealed class TrainedAbility
{
    public int AbilityID { get; set; }
    public int Duration { get; set; }
    public int MaxDuration { get; set; }
    public bool PreloadedAbility { get; set; }
}
