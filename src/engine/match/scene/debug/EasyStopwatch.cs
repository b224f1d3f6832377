using System.Diagnostics;

namespace ME;

/// <summary>One watch for timing a stretch of code by hand.</summary>
[OutlivesMatch]
public static class EasyStopwatch
{
    private static readonly Stopwatch watch = new();

    public static void StartStopwatch()
    {
        if (watch.IsRunning)
            Log.Error("CAN'T START STOPWATCH AS ITS ALREADY RUNNING");
        else
            watch.Restart();
    }

    public static float SecondsElapsed() => (float)watch.Elapsed.TotalSeconds;

    public static string StopStopwatch()
    {
        watch.Stop();
        return Tell(watch.Elapsed);
    }

    internal static string Tell(TimeSpan time) =>
        $"{time.Hours:00}:{time.Minutes:00}:{time.Seconds:00}.{time.Milliseconds / 10:00}";
}
