namespace Zavo;

/// <summary>Which abilities a line may learn, and how many fit on a card.</summary>
public sealed class AbilitiesData
{
    public List<int>? KeeperAbilities, DefenderAbilities, MidfielderAbilities, ForwardAbilities;
    public Dictionary<int, int>? TrainingSlotsPerCardType;

    /// <param name="group">The line, from 0 for the keeper to 3 for the attack.</param>
    public List<int>? GetAbilitiesForPosition(int group) => group switch
    {
        0 => KeeperAbilities,
        1 => DefenderAbilities,
        3 => ForwardAbilities,
        _ => MidfielderAbilities,
    };

    public int GetTotalNumberOfAbilities() =>
        (KeeperAbilities?.Count ?? 0) + (DefenderAbilities?.Count ?? 0) + (MidfielderAbilities?.Count ?? 0)
        + (ForwardAbilities?.Count ?? 0);
}
