namespace Platform;

/// <summary>
/// One channel of samples, -1 to 1. A clip that is made by code is made in the background once
/// it is wanted, and silent until then.
/// </summary>
public sealed class SoundClip(string name, int samplesPerSecond, Func<float[]> make)
{
    private Task<float[]>? making;

    public SoundClip(string name, int samplesPerSecond, float[] samples) : this(name, samplesPerSecond, () => samples) =>
        Prepare().Wait();

    public string Name { get; } = name;
    public int SamplesPerSecond { get; } = samplesPerSecond;

    public bool IsReady => making is { IsCompletedSuccessfully: true };

    public Task Prepare() => making ??= Task.Run(make);

    internal float[] Ready => IsReady ? making!.Result : [];

    public override string ToString() => Name;
}
