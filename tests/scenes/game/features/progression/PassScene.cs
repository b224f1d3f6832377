using Platform;
using Zavo;
using static Zavo.ZavoController;

namespace Desktop;

/// <summary>The season pass from its first levels to beyond the last, in both of its dialogs, and the reward ladder.</summary>
public sealed class PassScene : ClubScene
{
    private const string Template = $"{UIConstants.ModalResourcePath}SeasonPassModal";

    public PassScene()
    {
        ClimbPass();
        WalkTrack();
        ClimbLadder();
    }

    private static void ComeBackAt(Driver driver, int level, long beyond, bool isPremium)
    {
        long xp = StaticData.BattlePassData![level].XPAccumlated + beyond;
        ComeBack(driver, account =>
            (account.Credits, account.SeasonPass) = (1_000, new() { Level = level, XP = xp, IsPremium = isPremium }));
        Press(driver, "SeasonPass");
    }

    private static void Buy(Driver driver, string button, Func<bool> hasCome)
    {
        Press(driver, button, "ConfirmButton");
        WaitFor(driver, hasCome);
    }

    private static void Collect(Driver driver)
    {
        WaitFor(driver, () => driver.Sees("CollectButton"));
        Press(driver, "CollectButton");
    }

    private void ClimbPass()
    {
        Step("open the pass at level 4", static driver =>
        {
            ComeBackAt(driver, level: 4, beyond: 300, isPremium: false);
            driver.Expect(
                driver.Read("XPText") == $"300/{StaticData.BattlePassData![5].XPRequired}",
                "the bar counts in the level");
            driver.Expect(In(driver, "RewardContainer2", "LockedIcon").IsActive, "a premium reward is locked");
        });
        Step("a claim that fails can be made again", static driver =>
        {
            long cash = Zavoaccount.ZavoCash;
            FailAt("ClaimReward");
            driver.Press(In(driver, "RewardContainer1", "ClaimButton"));
            WaitFor(driver, () => driver.Sees("Toast") && !driver.Sees("LoadSpinnerModal"));
            FailAt();
            driver.Press(In(driver, "RewardContainer1", "ClaimButton"));
            Collect(driver);
            driver.Expect(Zavoaccount.ZavoCash == cash + 1_250 && In(driver, "RewardContainer1", "ClaimedIcon").IsActive,
                "it came once");
        });
        Step("buy the gold pass", static driver =>
        {
            Buy(driver, "BuyPremium", () => driver.Sees("SeasonPassUpgradeModal"));
            driver.Wait(3);
        });
        Step("buy a level", static driver =>
        {
            Press(driver, "ContinueButton");
            driver.Expect(In(driver, "RewardContainer2", "ClaimButton").IsActive, "the premium reward is open");
            Buy(driver, "RankUpButton", static () => Zavoaccount.battlePassData.Level == 5);
            driver.Expect(In(driver, "RewardContainer5", "RankUpButton").IsActive && Stored().Credits == 560,
                "the button moves on");
            driver.Expect(driver.Read("XPText") == $"300/{StaticData.BattlePassData![6].XPRequired}",
                "the points already earned remain");
        });
        Step("buy another, and leave before it has come", static driver =>
        {
            Press(driver, "RankUpButton");
            driver.Find<Button>("ConfirmButton").Clicked!();
            ModalController.Instance.CloseAllModal();
            WaitFor(driver, static () => Zavoaccount.battlePassData.Level == 6);
            driver.Wait(0.5);
            driver.Expect(driver.Sees(Translation.WithNumber("zavo-level", 6)), "the home page tells it");
        });
        Step("claim club value", static driver =>
        {
            ComeBackAt(driver, level: 8, beyond: 0, isPremium: true);
            long before = Zavoaccount.Club_Value;
            driver.Press(In(driver, "RewardContainer8", "ClaimButton"));
            WaitFor(driver, () => driver.Sees("CollectButton"));
            driver.Expect(
                (((Text)In(driver, "Slots", "Amount")).Value, driver.Read("RewardName"))
                    == ("900", Translation.GetText("zavo-club-value")),
                "it says what has come");
            driver.Expect(Zavoaccount.Club_Value == before + 900, "and it has");
        });
        Step("beyond the last level the bucket is full", static driver =>
        {
            ComeBackAt(driver, level: 50, beyond: 99_999, isPremium: true);
            driver.Expect(driver.Sees("ClaimBonus") && !driver.Sees("RankUpButton"), "only the bonus is offered");
        });
        Step("claim the bonus", static driver =>
        {
            driver.Press("ClaimBonus");
            Collect(driver);
            const string filled = "49999/50000";
            driver.Expect((driver.Read("BucketXP"), driver.Read("XPText")) == (filled, filled), "it fills again");
            GoBack(driver);
            driver.Expect(((Text)In(driver, "SeasonPass", "Points")).Value == filled, "the home page agrees");
        });
    }

    private void WalkTrack()
    {
        Step("the other dialog shows both tracks", static driver =>
        {
            ComeBack(driver, static account =>
            {
                (account.Credits, account.SeasonPass) =
                    (1_000, new() { Level = 8, XP = StaticData.BattlePassData![8].XPAccumlated });
                account.Packs["Silver#SeasonPass#2"] = 1;
            });
            Resources.Register<SceneObject>(Template, BattlePassModal.Create);
            Press(driver, "SeasonPass");
            Resources.Register<SceneObject>(Template, SeasonPassModal.Create);
            driver.Expect(driver.Find("Free9").Opacity == 0.5f, "what is not reached is pale");
            driver.Expect(In(driver, "Free1", "Tick").IsActive && !In(driver, "Premium2", "Tick").IsActive,
                "only the free ones have come");
        });
        Step("a level that is bought slides over, with its unopened pack", static driver =>
        {
            Buy(driver, "RankUpButton", static () => Zavoaccount.battlePassData.Level == 9);
            driver.Expect(driver.Find("Free9").Parent!.Parent!.Name == "Unlocked", "it stands with the reached ones");
            driver.Expect(In(driver, "Free9", "OpenPackButton").IsActive && !In(driver, "Free9", "Tick").IsActive,
                "it can be opened");
        });
    }

    private void ClimbLadder()
    {
        Step("open the reward ladder at its second step", static driver =>
        {
            ComeBack(driver, static account => (account.RewardLadderIndex, account.Credits) = (0, 30));
            Instance.Events.Emit(new RewardLadderPurchaseModalOpts());
            driver.Wait(0.6);
            driver.Expect(In(driver, "LadderReward0", "Purchased").IsActive && In(driver, "LadderReward2", "Lock").IsActive,
                "one is next");
        });
        Step("take the free step", static driver =>
        {
            driver.Press(In(driver, "LadderReward1", "ClaimButton"));
            WaitFor(driver, () => driver.Sees("LadderReward2") && !In(driver, "LadderReward2", "Lock").IsActive);
        });
        Step("buy the next", static driver =>
        {
            int playersOwned = Zavoaccount.Players.Count;
            Buy(driver, "LadderReward2", static () => Zavoaccount.RewardLadderIndex == 2);
            Collect(driver);
            driver.Expect(Stored() is { Credits: 0, RewardLadderIndex: 2 } && Zavoaccount.Players.Count > playersOwned,
                "it is paid and has come");
            driver.Expect(In(driver, "LadderReward2", "Purchased").IsActive, "the ladder is still there");
        });
        Step("take the last step", static driver =>
        {
            int last = StaticData.RewardLadderData!.Count - 1;
            ComeBack(driver, account => account.RewardLadderIndex = last - 1);
            Instance.Events.Emit(new RewardLadderPurchaseModalOpts());
            driver.Wait(0.6);
            driver.Press(In(driver, $"LadderReward{last}", "ClaimButton"));
            Collect(driver);
            driver.Expect(In(driver, $"LadderReward{last}", "Purchased").IsActive, "it is ticked off");
        });
    }
}
