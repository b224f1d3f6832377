namespace Zavo;

/// <summary>What the shop has of one kind for the stadium: the owned to pick, the others to buy.</summary>
public sealed class StadiumCosmeticModal : BaseModalUI
{
    private const ZavoController.PurchaseTypeZavo Credits = ZavoController.PurchaseTypeZavo.premiumCurrency;

    private readonly Widget background, cosmeticPanel;
    private readonly List<Button> cosmeticButtonInstances = [];
    private bool UItoggled;

    private StadiumCosmeticModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new Panel(Look.Veil.WithAlpha(0.3f)) { Name = "Background", Corner = 0, IgnoresPointer = true }.As(out background),
            new ModalFrame(1_400, 760, hasCloseButton: false)
            {
                Content =
                [
                    new ScrollView
                    {
                        Name = "Content", Grow = 1,
                        Scrolled = new Grid { Name = "CosmeticPanel", Columns = 5, CellHeight = 272 }.As(out cosmeticPanel),
                    },
                ],
            },
            new Row
            {
                Name = "ButtonPanel", Anchor = Anchor.BottomCentre, Margin = 48,
                Content =
                [
                    new QuonButton(Translation.GetText("zavo-back"), icon: Icons.Back, clicked: BackToOverview)
                    {
                        Name = "BackBtn"
                    },
                    new Button(Translation.GetText("stadium-cosmetic-toggle"), clicked: ToggleUI) { Name = "ToggleUIBtn" },
                ],
            },
        ],
    };

    public StadiumCosmetic StadiumCosmeticType { get; set; } = null!;

    public static Widget Create() =>
        new StadiumCosmeticModal(out Widget page) { ModalID = UIConstants.Modal.StadiumCosmetic }.On(page);

    public void InitProducts()
    {
        SetModalTitle(StadiumCosmeticType.Name);
        cosmeticButtonInstances.Clear();
        cosmeticButtonInstances.AddRange(ZavoController.Instance.ShopLoader.Controller
            .GetProductsByCategoryNameAndType(nameof(ProductCategory.Cosmetics), $"{StadiumCosmeticType.cosmeticType}")
            .Select(Cell));
        cosmeticPanel.Replace([.. cosmeticButtonInstances]);
        SetCellHighlightForUsedCosmetic();
    }

    protected override void OnDestroyed() => StadiumCosmeticType?.StopListening();

    private Button Cell(Product product)
    {
        bool isOwned = StadiumCosmeticType.UnlockedIDs.Contains(product.CosmeticID);
        var cell = new Button
        {
            Name = $"Item{product.CosmeticID}", Padding = 16,
            Content =
            [
                new Panel { Name = "Swatch", Margin = (0, 0, 0, 88), Corner = Look.SmallCorner, CatchesPointer = false }
                    .As(out Panel swatch),
                new Image { Name = "Image", WaitsForPicture = true, Margin = (24, 24, 24, 112) }.As(out Image picture),
                new Icon(Icons.Lock) { Name = "Padlock", Anchor = Anchor.TopRight, Margin = 8 }
                    .As(out Widget padlock).Hidden(isOwned),
                new CostButton { Name = "x_Button_Coins", Anchor = Anchor.BottomEdge }.As(out CostButton price).Hidden(isOwned),
            ],
        };
        StadiumCosmeticType.LoadImageCosmeticByType(picture, product.CosmeticID);
        swatch.Fill = Fill.Down(GroundFor(picture.Colour, 0.6f), GroundFor(picture.Colour, 0.8f));
        InitLockedCosmetic(product, cell, price, picture);
        InitUnlockedCosmetic(cell, product.CosmeticID, padlock);
        return cell;
    }

    private static void InitLockedCosmetic(Product product, Button cell, CostButton price, Image picture)
    {
        price.ShowCost($"{product.GetPriceByType((int)Credits)?.Cost}", Credits);
        price.Clicked = () => Events.Emit(new ConfirmStadiumCosmeticPurchaseOpts(product, Credits, cell, picture.Picture));
    }

    /// <summary>A purchase takes the padlock off.</summary>
    private void InitUnlockedCosmetic(Button cell, int id, Widget padlock) => cell.Clicked = () =>
    {
        if (!padlock.ActiveSelf)
            SetSelection(id);
    };

    /// <summary>A shade of the thing's own colour, from which it stands out: black on light, all others on dark.</summary>
    private static Colour GroundFor(Colour colour, float share) =>
        Colour.Lerp(colour, colour == Colour.Black ? Look.Quiet : Look.GroundTop, share);

    private void SetCellHighlightForUsedCosmetic()
    {
        foreach ((int place, Button cell) in cosmeticButtonInstances.Index())
            cell.IsChosen = place == StadiumCosmeticType.ItemID - 1;
    }

    private void SetSelection(int id)
    {
        StadiumCosmeticType.InitSelectionOnclick(id);
        Events.Emit(new SetStadiumCosmeticChanges(StadiumCosmeticType.cosmeticType, id));
        SetCellHighlightForUsedCosmetic();
    }

    private void BackToOverview()
    {
        Events.Emit(new ReturnToOverviewCoroutine());
        CloseModal();
    }

    private void ToggleUI()
    {
        background.SetActive(UItoggled);
        modalTemplate!.SetActive(UItoggled);
        UItoggled = !UItoggled;
    }
}
