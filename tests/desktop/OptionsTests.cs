using System.Diagnostics;
using System.Globalization;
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

    [Fact]
    public void Reads_a_negative_seed_on_a_system_with_another_minus()
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("fa-IR");
        Assert.Equal(-3, Options.Read(["match", "--seed", "-3"], out _)?.Seed);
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

    /// <summary>Some desktops write what a program says to a file.</summary>
    [Fact]
    public void A_message_for_which_the_disk_has_no_room_stops_nothing()
    {
        if (!OperatingSystem.IsLinux())
            return;
        string program = Path.Combine(AppContext.BaseDirectory, "brisvale.dll");
        using Process game = Process.Start("sh", ["-c", "exec dotnet \"$0\" --nonsense 2> /dev/full", program]);
        game.WaitForExit();
        Assert.Equal(2, game.ExitCode);
    }
}
