using System.Diagnostics;

namespace Desktop;

/// <summary>The frames of a few seconds in a window: how long each took and what it left to collect.</summary>
internal sealed class FrameSeries
{
    private readonly List<double> milliseconds = new(10_000);
    private readonly List<long> allocated = new(10_000);
    private readonly double workMilliseconds;

    /// <param name="fixedStep">
    /// Every frame plays a sixtieth, and so many are taken; what they allocate then doesn't hang on how fast the machine is.
    /// </param>
    public FrameSeries(Window window, double seconds, bool fixedStep = false)
    {
        TimeSpan work = Environment.CpuUsage.TotalTime;
        long start = Stopwatch.GetTimestamp(), last = start;
        do
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            double lastSeconds = milliseconds.Count > 0 ? milliseconds[^1] / 1000 : 0.016;
            window.Frame(fixedStep ? 1 / 60f : (float)Math.Min(lastSeconds, 0.1));
            allocated.Add(GC.GetAllocatedBytesForCurrentThread() - before);
            long now = Stopwatch.GetTimestamp();
            milliseconds.Add(Stopwatch.GetElapsedTime(last, now).TotalMilliseconds);
            last = now;
        }
        while (window.IsOpen
            && (fixedStep ? milliseconds.Count / 60.0 : Stopwatch.GetElapsedTime(start).TotalSeconds) < seconds);
        workMilliseconds = (Environment.CpuUsage.TotalTime - work).TotalMilliseconds / milliseconds.Count;
        milliseconds.Sort();
        allocated.Sort();
    }

    public static string Heading =>
        $"{"",-22}{"median ms",11}{"95 % ms",9}{"worst ms",10}{"work ms",9}{"median bytes",14}{"mean bytes",12}{"memory MB",11}";

    public string Row(string name) =>
        $"{name,-22}{milliseconds[milliseconds.Count / 2],11:0.0}{milliseconds[milliseconds.Count * 95 / 100],9:0.0}"
        + $"{milliseconds[^1],10:0.0}{workMilliseconds,9:0.0}{allocated[allocated.Count / 2],14:#,0}{allocated.Average(),12:#,0}"
        + $"{Environment.WorkingSet / 1e6,11:0}";
}
