namespace Platform;

/// <summary>Tracks that are muted together.</summary>
public sealed class TrackGroup(string name, params SequenceTrack[] tracks) : SequenceTrack(name)
{
    public override IReadOnlyList<SequenceTrack> Children => tracks;

    public override float Length => 0;

    protected internal override void Apply(float seconds, object? bound) { }
}
