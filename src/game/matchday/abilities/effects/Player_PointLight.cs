/*
 * Colours the light that an effect places on a player and fades it. SetPointlightColour has to run
 * before Initialise, because the base then attaches the object to the parent given there and calls
 * Fade, which reads fullIntensity.
 */
namespace Zavo;

/// <summary>A pool of light at a player's feet, from which sparks rise.</summary>
public sealed class Player_PointLight() : SpecialEffectPrefab("Effects/PlayerLight")
{
    private float fullIntensity;

    public GlowModel pointLight => field ??= Object.Find<GlowModel>("Light")!;

    public override void Initialise()
    {
        (parented, offset) = (true, new Vector3(0, 0.2f, 0));
        base.Initialise();
    }

    public void SetPointlightColour(Colour colour, SceneObject parent, float intensity)
    {
        (pointLight.Colour, fullIntensity, this.parent) = (Shine(colour), intensity, parent);
        TintParticles(pointLight.Colour);
    }

    protected override SpecialEffectPrefab Create() => new Player_PointLight();

    protected override void Fade(float strength)
    {
        base.Fade(strength);
        // Squared, so the light drops faster than the strength itself: at 0.5 a quarter of
        // fullIntensity is left.
        pointLight.Intensity = fullIntensity * strength * strength;
    }
}
