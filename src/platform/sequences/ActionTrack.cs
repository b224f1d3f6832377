namespace Platform;

/// <summary>Tells a function the time, for captions and things on the stage.</summary>
public sealed class ActionTrack(string name, float length, Action<float> show) : SequenceTrack(name)
{
    public override float Length => length;

    protected internal override void Apply(float seconds, object? bound) => show(seconds);
}
