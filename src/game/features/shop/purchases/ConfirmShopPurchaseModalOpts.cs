using static Zavo.ZavoController;

namespace Zavo;

/// <summary>Asks before a product is bought: what, for how much, and with a picture of it.</summary>
public class ConfirmShopPurchaseModalOpts : GenericModalOpts
{
    public Product Product { get; }
    public PurchaseTypeZavo PurchaseType { get; }
    public AddressableData.AddressableSpriteType AddressableSpriteType { get; private set; } =
        AddressableData.AddressableSpriteType.None;
    public Picture? CosmeticSprite { get; }
    public bool UseDivisionBasedPrices { get; }

    /// <summary>The shop's tile from which the purchase began.</summary>
    public SceneObject? ButtonContainer { get; protected init; }

    public ConfirmShopPurchaseModalOpts(Product product, Picture? picture, bool useDivisionBasedPrices)
        : this(product, PurchaseTypeZavo.premiumCurrency, picture, useDivisionBasedPrices) { }

    protected ConfirmShopPurchaseModalOpts(Product product, PurchaseTypeZavo purchaseType, Picture? picture,
        bool useDivisionBasedPrices)
    {
        Product = product;
        PurchaseType = purchaseType;
        CosmeticSprite = picture;
        UseDivisionBasedPrices = useDivisionBasedPrices;
        OnConfirm = Purchase;
    }

    protected Price? Price => Product.GetPriceByType((int)PurchaseType);

    public bool ProductHasPrice() => Price != null;

    protected override void InitModalData()
    {
        TextComponents[6].Parent?.SetActive(false);
        modalImage.SetActive(true);
        if (CosmeticSprite != null)
            (modalImage.Picture, modalImage.Width, modalImage.Height) = (CosmeticSprite, 640, 320);
        if (Price is not { } price)
        {
            UIController.Instance.ShowToast(Translation.GetText("zavo-cost-not-obtained").Replace("{ProductName}", Product.Name));
            CloseModal();
            return;
        }
        AssignSpriteType(PurchaseType);
        string cost = CostText(price);
        TextComponents[0].Value = Translation.GetText("confirm");
        TextComponents[1].Value = Translation.GetText("zavo-product-purchase-confirmation")
            .Replace("{Name}", GetProductName())
            .Replace("{Cost}", cost)
            .Replace("{PurchaseType}", GetPaymentTypeString());
        TextComponents[1].Style = Look.Section;
        TextComponents[2].Value = TextComponents[4].Value = LabelText(price);
        // What the season sells goes with it, and the page that asked can't hear of that below the question.
        contentContainer.Add(new Countdown(
            static () => CustomerDataController.Instance.MinorSeasonTimeLeft, ended: SeasonWidgets.LeaveSeason));
    }

    protected virtual string CostText(Price price) => Helpers.FormatNumberString(Product.GetCostByType(price.ID));

    /// <summary>What stands on the button that pays.</summary>
    protected virtual string LabelText(Price price) => CostText(price);

    protected void AssignSpriteType(PurchaseTypeZavo purchaseType)
    {
        AddressableSpriteType = purchaseType switch
        {
            PurchaseTypeZavo.premiumCurrency => AddressableData.AddressableSpriteType.Coins,
            PurchaseTypeZavo.FreeCurrency => AddressableData.AddressableSpriteType.CashHQ,
            _ => AddressableData.AddressableSpriteType.None,
        };
        AssignImageToButton(AddressableSpriteType, 1);
    }

    /// <summary>As the question speaks of it.</summary>
    public virtual string GetProductName() => (ProductCategory)Product.CategoryID switch
    {
        ProductCategory.Cash => $"{Helpers.FormatNumberString(Product.Quantity)} {Translation.GetText("coins-in-sentence")}",
        ProductCategory.Cosmetics when Product.CosmeticType is <= ZavoConstants.CosmeticType.Nameplate and var kind =>
            Translation.GetText($"{kind}-in-question"),
        ProductCategory.SeasonPass => Translation.GetText(
            Product.Name.Contains("Season Level Upgrade") ? "season-level-in-question" : "season-pass-in-question"),
        ProductCategory.Player => Writing.InCapitals(Product.Name),
        _ => Writing.InCapitals(Translation.GetServerText(Product.Name)),
    };

    public string GetPaymentTypeString() => Helpers.CurrencyInSentence(PurchaseType);

    /// <summary>Nothing is asked before the shop has its products.</summary>
    private static ShopLoader Shop => Instance.ShopLoader!;

    protected void Purchase() => Shop.PurchaseProduct((int)PurchaseType, Product);

    /// <summary>
    /// Buys and hears of the result of this one purchase. The same product can be bought again, and that is
    /// none of this request's business.
    /// </summary>
    protected void Purchase(Action completed, Action failed)
    {
        EventManager results = Shop.Events;
        results.AddListener<PurchaseComplete>(OnComplete);
        results.AddListener<PurchaseError>(OnError);
        Purchase();

        void OnComplete(PurchaseComplete result) => End(result.product, completed);

        void OnError(PurchaseError result) => End(result.product, failed);

        void End(Product product, Action action)
        {
            if (product.ID != Product.ID)
                return;
            results.RemoveListener<PurchaseComplete>(OnComplete);
            results.RemoveListener<PurchaseError>(OnError);
            action();
        }
    }
}
