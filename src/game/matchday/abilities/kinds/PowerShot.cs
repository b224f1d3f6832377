/*
 * Performs a power shot and dresses the ball with a material of its own, a first effect and the
 * fire that BallAbility starts. The data must therefore hold two prefabs, with the fire at index
 * 1, as well as two sounds and a material.
 */
namespace Zavo;

public sealed class PowerShot(SpecialAbilityDataObj data) : BallAbility(data)
{
    private const float BurnsAfterSeconds = 0.05f;

    private readonly BallMaterialSelector ballMaterialSelector = Scene.ballVisual.GetOrAdd<BallMaterialSelector>();

    protected override int FireTemplate => 1;

    public override void Apply(cPlayer player, float initTime) => AnalogInputButtonShoot.instance!.PerformPowerShot();

    public override void AddSoundEffect(cPlayer player, float time)
    {
        AddSound(player, time, Data._Sounds[0]);
        // For a shot at 10 the second sound starts at 10.05, as an event of its own.
        AddSound(player, time + BurnsAfterSeconds, Data._Sounds[1]);
    }

    public override void OnInitialisation(cPlayer? player, float time, bool isReplay)
    {
        ballMaterialSelector.SetMaterial(Data.SpecialEffectMaterials[0]);
        Take(0).Initialise();
        base.OnInitialisation(player, time, isReplay);
    }

    public override void OnTermination(cPlayer player)
    {
        base.OnTermination(player);
        ballMaterialSelector.SetDefaultMaterial();
    }

    protected override void Kindle(BallVFX_Fire fire) => fire.SetParticleEmission(powerShot: true);
}
