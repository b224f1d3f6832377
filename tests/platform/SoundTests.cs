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
    public void Plays_on_both_sides_at_its_volume_and_ends()
    {
        source.Clip = Clip(0.4f, -0.4f, 0.2f);
        source.Volume = 0.5f;
        source.Play();
        Assert.Equal([0.2f, 0.2f, -0.2f, -0.2f, 0.1f, 0.1f, 0, 0], Hear(4));
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Goes_on_from_the_start_when_it_loops()
    {
        source.Clip = Clip(0.1f, 0.2f, 0.3f);
        source.Loops = true;
        source.Play();
        Assert.Equal([0.1f, 0.2f, 0.3f, 0.1f, 0.2f], Hear(5).Where(static (_, i) => i % 2 == 0));
    }

    [Fact]
    public void Stays_under_the_limit_however_many_shout()
    {
        SoundClip loud = Clip(0.9f, 0.9f);
        for (int i = 0; i < 20; i++)
            source.PlayOnce(loud);
        Assert.InRange(Hear(1)[0], 0.9f, 1f);
    }

    [Fact]
    public void Passes_in_silence_without_a_device()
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

    [Theory]
    [InlineData("stop")]
    [InlineData("pause")]
    [InlineData("play anew")]
    [InlineData("silence all")]
    public void Nothing_breaks_off_with_a_step(string how)
    {
        SoundMixer.HasDevice = true;
        source.Clip = Clip([.. Enumerable.Repeat(0.4f, 3 * Rate)]);
        source.Play();
        Hear(100);
        switch (how)
        {
            case "stop":
                source.Stop();
                break;
            case "pause":
                source.Pause();
                break;
            case "play anew":
                source.Clip = Clip(new float[Rate]);
                source.Play();
                break;
            default:
                SoundMixer.IsPaused = true;
                break;
        }
        float[] left = [.. Hear(Rate).Where(static (_, i) => i % 2 == 0)];
        SoundMixer.HasDevice = false;
        Assert.Equal(0.4f, left[0], 0.01f);
        Assert.All(left.Zip(left.Skip(1)), static pair => Assert.InRange(pair.First - pair.Second, 0, 0.01f));
        Assert.Equal(0, left[^1]);
    }

    [Fact]
    public void Surrounds_and_leans_to_a_side()
    {
        source.Clip = Clip(0.4f, 0.4f, -0.4f, -0.4f);
        (source.Loops, source.Surrounds) = (true, true);
        source.Play();
        float[] heard = Hear(1);
        Assert.True(heard[0] > 0.1f && heard[1] < -0.1f, "each ear hears another stretch");
        (source.Surrounds, source.Pan) = (false, -0.4f);
        source.Play();
        heard = Hear(1);
        Assert.True(heard[0] > 1.3f * heard[1], "more on the left");
    }

    [Fact]
    public void Two_takes_are_heard_from_both_sides()
    {
        source.Clip = new SoundClip("cheer", Rate, static () => [0.4f, 0.4f], static () => [-0.4f, -0.4f]);
        source.Clip.Prepare();
        SpinWait.SpinUntil(() => source.Clip.IsReady);
        source.Play();
        float[] heard = Hear(3);
        Assert.True(heard[0] > 0.1f && heard[1] < -0.1f, "each ear hears its own take");
        Assert.Equal([0, 0], heard[4..]);
    }

    [Fact]
    public void A_loop_begins_anywhere_and_comes_and_goes_slowly()
    {
        source.Clip = Clip(0.1f, 0.2f, 0.3f, 0.4f);
        source.Loops = true;
        source.Play(0.002f);
        Assert.Equal([0.3f, 0.4f, 0.1f], Hear(3).Where(static (_, i) => i % 2 == 0));
        source.Play(0.007f);
        Assert.Equal([0.4f, 0.1f], Hear(2).Where(static (_, i) => i % 2 == 0));

        source.Clip = Clip(0.4f);
        source.FadeSeconds = 1;
        source.Play();
        float[] rising = Hear(Rate + 1);
        Assert.InRange(rising[0], 0, 0.001f);
        Assert.Equal(0.2f, rising[Rate], 0.01f);
        Assert.Equal(0.4f, rising[^1], 0.001f);

        SoundMixer.HasDevice = true;
        source.Object.SetActive(false);
        float[] falling = Hear(Rate + 2);
        SoundMixer.HasDevice = false;
        Assert.Equal(0.4f, falling[0], 0.001f);
        Assert.Equal(0.2f, falling[Rate], 0.01f);
        Assert.Equal(0, falling[^1]);
    }

    [Fact]
    public void Stops_with_its_object()
    {
        source.Clip = Clip(new float[Rate]);
        source.Play();
        source.Object.SetActive(false);
        Assert.False(source.IsPlaying);
    }
}
