/*
 * Runs the shop page for club cosmetics from two values, the current kind and the current shelf
 * within it. Kind buttons go through SwitchProductType and shelf buttons go to SwitchTab, which
 * leads to Draw; that makes new tiles from the catalogue and marks what is owned. New offers lead
 * to RefreshUI, while UpdateShop just marks the tiles at hand. A press on a tile with a price asks
 * for confirmation by an event, so the purchase is not made here.
 */
using System.Globalization;
using static Zavo.ZavoConstants;
using static Zavo.ZavoController;

namespace Zavo;

/// <summary>The kits, badges and nameplates that are on offer today, by kind and by shelf.</summary>
public sealed partial class ClubItemsScreen : ShopPage
{
    private const string Cosmetics = nameof(ProductCategory.Cosmetics);

    /// <summary>
    /// Sets the order of the buttons as well. SwitchTab looks for the kind with First, which throws
    /// if it is not listed, so a new kind must be added here before it can be shown.
    /// </summary>
    private static readonly (CosmeticType Kind, string Title, string Visit)[] kinds =
    [
        (CosmeticType.Kit, "zavo-kits-title", "visitShopClubKits"),
        (CosmeticType.Badge, "zavo-badges-title", "visitShopClubBadges"),
        (CosmeticType.Nameplate, "zavo-nameplates-title", "visitShopClubNameplates"),
    ];

    private CosmeticType currentTab = CosmeticType.Kit;
    /// <summary>
    /// Empty until a shelf is chosen. The first real shelf therefore differs from it and gets
    /// drawn, even when its kind is the starting one.
    /// </summary>
    private string currentSubType = "";
    /// <summary>
    /// Holds just the shelf on show; each Draw replaces the whole list.
    /// </summary>
    private List<ShopTile> tiles = [];

    public void SwitchProductType(CosmeticType kind)
    {
        // Without this, pressing the current kind again would throw the user back to its first
        // shelf.
        if (kind == currentTab)
            return;
        ShowFirstShelf(kind);
        AudioController.Instance?.PlaySideBarSwipe();
    }

    /// <summary>
    /// If the catalogue has no shelf for the kind, the shelf becomes an empty string, not null.
    /// </summary>
    public void ShowFirstShelf(CosmeticType kind) => SwitchTab(kind, SubTypesOf(kind).FirstOrDefault(""));

    /// <summary>Stays on its shelf if the catalogue still has it.</summary>
    public override void RefreshUI()
    {
        // A vanished shelf is replaced by the first one, which SwitchTab draws because it differs.
        // Otherwise Draw is called directly, as SwitchTab would return at once for an unchanged
        // shelf and new offers would not appear.
        List<string> subTypes = SubTypesOf(currentTab);
        if (subTypes.Count > 0 && !subTypes.Contains(currentSubType))
            SwitchTab(currentTab, subTypes[0]);
        else
            Draw();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Hear<RefreshShopCosmeticScreens>(ShowNewOffers);
        // The optional parameter lets MarkPurchased serve both as this handler and as a plain
        // call.
        Hear<UpdateShop>(MarkPurchased);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        MarkPurchased();
        // Stored before the event goes out, so that a listener reading the time finds the new one.
        // The format does not depend on the device's language.
        Settings.Set("VIEWED_SHOP_TIME", DateTime.UtcNow.ToString("O", CultureInfo.InvariantCulture));
        Events.Emit(new UpdateShopNotifications());
    }

    private static List<string> SubTypesOf(CosmeticType kind) => Catalogue.GetProductSubTypes(Cosmetics, $"{kind}");

    private void ShowNewOffers(RefreshShopCosmeticScreens _) => RefreshUI();

    private void SwitchTab(CosmeticType kind, string subType)
    {
        // Keeps a press on the current shelf from drawing again and from logging a second visit.
        if ((kind, subType) == (currentTab, currentSubType))
            return;
        SetCurrentTabAndSubTypeTab(kind, subType);
        Draw();
        AnalyticsEventLogger.LogEvent(kinds.First(known => known.Kind == kind).Visit, false);
    }

    private void SetCurrentTabAndSubTypeTab(CosmeticType kind, string subType) => (currentTab, currentSubType) = (kind, subType);

    private void Draw()
    {
        DrawTypeButtons();
        DrawSubTypeButtons();
        // The field must hold the new tiles before MarkPurchased walks through it, or the marks
        // would go to the old ones.
        tiles = Catalogue.GetProductByCategoryTypeAndSubType(Cosmetics, $"{currentTab}", currentSubType).ConvertAll(DrawProduct);
        MarkPurchased();
        cosmeticsContainer.Replace(tiles.Count == 0 ? EmptyShelf() : ItemContainer(currentTab, tiles));
    }

    private void DrawTypeButtons()
    {
        foreach (((CosmeticType kind, string title, _), Button tab) in kinds.Zip(kindButtons))
            (tab.Text, tab.IsChosen) = (Translation.GetText(title), kind == currentTab);
    }

    /// <summary>The buttons stay, so that the keys stay on the one that was pressed.</summary>
    private void DrawSubTypeButtons()
    {
        List<string> subTypes = SubTypesOf(currentTab);
        // Buttons are added but not removed. Going from five shelves to three leaves five
        // children, the last two hidden, and they are used again when the number grows.
        while (sidebar.Children.Count < subTypes.Count)
            sidebar.AddChild(new Button());
        foreach ((int i, Button tab) in sidebar.Children.Cast<Button>().Index())
        {
            tab.SetActive(i < subTypes.Count);
            // Past the end of the list this gives null; the hidden button then keeps its old text
            // and handler.
            if (subTypes.ElementAtOrDefault(i) is not { } subType)
                continue;
            DrawSubTypeButton(tab, subType);
        }
    }

    private void DrawSubTypeButton(Button tab, string subType)
    {
        (tab.Name, tab.Text, tab.IsChosen) =
            ($"Button-{subType}", Translation.GetText($"zavo-{subType.ToLowerInvariant()}"), subType == currentSubType);
        // Assigned rather than added, because a reused button must lose the handler of its former
        // shelf. The shelf is fixed here, while currentTab is read at the press.
        tab.Clicked = () => SwitchTab(currentTab, subType);
    }

    private ShopTile DrawProduct(Product product)
    {
        // Decided by the first price alone; an empty list does not match and gives the free
        // currency.
        PurchaseTypeZavo currency =
            product.Prices is [{ Name: "premium" }, ..] ? PurchaseTypeZavo.premiumCurrency : PurchaseTypeZavo.FreeCurrency;
        var goods = new CosmeticView(currentTab, product.CosmeticID);
        var tile = new ShopTile(product, currency, Translation.GetServerText(product.Name), LightOf(product), goods);
        if (tile.Cost >= 1)
            DrawButton(tile, goods);
        return tile;
    }

    private static void DrawButton(ShopTile tile, CosmeticView goods)
    {
        Product product = tile.Product;
        // The picture is read when the question is asked, since the load begun by CosmeticView may
        // still be running while the tile is drawn.
        tile.Ask = () => Events.Emit(new ConfirmCosmeticPurchaseModalOpts(product, tile.Currency, tile, goods.Image.Picture));
        tile.PriceViewed = () => AnalyticsEventLogger.LogEvent(
            "inAppProductView", [("cohortID", "NoTest"), ("productID", $"{product.ID}"), ("placement", "clubItemsScreen")]);
    }

    /// <summary>A kit stands in the light of its own colour.</summary>
    private Colour LightOf(Product product) =>
        currentTab == CosmeticType.Kit && StaticData.GetCosmeticKitDataByID(product.CosmeticID)?.MetaData is { } kit
            ? Colour.Lerp(Colour.Hex($"#{kit.shirtColour}"), Look.Quiet, 0.35f)
            : Look.Information.WithAlpha(0.7f);

    /// <summary>It may have come in a bundle or as a reward, too.</summary>
    private void MarkPurchased(UpdateShop? _ = null)
    {
        // Marks are set but not taken back here; a tile without one comes from the next Draw.
        foreach (ShopTile tile in tiles.Where(tile => HasBeenPurchased(tile.Product.CosmeticID, currentTab)))
            tile.ShowPurchased();
    }

    private static bool HasBeenPurchased(int id, CosmeticType kind) => ShopLoader.CheckIfCosmeticIsOwned(kind, id);
}
