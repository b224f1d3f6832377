using Platform;
using Zavo;
using static Zavo.CardConstants;

public sealed class SquadCapTests : MenusTest
{
    [Fact]
    public void The_weakest_outside_the_line_up_are_sold()
    {
        for (int id = 30; id >= 1; id--)
            Own(id, rating: 60 + id);
        Own(31, rating: 50, PlayerCardType.Green);
        Account.Tactics.lineUp = [1, 2, 3, 4, 5];
        Assert.Equal(Enumerable.Range(6, 10), SquadCapSellModal.PickWeakest(PlayerCardType.Gold, 10));
    }

    [Fact]
    public void A_type_is_sold_by_as_many_as_there_are_of_it()
    {
        ZavoMetaData.MetaData.CardCashValues = new CardCashValues();
        for (int id = 1; id <= 25; id++)
            Own(id);
        Dialogs.ShowModal(UIConstants.Modal.SquadCapSell);

        SceneObject row = ui.ModalPanel.FindAnywhere("Gold")!;
        Assert.Equal(
            [("5", true), ("10", true), ("25", true), ("50", false)],
            new[] { 5, 10, 25, 50 }.Select(size => (Button)row.FindAnywhere($"Sell{size}")!)
                .Select(static button => (button.Text, button.Interactable)));
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(7, false)]
    public void Who_asks_for_more_than_can_go_is_told_how_many_do(int inLineUp, bool asks)
    {
        ZavoMetaData.MetaData.CardCashValues = new CardCashValues();
        for (int id = 1; id <= 30; id++)
            Own(id, type: id <= 7 ? PlayerCardType.Gold : PlayerCardType.Silver).PlayerData.Position = 1;
        Account.Tactics.lineUp = [.. Enumerable.Range(1, inLineUp)];
        Dialogs.ShowModal(UIConstants.Modal.SquadCapSell);

        ((Button)ui.ModalPanel.FindAnywhere("Gold")!.FindAnywhere("Sell5")!).Press();
        Assert.EndsWith($": {7 - inLineUp}", ui.OverlayCanvas.Find<Text>("Toast/Text")!.Value);
        Assert.Equal(asks, Dialogs.CheckModalActive(UIConstants.Modal.Generic));
    }

    [Theory]
    [InlineData(20, 0, 20, "Your club needs at least 16 players.")]
    [InlineData(30, 0, 1, "Your club needs a goalkeeper.")]
    public void A_sale_that_would_break_the_team_is_refused(int cards, int inLineUp, int keeper, string reason)
    {
        ZavoMetaData.MetaData.CardCashValues = new CardCashValues();
        for (int id = 1; id <= cards; id++)
            Own(id, rating: 60 + id);
        Account.Players[keeper].PlayerData.Position = 1;
        Account.Tactics.lineUp = [.. Enumerable.Range(1, inLineUp)];
        Dialogs.ShowModal(UIConstants.Modal.SquadCapSell);

        ((Button)ui.ModalPanel.FindAnywhere("Gold")!.FindAnywhere("Sell5")!).Press();
        Assert.Equal(reason, ui.OverlayCanvas.Find<Text>("Toast/Text")!.Value);
    }

    [Fact]
    public void The_way_to_the_exchange_leaves_no_dialog_in_front_of_it()
    {
        Resources.Register<SceneObject>("Screens/PlayerExchangeOptionsScreen", static () => new Widget());
        Dialogs.ShowModal(UIConstants.Modal.Collection);
        var warning = new SquadCapWarningOpts(SquadCapState.AccountPlayerCapState.Warning);
        ZavoController.Instance.Events.Emit(warning);
        Assert.Equal(2, Dialogs.ModalCount);
        warning.OnConfirm!();
        Assert.Equal((UIConstants.Screen.PlayerExchangeOptions, 0), (UIController.CurrentScreen, Dialogs.ModalCount));
    }

    [Theory]
    [InlineData(230, 234, "", false)]
    [InlineData(230, 237, "Your squad is nearly full.", true)]
    [InlineData(236, 240, "", true)]
    [InlineData(235, 246, "", true)]
    [InlineData(270, 270, "", false)]
    [InlineData(268, 270, "Your squad is full. Sell or exchange players to make room.", true)]
    public void New_cards_warn_when_they_cross_a_threshold(int before, int after, string words, bool asks)
    {
        for (int id = 1; id <= after; id++)
            Own(id);
        BeMainThread();
        var text = new Text();
        SquadCapWarningText warning = ui.ScreenContainer.AddChild(text).Add<SquadCapWarningText>();
        warning.SquadCapCheck(after - before);
        warning.ShowWarningModalIfNeeded();
        Assert.Equal((words, asks), (text.Value, Dialogs.CheckModalActive(UIConstants.Modal.Generic)));
    }
}
