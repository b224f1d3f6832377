namespace Zavo;

/// <summary>Which abilities a line may learn, and how many fit on a card.</summary>
public sealed class AbilitiesData
{
    public List<int>? KeeperAbilities, DefenderAbilities, MidfielderAbilities, ForwardAbilities;
    public Dictionary<int, int>? TrainingSlotsPerCardType;

    public int GetTotalNumberOfAbilities() =>
        (KeeperAbilities?.Count ?? 0) + (DefenderAbilities?.Count ?? 0) + (MidfielderAbilities?.Count ?? 0)
        + (ForwardAbilities?.Count ?? 0);
}
