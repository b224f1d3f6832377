namespace Zavo;

/// <summary>Buys a pack, which the server opens at once; the caller gets what was in it.</summary>
public sealed class BuyPack : ServerCallDelegate
{
    private readonly int packID, purchaseType;

    public BuyPack(int packID, int purchaseType, Action<object>? updateUICallback) : base(AjaxRequest.DataTitles.PacksAPI)
    {
        this.packID = packID;
        this.purchaseType = purchaseType;
        updateDataFunc = updateUICallback;
    }

    public long? Price { get; init; }

    public override void Validate()
    {
        base.Validate();
        if (packID < 0)
            throw new ServerCallException("Pack ID cannot be less than 0");
    }

    public override void SetupServerCall()
    {
        postData["method"] = nameof(ZavoConstants.PackServerCalls.BUY_PACK);
        postData["packID"] = $"{packID}";
        postData["purchaseType"] = purchaseType;
        if (Price is { } price)
            AjaxRequest.ShowPrice(postData, price, (ZavoController.PurchaseTypeZavo)purchaseType);
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data)
    {
        var response = new PurchaseServerResponse(data, "buyPack");
        ZavoController.Instance.ConfigureServerResponse(response);
        return response.RewardData!;
    }
}
