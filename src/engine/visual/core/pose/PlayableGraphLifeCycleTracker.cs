namespace VisualEngine;

/// <summary>Tells a figure's pose graph that the figure is gone.</summary>
public sealed class PlayableGraphLifeCycleTracker : Component
{
    public event Action? Destroyed;

    protected override void OnDestroyed() => Destroyed?.Invoke();
}
