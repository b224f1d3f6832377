/*
 * Plays a friendly match and checks its picture against the simulation with a PlaybackWatch. The
 * first step creates the watch once the match has reached kick-off and subscribes List, which
 * writes the watch's figures and the nearby events to the screen on every update. Later steps
 * steer the players or wait for a held ball, then call Judge on the same watch. They therefore
 * depend on the first step having run.
 */
using ME;
using Platform;
using VisualEngine;

namespace Desktop;

/// <summary>A match with the events around the shown time listed, and how closely the picture follows the simulation.</summary>
public sealed class PlaybackScene : TestScene
{
    private static readonly TextStyle Style = new(22, FontWeight.SemiBold, Colour.White, Figures: true);

    /// <summary>
    /// Thirteen rows: three for the figures of the watch, which leaves ten for events.
    /// </summary>
    private readonly Text[] readout = [.. Enumerable.Range(0, 13).Select(_ => new Text("", Style))];
    private PlaybackWatch? watch;

    public PlaybackScene()
    {
        Step("watch the computer sides", driver =>
        {
            driver.ReachKickOff();
            // Made before List is subscribed, because List reads it. It also subscribes itself
            // first, so List shows figures that already include the current update.
            watch = new PlaybackWatch(Manager);
            Manager.OnVEUpdate += List;
            driver.Wait(8);
            Judge(driver);
        });
        Step("steer to and fro", driver =>
        {
            MatchDriving.Handover.TakeOver();
            foreach (Key key in (Key[])[Key.D, Key.W, Key.J, Key.A, Key.L, Key.S, Key.K, Key.D])
                driver.Hold(key, 0.7);
            // Counts from the creation of the watch, so a rollback during the first step satisfies
            // this too.
            driver.Expect(watch!.Rollbacks > 0, "the future was made anew");
            Judge(driver);
        });
        Step("wait until somebody holds the ball", driver =>
        {
            MatchDriving.Handover.GiveBack();
            PlayerHoldBallManager holds = Manager.m_HoldBallManager;
            // Asks for a held ball at two moments, 0.7 s ago and now, so a ball picked up just now
            // is not enough.
            driver.SkipUntil("a held ball", () => holds.IsAnyoneHoldingBall(Time - 0.7f) && holds.IsAnyoneHoldingBall(Time));
            Skeleton holder = holds.GetPlayerOnBall(Time)!.playerAnimator;
            float gap = (holder.WorldPosition(Bone.RightHand) - SeController.instance.Ball!.Children[0].Position).Length();
            driver.Expect(gap < 0.3f, "the ball lies in his right hand");
            Judge(driver);
        });
    }

    private static VisualEngineManager Manager => VisualEngineManager.instance!;

    private static float Time => SeController.instance.time;

    public override void Build(Scene scene)
    {
        MatchDriving.BuildFriendly(scene, seed: 3, minutes: 20);
        var lines = new Column { Anchor = Anchor.MiddleLeft, Margin = 32, Content = [.. readout] };
        scene.Add(new Widget { Name = "Readout", Content = [lines] });
    }

    /// <summary>
    /// The watch keeps maxima and never drops a late event, so each call judges everything since
    /// the watch was made, not just the step that ran last.
    /// </summary>
    private void Judge(Driver driver)
    {
        driver.Expect(watch!.LateEvents.Count == 0, "every event was interpreted before its moment");
        driver.Expect(watch.FigureGap.Metres < 0.01f, "every run is the simulation's");
        driver.Expect(watch.FigureJump.Metres < 1.5f, $"nobody leaps, but somebody went {watch.FigureJump}");
        // Leaves one second beyond the keeping time before an old event counts as forgotten too
        // late.
        driver.Expect(watch.OldestEvent < VisualEngineManager.GetKeepOldEventTime() + 1, "old events are forgotten");
    }

    private void List(float time)
    {
        // Events from one second ago to five seconds ahead, with their distance from now: at time
        // 10 an event at 12.3 is listed as +2.3, one at 9.5 as -0.5.
        string[] lines =
        [
            $"{watch!.Rollbacks} rollbacks, events kept for {watch.OldestEvent:0.0} s",
            $"Largest extra step: a figure {watch.FigureJump}, the ball {watch.BallJump}",
            $"Ball furthest from the simulated one: {watch.BallGap}",
            .. Manager.ActionEventTimeline.GetEventsWithinTimeRange(time - 1, time + 5)
                .Where(listed => listed.EventType != ActionEventType.RefObserve)
                .Select(listed => $"{listed.StartTime - time:+0.0;-0.0} {listed.EventType} {listed.GetInterpretedStatus()}"),
        ];
        // Walks over the rows, not the lines: rows without a line are emptied, so no old event
        // stays, and lines beyond the thirteenth are left out.
        for (int i = 0; i < readout.Length; i++)
            readout[i].Value = lines.ElementAtOrDefault(i) ?? "";
    }
}
