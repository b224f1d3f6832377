/*
 * Performs an acrobatic shot, open only to a player at least 25 into the other half. A bot's
 * activation is marked before its shot is triggered.
 */
namespace Zavo;

public sealed class AcrobatShot(SpecialAbilityDataObj data) : AerialAbility(data)
{
    protected override float Range => ShotRange;

    public override void Apply(cPlayer player, float initTime) => AnalogInputButtonShoot.instance!.PerformAcrobatShot(player);

    public override void ApplyOnBot(cPlayer player, float initTime)
    {
        base.ApplyOnBot(player, initTime);
        AnalogInputButtonShoot.instance!.TriggerAcrobatShot(player, initTime);
    }
}
