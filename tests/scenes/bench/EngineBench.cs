using System.Diagnostics;
using ME;
using ME.Data;
using Platform;

namespace Desktop;

/// <summary>
/// Measures the simulation on one core: how fast it plays, how long an input holds up a frame, and what its hot queries allocate.
/// </summary>
internal static class EngineBench
{
    private const int Matches = 10, Inputs = 200, Calls = 10_000;

    public static void Run()
    {
        HeadlessCommand.Play(1);
        PrintSpeed();
        PrintInputs();
        PrintAllocations();
        Console.WriteLine();
    }

    private static void PrintSpeed()
    {
        double played = 0;
        var watch = Stopwatch.StartNew();
        for (int seed = 1; seed <= Matches; seed++)
        {
            var game = new HeadlessMatch(FixtureMaker.Make(seed));
            game.Play();
            played += game.Time;
        }
        Console.WriteLine(
            $"match without a window   {played / watch.Elapsed.TotalSeconds,7:0} times as fast as it is watched ({watch.Elapsed.TotalSeconds / Matches:0.00} s for one of {played / Matches:0} s)");
    }

    /// <summary>
    /// The home side is told to pass and to run by turns; the frame that takes it in plays the next seconds anew.
    /// </summary>
    private static void PrintInputs()
    {
        var times = new List<double>(Inputs);
        for (int seed = 1; times.Count < Inputs; seed++)
        {
            var game = new HeadlessMatch(FixtureMaker.Make(seed));
            Hands.Join(() => game.Step(1 / 60f));
            var ahead = new v3d(game.Match.HomeTeam.goalDirection, 0, 0);
            for (int frame = 0; !game.IsOver && times.Count < Inputs; frame++)
            {
                bool asks = frame % 60 == 0 && Hands.HasBall && game.Match.engineStateVal == engineStates.PLAYER_IN_CONTROL;
                Hands.Push(asks ? ahead : v3d.zero);
                if (asks && frame % 120 == 0)
                    Hands.Tap(Hands.Pass);
                // The stick is read after the match has moved, and so taken in by the next frame.
                else if (asks)
                    GameLoop.Step(1 / 60f);
                long start = Stopwatch.GetTimestamp();
                GameLoop.Step(1 / 60f);
                if (asks)
                    times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
        }
        times.Sort();
        Console.WriteLine(
            $"frame that takes an input {times[Inputs / 2],6:0.0} ms, 95 of 100 under {times[Inputs * 95 / 100]:0.0} ms");
    }

    private static void PrintAllocations()
    {
        var game = new HeadlessMatch(FixtureMaker.Make(1));
        while (game.Time < 30)
            game.Step(1 / 30f);
        cMatch match = game.Match;
        cPlayer player = match.HomeTeam.teamPos[8];
        (string Name, Action Ask)[] queries =
        [
            ("where a person is", () => player.GetPositionAbs(game.Time)),
            ("where the ball is", () => match.ball.getPositionAbs(game.Time)),
            ("first to a point", () => match.HomeTeam.firstToPoint(v3d.zero, null, 0)),
            ("offside line", () => match.AwayTeam.findOffsideLine(0, 0)),
            ("room around a point", () => match.HomeTeam.GetScaledClosePlayerDistanceQuick(v3d.zero, 8, 0.5f, -1, true)),
        ];
        foreach ((string name, Action ask) in queries)
        {
            ask();
            long before = GC.GetAllocatedBytesForCurrentThread();
            long start = Stopwatch.GetTimestamp();
            for (int i = 0; i < Calls; i++)
                ask();
            double microseconds = Stopwatch.GetElapsedTime(start).TotalMicroseconds / Calls;
            Console.WriteLine(
                $"{name,-24}{microseconds,8:0.00} µs, {(GC.GetAllocatedBytesForCurrentThread() - before) / (double)Calls:0} bytes");
        }
    }
}
