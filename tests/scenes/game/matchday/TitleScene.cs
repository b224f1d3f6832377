using Assets.Character;
using ME;
using ME.Data;
using Platform;
using Zavo;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>The last match of a season that ends with the title, and the other ends that a season can have.</summary>
public sealed class TitleScene : ClubScene
{
    private MatchdayFixture? lastMatch;

    public TitleScene()
    {
        Step("meet the last opponent, far ahead of all", static driver =>
        {
            ComeBack(driver, static account =>
            {
                Server.DivisionRecord season = account.Division;
                (season.PlayedGames, season.Wins, season.TotalPoints, account.Club.TotalWins) = (9, 9, 27, 9);
            });
            OfflineMatchLoader.instance.Minutes = 0.1f;
            Press(driver, "PlayMatchBtn", "PlayMatchBtn");
            WaitFor(driver, () => driver.Sees("TeamContainer") && !driver.Sees("Team2Searching"));
            driver.Expect(!driver.Sees("x_Button_Cancel") && driver.Read("GameCounter").EndsWith("1/10"),
                "it is too late to cancel");
        });
        Step("see how he lines up", static driver =>
        {
            WaitFor(driver, () => driver.Sees("FormationGrid"));
            driver.Expect(driver.Find("Subs").Children.Count == 5, "his bench is full");
        });
        Step("read the figures", static driver =>
        {
            driver.ReachKickOff();
            PlayToTheEnd(driver);
            WaitFor(driver, () => driver.Sees("ContinueButton"));
        });
        Step("see the cup among the rewards", static driver =>
        {
            SeeRewards(driver);
            driver.Expect(driver.Sees("TrophyImage") && !driver.Sees("DoubleReward"), "a title can't be doubled");
        });
        Step("lift it", driver =>
        {
            driver.Press("Primary");
            WaitForFrame(driver, static () => Scenes.FindFirst<ChampionshipCutscene>() != null);
            driver.Press(Key.Escape);
            WaitFor(driver, () => driver.Sees("SkipButton"));
            driver.Expect(Camera.Main != null, "a press that came too early hasn't ended it");
            driver.Wait(2.6);
            driver.Expect(driver.Read("Over").Contains("10"), "the caption names the division that was won");
            lastMatch = Scenes.FindFirst<ChampionshipCutscene>()!.fixtureInformation;
            driver.Expect(SideOf("WinningTeam") == CharacterData.Type.HOME_PLAYER, "the user's men have it");
        });
        Step("skip to the menus", static driver =>
        {
            driver.Press("SkipButton");
            WaitFor(driver, static () => UIController.CurrentScreen == Screen.Landing);
            driver.Expect(ZavoController.Zavoaccount.Division.DivisionID == 1, "the club has gone up");
            driver.Expect(ZavoController.Zavoaccount.ZavoCash == Stored().Cash, "the game holds what the server holds");
        });
        Step("go down instead, in a match played away", driver =>
        {
            FixtureInformation.FixtureData sides = lastMatch!.CurrentFixture!.Data;
            (sides.home.uid, sides.away.uid) = (sides.away.uid, sides.home.uid);
            ResourceController.LoadPostMatchScene(
                new PostMatchCutsceneData(lastMatch, DivisionUpdate.PromotionType.Relegation));
            WaitFor(driver, () => driver.Sees("SkipButton"));
            driver.Wait(2);
            driver.Expect(SideOf("LosingTeam") == CharacterData.Type.AWAY_PLAYER, "the guests grieve");
            driver.Expect(driver.Read("Headline") == sides.away.name, "the caption names them");
        });
        Step("look back on a whole season", static driver =>
        {
            driver.Press(Key.Escape);
            WaitFor(driver, static () => Scenes.Active?.Name == SceneController.Scenes.Vexlane && SeController.instance == null);
            ModalController.Instance.CloseAllModal();
            ZavoController.Zavoaccount.endOfSeasonData = new EndOfSeasonData { packAchieved = "Gold" };
            CustomerDataController.Instance.seasonEndData = new SeasonEndData
            {
                SeasonalEndData = new()
                {
                    EndSeasonStats = { Wins = 21, Draws = 6, Losses = 9 }, EndSeasonDivisionData = { HighestDivision = 1 },
                    BattlePassLevel = 17,
                },
            };
            UIController.Instance.ChangeScreen(Screen.EndOfSeasonOverview);
            driver.Wait(1);
            driver.Expect(driver.Sees(Translation.WithNumber("zavo-division", 9)), "the highest division is named");
        });
    }

    private static CharacterData.Type SideOf(string group) => Scenes.FindFirst<PostMatchCutscene>()!.Object
        .Find("Characters/" + group)!.Children[0].Get<PlayerModelBase>()!.playerGenerationData.PlayerType;
}
