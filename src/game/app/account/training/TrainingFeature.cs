namespace Zavo;

public sealed class TrainingFeature
{
    /// <summary>The training places, counted from 1, that are still closed.</summary>
    public List<int> LockedTrainingSlots = [];

    public bool UpgradeAvailable;

    /// <summary>For how many matches an ability lasts.</summary>
    public long AbilityDuration;
}
