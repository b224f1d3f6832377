namespace Platform;

/// <summary>Plays one clip at a time, and any number of short ones beside it.</summary>
public sealed class SoundSource : Component
{
    private readonly Voice voice = new();

    public SoundClip? Clip
    {
        get => voice.Clip;
        set
        {
            if (voice.Clip == value)
                return;
            Stop();
            voice.Clip = value;
        }
    }

    public float Volume { get => voice.Volume; set => voice.Volume = value; }

    /// <summary>1 plays as recorded, 2 twice as fast and an octave higher.</summary>
    public float Pitch { get => voice.Pitch; set => voice.Pitch = MathF.Max(value, 0.01f); }

    public bool Loops { get => voice.Loops; set => voice.Loops = value; }

    /// <summary>-1 is all the way to the left, 1 to the right.</summary>
    public float Pan { get => voice.Pan; set => voice.Pan = Math.Clamp(value, -1, 1); }

    /// <summary>For the noise of many, which comes from all sides: each ear hears another stretch of the clip.</summary>
    public bool Surrounds { get => voice.Surrounds; set => voice.Surrounds = value; }

    /// <summary>How long it takes to rise when it starts, and to die away when it stops, also with its object.</summary>
    public float FadeSeconds { get => voice.FadeSeconds; set => voice.FadeSeconds = value; }

    public bool IsPlaying => voice is { IsPlaying: true, IsPaused: false };

    /// <summary>The place in the clip.</summary>
    public float Seconds => voice.Seconds;

    /// <summary>Begins anew, also when it is playing already. A loop may begin anywhere, even beyond its end.</summary>
    public void Play(float fromSeconds = 0)
    {
        if (Clip != null && IsActiveAndEnabled)
            SoundMixer.Start(voice, fromSeconds);
    }

    public void Pause() => SoundMixer.Pause(voice);

    public void Resume() => voice.IsPaused = false;

    public void Stop() => SoundMixer.Stop(voice);

    public void PlayOnce(SoundClip clip, float volume = 1, float pitch = 1)
    {
        if (IsActiveAndEnabled)
            SoundMixer.Start(new Voice { Clip = clip, Volume = volume, Pitch = pitch });
    }

    protected override void OnDisabled() => Stop();
}
