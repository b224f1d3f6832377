namespace Platform;

/// <summary>Plays a <see cref="Platform.Sequence"/> once, in game time, and leaves its last moment standing.</summary>
public sealed class SequenceDirector : Component
{
    private readonly Dictionary<SequenceTrack, object> bindings = [];
    private SequenceTrack[] live = [];

    public event Action<SequenceDirector>? Played, Stopped;

    public Sequence? Sequence { get; set; }
    public bool PlaysWhenShown { get; set; }
    public bool IsPlaying { get; private set; }
    public float Time { get; set; }

    /// <summary>Seconds of the longest track that is not muted.</summary>
    public float Duration => LengthOf([.. Sequence?.LiveTracks ?? []]);

    public void Bind(SequenceTrack track, object target) => bindings[track] = target;

    public object? BindingOf(SequenceTrack track) => bindings.GetValueOrDefault(track);

    /// <summary>Takes up the tracks that were muted or unmuted since it started.</summary>
    public void Rebuild() => live = [.. Sequence?.LiveTracks ?? []];

    public void Play()
    {
        Rebuild();
        Evaluate();
        if (IsPlaying)
            return;
        IsPlaying = true;
        Played?.Invoke(this);
    }

    public void Stop()
    {
        if (!IsPlaying)
            return;
        (IsPlaying, Time) = (false, 0);
        Stopped?.Invoke(this);
    }

    public void Evaluate()
    {
        foreach (SequenceTrack track in live)
            track.Apply(Time, BindingOf(track));
    }

    protected override void OnEnabled()
    {
        if (PlaysWhenShown)
            Play();
    }

    protected override void OnDisabled() => Stop();

    protected override void OnUpdate()
    {
        if (!IsPlaying)
            return;
        float end = LengthOf(live);
        Time = MathF.Min(Time + Clock.Delta, end);
        Evaluate();
        if (Time >= end)
            Stop();
    }

    private static float LengthOf(SequenceTrack[] tracks)
    {
        float length = 0;
        foreach (SequenceTrack track in tracks)
            length = MathF.Max(length, track.Length);
        return length;
    }
}
