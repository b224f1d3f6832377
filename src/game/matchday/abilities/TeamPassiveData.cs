/*
 * Keeps one side's passive uses by player, from being recorded, through being applied, to being
 * forgotten on a rollback.
 */
using static ME.Qev_SpecialAbilitiesData;

namespace Zavo;

public sealed class TeamPassiveData(TeamID team)
{
    public readonly TeamID team = team;
    public readonly Dictionary<cPlayer, List<PassiveAbilityUse>> PassiveAbilityUses = [];

    public void AddAbilityUse(cPlayer player, SpecialAbilityType type, float time)
    {
        PassiveAbilityUses.TryAdd(player, []);
        PassiveAbilityUses[player].Add(new PassiveAbilityUse(time, type));
    }

    internal void TriggerBefore(float time)
    {
        foreach ((cPlayer player, List<PassiveAbilityUse> uses) in PassiveAbilityUses)
        {
            foreach (PassiveAbilityUse use in uses)
            {
                // Strictly later: a use at 12 is not applied by an update to 12. Applied uses stay
                // listed, so the flag is needed.
                if (!use.TriggeredAbility && time > use.Time)
                    use.TrigerAbility(player);
            }
        }
    }

    internal void ForgetFrom(float time)
    {
        // Applied uses go too, so a repeated check can record them anew.
        foreach (List<PassiveAbilityUse> uses in PassiveAbilityUses.Values)
            uses.RemoveAll(use => use.Time >= time);
    }
}
