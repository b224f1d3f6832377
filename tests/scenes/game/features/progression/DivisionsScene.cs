using Platform;
using Zavo;
using static Zavo.DivisionUpdate;
using static Zavo.ZavoController;

namespace Desktop;

/// <summary>What explains the long game and changes nothing: divisions, club value, trophies and the sticker book.</summary>
public sealed class DivisionsScene : ClubScene
{
    public DivisionsScene()
    {
        Step("the pyramid has scrolled to the club's division", static driver =>
        {
            ComeBack(driver, static account =>
            {
                account.Division = new() { DivisionID = 5, Wins = 5, Draws = 2, Losses = 1, PlayedGames = 8, TotalPoints = 17 };
                account.DivisionHistory = new()
                {
                    [0] = new() { Champions = 2 }, [1] = new(), [3] = new() { Champions = 1 }, [7] = new() { Champions = 1 }
                };
                account.ClubValue = 4_000;
                GiveCards(account, Server.CardType.Gold, 100);
            });
            driver.Expect(Has(driver, "DivisionProgress", "Promotion"), "the home page marks where one goes up");
            driver.Press("DivisionButton");
            driver.Wait(0.6);
            driver.Expect(driver.Find("CurrentDivision").Parent!.Parent!.Name == "LeagueRow5", "it is marked");
            driver.Expect(!Has(driver, "LeagueRow10", "Survival") && !Has(driver, "LeagueRow1", "Promotion"),
                "the ends are closed");
        });
        Step("all about the club's own division", static driver =>
        {
            driver.Press("ViewButton");
            driver.Wait(0.4);
            driver.Expect(Has(driver, "Stats", "Reached") && driver.Find<Text>("Points").Colour == Look.Good,
                "a threshold met is reached");
        });
        Step("the club value has just reached a tier", static driver =>
        {
            Open(driver, new DraftPointInfoModalOpts());
            driver.Expect(driver.Find("CurrentLevel").Parent!.Parent!.Name == "Silver", "that tier is marked");
        });
        Step("the trophy cabinet", static driver => Open(driver, new DefaultModal(UIConstants.Modal.TrophyCabinet)));
        Step("the sticker book can't be fetched and stays empty", static driver =>
        {
            FailAt("RetrievePlayerData");
            Open(driver, new DefaultModal(UIConstants.Modal.Collection));
            WaitFor(driver, () => driver.Find("Notice").Children.Count == 0);
        });
        Step("it is filled when opened again, on the newest season", static driver =>
        {
            FailAt();
            Open(driver, new DefaultModal(UIConstants.Modal.Collection));
            List<int> page = ZavoMetaData.MetaData.AllStickerBook.MaxBy(static entry => entry.Key).Value[..10];
            WaitForFrame(driver, () => driver.Sees($"PlayerContainer{page[^1]}"));
            driver.Expect(page.TrueForAll(id => Has(driver, $"PlayerContainer{id}", "NotOwnedText") != Zavoaccount.HasPlayer(id)),
                "owned ones stick");
        });
        Step("years later its tabs begin where that season's is", static driver =>
        {
            for (int season = 1; season <= 12; season++)
                ZavoMetaData.MetaData.AllStickerBook.TryAdd(season, []);
            Open(driver, new DefaultModal(UIConstants.Modal.Collection));
            Button tab = driver.Find<Button>("Season12");
            bool isInSight = ((Widget)tab.Parent!.Parent!).AreaOnCanvas.Contains(tab.AreaOnCanvas.Centre);
            driver.Expect(tab.IsChosen && isInSight, "it is in sight");
        });

        Outcome("going down", PromotionType.Relegation, 5, 4, "RelegationDivisionType");
        Outcome("going up", PromotionType.Promotion, 5, 6, "PromotionDivsionType");
        Step("the old crest gives way to the new one", static driver =>
        {
            driver.Expect(driver.Sees("OldDivision") && !driver.Sees("NewDivision"), "only the old one is there");
            driver.Wait(2.5);
            driver.Expect(!driver.Sees("OldDivision") && driver.Sees("NewDivision"), "only the new one is there");
        });
        Outcome("staying up", PromotionType.NoChange, 5, 5, "DivisionUpdateType");
        Outcome("a title that leads to the top", PromotionType.Champions, 8, 9, "TopDivisionChampionType");
        Step("the recap with made-up figures", static driver =>
        {
            ModalController.Instance.CloseAllModal();
            ModalController.Instance.ShowModal(UIConstants.Modal.EndOfSeason, new EndOfSeasonModalOpts(useDummyData: true));
            driver.Wait(0.6);
            driver.Expect(driver.Sees("FinalDivision") && !driver.Sees("NewSeason"), "only the last season is filled");
        });
        Step("the bar of the season pass, a tip and a selector", static driver =>
        {
            ModalController.Instance.CloseAllModal();
            ShowPanels();
            driver.Wait(0.6);
            Press(driver, "LeftButton");
            driver.Expect(driver.Read("Choice") == "50", "the selector goes round");
        });
    }

    private static bool Has(Driver driver, string whole, string part) => driver.Find(whole).FindAnywhere(part)!.IsActive;

    private static void Open(Driver driver, BaseModalEvent request)
    {
        ModalController.Instance.CloseAllModal();
        Instance.Events.Emit(request);
        driver.Wait(0.6);
    }

    private static void ShowPanels()
    {
        var tip = new Text("", Look.Body) { MaxLines = 2, Grow = 1 };
        tip.Add(new ToolTipPanel());
        var selector = new ClanParamSelector { Width = 400, OnSelect = static (choice, value) => choice.Value = $"{value}" };
        selector.InitSelector([10, 25, 50]);

        UIController.Instance.MainScreenEnabled(false, false);
        UIController.Instance.GameCanvas.AddChild(new Column
        {
            Padding = Look.PageMargin, Gather = 0.5f,
            Content =
            [
                LevelBar.Create(includeOverflowXP: false, showsTime: true),
                new Row { Content = [tip, selector] },
            ],
        });
    }

    private void Outcome(string words, PromotionType outcome, int from, int to, string panel) => Step(words, driver =>
    {
        Zavoaccount.PreviousDivision = new UsersDivision { DivisionID = from, Wins = 4, Draws = 2, Losses = 3, TotalPoints = 14 };
        (Zavoaccount.Division.DivisionID, Zavoaccount.LastFixtures) = (to, [new PastFixture()]);
        Open(driver, new EndOfDivisionModalOpts(outcome));
        driver.Expect(driver.Sees(panel) && driver.Read("Draws") == "3" && driver.Read("Points").StartsWith("15 "),
            "the last draw counts");
    });
}
