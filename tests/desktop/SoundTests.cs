using Content;

public class SoundTests
{
    [Fact]
    public void Every_sound_is_heard_and_stays_in_bounds()
    {
        (string Name, Func<float[]> Make)[] sounds =
        [
            ("kick", BallSounds.Kick), ("post", BallSounds.Post), ("net", BallSounds.Net),
            ("whistle", static () => BallSounds.Whistle(0.3f, 0.9f)),
            ("boo", CrowdSounds.Boo), ("groan", static () => CrowdSounds.Groan(1, 0.5f)),
            ("clapping", CrowdSounds.Clapping), ("click", static () => InterfaceSounds.Click(1000)),
            ("tear", PackSounds.Tear), ("whoosh", PackSounds.Whoosh), ("chime", static () => PackSounds.Chime(7)),
        ];
        foreach ((string name, Func<float[]> make) in sounds)
        {
            float[] samples = make();
            Assert.True(samples.All(static sample => MathF.Abs(sample) <= 1), $"{name} stays within -1 and 1");
            Assert.True(MathF.Sqrt(samples.Average(static sample => sample * sample)) > 0.01f, $"{name} is heard");
        }
    }

    [Fact]
    public void Loops_have_no_seam()
    {
        (string Name, Func<float[]> Make)[] loops =
        [
            ("crowd", CrowdSounds.Murmur), ("roar", CrowdSounds.Roar), ("clapping", CrowdSounds.Clapping),
            ("song", CrowdSounds.Celebration),
        ];
        foreach ((string name, Func<float[]> make) in loops)
        {
            float[] loop = make();
            float usual = loop.Zip(loop.Skip(1), static (a, b) => MathF.Abs(a - b)).Max();
            Assert.True(MathF.Abs(loop[0] - loop[^1]) <= usual, $"{name} comes round without a step");
        }
    }

    [Fact]
    public void Music_comes_and_goes_softly()
    {
        const int moment = Wave.Rate / 100;
        for (int track = 0; track < 4; track++)
        {
            float[] music = InterfaceSounds.Music(track);
            float quiet = music.Max(MathF.Abs) / 100;
            Assert.True(music[..moment].Max(MathF.Abs) < quiet, $"track {track} begins softly");
            Assert.True(music[^moment..].Max(MathF.Abs) < quiet, $"track {track} rings out");
        }
    }

    /// <summary>Plain noise stays within 2 dB, and nothing in it stands out by more than 5.</summary>
    [Fact]
    public void The_crowd_has_voices_and_a_breath()
    {
        float[] crowd = CrowdSounds.Murmur();
        var mouths = new Wave((double)crowd.Length / Wave.Rate);
        crowd.AsSpan(0, mouths.Samples.Length).CopyTo(mouths.Samples);
        float[] all = Levels(crowd, 0.4f), voices = Levels(mouths.Band(500, 4).Samples, 0.1f);
        Assert.True(all[all.Length * 95 / 100] - all[all.Length * 5 / 100] > 5, "it grows and falls over seconds");
        Assert.True(voices[voices.Length * 99 / 100] - voices[voices.Length / 2] > 10, "voices stand out");
        Assert.True(crowd.Length > 60 * Wave.Rate, "it does not come round within a minute");
    }

    /// <summary>In decibels, from soft to loud.</summary>
    private static float[] Levels(float[] samples, float seconds) =>
    [
        .. samples.Chunk((int)(seconds * Wave.Rate))
            .Select(static part => 10 * MathF.Log10(part.Average(static sample => sample * sample) + 1e-12f)).Order(),
    ];
}
