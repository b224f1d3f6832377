using System.Diagnostics;

public class WindowTests
{
    /// <summary>The program itself, in a real window, on a virtual display where there is no other.</summary>
    [Theory]
    [InlineData("widgets", 9)]
    [InlineData("widgets", 9, "--paint-on-card")]
    // Small, since a match has three thousand frames and the machine may have no graphics card.
    [InlineData("match", 5, "--size", "640x360")]
    [Trait("Category", "Slow")]
    public async Task A_scene_can_be_used_in_a_window(string scene, int steps, params string[] options)
    {
        string program = Path.Combine(AppContext.BaseDirectory, "brisvale-scenes.dll");
        string data = Directory.CreateTempSubdirectory("brisvale-").FullName;
        // Small, for without a graphics card every pixel costs the processor time.
        string[] words = ["scene", scene, "--steps", "--size", "640x360", "--data", data, .. options];
        var start = new ProcessStartInfo("dotnet", [program, .. words])
        {
            RedirectStandardOutput = true, RedirectStandardError = true,
        };
        using Process game = Process.Start(start)!;
        Task<string> said = game.StandardOutput.ReadToEndAsync(), complained = game.StandardError.ReadToEndAsync();
        // The steps count their frames and give up by themselves, however slow the machine is.
        await game.WaitForExitAsync();
        Directory.Delete(data, recursive: true);
        Assert.True(game.ExitCode == 0, $"It ended with {game.ExitCode}. {await complained}{await said}");
        Assert.DoesNotContain("Exception", await complained + await said);
        Assert.Equal(steps, (await said).Split('\n').Count(static line => line.StartsWith("ok:")));
    }
}
