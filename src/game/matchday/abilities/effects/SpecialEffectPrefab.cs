namespace Zavo;

/// <summary>An object of an effect: it takes its place, stays for a stretch of shown time and goes back to the pool.</summary>
public abstract class SpecialEffectPrefab(string look) : Component
{
    private const float FadeSeconds = 0.3f;

    private static readonly Vector3 nowhere = new(999);

    protected readonly List<ParticleModel> _particleSystems = [];
    protected bool parented;
    protected SceneObject? parent;
    protected Vector3 offset;

    private SceneObject poolParent = null!;
    private float destroyTime;

    /// <summary>Seconds.</summary>
    public float ActiveTime;

    public virtual void OnSceneLoad()
    {
        Object.SetActive(true);
        Object.SetActive(false);
    }

    public virtual void Initialise()
    {
        Object.SetParent(parented ? parent : Object.Root);
        Object.LocalRotation = Quaternion.Identity;
        Object.LocalPosition = parented ? offset : parent?.Position + offset ?? nowhere;
        _particleSystems.ForEach(static specks => specks.Living.Clear());
        Fade(1);
        destroyTime = SeController.instance.time + ActiveTime;
        SeController.instance.OnFrameUpdate += OnUpdate;
    }

    public void OnUpdate(float time)
    {
        if (time < destroyTime)
        {
            Fade(MathF.Min((destroyTime - time) / FadeSeconds, 1));
            return;
        }
        Object.SetParent(poolParent);
        Object.SetActive(false);
        SeController.instance.OnFrameUpdate -= OnUpdate;
    }

    public void OverrideActiveTime(float val) => ActiveTime = val;

    /// <summary>Called on a template, which stands in no scene.</summary>
    internal SpecialEffectPrefab Instantiate(SceneObject pool)
    {
        SpecialEffectPrefab made = Resources.Instantiate(look, pool)!.Add(Create());
        (made.ActiveTime, made.poolParent) = (ActiveTime, pool);
        made.Object.CollectInChildren(made._particleSystems);
        return made;
    }

    protected abstract SpecialEffectPrefab Create();

    /// <summary>Each frame; it falls from 1 to 0 at the very end, so that nothing just vanishes.</summary>
    protected virtual void Fade(float strength)
    {
        foreach (ParticleModel specks in _particleSystems)
        {
            specks.Speed = SeController.instance.TimeScale;
            if (strength < 1)
                specks.Stop();
            else
                specks.Play();
        }
    }

    protected void TintParticles(params Colour[] colours) => _particleSystems.ForEach(specks => specks.StartColours = colours);

    /// <summary>A light's hue at full brightness. Pure blue is lifted, for on grass it would pass for a shadow.</summary>
    protected static Colour Shine(Colour light)
    {
        float top = MathF.Max(light.R, MathF.Max(light.G, light.B));
        return new Colour(light.R / top, MathF.Max(light.G, 0.55f * light.B) / top, light.B / top);
    }
}
