using Content;

public class SoundTests
{
    [Fact]
    public void EverySoundIsHeardAndStaysInBounds()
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
    public void LoopsHaveNoSeam()
    {
        float[] music = InterfaceSounds.Music(0);
        float usual = music.Zip(music.Skip(1), static (a, b) => MathF.Abs(a - b)).Max();
        Assert.True(MathF.Abs(music[0] - music[^1]) <= usual * 1.5f);
    }
}
