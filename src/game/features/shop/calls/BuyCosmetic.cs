namespace Zavo;

/// <summary>Buys something to wear. Its tile shows the waiting, so no spinner covers the page.</summary>
public class BuyCosmetic : ServerCallDelegate
{
    private readonly Product product;
    private readonly int purchaseType;

    public BuyCosmetic(Product product, int purchaseType, Action updateUICallBack)
        : base(AjaxRequest.DataTitles.zavo_BuyNonIapItem)
    {
        this.product = product;
        this.purchaseType = purchaseType;
        updateDataFunc = _ => updateUICallBack();
        showLoadingSpinner = false;
    }

    /// <summary>How the server is asked for any product but a pack.</summary>
    public static OrderedDictionary<string, object?> OrderOf(Product product, int purchaseType)
    {
        OrderedDictionary<string, object?> order =
            new() { ["productType"] = product.Type, ["productID"] = product.ID, ["purchaseType"] = purchaseType };
        AjaxRequest.ShowPrice(order, product.GetCostByType(purchaseType), (ZavoController.PurchaseTypeZavo)purchaseType);
        // Who is featured, and what the next level is, changes under the same number.
        if (product.CategoryID == (int)ProductCategory.Player)
            order["shownPlayer"] = product.metaData?.PlayerID;
        if (product.ExternalIdentifier == SeasonPassRules.LevelBoostProduct)
            order["shownLevel"] = SeasonPassRules.Pass.Level;
        return order;
    }

    public override void Validate()
    {
        base.Validate();
        if (product.ID < 0)
            throw new ServerCallException("Product ID cannot be less than 0");
    }

    public override void SetupServerCall()
    {
        postData = OrderOf(product, purchaseType);
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data)
    {
        ZavoController.Instance.ConfigureServerResponse(new PurchaseServerResponse(data, "serverCall"));
        return data;
    }
}
