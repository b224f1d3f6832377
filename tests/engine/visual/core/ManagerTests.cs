/*
 * Drives the manager frame by frame through Show and checks what it does with events: when they
 * are interpreted, when they are announced to the user, how long they are kept and what a rollback
 * removes. Most tests collect callbacks in a list and compare start times. Others look at the
 * figures, the ball, the statistics and the memory used by a frame. Interpretation runs well ahead
 * of the shown time, while announcing happens shortly before an event is seen.
 */
using VisualEngine;

namespace Engine.Tests.Playback;

public class ManagerTests : PlaybackTest
{
    /// <summary>
    /// Shown at 0.8, the window reaches 2.8: the events at 1 and 2.5 lie inside and 4 is the one
    /// further. Shown at 0.5 it reaches 2.5, and with nothing inside, the event at 3 is not taken
    /// either. The second Show proves that a repeated frame neither repeats an event nor creeps on
    /// to the next.
    /// </summary>
    [Theory]
    [InlineData(0.8f, new[] { 1, 2.5f, 4, 5 }, 3)]
    [InlineData(0.5f, new[] { 3f, 5 }, 0)]
    public void Events_are_interpreted_two_seconds_ahead_and_one_further(float shown, float[] times, int interpreted)
    {
        List<ActionEvent> seen = [];
        Manager.OnEventInterpreted += seen.Add;
        Array.ForEach(times, time => Events.AddEvent(Word(time)));
        Show(shown);
        Show(shown);
        Assert.Equal(times.Take(interpreted), seen.Select(action => action.StartTime));
    }

    /// <summary>
    /// Both events lie within two seconds of 9, yet flights at 10 and 11 are not enough to release
    /// the dead ball; the one at 12 is. The later event has to wait as well, so that order is kept.
    /// </summary>
    [Fact]
    public void An_event_that_waits_for_the_ball_holds_up_all_later_ones()
    {
        ActionEvent waiting = new DeadballActionEvent(10), later = Word(10.5f);
        Events.AddEvent(waiting);
        Events.AddEvent(later);
        AddRestingBalls(10, 11);
        Show(9);
        Assert.False(waiting.Interpreted || later.Interpreted);
        AddRestingBalls(12);
        Show(9);
        Assert.True(waiting.Interpreted && later.Interpreted);
    }

    /// <summary>
    /// With no flight after 10 the wait could last for ever, so it is given up by 0.7 seconds
    /// before the event.
    /// </summary>
    [Fact]
    public void An_event_that_no_flight_follows_is_still_interpreted_in_time_for_its_wind_up()
    {
        var last = new DeadballActionEvent(10);
        Events.AddEvent(last);
        AddRestingBalls(10);
        Show(9.3f);
        Assert.True(last.Interpreted);
    }

    /// <summary>
    /// At 1 the event at 3 is already due for interpretation but not for announcing. At 2.9 those
    /// at 3 and 3.3 are near enough, 3.45 is not, and the goal at 3.2 is passed over.
    /// </summary>
    [Fact]
    public void Only_what_is_about_to_be_seen_is_announced_and_never_a_goal()
    {
        List<float> announced = [];
        Manager.OnActionShownToUser += action => announced.Add(action.StartTime);
        foreach (ActionEvent action in new[] { Word(3), Word(3.2f, "GOAL"), Word(3.3f), Word(3.45f) })
            Events.AddEvent(action);
        Show(1);
        Assert.Empty(announced);
        Show(2.9f);
        Assert.Equal([3, 3.3f], announced);
    }

    /// <summary>
    /// The frames jump from 2 to 3.7, so no frame falls shortly before 3. The event must still be
    /// announced, and only once.
    /// </summary>
    [Fact]
    public void What_a_hurried_frame_passes_over_is_announced_too()
    {
        List<float> announced = [];
        Manager.OnActionShownToUser += action => announced.Add(action.StartTime);
        Events.AddEvent(Word(3, "CORNER"));
        Show(2);
        Show(3.7f);
        Show(5.4f);
        Assert.Equal([3], announced);
    }

    [Fact]
    public void A_kick_that_comes_and_begins_between_two_frames_is_announced()
    {
        List<float> announced = [];
        Manager.OnActionShownToUser += action => announced.Add(action.StartTime);
        Show(3);
        Events.AddEvent(Word(3.01f, "KICK"));
        Show(3.02f);
        Show(3.04f);
        Assert.Equal([3.01f], announced);
    }

    /// <summary>
    /// At 100 the events are 60 and 15 seconds old; without recording, only the younger survives.
    /// </summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void History_is_kept_longer_while_clips_are_recorded(bool isRecording, int kept)
    {
        Events.AddEvent(Word(40));
        Events.AddEvent(Word(85));
        StandaloneVEEventRecorder.IsRippingEvents = isRecording;
        Show(100);
        // The flag is static and is put back before the assertion, which may throw.
        StandaloneVEEventRecorder.IsRippingEvents = false;
        Assert.Equal(kept, Events.EventCount);
    }

    [Fact]
    public void A_rollback_takes_out_all_that_an_event_wrote_and_nobody_jumps()
    {
        Somebody runner = AddPlayer(velocity: X(5));
        var pass = new PassActionEvent(10.3f, runner.Subject, null);
        Events.AddEvent(pass);
        Plan(pass, runner, 9.9f, 10.6f, new Vector3(50, 0, 1));
        foreach (float time in new[] { 9.5f, 10.5f })
            pass.AnimationData.AddAnimationRotation(runner.Id,
                runner.Node.OverrideRotationTimeline.AddRotation(time, time + 1, time, Test));

        // Sets the shown time without drawing a frame; the rollback needs it to know where the
        // runner is seen.
        Shown = 10;
        Manager.RollbackVisualEngine(10.2f);
        Assert.Empty(runner.Node.PlayableGraphController.m_ClipInstructions);
        Assert.Empty(runner.Node.OverrideRotationTimeline.Rotations);
        Assert.Empty(runner.Node.PreviousActionEvents);
        // His natural path is at x = 50 at this moment, so the removed run leaves him 1 metre off
        // in z. That metre is closed evenly in 0.15 seconds, with half of it left at 10.075, while
        // x runs on at 5 metres a second.
        Near(new Vector3(50, 0, 1), runner.Node.GetRunPosition(10));
        Near(new Vector3(50.375f, 0, 0.5f), runner.Node.GetRunPosition(10.075f));
        Near(X(50.75f), runner.Node.GetRunPosition(10.15f));
        Faces(0, runner.Node.GetRotation(10));
        Faces(Headings.Of(runner.Node.GetRotation(10.16f, false, false)), runner.Node.GetRotation(10.16f));
    }

    [Fact]
    public void A_frame_places_figures_and_ball_and_makes_no_garbage()
    {
        Somebody runner = AddPlayer(velocity: X(5));
        var ball = new SceneObject("Ball");
        SceneObject sphere = ball.AddChild(new SceneObject());
        Manager.AnimationPlayer.SetBallTransform(ball);
        AddFlight(Piece(0.5f, new Vector3(3, 2, 4), default));
        ActionEvent word = Word(3);
        Events.AddEvent(word);
        Plan(word, runner, 2, 4, X(15)).AddBlendIn(1.5f, 2);

        Show(1);
        Near(X(5), runner.Visuals.playerObject.Position);
        Near(Vector3.UnitX, runner.Visuals.playerObject.Children[0].Forward);
        // The ball's root stays on the ground; only its child takes the height of 2.
        Near(new Vector3(3, 0, 4), ball.Position);
        Near(new Vector3(3, 2, 4), sphere.Position);

        // The first 39 seconds let one-off allocations happen and carry the figure through blend
        // and clip, so that the measured ten seconds hold only steady frames.
        Play(1, 40);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Play(40, 50);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Play(float from, float to)
        {
            for (float time = from; time < to; time += 1f / 30)
                Show(time);
        }
    }

    /// <summary>
    /// Whether a pass arrived is known only from the next event, so the count stays 0/0 until the
    /// receiver's control comes into view. Each event is shown in two frames, and the rollback
    /// between them must neither lose the pass nor count it twice.
    /// </summary>
    [Fact]
    public void A_pass_is_counted_once_when_the_next_event_is_seen_even_if_the_user_steers_between()
    {
        Somebody passer = AddPlayer(), receiver = AddPlayer();
        Events.AddEvent(new PassActionEvent(1, passer.Subject, null) { ToBeSkipped = true });
        Show(0.9f);
        Show(0.95f);
        Manager.RollbackVisualEngine(1.5f);
        var passes = (VEStatMoniter_Passes)Manager.m_VEStatsManager.StatMoniters[VEStatType.Passes];
        Assert.Equal("home 0/0 away 0/0", passes.PassData());
        Events.AddEvent(new ControlActionEvent(2, receiver.Subject, null) { ToBeSkipped = true });
        Show(1.9f);
        Show(1.95f);
        Assert.Equal("home 1/1 away 0/0", passes.PassData());
        Assert.Equal([1, 0], Manager.m_VEStatsManager.GetStats(VEStatType.Posession)!);
    }

    [Fact]
    public void The_picture_draws_its_chance_from_seed_zero()
    {
        DeterministicRandoms.EventModifiers = null;
        Assert.Equal([0, 1, 16807], Enumerable.Range(0, 3).Select(_ => EventModifiersUtility.GetRandomInt(0)));
    }

    private static ContextActionEvent Word(float time, string word = "FOUL") => new(time, null, null) { Context = word };
}
