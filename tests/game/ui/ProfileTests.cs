using Platform;
using Zavo;
using static Zavo.CardConstants;

public sealed class ProfileTests : MenusTest
{
    private const int Keeper = 1, CentreBack = 4;

    public ProfileTests() => ZavoMetaData.MetaData.CardCashValues = new CardCashValues();

    [Theory]
    [InlineData(17, CentreBack, 1, PlayerCardType.Silver, true)]
    [InlineData(16, CentreBack, 1, PlayerCardType.Silver, false)]
    [InlineData(20, Keeper, 2, PlayerCardType.Silver, true)]
    [InlineData(20, Keeper, 1, PlayerCardType.Silver, false)]
    [InlineData(20, CentreBack, 1, PlayerCardType.CaptainCard, false)]
    [InlineData(20, CentreBack, 1, PlayerCardType.GoldShiny, false)]
    public void Only_who_can_be_spared_is_for_sale(int cards, int position, int keepers, PlayerCardType type, bool isForSale)
    {
        for (int id = 1; id <= cards; id++)
            Own(id).PlayerData.Position = CentreBack;
        for (int id = 1; id <= keepers; id++)
            Account.Players[id].PlayerData.Position = Keeper;
        Player shown = Account.Players[position == Keeper ? 1 : cards];
        shown.PlayerData.CardType = (int)type;

        Open(shown);
        Assert.Equal(isForSale, Part("TopPanel/ReleasePlayerBtn").ActiveSelf);
        Assert.Equal(!isForSale && type == PlayerCardType.Silver, Part("Content/PlayerContent/NotForSale").ActiveSelf);
        Assert.Equal(type == PlayerCardType.Silver, Part("TopPanel/PlayerClubValueBox").ActiveSelf);
        Assert.Equal(type == PlayerCardType.GoldShiny, Part("Content/PlayerContent/ShinyExplanationBox").ActiveSelf);
        Assert.Equal(position == Keeper, Part("Content/PlayerContent/PlayerStats/CleanSheets").ActiveSelf);
        Assert.Equal(position != Keeper, Part("Content/PlayerContent/PlayerStats/Goals").ActiveSelf);
    }

    [Fact]
    public void Who_is_sold_leaves_the_dialogs()
    {
        Hear<OnPlayerReleased>();
        Open(Own(3));
        ZavoController.Instance.Events.Emit(new ReleasePlayersCall(false));
        Assert.Empty(Dialogs.ActiveModals);
        Assert.Equal(3, ((OnPlayerReleased)raised.Single()).Player.PlayerID);
    }

    [Fact]
    public void The_squads_tutorial_explains_the_first_card_and_takes_its_profile_away()
    {
        BeMainThread();
        Own(3).PlayerData.Surname = "Marlow";
        Own(4);
        var step = new SquadScreenTutorial("zavo-tut-tactics-1", UIConstants.TutorialPosition.BottomLeft);
        new ScreenTutorial(UIConstants.Screen.Tactics, [step]).ShowTutorialModal();
        Step(3);
        Assert.EndsWith("MARLOW", ((Text)Part("TopPanel/Text")).Value.ToUpperInvariant());

        ZavoController.Instance.Events.Emit(new NextTutorialStep(1));
        Assert.Empty(Dialogs.ActiveModals);
    }

    [Fact]
    public void Training_needs_a_free_place()
    {
        Hear<TrainingDrillsSelectionModalOpts>();
        StaticData.TrainingFeatureUnlocks = Newtonsoft.Json.JsonConvert.DeserializeObject<Dictionary<int, TrainingFeatureUnlock>>(
            Resources.Load<string>("TrainingFeatureUnlockJson")!);
        Settings.Set($"{TutorialController.PrefScreenPrependKey}{(int)UIConstants.Screen.Facilities}", 1);
        Account.Training.TrainingSlots = [new() { PlayerID = 9, DrillState = 1 }];
        Open(Own(3));
        TrainingShortcut.Open(3);
        Assert.Equal([UIConstants.Modal.PlayerProfile], Dialogs.ActiveModals);

        Account.Training.TrainingSlots.Add(new TrainingSlot());
        TrainingShortcut.Open(3);
        Step(5);
        Assert.Equal(UIConstants.Screen.Facilities, UIController.CurrentScreen);
        Assert.Equal((3, 1),
            raised.Cast<TrainingDrillsSelectionModalOpts>().Select(asked => (asked.playerID, asked.slotID)).Single());
    }

    [Theory]
    [InlineData(-1, "Add Player", false)]
    [InlineData(7, "Swap player", true)]
    public void The_menu_of_a_place_offers_what_its_holder_allows(int playerID, string swap, bool hasConsumable)
    {
        BeMainThread();
        Hear<SwapPlayerModalOpts>();
        PlayerActionModal menu = ui.ScreenContainer.AddChild(new PlayerActionModal());
        menu.InitActionsParams(new TacticPlayerClicked(CentreBack, playerID, 2, default), () => menu.SetActive(false));
        Button swapButton = menu.Find<Button>("Content/SwapPlayerBtn")!;
        Assert.Equal((swap, hasConsumable), (swapButton.Text, menu.Find("Content/ApplyConsumableBtn")!.ActiveSelf));

        swapButton.Press();
        var request = (SwapPlayerModalOpts)raised.Single();
        Assert.Equal(
            (CentreBack, playerID, 2, false), (request.Position, request.PlayerID, request.LineupIndex, menu.ActiveSelf));
    }

    private void Open(Player player)
    {
        BeMainThread();
        ZavoController.Instance.Events.Emit(new PlayerProfileModalOpts(player, false));
        Step(3);
    }

    private SceneObject Part(string path) =>
        Dialogs.GetActiveModal(UIConstants.Modal.PlayerProfile)!.Find($"Modal_Template/{path}")
        ?? throw new ArgumentException($"The profile has no {path}.");
}
