/*
 * Builds the scene objects and materials that a match shows for special abilities, and hands a
 * factory for each to Resources under a path. Register is the way in and has to run before
 * anything asks for those paths. The three object factories put together particles, glows, a trail
 * and rings out of two helpers, Specks and Ring, which also choose the shader. The materials are a
 * ball, cloth or kit material with another colour, often brighter than 1 or, for the kits, far
 * below it.
 */
using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>What the special abilities show: fire on the ball, a blast, a light around a player, and things that glow.</summary>
public static class AbilityEffects
{
    /// <summary>An ability multiplies its glow by up to 256, so the colour itself is faint.</summary>
    private const float Faint = 0.09f;

    public static void Register()
    {
        Resources.Register("Effects/BallFire", MakeFire);
        Resources.Register("Effects/BallExplosion", MakeExplosion);
        Resources.Register("Effects/PlayerLight", MakePlayerLight);
        Resources.Register("Effects/MoltenBall", static () => Ball.MakeMaterial().Set("_Color", new Colour(9, 1.6f, 0.1f)));
        Resources.Register("Balls/MeridianBall", static () => Ball.MakeMaterial().Set("_Color", new Colour(1, 0.86f, 0.3f)));
        Resources.Register("Effects/GlowingGloves", static () => new Material("Cloth").Set("_Color", new Colour(1, 14, 14)));
        foreach ((string name, Colour glow) in (ReadOnlySpan<(string, Colour)>)
            [("Green", new(0.25f, 1, 0.1f)), ("Blue", new(0.03f, 0.3f, 1)), ("Red", new(1, 0.07f, 0.02f))])
        {
            // Each pass of the loop has its own glow, so the three lambdas keep different colours
            // however late they run. Green's strongest channel becomes 1 * 0.09, and at the full
            // factor of 256 it reaches about 23.
            Resources.Register($"Effects/{name}Kit",
                () => new Material("Kit").Set("_Color", new Colour(glow.R * Faint, glow.G * Faint, glow.B * Faint)));
        }
    }

    private static SceneObject MakeFire()
    {
        var fire = new SceneObject();
        SceneObject trail = fire.AddChild(new SceneObject("Trail"));
        var streak = new LineModel { StartWidth = 0.35f, EndWidth = 0.95f, StartColour = Colour.White.WithAlpha(0) };
        streak.Material!.Shader = "Flame";
        // The line is attached first, because the trail component is given the attached line to
        // work on.
        trail.Add(new BallTrail(trail.Add(streak)) { Emits = true });
        // Maximum has to cover rate times lifetime: 90 a second for 0.26 s is about 23 flames at
        // once, under the limit of 30. The sparks below come to 33 of 36. Raise the limit along
        // with either number.
        Specks(fire, "Flames", 0.5f, new ParticleModel
        {
            Maximum = 30, PerSecond = 90, LifetimeSeconds = 0.26f, Size = 0.6f, Velocity = Vector3.UnitY, Gravity = -4,
        });
        Specks(fire, "Sparks", 0.9f, new ParticleModel
        {
            Maximum = 36, PerSecond = 60, LifetimeSeconds = 0.55f, Size = 0.17f, Velocity = new(0, 1.5f, 0), Spread = new(2.6f),
            Gravity = 5,
        });
        fire.AddChild(new SceneObject("Light")).Add(new GlowModel { HaloRadius = 0.6f, PoolRadius = 1.5f });
        return fire;
    }

    private static SceneObject MakeExplosion()
    {
        Colour ember = Colour.Hex("#FF7A1A"), gold = Colour.Hex("#FFD24A");
        var blast = new SceneObject();
        // PerSecond is 0, so unlike the fire this has no steady stream of sparks.
        Specks(blast, "Sparks", 0.8f, new ParticleModel
        {
            Maximum = 44, PerSecond = 0, LifetimeSeconds = 0.55f, Size = 0.24f, Velocity = new(0, 3.5f, 0), Spread = new(7, 3, 7),
            StartColours = [ember, gold],
        });
        // Arguments are evaluated in order, so the ring and the glow are both in place before the
        // shockwave that receives them is added.
        blast.Add(
            new Shockwave(Ring(blast, gold), blast.Add(new GlowModel { Colour = ember, HaloRadius = 1.3f, PoolRadius = 2.6f })));
        return blast;
    }

    private static SceneObject MakePlayerLight()
    {
        var aura = new SceneObject();
        Specks(aura, "Sparks", 0.7f, new ParticleModel
        {
            Maximum = 30, PerSecond = 36, LifetimeSeconds = 0.7f, Size = 0.2f, Velocity = new(0, 1.4f, 0),
            Spread = new(1, 0.8f, 1), Gravity = -2.5f,
        });
        GlowModel light = aura.AddChild(new SceneObject("Light")).Add(new GlowModel { HaloRadius = 0, PoolRadius = 1.9f });
        // This shockwave gets no glow of its own to drive, and is pointed at the light for its
        // colour instead.
        aura.Add(new Shockwave(Ring(aura, Colour.White), null) { TakesColourOf = light });
        return aura;
    }

    private static void Specks(SceneObject parent, string name, float heart, ParticleModel specks)
    {
        specks.Material!.Shader = "Glow";
        specks.Material.Set("_Heart", heart);
        parent.AddChild(new SceneObject(name)).Add(specks);
    }

    private static PlateModel Ring(SceneObject parent, Colour colour)
    {
        // The plate starts with no size, so the ring shows nothing until it is enlarged; both
        // callers pass it to a Shockwave. The quarter turn about X tips the plate's own Y axis
        // into the horizontal.
        var ring = new PlateModel(Vector2.Zero) { Colour = colour };
        ring.Material!.Shader = "Glow";
        ring.Material.Set("_Ring", 0.88f);
        return parent.AddChild(new SceneObject("Ring") { LocalEulerDegrees = new Vector3(90, 0, 0) }).Add(ring);
    }
}
