using Platform;
using Zavo;
using Modal = Zavo.UIConstants.Modal;

public sealed class PurchaseTests : MenusTest
{
    private readonly Product kit = new()
    {
        ID = 7, Name = "Kit", CategoryID = (int)ProductCategory.Cosmetics, Type = "Kit", OnSale = true,
        Prices = [new() { ID = (int)ZavoController.PurchaseTypeZavo.premiumCurrency, Cost = 4000, SaleCost = 2500 }],
    };

    [Theory]
    [InlineData(2500, "2,500")]
    [InlineData(0, "4,000")]
    public void The_question_names_the_price_that_is_paid(int saleCost, string named)
    {
        kit.Prices[0].SaleCost = saleCost;
        Ask(kit);
        Assert.Contains(named, Dialogs.GetActiveModal(Modal.Generic)!.Find<Text>("Modal_Template/Content/ContentText")!.Value);
    }

    [Fact]
    public void An_offer_that_runs_out_closes_its_own_question_only()
    {
        Ask(kit);
        Dialogs.CloseAllModal();
        Step();
        Dialogs.ShowModal(Modal.Collection);
        ZavoController.Instance.Events.Emit(new AwaitingShopRegen());
        Assert.Equal([Modal.Collection], Dialogs.ActiveModals);

        Ask(kit);
        ZavoController.Instance.Events.Emit(new AwaitingShopRegen());
        Assert.Equal([Modal.Collection], Dialogs.ActiveModals);
    }

    [Fact]
    public void What_has_no_price_cannot_be_bought()
    {
        kit.Prices.Clear();
        Ask(kit);
        Assert.Empty(Dialogs.ActiveModals);
        Assert.Equal(Translation.GetText("zavo-cost-not-obtained").Replace("{ProductName}", kit.Name),
            ui.OverlayCanvas.Find<Text>("Toast/Text")!.Value);
        Assert.True(ui.ScreenContainer.IsActive && ui.ScreenContainer is Widget { CanInteract: true });
    }

    [Fact]
    public void Who_has_no_gems_for_coins_either_is_led_to_the_next_match()
    {
        BeMainThread();
        (Account.ZavoCash, Account.ZavoCredits) = (0, 0);
        ZavoController.Instance.Events.Emit(
            new InsuficientFundsModalOpts(ZavoController.PurchaseTypeZavo.FreeCurrency, 500));
        Step(3);
        ((Button)Dialogs.GetActiveModal(Modal.InsuficientFunds)!.FindAnywhere("earn-match")!).Press();
        Step(3);
        Assert.Equal((UIConstants.Screen.Tactics, 0), (UIController.CurrentScreen, Dialogs.ModalCount));
    }

    private static void Ask(Product product)
    {
        BeMainThread();
        ZavoController.Instance.Events.Emit(new ConfirmCosmeticPurchaseModalOpts(
            product, ZavoController.PurchaseTypeZavo.premiumCurrency, new Button("Tile"), null));
        Step();
    }
}
