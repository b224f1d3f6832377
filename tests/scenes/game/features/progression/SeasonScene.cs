using Platform;
using Server;
using Zavo;
using static Zavo.ZavoController;
using MatchResult = Zavo.ZavoConstants.MatchResult;

namespace Desktop;

/// <summary>
/// The turning points of a season, each told when it comes, and what its end brings. The matches are only booked.
/// </summary>
public sealed class SeasonScene : ClubScene
{
    public SeasonScene()
    {
        Step("win a match that changes nothing", static driver =>
        {
            Win(driver, played: 5, points: 10);
            driver.Expect(driver.Sees("Packs") && !driver.Sees("DivisionUpdate"), "only the gains are told");
            driver.Expect(BadgeOf(driver, "Team1").Opacity > 0.9f && BadgeOf(driver, "Team2").Opacity < 0.9f,
                "the loser's badge fades");
        });
        Step("win the title with the last match", static driver =>
        {
            Leave(driver);
            Win(driver, played: 9, points: 27);
            driver.Expect(driver.Sees("TrophyImage") && !driver.Sees("DivImage") && driver.Sees("Packs"),
                "the trophy stands beside the pack");
            driver.Expect(driver.Sees("+" + Writing.Whole(7_500)), "the title's coins are counted with the match's");
        });
        Step("come back after the season's end", static driver =>
        {
            Leave(driver);
            EndSeason(driver, ZavoMetaData.MetaData.SeasonData.MinorSeasonEndDate);
            WaitFor(driver, () => driver.Sees("EndOfSeasonModal"));
            driver.Expect(driver.Sees("Unclaimed") && driver.Sees("x2"), "what was left unclaimed is named");
        });
        Step("go on with the same eleven", static driver =>
        {
            int[] before = Stored().LineUp;
            driver.Press("ContinueButton");
            SkipToSummary(driver);
            driver.Press("CollectButton");
            WaitForLanding(driver);
            WaitUntilSaved(driver);
            driver.Expect(Zavoaccount.Tactics.lineUp.SequenceEqual(before), "nobody has taken anybody's place");
        });
        Step("come back after the long season's end", static driver =>
        {
            EndSeason(driver, ZavoMetaData.MetaData.SeasonData.MajorSeasonEndDate);
            WaitFor(driver, () => driver.Sees("EndofSeasonCriteria"));
            driver.Expect(driver.Sees("FreeSeasonPass") && !driver.Sees("PremiumSeasonPass"), "the new pass is not premium yet");
        });
        Step("see what its reward holds", static driver =>
        {
            driver.Press("Primary");
            WaitFor(driver, () => driver.Sees("CurrentReward"));
        });
        Step("pick a player, and get no pack from a server that fails", static driver =>
        {
            driver.Press("OpenButton");
            WaitFor(driver, () => driver.Sees("Pick0"));
            FailAt("OpenEOSRewardPack");
            driver.Press("Pick1");
            WaitForToast(driver, "qev-something-went-wrong");
        });
        Step("begin anew, and get none once more", static driver =>
        {
            Restart(driver);
            WaitFor(driver, () => driver.Sees("EndofSeasonCriteria"));
            driver.Press("Primary");
            WaitForToast(driver, "qev-something-went-wrong");
        });
        Step("open it with the same button when all is well", static driver =>
        {
            FailAt();
            driver.Press("Primary");
            WaitForFrame(driver, () => driver.Sees("Clues"));
            driver.Wait(3);
        });
    }

    private static Widget BadgeOf(Driver driver, string team) =>
        (Widget)driver.Find("Result").FindAnywhere(team)!.FindAnywhere("Badge")!;

    private static void Win(Driver driver, int played, int points)
    {
        ComeBack(driver, account =>
        {
            (account.Division.PlayedGames, account.Division.Wins, account.Division.Losses, account.Division.TotalPoints) =
                (played, points / 3, played - points / 3, points);
            account.Club.TotalWins += played;
        });
        DevSettings.RunSimMatch(1, MatchResult.Win);
        WaitFor(driver, () => driver.Sees("XP") && !driver.Sees("Toast"));
    }

    private static void Leave(Driver driver)
    {
        ModalController.Instance.CloseAllModal();
        Instance.MainSceneLaunchFlow!.SetNewFlow(GameStatePending.ReturningUser);
        WaitForLanding(driver);
    }

    private static void EndSeason(Driver driver, DateTime end)
    {
        ComeBack(driver, static account =>
        {
            account.SeasonPass = new SeasonPassRecord { Level = 10, XP = 230_000, IsPremium = true, ClaimedFree = [1] };
            account.Season.Wins += 7;
        });
        LetTimePass(end - CustomerDataController.Instance.ServerTime + TimeSpan.FromHours(1));
        Restart(driver);
    }
}
