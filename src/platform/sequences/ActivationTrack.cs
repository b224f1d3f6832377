namespace Platform;

/// <summary>Shows the object that it is bound to between two moments, and hides it before and after.</summary>
public sealed class ActivationTrack(string name, float fromSeconds, float toSeconds) : SequenceTrack(name)
{
    public override float Length => toSeconds;

    protected internal override void Apply(float seconds, object? bound) =>
        (bound as SceneObject)?.SetActive(fromSeconds <= seconds && seconds <= toSeconds);
}
