using System.Diagnostics;
using ME;
using Platform;

namespace Desktop;

/// <summary>Matches one after the other on their real scene. Between the measured stretches nothing is drawn.</summary>
internal static class MatchBench
{
    private const double StretchSeconds = 12, LineUpSeconds = 5, LastStretchClock = 75 * 60;

    public static void Run(Window window, int seed, int count)
    {
        var unseen = new Driver();
        Scenes.Register("Measured", scene => MatchDriving.BuildFriendly(scene, seed));
        for (int match = 1; match <= count && window.IsOpen; match++)
        {
            var loading = Stopwatch.StartNew();
            SeController? before = SeController.instance;
            Scenes.Load("Measured");
            while (window.IsOpen && (SeController.instance == before || CutScenesController.instance?.IsCutscenePlaying != true))
                window.Frame();
            before = null;
            Console.WriteLine($"match {match}: {loading.Elapsed.TotalSeconds:0.0} s to the line-up, "
                + $"{Zavo.GraphicsQualitySettings.Stored} quality");
            Console.WriteLine(new FrameSeries(window, LineUpSeconds).Row("  line-up"));
            unseen.ReachKickOff();
            Console.WriteLine(new FrameSeries(window, StretchSeconds).Row("  first minutes"));
            while (ShownClock.DisplayedMatchTime < LastStretchClock)
                unseen.Step();
            Console.WriteLine(new FrameSeries(window, StretchSeconds).Row("  last minutes"));
        }
    }
}
