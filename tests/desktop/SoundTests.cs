/*
 * Builds the game's sounds as arrays of samples and measures them without playing them. Part
 * filters out the band round one pitch, Level turns samples into decibels, and Levels gives one
 * level for each slice of time. The tests compare such figures within one sound, such as one band
 * with another or loud moments with usual ones.
 */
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
            ("boo", static () => CrowdSounds.Boo(41)), ("groan", static () => CrowdSounds.Groan(1, 0.5f, 31)),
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
            ("crowd", CrowdSounds.Murmur), ("roar", CrowdSounds.Roar), ("song", CrowdSounds.Celebration),
        ];
        foreach ((string name, Func<float[]> make) in loops)
        {
            float[] loop = make();
            // The largest step between neighbouring samples is the measure: the jump from the last
            // sample back to the first may not be larger.
            float usual = loop.Zip(loop.Skip(1), static (a, b) => MathF.Abs(a - b)).Max();
            Assert.True(MathF.Abs(loop[0] - loop[^1]) <= usual, $"{name} comes round without a step");
        }
    }

    /// <summary>The right ear hears a loop half its length later than the left.</summary>
    [Theory]
    [InlineData("chants", 78)]
    [InlineData("song", 165)]
    public void Both_ears_hear_one_song(string name, float hertz)
    {
        float[] loop = name == "song" ? CrowdSounds.Celebration() : CrowdSounds.Murmur();
        float[] beats = Levels(Part(loop, hertz, 12), 0.25f);
        // The second half is put before the first, which is what the other ear hears at the same
        // moment.
        float[] other = [.. beats[(beats.Length / 2)..], .. beats[..(beats.Length / 2)]];
        float mean = beats.Average();
        // This is a correlation: 1 means that both ears rise and fall together, about 0 that they
        // have nothing in common.
        float likeness = beats.Zip(other, (one, two) => (one - mean) * (two - mean)).Sum()
            / beats.Sum(level => (level - mean) * (level - mean));
        Assert.True(likeness > 0.7f, $"the {name} on both sides are alike by {likeness:F2}");
    }

    [Fact]
    public void A_kick_thumps_more_than_it_ticks()
    {
        float[] kick = BallSounds.Kick();
        // Six decibels are about four times the power.
        Assert.True(Level(Part(kick, 250, 1)) > Level(Part(kick, 3000, 1)) + 6);
    }

    /// <summary>Voices that stand still in pitch sound like an organ: a few lines then stand out of all others.</summary>
    [Fact]
    public void An_attack_is_no_organ()
    {
        const int lines = 100;
        float[] roar = CrowdSounds.Roar()[..(8 * Wave.Rate)];
        // One row per pitch, from 500 to 1490 Hz in steps of 10, each holding a level for every
        // fifth of a second.
        float[][] levels =
            [.. Enumerable.Range(0, lines).Select(i => Levels(Part(roar, 500 + 10 * i, 60), 0.2f))];
        // For each moment, the loudest pitch less the median one. The results are sorted so that
        // the middle one can be read below.
        float[] standsOut = [.. levels[0].Select((_, moment) =>
            levels.Max(line => line[moment]) - levels.Select(line => line[moment]).Order().ElementAt(lines / 2)).Order()];
        Assert.InRange(standsOut[standsOut.Length / 2], 0, 10);
    }

    [Fact]
    public void Music_comes_and_goes_softly()
    {
        // A hundredth of a second, counted in samples.
        const int moment = Wave.Rate / 100;
        for (int track = 0; track < 4; track++)
        {
            float[] music = InterfaceSounds.Music(track);
            float quiet = music.Max(MathF.Abs) / 100;
            Assert.True(music[..moment].Max(MathF.Abs) < quiet, $"track {track} begins softly");
            Assert.True(music[^moment..].Max(MathF.Abs) < quiet, $"track {track} rings out");
            // Listens to the stretch from five to three seconds before the end, ahead of the
            // fading.
            float Bass(float hertz) => Level(Part(music[^(5 * Wave.Rate)..^(3 * Wave.Rate)], hertz, 20));
            // 130.8 Hz is a C; it has to be louder there than the G, A and F it is compared with.
            Assert.True(Bass(130.8f) > ((float[])[98, 110, 174.6f]).Max(Bass), $"track {track} comes home to C");
        }
    }

    /// <summary>Plain noise stays within 2 dB, and nothing in it stands out by more than 5.</summary>
    [Fact]
    public void The_crowd_has_voices_and_a_breath()
    {
        float[] crowd = CrowdSounds.Murmur();
        float[] all = [.. Levels(crowd, 0.4f).Order()], voices = [.. Levels(Part(crowd, 500, 4), 0.1f).Order()];
        // Sorted levels are read as percentiles, so a single odd slice doesn't decide the result.
        Assert.True(all[all.Length * 95 / 100] - all[all.Length * 5 / 100] > 5, "it grows and falls over seconds");
        Assert.True(voices[voices.Length * 99 / 100] - voices[voices.Length / 2] > 10, "voices stand out");
        Assert.True(crowd.Length > 60 * Wave.Rate, "it does not come round within a minute");
    }

    /// <summary>
    /// The last slice may be shorter than the others. Complete silence gives -120 dB, not minus
    /// infinity, because Level adds a tiny amount.
    /// </summary>
    private static float[] Levels(float[] samples, float seconds) =>
        [.. samples.Chunk((int)(seconds * Wave.Rate)).Select(Level)];

    /// <summary>In decibels.</summary>
    private static float Level(float[] samples) => 10 * MathF.Log10(samples.Average(static sample => sample * sample) + 1e-12f);

    /// <summary>
    /// The added half sample and the rounding keep each time on its own sample when seconds are
    /// turned back into an index.
    /// </summary>
    private static float[] Part(float[] samples, float hertz, float sharpness) =>
        new Wave((samples.Length + 0.5) / Wave.Rate).Fill(time => samples[(int)MathF.Round(time * Wave.Rate)])
            .Band(hertz, sharpness).Samples;
}
