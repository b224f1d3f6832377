/*
 * Follows a returning user through what opens by itself at the start: the sale, the news, a gift
 * and a player on offer, one after the other. Announced dates the server's sale and news from the
 * present, so that they are running when the game asks. Restart begins the game anew, after
 * changing the server's account where a change is given, and the steps then close or use what
 * appears. Later steps live on what earlier ones did: the offer returns once the sale is over, is
 * bought, and is followed by a drill that ends while the game is closed.
 */
using Platform;
using Zavo;

namespace Desktop;

/// <summary>What waits for a user who comes back: a sale, a gift, news, an offer, and what happened while he was away.</summary>
public sealed class GreetingScene : ClubScene
{
    /// <summary>
    /// The enum member's name is also the name of the widget that shows the reminder, so it serves
    /// below both to read and to press it.
    /// </summary>
    private const string DrillIsOver = nameof(ZavoConstants.NotificationID.TrainingComplete);

    public GreetingScene()
    {
        Step("come back during a sale", static driver =>
        {
            driver.Wait(2);
            driver.Expect(ModalController.Instance.ModalCount == 0, "a new user is left in peace");
            // The two wins are written to the server's account and so arrive with the new start.
            // They are what sets it apart from the quiet one checked just before.
            Restart(driver, static account => account.Club.TotalWins = 2);
            WaitFor(driver, () => driver.Sees("ShopSaleModal"));
        });
        Step("close it, and be told the news", static driver =>
        {
            Press(driver, "CloseButton");
            WaitFor(driver, () => driver.Sees("NewsfeedPromoModal"));
            // Exactly one, so the sale has really closed and the gift that is still to come hasn't
            // opened above or below the news.
            driver.Expect(ModalController.Instance.ModalCount == 1, "one thing at a time");
            driver.Expect(driver.Sees("GoSpotlight") && !driver.Sees("GoPack"), "it leads to what it names");
        });
        Step("follow them, and find a gift at home", static driver =>
        {
            Press(driver, "GoSpotlight");
            driver.Wait(2);
            // The gift is due by now, but has to wait for the way back from the page the news led
            // to.
            driver.Expect(driver.Sees("StarPlayer"), "nothing opens over the spotlight");
            GoBack(driver);
            WaitFor(driver, () => driver.Sees("FirstLaunchModal"));
        });
        Step("claim it", static driver =>
        {
            long cash = Club.ZavoCash;
            Press(driver, "ConfirmButton");
            WaitFor(driver, () => driver.Sees("PackSlot"));
            // Both sides are checked: the game shows 1,000 more than before, and the server holds
            // the same sum.
            driver.Expect(Club.ZavoCash == cash + 1_000 && Stored().Cash == Club.ZavoCash, "its coins have come");
        });
        Step("be offered a player too, and send him away with Enter", static driver =>
        {
            WaitFor(driver, () => driver.Sees("ShopProductAdModal"));
            (int cards, long credits) = (Club.Players.Count, Club.ZavoCredits);
            // Tab moves the focus and Enter presses what has it. The unchanged cards and credits
            // prove that this was the way out and not the button that buys.
            driver.Press(Key.Tab);
            driver.Press(Key.Enter);
            driver.Wait(0.5);
            driver.Expect(!driver.Sees("ShopProductAdModal"), "he has gone");
            driver.Expect((Club.Players.Count, Club.ZavoCredits) == (cards, credits), "nothing was bought");
        });
        Step("see what packs cost", static driver =>
        {
            UIController.Instance.ChangeScreen(UIConstants.Screen.Pack);
            driver.Wait(1);
            // A first price of 500 must now come to 500 * 4 / 5 = 400. The multiplication has to
            // come first, since 4 / 5 alone is 0 in whole numbers.
            driver.Expect(
                ZavoController.Instance.ShopLoader.Controller.GetCategoryByName("Pack")!.Products.All(static pack =>
                    pack.GetCostByType(pack.Prices[0].ID) == pack.Prices[0].Cost * 4 / 5),
                "they cost a fifth less");
        });
        Step("come back after the sale, and be offered a player again", static driver =>
        {
            // Three hours outlast the two that Announced gives the sale.
            LetTimePass(TimeSpan.FromHours(3));
            Restart(driver, static account => account.Credits = 5_000);
            WaitFor(driver, () => ModalController.Instance.ModalCount > 0);
            // The pattern matches a list of exactly one modal, so the gift, the news or the sale
            // beside the offer would fail it too. The credits given above pay for the purchase in
            // the next step.
            driver.Expect(ModalController.Instance.ActiveModals is [UIConstants.Modal.ShopProductAd], "nothing comes twice");
        });
        Step("buy him", static driver =>
        {
            // Counted before the first press, to tell the question from the purchase: the count
            // must stay the same until ConfirmButton, and then rise by one.
            int cards = Club.Players.Count;
            Press(driver, "x_Button_Coins");
            driver.Wait(1);
            driver.Expect(Club.Players.Count == cards, "he asks first");
            Press(driver, "ConfirmButton");
            WaitFor(driver, () => Club.Players.Count == cards + 1);
            driver.Wait(1);
        });
        Step("close the game until a drill is over", static driver =>
        {
            Player trainee = Club.Players.Values.First();
            // Drill times are milliseconds since the Unix epoch by the server's clock. The drill
            // ends at now + 200,000, which is 3 minutes and 20 seconds ahead, and so is over when
            // five minutes have passed.
            long now = (long)(CustomerDataController.Instance.ServerTime - DateTime.UnixEpoch).TotalMilliseconds;
            (Club.Training.TrainingSlots[0].PlayerID, Club.Training.TrainingSlots[0].DrillCompleteTime) =
                (trainee.PlayerID, now + 200_000);
            NotificationController.CheckTrainingComplete();
            // The service goes before the clock moves, and the step after it gives the destruction
            // its turn. The five minutes then pass without it, as they would with the game closed.
            ReminderService.Instance.Object.Destroy();
            driver.Step();
            LetTimePass(TimeSpan.FromMinutes(5));
            GameObjects.Make();
            // The slot set above is known to the running game alone. The new start loads the
            // server's account, so the same player and the same end are written there as well.
            Restart(driver, account => account.Training.TrainingSlots[0] = new Server.TrainingSlot
            {
                PlayerID = trainee.PlayerID, AbilityID = 4, DrillState = 1, DrillCompleteTime = now + 200_000,
            });
            WaitFor(driver, () => driver.Sees("ShopProductAdModal"));
            driver.Wait(6);
            Press(driver, "CloseButton");
            driver.Expect(driver.Read(DrillIsOver) == Translation.GetText("push-trainingcomplete-title"), "it is told");
        });
        Step("put the reminder away, and read a plain item of the news", static driver =>
        {
            Press(driver, DrillIsOver);
            // Asks for the modal by its event, with the first item of the feed, and so doesn't
            // depend on the order in which the start shows things.
            ZavoController.Instance.Events.Emit(
                new NewsfeedPopupModalOpts(ZavoController.Instance.NewsfeedController!.Newsfeed[0]));
            driver.Wait(0.5);
        });
    }

    /// <summary>The server's own, as if all had begun just now.</summary>
    protected override Server.Announcements Announced
    {
        // The copy keeps whatever else the server announces. Of the sales just the first is left,
        // so there must be at least one; it lasts two hours, which the jump of three hours relies
        // on. The news runs for nine days and so outlives that jump.
        get
        {
            (Server.Announcements all, DateTime now) = (Server.Announcements.Read(), ServerTime.UtcDateTime);
            return all with
            {
                Sales = [all.Sales[0] with { Start = now, End = now.AddHours(2) }],
                News = [.. all.News.Select(item => item with { Start = now, End = now.AddDays(9) })],
            };
        }
    }

    /// <summary>
    /// Looked up at each use and not kept, because a restart loads the account again and a kept one
    /// could be out of date.
    /// </summary>
    private static ZavoAccount Club => ZavoController.Zavoaccount;
}
