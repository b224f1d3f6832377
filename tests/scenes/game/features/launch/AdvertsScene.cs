using Zavo;

namespace Desktop;

/// <summary>Sponsor breaks for a faster upgrade, a shorter drill, a stronger player and twice the coins.</summary>
public sealed class AdvertsScene : ClubScene
{
    private const long HalfHour = 1_800_000;

    private static long buildEnd;

    public AdvertsScene()
    {
        Step("look at the builders", static driver =>
        {
            buildEnd = ServerTime.AddHours(1).ToUnixTimeMilliseconds();
            ComeBack(driver, static account =>
            {
                (account.Stadium.BuildTime, account.Stadium.UpgradeTargetLevel) = (buildEnd, 3);
                account.Training.TrainingSlots[1] = new Server.TrainingSlot
                {
                    PlayerID = account.LineUp[10], DrillCompleteTime = buildEnd - HalfHour, DrillState = 1, AbilityID = 1,
                };
            });
            Press(driver, "Club");
        });
        Step("begin an advert", static driver =>
        {
            Press(driver, "AdButton");
            driver.Wait(2);
        });
        Step("stop it early", static driver =>
        {
            Press(driver, "StopAdvert");
            LetTheGameKnow(driver);
            driver.Expect(Club.Stadium.BuildTime == buildEnd && Stored().Stadium.BuildTime == buildEnd, "it gives nothing");
        });
        Step("watch one to its end", static driver =>
        {
            Press(driver, "AdButton");
            WaitFor(driver, () => Club.Stadium.BuildTime == buildEnd - HalfHour);
            driver.Expect(Stored().Stadium.BuildTime == buildEnd - HalfHour, "the server has taken half an hour off");
        });
        Step("ask for one too many", static driver =>
        {
            driver.Press("AdButton");
            WaitForToast(driver, "advert-none-left");
        });
        Step("ask to hurry a drill", static driver =>
        {
            GoBack(driver);
            Press(driver, "Training", "ReduceTimeBtn");
        });
        Step("watch an advert for it", static driver =>
        {
            Press(driver, "AdButton");
            WaitFor(driver, () => Club.Training.TrainingSlots[1].DrillCompleteTime == buildEnd - 2 * HalfHour);
        });
        Step("be offered a boost before the match, and stop its advert", static driver =>
        {
            GoBack(driver);
            Press(driver, "PlayMatchBtn", "PlayMatchBtn");
            WaitFor(driver, () => driver.Sees("Boost1"));
            Press(driver, "Boost0", "StopAdvert");
        });
        Step("watch one for the second best", static driver =>
        {
            int second = PreMatchAdModal.GetTop3RatedPlayers()[1].PlayerID;
            Press(driver, "Boost1");
            WaitFor(driver, () => driver.Sees("Boost0") && !driver.Sees("Boost1"));
            driver.Expect(Stored().Cards.Values.Single(static card => card.PreMatchBoost).PlayerID == second, "he alone has it");
        });
        Step("play the match", static driver =>
        {
            OfflineMatchLoader.instance.Minutes = 0.5f;
            driver.Press("ToMatchButton");
            driver.Expect(UIController.CurrentScreen == UIConstants.Screen.PreMatch, "the match is next");
            WaitFor(driver, () => ZavoController.Instance.IsMatchScene());
            driver.ReachKickOff();
            Zavo.Player boosted = Club.Players.Values.Single(static card => card.PreMatchBoost);
            ME.Data.PlayerData playing = ME.Data.MatchdayData.instance.GetFixtureInfoData().home.players
                .Single(player => player?.id == boosted.PlayerID);
            driver.Expect(playing.rating == boosted.PlayerData.Rating + 1
                && playing.pace.value > boosted.PlayerData.PlayerAttributes.Pace / 5f, "he plays better than his card");
            PlayToTheEnd(driver);
            SeeRewards(driver);
        });
        Step("watch one for twice its coins, and get none from a server that fails", static driver =>
        {
            FailAt("SaveUserZavo");
            Press(driver, "DoubleReward");
            WaitFor(driver, () => driver.Sees(Translation.GetText("qev-something-went-wrong")));
            FailAt();
        });
        Step("have its coins paid twice", static driver =>
        {
            long before = Club.ZavoCash;
            Press(driver, "DoubleReward");
            WaitFor(driver, () => Club.ZavoCash != before);
            long paid = ZavoController.Instance.PostMatchController!.PostMatchRewards.ResultRewards!.cashAmount;
            driver.Expect(Club.ZavoCash == before + paid && Stored().Cash == Club.ZavoCash, "they are");
            driver.Expect(!Club.Players.Values.Any(static card => card.PreMatchBoost), "the boost is used up");
        });
    }

    protected override Server.Announcements Announced =>
        Server.Announcements.None with
        {
            AdvertsPerDay = new()
            {
                ["RV_ClubUpgradeTimer"] = 1, ["RV_TrainingSlot"] = 1, ["RV_PreMatchBoost"] = 2, ["RV_PostMatchReward"] = 1,
            },
        };

    private static ZavoAccount Club => ZavoController.Zavoaccount;
}
