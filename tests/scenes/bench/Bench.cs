using Platform;

namespace Desktop;

/// <summary>Measures the heaviest scenes as they are played, and prints a table.</summary>
public static class Bench
{
    private const double WarmUpSeconds = 1.5, MeasuredSeconds = 4;

    private static readonly string[] scenes = ["widgets", "crowd", "match"];

    public static int Run(Options options)
    {
        if (options.Argument == "movement")
            return MovementBench.Run(options);
        if (options.Argument == "walk")
            return WalkBench.Run(options);
        if (options.Argument == "wild")
            return WildBench.Run(options);
        if (options.Argument == "steering")
            return SteeringBench.Run(options);
        if (options.Argument is "" or "engine")
            EngineBench.Run();
        if (options.Argument is "" or "host")
            HostBench.Run();
        if (options.Argument is "engine" or "host")
            return 0;
        if (options.Argument != "" && TestScenes.Find(options.Argument) == null)
        {
            Console.Error.WriteLine($"There is no bench or scene \"{options.Argument}\"; ./play --help lists the benches.");
            return 2;
        }
        // Measured is the quality that would be played here.
        Zavo.Machine.Current = Zavo.Machine.Find();
        using var window = new Window(options);
        Console.WriteLine($"{options.Width} x {options.Height}, {Environment.ProcessorCount} processors");
        Console.WriteLine();
        Console.WriteLine(FrameSeries.Heading);
        foreach (string name in options.Argument == "" ? scenes : [options.Argument])
        {
            if (name == "match")
                MatchBench.Run(window, options.Seed ?? 11, options.Count > 1 ? options.Count : 3, options.FixedStep);
            else
                Measure(window, name);
        }
        return 0;
    }

    private static void Measure(Window window, string scene)
    {
        Scenes.Register(scene, TestScenes.Find(scene)!.Build);
        Scenes.Load(scene);
        window.Frame(0.016f);
        // What the scene before left behind is not this one's memory.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        _ = new FrameSeries(window, WarmUpSeconds);
        while (window.IsOpen && Camera.Main is { IsReady: false })
            window.Frame(0.016f);
        Console.WriteLine(new FrameSeries(window, MeasuredSeconds).Row(scene));
    }
}
