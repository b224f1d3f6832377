/*
 * Plays matches through ShownMatch and compares them with headless runs of the same seed, or
 * checks single rules of the scene while frames are stepped. Hooks that must be there when the
 * scene starts go into the prepare callback of Load; after that Until and Wait step the loop and
 * the test reads the scene between steps. A callback in shown.Watch runs after each frame stepped
 * by Until, so its assertions cover the whole stretch. xUnit makes a new instance, and so a new
 * ShownMatch, for each test case.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using ME;
using ME.Data;
using ME.MatchdayEvent;
using Platform;
using VisualEngine;
using Xunit.Abstractions;
using static ME.SeController;

/// <summary>The whole match scene against the match without one.</summary>
public sealed class ShownMatchTests(ITestOutputHelper output) : IDisposable
{
    private readonly ShownMatch shown = new();

    private SeController Scene => shown.Scene;

    private static MatchdayData Hub => MatchdayData.instance;

    [Fact]
    public void Three_matches_of_a_run_end_with_the_headless_hash_whatever_the_viewer_does()
    {
        // Two goals give the run a celebration to skip and a replay to sit through, and after that
        // another replay to skip.
        PlayedMatch played = PlayedMatch.With(static match => match.Goals >= 2);
        List<int> eventCounts = [];
        foreach (int framesASecond in (int[])[30, 60, 30])
        {
            // Declared inside the loop, so each match's handler counts into its own variable, even
            // if an earlier handler were still subscribed.
            int events = 0;
            // As a club match leaves it that is called off.
            MatchBotAI.SetOverrideProfile(new MEBotProfileData());
            shown.Load(played.Seed, framesASecond, prepare: () => MEEventManager.OnMEEventGenerated += _ => events++);
            (int, int) toldScore = default;
            Hub.SetPenaltyScores = (home, away) => toldScore = (home, away);
            // The count is the number of matches already finished, so the first two skip the
            // line-up and the third lets it run.
            if (eventCounts.Count < 2)
                shown.Skip(SkipReason.PREMATCH_LINEUP);
            shown.Until(() => Scene.matchStarted);
            PauseAndResume();
            shown.Skip(SkipReason.GOAL_CELEBRATION);
            shown.Until(() => Scene.IsInReplay);
            shown.Until(() => Scene.kickedOff && !Scene.IsInReplay);
            shown.Skip(SkipReason.REPLAY_1);
            shown.Until(() => Scene.matchOutroStarted);

            // The same hash is expected in each round, though frame rate, line-up, pause and skips
            // differ from a run without a scene.
            Assert.Equal(played.Hash, shown.Match.shownHash.Value);
            Assert.Equal((shown.Match.homeScore, shown.Match.awayScore), toldScore);
            Assert.Empty(shown.Errors);
            eventCounts.Add(events);
        }
        // Compares the two runs at 30 frames a second. A third match that reported an event twice,
        // through something left over from the first two, would give a higher count here.
        Assert.Equal(eventCounts[0], eventCounts[2]);
    }

    [Theory]
    [InlineData(10, HIGHLIGHT_KEY)]
    [InlineData(144, HIGHLIGHT_KEY)]
    [InlineData(30, HIGHLIGHT_NONE)]
    public void Neither_frame_rate_nor_quick_mode_changes_the_match(int framesASecond, int mode)
    {
        // The reference is played to its end before the scene is loaded, with the same seed and
        // length as the shown match below.
        ulong hash = Headless(seed: 11, minutes: 1).Hash;
        Settings.Set(MatchdayConstants.PREFS_HIGHLIGHT_MODE, mode);
        DelegateStructs.MatchEndData? result = null;
        shown.Load(11, framesASecond, minutes: 1, () => Hub.ShouldStripCutscenes = () => true);
        Hub.EndMatchHandler.Register(end => result = end);
        // The result arrives through the registered handler, so the wait asks for it as well as
        // for the finished flag; result!.Value below relies on that.
        shown.Until(() => Scene.matchFinished && result != null);

        Assert.Equal(hash, shown.Match.shownHash.Value);
        Assert.Equal((shown.Match.homeScore, shown.Match.awayScore, 11),
            (result!.Value.HomeScore, result.Value.AwayScore, result.Value.Seed));
        Assert.Null(Assets.Character.PlayerModelGenerator.instance);
        Assert.Empty(shown.Errors);
    }

    [Fact]
    public void A_quick_match_goes_on_after_the_interval()
    {
        Settings.Set(MatchdayConstants.PREFS_HIGHLIGHT_MODE, HIGHLIGHT_NONE);
        MatchFeaturePlaceholder.UseHalfTime = true;
        shown.Load(11, minutes: 1, prepare: () => Hub.ShouldStripCutscenes = () => true);
        // A match that hung at the interval would fail here, when Until runs out of its time
        // limit.
        shown.Until(() => Scene.matchFinished);
        Assert.Equal(1, shown.Match.currentPeriod);
    }

    [Fact]
    public void Looking_on_with_the_developers_tools_changes_nothing()
    {
        // The tools write their files into a fresh folder, so any zip found there at the end comes
        // from this run.
        string folder = Directory.CreateTempSubdirectory("brisvale-tools").FullName;
        VisualEngine.StandalonePlayer.VEPlayerSerializer.DocumentsFolder = folder;
        Zavo.DeveloperTools.AreOnWithoutAccount = true;
        ulong hash = Headless(seed: 11, minutes: 1).Hash;
        shown.Load(11, minutes: 1, prepare: () => Hub.ShouldStripCutscenes = () => true);
        // All but the editor, in which the match stands.
        foreach (Button tool in Scenes.Find("DeveloperTools")!.Children.OfType<Button>())
        {
            if (tool.Name != "Open Editor")
                tool.Press();
        }
        int opened = Scenes.Active!.Root.Children.Count(static tool => tool.Name.StartsWith("Tool "));
        // The one added stands for the editor, which was not pressed: with six tools in all, five
        // objects named "Tool " are expected under the root.
        Assert.Equal((Zavo.PitchTools.All.Count(), true), (opened + 1, Zavo.StatsDebugDisplay.IsOpen));
        shown.Until(() => Scene.matchFinished);

        // Switched off ahead of the last assertions, so that a failure among them doesn't leave
        // this static on for other tests.
        Zavo.DeveloperTools.AreOnWithoutAccount = false;
        Assert.Equal(hash, shown.Match.shownHash.Value);
        Assert.NotEmpty(Directory.GetFiles(folder, "*.zip", SearchOption.AllDirectories));
        Assert.Empty(shown.Errors);
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void The_start_tells_the_host_its_steps_in_order_and_a_second_controller_gives_way()
    {
        List<string> heard = [];
        // The listeners are added in prepare because Load returns only after the controller's
        // first update, when the early steps may already have been told.
        shown.Load(11, prepare: () =>
        {
            OnStartSeController += () => heard.Add("bound");
            Hub.uiEvents.AddListener<ControllerReadyForUI>(_ => heard.Add("ready for pages"));
            Hub.events.AddListener<TacticsInitialise>(_ => heard.Add("tactics"));
            Hub.events.AddListener<MatchStarted>(_ => heard.Add("started"));
        });
        SeController first = Scene;
        // The second controller joins a scene whose first one is running. The half second below
        // gives it time to give way, and the list must still hold each step just once.
        SeControllerDriver second = Scenes.Active!.Add(new SceneObject("Second")).Add<SeControllerDriver>();
        shown.Wait(0.5f);

        Assert.Equal(["bound", "ready for pages", "tactics", "started"], heard);
        Assert.False(second.IsAlive);
        Assert.Same(first, Scene);
        Assert.True(Application.KeepsScreenAwake);
    }

    [Fact]
    public void Figures_and_ball_stay_with_the_engine_also_when_it_rolls_back()
    {
        // Distances between what is drawn and what the engine says, one per figure and one for the
        // ball in each watched frame. They stay in order of time until the sort below.
        List<float> gaps = [], ballGaps = [];
        shown.Load(11, minutes: 1.5f, prepare: () => Hub.ShouldStripCutscenes = () => true);
        SideHandover handover = Desktop.MatchDriving.Handover;
        int rollbacks = 0;
        Scene.OnRollback += _ => rollbacks++;
        shown.Watch = () =>
        {
            // Distances are taken only while the ball is in play; in other states the callback
            // does nothing and the handover stays as it was.
            if (shown.Match.engineStateVal != engineStates.PLAYER_IN_CONTROL)
                return;
            // The comparison with 4 binds before the !=, so this reads: steering differs from what
            // the clock asks for. At 23 s the remainder is 3 and the side is to be steered, so
            // TakeOver is called if it isn't; at 24.5 s it is 4.5 and GiveBack is called.
            // Switching just on a difference keeps either call from being repeated each frame.
            if (Scene.time % 10 < 4 != handover.IsSteered)
                (handover.IsSteered ? (Action)handover.GiveBack : handover.TakeOver)();
            // Sine and cosine of the same time give a direction of length 1 that keeps turning, so
            // the steered side gets ever new input.
            Hands.Push(handover.IsSteered ? new v3d(MathF.Sin(Scene.time), MathF.Cos(Scene.time), 0) : v3d.zero);
            // The figure's height is set to 0 before measuring, so only the distance along the
            // ground counts.
            gaps.AddRange(Scene.GetPlayers().Select(player => Vector3.Distance(
                PlayerVisualStore.GetPlayersTransform(player.Pointer).Position with { Y = 0 },
                player.GetPositionAbs(Scene.time).ToScreen())));
            ballGaps.Add(Vector3.Distance(Scene.ball.Position, Scene.ballPos.ToScreen()));
            // He waits in the tunnel, and a figure without a run stands on the centre spot.
            Assert.InRange(Vector3.Distance(PlayerVisualStore.GetPlayersTransform(shown.Match.physio.m_Pointer).Position,
                shown.Match.physio.GetPositionAbs(Scene.time).ToScreen()), 0, 0.1f);
        };
        shown.Until(() => Scene.matchOutroStarted || Scene.time > 100);
        gaps.Sort();
        ballGaps.Sort();
        output.WriteLine($"{rollbacks} rollbacks; figures {Spread(gaps)}; ball {Spread(ballGaps)}");

        // A kick or a tackle draws its man away from his run for a moment.
        Assert.True(rollbacks > 10);
        // The lists are sorted by now, so an index is a percentile: of 1,000 gaps, number 900 must
        // be within 0.05 m, while the largest may reach 8 m.
        Assert.InRange(gaps[gaps.Count * 9 / 10], 0, 0.05f);
        Assert.InRange(gaps[^1], 0, 8);
        Assert.InRange(ballGaps[ballGaps.Count * 9 / 10], 0, 1);
        Assert.Empty(shown.Errors);

        static string Spread(List<float> all) =>
            $"median {all[all.Count / 2]:F3}, 90 % {all[all.Count * 9 / 10]:F3}, 99 % {all[all.Count * 99 / 100]:F3}, most {all[^1]:F3} m";
    }

    [Theory]
    [InlineData(11)]
    [InlineData(12)]
    public void No_ball_flies_through_a_body(int seed)
    {
        shown.Load(seed, framesASecond: 60, prepare: () => Hub.ShouldStripCutscenes = () => true);
        // The watch enters what it finds in the table frame by frame, so the table is complete
        // only when Until returns.
        var table = new Desktop.MovementTable();
        var watch = new Desktop.MatchWatch(table, seed);
        shown.Watch = watch.Watch;
        shown.Until(() => Scene.matchOutroStarted);
        // Compared as one pair, so a failure shows both counts at once.
        Assert.Equal((0, 0), (table.BallInBody.Count, table.Beaten.Count));
    }

    [Fact]
    public void A_dead_ball_is_hurried_behind_a_wipe_but_no_play_is_left_out_on_a_slow_machine()
    {
        shown.Load(11, framesASecond: 10, prepare: () => Hub.ShouldStripCutscenes = () => true);
        int hurried = 0;
        shown.Watch = () =>
        {
            // A time scale of 50 marks a hurried frame. In such a frame the engine's state must be
            // 100 or higher, which this test takes for a dead ball.
            if (Scene.timeScaleVal != 50)
                return;
            hurried++;
            Assert.True(shown.Match.engineStateVal >= 100, $"play was hurried at {Scene.time}");
        };
        shown.Until(() => Scene.matchOutroStarted);
        // Without this the test would pass on a match in which nothing was hurried and the
        // assertion above never ran.
        Assert.True(hurried > 3);
    }

    [Fact]
    public void Nothing_comes_between_a_restarts_kick_and_the_next_touch()
    {
        // Has to agree with the default of 30 frames a second in Load, which is used below; the
        // check for leaps compares each step of match time with it.
        const float FrameSeconds = 1f / 30;
        int seed = PlayedMatch.With(static match => match.RestartsCutOut >= 2).Seed;
        shown.Load(seed, prepare: () => Hub.ShouldStripCutscenes = () => true);
        cState? kick = null;
        int kicks = 0;
        float last = 0;
        bool wasInWipe = false;
        Vector3 eye = default;
        shown.Watch = () =>
        {
            cState state = shown.Match.currentState!;
            Vector3 eyeBefore = eye;
            eye = Camera.Main!.Object.Position;
            // The frame in which a taken restart is first seen only stores its state, so a cut
            // that leads up to the kick is allowed. From the next frame on, as long as that state
            // lasts and no replay runs, wipe, time and camera are checked.
            if (state == kick && !Scene.IsInReplay)
            {
                // Only a wipe that starts now fails; one still running from the frame before may
                // finish over the kick.
                Assert.False(Scene.InWipeTransition && !wasInWipe, $"a wipe covers the restart at {state.time}");
                // At 30 frames a second, match time has to move on by 0.0333 s, give or take
                // 0.001.
                Assert.True(MathF.Abs(Scene.time - last - FrameSeconds) < 0.001f, $"the match leaps from {last} to {Scene.time}");
                Assert.True(Vector3.Distance(eye, eyeBefore) < 2, $"the picture cuts away from the restart at {state.time}");
            }
            else if (state.IsTakenRestart)
                (kick, kicks) = (state, kicks + 1);
            (last, wasInWipe) = (Scene.time, Scene.InWipeTransition);
        };
        shown.Until(() => Scene.matchOutroStarted);
        Assert.True(kicks >= 2);
    }

    [Fact]
    public void The_tutorials_pause_holds_in_a_dead_ball_and_confirmed_tactics_end_a_real_one()
    {
        shown.Load(11, prepare: () => Hub.ShouldStripCutscenes = () => true);
        // Waits for a hurried dead ball, so the pause is tried while time runs at its fastest.
        shown.Until(() => Scene.matchStarted && Scene.timeScaleVal == 50);
        Scene.PauseResumeMatch(true);
        float stopped = Scene.time;
        shown.Wait(1);
        Assert.Equal(stopped, Scene.time);
        Scene.PauseResumeMatch(false);

        shown.Until(() => shown.Match.engineStateVal == engineStates.PLAYER_IN_CONTROL && !Scene.IsInReplay);
        Scene.StartRoutine(Scene.PauseGame());
        // Called before the loop has stepped again, so the pause is still in its delay. The match
        // is expected to be paused half a second later all the same.
        Scene.UnPauseGame();
        shown.Wait(0.5f);
        Assert.True(Scene.matchPaused, "a pause in its delay can't be taken back");
        Scene.ConfirmTacticChanges();
        shown.Wait(0.7f);
        Assert.False(Scene.matchPaused);
    }

    [Fact]
    public void A_question_holds_the_line_up_too()
    {
        shown.Load(11);
        shown.Until(() => CutScenesController.instance?.IsCutscenePlaying == true);
        shown.Wait(1);
        Scene.PauseResumeMatch(true);
        // Gives the pause a few frames to take hold before the camera's place is noted.
        shown.Wait(0.1f);
        Vector3 eye = Camera.Main!.Object.Position;
        shown.Wait(1);
        Assert.Equal(eye, Camera.Main.Object.Position);
        Assert.False(Application.KeepsScreenAwake);
        Scene.PauseResumeMatch(false);
        shown.Wait(1);
        // The camera moves again once the pause ends, which shows that it stood still because of
        // the pause and not because the scene had a still picture.
        Assert.NotEqual(eye, Camera.Main.Object.Position);
        Assert.True(Application.KeepsScreenAwake);
    }

    [Fact]
    public void A_pass_is_listed_and_played_and_all_but_the_man_on_the_ball_turn_after_it()
    {
        shown.Load(11, prepare: () => Hub.ShouldStripCutscenes = () => true);
        ActionEvent? pass = null;
        // The condition also stores what it finds: it looks one second ahead on the timeline, so
        // the pass is known before it starts and the next wait can stop at its first frame.
        shown.Until(() => Scene.time > 10 && (pass = MatchEngineBridge.Instance!.ActionEventTimeline
            .GetEventsWithinTimeRange(Scene.time, Scene.time + 1).OfType<PassActionEvent>().FirstOrDefault()) != null);
        shown.Until(() => Scene.time >= pass!.StartTime);
        cPlayer passer = Scene.GetPlayers().Single(player => SubjectManager.GetAESubject(player.Pointer) == pass!.Subject);
        string side = passer.team.homeAway == TeamID.HOME ? "Home" : "Away";
        // The invariant culture keeps the decimal point whatever the machine's language. A pass by
        // number 7 of the home side at 12.5 s reads "P: [Home7] T: [12.500] E: [Pass]".
        string line = FormattableString.Invariant($"P: [{side}{passer.playerNum}] T: [{pass!.StartTime:F3}] E: [Pass]");
        List<(string Text, bool HasStarted)> drawn = [];
        Scene.EditorBridge.DrawVisEngineStates!(0, Scene.time, Scene.ball, (_, text, started) => drawn.Add((text, started)));
        AnimatorStateInfo kick = PlayerVisualStore.GetCurrentAnimatorStateInfo(passer.Pointer, AnimatorStateInfo.BaseLayer);

        Assert.Contains(line + "\n", Scene.GetEventSummary!());
        Assert.Contains(drawn, row => row.Text.StartsWith(line + " ") && row.HasStarted);
        // The passer's base layer must be well inside an animation, neither just begun nor nearly
        // over.
        Assert.InRange(kick.NormalizedTime, 0.05f, 0.95f);

        // Waits until another man has the ball; between two men the current player may be null,
        // which the pattern rules out.
        shown.Until(() => Scene.GetCurrentPlayerOnBall() is { } next && next != passer);
        // The players without RIK have to be exactly one, the man on the ball.
        Assert.Equal(
            [Scene.GetCurrentPlayerOnBall()!], Scene.GetPlayers().Where(man => !Scene.RIKController.IsPlayerUsingRIK(man.Id)));

        PlayerVisualStore officials = PlayerVisualStore.Instance;
        foreach (PlayerVisuals official in (PlayerVisuals[])[officials.refVisual, officials.linesman1Visual])
        {
            // Waits until the neck points 30 to 60 degrees away from the ball. The head must then
            // be within 20, which it can only reach by turning further than the neck.
            shown.Until(() => DegreesToBall(official.playerBones.Neck_A) is > 30 and < 60);
            Assert.InRange(DegreesToBall(official.playerBones.Head), 0, 20);
        }
    }

    private float DegreesToBall(SceneObject from)
    {
        // Both directions are laid flat, so the angle is one of turning and leaves out looking up
        // or down.
        Vector3 way = (Scene.ball.Position - from.Position) with { Y = 0 }, ahead = from.Forward with { Y = 0 };
        // Rounding can lift the product of two unit vectors just above 1, where Acos gives NaN;
        // Min prevents that. A product of 0.5 gives 60 degrees.
        return float.RadiansToDegrees(MathF.Acos(MathF.Min(Vector3.Dot(Vector3.Normalize(way), Vector3.Normalize(ahead)), 1)));
    }

    [Fact]
    public void Memory_is_given_back_once_the_scene_stands_and_before_it_is_seen()
    {
        List<bool> covered = [];
        // Set before Load so that no call is missed. Each call notes whether the loading screen is
        // still up, and the single true expected below means one call, made behind it.
        Application.GiveBackMemory = () => covered.Add(MatchLoadingController.Instance!.Object.IsActive);
        shown.Load(11);
        shown.Until(() => !MatchLoadingController.Instance!.Object.IsActive);

        Assert.Equal([true], covered);
    }

    [Fact]
    public void A_match_that_is_left_in_a_pause_leaves_nothing_behind()
    {
        WeakReference match = PlayIntoAPause();
        Scenes.Unload(Scenes.Active!);
        GameLoop.Step(0.02f);
        GameLoop.Step(0.02f);
        Showing.PaintChanges();
        // Collects only after the scene is unloaded, two frames have run and the picture is
        // repainted, so that what these steps let go of can be collected too.
        GC.Collect();

        Assert.Equal((1, false), (Clock.Scale, Application.KeepsScreenAwake));
        Assert.False(new MatchDayLoaderBase().HasSeController());
        Assert.False(match.IsAlive, "something still holds the match");
        Assert.Empty(shown.Errors);
    }

    public void Dispose()
    {
        // Both are static and would otherwise reach into the next test.
        Application.GiveBackMemory = null;
        MatchFeaturePlaceholder.UseHalfTime = false;
        shown.Dispose();
    }

    /// <summary>By itself, or the test's own stack would hold the match.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference PlayIntoAPause()
    {
        shown.Load(11, prepare: () => Hub.ShouldStripCutscenes = () => true);
        shown.Until(() => Scene.matchStarted);
        Scene.StartRoutine(Scene.PauseGame());
        shown.Wait(0.5f);
        return new WeakReference(shown.Match);
    }

    private void PauseAndResume()
    {
        Scene.StartRoutine(Scene.PauseGame());
        shown.Until(() => Scene.matchPaused);
        // A few frames more let the picture settle before time and ball are noted for the
        // comparison.
        shown.Wait(0.1f);
        (float time, Vector3 ball) = (Scene.time, Scene.ballVisual.Position);
        shown.Wait(1);
        Assert.Equal((time, ball), (Scene.time, Scene.ballVisual.Position));
        Scene.UnPauseGame();
        shown.Wait(0.1f);
        // After 0.1 s of real time the match may have moved on by 0.01 to 0.15 s. Had it caught up
        // on the second spent in the pause, it would be far above that.
        Assert.InRange(Scene.time - time, 0.01f, 0.15f);
    }

    /// <summary>
    /// Returns after the match is played out, so Hash is final when the caller reads it.
    /// </summary>
    private static HeadlessMatch Headless(int seed, float minutes)
    {
        var game = new HeadlessMatch(FixtureMaker.Make(seed), minutes);
        game.Play();
        return game;
    }
}
