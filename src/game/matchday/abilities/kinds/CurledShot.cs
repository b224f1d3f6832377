/*
 * Performs a curled shot, with the fire that BallAbility sets up.
 */
namespace Zavo;

public sealed class CurledShot(SpecialAbilityDataObj data) : BallAbility(data)
{
    public override void Apply(cPlayer player, float initTime) => AnalogInputButtonShoot.instance!.PerformCurledShot();
}
