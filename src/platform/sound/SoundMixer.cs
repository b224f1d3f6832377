namespace Platform;

/// <summary>
/// Brings all playing sounds together. A sound device takes them from its own thread; without one (tests, servers) they
/// pass in silence at the game's pace.
/// </summary>
public static class SoundMixer
{
    private static readonly Lock door = new();
    private static readonly List<Voice> voices = [];

    /// <summary>After this the device has gone. All sounds since would start at once when it comes back.</summary>
    private const float LongestGapSeconds = 1;

    private static float heard = 1, secondsUntaken;

    public static bool HasDevice { get; set; }

    /// <summary>Holds every sound where it is.</summary>
    public static bool IsPaused { get; set; }

    public static float Volume { get; set; } = 1;

    /// <summary>Fills a buffer of left and right samples in turn.</summary>
    public static void Mix(Span<float> target, int samplesPerSecond)
    {
        secondsUntaken = 0;
        target.Clear();
        if (IsPaused && heard <= 0)
            return;
        lock (door)
        {
            foreach (Voice voice in voices)
                voice.Mix(target, samplesPerSecond);
            voices.RemoveAll(static voice => !voice.IsPlaying);
        }
        float wanted = IsPaused ? 0 : Volume;
        for (int i = 0; i < target.Length; i++)
        {
            if (i % 2 == 0)
                heard += Math.Clamp(wanted - heard, -Voice.VolumeStep, Voice.VolumeStep);
            // Many loud sounds at once are bent under the limit instead of being cut off.
            float sample = target[i] * heard;
            target[i] = MathF.Abs(sample) < 0.5f ? sample : MathF.CopySign(1 - 0.25f / MathF.Abs(sample), sample);
        }
    }

    internal static void Start(Voice voice, float fromSeconds = 0)
    {
        lock (door)
        {
            LetEnd(voice);
            voice.Start(fromSeconds);
            if (!voices.Contains(voice))
                voices.Add(voice);
        }
    }

    internal static void Stop(Voice voice)
    {
        lock (door)
        {
            LetEnd(voice, voice.FadeSeconds);
            (voice.IsPlaying, voice.Seconds) = (false, 0);
            voices.Remove(voice);
        }
    }

    internal static void Pause(Voice voice)
    {
        lock (door)
        {
            LetEnd(voice);
            voice.Pause();
        }
    }

    /// <summary>A sound that breaks off at once clicks, so its last moment fades.</summary>
    private static void LetEnd(Voice voice, float seconds = 0)
    {
        if (HasDevice && voice.Ending(seconds) is { } rest)
            voices.Add(rest);
    }

    internal static void Reset()
    {
        lock (door)
            voices.Clear();
        (IsPaused, Volume, heard) = (false, 1, 1);
    }

    internal static void PassInSilence(float seconds)
    {
        secondsUntaken = HasDevice ? secondsUntaken + seconds : 0;
        if (IsPaused || HasDevice && secondsUntaken < LongestGapSeconds)
            return;
        lock (door)
        {
            foreach (Voice voice in voices)
                voice.Skip(seconds);
            voices.RemoveAll(static voice => !voice.IsPlaying);
        }
    }
}
