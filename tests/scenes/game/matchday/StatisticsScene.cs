using System.Numerics;
using ME;
using ME.Data;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>The statistics, ratings and events of one match with fouls and cards, held against its result.</summary>
public sealed class StatisticsScene : TestScene
{
    private const int ForcedYellow = 4, LooksPerFrame = 30;

    /// <summary>The maps note each state a moment before the spectator sees it.</summary>
    private const float MapMetres = 2;

    private HeadlessMatch game = null!;
    private Widget stage = null!;
    private StatsOverviewController screen = null!;
    private MatchEventParent events = null!;
    private int lastSeen = -1;

    /// <summary>Where the ball and the man with the 6 were in each state, with the home side attacking to the left.</summary>
    private readonly List<Vector2> ballSeen = [], manSeen = [];

    public StatisticsScene()
    {
        Step("play the match", driver =>
        {
            while (!game.IsOver)
            {
                for (int i = 0; i < LooksPerFrame && !game.IsOver; i++)
                {
                    game.Step(1f / LooksPerFrame);
                    Look();
                }
                driver.Step();
            }
            driver.Step(10);
            int rows = MatchSides.Both.Sum(side => game.Stats.teams[side].scorerIDs.Count + game.Stats.teams[side].ycIDs.Count);
            driver.Expect(rows > 2 && Listed().Count == rows,
                $"the list has a row for each of {rows} scorers and booked players");
            int scorer = Home.scorerIDs[0], minute = (int)Home.scorerInfo[scorer]![0].time / 60;
            driver.Expect(Listed()[0].Label.Value.Contains($" {minute}"), $"the first scorer has his minute, {minute}");
        });
        Step("see who had the ball where", driver =>
        {
            Show(screen);
            screen.Init(false);
            driver.Step();
            MatchEvent[] own = [.. Log.Where(static happened => happened.Team == TeamID.HOME)];
            int attacking = own.Count(static happened => happened.GetCorrectPosition(happened.BallPosition).X < -15);
            driver.Expect(driver.Sees(Writing.Percent(100f * attacking / own.Length)),
                $"{attacking} of {own.Length} moments lay in the attacking third");
        });
        Step("see the passes", driver =>
        {
            Choose(driver, OverviewMenuOptions.Pass);
            driver.Expect(Arrows == Home.cpass && Total(driver) == $"({Arrows})",
                $"each of {Home.cpass} that arrived is an arrow");
        });
        Step("leave out a player and a kind", driver =>
        {
            int all = Arrows;
            driver.Press("HOME 6");
            int others = Arrows;
            driver.Press(StatsTranslationKeys.normal);
            driver.Expect(Arrows < others && others < all && Total(driver) == $"({Arrows})", "drawing and count shrink alike");
            driver.Press(StatsTranslationKeys.normal);
            driver.Press("AllPlayers");
            driver.Expect(Arrows == all, "all are back");
        });
        Step("see the tackles", driver =>
        {
            Choose(driver, OverviewMenuOptions.Tackle);
            int logged = Log.Count(static happened => happened switch
            {
                FailedTackle miss => miss.GetFailedTeam == TeamID.HOME,
                IncidentEvent foul => foul.GetTeamOfCausingPlayer == TeamID.HOME && foul.MyIncidentType != IncidentType.None,
                _ => happened is TackleEvent or InterceptedPassEvent && happened.Team == TeamID.HOME,
            });
            driver.Expect(screen.Pitch.Crosses.Drawn.Count == logged && Arrows == 0,
                $"each of {logged} duels is a cross, and not {screen.Pitch.Crosses.Drawn.Count}");
        });
        Step("see the shots", driver =>
        {
            Choose(driver, OverviewMenuOptions.Shot);
            driver.Expect(Arrows == Home.shot && screen.Pitch.Arrows.Drawn.All(static shot => shot.End.X < shot.Start.X),
                $"each of {Home.shot} flies to the left");
        });
        Step("and the visitors'", driver =>
        {
            driver.Press("AwayTeam");
            driver.Expect(Arrows == game.Stats.teams[TeamID.AWAY].shot, "they have their own");
        });
        Step("see their dribbles", driver =>
        {
            Choose(driver, OverviewMenuOptions.Dribbles);
            int logged = Log.Count(static happened => happened is DribbleEvent { Length: > 0, Team: TeamID.AWAY });
            driver.Expect(Arrows == logged, $"each of {logged} is an arrow");
        });
        Step("see where the ball was", driver =>
        {
            Choose(driver, OverviewMenuOptions.Ball);
            ExpectWarm(driver, HeatmapController.Instance.GetBallData(), ballSeen);
        });
        Step("and the players", driver =>
        {
            Choose(driver, OverviewMenuOptions.Players);
            driver.Expect(driver.Find<Image>("AWAY | 1").Picture != null && !driver.Sees("HOME | 1"),
                "only their maps lie on the pitch");
            ExpectWarm(driver, HeatmapController.Instance.GetHeatmapData(TeamID.HOME)![6], manSeen);
        });
        Step("draw single events", driver =>
        {
            Choose(driver, OverviewMenuOptions.Tackle);
            screen.Pitch.Crosses.CleanupCrosses();
            screen.Pitch.Events.DrawEvents(MatchEventManager.Instance.AllEvents.DistinctBy(static of => of.EventType), true);
            screen.Pitch.Events.DrawEvent(MatchEventManager.Instance.GetAllEventsOfType(MatchEventType.Intercept)[1], true);
            driver.Step();
            driver.Expect(screen.Pitch.Events.Children.Count == 2 && Arrows == 1, "the last one stands alone");
        });
        Step("see a player's passes and the thirds in small", driver =>
        {
            MiniStatsView passes = new(450, 640), shares = new(900, 640);
            passes.Init(Vector2.Zero, new Vector2(0.5f, 1), 6, TeamID.HOME, game.Time, MiniStatsType.Pass, drawNow: true);
            shares.Init(Vector2.Zero, Vector2.One, 6, TeamID.HOME, game.Time, MiniStatsType.Possession, drawNow: true);
            shares.RenderSegmentPossession(true, true, true, useCachedValue: false, 0);
            Show(stage.AddChild(new Row { Anchor = Anchor.Centre, Content = [passes, shares] }));
            driver.Expect(passes.Arrows.Drawn.Count > 0, "he has passed");
        });
        Step("read the ratings", driver =>
        {
            RatingsParent ratings = stage.AddChild(new RatingsParent());
            Show(ratings);
            ratings.UpdatePlayerStats();
            ratings.UpdatePlayerStats();
            driver.Step();
            foreach (cPlayer player in game.Match.teams.SelectMany(static team => team.players.Values))
            {
                var row = driver.Find<RatingsTableElement>($"{player.team.homeAway} {player.playerNum}");
                int scored = Log.Count(happened => happened is ScoreEvent { OwnGoal: false }
                    && (happened.Team, happened.PlayerOnBall) == (player.team.homeAway, player.playerNum));
                driver.Expect(row.goals.Value == (scored == 0 ? "" : $"{scored}"), $"{row.Name} has {scored} goals");
                float form = player.form.get(game.Time);
                float shown = float.Parse(row.ratingStarText.Value, Writing.Culture);
                driver.Expect(MathF.Abs(form - shown) < 0.06f, $"{row.Name} played for {form}, and not for {shown}");
            }
        });
    }

    private cTeamStats Home => game.Stats.teams[TeamID.HOME];

    private static IReadOnlyList<MatchEvent> Log => MatchEventManager.Instance.AllEvents;

    private int Arrows => screen.Pitch.Arrows.Drawn.Count;

    public override void Build(Scene scene)
    {
        MenuStage.ResetGame();
        GameStart.RegisterContent();
        int seed = PlayedMatch.With(static match => match.HasHomeScorer, prepare: BookVisitors).Seed;
        game = new HeadlessMatch(FixtureMaker.Make(seed));
        BookVisitors();
        // Of one name, and still different men.
        foreach (cPlayer visitor in game.Match.AwayTeam.playerCache.Values)
            (visitor.playerSetup.foreName, visitor.playerSetup.surName) = ("Jean", "Ferrault");
        MatchdayData.matchFixture!.homeTeam.SetTeamColours("E8503A", "FFFFFF", "FFFFFF");
        MatchdayData.matchFixture.awayTeam.SetTeamColours("5AB0FF", "FFFFFF", "FFFFFF");
        SeController.instance.SetMatchProperties();
        stage = scene.Add(new Ground()).AddChild(new Widget
        {
            Content = [events = new MatchEventParent { Anchor = Anchor.MiddleAcross }, screen = new StatsOverviewController()],
        });
        Show(events);
    }

    private static void BookVisitors() => SeController.instance.debugForceFouls[1] = ForcedYellow;

    /// <summary>The maps leave out some stoppages, and so does he.</summary>
    private void Look()
    {
        if (lastSeen == game.Match.liveMatchStateCount)
            return;
        lastSeen = game.Match.liveMatchStateCount;
        int turn = -game.Match.HomeTeam.goalDirection;
        if (BallPositionRecorder.ShouldPositionBeRecorded(game.Match.currentState!))
            ballSeen.Add(turn * PlaceOf(game.Match.ball.getPositionAbs(game.Time)));
        if (PlayerPositionRecorder.ShouldPositionBeRecorded(game.Match.engineStateVal))
            manSeen.Add(turn * PlaceOf(game.Match.HomeTeam.playerCache[6].GetPositionAbs(game.Time)));

        static Vector2 PlaceOf(v3d point) => new(point.vx, point.vy);
    }

    /// <summary>The middle of what a map shows lies where the spectator's does.</summary>
    private void ExpectWarm(Driver driver, HeatmapData map, List<Vector2> seen)
    {
        (Vector2 sum, float heat) = (default, 0);
        for (int x = 0; x < HeatmapController.GetHeatmapWidth(); x++)
        {
            for (int y = 0; y < HeatmapController.GetHeatmapHeight(); y++)
                (sum, heat) = (sum + map[x, y] * new Vector2(x, y), heat + map[x, y]);
        }
        Vector2 shown = sum / heat / 2 - new Vector2(45, 32);
        var watched = new Vector2(seen.Average(static place => place.X), seen.Average(static place => place.Y));
        driver.Expect(Vector2.Distance(shown, watched) < MapMetres, $"the map is warm round {watched:F1}, and not {shown:F1}");
    }

    private static string Total(Driver driver) => driver.Find<FilterToggle>("AllPlayers").Count.Value;

    private List<MatchEventRow> Listed() =>
    [
        .. events.Children.SelectMany(static column => column.Children).OfType<MatchEventRow>()
            .Where(static row => row.First.myType != UIMatchEventType.RedCard),
    ];

    private void Show(Widget panel)
    {
        foreach (SceneObject other in stage.Children)
            other.SetActive(other == panel);
    }

    private static void Choose(Driver driver, OverviewMenuOptions view)
    {
        driver.Find<DropDown>("View").Chosen = (int)view;
        driver.Step(12);
    }
}
