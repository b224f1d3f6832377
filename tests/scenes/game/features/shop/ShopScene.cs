using Platform;
using Zavo;
using Modal = Zavo.UIConstants.Modal;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>A club goes shopping: with enough money, with too little, and while the server is gone.</summary>
public sealed class ShopScene : ClubScene
{
    private ShopTile tile = null!;
    private Product kit = null!, star = null!;
    private long credits;

    public ShopScene()
    {
        LookAround();
        SpendCash();
        BuyKit();
        RunShort();
        WearKit();
        LoseServer();
        EmptyFrontPage();
    }

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    private void LookAround()
    {
        Step("press the gems in the top bar", driver =>
        {
            ComeBack(driver, static account => (account.Cash, account.Credits) = (12_500, 200));
            driver.Press("Credits");
            ExpectTab(driver, Screen.Coins);
        });
        Step("turn to the coins", driver => OpenTab(driver, Screen.Cash));
        Step("turn to the packs, which float in", driver =>
        {
            driver.Wait(0.5);
            driver.Press(Tabs.First(static tab => tab.Name == nameof(Screen.Pack)));
            driver.Wait(0.1);
            driver.Expect(driver.Find("Product1") is { Opacity: < 1, Offset.Y: > 0 }, "they are on their way");
            ExpectTab(driver, Screen.Pack);
        });
        Step("choose one", driver =>
        {
            driver.Press("Product1");
            WaitFor(driver, () => IsOpen(Modal.OpenMatchPack));
        });
        Step("leave, return, and find that every tab still works", driver =>
        {
            GoBack(driver);
            GoBack(driver);
            driver.Press("Shop");
            ExpectTab(driver, Screen.ShopHome);
            foreach (Screen screen in UIController.Instance.ScreenGroups[0].ScreenOrder.AsEnumerable().Reverse())
                OpenTab(driver, screen);
            WaitForFrontPage(driver);
        });
        Step("ask for the second bundle by keys", driver =>
        {
            driver.Press(Key.Down);
            driver.Find("BundleSlot").Focus();
            driver.Find<Carousel>("BundleSlot").GoTo(0, seconds: 0);
            driver.Press(Key.Right);
            driver.Wait(0.5);
            driver.Press(Key.Enter);
            driver.Wait(0.5);
            driver.Expect(
                driver.Read("ContentText").Contains(Writing.InCapitals(Translation.GetText("Wildfire"))), "it is asked about");
        });
        Step("leave it, and go through the badges by keys", driver =>
        {
            GoBack(driver);
            OpenTab(driver, Screen.ClubItems);
            OpenShelf(driver, "Badge", "Premium");
            driver.Press(Key.Right, times: 3);
            driver.Expect(InterfaceHost.Focused is ShopTile, "the keys reach the tiles");
        });
    }

    private void SpendCash()
    {
        Step("look at the nameplates", driver => OpenShelf(driver, "Nameplate", "Classic"));
        Step("buy one for 2,500 of 12,500 coins", driver =>
        {
            Buy(driver, FirstOnOffer(driver));
            WaitFor(driver, () => IsOpen(Modal.ItemReceived));
        });
        Step("see the coins that are left", driver =>
        {
            while (IsOpen(Modal.ItemReceived))
                driver.Step();
            driver.Expect(ShownCash(driver) == 10_000, "2,500 are gone");
        });
        Step("press them on the landing page", driver =>
        {
            GoBack(driver);
            driver.Press((Widget)UIController.Instance.TopBar.Find("CurrencyBar/Cash")!);
            ExpectTab(driver, Screen.Cash);
            driver.Expect(driver.Sees("BackButton") && driver.Read("ScreenName") != "", "the page has a way back and a title");
        });
    }

    private void BuyKit()
    {
        Step("look at the kits", driver =>
        {
            OpenTab(driver, Screen.ClubItems);
            OpenShelf(driver, "Kit", "Premium");
        });
        Step("press one twice", driver =>
        {
            tile = FirstOnOffer(driver);
            (kit, credits) = (tile.Product, Account.ZavoCredits - tile.Cost);
            driver.Press(tile);
            tile.Press();
            driver.Wait(0.6);
            driver.Expect(ModalController.Instance.ActiveModals is [Modal.Generic], "one question is asked");
            string question = driver.Read("ContentText");
            driver.Expect(
                question.Contains(Translation.GetText("Kit-in-question")) && question.Contains($"{tile.Cost}"),
                "it says what and for how much");
        });
        Step("say yes twice, and press the kit again", driver =>
        {
            Widget yes = driver.Find("ConfirmButton");
            yes.Press();
            yes.Press();
            tile.Press();
            driver.Expect(!IsOpen(Modal.Generic), "nothing is asked again");
            WaitFor(driver, () => IsOpen(Modal.ItemReceived));
        });
        Step("see it marked as purchased", driver =>
        {
            WaitFor(driver, () => !IsOpen(Modal.ItemReceived));
            driver.Wait(1.5);
            ExpectPurchased(driver, tile);
        });
        Step("come back and still own it", driver =>
        {
            ComeBack(driver);
            driver.Press("Shop");
            OpenTab(driver, Screen.ClubItems);
            OpenShelf(driver, "Kit", "Premium");
            ExpectPurchased(driver, driver.Find<ShopTile>($"Product{kit.ID}"));
        });
    }

    private void RunShort()
    {
        Step("want a kit with too few gems", driver =>
        {
            ComeBack(driver, static account => (account.Cash, account.Credits) = (1_000, 80));
            driver.Press("Shop");
            OpenTab(driver, Screen.ClubItems);
            OpenShelf(driver, "Kit", "Premium");
            driver.Press(FirstOnOffer(driver));
            driver.Wait(0.5);
            driver.Expect(
                ModalController.Instance.ActiveModals is [Modal.InsuficientFunds], "it says what is missing and asks nothing");
        });
        Step("want one with too few coins", driver =>
        {
            GoBack(driver);
            OpenShelf(driver, "Kit", "Classic");
            driver.Press(FirstOnOffer(driver));
            driver.Wait(0.5);
            driver.Expect(driver.Read("ProductAmount") == Writing.Whole(12_000), "the smallest amount that covers it is offered");
        });
        Step("take the offer", driver =>
        {
            Buy(driver, driver.Find<ShopTile>("CashProduct"));
            WaitFor(driver, () => IsOpen(Modal.ItemReceivedCash));
            driver.Expect((Account.ZavoCash, Account.ZavoCredits) == (13_000, 25), "the coins came and the gems went");
        });
        Step("be back at the shelf", driver => WaitFor(driver, () => ModalController.Instance.ActiveModals.Count == 0));
    }

    private void WearKit()
    {
        Step("open the club", driver =>
        {
            GoBack(driver);
            driver.Press("EditClub");
            driver.Wait(0.5);
        });
        Step("mark the new kit, and think again", driver =>
        {
            MarkKit(driver);
            GoBack(driver);
            driver.Press("SaveButton");
            driver.Wait(0.5);
            driver.Expect(driver.Sees(Translation.GetText("zavo-no-club-changes")), "there is nothing to save");
        });
        Step("choose it after all", MarkKit);
        Step("give the club a new name", driver =>
        {
            driver.Press("ConfirmButton");
            driver.Wait(0.5);
            driver.Expect(Account.Club.Kit.HomeID != kit.CosmeticID, "the kit waits to be saved too");
            driver.Press("InputField");
            driver.Find<TextField>("InputField").SelectAll();
            driver.Type("Saltmarsh United");
            driver.Wait(0.5);
        });
        Step("save, and come back in it", driver =>
        {
            driver.Press("SaveButton");
            WaitForLanding(driver);
            driver.Expect(driver.Read("ClubName") == "Saltmarsh United", "the top bar has the new name");
            ComeBack(driver);
            driver.Expect(
                (Account.Club.Name, Account.Club.Kit.HomeID) == ("Saltmarsh United", kit.CosmeticID), "the server has both");
        });
        Step("see the club after some matches", driver =>
        {
            ComeBack(driver, static account =>
            {
                (account.Club.TotalWins, account.Club.TotalDraws, account.Club.TotalLosses, account.Club.TotalGoals) =
                    (2, 1, 1, 7);
                account.Cards.Values.Last().GoalsScored = 4;
                foreach (int result in (int[])[0, 2, 1, 0])
                    account.LastFixtures.Add(new Server.PastFixture { Result = (Server.MatchOutcome)result });
            });
            driver.Press("EditClub");
            driver.Wait(0.5);
            driver.Expect(driver.Read("Goals") == "4", "its top scorer is shown");
            IEnumerable<string> form = driver.Find("MatchPanel").Children.Cast<Badge>().Select(static place => place.Label.Value);
            driver.Expect(form.SequenceEqual(["", Say("w"), Say("l"), Say("d"), Say("w")]),
                "the newest result stands last, and the first place is free");

            static string Say(string result) => Translation.GetText(result);
        });
        Step("look at its nameplates", driver =>
        {
            driver.Press("ChooseNameplate");
            driver.Wait(0.5);
        });
        Step("go for more badges", driver =>
        {
            GoBack(driver);
            driver.Press("ChooseBadge");
            driver.Wait(0.5);
            driver.Press("ShopButton");
            ExpectTab(driver, Screen.ClubItems);
            driver.Expect(driver.Sees("ItemContainer-Badge"), "the badges are shown");
        });
    }

    private void LoseServer()
    {
        Step("buy one as the server goes", driver =>
        {
            tile = FirstOnOffer(driver);
            driver.Press(tile);
            driver.Wait(0.6);
            StopServer();
            driver.Find("ConfirmButton").Press();
            WaitFor(driver, () => tile.Interactable && tile.Find("Spinner") == null);
            driver.Expect(Account.ZavoCash == 13_000, "nothing is paid");
        });
        Step("buy it once the server is back", driver =>
        {
            StartServer();
            Buy(driver, tile);
            WaitFor(driver, () => tile.Product.Purchased && ModalController.Instance.ActiveModals.Count == 0);
            driver.Expect(Account.ZavoCash == 13_000 - tile.Cost, "it is paid once");
        });
        Step("be refused what the server knows to be too dear", driver =>
        {
            ComeBack(driver, static account => account.Credits = 10);
            Account.ZavoCredits = 500;
            driver.Press("Shop");
            OpenTab(driver, Screen.ClubItems);
            OpenShelf(driver, "Badge", "Premium");
            tile = FirstOnOffer(driver);
            Buy(driver, tile);
            WaitFor(driver, () => tile.Interactable);
            driver.Expect(!tile.Product.Purchased && tile.Find("Spinner") == null, "it is on offer again");
        });
        Step("let the offers run out over a question", driver =>
        {
            tile = FirstOnOffer(driver);
            driver.Press(tile);
            driver.Wait(0.6);
            driver.Expect(IsOpen(Modal.Generic), "the question is asked");
            StaticData.ShopMetaData!.shopRegenTimestampAdjusted = CustomerDataController.Instance.ServerTime;
            WaitFor(driver, () => !IsOpen(Modal.Generic));
            driver.Expect(driver.Sees("SpinnerRoot"), "the shelves are being filled");
        });
        Step("see the shelves filled anew", driver => WaitFor(driver, () => !tile.IsAlive && driver.Sees("TimeLeft")));
    }

    private void EmptyFrontPage()
    {
        Step("want the featured player", driver =>
        {
            ComeBack(driver, static account => account.Credits = 1_500);
            driver.Press("Shop");
            WaitForFrontPage(driver);
            tile = OnShow(driver, "SpecialPlayerContainer");
            star = tile.Product;
            driver.Press(tile);
            WaitFor(driver, () => IsOpen(Modal.Generic));
        });
        Step("sign him", driver =>
        {
            driver.Press("ConfirmButton");
            WaitFor(driver, () => Account.HasPlayer(tile.Product.metaData!.PlayerID));
        });
        Step("buy a bundle", driver =>
        {
            ModalController.Instance.CloseAllModal();
            driver.Wait(0.5);
            tile = OnShow(driver, "BundleSlot");
            Buy(driver, tile);
            WaitFor(driver, () => Account.Cosmetics_Bundles.Contains(tile.Product.ID));
        });
        Step("sell the player, get a badge of the next bundle as a reward, and return", driver =>
        {
            ModalController.Instance.CloseAllModal();
            driver.Wait(0.5);
            Product next = OnShow(driver, "BundleSlot").Product;
            Account.Cosmetics_Badges.Add(
                ShopLoader.GetBundleItems(next).Single(static item => item.Type == ZavoConstants.CosmeticType.Badge).ID);
            Account.Players.Remove(star.metaData!.PlayerID);
            driver.Expect(next.IsPurchasable() && !star.IsPurchasable(), "the shop was drawn before that");
            UIController.Instance.ChangeScreen(Screen.Landing);
            driver.Wait(0.5);
            driver.Press("Shop");
            WaitForFrontPage(driver);
            driver.Expect(!next.IsPurchasable(), "who has a part is not sold the whole");
            driver.Expect(star.IsPurchasable(), "the player can be signed again");
        });
        Step("come back with the gold pass when all is sold", driver =>
        {
            ModalController.Instance.CloseAllModal();
            ComeBack(driver, static account => account.SeasonPass.IsPremium = true);
            ZavoController.Instance.ShopLoader.Controller.Reset();
            driver.Press("Shop");
            driver.Wait(1);
            driver.Expect(
                driver.Sees("SoldOut") && driver.Sees("RewardLadderAdvert") && driver.Sees("SeasonPassUnlocked"),
                "the ladder takes their place");
            Account.RewardLadderIndex = StaticData.RewardLadderData!.Count - 1;
            UIController.Instance.ReloadScreen(Screen.ShopHome);
            driver.Wait(0.5);
            driver.Expect(driver.Sees("SoldOut") && !driver.Sees("RewardLadderAdvert"), "it goes once it is climbed");
        });
    }

    private void MarkKit(Driver driver)
    {
        driver.Press("ChooseKit");
        driver.Wait(0.5);
        driver.Press($"Kit{kit.CosmeticID}");
        driver.Wait(0.5);
    }

    private void ExpectPurchased(Driver driver, ShopTile bought)
    {
        driver.Expect(
            ((Text)bought.FindAnywhere("ButtonText")!).Value == Translation.GetText("zavo-purchased"), "the tile says so");
        driver.Expect(
            ModalController.Instance.ActiveModals.Count == 0 && Account.ZavoCredits == credits,
            "it was paid once and is not sold again");
    }

    private static void OpenTab(Driver driver, Screen screen)
    {
        driver.Wait(0.5);
        driver.Press(Tabs.First(tab => tab.Name == $"{screen}"));
        ExpectTab(driver, screen);
    }

    private static IEnumerable<Button> Tabs => UIController.Instance.ScreenGroups[0].Object.Children[0].Children.Cast<Button>();

    private static void ExpectTab(Driver driver, Screen screen)
    {
        driver.Wait(0.5);
        driver.Expect(
            UIController.Instance.ScreenGroups[0].Screens.Single(static page => page.Value.IsActive).Key == screen,
            $"{screen} is shown");
        driver.Expect(Tabs.Single(static tab => tab.IsChosen).Name == $"{screen}", "its tab is marked");
    }

    private static void OpenShelf(Driver driver, string kind, string shelf)
    {
        driver.Press($"Button-{kind}");
        driver.Wait(0.2);
        driver.Press($"Button-{shelf}");
        driver.Wait(0.5);
    }

    private static ShopTile FirstOnOffer(Driver driver) =>
        driver.Find("CosmeticsContainer").FindAnywhere("Content")!.Children.Cast<ShopTile>()
            .First(static offer => offer.Interactable && !offer.Find("Purchased")!.ActiveSelf);

    private static void WaitForFrontPage(Driver driver) =>
        WaitFor(driver, () => driver.Sees("SpecialPlayerContainer")
            && driver.Sees($"Player{OnShow(driver, "SpecialPlayerContainer").Product.metaData!.PlayerID}"));

    private static ShopTile OnShow(Driver driver, string slot)
    {
        var carousel = driver.Find<ShopCarouselView>(slot);
        carousel.GoTo(0, seconds: 0);
        return (ShopTile)((CarouselCellBase)carousel.Cells[0]).Face!;
    }

    private static void Buy(Driver driver, ShopTile offer)
    {
        driver.Press(offer);
        driver.Wait(0.6);
        driver.Press("ConfirmButton");
    }

    private static bool IsOpen(Modal modal) => ModalController.Instance.CheckModalActive(modal);

    private static int ShownCash(Driver driver) =>
        int.Parse([.. ((Text)driver.Find("CurrencyBar").Find("Cash/Amount")!).Value.Where(char.IsAsciiDigit)]);
}
