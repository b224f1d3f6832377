namespace Platform;

/// <summary>Moves the object that it is bound to, by the share of its time that has passed.</summary>
public sealed class ObjectTrack(string name, float fromSeconds, float toSeconds, Action<SceneObject, float> move)
    : SequenceTrack(name)
{
    public override float Length => toSeconds;

    protected internal override void Apply(float seconds, object? bound)
    {
        if (bound is SceneObject moved)
            move(moved, Math.Clamp((seconds - fromSeconds) / (toSeconds - fromSeconds), 0, 1));
    }
}
