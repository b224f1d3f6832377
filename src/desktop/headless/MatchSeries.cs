using System.Collections.Concurrent;
using System.Diagnostics;
using ME;
using Newtonsoft.Json;

namespace Desktop;

/// <summary>
/// Plays many matches and shows how their figures spread. The engine plays one match a process, so processes share the seeds.
/// </summary>
internal static class MatchSeries
{
    private const int MatchesAProcess = 25;

    public static readonly (string Name, Func<MatchReport.SideFigures, int> Figure)[] SideColumns =
    [
        ("Shots", side => side.Shots), ("On target", side => side.OnTarget), ("Saves", side => side.Saves),
        ("Passes", side => side.Passes),
        ("Passes arrived", side => side.PassesArrived), ("Possession %", side => side.Possession),
        ("Corners", side => side.Corners),
        ("Fouls", side => side.Fouls), ("Offsides", side => side.Offsides), ("Yellow cards", side => side.YellowCards),
        ("Red cards", side => side.RedCards), ("Injuries", side => side.Injuries),
    ];

    public static int Run(int firstSeed, int count)
    {
        var reports = new ConcurrentBag<MatchReport>();
        var unfinished = new ConcurrentBag<string>();
        var watch = Stopwatch.StartNew();
        IEnumerable<int> starts = Enumerable.Range(0, (count + MatchesAProcess - 1) / MatchesAProcess)
            .Select(i => i * MatchesAProcess);
        Parallel.ForEach(starts,
            new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) }, start =>
        {
            int length = Math.Min(MatchesAProcess, count - start);
            int played = PlayInChild(firstSeed + start, length, reports);
            if (played < length)
                unfinished.Add($"seed {firstSeed + start + played}: the process ended before the match did");
        });
        Print([.. reports.OrderBy(report => report.Seed)], watch.Elapsed.TotalSeconds);
        foreach (string line in unfinished)
            Console.WriteLine(line);
        return unfinished.IsEmpty ? 0 : 1;
    }

    private static int PlayInChild(int seed, int count, ConcurrentBag<MatchReport> reports)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!,
            ["match", "--headless", "--json", "--seed", $"{seed}", "--count", $"{count}"])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        using Process child = Process.Start(start)!;
        // Errors come in the reports; here they would only block the child when nobody reads them.
        child.ErrorDataReceived += (_, _) => { };
        child.BeginErrorReadLine();
        int played = 0;
        while (child.StandardOutput.ReadLine() is { } line)
        {
            reports.Add(JsonConvert.DeserializeObject<MatchReport>(line, HeadlessCommand.Json)!);
            played++;
        }
        child.WaitForExit();
        return played;
    }

    private static void Print(List<MatchReport> reports, double seconds)
    {
        Console.WriteLine($"{reports.Count} matches in {seconds:0} s");
        if (reports.Count == 0)
            return;
        Console.WriteLine();
        Console.WriteLine($"{"a match, both sides",-22}{"mean",8}{"spread",8}{"least",7}{"most",7}");
        Row("Goals", report => report.Home + report.Away);
        foreach ((string name, Func<MatchReport.SideFigures, int> figure)
            in SideColumns.Where(column => !column.Name.StartsWith("Possession", StringComparison.Ordinal)))
            Row(name, report => figure(report.HomeSide) + figure(report.AwaySide));
        foreach (int severity in reports.SelectMany(report => report.InjurySeverities).Distinct().Order())
            Row($"  of severity {severity}", report => report.InjurySeverities.Count(injury => injury == severity));
        Row("Possession home %", report => report.HomeSide.Possession);
        Row("Seconds needed", report => report.Seconds);
        Console.WriteLine();
        foreach (string restart in reports[0].Restarts.Keys)
            Row(restart, report => report.Restarts[restart]);

        Console.WriteLine();
        int home = reports.Count(report => report.Home > report.Away), away = reports.Count(report => report.Home < report.Away);
        Console.WriteLine($"Won at home {home}, away {away}, drawn {reports.Count - home - away}");
        Console.WriteLine("Results: " + string.Join(", ", reports.GroupBy(report => $"{report.Home}:{report.Away}")
            .OrderByDescending(group => group.Count()).Take(12).Select(group => $"{group.Key} {group.Count()}x")));
        List<MatchReport> faulty = reports.FindAll(report => report.Errors > 0);
        Console.WriteLine(faulty.Count == 0 ? "No match logged an error." : $"{faulty.Count} matches logged an error:");
        foreach (MatchReport report in faulty)
            Console.WriteLine($"  seed {report.Seed}: {report.Errors}, first: {report.FirstError}");

        void Row(string name, Func<MatchReport, double> figure)
        {
            double[] values = [.. reports.Select(figure)];
            double mean = values.Average(), spread = Math.Sqrt(values.Average(value => (value - mean) * (value - mean)));
            Console.WriteLine($"{name,-22}{mean,8:0.00}{spread,8:0.00}{values.Min(),7:0.##}{values.Max(),7:0.##}");
        }
    }
}
