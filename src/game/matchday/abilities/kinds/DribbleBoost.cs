namespace Zavo;

/// <summary>That no tackle succeeds meanwhile is the ledger's doing: it must hold ahead of the picture and without one.</summary>
public sealed class DribbleBoost(SpecialAbilityDataObj data) : RunningAbility(data, new Colour(0, 1, 0), 0.35f);
