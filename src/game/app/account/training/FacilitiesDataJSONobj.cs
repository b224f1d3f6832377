namespace Zavo;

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
