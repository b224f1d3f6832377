namespace Zavo;

/// <summary>A movement of the menus that others can ask for through the bus, without knowing the page it is on.</summary>
public abstract class AnimationBase
{
    public event AnimationController.OnAnimationEnd? animationEnded;

    /// <summary>Starts to listen.</summary>
    public abstract void SetData();

    public virtual void AnimationEvent<T>(T e) where T : AnimationEvent { }

    protected void AnimationEnded() => animationEnded?.Invoke();
}
