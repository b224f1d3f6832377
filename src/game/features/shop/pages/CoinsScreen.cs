namespace Zavo;

/// <summary>The amounts in which credits come, from the smallest to the largest.</summary>
public sealed class CoinsScreen() : ShopPage(UIConstants.Screen.Coins, "visitShopCoins")
{
    private readonly Shelf shelf = new() { Padding = Room };
    private WaysToEarn? ways;
    private int mostTiles = int.MaxValue;

    /// <param name="showTopBar">Off where it lies on a page without that bar.</param>
    public static Widget Create(bool showTopBar = true)
    {
        var screen = new CoinsScreen { ShowTopBar = showTopBar };
        if (showTopBar)
            screen.ways = screen.shelf.AddChild(WaysToEarn.Credits());
        return screen.On(new Widget { Content = [screen.shelf] });
    }

    /// <summary>For a page that has less room for it. May be asked before the tiles are there.</summary>
    public void RepopulateShop(int numberOfProducts)
    {
        mostTiles = numberOfProducts;
        if (Object.IsActive && Object.Scene != null)
            ForceSizeOfShop(numberOfProducts);
    }

    public void ForceSizeOfShop(int numberOfProducts) =>
        shelf.Show("shop-earn", [.. DrawProducts().Take(numberOfProducts)], height: ShowTopBar ? 568 : 664);

    public override void RefreshUI()
    {
        ways?.Translate();
        ForceSizeOfShop(mostTiles);
    }

    private static IEnumerable<CreditsTile> DrawProducts() =>
        SmallestFirst(ProductCategory.Credits).Select(static (product, i) => new CreditsTile(product, i + 1));

    protected override void OnEnabled()
    {
        base.OnEnabled();
        RefreshUI();
    }
}
