namespace Zavo;

/// <summary>Buys a kit with its badge and nameplate, which are then shown like the contents of a pack.</summary>
public sealed class BuyCosmeticBundle(Product product, int purchaseType, Action updateUICallBack)
    : BuyCosmetic(product, purchaseType, updateUICallBack)
{
    public override object ServerCallBack(JObject data)
    {
        if (CustomerDataController.JsonDataGetSuccess(data))
            PackOpeningController.OpenPackNoAnimation(data, "", "CosmeticBundle");
        return data;
    }
}
