using System.Diagnostics;
using Platform;

namespace Desktop;

/// <summary>Measures the heaviest scenes as they are played, and prints a table.</summary>
public static class Bench
{
    private const double WarmUpSeconds = 1.5, MeasuredSeconds = 4;

    private static readonly string[] scenes = ["widgets", "pitch", "crowd", "match"];

    /// <summary>
    /// For each frame. The table shows the middle one: a counter that changes twice a second is no load on every frame.
    /// </summary>
    private static readonly List<long> allocated = new(10_000);

    public static int Run(Options options)
    {
        if (options.Argument == "movement")
            return MovementBench.Run(options);
        if (options.Argument is "" or "engine")
            EngineBench.Run();
        if (options.Argument == "engine")
            return 0;
        using var window = new Window(options);
        Console.WriteLine($"{options.Width} x {options.Height}, {Environment.ProcessorCount} processors");
        Console.WriteLine();
        Console.WriteLine(
            $"{"scene",-12}{"frames/s",10}{"median ms",12}{"worst ms",11}{"work ms",10}{"bytes/frame",14}{"memory MB",12}");
        foreach (string name in options.Argument == "" ? scenes : [options.Argument])
        {
            Scenes.Register(name, TestScenes.Find(name)!.Build);
            Scenes.Load(name);
            window.Frame(0.016f);
            // What the scene before left behind is not this one's memory.
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
            Measure(window, WarmUpSeconds);
            while (window.IsOpen && Camera.Main is { IsReady: false })
                window.Frame(0.016f);
            allocated.Clear();
            TimeSpan work = Process.GetCurrentProcess().TotalProcessorTime;
            List<double> frames = Measure(window, MeasuredSeconds);
            double workEach = (Process.GetCurrentProcess().TotalProcessorTime - work).TotalMilliseconds / frames.Count;
            if (!window.IsOpen)
                return 0;
            frames.Sort();
            allocated.Sort();
            Console.WriteLine(
                $"{name,-12}{frames.Count / frames.Sum() * 1000,10:0.0}{frames[frames.Count / 2],12:0.0}{frames[^1],11:0.0}{workEach,10:0.0}"
                + $"{allocated[allocated.Count / 2],14:#,0}{Environment.WorkingSet / 1e6,12:0}");
        }
        return 0;
    }

    private static List<double> Measure(Window window, double seconds)
    {
        var frames = new List<double>(10_000);
        long start = Stopwatch.GetTimestamp(), last = start;
        while (window.IsOpen && Stopwatch.GetElapsedTime(start).TotalSeconds < seconds)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            window.Frame((float)(frames.Count > 0 ? frames[^1] / 1000 : 0.016));
            allocated.Add(GC.GetAllocatedBytesForCurrentThread() - before);
            long now = Stopwatch.GetTimestamp();
            frames.Add(Stopwatch.GetElapsedTime(last, now).TotalMilliseconds);
            last = now;
        }
        return frames;
    }
}
