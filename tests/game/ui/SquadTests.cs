using Platform;
using Zavo;
using static Zavo.CardConstants;

public sealed class SquadTests : MenusTest
{
    private readonly List<int> pressed = [];

    public SquadTests()
    {
        for (int i = 0; i < 31; i++)
            Own(100 + i, rating: 50 + i % 10, type: i % 2 == 0 ? PlayerCardType.Gold : PlayerCardType.CaptainCard);
        ui.ChangeScreen(UIConstants.Screen.Landing);
    }

    [Fact]
    public void The_best_come_first_and_equals_keep_their_order()
    {
        List<Player> players = SquadModal.PlayersFor(new SquadModalOpts((_, _) => { }) { excludedPlayersIDs = [109] });
        Assert.Equal([119, 129, 108, 118], players.Take(4).Select(static player => player.PlayerID));
    }

    [Fact]
    public void Pages_and_filters_go_through_the_same_cards()
    {
        SquadModal squad = Open(new SquadModalOpts((player, _) => pressed.Add(player.PlayerID)));
        int perPage = SquadModal.CardsPerPageFor(ui.GraphicsQualitySettings.currentQuality);
        Assert.Equal(perPage, Cards().Count(static card => card.ActiveSelf));
        Find<Button>("NextPageButton").Press();
        Step(frames: 8, seconds: 0.01f);
        Assert.Equal(Math.Min(perPage, 31 - perPage), Cards().Count(static card => card.ActiveSelf));
        Find<Button>("CardTypeFilters/CaptainCard").Press();
        Step(frames: 8, seconds: 0.01f);
        Assert.Equal("1 / 1", Find<Text>("NumberofPages").Value);
        Assert.All(squad.currentPlayersInPage, static player => Assert.Equal(PlayerCardType.CaptainCard, player.CardType));
        Assert.Equal(15, squad.currentPlayersInPage.Count);
        ((Widget)Cards().First()).Press();
        Assert.Equal([109], pressed);
        Assert.True(Dialogs.CheckModalActive(UIConstants.Modal.Squad));
    }

    [Fact]
    public void A_pick_closes_the_squad()
    {
        Open(new ExchangeSelectionSquadModalOpts(
            (player, slot) => pressed.Add(player.PlayerID + slot), 2, PlayerCardType.Gold, []));
        ((Widget)Cards().First()).Press();
        Assert.Equal([110], pressed);
        Assert.False(Dialogs.CheckModalActive(UIConstants.Modal.Squad));
    }

    [Fact]
    public void A_search_goes_through_the_cards_shown_and_leaves_the_colours_chosen()
    {
        Hear<AdvancedSearchModalOpts>();
        SquadModal squad = Open(new SquadModalOpts(static (_, _) => { }));
        Find<Button>("CardTypeFilters/CaptainCard").Press();
        Find<Button>("AdvancedSearchButton").Press();
        List<Player> searched = ((AdvancedSearchModalOpts)raised.Single()).SquadPlayers;
        Assert.Equal(15, searched.Count);

        ZavoController.Instance.Events.Emit(new OnSquadPageCardsFiltered(searched[..3]));
        Dialogs.ReleaseModal(UIConstants.Modal.AdvancedSearch);
        Step(frames: 8, seconds: 0.01f);
        Assert.Equal(searched[..3], squad.currentPlayersInPage);
        Assert.True(Find<Button>("CardTypeFilters/CaptainCard").IsChosen);
        Find<Button>("ResetFiltersButton").Press();
        Step(frames: 8, seconds: 0.01f);
        Assert.True(squad.currentPlayersInPage.Count > 15);
    }

    private static SquadModal Open(SquadModalOpts request)
    {
        ZavoController.Instance.Events.Emit(request);
        Step(frames: 80, seconds: 0.01f);
        return Dialogs.GetActiveModal(UIConstants.Modal.Squad)!.Get<SquadModal>()!;
    }

    private static IEnumerable<SceneObject> Cards() =>
        Dialogs.GetActiveModal(UIConstants.Modal.Squad)!.FindAnywhere("SquadPanel")!.Children;

    private static T Find<T>(string name) where T : class =>
        Dialogs.GetActiveModal(UIConstants.Modal.Squad)!.FindAnywhere("FilterBar")!.Find<T>(name)!;
}
