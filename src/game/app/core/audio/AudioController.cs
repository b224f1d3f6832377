namespace Zavo;

/// <summary>The music of the menus and the sounds of buttons and packs.</summary>
public sealed partial class AudioController : Component
{
    public enum SoundToPlay { MENU_BACKGROUND, MATCH_BACKGROUND, LOADING_PAGE }

    private const string MusicSetting = "Music";
    private const int LoadingTrack = 9, MissingTrack = 7;
    private const float MatchFadeSeconds = 2, PageFadeSeconds = 1, MenuVolume = 0.12f;

    /// <summary>The tracks that the menus play in turn. Every round opens with the first.</summary>
    private static readonly int[] NumberArray = [0, 1, 2, 3];

    private readonly List<int> list = [];
    private SoundSource audioSource = null!;
    private bool menuBackgroundOn = true;
    private float volume = 1;
    private int? nextTrack;
    private Routine? fade;

    public static AudioController Instance { get; internal set; } = null!;

    /// <summary>In the menus, music is on unless it was switched off.</summary>
    public static bool IsMusicOn => Settings.GetInt(MusicSetting, 1) == 1;

    protected override void OnCreated()
    {
        if (Instance.Exists())
        {
            Object.Destroy();
            return;
        }
        Instance = this;
        audioSource = Object.GetOrAdd<SoundSource>();
        LoadBackgroundMusic(SoundToPlay.LOADING_PAGE);
        // Else the first frame would find silence and begin the menus' round.
        audioSource.Play();
    }

    protected override void OnUpdate()
    {
        if (menuBackgroundOn && !audioSource.IsPlaying)
            PlayNextTrack();
    }

    public void LoadBackgroundMusic(SoundToPlay what)
    {
        if (!Settings.Has(MusicSetting))
            Settings.Set(MusicSetting, 1);
        if (!IsMusicOn)
        {
            menuBackgroundOn = false;
            audioSource.Stop();
            return;
        }
        switch (what)
        {
            case SoundToPlay.MATCH_BACKGROUND:
                menuBackgroundOn = false;
                FadeAway(MatchFadeSeconds);
                break;
            case SoundToPlay.LOADING_PAGE:
                LoadTrack(LoadingTrack);
                break;
            default:
                menuBackgroundOn = true;
                if (audioSource.IsPlaying)
                    FadeAway(PageFadeSeconds);
                else
                    PlayNextTrack();
                break;
        }
    }

    /// <summary>Everything is silent while an advert shows.</summary>
    public void ChangeStateForAdvert(bool adShowing)
    {
        if (IsMusicOn)
            SoundMixer.IsPaused = adShowing;
    }

    public void changeVolume(bool on)
    {
        menuBackgroundOn = on;
        audioSource.Volume = volume = on ? MenuVolume : 0;
    }

    public static IEnumerable<Wait> FadeOut(SoundSource source, float fadeSeconds)
    {
        float startVolume = source.Volume;
        while (source.Volume > 0)
        {
            source.Volume -= startVolume * Clock.Delta / fadeSeconds;
            yield return Wait.NextFrame;
        }
        source.Stop();
        source.Volume = startVolume;
    }

    /// <summary>Where the menus' music is on, the next track follows.</summary>
    private void FadeAway(float seconds)
    {
        if (fade is not { IsRunning: true })
            fade = StartRoutine(FadeOut(audioSource, seconds));
    }

    private void PlayNextTrack()
    {
        // A fade that is still under way would take the new track with it.
        fade?.Stop();
        audioSource.Volume = volume;
        LoadTrack(nextTrack ?? NextTrack());
        audioSource.Play();
        // A track takes a while to make, which nobody should hear as silence.
        nextTrack = NextTrack();
        Resources.Load<SoundClip>(TrackName(nextTrack.Value))?.Prepare();
    }

    private int NextTrack()
    {
        if (list.Count == 0)
            list.AddRange(NumberArray);
        int index = list.Count == NumberArray.Length ? 0 : Chance.Range(0, list.Count);
        int track = list[index];
        list.RemoveAt(index);
        return track;
    }

    /// <summary>There is no track 7; what was there before stays.</summary>
    private void LoadTrack(int track)
    {
        if (track != MissingTrack)
            audioSource.Clip = Resources.Load<SoundClip>(TrackName(track));
    }

    private static string TrackName(int track) => $"Sounds/Menu{track}";
}
