using Content;
using Platform;
using static Zavo.AudioController;

namespace Zavo.Tests;

public sealed class AudioTests : Fresh
{
    private readonly AudioController audio;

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

    [Fact]
    public void The_loading_page_has_its_own_music_and_the_menus_begin_with_their_first_track()
    {
        Step(5);
        Assert.True(audio.Get<SoundSource>() is { IsPlaying: true, Clip.Name: "Sounds/Menu9" });
        audio.LoadBackgroundMusic(SoundToPlay.MENU_BACKGROUND);
        Assert.True(audio.Get<SoundSource>() is { IsPlaying: true, Clip.Name: "Sounds/Menu0" });
    }

    [Fact]
    public void The_music_is_back_in_full_after_a_match_that_was_left_at_once()
    {
        audio.LoadBackgroundMusic(SoundToPlay.MATCH_BACKGROUND);
        Step(10);
        audio.LoadBackgroundMusic(SoundToPlay.MENU_BACKGROUND);
        Step(5);
        Assert.True(audio.Get<SoundSource>() is { IsPlaying: true, Volume: 1 });
    }
}
