using Newtonsoft.Json.Linq;
using Platform;
using Zavo;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>The club is built up level by level, by waiting and by paying, and each level opens a place to train.</summary>
public sealed class FacilitiesScene : ClubScene
{
    public FacilitiesScene()
    {
        Step("go to the tactics and on to the training", driver =>
        {
            Press(driver, "Tactics", "TrainingBtn");
            driver.Expect(FreePlaces(driver) == 2, "a new club has two places");
        });
        Step("go back twice with Escape, and once more", driver =>
        {
            GoBack(driver);
            driver.Expect(UIController.CurrentScreen == Screen.Tactics, "the tactics come first");
            GoBack(driver);
            driver.Expect(UIController.CurrentScreen == Screen.Landing, "the landing page comes second");
            GoBack(driver);
            driver.Expect(driver.Sees("QuitQuestion"), "then it is asked whether that is the end");
            driver.Press("StayButton");
        });
        Step("go by the play button, and back the same way", driver =>
        {
            Press(driver, "PlayMatchBtn", "TrainingBtn");
            GoBack(driver);
            driver.Expect(UIController.CurrentScreen == Screen.Tactics, "he is back at his line-up");
            GoBack(driver);
        });
        Step("press a locked place", driver =>
        {
            Press(driver, "Training", "Locked");
            WaitFor(driver, () => Shows(2));
            driver.Expect(driver.Read("ClubLevel") == "2" && driver.Sees("UpgradeButton"), "it leads to the club");
        });
        Step("ask for a level that the club can't pay for", driver =>
        {
            Press(driver, "UpgradeButton");
            driver.Expect(driver.Sees("InsuficientFundsModal"), "it says what is missing");
        });
        Step("come back richer and ask again", driver =>
        {
            ModalController.Instance.CloseAllModal();
            ComeBack(driver, static account => account.Cash = 50_000);
            Press(driver, "Club", "UpgradeButton");
            driver.Expect(driver.Sees(Writing.Whole(15_000)), "the price is named");
            GoBack(driver);
            driver.Expect(driver.Sees("CashReward"), "better pay is promised");
            Press(driver, "UpgradeButton");
        });
        Step("begin to build", driver =>
        {
            Press(driver, "x_Button_Cash");
            WaitFor(driver, () => Shows(3, isBuilding: true));
            driver.Expect(Account.ZavoCash == 35_000 && Account.ClubLevel == 2, "it is paid for, and not there yet");
        });
        Step("come back shortly before the end", driver =>
        {
            TimeSpan left = MapController.RemainingFacilityTimeSpan();
            LetTimePass(left - TimeSpan.FromMinutes(5));
            ComeBack(driver);
            Press(driver, "Club");
            WaitFor(driver, () => Shows(3, isBuilding: true));
            driver.Expect(Account.ClubLevel == 2 && driver.Sees("TimerText"), "the work goes on");
        });
        Step("let the game's clock run ahead of the server's", driver =>
        {
            CustomerDataController.Instance.UpdateMetaData(new JObject { ["ServerTime"] = Account.Stadium.BuildTime - 2_000 });
            WaitFor(driver, () => driver.Sees(Translation.GetServerText("Stadium upgrade not finished yet")));
            driver.Expect(Account.ClubLevel == 2, "the server's word counts");
        });
        Step("wait it out", driver =>
        {
            LetTimePass(TimeSpan.FromMinutes(10));
            // The refused opening rests that long, counted in frames.
            driver.Wait(10);
            WaitFor(driver, () => Account.ClubLevel == 3);
            driver.Expect(driver.Read("ClubLevel") == "3" && driver.Sees("LevelUp"), "the new level is opened and shown");
            WaitFor(driver, () => Shows(3));
            driver.Expect(Account.ZavoCredits == 200, "waiting costs nothing");
            driver.Expect(
                !In(driver, "UpgradeRewardsPanel", "CashReward").IsActive, "the fourth level pays no more than the third");
        });
        Step("find one more place to train", driver =>
        {
            GoBack(driver);
            Press(driver, "Training");
            driver.Expect(FreePlaces(driver) == 3, "there are three");
        });
        Step("begin the next level and ask to finish it now", driver =>
        {
            GoBack(driver);
            Press(driver, "Club", "UpgradeButton", "x_Button_Cash");
            WaitFor(driver, () => driver.Sees("SpeedUpBtn"));
            Press(driver, "SpeedUpBtn");
            driver.Expect(driver.Read("ConfirmButton") == "80", "two hours cost four times twenty gems");
        });
        Step("pay", driver =>
        {
            Press(driver, "ConfirmButton");
            WaitFor(driver, () => Shows(4));
            driver.Expect(Account.ZavoCredits == 120 && Account.Training.TrainingSlots.Count == 4, "it cost what was named");
        });
        Step("look at all levels", driver =>
        {
            Press(driver, "ClubLevelInfoButton");
            Widget current = driver.Find("CurrentLevel");
            driver.Expect(current.Path.Contains("ClubLevel3"), "the fourth is marked");
            driver.Expect(driver.Find("Content").AreaOnCanvas.Contains(current.AreaOnCanvas.Centre), "the list has gone to it");
        });
        Step("look at the next one alone", driver =>
        {
            GoBack(driver);
            ModalController.Instance.ShowModal(UIConstants.Modal.ClubLevelUpgrade);
            driver.Wait(0.5);
            driver.Expect(driver.Read("ConfirmButton").Contains(Writing.Whole(40_000)), "its price is named");
        });
        Step("come home shortly before the last level is due", driver =>
        {
            GoBack(driver);
            ComeBack(driver, static account =>
            {
                account.ClubLevel = account.Stadium.Level = 9;
                (account.Stadium.UpgradeTargetLevel, account.Stadium.BuildTime) =
                    (10, ServerTime.AddMinutes(5).ToUnixTimeMilliseconds());
            });
            driver.Expect(!In(driver, "Club", "Image").IsActive, "nothing waits at the club");
        });
        Step("stay there until it is done", driver =>
        {
            LetTimePass(TimeSpan.FromMinutes(6));
            LetTheGameKnow(driver);
            driver.Wait(1.5);
            driver.Expect(In(driver, "Club", "Image").IsActive, "the page tells it");
        });
        Step("go and see", driver =>
        {
            Press(driver, "Club");
            WaitFor(driver, () => Shows(10) && ZavoController.Zavoaccount.ClubLevel == 10);
            driver.Wait(3);
            driver.Expect(!driver.Sees("UpgradeButton") && !driver.Sees("UpgradeRewardsPanel"), "there is nothing left to build");
        });
    }

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    private static bool Shows(int level, bool isBuilding = false) =>
        MapController.Instance!.VornMap is { IsActiveAndEnabled: true } map && map.mapAreas.All(area =>
            area.FacilityPrefab is { } building && building.Object.Name.EndsWith($"{level}")
            && building.constructionAssets.ActiveSelf == isBuilding && building.IsMidAnimation() == isBuilding);

    private static int FreePlaces(Driver driver) =>
        driver.Find("Slots").Children.Count(static slot => slot.Find("StartTrainingBox")!.ActiveSelf);
}
