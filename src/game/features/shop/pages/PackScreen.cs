using static Zavo.ZavoController;

namespace Zavo;

/// <summary>The packs that are always there: for cash where they have such a price, else for credits.</summary>
public sealed class PackScreen() : ShopPage(UIConstants.Screen.Pack, "visitShopPacks")
{
    private readonly Shelf shelf = new() { Padding = Room };
    private List<Widget> tiles = [];

    public static Widget Create()
    {
        var screen = new PackScreen();
        return screen.On(new Widget { Content = [screen.shelf] });
    }

    public override void RefreshUI() => shelf.Show("shop-packs", tiles =
    [
        .. from product in Catalogue.GetAvailableProductsByName(nameof(ProductCategory.Pack))
           where product.metaData?.PK != ZavoConstants.PackTypeCustom
           let isForCash = product.GetPriceByType((int)PurchaseTypeZavo.FreeCurrency) != null
           select new PackTile(product, isForCash ? PurchaseTypeZavo.FreeCurrency : PurchaseTypeZavo.premiumCurrency),
    ]);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SetUpAnimation(new ShopPackFloatAnimation([.. tiles]));
    }
}
