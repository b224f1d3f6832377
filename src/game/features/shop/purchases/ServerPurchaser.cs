namespace Zavo;

/// <summary>Sells for cash and credits: the server does the selling, and this tells the loader what it answered.</summary>
public sealed class ServerPurchaser(ShopLoaderBase loader) : IProductHandler
{
    private EventManager Events => loader.Events;

    public void Run(Product product, int currencyType, bool onSale)
    {
        switch ((ProductCategory)product.CategoryID)
        {
            case ProductCategory.CosmeticBundle:
                Request(new BuyCosmeticBundle(product, currencyType, () => Complete(null)), product);
                break;
            case ProductCategory.Cosmetics:
                Request(new BuyCosmetic(product, currencyType, () => Complete(null)), product);
                break;
            case ProductCategory.Pack:
                long price = product.GetCostByType(currencyType);
                Request(new BuyPack(product.ID, currencyType, Complete) { Price = price }, product);
                break;
            default:
                OrderedDictionary<string, object?> postData = BuyCosmetic.OrderOf(product, currencyType);
                postData["onSale"] = onSale;
                CallServer(postData, AjaxRequest.DataTitles.zavo_BuyNonIapItem, product,
                    ZavoController.Instance.UpdateUserAccount, currencyType);
                break;
        }

        void Complete(object? data) => Events.Emit(new PurchaseComplete(product, currencyType, data));
    }

    private async void Request(ServerCallBase call, Product product)
    {
        call.AddServerErrorListener(error =>
        {
            if (error.ServerCall == call)
                Events.Emit(new PurchaseError(product, ""));
        });
        try
        {
            ZavoController.Instance.ServerCallController.RequestServerCall(call);
        }
        catch (ServerCallException refused)
        {
            // Without a result its tile would wait for ever.
            Debug.LogError($"Product {product.ID} was not bought: {refused.Message}");
            call.EmitServerErrorDel(refused.Message);
        }
        await Task.WhenAny(call.Running);
        call.RemoveServerErrorListener();
    }

    private async void CallServer(OrderedDictionary<string, object?> postData, AjaxRequest.DataTitles dataTitle, Product product,
        Action<JObject, string> updateCallback, int currencyType)
    {
        var request = new AjaxRequest();
        object result = await request.PostAsyncZavoDataCallback(postData, dataTitle, static reply => reply);
        if (result is ServerFailObject failure)
        {
            Debug.LogError(failure.ErrorMsg);
            UIController.Instance.ShowToast(Translation.GetServerText(request.ReasonForPlayer ?? "qev-something-went-wrong"));
            Events.Emit(new PurchaseError(product, request.ReasonForPlayer ?? ""));
            return;
        }
        updateCallback((JObject)result, product.ExternalIdentifier ?? "");
        Events.Emit(new PurchaseComplete(product, currencyType, result));
    }
}
