using System.Diagnostics;
using Platform;

namespace Desktop;

/// <summary>Match after match, each in the hands of another kind of player, and how many of them went wrong.</summary>
internal static class WildBench
{
    public static int Run(Options options)
    {
        int broken = 0, first = options.Seed ?? 1;
        for (int seed = first; seed < first + options.Count; seed++)
        {
            var taken = Stopwatch.StartNew();
            var match = new WildMatch(seed);
            IReadOnlyList<string> faults = Play(match);
            Console.WriteLine($"{seed,6}  {match.Player,-26}{match.Score,8}{taken.Elapsed.TotalSeconds,7:0.0} s  "
                + (faults.Count == 0 ? "ok" : "BROKEN: " + string.Join("; ", faults)));
            broken += faults.Count == 0 ? 0 : 1;
        }
        Console.WriteLine($"{broken} broken");
        return broken == 0 ? 0 : 1;
    }

    private static IReadOnlyList<string> Play(WildMatch match)
    {
        GameLoop.Reset();
        MainThread.Install();
        GameStart.RegisterContent();
        Zavo.GameStatics.Reset();
        Scenes.Register("Shown", match.Build);
        Scenes.Load("Shown");
        var driver = new Driver(static seconds =>
        {
            AnswerTime.Give(seconds);
            GameLoop.Step(seconds);
        });
        driver.Wait(0.5);
        try
        {
            foreach ((_, Action<Driver> step) in match.Steps)
                step(driver);
            return match.Faults;
        }
        catch (DriverException exception)
        {
            return [.. match.Faults, exception.Message];
        }
    }
}
