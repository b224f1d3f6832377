using ME;

namespace VisualEngine;

/// <summary>Sounds that are booked on the match's clock while it is simulated, and played when their cause is seen.</summary>
public sealed class AudioManager : Component
{
    public enum eSound { KickBall = 0, NetHit = 1, PostHit = 2, ShortCrowdGroan = 3, Goal1 = 4, Goal2 = 5, Boo = 6 }

    public static readonly IReadOnlyDictionary<eSound, string> AudioClipNames = new Dictionary<eSound, string>
    {
        [eSound.KickBall] = "kickBall",
        [eSound.NetHit] = "NetHit",
        [eSound.PostHit] = "PostHit",
        [eSound.ShortCrowdGroan] = "ShortCrowdGroan",
        [eSound.Goal1] = "Goal1",
        [eSound.Goal2] = "Goal2",
        [eSound.Boo] = "Boo",
    };

    /// <summary>None in a match that is not shown.</summary>
    public static AudioManager? Instance;

    /// <summary>The ball is heard from its side of the picture, but never from one loudspeaker alone.</summary>
    private const float WidestPan = 0.4f;

    private readonly Dictionary<eSound, SoundSource> m_AudioSources = [];
    private readonly List<AudioEvent> m_AudioEvents = [];
    private float m_LastUpdateTime;

    /// <summary>By the settings and by the match's own button.</summary>
    public static bool IsOn => Settings.GetInt("SFX") == 0 && MatchAudio.Instance?.SoundEnabled != false;

    public static void Initialise() =>
        Instance = (Scenes.Active ?? Scenes.Persistent).Add(new SceneObject("AudioManager")).Add<AudioManager>();

    public void AddSound(float time, eSound sound, float volume = 1, float pitch = 1, bool loop = false) =>
        AddSound(new AudioEvent(time, sound, volume, pitch, loop));

    public void AddSound(AudioEvent toAdd) => m_AudioEvents.Insert(GetIndexOfEventAfterTime(toAdd.Time), toAdd);

    public void UpdateStep(float time)
    {
        for (int i = GetIndexOfEventAfterTime(m_LastUpdateTime), end = GetIndexOfEventAfterTime(time); i < end; i++)
            Play(m_AudioEvents[i]);
        m_LastUpdateTime = time;
    }

    public void Rollback(float toTime)
    {
        if (RemoveFrom(toTime))
            m_LastUpdateTime = MathF.Min(m_LastUpdateTime, toTime);
    }

    public void Chop(float fromTime)
    {
        if (RemoveFrom(fromTime))
            m_LastUpdateTime = fromTime;
    }

    public void Silence()
    {
        foreach (SoundSource source in m_AudioSources.Values)
            source.Stop();
    }

    public void ClearAudioEvents() => m_AudioEvents.Clear();

    public List<AudioEvent> GetAudioEvents() => m_AudioEvents;

    public void Release()
    {
        m_AudioSources.Clear();
        Instance = null;
        Object.Destroy();
    }

    /// <summary>The first at or after the time.</summary>
    private int GetIndexOfEventAfterTime(float time)
    {
        int index = m_AudioEvents.Count;
        while (index > 0 && m_AudioEvents[index - 1].Time >= time)
            index--;
        return index;
    }

    private bool RemoveFrom(float time)
    {
        int first = GetIndexOfEventAfterTime(time), count = m_AudioEvents.Count - first;
        for (int i = first; i < m_AudioEvents.Count; i++)
            m_AudioSources.GetValueOrDefault(m_AudioEvents[i].Sound)?.Stop();
        m_AudioEvents.RemoveRange(first, count);
        return count > 0;
    }

    /// <summary>A kind has one source, so a new sound cuts off the last of its kind.</summary>
    private void Play(AudioEvent sound)
    {
        if (!IsOn)
            return;
        if (!m_AudioSources.TryGetValue(sound.Sound, out SoundSource? source))
        {
            source = m_AudioSources[sound.Sound] = Object.Add<SoundSource>();
            source.Clip = Resources.Load<SoundClip>(AudioClipNames[sound.Sound]);
        }
        (source.Volume, source.Pitch, source.Loops) = (sound.Volume, sound.Pitch, sound.Loop);
        source.Pan = sound.Sound is eSound.KickBall or eSound.NetHit or eSound.PostHit ? SideOfBall() : 0;
        source.Play();
    }

    private static float SideOfBall()
    {
        if (Camera.Main is not { } camera || PlayerVisualStore.GetBallTransform() is not { } ball)
            return 0;
        float across = camera.ToScreen(ball.Position, (float)InterfaceHost.Width / InterfaceHost.Height).X;
        return WidestPan * Math.Clamp(across * 2 - 1, -1, 1);
    }
}
