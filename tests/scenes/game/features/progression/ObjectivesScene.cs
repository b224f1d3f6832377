using Platform;
using Server;
using Zavo;
using static Zavo.ZavoController;

namespace Desktop;

/// <summary>Objectives that move, are announced, and pay once.</summary>
public sealed class ObjectivesScene : ClubScene
{
    private const int SeasonPlay = 101, SeasonWin = 102, SeasonGoals = 103, SeasonCleanSheets = 104,
        SeasonExchange = 105, ClubPacks = 208;

    public ObjectivesScene()
    {
        Step("the dialog opens where there is something to claim", static driver =>
        {
            ComeBack(driver, static account =>
            {
                account.ObjectivesDaily.RemoveAll(static objective => objective.Type == ObjectiveTask.Packs);
                foreach ((int id, int progress) in (ReadOnlySpan<(int, int)>)[(SeasonPlay, 99),
                    (SeasonWin, 5), (SeasonGoals, 99), (SeasonCleanSheets, 9), (SeasonExchange, 5)])
                    account.ObjectivesSeasonal.Single(objective => objective.ID == id).Reach(progress);
            });
            Instance.Events.Emit(new ObjectivesModalOpts());
            driver.Wait(0.6);
            ExpectOrder(driver, SeasonPlay, SeasonGoals, SeasonExchange, SeasonCleanSheets, SeasonWin);
            driver.Expect(IsMarked(driver, "SeasonalTab") && !IsMarked(driver, "DailyTab"), "its tab alone is marked");
        });
        Step("claim gems; the row goes to the end", static driver =>
        {
            long credits = Zavoaccount.ZavoCredits;
            Claim(driver, row: 1);
            WaitFor(driver, () => driver.Sees("RewardValue"));
            WaitFor(driver, () => driver.Sees("Objective0"));
            driver.Expect(Zavoaccount.ZavoCredits == credits + Find(SeasonGoals).Reward!.GetRewardAmount(), "they have come");
            driver.Expect(!driver.Sees("ObjectiveToast"), "a claim is no news");
            ExpectOrder(driver, SeasonPlay, SeasonExchange, SeasonCleanSheets, SeasonWin);
        });
        Step("claim a player; his card turns over", static driver =>
        {
            Claim(driver, row: 1);
            WaitFor(driver, () => driver.Sees("PlayerRevealModal") && driver.Sees("CollectButton"));
            Press(driver, "CollectButton");
            driver.Expect(driver.Sees("ObjectivesModal"), "the dialog is still there");
        });
        Step("claim a pack; the dialog comes back after it", static driver =>
        {
            Claim(driver, row: 0);
            SkipToSummary(driver);
            Press(driver, "CollectButton");
            driver.Expect(driver.Sees("ObjectivesModal") && Stored().Packs.Values.Sum() == 0, "the pack is opened");
            driver.Expect(!IsMarked(driver, "SeasonalTab"), "nothing is left to claim");
        });
        Step("the next answer announces the one objective that the pack has moved", static driver =>
        {
            GoBack(driver);
            Instance.ServerCallController.RequestServerCall(new GetMatchReadyData(null));
            WaitFor(driver, () => driver.Sees("ObjectiveToast"));
            driver.Expect(driver.Read("ObjectiveToast") == Find(ClubPacks).GetTitle(), "it is named");
        });
        Step("a press on the toast leads to it", static driver =>
        {
            Press(driver, "ObjectiveRow");
            driver.Expect(driver.Find<Button>("AccountTab").IsChosen && !driver.Sees("ObjectiveToast"), "its tab is open");
        });
        Step("a tab without objectives, and a toast for several", static driver =>
        {
            Zavoaccount.DailyObjectives.Clear();
            Press(driver, "DailyTab");
            Zavoaccount.SeasonalObjectives.ForEach(static objective => objective.updated = true);
            UIController.Instance.ShowToast("Sold");
            Instance.Events.Emit(new UpdateObjectives());
            driver.Wait(1);
            driver.Expect(driver.Sees("Sold") && !driver.Sees("SeveralObjectives"), "a message at the same place comes first");
            WaitFor(driver, () => !driver.Sees("Sold"));
            driver.Wait(1.2);
            driver.Expect(driver.Sees("NoObjectives") && driver.Read("SeveralObjectives").Contains('6'), "both say so");
        });
        Step("the plainer dialog keeps the claimed ones on top", static driver =>
        {
            driver.Wait(4.5);
            driver.Expect(!driver.Sees("ObjectiveToast"), "the toast has gone by itself");
            GoBack(driver);
            Instance.Events.Emit(new DefaultModal(UIConstants.Modal.Challenges));
            driver.Wait(0.6);
            Press(driver, "SeasonalTab");
            ExpectOrder(driver, SeasonPlay, SeasonGoals, SeasonExchange, SeasonCleanSheets, SeasonWin);
        });
    }

    private static Challenge Find(int id) =>
        Zavoaccount.SeasonalObjectives.Concat(Zavoaccount.AccountObjectives).Single(one => one.ID == id);

    private static bool IsMarked(Driver driver, string tab) =>
        driver.Find(tab).Find("NotificationBlob")!.Find("Image")!.IsActive;

    private static void Claim(Driver driver, int row) =>
        driver.Press((Widget)driver.Find($"Objective{row}").FindAnywhere("ClaimButton")!);

    private static void ExpectOrder(Driver driver, params int[] ids)
    {
        foreach ((int row, int id) in ids.Index())
            driver.Expect(((Text)driver.Find($"Objective{row}").FindAnywhere("Title")!).Value == Find(id).GetTitle(),
                $"{id} is in row {row}");
    }
}
