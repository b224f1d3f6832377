/*
 * Plays the nine offers of the spotlight: renewing them free and for gems, taking the free one,
 * buying the star and meeting a refusal. The steps run on one account and share two notes: before
 * holds the offers to compare with, and credits the gems expected after the star is bought. Offer
 * 0 is the star and offer 8 the free player throughout. Cards, Shown and BuyButton read the page
 * by offer number, and the last step leaves the shop to see what home makes of the offers.
 */
using Platform;
using Zavo;
using static Zavo.ZavoController;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>The players on offer: renewed for nothing and for gems, given away, bought, and refused.</summary>
public sealed class SpotlightScene : ClubScene
{
    /// <summary>
    /// Player ids in the order of the offers. The same note serves twice: to show that a renewal
    /// changed them, and that a refused one did not.
    /// </summary>
    private int[] before = [];
    /// <summary>
    /// The balance expected once the star is paid for; the later renewal is measured from it.
    /// </summary>
    private long credits;

    public SpotlightScene()
    {
        Step("open the spotlight", driver =>
        {
            ComeBack(driver, static account => (account.Credits, account.Cash) = (9_000, 900_000));
            driver.Press("Shop");
            driver.Wait(0.5);
            // The tab is named after its screen, so its path is built from that name.
            driver.Press((Widget)UIController.Instance.ScreenContainer.Find($"ShopScreenGroup/Tabs/{Screen.Spotlight}")!);
            driver.Wait(1.5);
            before = Shown(driver);
            driver.Expect(before.SequenceEqual(Zavoaccount.SpotlightPlayer.Select(static offer => offer.PlayerID)),
                "the nine offers are shown");
        });
        Step("renew it: the cards turn over one after another", static driver =>
        {
            driver.Press("RefreshButton");
            // The check has to fall in the middle of the turning, when the renewal has been
            // counted and the first card is almost open but the others are not. A longer wait
            // would find them all at rest.
            WaitForFrame(driver, () => Zavoaccount.SpotlightRefreshCount == 1 && Cards(driver)[0].FlipDegrees < 5);
            float[] turned = [.. Cards(driver).Select(static card => card.FlipDegrees)];
            // Degrees shrink as a card opens, so each must still have more to go than the one
            // before, as in 3, 12, 21. Nine cards give eight such pairs, and two equal cards would
            // fail.
            driver.Expect(turned.Zip(turned.Skip(1)).All(static pair => pair.First < pair.Second),
                "each is a little behind the one before");
        });
        Step("other players are on offer", driver =>
        {
            driver.Wait(1);
            driver.Expect(!Shown(driver).SequenceEqual(before) && !driver.Sees("CardBack"), "they lie open");
            // The balance is still the 9,000 given at the start, so the first renewal was free;
            // the button now names 50 for the second.
            driver.Expect(Zavoaccount.ZavoCredits == 9_000 && driver.Read("RefreshButton") == "50",
                "only the next renewal costs");
        });
        Step("take the free player", static driver =>
        {
            // The free player needs no ConfirmButton, unlike the star below.
            driver.Press(BuyButton(driver, 8));
            WaitFor(driver, () => driver.Sees("CollectButton"));
            driver.Expect(Zavoaccount.HasPlayer(Zavoaccount.SpotlightPlayer[8].PlayerID), "he came without a question");
        });
        Step("ask for the star", driver =>
        {
            driver.Press("CollectButton");
            driver.Wait(0.5);
            driver.Press(Cards(driver)[0]);
            driver.Wait(0.5);
            SpotlightPlayer star = Zavoaccount.SpotlightPlayer[0];
            // Worked out before he is bought, since the balance has to be known from before the
            // payment. Cost is what is taken off, while the question names Price.
            credits = Zavoaccount.ZavoCredits - star.Cost;
            // The dialog's text is reached from its button, two levels up and down again, so that
            // no other ContentText is read by chance.
            string question = driver.Find("ConfirmButton").Parent!.Parent!.Find<Text>("Content/ContentText")!.Value;
            driver.Expect(question.Contains(Helpers.FormatNumberString(star.Price)), "his price is named");
        });
        Step("buy him", driver =>
        {
            driver.Press("ConfirmButton");
            // Both are awaited: the reveal on the page and the mark on the offer.
            WaitFor(driver, () => driver.Sees("CardContainer") && Zavoaccount.SpotlightPlayer[0].Purchased);
            driver.Wait(2.7);
            driver.Expect(Zavoaccount.ZavoCredits == credits, "he is paid");
        });
        Step("neither can be had twice", static driver =>
        {
            WaitFor(driver, () => driver.Sees("CollectButton"));
            driver.Press("CollectButton");
            driver.Wait(0.5);
            driver.Expect(!BuyButton(driver, 0).CanInteract && !BuyButton(driver, 8).CanInteract, "their buttons are off");
        });
        Step("renew until the day's are used up", driver =>
        {
            // Five renewals are already used, so the next is the sixth. It costs 250 and switches
            // the button off.
            ComeBack(driver, static account => account.SpotlightRefreshCount = 5);
            UIController.Instance.ChangeScreen(Screen.Spotlight);
            driver.Wait(1);
            driver.Press("RefreshButton");
            WaitFor(driver, static () => Zavoaccount.SpotlightRefreshCount == 6);
            driver.Expect(Zavoaccount.ZavoCredits == credits - 250 && !driver.Find("RefreshButton").CanInteract,
                "the last cost 250");
        });
        Step("a renewal that the server refuses changes nothing", driver =>
        {
            before = Shown(driver);
            // As if another window had used the last one.
            Zavoaccount.SpotlightRefreshCount = 5;
            // Only the game's own count was set back, so after the reload its button works again
            // while the server still has six and refuses.
            UIController.Instance.ReloadScreen(Screen.Spotlight);
            driver.Press("RefreshButton");
            WaitFor(driver, () => driver.Sees(Translation.GetText("qev-something-went-wrong")));
            // Ids alone would not be enough: the cards must also have turned their faces up again
            // after the failed renewal.
            driver.Expect(Shown(driver).SequenceEqual(before) && !driver.Sees("CardBack"), "the same cards lie open again");
        });
        Step("home offers a player only while one is of use", static driver =>
        {
            ComeBack(driver);
            List<SpotlightPlayer> offers = Zavoaccount.SpotlightPlayer;
            // A rating of 99 makes sure that one offer is of use to the club, so the second check
            // does not hang on which players happen to be offered.
            offers[0].PlayerData!.Rating = 99;
            ShowAtHome(driver, []);
            driver.Expect(!driver.Sees("SpotlightPromo"), "nobody is offered");
            ShowAtHome(driver, offers);
            driver.Expect(driver.Sees("SpotlightPromo"), "the next good one is");
        });
    }

    /// <summary>
    /// The offers must be replaced before the event goes out, because home decides by the list it
    /// finds then.
    /// </summary>
    private static void ShowAtHome(Driver driver, List<SpotlightPlayer> offers)
    {
        Zavoaccount.SpotlightPlayer = offers;
        Instance.Events.Emit(new RefreshSpotlight(false));
        driver.Wait(0.5);
    }

    /// <summary>
    /// Gives the faces in the order of the offers, 0 to 8, which the comparisons in the steps rely
    /// on. The spotlight must be open, and each card's first child must be its face, or the cast
    /// throws.
    /// </summary>
    private static PlayerCardFace[] Cards(Driver driver) =>
        [.. Enumerable.Range(0, 9).Select(i => driver.Find($"Offer{i}").Find("Card")!.Children[0]).Cast<PlayerCardFace>()];

    private static int[] Shown(Driver driver) => [.. Cards(driver).Select(static card => card.Get<PlayerCardBase>()!.PlayerID)];

    private static Widget BuyButton(Driver driver, int offer) => driver.Find($"Offer{offer}").Find<Widget>("x_Button_Coins")!;
}
