namespace Zavo;

public sealed class SuperTackle(SpecialAbilityDataObj data) : TackleAbility(data, 2, 0.35f)
{
    public override bool ConditionForUse(cPlayer player) =>
        base.ConditionForUse(player) && AnalogInputButtonTackle.instance!.IsSuperTacklePossible(player);

    public override float GetDuration() => Data.Duration;

    public override void Apply(cPlayer player, float initTime)
    {
        AnalogInputButtonTackle.instance!.PerfromSuperTackle();
        base.Apply(player, initTime);
    }

    public override void ApplyOnBot(cPlayer player, float initTime)
    {
        base.ApplyOnBot(player, initTime);
        ExecuteVisualEffects(GetSpecialEffectAssignment(player, initTime));
    }
}
