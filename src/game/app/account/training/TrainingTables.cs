namespace Zavo;

public sealed class TrainingDrillsJSONobj
{
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
    public int PlayerPosition { get; set; }

    public string Name { get; set; } = "";
    public int DrillType { get; set; }
    public int DurationType { get; set; }
    public int ImageID { get; set; }
}

/// <summary>A level of the training ground.</summary>
public sealed class FacilitiesDataJSONobj
{
    public int BoostDuration { get; set; }
    public int Drill1Boost { get; set; }
    public int Drill2Boost { get; set; }
    public long Drill1Duration { get; set; }
    public long Drill2Duration { get; set; }
    public int AvailableSlots { get; set; }
}

public sealed class UpgradeDataJSONObj
{
    public int Level { get; set; }
    public long CashCost { get; set; }
    public int Time { get; set; }
    public string? UpgradeText { get; set; }
    public string? FinishUpgradeText { get; set; }
    public int[] DropRate { get; set; } = [];
}
