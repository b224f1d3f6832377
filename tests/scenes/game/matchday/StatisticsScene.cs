using System.Numerics;
using ME;
using ME.Data;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>The statistics, ratings and events of one match with fouls and cards, held against its result.</summary>
public sealed class StatisticsScene : TestScene
{
    private const int ForcedYellow = 4;

    private HeadlessMatch game = null!;
    private Widget stage = null!;
    private StatsOverviewController screen = null!;
    private MatchEventParent events = null!;

    public StatisticsScene()
    {
        Step("play the match", driver =>
        {
            SeController.instance.debugForceFouls[1] = ForcedYellow;
            while (!game.IsOver)
            {
                game.Step(1);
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
            driver.Expect(screen.Pitch.Crosses.Drawn.Count > 0 && Arrows == 0, "crosses have replaced the arrows");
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
        Step("see their dribbles", driver => Choose(driver, OverviewMenuOptions.Dribbles));
        Step("see where the ball was", driver => Choose(driver, OverviewMenuOptions.Ball));
        Step("and the players", driver =>
        {
            Choose(driver, OverviewMenuOptions.Players);
            driver.Expect(driver.Sees("AWAY | 1") && !driver.Sees("HOME | 1"), "only their maps lie on the pitch");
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
            int goals = Enumerable.Range(1, 11).Sum(slot =>
                int.TryParse(driver.Find<RatingsTableElement>($"HOME {slot}").goals.Value, out int his)
                    ? his
                    : 0);
            driver.Expect(goals == Home.playerStats.Sum(static player => player?.goalsScored ?? 0), "each goal is marked once");
        });
    }

    private cTeamStats Home => game.Stats.teams[TeamID.HOME];

    private int Arrows => screen.Pitch.Arrows.Drawn.Count;

    public override void Build(Scene scene)
    {
        MenuStage.ResetGame();
        GameStart.RegisterContent();
        game = new HeadlessMatch(FixtureMaker.Make(11));
        MatchdayData.matchFixture!.homeTeam.SetTeamColours("E8503A", "FFFFFF", "FFFFFF");
        MatchdayData.matchFixture.awayTeam.SetTeamColours("5AB0FF", "FFFFFF", "FFFFFF");
        SeController.instance.SetMatchProperties();
        stage = scene.Add(new Ground()).AddChild(new Widget
        {
            Content = [events = new MatchEventParent { Anchor = Anchor.MiddleAcross }, screen = new StatsOverviewController()],
        });
        Show(events);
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
