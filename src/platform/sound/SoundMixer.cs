namespace Platform;

/// <summary>
/// Brings all playing sounds together. A sound device takes them from its own thread; without one (tests, servers) they
/// pass in silence at the game's pace.
/// </summary>
public static class SoundMixer
{
    private static readonly Lock door = new();
    private static readonly List<Voice> voices = [];

    static SoundMixer() => GameLoop.Animate += static () => PassInSilence(Clock.RealDelta);

    public static bool HasDevice { get; set; }

    /// <summary>Holds every sound where it is.</summary>
    public static bool IsPaused { get; set; }

    public static float Volume { get; set; } = 1;

    /// <summary>Fills a buffer of left and right samples in turn.</summary>
    public static void Mix(Span<float> target, int samplesPerSecond)
    {
        target.Clear();
        if (IsPaused)
            return;
        lock (door)
        {
            foreach (Voice voice in voices)
                voice.Mix(target, samplesPerSecond, Volume);
            voices.RemoveAll(static voice => !voice.IsPlaying);
        }
        // Many loud sounds at once are bent under the limit instead of being cut off.
        foreach (ref float sample in target)
            sample = MathF.Abs(sample) < 0.5f ? sample : MathF.CopySign(1 - 0.25f / MathF.Abs(sample), sample);
    }

    internal static void Start(Voice voice)
    {
        lock (door)
        {
            voice.Start();
            if (!voices.Contains(voice))
                voices.Add(voice);
        }
    }

    internal static void Stop(Voice voice)
    {
        lock (door)
        {
            (voice.IsPlaying, voice.Seconds) = (false, 0);
            voices.Remove(voice);
        }
    }

    internal static void Reset()
    {
        lock (door)
            voices.Clear();
        (IsPaused, Volume) = (false, 1);
    }

    private static void PassInSilence(float seconds)
    {
        if (HasDevice || IsPaused)
            return;
        lock (door)
        {
            foreach (Voice voice in voices)
                voice.Skip(seconds);
            voices.RemoveAll(static voice => !voice.IsPlaying);
        }
    }
}
