namespace Platform;

/// <summary>
/// Samples from -1 to 1. A clip that is made by code is made in the background once it is wanted, and silent until then.
/// </summary>
/// <param name="takes">One, or two of the same length for what is heard from all around: one from each side.</param>
public sealed class SoundClip(string name, int samplesPerSecond, params Func<float[]>[] takes)
{
    private Task<float[][]>? making;

    public SoundClip(string name, int samplesPerSecond, float[] samples) : this(name, samplesPerSecond, () => samples) =>
        Prepare().Wait();

    public string Name { get; } = name;
    public int SamplesPerSecond { get; } = samplesPerSecond;

    public bool IsReady => making is { IsCompletedSuccessfully: true };

    public Task Prepare() => making ??= Task.WhenAll(takes.Select(Task.Run));

    /// <summary>The takes, once they are ready.</summary>
    internal float[][] Takes => making!.Result;

    internal int Length => IsReady ? Math.Min(Takes[0].Length, Takes[^1].Length) : 0;

    public override string ToString() => Name;
}
