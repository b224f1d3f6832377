/*
 * Performs a drilled pass, with a deep blue fire that lasts 0.75 seconds instead of the template's
 * time.
 */
namespace Zavo;

public sealed class DrilledPass(SpecialAbilityDataObj data) : BallAbility(data)
{
    public override void Apply(cPlayer player, float initTime) => AnalogInputButtonPass.instance!.PerformDrilledPass();

    protected override void Kindle(BallVFX_Fire fire)
    {
        fire.SetParticleEmission(DeepBlue);
        fire.OverrideActiveTime(0.75f);
    }
}
