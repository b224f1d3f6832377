/*
 * Sets up the fire on the ball's BallVisual and keeps its particles, trail and light in step. The
 * public colour methods all end in Paint, which colours the three together. Fade dims the trail
 * and light from one strength value.
 */
namespace Zavo;

/// <summary>Flames, sparks, a streak and a light that travel with the ball.</summary>
public sealed class BallVFX_Fire() : SpecialEffectPrefab("Effects/BallFire")
{
    private static readonly Colour fireColuor1 = new(6.422234f, 0.2689941f, 0), fireColuor2 = new(111.4305f, 36.5006f, 0);
    private static readonly Colour greenColour = new(0, 1, 0), yellow = new(1, 0.92156863f, 0.015686275f);

    /// <summary>
    /// Found on first use and then kept, so the child is searched for once.
    /// </summary>
    public LineModel trailMaterial => field ??= Object.Find<LineModel>("Trail")!;
    public GlowModel pointLight => field ??= Object.Find<GlowModel>("Light")!;

    public override void OnSceneLoad()
    {
        _particleSystems.ForEach(static specks => specks.Burst(1));
        base.OnSceneLoad();
    }

    public override void Initialise()
    {
        (parented, parent) = (true, SeController.instance?.ball?.Find("BallVisual"));
        base.Initialise();
    }

    public void SetParticleEmission(bool powerShot)
    {
        if (powerShot)
            Paint(fireColuor1, fireColuor2, yellow);
        else
            OverrideColour(greenColour);
    }

    /// <summary>
    /// The light stays yellow here, whereas OverrideColour gives it the new colour too.
    /// </summary>
    public void SetParticleEmission(Colour overrideColor) => Paint(overrideColor, overrideColor, yellow);

    public void OverrideColour(Colour c) => Paint(c, c, c);

    protected override SpecialEffectPrefab Create() => new BallVFX_Fire();

    protected override void Fade(float strength)
    {
        base.Fade(strength);
        trailMaterial.EndColour = Colour.White.WithAlpha(strength);
        // Squared, so the light dims faster than the trail: at strength 0.5 the trail's alpha is
        // 0.5 and the light's intensity 0.25.
        pointLight.Intensity = strength * strength;
    }

    private void Paint(Colour rim, Colour body, Colour light)
    {
        trailMaterial.Material!.Set("_Color", rim).Set("_Color2", body);
        pointLight.Colour = light;
        TintParticles(Shine(rim), Shine(body), Shine(body));
    }
}
