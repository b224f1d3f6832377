using Platform;

public class SoundTests : Fresh
{
    private const int Rate = 1000;

    private readonly SoundSource source;

    public SoundTests() => source = Scenes.Persistent.Add(new SceneObject("Speaker")).Add(new SoundSource());

    private static SoundClip Clip(params float[] samples) => new("clip", Rate, samples);

    private static float[] Hear(int samples)
    {
        var heard = new float[samples * 2];
        SoundMixer.Mix(heard, Rate);
        return heard;
    }

    [Fact]
    public void PlaysOnBothSidesAtItsVolumeAndEnds()
    {
        source.Clip = Clip(0.4f, -0.4f, 0.2f);
        source.Volume = 0.5f;
        source.Play();
        Assert.Equal([0.2f, 0.2f, -0.2f, -0.2f, 0.1f, 0.1f, 0, 0], Hear(4));
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void GoesOnFromTheStartWhenItLoops()
    {
        source.Clip = Clip(0.1f, 0.2f, 0.3f);
        source.Loops = true;
        source.Play();
        Assert.Equal([0.1f, 0.2f, 0.3f, 0.1f, 0.2f], Hear(5).Where(static (_, i) => i % 2 == 0));
    }

    [Fact]
    public void StaysUnderTheLimitHoweverManyShout()
    {
        SoundClip loud = Clip(0.9f, 0.9f);
        for (int i = 0; i < 20; i++)
            source.PlayOnce(loud);
        Assert.InRange(Hear(1)[0], 0.9f, 1f);
    }

    [Fact]
    public void PassesInSilenceWithoutADevice()
    {
        source.Clip = Clip(new float[Rate]);
        source.Play();
        Step(5);
        Assert.Equal(0.5f, source.Seconds, 0.01f);
        source.Pause();
        Step(5);
        Assert.Equal(0.5f, source.Seconds, 0.01f);
        source.Resume();
        Step(6);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void StopsWithItsObject()
    {
        source.Clip = Clip(new float[Rate]);
        source.Play();
        source.Object.SetActive(false);
        Assert.False(source.IsPlaying);
    }
}
