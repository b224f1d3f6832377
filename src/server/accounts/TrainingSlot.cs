namespace Server;

public sealed class TrainingSlot
{
    public int PlayerID { get; set; } = Account.EmptySlot;
    public long DrillCompleteTime { get; set; }

    /// <summary>1 while a drill is under way.</summary>
    public int DrillState { get; set; }

    public int AbilityID { get; set; }
    public int AbilityLevel { get; set; }
}
