using Platform;
using Zavo;
using static Zavo.ZavoController;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>Day, sale and season turn while something is about to be bought, and nothing but what was shown is taken.</summary>
public sealed class TurnScene : ClubScene
{
    private const long Cash = 100_000, Credits = 1_000;

    private static readonly DateTime midnight = new(2026, 4, 7, 0, 0, 0, DateTimeKind.Utc);
    private static readonly DateTime seasonEnd = new(2026, 4, 27, 6, 0, 0, DateTimeKind.Utc);

    private ShopLoader? shop;

    public TurnScene()
    {
        Step("ask for a pack that is on sale", static driver =>
        {
            ComeBack(driver, static account => (account.Cash, account.Credits) = (Cash, Credits));
            WaitFor(driver, () => driver.Sees("ShopSaleModal"));
            GoBack(driver);
            AskForPack(driver);
            driver.Expect(driver.Sees(Writing.Whole(9_600)), "it costs a fifth less");
        });
        Step("pay when the sale has ended; the game goes home first", driver =>
        {
            PassUnnoticed(midnight);
            shop = Instance.ShopLoader;
            driver.Press("ConfirmButton");
            WaitForNews(driver);
            driver.Expect((Zavoaccount.ZavoCash, Stored().Cash) == (Cash, Cash), "nothing was taken");
            WaitForToast(driver, FinishedRequest.OutdatedKey);
        });
        Step("now it costs what it says", static driver =>
        {
            AskForPack(driver);
            driver.Expect(driver.Sees(Writing.Whole(12_000)), "the price is the usual one");
            driver.Press("ConfirmButton");
            SkipToSummary(driver);
            driver.Expect((Zavoaccount.ZavoCash, Stored().Cash) == (Cash - 12_000, Cash - 12_000), "and that was taken");
            driver.Press("CollectButton");
            WaitFor(driver, () => driver.Sees("Tiles"));
        });
        Step("midnight passes while a pack is opened at home", driver =>
        {
            ComeBack(driver, static account => account.Packs["Gold#Division#3"] = 1);
            driver.Press("PlayMatchBtn");
            WaitForFrame(driver, () => driver.Sees("Clues"));
            shop = Instance.ShopLoader;
            PassUnnoticed(midnight.AddDays(1));
            LetTheGameKnow(driver);
            SkipToSummary(driver);
            driver.Expect(Instance.ShopLoader == shop, "it waits until the cards were seen");
            driver.Press("CollectButton");
            WaitForNews(driver);
        });
        Step("objectives of yesterday close by themselves", driver =>
        {
            ComeBack(driver, static account => (account.Cash, account.Credits) = (Cash, Credits));
            Instance.Events.Emit(new ObjectivesModalOpts());
            driver.Wait(0.6);
            shop = Instance.ShopLoader;
            PassUnnoticed(midnight.AddDays(2));
            LetTheGameKnow(driver);
            WaitForNews(driver);
        });
        Step("come home from a match while the server is away", driver =>
        {
            BeginMatch(driver);
            StopServer();
            GoBack(driver);
            driver.Press("LeaveMatch");
            WaitForLanding(driver);
            shop = Instance.ShopLoader;
            // As if another's host had booked the match.
            ChangeStored(static account => (account.Cash, account.Division.PlayedGames) = (Cash + 500, 1));
            StartServer();
            WaitForNews(driver);
            driver.Expect(Zavoaccount is { ZavoCash: Cash + 500, Division.PlayedGames: 1 }, "what was missed has come");
        });
        Step("ask for a level of the season pass, and confirm in the next season", driver =>
        {
            ComeBack(driver, static account => (account.Credits, account.SeasonPass) =
                (Credits, new() { Level = 4, XP = StaticData.BattlePassData![4].XPAccumlated }));
            Press(driver, "SeasonPass", "RankUpButton");
            PassUnnoticed(seasonEnd);
            shop = Instance.ShopLoader;
            driver.Press("ConfirmButton");
            WaitFor(driver, () => Instance.ShopLoader != shop);
            WaitFor(driver, static () => Instance.MainSceneLaunchFlow is { CurrentFlowCheckpoint: not null });
            driver.Expect(Stored() is { Credits: >= Credits, SeasonPass.XP: 0 }, "no gems went into the new season");
        });
    }

    /// <summary>All packs cost a fifth less on the scene's first day.</summary>
    protected override Server.Announcements Announced => Server.Announcements.None with
    {
        Sales = [new Server.Announcements.Sale("sale-spring", "sale-packs", midnight.AddDays(-1), midnight, PercentOff: 20)],
    };

    private static void AskForPack(Driver driver)
    {
        UIController.Instance.ChangeScreen(Screen.Pack);
        driver.Wait(1);
        driver.Press(Translation.GetServerText("zavo-silver-pack-name"));
        driver.Wait(0.6);
    }

    private static void PassUnnoticed(DateTime until) => LetTimePass(until.AddSeconds(1) - ServerTime.UtcDateTime);

    private void WaitForNews(Driver driver)
    {
        WaitForFrame(driver, () => Instance.ShopLoader != shop);
        WaitForLanding(driver);
    }
}
