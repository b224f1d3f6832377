using Content;
using Platform;
using static Zavo.AudioController;

namespace Zavo.Tests;

public sealed class AudioTests : Fresh
{
    private readonly AudioController audio;

    private SoundSource Music => audio.Get<SoundSource>()!;

    public AudioTests()
    {
        Settings.Open(null);
        Sounds.Register();
        audio = Scenes.Persistent.Add(new SceneObject("Audio")).Add<AudioController>();
    }

    [Fact]
    public void Every_effect_has_its_sound()
    {
        SoundEffect[] effects = Enum.GetValues<SoundEffect>();
        Assert.All(effects, static effect => Assert.True(Resources.Has(AudioController.ClipOf(effect) ?? ""), $"{effect}"));
        Assert.Equal(effects.Length, effects.Select(AudioController.ClipOf).Distinct().Count());
    }

    /// <summary>Their page may be left at any moment, so nothing stops them but their own end.</summary>
    [Fact]
    public void No_effect_and_no_crowd_after_a_match_breaks_off()
    {
        const int rate = 8000, moment = rate / 100;
        // Else it would join in as soon as it is made.
        Music.Stop();
        float[] heard = new float[2 * 22 * rate];
        foreach (string name in Enum.GetValues<SoundEffect>().Select(ClipOf).Concat(["Clapping", "Goal2", "Miss"])!)
        {
            SoundClip clip = Resources.Load<SoundClip>(name)!;
            clip.Prepare();
            SpinWait.SpinUntil(() => clip.IsReady);
            Music.PlayOnce(clip);
            SoundMixer.Mix(heard, rate);
            float loudest = heard.Max(MathF.Abs);
            int end = Array.FindLastIndex(heard, static sample => sample != 0);
            Assert.True(heard[(end - moment)..end].Max(MathF.Abs) < loudest / 8, $"{name} dies away");
        }
    }

    [Fact]
    public void The_loading_page_has_its_own_music_which_fades_before_the_first_of_the_menus()
    {
        Step(5);
        Assert.True(Music is { IsPlaying: true, Clip.Name: "Sounds/Menu9" });
        audio.LoadBackgroundMusic(SoundToPlay.MENU_BACKGROUND);
        Step(5);
        audio.LoadBackgroundMusic(SoundToPlay.MENU_BACKGROUND);
        Assert.True(Music is { IsPlaying: true, Clip.Name: "Sounds/Menu9", Volume: > 0.3f and < 0.7f });
        Step(10);
        Assert.True(Music is { IsPlaying: true, Clip.Name: "Sounds/Menu0", Volume: 1 });
    }

    [Fact]
    public void Whenever_the_menus_are_entered_the_next_piece_begins()
    {
        audio.LoadBackgroundMusic(SoundToPlay.MENU_BACKGROUND);
        Step(15);
        Assert.True(Music is { IsPlaying: true, Clip.Name: "Sounds/Menu0", Volume: 1 });
        audio.LoadBackgroundMusic(SoundToPlay.MENU_BACKGROUND);
        Step(15);
        Assert.True(Music is { IsPlaying: true, Volume: 1 });
        Assert.Contains(Music.Clip!.Name, (string[])["Sounds/Menu1", "Sounds/Menu2", "Sounds/Menu3"]);
    }

    [Fact]
    public void The_music_is_back_in_full_after_a_match_that_was_left_at_once()
    {
        audio.LoadBackgroundMusic(SoundToPlay.MATCH_BACKGROUND);
        Step(10);
        audio.LoadBackgroundMusic(SoundToPlay.MENU_BACKGROUND);
        Step(15);
        Assert.True(Music is { IsPlaying: true, Volume: 1, Clip.Name: "Sounds/Menu0" });
    }
}
