namespace Platform;

/// <summary>One clip being played. Changes of volume are led over a short time, so that they don't click.</summary>
internal sealed class Voice
{
    private const float VolumeStep = 1f / 600;

    private double at;
    private float heard;

    public SoundClip? Clip;
    public float Volume = 1, Pitch = 1;
    public bool Loops, IsPlaying, IsPaused;

    public float Seconds
    {
        get => Clip == null ? 0 : (float)(at / Clip.SamplesPerSecond);
        set => at = Clip == null ? 0 : value * Clip.SamplesPerSecond;
    }

    public void Start()
    {
        (at, heard) = (0, Volume);
        (IsPlaying, IsPaused) = (true, false);
        Clip?.Prepare();
    }

    /// <summary>Adds its sound to a stereo buffer.</summary>
    public void Mix(Span<float> target, int samplesPerSecond, float master)
    {
        if (!IsPlaying || IsPaused || Clip is not { IsReady: true })
            return;
        float[] samples = Clip.Ready;
        double step = Pitch * Clip.SamplesPerSecond / (double)samplesPerSecond;
        for (int i = 0; i + 1 < target.Length; i += 2)
        {
            if (!StaysInside(samples.Length))
                return;
            int place = (int)at;
            float next = samples[place + 1 < samples.Length ? place + 1 : Loops ? 0 : place];
            float value = samples[place] + (next - samples[place]) * (float)(at - place);
            heard += Math.Clamp(Volume - heard, -VolumeStep, VolumeStep);
            value *= heard * master;
            target[i] += value;
            target[i + 1] += value;
            at += step;
        }
    }

    /// <summary>Time passes without anyone listening.</summary>
    public void Skip(double seconds)
    {
        if (!IsPlaying || IsPaused || Clip is not { IsReady: true })
            return;
        at += seconds * Pitch * Clip.SamplesPerSecond;
        StaysInside(Clip.Ready.Length);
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
