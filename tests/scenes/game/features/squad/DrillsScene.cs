using Platform;
using Zavo;

namespace Desktop;

/// <summary>Two players learn an ability: one takes his time, for the other the club pays.</summary>
public sealed class DrillsScene : ClubScene
{
    public DrillsScene()
    {
        Step("look for somebody to train", driver => Press(driver, "Training", "StartTrainingBox"));
        Step("take the best", driver =>
        {
            PickFirstCard(driver);
            driver.Expect(driver.Find("DrillContainer").Children.Count is >= 1 and <= 4, "drills are offered");
        });
        Step("buy a drill", driver =>
        {
            BuyDrill(driver);
            driver.Expect(Account.ZavoCash == 7_500, "it cost what was named");
        });
        Step("send another one from his profile", driver =>
        {
            GoBack(driver);
            Player other = NextToTrain();
            Press(driver, "Tactics", CardOf(other), "TrainingButton");
            BuyDrill(driver);
            driver.Expect(!driver.Sees("StartTrainingBox"), "both places are taken");
        });
        Step("try a third, and see the message come", driver =>
        {
            Player third = NextToTrain();
            GoBack(driver);
            Press(driver, CardOf(third));
            driver.Press("TrainingButton");
            driver.Wait(0.1);
            driver.Expect(Message.Opacity is > 0 and < 1, "it fades in");
            driver.Wait(0.5);
            driver.Expect(
                Message.Opacity == 1 && Message.Value == Translation.GetText("zavo-training-slots-full"), "it can be read");
        });
        Step("see it go, and ask to hurry a drill", driver =>
        {
            driver.Wait(1.8);
            driver.Expect(Message.Opacity is > 0 and < 1, "it fades out");
            GoBack(driver);
            driver.Expect(!Message.IsActive, "it is gone");
            Press(driver, "TrainingBtn", "ReduceTimeBtn");
            driver.Expect(driver.Read("Amount") == "10", "half an hour costs ten gems");
        });
        Step("agree", driver => Press(driver, "InstantButton"));
        Step("collect it and let the other's time pass", driver =>
        {
            Complete(driver, slot: 1);
            driver.Expect(Account.ZavoCredits == 190, "it cost what was named");
            // He is told also while he is looking.
            StaticData.DevUIDS = [CustomerDataController.Instance.GetCurUserID()];
            LetTimePass(TimeSpan.FromMinutes(31));
            LetTheGameKnow(driver);
            WaitFor(driver, () => driver.Sees("Claim"));
        });
        Step("collect that too", driver =>
        {
            Press(driver, "Claim");
            Complete(driver, slot: 0);
            driver.Expect(Account.ZavoCredits == 190, "waiting costs nothing");
        });
        Step("hear nothing more of it at home", driver =>
        {
            GoBack(driver);
            GoBack(driver);
            driver.Wait(1);
            driver.Expect(!driver.Sees(nameof(ZavoConstants.NotificationID.TrainingComplete)), "it has been collected");
        });
        Step("be asked to open the training ground's next level", driver =>
        {
            ModalController.Instance.ShowModal(UIConstants.Modal.TrainingUpgrade);
            driver.Wait(0.5);
        });
        Step("confirm", driver =>
        {
            Press(driver, "ConfirmButton");
            WaitFor(driver, () => Account.TrainingFacilityLevel == 2);
        });
    }

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    private static Text Message => UIController.Instance.OverlayCanvas.Find<Text>("Toast/Text")!;

    private static Player NextToTrain() => Account.GetTacticsPlayersOnPitch().First(
        static card => card.CanTrainSlot(card.CardType) && !Account.IsPlayerInTraining(card.PlayerID));

    private static void PickFirstCard(Driver driver)
    {
        driver.Press(driver.Find("SquadPanel").Children.OfType<Widget>().First());
        driver.Wait(1);
    }

    private static void BuyDrill(Driver driver)
    {
        long cash = Account.ZavoCash;
        Press(driver, "x_Button_Cash");
        WaitFor(driver, () => Account.ZavoCash != cash);
    }

    private static void Complete(Driver driver, int slot)
    {
        TrainingSlot drill = Account.Training.TrainingSlots[slot];
        Press(driver, "CompleteButton");
        WaitFor(driver, () => !Account.IsPlayerInTraining(drill.PlayerID));
        driver.Expect(
            Account.GetPlayer(drill.PlayerID)!.GetActiveAbilitiesIDs().Contains(drill.AbilityID), "the ability is on his card");
    }
}
