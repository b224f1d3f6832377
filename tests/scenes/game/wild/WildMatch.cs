using ME;
using ME.Data;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>
/// A match of a new club in wild hands, from its landing page until it is there again. Nobody draws it, so it takes
/// seconds.
/// </summary>
public sealed class WildMatch : ClubScene
{
    private const float LongestMatch = 1800;

    private readonly WildPlayer player;
    private (int Home, int Away) goals;
    private WildWatch watch = null!;

    public WildMatch(int seed)
    {
        player = new WildPlayer(seed);
        Step("go to the match", driver =>
        {
            // Past the lessons that follow a first match.
            ComeBack(driver, static account => account.Club.TotalDraws = 2);
            Errors.Clear();
            GoToLineUp(driver);
            OfflineMatchLoader.instance.Minutes = 0;
            AdsController.Instance.matchesSinceLastInterstitial = 0;
            if (player.HasTactics)
                MatchDriving.SwitchTacticsOn(OfflineMatchLoader.UsualMinutes);
            driver.Press("PlayMatchBtn");
            WaitFor(driver, () => driver.Sees("TeamContainer") && !driver.Sees("Team2Searching"));
            OfflineMatchLoader.instance.fixInfo.Data.seed = seed;
            WaitForFrame(driver, static () => MatchLoadingController.IsShown);
        });
        Step("play it", Play);
    }

    public string Player => player.Name;

    public string Score => $"{goals.Home}-{goals.Away}";

    public IReadOnlyList<string> Faults => [.. watch?.Faults ?? [], .. Errors.Distinct()];

    private static SeController? Scene => SeController.instance;

    public override void Build(Scene scene)
    {
        base.Build(scene);
        // Nothing here is about a server that a busy machine holds up.
        AjaxRequest.ScenePatience = TimeSpan.FromMinutes(2);
    }

    private void Play(Driver driver)
    {
        watch = new WildWatch();
        if (!PlayToTheWhistle())
            return;
        player.LetGo();
        // A quick answer of the server clears the match away before the result is on screen.
        Compare();
        driver.SkipUntil("the result", () => driver.Sees("MatchStatsScreen"));
        SeeRewards(driver);
        driver.Wait(2);
        driver.Press("Primary");
        WaitForLanding(driver);
        CompareAccount();
    }

    private bool PlayToTheWhistle()
    {
        double end = Clock.RealTime + LongestMatch;
        bool wasLoaded = false;
        while (Scene is not { matchOutroStarted: true })
        {
            bool isLoaded = Scene is { completedFirstUpdate: true };
            // Loading waits for other threads, which these frames outrun.
            if (!isLoaded)
                Thread.Sleep(5);
            else if (!wasLoaded)
                player.Begin();
            wasLoaded = isLoaded;
            player.Act();
            float frame = player.NextFrame();
            AnswerTime.Give(frame);
            GameLoop.Step(frame);
            if (isLoaded)
                watch.Look();
            if (watch.IsStuck || Clock.RealTime > end)
            {
                watch.Note("result", "it reaches no result");
                return false;
            }
        }
        return true;
    }

    /// <summary>All that tells the result tells the same.</summary>
    private void Compare()
    {
        cMatch match = cMatch.instance;
        (goals.Home, goals.Away) = (match.matchStats.teams[TeamID.HOME].score, match.matchStats.teams[TeamID.AWAY].score);
        MatchDayUIScoreBoard board = Scenes.FindFirst<MatchDayUIScoreBoard>()!;
        Agree("the board", (board.lastHomeScore, board.lastAwayScore));
        IReadOnlyList<MatchEvent> events = MatchEventManager.Instance.AllEvents;
        Agree("the list of events", (GoalsFor(TeamID.HOME), GoalsFor(TeamID.AWAY)));
        Agree("the scorers", (Scorers(TeamID.HOME), Scorers(TeamID.AWAY)));
        (float home, float away) = Scenes.FindFirst<MatchdayUIController_StatBarShots>()!.TotalBar.Values;
        if ((home, away) != (ShotsOf(TeamID.HOME), ShotsOf(TeamID.AWAY)))
            watch.Note("bars", $"the bars tell {home}-{away} shots, the events {ShotsOf(TeamID.HOME)}-{ShotsOf(TeamID.AWAY)}");

        int GoalsFor(TeamID side) => events.Count(happened => happened is ScoreEvent goal && goal.Team == side != goal.OwnGoal);
        int ShotsOf(TeamID side) =>
            events.Count(happened => happened is ShotEvent or ScoreEvent { OwnGoal: false } && happened.Team == side);
        int Scorers(TeamID side) => match.matchStats.teams[side].scorerIDs
            .Sum(number => match.matchStats.teams[side].scorerInfo[number]!.Count);
    }

    private void CompareAccount()
    {
        Server.Account account = Stored();
        if (account.LastFixtures is [{ } fixture])
            Agree("the server", (fixture.GoalsScored, fixture.GoalsConceded));
        else
            watch.Note("account", $"the server knows {account.LastFixtures.Count} matches");
    }

    private void Agree(string who, (int Home, int Away) told)
    {
        if (told != goals)
            watch.Note(who, $"{who} tells {told.Home}-{told.Away} after a {Score}");
    }
}
