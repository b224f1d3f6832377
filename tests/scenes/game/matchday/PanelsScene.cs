using ME;
using ME.Data;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>The caption of a goal, the options of the pause, and a shoot-out to its last kick.</summary>
public sealed class PanelsScene : TestScene
{
    private const float Minutes = 20;

    public PanelsScene()
    {
        Step("choose all names and the fitness", static driver =>
        {
            driver.ReachKickOff();
            driver.Expect(Scene.showPlayerNames == 0, "the last match's choice holds");
            driver.Press(Key.P);
            driver.Wait(0.6);
            driver.Press("menu-ratings");
            driver.Expect(driver.Sees("Rating"), "everybody has his rating");
            driver.Press("stats");
            driver.Expect(driver.Sees("AllPlayers"), "the statistics open");
            driver.Press("menu-controls");
            driver.Press("ShowAllPlayersToggle");
            driver.Press("ShowFitnessToggle");
            driver.Wait(0.3);
            driver.Expect(Scene is { showPlayerNames: 2, showPlayerFitness: 1 }, "both show at once");
            driver.Expect(Settings.GetInt("ShowPlayerNames") == 2 && Settings.GetInt("ShowPlayerFitness") == 1, "and are kept");
        });
        Step("read the scorer's name", static driver =>
        {
            driver.Press("ShowPlayersToggle");
            driver.Press("HideFitnessToggle");
            driver.Expect(Scene.showPlayerFitness == 0 && Settings.GetInt("ShowPlayerFitness") == 0, "the fitness is off again");
            driver.Press("Resume");
            Scene.debugGameSpeed = 10;
            driver.SkipUntil("a goal", static () => Match.engineStateVal == engineStates.GOAL);
            Scene.debugGameSpeed = 1;
            driver.Wait(4);
            driver.Expect(Caption.Opacity == 1 && CutScenesController.instance!.IsCutscenePlaying,
                "it stands over the celebration");
            driver.Expect(Caption.FindAnywhere("PlayerName") is Text name
                && name.Value == MatchEventManager.Instance.IndexToPlayerName(Scene.ScoringTeam, Scene.ScoringPlayerId),
                "it is his");
            driver.Expect(!driver.Sees("GoalInfo"), "nothing repeats it, as he has no card");
            driver.Expect(driver.Read("OtherDetails") == Translation.GetText("highlight-firstseasongoal"), "it was his first");

            MatchdayData hub = MatchdayData.instance;
            hub.userUID = "a club";
            foreach (bool isOwn in (bool[])[true, false])
            {
                hub.SetIsHomeTeam(Scene.ScoringTeam == TeamID.HOME == isOwn);
                HighlightInfoDisplay.Instance!.SetHighlightData(MatchEventType.Goal, Scene.ScoringPlayerId, Scene.ScoringTeam);
                driver.Expect(driver.Sees("OtherDetails") == isOwn, "only of the own men the earlier goals are known");
            }
            hub.userUID = "";
        });
        Step("see no caption in the replay", static driver =>
        {
            driver.SkipUntil("the replay", static () => Scene.IsInReplay);
            driver.Wait(1);
            for (; Scene.currentReplayPhase == SeController.eMatchReplayPhase.PART_1; driver.Wait(0.2))
                driver.Expect(Caption.Opacity == 0, "it stays away");
        });
        Step("see an own goal told as one", static driver =>
        {
            Scene.debugGameSpeed = 10;
            cState? goal = null;
            driver.SkipUntil("another goal is on its way", () => (goal = Match.stateHistory.Find(static state =>
                state.engineStateVal == engineStates.GOAL && state.time > Scene.time)) != null);
            TeamID conceding = cSoccerEngine.otherTeam(goal!.engineStateInfo.Get<cPlayerID[]>("players")![0].team);
            goal.engineStateInfo.Set("players", new[] { new cPlayerID(5, conceding), new cPlayerID(0, TeamID.UNDEFINED) });
            driver.SkipUntil("it", () => Match.engineStateVal == engineStates.GOAL && Scene.time >= goal.time);
            Scene.debugGameSpeed = 1;
            driver.Wait(1);
            foreach (SceneObject told in (SceneObject[])[Caption.FindAnywhere("OtherDetails")!, Scenes.Find("GoalInfo")!])
                driver.Expect(((Text)told).Value == Translation.GetText("highlight-owngoal"), $"{told.Name} says so");
        });
        Step("pause while a dead ball is passed over", static driver =>
        {
            // As a match of the club counts.
            MatchdayData.instance.isMultiplayerMatch = true;
            driver.SkipUntil("one", static () => Match.currentEvent == cMatch.MatchEvent.FAST_FORWARD);
            driver.Press(Key.P);
            driver.Wait(0.6);
            driver.Press("Resume");
            driver.Wait(0.3);
            driver.Expect(!Scene.matchPaused && !driver.Sees("Resume"), "the match goes on");
        });
        Step("follow a shoot-out", static driver =>
        {
            driver.SkipUntil("open play", static () => !Scene.ShouldControlsBeHidden());
            (Scene.debugTriggerShootout, Scene.debugGameSpeed) = (true, 10);
            driver.SkipUntil("the engine's shoot-out", static () => Match.shootoutComing);
            driver.Expect(!driver.Sees("PenaltyPanel"), "the panel waits for the picture");
            driver.SkipUntil("five kicks", static () => Marks.Count(static mark => mark.Children.Count > 0) == 5);
            Scene.debugGameSpeed = 1;
            Scene.ShowStatsOverlay();
            driver.Expect(!driver.Sees("PenaltyPanel"), "the overview covers it");
            Scene.HideStatsOverlay();
            driver.Wait(0.3);
            driver.Expect(driver.Sees("PenaltyPanel"), "and gives it back");
        });
        Step("see it to its last kick", static driver =>
        {
            Scene.debugGameSpeed = 10;
            driver.SkipUntil("the panel's end", static () => !PenaltyParent.Instance!.Object.ActiveSelf);
            driver.Expect(Match.engineStateVal is engineStates.SHOOTOUT_CELEBRATE or engineStates.MATCH_END,
                "not before the end is seen");
            driver.Expect(Marks.Count(static mark => mark.Children.Count > 0 && mark.Fill.From.G > mark.Fill.From.R)
                == Match.shootoutGoals.Sum(), "every goal has its green mark");
            cMatchStats stats = Match.matchStats;
            (int home, int away) = (stats.teams[TeamID.HOME].shootout, stats.teams[TeamID.AWAY].shootout);
            driver.Expect(driver.Sees(InBrackets(home, away)) || driver.Sees(InBrackets(away, home)),
                "the penalties stand beside the score");

            static string InBrackets(int first, int second) => $"( {Writing.SpacedScore(first, second)} )";
        });
    }

    private static SeController Scene => SeController.instance;
    private static cMatch Match => Scene.match;
    private static Widget Caption => (Widget)HighlightInfoDisplay.Instance!.Object;

    private static IEnumerable<Panel> Marks => ((string[])["Home", "Away"])
        .SelectMany(static side => PenaltyParent.Instance!.Object.FindAnywhere(side)!.Find("Marks")!.Children.OfType<Panel>());

    public override void Build(Scene scene)
    {
        GameStart.RegisterContent();
        Settings.Set("ShowPlayerNames", 0);
        MatchSceneBuilder.BuildFriendly(scene, PlayedMatch.SeedWithGoals(2, Minutes), Minutes);
    }
}
