using ME;
using ME.Data;
using Platform;
using Zavo;
using static Zavo.ZavoController;

namespace Desktop;

/// <summary>What a week of days and a won match bring, and that the club keeps it.</summary>
public sealed class RewardsScene : ClubScene
{
    private const string MatchPack = "Bronze#Match#1";

    private long cash;

    public RewardsScene()
    {
        ClaimDays();
        WinMatch();
    }

    private static void Claim(Driver driver, int day)
    {
        driver.Press((Widget)driver.Find($"Day{day}").FindAnywhere("ClaimButton")!);
        WaitFor(driver, () => Zavoaccount.DailyLogin.ClaimedDayRewards?.Contains(day) == true);
    }

    private static void OpenCalendar(Driver driver)
    {
        driver.Press("DailyLoginReward");
        driver.Wait(0.6);
    }

    private void ClaimDays()
    {
        Step("open the daily rewards on the first day", driver =>
        {
            cash = Zavoaccount.ZavoCash;
            OpenCalendar(driver);
            Widget today = driver.Find("Day1");
            driver.Expect(((Text)today.FindAnywhere("RewardName")!).Value == Translation.GetText("zavo-cash"),
                "the reward is named");
            driver.Expect(today.FindAnywhere("RewardImage") is Image { Picture: not null }, "it has its picture");
            driver.Expect(today.FindAnywhere("Amount") is Text amount && amount.Value == Writing.Whole(1_000),
                "it has its amount");
            driver.Expect(!driver.Find("Day2").FindAnywhere("ClaimButton")!.IsActive, "tomorrow's can't be claimed");
        });
        Step("claim it", driver =>
        {
            Claim(driver, 1);
            string received = driver.Read("RewardValue");
            driver.Expect(driver.Sees(Translation.GetText("received-cash")) && received.Contains(Writing.Whole(1_000)),
                "it is handed over");
            driver.Expect(Zavoaccount.ZavoCash == cash + 1_000, "the account holds it");
        });
        Step("the day is ticked off", static driver =>
        {
            WaitFor(driver, () => driver.Sees("Day1"));
            driver.Expect(driver.Read("Day1") == Translation.GetText("zavo-claimed"), "it says so");
        });
        Step("come back on the seventh day", driver =>
        {
            GoBack(driver);
            ComeBack(driver, static account => (account.DailyLogin.LoggedInDays, account.Club.TotalWins) = (7, 1));
            driver.Expect(Zavoaccount.ZavoCash == cash + 1_000, "the first day's reward is still there");
            OpenCalendar(driver);
        });
        Step("claim the player of the last day", static driver =>
        {
            Claim(driver, 7);
            driver.Wait(1.6);
            driver.Expect(driver.Sees("CardBack") && driver.Sees("CircleTwo"), "his position is known before his card");
        });
        Step("his card turns over", static driver =>
        {
            WaitFor(driver, () => driver.Sees("CollectButton"));
            driver.Expect(Zavoaccount.HasPlayer(driver.Find("CardContainer").GetInChildren<PlayerCardBase>()!.PlayerID),
                "he is in the club");
        });
        Step("claim the pack of the third day", static driver =>
        {
            driver.Press("CollectButton");
            driver.Wait(0.5);
            Claim(driver, 3);
            WaitFor(driver, () => driver.Sees("CollectButton"));
        });
        Step("a reward of money pops up", static driver =>
        {
            driver.Press("CollectButton");
            WaitForLanding(driver);
            Instance.ServerCallController.RequestServerCall(new ClaimSeasonpassReward(1, false, false, null));
            WaitFor(driver, () => driver.Sees("PopUp"));
            driver.Expect(driver.Read("PopUp") == Writing.Whole(1_250), "it shows its amount");
        });
        Step("and is counted into the balance", static driver =>
        {
            WaitFor(driver, () => driver.Sees("CollectButton"));
            driver.Expect(
                driver.Read("CurrencyCounter") == Helpers.FormatNumberString(Zavoaccount.ZavoCash), "the count has arrived");
        });
    }

    private void WinMatch()
    {
        Step("win a match", driver =>
        {
            driver.Press("CollectButton");
            WaitForLanding(driver);
            cash = Zavoaccount.ZavoCash;
            BeginMatch(driver);
            // The scene needs a win, whatever the teams make of it.
            SeController.instance.OnFrameUpdate += static _ => cMatch.instance.matchStats.teams[TeamID.HOME].score = 9;
            PlayToTheEnd(driver);
            SeeRewards(driver);
            cash += Instance.PostMatchController!.PostMatchRewards.ResultRewards!.cashAmount;
        });
        Step("its coins are in the bar and its pack waits", driver =>
        {
            driver.Press("Primary");
            WaitForLanding(driver);
            ExpectMatchReward(driver);
        });
        Step("both are there after a restart", driver =>
        {
            ComeBack(driver);
            ExpectMatchReward(driver);
        });
        Step("open the pack", static driver =>
        {
            driver.Press("PackSlot");
            SkipToSummary(driver);
            driver.Press("CollectButton");
            WaitForLanding(driver);
            driver.Expect(!driver.Sees("PackSlot"), "no other one waits");
        });
    }

    private void ExpectMatchReward(Driver driver)
    {
        WaitFor(driver, () => driver.Read("Cash") == Helpers.FormatNumberString(cash) && driver.Sees("PackSlot"), seconds: 20);
        driver.Expect(Zavoaccount.ZavoCash == cash && Zavoaccount.Packs.GetValueOrDefault(MatchPack) == 1,
            "the account holds both");
    }
}
