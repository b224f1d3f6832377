using Platform;
using Zavo;
using static Zavo.CardConstants;
using static Zavo.ZavoController;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>A pack from the menus to the stage and back; the free pack; and what is shown before one is bought.</summary>
public sealed class PacksScene : ClubScene
{
    private const string DivisionPack = "Gold#Division#3";

    private long credits;

    public PacksScene()
    {
        OpenDivisionPack();
        OpenFreePack();
        BuyPack();
        ReadOdds();
    }

    private static PackOpeningSceneController? Stage => Scenes.FindFirst<PackOpeningSceneController>(includeHidden: false);

    private static Product Sold(string type) => Instance.ShopLoader!.Controller.GetProductByExternalID($"pack_{type}")!;

    private static int SlotsShown(Driver driver) => driver.Find("Slots").Children.Count(static slot => slot.ActiveSelf);

    private static string ChanceOf(Driver driver, string slot, string colour) =>
        driver.Find(slot).Find<Text>($"{colour}/Amount")!.Value;

    private static void ExpectMenus(Driver driver)
    {
        driver.Expect(Camera.Main == null && Scenes.Loaded is [{ Name: SceneController.Scenes.Vexlane }],
            "the stage and its camera are gone");
        driver.Expect(driver.Sees("Ground") && driver.Sees("CurrencyBar"), "ground and bar are back");
        ExpectMusic(driver);
    }

    private static void ExpectMusic(Driver driver) => driver.Expect(
        AudioController.Instance.Get<SoundSource>() is { IsPlaying: true, Volume: > 0, Clip.Name: var track }
            && track.StartsWith("Sounds/Menu"),
        "the menus' music plays");

    private static void WaitForStage(Driver driver)
    {
        WaitFor(driver, static () => Stage != null);
        driver.Expect(Camera.Main?.Object.Scene?.Name == SceneController.Scenes.PackOpening, "the stage's camera draws");
        driver.Expect(!driver.Sees("Ground") && !driver.Sees("CurrencyBar") && !driver.Sees("PlayMatchBtn"),
            "nothing of the menus covers it");
        ExpectMusic(driver);
    }

    private void OpenDivisionPack()
    {
        Step("come back to a division pack", static driver =>
        {
            ComeBack(driver, static account => account.Packs[DivisionPack] = 1);
            driver.Expect(driver.Read("PlayMatchBtn") == Translation.GetText("zavo-claim-div-pack"), "the play button claims it");
        });
        Step("press it and fly through the tunnel", static driver =>
        {
            driver.Press("PlayMatchBtn");
            WaitForStage(driver);
            driver.Expect(Zavoaccount.Packs.GetValueOrDefault(DivisionPack) == 0, "the pack is used up");
            driver.Expect(Scenes.Find("GoldPack")!.IsActive && !Scenes.Find("DiamondPack")!.IsActive, "a gold pack flies ahead");
        });
        Step("the pack tears", static driver =>
        {
            driver.Wait(2.03);
            driver.Expect(!driver.Sees("SkipButton"), "it can't be skipped yet");
        });
        Step("somebody walks out", static driver =>
        {
            driver.Wait(1.5);
            driver.Expect(driver.Sees("SkipButton") && driver.Sees("Country") && driver.Sees("CardBack"),
                "his country is known before his card");
        });
        Step("he cheers beside his card", static driver =>
        {
            driver.Wait(1.7);
            driver.Expect(
                driver.Find("Clues").Find<Text>("Rating/Text")!.Value == $"{Stage!.showcasePlayer!.PlayerData.AdjustedRating}",
                "his rating is shown");
            driver.Expect(!driver.Sees("CardBack"), "his card has turned over");
        });
        Step("the first of five cards turns over", static driver =>
        {
            WaitFor(driver, () => driver.Sees("LargeCardHolder5"));
            driver.Wait(0.3);
        });
        Step("tap through to the best", static driver =>
        {
            Widget front = driver.Find("LargeCardHolder5");
            for (int i = 0; i < 4 && RevealMovements.CardIn(front) != null; i++)
                driver.Press("TapArea");
            driver.Wait(1.6);
            driver.Expect(driver.Find("LargeCardHolder1").Children is [PlayerCardFace { FlipDegrees: 0 }], "it lies open");
        });
        Step("all five wait to be collected", static driver =>
        {
            WaitFor(driver, () => driver.Sees("CollectButton"));
            driver.Expect(SlotsShown(driver) is > 1 and <= 5, "they are listed, twins as one");
        });
        Step("collect them with the Enter key", static driver =>
        {
            driver.Press(Key.Enter);
            WaitForLanding(driver);
            ExpectMenus(driver);
            driver.Expect(driver.Read("PlayMatchBtn") == Translation.GetText("play-match"), "the button plays again");
        });
    }

    private void OpenFreePack()
    {
        Step("open the free pack", static driver =>
        {
            driver.Press("FreePack");
            WaitFor(driver, () => driver.Sees("SkipButton"));
            driver.Expect(Stage == null, "it needs no stage");
        });
        Step("Escape skips, collects and ends in the shop", static driver =>
        {
            GoBack(driver);
            GoBack(driver);
            driver.Expect(UIController.CurrentScreen == Screen.ShopHome, "the shop is open");
        });
        Step("the next free pack takes its time", static driver =>
        {
            GoBack(driver);
            driver.Press("FreePack");
            driver.Wait(0.5);
            driver.Expect(driver.Sees(Writing.InCapitals(Translation.GetText("zavo-free-pack-not-available"))),
                "a message says so");
        });
    }

    private void BuyPack()
    {
        Step("look at a pack", driver =>
        {
            ComeBack(driver, static account => account.Credits = 1_000);
            Instance.Events.Emit(new PackConfirmModalOpts(Sold("Custom"), PurchaseTypeZavo.premiumCurrency));
            WaitFor(driver, () => driver.Sees("PossiblePlayer"));
            credits = Zavoaccount.ZavoCredits - Sold("Custom").GetCostByType((int)PurchaseTypeZavo.premiumCurrency);
        });
        Step("read its chances", static driver =>
        {
            driver.Press("DropChanceButton");
            driver.Wait(0.3);
            driver.Expect(ChanceOf(driver, "Slot3", "Purple") == Writing.Percent(30, "0.0"), "the last may be purple");
        });
        Step("buy it and skip", driver =>
        {
            driver.Press("ConfirmButton");
            WaitForStage(driver);
            SkipToSummary(driver);
            driver.Expect(Zavoaccount.ZavoCredits == credits, "its price is paid");
        });
        Step("the menus are back a second time", static driver =>
        {
            driver.Press("CollectButton");
            WaitForLanding(driver);
            ExpectMenus(driver);
        });
        Step("be asked before buying one for coins", static driver =>
        {
            ModalController.Instance.ShowModal(UIConstants.Modal.PackConfirm,
                new PackConfirmModalOpts(Sold("Bronze"), PurchaseTypeZavo.FreeCurrency));
            driver.Wait(0.5);
            driver.Expect(driver.Read("ContentText").Contains(driver.Read("ConfirmButton")),
                "question and button name one price");
        });
    }

    private void ReadOdds()
    {
        Step("a badge and a nameplate are not sold as players", static driver =>
        {
            GoBack(driver);
            Product bundle = Instance.ShopLoader!.Controller.GetProductByName("qev-pack-fresh-look")!;
            Instance.Events.Emit(new PackConfirmModalOpts(bundle, PurchaseTypeZavo.premiumCurrency));
            WaitFor(driver, () => driver.Sees("PossiblePlayer"));
            driver.Expect(driver.Read("Contents") == Translation.WithNumber("contains-number-players", 2), "two are inside");
        });
        Step("a certain blue card is not promised fully", static driver =>
        {
            GoBack(driver);
            Instance.Events.Emit(new PackWeightModalOpts(Sold("Diamond")));
            driver.Wait(0.5);
            driver.Expect(ChanceOf(driver, "Slot2", "Blue") == Writing.Percent(99, "0.0"), "it reads 99");
        });
        Step("two half chances in one slot add up", static driver =>
        {
            GoBack(driver);
            // Every pack of this world draws one card a slot.
            OrderedDictionary<int, float> half = new()
            {
                [(int)PlayerCardType.Silver] = 0.5f, [(int)PlayerCardType.Green] = 0.5f
            };
            PackData.Of(Sold("Bronze"))!.Slots().First().packData = [half, half];
            Instance.Events.Emit(new PackWeightModalOpts(Sold("Bronze")));
            driver.Wait(0.5);
            driver.Expect(ChanceOf(driver, "Slot1", "Silver") == Writing.Percent(75, "0.0"), "they read 75");
        });
    }
}
