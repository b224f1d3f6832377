/*
 * Records one use of a passive ability and applies it later; the flag, set after OnApply, lets
 * TeamPassiveData apply it once.
 */
using static ME.Qev_SpecialAbilitiesData;

namespace Zavo;

public sealed class PassiveAbilityUse(float time, SpecialAbilityType type)
{
    public readonly float Time = time;
    public readonly SpecialAbilityType AbilityType = type;
    public bool TriggeredAbility;

    public void TrigerAbility(cPlayer player)
    {
        SpecialAbilityController.Instance!.GetAbilityFromType(AbilityType)!.OnApply(player, Time);
        TriggeredAbility = true;
    }
}
