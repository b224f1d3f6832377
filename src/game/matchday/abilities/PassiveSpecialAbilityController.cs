/*
 * Splits a passive ability into an answer given at once and an effect applied later. The
 * constructor hooks three callbacks on MatchdayData, so that hub must exist first. The check
 * records a use with its time, the update applies uses that time has passed, and a rollback drops
 * those at or after the new time.
 */
namespace Zavo;

/// <summary>Notes when an ability acted by itself, and applies it once the picture has reached that moment.</summary>
public sealed class PassiveSpecialAbilityController
{
    public readonly TeamPassiveData HomeData = new(TeamID.HOME), AwayData = new(TeamID.AWAY);

    public PassiveSpecialAbilityController()
    {
        MatchdayData hub = MatchdayData.instance;
        hub.OnRollback.Register(OnRollback);
        hub.SetOnUpdate(OnUpdate);
        hub.TestForPassiveAbility = (team, player, check, time) =>
            PerformAbilityUseCheck(team, player, (PassiveCheckType)check, time);
    }

    public TeamPassiveData TeamData(TeamID team) => team == TeamID.AWAY ? AwayData : HomeData;

    /// <summary>
    /// Takes the first held ability that is passive, usable by its owner, meant for this check and
    /// has charges above zero. Returns null, and records nothing, when the player is not found or
    /// no ability qualifies.
    /// </summary>
    public cPlayResult? PerformAbilityUseCheck(TeamID team, int player, PassiveCheckType check, float time)
    {
        if (cMatch.instance.GetPlayer(player, team) is not { } owner)
            return null;
        foreach ((int type, int charges) in owner.SpecialAbilityDictionary())
        {
            if (SpecialAbilityController.Instance!.SpecialAbilities.GetValueOrDefault(type)
                    is not PassiveSpecialAbility { Data.ControlType: AbilityControlType.Passive } ability
                || !ability.ConditionForUse(owner) || ability.Data.PassiveTypeCheck != check || charges <= 0)
                continue;
            TeamData(team).AddAbilityUse(owner, ability.Data.AbilityType, time);
            return ability.PerformAbility(owner);
        }
        return null;
    }

    public void OnUpdate(float newTime)
    {
        HomeData.TriggerBefore(newTime);
        AwayData.TriggerBefore(newTime);
    }

    public void OnRollback(float newTime)
    {
        HomeData.ForgetFrom(newTime);
        AwayData.ForgetFrom(newTime);
    }
}
