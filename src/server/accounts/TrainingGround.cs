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
