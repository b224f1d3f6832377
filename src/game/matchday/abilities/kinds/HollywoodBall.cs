/*
 * Performs a Hollywood ball, with a deep blue fire that keeps its template's time.
 */
namespace Zavo;

public sealed class HollywoodBall(SpecialAbilityDataObj data) : BallAbility(data)
{
    public override void Apply(cPlayer player, float initTime) => AnalogInputButtonPass.instance!.PerformHollywoodBall();

    protected override void Kindle(BallVFX_Fire fire) => fire.SetParticleEmission(DeepBlue);
}
