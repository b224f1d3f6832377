using Desktop;

public class OptionsTests
{
    [Fact]
    public void Reads_command_and_options_in_any_order()
    {
        Options options = Options.Read(
            ["--size", "1920x1080", "scene", "pitch", "--at", "2.5", "--seed", "7", "--fixed-step"], out _)!;
        Assert.Equal(
            ("scene", "pitch", 1920, 1080, 2.5, 7, true),
            (options.Command, options.Argument, options.Width, options.Height, options.ShotAtSeconds, options.Seed!.Value,
                options.FixedStep));
    }

    [Theory]
    [InlineData("--size", "1920")]
    [InlineData("--size", "0x0")]
    [InlineData("--at", "-1")]
    [InlineData("--at", "soon")]
    [InlineData("--colour", "red")]
    [InlineData("--page", "7")]
    [InlineData("--page", "Squad")]
    [InlineData("--address", "0.0.0.0")]
    [InlineData("--shot")]
    public void Refuses_what_it_cannot_read(params string[] words)
    {
        Assert.Null(Options.Read(words, out string error));
        Assert.Contains(words[0], error);
    }
}
