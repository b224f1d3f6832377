namespace Platform;

/// <summary>One strand of a <see cref="Sequence"/>.</summary>
public abstract class SequenceTrack(string name)
{
    public string Name { get; } = name;

    /// <summary>Takes effect when the director next starts or rebuilds.</summary>
    public bool Muted { get; set; }

    public virtual IReadOnlyList<SequenceTrack> Children => [];

    /// <summary>Seconds.</summary>
    public abstract float Length { get; }

    /// <summary>Shows one moment on what the track is bound to; the same moment always looks the same.</summary>
    protected internal abstract void Apply(float seconds, object? bound);

    internal IEnumerable<SequenceTrack> Outputs(bool withMuted) =>
        Muted && !withMuted ? [] : this is TrackGroup ? Children.SelectMany(child => child.Outputs(withMuted)) : [this];
}
