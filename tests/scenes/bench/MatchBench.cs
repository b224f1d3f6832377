using System.Diagnostics;
using ME;
using Platform;

namespace Desktop;

/// <summary>
/// Matches one after the other on their real scene, each to its result and out of it. Between the measured stretches nothing
/// is drawn.
/// </summary>
internal static class MatchBench
{
    private const string Menus = "Menus";
    private const double StretchSeconds = 12, LineUpSeconds = 5, EndSeconds = 5, LastStretchClock = 75 * 60;

    public static void Run(Window window, int seed, int count, bool fixedStep)
    {
        var unseen = new Driver();
        Scenes.Register("Measured", scene => MatchDriving.BuildFriendly(scene, seed));
        // The game's own road from one scene to the next.
        Zavo.SceneController scenes = Scenes.Persistent.Add(new SceneObject("SceneController")).Add<Zavo.SceneController>();
        Scenes.Register(Menus, static _ => { });
        Scenes.Register(Zavo.SceneController.Scenes.Empty, static _ => { });
        for (int match = 1; match <= count && window.IsOpen; match++)
        {
            var loading = Stopwatch.StartNew();
            scenes.LoadSceneAsync("Measured");
            while (window.IsOpen && CutScenesController.instance?.IsCutscenePlaying != true)
                window.Frame();
            Console.WriteLine($"match {match}: {loading.Elapsed.TotalSeconds:0.0} s to the line-up, "
                + $"{Zavo.GraphicsQualitySettings.Stored} quality");
            Console.WriteLine(new FrameSeries(window, LineUpSeconds, fixedStep).Row("  line-up"));
            unseen.ReachKickOff();
            Console.WriteLine(new FrameSeries(window, StretchSeconds, fixedStep).Row("  first minutes"));
            while (ShownClock.DisplayedMatchTime < LastStretchClock)
                unseen.Step();
            Console.WriteLine(new FrameSeries(window, StretchSeconds, fixedStep).Row("  last minutes"));
            unseen.SkipUntil("the end", static () => SeController.instance.matchOutroStarted);
            Console.WriteLine(new FrameSeries(window, EndSeconds, fixedStep).Row("  end"));
            Leave(window, unseen);
            Console.WriteLine(new FrameSeries(window, 1, fixedStep).Row("  out of it"));
        }
    }

    /// <summary>By the button of the result, which would end the program after a match of two made-up clubs.</summary>
    private static void Leave(Window window, Driver unseen)
    {
        unseen.SkipUntil("the result", () => unseen.Sees("Result"));
        var seen = new Driver(window.Frame);
        seen.Wait(1);
        seen.Press("ContinueButton");
        Application.Reset();
        Zavo.SceneController.Instance.LoadSceneAsync(Menus);
        seen.Step(3);
    }
}
