/*
 * Owns the sound sources of a match and starts, pauses and stops them. OnCreated makes one source
 * for each clip, and RegisterSeController must follow before UpdateSound runs, since that reads
 * the controller and the engine. PlaySound is the common way to a source, with TryToStart catching
 * what goes wrong. The flags crowdOn and roarOn link this half to UpdateSound, which starts a loop
 * again once its flag is cleared.
 */
using static ME.MatchAudioClip;

namespace ME;

/// <summary>The whistle and the crowd of a match, with one source for each clip.</summary>
/// <param name="clips">In the order of <see cref="MatchAudioClip"/>.</param>
public sealed partial class MatchAudio(params SoundClip[] clips) : Component
{
    public static MatchAudio? instance;

    private const float LoopFadeSeconds = 2, LongestLoopSeconds = 128;

    public readonly List<SoundSource> audioSources = [];
    public bool soundEnabled = true, soundPaused;

    /// <summary>The clip that was asked for last.</summary>
    public int clipIndex;

    private SoundClip[] audioClips = clips;
    private SeController seController = null!;
    private cSoccerEngine soccerEngine = null!;
    private bool crowdOn, roarOn;

    /// <summary>
    /// A destroyed component counts as none here, so a new one can take its place although the
    /// field still holds the old.
    /// </summary>
    public static MatchAudio? Instance => instance.Exists() ? instance : null;

    public bool SoundEnabled { get => soundEnabled; set => soundEnabled = value; }

    public static void NullifyInstance() => Instance?.Cleanup();

    public void RegisterSeController(SeController seController, cSoccerEngine soccerEngine)
    {
        (this.seController, this.soccerEngine) = (seController, soccerEngine);
        // Each call subscribes once more, so register only once for a controller.
        seController.OnChangeTimeScale += OnTimeScaleChange;
    }

    /// <summary>A clip that is playing goes on, at the new volume.</summary>
    public bool PlaySound(MatchAudioClip clipID, float volume, bool loop)
    {
        clipIndex = (int)clipID;
        // The order matters: the index must be checked before the list is read with it.
        string? refusal = audioClips.Length == 0 ? "MatchAudio has no audio clips!"
            : clipIndex >= audioSources.Count ? "MatchAudio - Requested clip is outside of index range!"
            : audioSources[clipIndex].Clip == null ? "MatchAudio - Requested clip has not been defined!"
            : null;
        if (refusal != null)
        {
            Log.Info(refusal);
            return false;
        }
        SoundSource source = audioSources[clipIndex];
        (source.Volume, source.Loops, source.Surrounds, source.FadeSeconds) = (volume, loop, loop, loop ? LoopFadeSeconds : 0);
        // With sound off this answers true although nothing starts. UpdateSound asks for the loops
        // only while sound is on, so its flags do not rest on that answer.
        return !soundEnabled || source.IsPlaying || TryToStart(source);
    }

    /// <summary>Slow motion lowers the pitch; haste does not raise it.</summary>
    public void OnTimeScaleChange(float newScale)
    {
        foreach (SoundSource source in audioSources)
            source.Pitch = MathF.Min(newScale, 1);
    }

    public void StopCrowd()
    {
        // Reactions are stopped because PlaySound lets a running clip go on instead of starting it
        // afresh. The crowd and roar loops are left alone, and a missing source is passed over.
        foreach (MatchAudioClip reaction in (ReadOnlySpan<MatchAudioClip>)[CLAPPING, MISS, FAR_MISS])
            audioSources.ElementAtOrDefault((int)reaction)?.Stop();
    }

    public void SoundPause()
    {
        // Clearing the loop flags makes UpdateSound request both loops again, after SoundUnPause
        // has resumed the sources.
        audioSources.ForEach(static source => source.Pause());
        (soundPaused, crowdOn, roarOn) = (true, false, false);
    }

    public void SoundUnPause()
    {
        if (soundPaused)
            audioSources.ForEach(static source => source.Resume());
        soundPaused = false;
    }

    public void SoundStop()
    {
        audioSources.ForEach(static source => source.Stop());
        crowdOn = roarOn = false;
    }

    public void Cleanup()
    {
        // With no clips left, any later PlaySound is refused at its first check.
        audioClips = [];
        Object.Destroy();
    }

    protected override void OnCreated()
    {
        // A second component removes its own object and never gets sources; the first stays in
        // charge.
        if (Instance != null)
        {
            Object.Destroy();
            return;
        }
        instance = this;
        // Sources keep the order of the clips, so the enum's value is the index.
        audioSources.AddRange(audioClips.Select(clip => Object.Add(new SoundSource { Clip = clip })));
    }

    private bool TryToStart(SoundSource source)
    {
        try
        {
            // A source that has already run part of its clip goes on from there; WhereToBegin
            // serves only a fresh start and relies on the clipIndex that PlaySound has just set.
            if (source.Seconds > 0)
                source.Resume();
            else
                source.Play(WhereToBegin());
            return true;
        }
        catch (Exception error)
        {
            Report(source, error);
            return false;
        }
    }

    /// <summary>No two matches open with the same shouts.</summary>
    private float WhereToBegin() => (MatchAudioClip)clipIndex is CROWD or ROAR ? Chance.Range(0, LongestLoopSeconds) : 0;

    private void Report(SoundSource source, Exception error)
    {
        // Building the message can itself throw, for instance while no controller is registered,
        // and that must not escape into PlaySound's caller.
        try
        {
            string state = source.Clip!.IsReady ? "Loaded" : "Loading";
            Log.Error($"ERROR PLAYING AUDIO, Time:{seController.time}|| Clip Load State {state}||{error}");
        }
        catch (Exception untold)
        {
            Log.Error($"Audio play error {untold}");
        }
    }
}
