using static ME.Qev_SpecialAbilitiesData;

namespace ME;

/// <summary>A player's special abilities: what he has, what is left of them, and whether he may use one now.</summary>
public partial class cPlayer
{
    private const float SecondsBetweenAbilities = 2.5f;

    private SpecialAbilityContainer Abilities => playerSetup.SpecialAbilities;

    /// <summary>What the simulation goes by; the charges above are those that the viewer has seen spent.</summary>
    private static AbilityLedger Ledger => SeController.instance.Abilities;

    public Dictionary<int, int> SpecialAbilityDictionary() => Abilities.PlayerAbilities;

    public int[] GetPlayerAbilitiesIndex() => Abilities.GetPlayerAbilitiesIndex();

    public bool PlayerHasAbilities() => Abilities.PlayerHasAbilities();

    public bool PlayerHasAttackingAbilities() => Abilities.PlayerAttackingAbilties.Count > 0;

    public bool PlayerHasDefensiveAbilities() => Abilities.PlayerDefensiveAbilities.Count > 0;

    public int GetChargesForAbility(int type) => Abilities.GetChargesForAbility(type);

    public int GetInitialChargesForAbility(int type) => Abilities.GetInitialChargesForAbility(type);

    public void DecremmentAbility(int type) => Abilities.DecrementAbility(type);

    public void RecordAbilityUsed(int type, float time) => Abilities.RecordAbilityTriggered(type, time);

    internal void BookKick(int ability) => Ledger.BookKick(this, ability);

    public void RefundAbilityUse(int key)
    {
        Abilities.SetPlayerAbility(key, Abilities.GetChargesForAbility(key) + 1);
        OnAbilityRefund?.Invoke(this);
    }

    public bool CheckTimeSinceLastAbility(float triggerTime) =>
        Ledger.LastUseOf(this) is not { } last || triggerTime - last >= SecondsBetweenAbilities;

    public bool CanBotUseAbility(InputType input, float time) =>
        PlayerHasAbilities() && match.m_botAI.ShouldBotUseAbility(input) && CheckTimeSinceLastAbility(time);

    public bool CanPlayerUseAbility(InputType input, float inputTime) =>
        CanBotUseAbility(input, inputTime) && HasChargeForAny(GetAbilityIDsFromType(input));

    public bool CanPlayerUsePassAbility(float inputTime) =>
        CanBotUseAbility(InputType.Pass, inputTime) && HasChargeForAny(GetAllSpecialAbilityPassIDs);

    public bool CanPlayerUseShotAbility(float inputTime) =>
        CanBotUseAbility(InputType.Shot, inputTime) && HasChargeForAny(GetAllSpecialAbilityShotIDs);

    public SpecialAbilityType GetAbilityToUse(InputType input)
    {
        List<int> charged = GetAbilityIDsFromType(input).FindAll(ability => Ledger.ChargesLeft(this, ability) > 0);
        return charged.Count == 0
            ? SpecialAbilityType.None
            : (SpecialAbilityType)charged[DeterministicRandoms.Noise.Int(charged.Count)];
    }

    private bool HasChargeForAny(List<int> abilities)
    {
        foreach (int ability in abilities)
            if (Ledger.ChargesLeft(this, ability) > 0)
                return true;
        return false;
    }
}
