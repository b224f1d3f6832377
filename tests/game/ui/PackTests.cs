using Platform;
using Zavo;
using static Zavo.CardConstants;
using static Zavo.ZavoConstants;
using Modal = Zavo.UIConstants.Modal;
using Screen = Zavo.UIConstants.Screen;

/// <summary>How the contents of a pack are shown, and its odds before.</summary>
public sealed class PackTests : MenusTest
{
    public PackTests()
    {
        Content.Sounds.Register();
        Content.MatchContent.Register();
        Scenes.Persistent.Add(new SceneObject("Audio")).Add<AudioController>();
        ZavoMetaData.MetaData.CardCashValues = new CardCashValues { Gold = 12_000 };
        ui.ChangeScreen(Screen.Tactics);
    }

    private static Widget Part(string name) => (Widget)Dialogs.GetActiveModal(Modal.RewardPackContents)!.FindAnywhere(name)!;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Cards_turn_over_from_the_worst_to_the_best(bool taps)
    {
        int[] ratings = [83, 81, 88, 85, 82, 87, 84, 86];
        Open(Cards([.. ratings.Select(static rating => Own(rating, rating))]));
        List<int> seen = [];
        for (int frame = 0; frame < 1_000 && !Part("CollectButton").IsActive; frame++)
        {
            Step(seconds: 0.05f);
            List<PlayerCardBase> cards = [];
            Part("Cards").CollectInChildren(cards);
            if (cards.Find(static card => card.Object is PlayerCardFace { FlipDegrees: 0, IsActive: true }) is not { } open
                || seen.Contains(open.PlayerID))
                continue;
            seen.Add(open.PlayerID);
            if (taps)
                Part("TapArea").Press();
        }
        Assert.Equal(ratings.Order(), seen);
        Assert.Equal(ratings.OrderDescending(),
            Part("Slots").Children.Select(static slot => slot.GetInChildren<PlayerCardBase>()!.PlayerID));
        Assert.Empty(logged);
    }

    [Fact]
    public void Nothing_of_a_pack_is_missed_by_who_looks_away()
    {
        Open(Cards(Own(1), Own(2)));
        Step(30, seconds: 0.05f);
        Application.SetFocus(false);
        Step(200, seconds: 0.05f);
        Assert.False(Part("CollectButton").IsActive);
        Application.SetFocus(true);
        Step(200, seconds: 0.05f);
        Assert.True(Part("CollectButton").IsActive);
    }

    [Fact]
    public void Credits_pop_up_before_cash_and_a_tap_moves_on()
    {
        Open(
            new RewardData { AddedItems = new PackAddedData { FreeCurrency = 1_500, PremiumCurrency = 20, ClubValue = 900 } },
            showsPack: false);
        Assert.Equal("20", PoppedUp());
        Part("TapArea").Press();
        Step(2);
        Assert.Equal("1,500", PoppedUp());
        Part("TapArea").Press();
        Step(2);
        Assert.Equal("900", PoppedUp());

        static string PoppedUp() =>
            ((Text)Part("OtherRewards").Children.Single(static popUp => popUp.ActiveSelf).FindAnywhere("Amount")!).Value;
    }

    [Fact]
    public void Only_a_plain_card_that_was_owned_before_counts_as_club_value()
    {
        RewardData contents = Cards(Own(1, 70), Own(2, 80), Own(3, 90, PlayerCardType.GoldShiny));
        contents.NewPlayerData = new() { [1] = StaticData.PlayerDataDict[1] };
        Open(contents);
        Skip();
        SceneObject marked = Assert.Single(Part("Slots").Children, static slot => slot.Find("Duplicate") != null);
        Assert.Equal(2, marked.GetInChildren<PlayerCardBase>()!.PlayerID);
        Assert.Contains("12,000", marked.Find<Text>("Duplicate/Text")!.Value);
    }

    [Theory]
    [InlineData(CosmeticType.Kit, true)]
    [InlineData(CosmeticType.Stadium_Seat, false)]
    public void Only_for_what_is_worn_the_way_to_it_is_told(CosmeticType kind, bool isTold)
    {
        BeMainThread();
        ZavoController.Instance.Events.Emit(new ItemReceivedCosmeticModalOpts(kind, 1));
        Assert.Equal(isTold, Dialogs.GetActiveModal(Modal.ItemReceived)!.FindAnywhere("HowToWear")!.IsActive);
        Dialogs.CloseAllModal();

        PackAddedData added = isTold ? new() { CosmeticsKits = [1] } : new() { FreeCurrency = 1_500, CosmeticsSeats = [1] };
        Open(new RewardData { AddedItems = added }, showsPack: false);
        Skip();
        Assert.Equal(isTold, Part("HowToWear").IsActive);
    }

    [Theory]
    [InlineData("", null, Screen.Landing, null)]
    [InlineData("Objectives", null, Screen.Landing, Modal.Objectives)]
    [InlineData("Season Pass", Modal.SeasonPass, Screen.Tactics, Modal.SeasonPass)]
    public void Collecting_leads_back_to_where_the_pack_came_from(string placement, Modal? below, Screen screen, Modal? left)
    {
        OfferSeasonPass();
        BeMainThread();
        Dialogs.ShowModal(below ?? Modal.Collection);
        PackOpeningController.OpenPackNoAnimation([], "Gold", placement);
        Step(30, seconds: 0.05f);
        Part("CollectButton").Press();
        Assert.Equal((screen, left), (UIController.CurrentScreen, Dialogs.ActiveModals.Cast<Modal?>().SingleOrDefault()));
    }

    [Fact]
    public void A_squad_that_grows_near_its_cap_is_warned()
    {
        Player[] squad = [.. Enumerable.Range(1, 236).Select(static id => Own(id))];
        Open(Cards(squad[..3]));
        Skip();
        Assert.Equal("Your squad is nearly full.", ((Text)Part("SquadCapWarning")).Value);
        Part("CollectButton").Press();
        Assert.Equal([Modal.Generic], Dialogs.ActiveModals);
    }

    [Fact]
    public void A_held_back_key_does_not_close_a_pack_uncollected()
    {
        Open(Cards(Own(1)));
        for (int i = 0; i < 60; i++)
        {
            // The system repeats it meanwhile.
            Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)Key.Escape));
            Step(seconds: 0.05f);
        }
        Input.Feed(new InputEvent(InputKind.KeyUp, Code: (int)Key.Escape));
        Step();
        Assert.True(Part("CollectButton").IsActive);
    }

    [Theory]
    [InlineData("Initial", PlayerCardType.PurpleShiny, "DiamondPack", PlayerCardType.Purple)]
    [InlineData("Silver#Match#2", PlayerCardType.Legend, "SilverPack", PlayerCardType.Gold)]
    [InlineData("gold", PlayerCardType.Green, "DiamondPack", PlayerCardType.Green)]
    public void The_stage_shows_the_pack_in_the_light_of_its_best_card(string packType, PlayerCardType best,
        string pack, PlayerCardType light)
    {
        PackOpeningController.OpenPackWithAnimation(Cards(Own(1, 40, PlayerCardType.Silver), Own(2, 95, best)), packType, "");
        Step(5);
        Assert.Equal(pack, Scenes.Find("PackContainer")!.Children.Single(static shown => shown.IsActive).Name);
        Assert.Equal(
            Resources.Load<Material>($"PackOpeningStageMaterials/PackStage_{light}.mat")!.GetColour("_Color"),
            Scenes.Find("Tunnel")!.Get<Model>()!.Material!.GetColour("_Color"));
    }

    [Fact]
    public void A_pack_without_cards_passes_the_stage_by()
    {
        PackOpeningController.OpenPackWithAnimation(new RewardData(), "Gold", "");
        Step(5);
        Assert.Equal([Modal.RewardPackContents], Dialogs.ActiveModals);
        Assert.True(ui.OverlayCanvas.Interactable && ui.BackgroundCanvas.IsActive);
    }

    [Fact]
    public void A_single_player_on_the_stage_leads_straight_back_to_the_page()
    {
        PackOpeningController.ShowAnimationForSpotlight(Own(1));
        Step(5);
        Assert.False(ui.ScreenContainer.IsActive);
        Step(100);
        Assert.Empty(Dialogs.ActiveModals);
        Assert.True(ui.ScreenContainer.IsActive && ui.TopBar.IsActive && Camera.Main == null);
    }

    [Fact]
    public void A_full_squad_is_sold_no_pack()
    {
        for (int id = 1; id <= ZavoConstants.SquadCapMaxCap; id++)
            Own(id);
        StaticData.MetaDataPackData = new PackContainer { GoldPacks = [new PackData { SK = "Pack#Shop#3" }] };
        var product = new Product { metaData = new ShopDataContainer { PK = "Gold", SK = "Pack#Shop#3" } };
        BeMainThread();
        Dialogs.ShowModal(Modal.PackConfirm, new PackConfirmModalOpts(product, ZavoController.PurchaseTypeZavo.FreeCurrency));
        ((Widget)ui.ModalPanel.FindAnywhere("ConfirmButton")!).Press();
        Assert.Equal(Translation.GetText("zavo-squad-full"), ui.OverlayCanvas.Find<Text>("Toast/Text")!.Value);
    }

    [Fact]
    public void Odds_list_a_shiny_card_beside_its_plain_kind()
    {
        var drawn = new PackContents
        {
            packData = [new() { [(int)PlayerCardType.GoldShiny] = 0.01f, [(int)PlayerCardType.Gold] = 0.05f, [0] = 0.94f }]
        };
        var pack = new PackData
        {
            MetaData = new PackMetaDataContainer { Contents = [[drawn], [new PackContents { chance = 1 }]] }
        };
        var panel = new PackWeightingPanel(static () => { });
        BeMainThread();
        panel.SetupWeightingsPanel(pack);
        panel.SetupWeightingsPanel(pack);
        Assert.Equal(
            ["SILVER PLAYERS 94.0% 0%", "GOLD PLAYERS 5.0% 1.0%", "Coins 100%"],
            panel.FindAnywhere("Slots")!.Children.SelectMany(static slot => slot.Children.Skip(1))
                .Select(static row => string.Join(' ', row.Children.OfType<Text>().Select(static text => text.Value)).TrimEnd()));
    }

    [Theory]
    [InlineData(4, 73)]
    [InlineData(8, 72)]
    public void An_offered_player_replaces_a_starter_of_his_position_or_joins_as_twelfth(int position, int rating)
    {
        PlayerData[] starters = [.. Enumerable.Range(1, 11).Select(static id => Own(id, 70).PlayerData)];
        Assert.Equal(rating, SpotlightLandingPromo.GetTeamRatingWithNewPlayer(starters, Know(99, 93, position: position)));
        // A silver card shows 20 less than its footballer's rating, so this one is no better than those who play.
        Assert.Equal(70, SpotlightLandingPromo.GetTeamRatingWithNewPlayer(
            starters, Know(99, 90, PlayerCardType.Silver, position: position)));
    }

    [Fact]
    public void The_home_page_offers_nobody_who_does_no_more_than_the_bench()
    {
        const int Star = 99;
        Account.Tactics.lineUp = [.. Enumerable.Range(1, 11).Select(static id => Own(id, 70).PlayerID)];
        Account.SpotlightPlayer =
            [new SpotlightPlayer { PlayerID = Star, PlayerData = Know(Star, 95, PlayerCardType.GoldShiny) }];
        BeMainThread();
        Widget offer = ui.ScreenContainer.AddChild(SpotlightLandingPromo.Create());
        Assert.True(IsOffered());

        Account.Tactics.lineUp[4] = -1;
        Assert.False(IsOffered());

        Account.Tactics.lineUp[4] = 5;
        Own(Star, 95, PlayerCardType.GoldShiny);
        Assert.False(IsOffered());

        bool IsOffered()
        {
            ZavoController.Instance.Events.Emit(new RefreshSpotlight(false));
            return offer.ActiveSelf;
        }
    }

    [Fact]
    public void The_dialog_the_money_and_every_card_are_heard()
    {
        List<string> heard = [];
        foreach (string name in (string[])["Open", "ReceiveCoins", "ReceiveCash", "CardFlip"])
        {
            Resources.Register(name, () =>
            {
                heard.Add(name);
                return new SoundClip(name, 1_000, new float[1]);
            });
        }
        RewardData contents = Cards(Own(1), Own(2));
        contents.AddedItems = new PackAddedData { FreeCurrency = 1_500, PremiumCurrency = 20 };
        Open(contents);
        for (int frame = 0; frame < 400 && !Part("CollectButton").IsActive; frame++)
            Step(seconds: 0.05f);
        Assert.Equal(["Open", "ReceiveCoins", "ReceiveCash", "CardFlip", "CardFlip"], heard);
    }

    private static RewardData Cards(params Player[] players) =>
        new()
        {
            UpdatedData = new PackUpdatedData
            {
                UpdatedOrNewPlayers = new(players.Select(static card => KeyValuePair.Create(card.PlayerID, card)))
            }
        };

    private static void Open(RewardData contents, bool showsPack = true)
    {
        BeMainThread();
        ZavoController.Instance.Events.Emit(new RewardPackContentsModalOpts(contents, "Gold", showPackAnimation: showsPack));
    }

    private static void Skip()
    {
        Part("SkipButton").Press();
        Step(30, seconds: 0.05f);
    }
}
