namespace Zavo;

public sealed class WhippedCross(SpecialAbilityDataObj data) : BallAbility(data)
{
    public override void Apply(cPlayer player, float initTime) => AnalogInputButtonPass.instance!.PerformWhippedCross();

    protected override void Kindle(BallVFX_Fire fire) => fire.SetParticleEmission(DeepBlue);
}
