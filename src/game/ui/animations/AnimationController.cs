/*
 * Connects those who want a movement with those who play it, over the event bus of ZavoController.
 * An animation loaded here gets its SetData call, in which it subscribes to its event type;
 * FireAnimationEvent then reaches it. An event fired before that has no effect on it.
 */
namespace Zavo;

/// <summary>Hands the wish for a movement to whoever plays it, and brings movements from their templates.</summary>
public sealed class AnimationController : Component
{
    public delegate void AnimationDelegate(AnimationBase animation);

    public delegate void AnimationEventDelegate(AnimationEvent animationEvent);

    public delegate void OnAnimationEnd();

    /// <summary>
    /// Null until OnCreated has run, although the type does not say so.
    /// </summary>
    public static AnimationController Instance { get; internal set; } = null!;

    public List<AnimationBase> queuedAnimations { get; } = [];

    private static EventManager Events => ZavoController.Instance.Events;

    public void FireAnimationEvent(AnimationEvent e) => Events.Emit(e);

    /// <summary>
    /// Binds the virtual AnimationEvent method, which does nothing unless the animation overrides
    /// it.
    /// </summary>
    public void AddAnimationListener<T>(AnimationBase e) where T : AnimationEvent => Events.AddListener<T>(e.AnimationEvent);

    /// <summary>
    /// The handler receives the base type and has to cast to T itself; the lambda fits it to the
    /// bus.
    /// </summary>
    public void AddAnimationListener<T>(AnimationEventDelegate e) where T : AnimationEvent =>
        Events.AddListener<T>(raised => e(raised));

    public void InstantiateAnimation(string resourceRef, SceneObject parent) =>
        ResourceController.LoadAnimationTemplate(resourceRef, parent, static animation => animation.SetData());

    public void InstantiateAddressableAnimation(string addressableKey, SceneObject parent) =>
        AddressablesController.Instance.LoadAnimationTemplate(addressableKey, parent, static animation => animation.SetData());

    public void QueueAnimation(AnimationBase animation) => queuedAnimations.Add(animation);

    public void RemoveAnimation(AnimationBase animation) => queuedAnimations.Remove(animation);

    /// <summary>
    /// The match is exact, case included; null when no clip has the name.
    /// </summary>
    public ObjectClip? GetClipFromAnimator(string clipName, StateAnimator animator) =>
        animator.Clips.FirstOrDefault(clip => clip.Name == clipName);

    protected override void OnCreated()
    {
        // The first live instance stays, and a later one destroys its own object.
        if (Instance.Exists() && Instance != this)
            Object.Destroy();
        else
            Instance = this;
    }
}
