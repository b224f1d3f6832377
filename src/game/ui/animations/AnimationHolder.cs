namespace Zavo;

/// <summary>Carries a movement on the root of its template.</summary>
public sealed class AnimationHolder(AnimationBase animation) : Component
{
    public AnimationBase Animation { get; } = animation;
}
