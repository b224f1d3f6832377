namespace Zavo;

/// <summary>Cash for credits, from the smallest amount to the largest.</summary>
public sealed class CashScreen() : ShopPage(UIConstants.Screen.Cash, "visitShopCash")
{
    private readonly Shelf shelf = new() { Padding = Room };

    public static Widget Create()
    {
        var screen = new CashScreen();
        return screen.On(new Widget { Content = [screen.shelf] });
    }

    public override void RefreshUI() =>
        shelf.Show(
            "advert-cash", [.. SmallestFirst(ProductCategory.Cash).Select(static (product, i) => new CashTile(product, i + 1))]);
}
