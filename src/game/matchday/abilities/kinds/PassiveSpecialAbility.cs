namespace Zavo;

/// <summary>An ability without a button: it acts when it is asked at the right moment of play.</summary>
public class PassiveSpecialAbility(SpecialAbilityDataObj data) : SpecialAbility(data)
{
    private const int MostCharges = 3;

    public virtual cPlayResult? PerformAbility(cPlayer player) => null;

    /// <summary>The glow pales with the charges. In a replay none may have been spent yet, which counts as one.</summary>
    public virtual float GetIntentisyMultiplier(cPlayer player) =>
        player.SpecialAbilityDictionary().TryGetValue((int)Data.AbilityType, out int left)
            ? MathF.Max(1f / Math.Max(MostCharges - left, 1), 0.1f)
            : 1;
}
