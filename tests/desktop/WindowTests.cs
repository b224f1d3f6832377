using System.Diagnostics;

public class WindowTests
{
    /// <summary>The program itself, in a real window, on a virtual display where there is no other.</summary>
    [Fact]
    [Trait("Category", "Slow")]
    public async Task WidgetsCanBeUsedInAWindow()
    {
        string program = Path.Combine(AppContext.BaseDirectory, "brisvale.dll");
        string data = Directory.CreateTempSubdirectory("brisvale-").FullName;
        var start = new ProcessStartInfo("dotnet", [program, "scene", "widgets", "--steps", "--data", data])
        {
            RedirectStandardOutput = true, RedirectStandardError = true,
        };
        using Process game = Process.Start(start)!;
        Task<string> said = game.StandardOutput.ReadToEndAsync(), complained = game.StandardError.ReadToEndAsync();
        bool hasEnded = game.WaitForExit(TimeSpan.FromMinutes(2));
        if (!hasEnded)
            game.Kill(entireProcessTree: true);
        Directory.Delete(data, recursive: true);
        Assert.True(hasEnded && game.ExitCode == 0, $"It ended with {game.ExitCode}. {await complained}{await said}");
        Assert.Equal(9, (await said).Split('\n').Count(static line => line.StartsWith("ok:")));
    }
}
