using System.Diagnostics;
using ME;
using Platform;
using Zavo;
using static Zavo.AnalogInputActions;

namespace Desktop;

/// <summary>
/// Somebody runs at the goal and passes by key all the time: how many presses led to a kick and how soon, and how long the
/// frames took that had a key to take in. Nothing is drawn between the presses.
/// </summary>
internal sealed class SteeringBench
{
    private const int UsualPresses = 100;
    private const float GivesUpSeconds = 3, TapSeconds = 0.08f, LongestHoldSeconds = 0.2f;

    private static readonly Key[] stick = [Key.W, Key.A, Key.S, Key.D];

    private readonly Driver seen, unseen = new();
    private readonly Random chance;
    private readonly List<double> keyFrames = [], otherFrames = [];
    private readonly List<float> waits = [];
    private readonly Dictionary<string, int> fates = [];
    private float lastKick;
    private bool takesKey;

    private SteeringBench(Action<float> makeFrame, int seed)
    {
        chance = new Random(seed);
        seen = new Driver(seconds =>
        {
            long start = Stopwatch.GetTimestamp();
            makeFrame(seconds);
            (takesKey ? keyFrames : otherFrames).Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            takesKey = false;
        });
    }

    private static SeController Match => SeController.instance;

    private static cTeam Own => Match.match.UserTeam;

    private static bool CanPass => Hands.HasBall && Hands.Restart == null && Hands.Moment == ActionState.OpenPlay;

    /// <param name="makeFrame">Plays and draws a frame, or only plays it.</param>
    public static void Run(Action<float> makeFrame, int seed, int presses)
    {
        var bench = new SteeringBench(makeFrame, seed);
        if (presses <= 1)
            presses = UsualPresses;
        for (int match = 0; bench.fates.Values.Sum() < presses; match++)
        {
            Scenes.Register("Steered", scene => MatchDriving.BuildFriendly(scene, seed + match));
            Scenes.Load("Steered");
            bench.PlayMatch(presses);
        }
        bench.Report();
    }

    private void PlayMatch(int presses)
    {
        int before = otherFrames.Count;
        // The line-up waits until the scene was drawn.
        while (CutScenesController.instance?.IsCutscenePlaying != true)
            seen.Step();
        otherFrames.RemoveRange(before, otherFrames.Count - before);
        unseen.TakeOver();
        lastKick = 0;
        Match.OnStateShown += state => lastKick = state.IsKickState() && state.teamInPlay == Own.homeAway ? state.time : lastKick;
        while (fates.Values.Sum() < presses && !Match.matchFinished)
        {
            Hold(Key.L, !Hands.HasBall);
            if (Match.skipButtonShown)
                unseen.Press(Key.Space);
            else if (Hands.Restart != null)
                TakeRestart();
            else if (!CanPass)
                unseen.Wait(0.1);
            else
            {
                Push(new v3d(Own.goalDirection, chance.Next(3) - 1, 0));
                unseen.Wait(chance.NextDouble() + 0.02);
                takesKey = false;
                seen.Wait(0.2);
                if (CanPass && Hands.Controls.CurrentPlayer is { } player)
                    Pass(player);
            }
        }
        Push(v3d.zero);
        Hold(Key.L, false);
    }

    private void TakeRestart()
    {
        Push(v3d.zero);
        unseen.Wait(0.3);
        unseen.Press(Hands.Restart == FixedRollbackType.Penalty ? Key.K : Key.J);
        unseen.Wait(0.7);
    }

    private void Pass(cPlayer player)
    {
        float start = Match.time;
        v3d place = player.GetPositionAbs(start);
        cPlayer? mate = player.team.players.Values.Where(mate => mate != player && mate.teamPos != 1)
            .MinBy(mate => MathF.Abs(v3d.distXY(mate.GetPositionAbs(start), place) - 12));
        Push(v3d.normalize(mate!.GetPositionAbs(start) - place));
        Hold(Key.J, true);
        seen.Wait(float.Lerp(TapSeconds, LongestHoldSeconds, chance.NextSingle()));
        float release = Match.time;
        Hold(Key.J, false);
        string? fate = null;
        while (fate == null)
        {
            seen.Step();
            fate = lastKick >= release ? "kicked"
                : Match.ShouldControlsBeHidden() || Hands.Restart != null || Hands.Moment == ActionState.NoInput ? "whistle"
                : !Hands.HasBall ? "ball lost"
                : Match.time > start + GivesUpSeconds ? "nothing happened"
                : null;
        }
        fates[fate] = fates.GetValueOrDefault(fate) + 1;
        if (fate == "kicked")
            waits.Add(lastKick - start);
    }

    /// <summary>As near to a way on the pitch as four keys come.</summary>
    private void Push(v3d way)
    {
        foreach ((Key key, float share) in stick.Zip([-way.vy, -way.vx, way.vy, way.vx]))
            Hold(key, share > 0.4f);
    }

    private void Hold(Key key, bool isHeld)
    {
        takesKey |= Input.IsHeld(key) != isHeld;
        Hands.Hold(key, isHeld);
    }

    private void Report()
    {
        Console.WriteLine("presses of the pass key: "
            + string.Join(", ", fates.OrderByDescending(fate => fate.Value).Select(fate => $"{fate.Value} {fate.Key}")));
        Console.WriteLine($"from the press to the ball leaving the foot: {At(waits, 0.5):0.00} s at the median, "
            + $"{At(waits, 0.95):0.00} s at 95 %");
        Console.WriteLine($"{"",-22}{"median ms",11}{"95 % ms",9}{"worst ms",10}{"frames",9}");
        foreach ((string name, List<double> frames) in (ReadOnlySpan<(string, List<double>)>)
            [("take a key", keyFrames), ("take none", otherFrames)])
            Console.WriteLine($"{name,-22}{At(frames, 0.5),11:0.0}{At(frames, 0.95),9:0.0}{frames.Max(),10:0.0}{frames.Count,9}");
    }

    private static T At<T>(List<T> values, double share) => values.Order().ElementAt((int)(share * (values.Count - 1)));
}
