/*
 * Replaces the ball's usual trail with fire while an ability lasts. At the start OnInitialisation
 * takes a fire from the pool, has Kindle set it up and starts it; OnTermination brings the trail
 * back.
 */
namespace Zavo;

/// <summary>An ability that sets the ball on fire.</summary>
public abstract class BallAbility(SpecialAbilityDataObj data) : SpecialAbility(data)
{
    protected static readonly Colour DeepBlue = new(0, 0, 0.51f);

    private readonly SceneObject ballVisualTrail = Scene.ballVisual.Find("Trail")!;

    protected virtual int FireTemplate => 0;

    public override void OnInitialisation(cPlayer? player, float time, bool isReplay)
    {
        ballVisualTrail.SetActive(false);
        var fire = (BallVFX_Fire)Take(FireTemplate);
        // Before Initialise, which works out the end from ActiveTime; a time that Kindle overrides
        // later would come too late.
        Kindle(fire);
        fire.Initialise();
        base.OnInitialisation(player, time, isReplay);
    }

    public override void OnTermination(cPlayer player)
    {
        base.OnTermination(player);
        ballVisualTrail.SetActive(true);
    }

    protected virtual void Kindle(BallVFX_Fire fire) => fire.SetParticleEmission(powerShot: false);

    protected SpecialEffectPrefab Take(int template) =>
        SpecialAbilityController.Instance!.SpecialEffectsPool.Get(Data.SpecialEffectsPrefabs[template])!;
}
