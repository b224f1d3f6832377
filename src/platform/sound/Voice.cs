namespace Platform;

/// <summary>One clip being played. Changes of volume are led over a short time, so that they don't click.</summary>
internal sealed class Voice
{
    public const float VolumeStep = 1f / 600;

    /// <summary>How much of each side's own sound the other ear hears, in a sound from all around.</summary>
    private const float OwnSide = 0.95f, OtherSide = 0.31f;

    private double at;
    private float heard, risen;
    private bool isEnding;

    public SoundClip? Clip;
    public float Volume = 1, Pitch = 1, Pan, FadeSeconds;
    public bool Loops, Surrounds, IsPlaying, IsPaused;

    public float Seconds
    {
        get => Clip == null ? 0 : (float)(at / Clip.SamplesPerSecond);
        set => at = Clip == null ? 0 : value * Clip.SamplesPerSecond;
    }

    public void Start(float fromSeconds)
    {
        (Seconds, heard, risen) = (fromSeconds, Volume, FadeSeconds > 0 ? 0 : 1);
        (IsPlaying, IsPaused) = (true, false);
        Clip?.Prepare();
    }

    public void Pause() => (IsPaused, heard) = (true, 0);

    /// <summary>What is still heard for a moment when this one stops, or null where that is nothing.</summary>
    public Voice? Ending(float seconds) => !IsPlaying || IsPaused || heard * risen <= 0 || Clip is not { IsReady: true }
        ? null : new Voice
        {
            Clip = Clip, Volume = heard, Pitch = Pitch, Pan = Pan, FadeSeconds = seconds, Loops = Loops, Surrounds = Surrounds,
            at = at, heard = heard, risen = risen, IsPlaying = true, isEnding = true,
        };

    /// <summary>Adds its sound to a stereo buffer.</summary>
    public void Mix(Span<float> target, int samplesPerSecond)
    {
        if (!IsPlaying || IsPaused || Clip is not { IsReady: true })
            return;
        (float[] samples, float[] others, int length) = (Clip.Takes[0], Clip.Takes[^1], Clip.Length);
        bool hasTwoTakes = others != samples;
        int apart = hasTwoTakes ? 0 : length / 2;
        float rise = FadeSeconds > 0 ? 1 / (FadeSeconds * samplesPerSecond) : 1;
        if (isEnding)
            rise = -MathF.Min(rise, VolumeStep / MathF.Max(heard, VolumeStep));
        double step = Pitch * Clip.SamplesPerSecond / (double)samplesPerSecond;
        (float toLeft, float toRight) = (MathF.Sqrt(1 - Pan), MathF.Sqrt(1 + Pan));
        for (int i = 0; i + 1 < target.Length; i += 2)
        {
            if (!StaysInside(length))
                return;
            heard += Math.Clamp(Volume - heard, -VolumeStep, VolumeStep);
            risen = MathF.Min(risen + rise, 1);
            if (risen <= 0)
            {
                IsPlaying = false;
                return;
            }
            float left = Read(samples, at), right = left;
            if (Surrounds || hasTwoTakes)
            {
                float across = Read(others, (at + apart) % length);
                (left, right) = (OwnSide * left + OtherSide * across, OwnSide * across + OtherSide * left);
            }
            target[i] += left * toLeft * heard * risen;
            target[i + 1] += right * toRight * heard * risen;
            at += step;
        }
    }

    /// <summary>Time passes without anyone listening.</summary>
    public void Skip(double seconds)
    {
        if (!IsPlaying || IsPaused || Clip is not { IsReady: true })
            return;
        at += seconds * Pitch * Clip.SamplesPerSecond;
        StaysInside(Clip.Length);
    }

    private float Read(float[] samples, double from)
    {
        int place = (int)from;
        float next = samples[place + 1 < samples.Length ? place + 1 : Loops ? 0 : place];
        return samples[place] + (next - samples[place]) * (float)(from - place);
    }

    private bool StaysInside(int length)
    {
        if (at < length)
            return true;
        if (!Loops || length == 0)
        {
            (IsPlaying, at) = (false, 0);
            return false;
        }
        at %= length;
        return true;
    }
}
