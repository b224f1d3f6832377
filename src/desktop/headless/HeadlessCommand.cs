using System.Diagnostics;
using ME;
using ME.Data;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;
using Platform;

namespace Desktop;

/// <summary>"./play match --headless": matches without a window, told in figures.</summary>
public static class HeadlessCommand
{
    public static readonly JsonSerializerSettings Json = new()
    {
        ContractResolver = new DefaultContractResolver { NamingStrategy = new CamelCaseNamingStrategy() },
        // A Windows console writes names in its own code page, which no reader of JSON expects.
        StringEscapeHandling = StringEscapeHandling.EscapeNonAscii,
    };

    public static int Run(Options options)
    {
        int seed = options.Seed ?? Environment.TickCount & 0xFFFF;
        if (options.Json)
        {
            for (int i = 0; i < options.Count; i++)
                Console.WriteLine(JsonConvert.SerializeObject(Play(seed + i), Json));
            return 0;
        }
        if (options.Count > 1)
            return MatchSeries.Run(seed, options.Count);
        Print(Play(seed, options.Log));
        return 0;
    }

    public static MatchReport Play(int seed, bool isTold = false)
    {
        int errors = 0;
        string firstError = "";
        Log.Written += Listen;
        var watch = Stopwatch.StartNew();
        FixtureInformation fixture = FixtureMaker.Make(seed);
        var game = new HeadlessMatch(fixture);
        if (isTold)
            PlayTold(game);
        else
            game.Play();
        watch.Stop();
        Log.Written -= Listen;
        return MatchReport.Of(game.Match, fixture, game.Tally) with
        {
            Seconds = Math.Round(watch.Elapsed.TotalSeconds, 3),
            Errors = errors,
            FirstError = firstError
        };

        void Listen(string text, string stackTrace, LogLevel level)
        {
            if (level < LogLevel.Error)
                return;
            if (errors++ == 0)
                firstError = text;
        }
    }

    private static void PlayTold(HeadlessMatch game)
    {
        var log = new MatchLog(game.Match, Console.Out);
        while (!game.IsOver)
        {
            game.Step(1 / 30f);
            log.Follow();
        }
    }

    private static void Print(MatchReport report)
    {
        (MatchReport.SideFigures home, MatchReport.SideFigures away) = (report.HomeSide, report.AwaySide);
        Console.WriteLine($"{home.Name} {report.Home} : {report.Away} {away.Name}");
        foreach (MatchReport.Goal goal in report.Goals)
            Console.WriteLine(
                $"  {goal.Minute,2}'  {goal.Scorer}{(goal.Kind == "" ? "" : $" ({goal.Kind})")}, {(goal.Side == TeamID.HOME ? home : away).Name}");
        Console.WriteLine();
        foreach ((string name, Func<MatchReport.SideFigures, int> figure) in MatchSeries.SideColumns)
            Console.WriteLine($"  {name,-16}{figure(home),5}{figure(away),6}");
        Console.WriteLine();
        Console.WriteLine($"  {string.Join(", ", report.Restarts.Where(r => r.Value > 0).Select(r => $"{r.Key} {r.Value}"))}");
        Console.WriteLine($"  Player of the match: {report.PlayerOfTheMatch}");
        Console.WriteLine($"  Seed {report.Seed}, hash {report.Hash}, {report.Seconds:0.00} s, {report.Errors} errors");
    }
}
