namespace Zavo;

/// <summary>Fetches everything that is on sale; what was there before is forgotten.</summary>
public sealed class GetUpdatedShopProducts() : ServerCallTask(AjaxRequest.DataTitles.GetUpdatedShopProducts)
{
    public override void SetupServerCall()
    {
        postData = new() { ["lastUpdated"] = 0 };
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject reply)
    {
        ShopLoader loader = ZavoController.Instance.ShopLoader;
        ShopController shop = loader.Controller;
        // All is read first, so that a reply that breaks off leaves the shelves as they were.
        List<(ProductCategory Category, List<Product> Products)> shelves = [];
        foreach ((string name, JToken? products) in (JObject)reply["data"]!)
        {
            if (CategoryOf(name) is { } category)
                shelves.Add((category, products!.Read<List<Product>>()));
            else
                Debug.LogError($"Product category '{name}' from server, not found in clientside supported cosmetics types.");
        }
        loader.Reset();
        foreach ((ProductCategory category, List<Product> products) in shelves)
            shop.GetCategoryOrCreate((int)category, $"{category}", clearProducts: false).AddProducts(products);
        loader.OnProductsLoaded();
        loader.productToExpireNextTime =
            shop.GetProductClosestToExpiring()?.AvailableUntil ?? CustomerDataController.Instance.ServerTime.AddHours(1);
        AnalyticsEventLogger.LogEvent("serverCallCompleteShopProducts", false);
        return true;
    }

    /// <summary>All kinds of things to wear share one category.</summary>
    private static ProductCategory? CategoryOf(string name)
    {
        if (Enum.TryParse<ZavoConstants.CosmeticType>(name, ignoreCase: true, out _))
            return ProductCategory.Cosmetics;
        return Enum.TryParse(name, ignoreCase: true, out ProductCategory category) ? category : null;
    }
}
