/*
 * Keeps visual and sound events in two lists ordered by start time and fires them as the shown
 * time passes. Each frame handles the events between the last update and the current time. Fired
 * events stay in their list, so they fire again when the picture goes back for a replay. Rollback
 * and the tidy-up event cut off everything from a given time on. Initialise has to run first, as
 * it sets Instance and subscribes to the scene.
 */
using ME.MatchdayEvent;
using static Zavo.SpecialAbilitySound;

namespace Zavo;

/// <summary>Holds the effects of abilities back until the picture reaches them, and drops those that will not happen.</summary>
public sealed partial class SpecialEffectsController : Component
{
    public static readonly IReadOnlyDictionary<SpecialAbilitySound, string> AudioClipNames =
        new Dictionary<SpecialAbilitySound, string>
        {
            [CannonShot] = "cannon_shot", [FireBurning] = "fire_burning", [SuperSpeed] = "super_speed",
            [SpecialAbilitySound.CurledShot] = "curled_shot", [SpecialAbilitySound.SuperTackle] = "super_tackle",
            [SpecialAbilitySound.DribbleBoost] = "super_power_power_up",
            [SpecialAbilitySound.CrunchingTackle] = "CrunchingTackle",
            [SpecialAbilitySound.FarThrow] = "throwing_sound", [SpecialAbilitySound.SuperKeeper] = "SuperKeeper",
            [SpecialAbilitySound.DrilledPass] = "Drill", [SpecialAbilitySound.AcrobatPass] = "acrobatpass",
            [SpecialAbilitySound.WhippedCross] = "whip_sound", [SpecialAbilitySound.AcrobatShot] = "acrobatshot",
            [SpecialAbilitySound.AerialShot] = "acrobatshot", [SpecialAbilitySound.HollywoodBall] = "HollywoodBall",
        };

    private readonly List<VisualEffectEvent> _visualEffects = [];
    private readonly List<SoundEffectEvent> _soundEffects = [];
    /// <summary>
    /// Filled on first play, one source per sound. Playing a sound again reuses its source, so the
    /// new settings replace the old.
    /// </summary>
    private readonly Dictionary<SpecialAbilitySound, SoundSource> m_AudioSources = [];
    /// <summary>
    /// Events that start before these times have been handled; one that starts exactly then is
    /// still due.
    /// </summary>
    private float _lastEffectUpdate, _lastSoundUpdate;
    private SceneObject audioContainer = null!;

    public static SpecialEffectsController? Instance { get; private set; }

    private static SeController Scene => SeController.instance;

    public void Initialise()
    {
        // A second controller removes itself before it subscribes to anything, so events are not
        // handled twice.
        if (Instance.Exists() && Instance != this)
        {
            Object.Destroy();
            return;
        }
        Instance = this;
        audioContainer = Object.Root.AddChild(new SceneObject("SpecialEffectsAudio"));
        Scene.OnRollback += Rollback;
        Scene.OnRollback += RollbackSound;
        Scene.OnFrameUpdate += UpdateStep_effects;
        Scene.OnFrameUpdate += UpdateStep_sound;
        MatchdayData.instance.events.AddListener<TidyUpSpecialEffectsEvent>(CleanUpEffects);
        MatchdayData.instance.events.AddListener<ToggleSound>(Silence);
    }

    /// <summary>
    /// The time must equal the event's StartTime, or the list loses the order that FirstFrom relies
    /// on. Among equal starts the newcomer goes first.
    /// </summary>
    public void AddEvent(float time, VisualEffectEvent effectEvent) =>
        _visualEffects.Insert(GetIndexOfVisualEffectAfterTime(time), effectEvent);

    public void AddSoundEffect(float time, SoundEffectEvent specialEffectsEvent) =>
        _soundEffects.Insert(GetIndexOfSoundEffctAfterTime(time), specialEffectsEvent);

    public int GetIndexOfVisualEffectAfterTime(float t) => FirstFrom(_visualEffects, t);

    public int GetIndexOfSoundEffctAfterTime(float t) => FirstFrom(_soundEffects, t);

    public void UpdateStep_effects(float t)
    {
        // Takes starts from the last time up to, but not including, t: between 2.0 and 2.1 an
        // event at 2.0 fires, and one at 2.1 waits for a later frame. If t lies before the last
        // time nothing fires, and the lower mark below makes the events due again.
        for (int i = GetIndexOfVisualEffectAfterTime(_lastEffectUpdate); i < GetIndexOfVisualEffectAfterTime(t); i++)
            Object.Add(new SpecialEffectBehaviour(_visualEffects[i])).Begin();
        _lastEffectUpdate = t;
    }

    public void UpdateStep_sound(float t)
    {
        for (int i = GetIndexOfSoundEffctAfterTime(_lastSoundUpdate); i < GetIndexOfSoundEffctAfterTime(t); i++)
        {
            PlaySound(_soundEffects[i]);
            // Fires even if PlaySound returned early because sound is off, so the delegate and the
            // replay count keep in step.
            _soundEffects[i].Fire(t);
        }
        _lastSoundUpdate = t;
    }

    public void PlaySound(SoundEffectEvent sound)
    {
        if (!VisualEngine.AudioManager.IsOn || !AudioClipNames.TryGetValue(sound.Sound, out string? name))
            return;
        if (!m_AudioSources.TryGetValue(sound.Sound, out SoundSource? source))
            m_AudioSources[sound.Sound] = source = audioContainer.Add(new SoundSource { Clip = Resources.Load<SoundClip>(name) });
        (source.Volume, source.Pitch, source.Loops) = (sound.Volume, sound.Pitch, sound.Loop);
        source.Play();
    }

    private void Silence(ToggleSound toggled)
    {
        // Stops all sources whichever way the sound was toggled, as the event's content is not
        // read.
        foreach (SoundSource source in m_AudioSources.Values)
            source.Stop();
    }

    public void Rollback(float toTime)
    {
        // Ends the undone events before they are removed, whether or not they have begun, so that
        // an ability waiting for its end is released.
        for (int i = GetIndexOfVisualEffectAfterTime(toTime); i < _visualEffects.Count; i++)
            _visualEffects[i].EndEventDelegate?.Invoke(_visualEffects[i].Player);
        Chop(_visualEffects, toTime);
        // The undone time may lie ahead of the picture. With the mark at 10 and a rollback to 12
        // it stays at 10, otherwise events between the two would be passed over.
        _lastEffectUpdate = MathF.Min(_lastEffectUpdate, toTime);
    }

    public void RollbackSound(float toTime)
    {
        Chop(_soundEffects, toTime);
        _lastSoundUpdate = MathF.Min(_lastSoundUpdate, toTime);
    }

    public void CleanUpEffects(TidyUpSpecialEffectsEvent skip)
    {
        ChopSoundEffects(skip.Time);
        ChopVisualEffects(skip.Time);
    }

    /// <summary>
    /// Unlike Rollback, this calls no end delegates. If anything was cut the mark moves to t, even
    /// forwards; if not, it stays.
    /// </summary>
    public void ChopVisualEffects(float t)
    {
        if (Chop(_visualEffects, t))
            _lastEffectUpdate = t;
    }

    public void ChopSoundEffects(float t)
    {
        if (Chop(_soundEffects, t))
            _lastSoundUpdate = t;
    }

    protected override void OnDestroyed()
    {
        // A surplus controller that destroys itself must not clear the registered one.
        if (Instance == this)
            Instance = null;
    }

    /// <summary>From the end, where nearly all that is asked for lies.</summary>
    private static int FirstFrom<T>(List<T> events, float time) where T : SpecialEffectEvent
    {
        // For starts 1, 3, 3, 7 and time 3 the index walks back from 4 to 1. A time after the last
        // start gives Count, and an empty list gives 0.
        int index = events.Count;
        while (index > 0 && events[index - 1].StartTime >= time)
            index--;
        return index;
    }

    /// <summary>
    /// Removes the events that start at or after the time and tells whether there were any.
    /// </summary>
    private static bool Chop<T>(List<T> events, float time) where T : SpecialEffectEvent
    {
        int first = FirstFrom(events, time), count = events.Count - first;
        events.RemoveRange(first, count);
        return count > 0;
    }
}
