using Platform;

namespace Desktop;

/// <summary>Goes the long random walk through the menus without a window, and tells where it came by.</summary>
internal static class WalkBench
{
    private const int LongWalk = 5000;

    public static int Run(Options options)
    {
        int presses = options.Count > 1 ? options.Count : LongWalk, seed = options.Seed ?? 1;
        var scene = new WalkScene(presses, seed);
        MainThread.Install();
        GameStart.RegisterContent();
        Scenes.Register("Shown", scene.Build);
        Scenes.Load("Shown");
        var driver = new Driver();
        driver.Wait(0.5);
        bool isClean = true;
        foreach ((string words, Action<Driver> step) in scene.Steps)
        {
            try
            {
                step(driver);
                Console.WriteLine($"ok: {words}");
            }
            catch (DriverException exception)
            {
                Console.WriteLine($"failed: {words}. {exception.Message}");
                isClean = false;
            }
        }
        Console.WriteLine($"{presses} presses with seed {seed} came by {scene.Visited.Count} pages and dialogs:");
        Console.WriteLine(string.Join(", ", scene.Visited));
        return isClean ? 0 : 1;
    }
}
