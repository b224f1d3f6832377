/*
 * Loads and plays one match for each seed, steps the game by fixed frames as fast as it can, and
 * gathers everything in one table that is printed at the end. Play registers and loads the scene,
 * waits until it is ready, and only then makes the watchers, since they take the scene's instances
 * when they are built.
 */
using ME;
using Platform;

namespace Desktop;

/// <summary>
/// Plays whole matches on their real scene, without drawing, and holds the people's movement against its limits. Every second
/// one is steered.
/// </summary>
internal static class MovementBench
{
    private const float FrameSeconds = 1f / 60;
    private const int UsualMatches = 20, MostLoadingFrames = 12000, MostFrames = 60 * 900;

    /// <summary>
    /// With neither a seed nor a count above one, seeds 1 to 20 are played; seed 7 alone plays just
    /// that match. The result is 0 even when limits are missed, as the misses are only printed.
    /// </summary>
    public static int Run(Options options)
    {
        (int first, int matches) = (options.Seed ?? 1, options is { Seed: null, Count: 1 } ? UsualMatches : options.Count);
        var table = new MovementTable();
        Application.DataFolder = options.DataFolder;
        MainThread.Install();
        for (int seed = first; seed < first + matches; seed++)
            Play(seed, table, isSteered: seed % 2 == 0);
        Console.WriteLine($"{table.Print(matches)} limits missed");
        return 0;
    }

    private static void Play(int seed, MovementTable table, bool isSteered)
    {
        Chance.Seed(seed);
        // Attached before loading so that its errors count too, and taken off at the end, or the
        // next match's errors would also be noted under this seed.
        Log.Written += NoteError;
        Scenes.Register("Match", scene => MatchDriving.BuildFriendly(scene, seed));
        Scene? last = Scenes.Active;
        Scenes.Load("Match");
        // Both must hold: a new scene is active, and its loaders are done. The match before may
        // still answer as complete.
        for (int frame = 0; Scenes.Active == last || SeController.instance is not { MatchLoadersComplete: true }; frame++)
        {
            if (frame == MostLoadingFrames)
                throw new DriverException($"The match of seed {seed} did not load; the log above says why.");
            // Loading waits for other threads, which these frames outrun.
            Thread.Sleep(10);
            GameLoop.Step(FrameSeconds);
        }

        // Loading takes another number of frames each time, and draws in each.
        Chance.Seed(seed);
        SeController scene = SeController.instance;
        var watch = new MatchWatch(table, seed);
        var held = new HeldWatch(table, seed);
        BusyPlayer? player = isSteered ? new BusyPlayer(seed) : null;
        if (isSteered)
            MatchDriving.Handover.TakeOver();
        // At most 54000 frames, which is 900 seconds of game time.
        for (int frame = 0; scene.match.finished == 0 && frame < MostFrames; frame++)
        {
            if (scene.skipButtonShown)
                scene.SkipButtonPressed();
            player?.Play();
            GameLoop.Step(FrameSeconds);
            // After the step, so that the watchers see the frame it has just made.
            watch.Watch();
            held.Watch();
        }
        player?.LetGo();
        if (scene.match.finished == 0)
            Log.Error($"The match did not end within {MostFrames} frames.");
        Log.Written -= NoteError;

        void NoteError(string text, string stackTrace, LogLevel level)
        {
            if (level >= LogLevel.Error)
                table.Errors.Add(1, new Sighting(seed, SeController.instance?.time ?? 0, "log", text, 0));
        }
    }
}
