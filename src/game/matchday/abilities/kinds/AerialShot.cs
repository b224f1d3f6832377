/*
 * Performs an aerial shot from at least 25 into the other half. The ball need only rise above 1,
 * not 2, so lower balls qualify too.
 */
namespace Zavo;

public sealed class AerialShot(SpecialAbilityDataObj data) : AerialAbility(data)
{
    protected override float MinHeight => 1;
    protected override float Range => ShotRange;

    public override void Apply(cPlayer player, float initTime) => AnalogInputButtonShoot.instance!.PerformAerialShot(player);

    public override void ApplyOnBot(cPlayer player, float initTime)
    {
        base.ApplyOnBot(player, initTime);
        AnalogInputButtonShoot.instance!.TriggerAerialShot(player, initTime);
    }
}
