/*
 * Checks what is seen and read during a match, from the countdown and score board to cameras and
 * results. The theories call one function or small object with made-up values and need no match.
 * The facts load a match into shown, move it on with Until and Wait, and compare the interface
 * with the state of the engine. Those that need goals load through LoadWithGoals. Stored settings
 * are written before the load, and Dispose puts the shown match away after each test.
 */
using System.Numerics;
using ME;
using ME.Data;
using Platform;
using VisualEngine;
using Zavo;

/// <summary>The interface over the pitch.</summary>
public sealed class HudTests : IDisposable
{
    private readonly ShownMatch shown = new();

    /// <summary>
    /// Part seconds are dropped, but the warning goes by the exact time: 30.5 reads 0:30 and stays
    /// plain, while 30 reads the same and is coloured.
    /// </summary>
    [Theory]
    [InlineData(180, "3:00")]
    [InlineData(30.5f, "0:30")]
    [InlineData(30, "<color=#E5EB32FF>0:30</color>")]
    [InlineData(9.5f, "<color=#FF0000FF>0:09</color>")]
    public void The_countdown_warns_towards_the_end(float left, string text) =>
        Assert.Equal(text, MatchDayLoaderZavo.CountdownText(left));

    /// <summary>
    /// The safe area leaves 40 free on the left and 60 on the right, so the margin is 60. It starts
    /// between 1974 and 1975, a width of about 1.83 times the height.
    /// </summary>
    [Theory]
    [InlineData(1974, 0)]
    [InlineData(1975, 60)]
    public void Only_a_wide_screen_keeps_clear_of_its_wider_unsafe_strip(float width, float margin) =>
        Assert.Equal(margin, MatchdayUIZavo.SideMargin(new Vector2(width, 1080), new Rect(40, 0, width - 100, 1080)));

    /// <summary>
    /// Only the red channel is compared, 0 for dark ink and 1 for light. A white club whose second
    /// colour is also white must still get dark ink.
    /// </summary>
    [Theory]
    [InlineData("FFFFFF", "FFFFFF", 0)]
    [InlineData("FFFFFF", "000000", 0)]
    [InlineData("8A1420", "FFFFFF", 1)]
    [InlineData("101820", "FFFFFF", 1)]
    public void A_clubs_name_can_be_read_on_its_colour(string primary, string secondary, float ink) =>
        Assert.Equal(ink, VornOverviewDataScreen.InkFor(Colour.Hex("#" + primary), Colour.Hex("#" + secondary)).R);

    /// <summary>The first spell never counts, nor any before the last five minutes.</summary>
    [Theory]
    [InlineData(new float[] { 1, 1, 1, 1, 1 }, 0.5f)]
    [InlineData(new float[] { 99, 5, -1, -1, -1, 0 }, 0.62f)]
    [InlineData(new float[] { 1, 9, 9, 9, -300, 100 }, 0.25f)]
    [InlineData(new float[] { 1, 0, 0, 0, 0, 0 }, 0.5f)]
    [InlineData(new float[] { 1, 9, 9, 9, 9, 9 }, 1)]
    public void Domination_is_drawn_at_every_sixth_spell(float[] homeSeconds, float fill)
    {
        // Five spells leave the bar at a half. In the second case 99 is dropped and 5 of 8 seconds
        // are left, 0.625, which the bar holds as 0.62. In the third, the spell that reaches past
        // five minutes counts whole and those before it not at all: 100 of 400 is 0.25. Spells of
        // no length give a half, not a division by zero.
        var bar = new DominationBar();
        foreach (float seconds in homeSeconds)
            bar.updateDominationBar(new cDomination(seconds < 0 ? TeamID.AWAY : TeamID.HOME, MathF.Abs(seconds)));
        Assert.Equal(fill, bar.HomeFill, 0.001f);
    }

    /// <summary>
    /// Tracks 0 and 1 play in all three cases. Division 1 adds track 2, division 3 adds track 4,
    /// and division 0 adds none.
    /// </summary>
    [Theory]
    [InlineData(0, "--xxx")]
    [InlineData(1, "---xx")]
    [InlineData(3, "--xx-")]
    public void One_cup_is_lifted(int division, string muted)
    {
        SequenceTrack[] tracks = [.. Enumerable.Range(0, 5).Select(static _ => new TrackGroup(""))];
        ChampionshipCutscene.ChooseTrophy(tracks, division);
        Assert.Equal(muted, string.Concat(tracks.Select(static track => track.Muted ? 'x' : '-')));
    }

    [Fact]
    public void The_score_changes_when_the_goal_is_seen_and_the_results_figures_add_up()
    {
        LoadWithGoals();
        MatchDayUIScoreBoard board = MatchdayUIBase.matchOverlayObject!.ScoreBoard;
        (int counted, float now) = (0, 0);
        shown.Watch = () =>
        {
            // The replay winds the time back in the goal's own frame.
            (float before, now) = (now, shown.Scene.time);
            if (counted == board.lastHomeScore + board.lastAwayScore)
                return;
            counted++;
            // The goal must lie between the time of the last look and 0.2 seconds after it, four
            // frames at 20 a second. A score that changes too early or too late finds no such
            // state.
            Assert.Contains(shown.Match.stateHistory,
                state => state.engineStateVal == engineStates.GOAL && state.time - before is >= 0 and < 0.2f);
        };
        shown.Until(static () => Scenes.FindFirst<MatchStatsUI>() != null);

        Assert.Equal((shown.Match.homeScore, shown.Match.awayScore), (board.lastHomeScore, board.lastAwayScore));
        (string left, string right) = board.IsHomeOnTheLeft ? ("Home", "Away") : ("Away", "Home");
        // HomeScore names the left place, whichever team stands there. With the home team on the
        // right, its score is read from AwayScore.
        Assert.Equal(($"{board.lastHomeScore}", $"{board.lastAwayScore}"), (Written(left), Written(right)));
        SceneObject result = Scenes.FindFirst<MatchStatsUI>()!.Object;
        MatchdayUIController_StatBarShots live = Scenes.FindFirst<MatchdayUIController_StatBarShots>()!;
        foreach ((string side, TeamID team, int goals) in new[]
        {
            ("Home", TeamID.HOME, board.lastHomeScore), ("Away", TeamID.AWAY, board.lastAwayScore)
        })
        {
            int Figure(string row) => int.Parse(result.FindAnywhere(row)!.Find<Text>(side + "Value")!.Value);
            // A scorer's row has one child besides those for his goals, so a row of three children
            // counts as two goals.
            Assert.Equal(goals, result.FindAnywhere(side + "Scorers")!.Children.Sum(static row => row.Children.Count - 1));
            Assert.InRange(Figure("ShotsOnTarget"), goals, Figure("Shots"));
            Assert.Equal(side == "Home" ? live.TotalBar.GetHomeValue() : live.TotalBar.GetAwayValue(), $"{Figure("Shots")}");
            cTeamStats booked = shown.Match.matchStats.teams[team];
            Assert.Equal((booked.shot, booked.shotot, booked.corner),
                (Figure("Shots"), Figure("ShotsOnTarget"), Figure("Corners")));
        }
        Assert.Empty(shown.Errors);

        string Written(string place) => ((Text)board.Object.FindAnywhere(place + "Score")!).Value;
    }

    [Fact]
    public void A_stored_view_opens_the_next_match_and_an_unanswered_tactics_pause_ends_by_itself()
    {
        Settings.Set(MatchdayConstants.PREFS_MATCH_CAMERA_MODE, (int)MatchdayConstants.CameraMode.Stadium);
        shown.Load(11, framesASecond: 10, prepare: () => MatchdayData.instance.ShouldStripCutscenes = () => true);
        shown.Until(() => shown.Scene.matchStarted);
        Assert.Equal(32, (int)MatchCameraController.instance!.currentCamType);

        MatchOverlayLayout.PauseOrResume();
        OfflineMatchTacticsTimer.StartTimerCountdown();
        shown.Wait(15);
        // This starts the countdown afresh. The match is still paused 29 seconds after the first
        // start, and runs again by 18 seconds after the second.
        OfflineMatchTacticsTimer.StartTimerCountdown();
        shown.Wait(14);
        Assert.True(shown.Scene.matchPaused);
        shown.Wait(4);
        Assert.False(shown.Scene.matchPaused);
        Assert.Empty(shown.Errors);
    }

    [Fact]
    public void A_camera_that_is_chosen_shows_the_ball_at_once()
    {
        shown.Load(11, prepare: () => MatchdayData.instance.ShouldStripCutscenes = () => true);
        // The ball must be far from the middle, or a camera that has yet to turn to it might show
        // it by chance.
        shown.Until(() => shown.Match.engineStateVal == engineStates.PLAYER_IN_CONTROL && MathF.Abs(shown.Scene.ballPos.vx) > 30);
        for (int camera = 0; camera < 4; camera++)
        {
            Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)Key.C));
            Input.Feed(new InputEvent(InputKind.KeyUp, Code: (int)Key.C));
            shown.Wait(0.05f);
            Vector3 ball = Camera.Main!.ToScreen(shown.Scene.ballVisual!.Position, 16f / 9);
            Assert.True(ball is { X: > 0 and < 1, Y: > 0 and < 1 }, $"camera {camera} has it at {ball}");
        }
    }

    /// <summary>Kicks are taken up ahead of the picture, and any input may have them played anew.</summary>
    [Fact]
    public void What_waits_for_a_kick_is_called_again_when_the_kick_is_played_anew()
    {
        shown.Load(11, framesASecond: 10, prepare: () => MatchdayData.instance.ShouldStripCutscenes = () => true);
        shown.Until(() => shown.Scene.matchStarted && shown.Match.engineStateVal == engineStates.PLAYER_IN_CONTROL);
        List<float> calls = [];
        SpecialAbilityVisualEngineLink link = SpecialAbilityController.Instance!.VisualEngineLink;
        link.AddAction(new(ActionEventType.Pass, float.PositiveInfinity, (_, time) => calls.Add(time)));
        shown.Until(() => calls.Count == 1);
        shown.Match.PlayAnew();
        shown.Until(() => calls.Count == 2);

        // Once the picture has passed the kick, it is over: playing anew after that must leave the
        // count at two.
        shown.Until(() => shown.Scene.time > calls[1]);
        shown.Match.PlayAnew();
        shown.Wait(3);
        Assert.Equal(2, calls.Count);
        Assert.Empty(shown.Errors);
    }

    /// <summary>Its overview is all there is to see.</summary>
    [Fact]
    public void A_quick_match_names_its_scorers()
    {
        Settings.Set(MatchdayConstants.PREFS_HIGHLIGHT_MODE, SeController.HIGHLIGHT_NONE);
        LoadWithGoals();
        Grid list = QuickMatchEventsParent.Instance!;
        string[] Listed() =>
        [
            .. list.Children.SelectMany(static side => side.Children)
                .Select(static row => row.Children.OfType<Text>().First().Value),
        ];
        // The wait also ends with the match, so that the next line can tell names listed during
        // play from names that came only at the end.
        shown.Until(() => shown.Scene.matchFinished || Listed().Length > 0);
        Assert.False(shown.Scene.matchFinished);

        shown.Until(() => shown.Scene.matchFinished);
        shown.Wait(1);
        string[] scorers =
        [
            .. MatchEventManager.Instance.RatingChanges.Where(static change => change.myType == RatingsEventType.Goal)
                .Select(static change => MatchEventManager.Instance.GetSurname(change.team, change.player)),
        ];
        Assert.NotEmpty(scorers);
        // It is checked one way only, as the list may also hold rows for other events.
        Assert.All(scorers, name => Assert.Contains(name, Listed()));
        Assert.Empty(shown.Errors);
    }

    public void Dispose() => shown.Dispose();

    private void LoadWithGoals()
    {
        // The search for a seed and the match itself must use the same length, for a seed with two
        // goals at one length need not have them at another.
        const float Minutes = 1.5f;
        shown.Load(PlayedMatch.SeedWithGoals(2, Minutes), framesASecond: 20, Minutes,
            () => MatchdayData.instance.ShouldStripCutscenes = () => true);
    }
}
