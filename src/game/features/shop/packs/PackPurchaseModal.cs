namespace Zavo;

/// <summary>What the dialogs that sell a pack share: the offer or its odds, and the button that buys.</summary>
public abstract class PackPurchaseModal : BaseModalUI
{
    private const float WidthOfOdds = 1640, HeightOfOdds = 540;

    private ModalFrame frame = null!;
    private Widget offer = null!, weightsButton = null!;
    private PackWeightingPanel weights = null!;
    private float offerWidth;

    protected CostButton buyButton { get; private set; } = null!;

    protected PackConfirmModalOpts request { get; private set; } = null!;

    protected PackData pack { get; private set; } = null!;

    public override void InitModal(BaseModalEvent opts)
    {
        request = (PackConfirmModalOpts)opts;
        if (PackData.Of(request.PackProduct) is not { } found)
        {
            // Nothing is sold whose odds can't be shown.
            UIController.Instance.ShowToast(Translation.GetText("qev-something-went-wrong"));
            Tween.Delay(this, 0, CloseModal);
            return;
        }
        pack = found;
        weights.SetupWeightingsPanel(pack);
        buyButton.ShowCostOf(request.PackProduct, request.purchaseType);
        ShowOffer();
    }

    public void PurchasePackCheck()
    {
        long cost = request.PackProduct.GetCostByType((int)request.purchaseType);
        if (ShopTile.ValidatePurchase(cost, request.purchaseType) && SquadCapState.HasRoomOrSaysSo())
            ZavoController.Instance.ShopLoader!.PurchaseProduct((int)request.purchaseType, request.PackProduct);
    }

    public void ToggleWeights(bool show)
    {
        offer.SetActive(!show);
        weightsButton.SetActive(!show);
        weights.SetActive(show);
        frame.Width = show ? WidthOfOdds : offerWidth;
        // Whoever reads the odds has not bought yet, and the next Enter must not.
        if (show)
            InterfaceHost.GoOnAt(weights.Closing);
    }

    protected abstract void ShowOffer();

    protected Widget MakePage(float width, Widget content)
    {
        (offerWidth, offer) = (width, content);
        frame = new ModalFrame(width)
        {
            Content =
            [
                offer,
                weights = new PackWeightingPanel(() => ToggleWeights(false)) { Height = HeightOfOdds }.Hidden(),
                new Row
                {
                    Name = "Buttons", Gather = 1,
                    Content =
                    [
                        weightsButton = new QuonButton(Translation.GetText("drop-chance"),
                            icon: Icons.Information, clicked: () => ToggleWeights(true))
                        {
                            Name = "DropChanceButton",
                        },
                        buyButton = new CostButton(ButtonKind.Main, PurchasePackCheck)
                        {
                            Name = "ConfirmButton", MinWidth = 400, Height = 88, Padding = (28, 12),
                        },
                    ],
                },
            ],
        };
        return this.On(new Widget { Content = [frame] });
    }
}
