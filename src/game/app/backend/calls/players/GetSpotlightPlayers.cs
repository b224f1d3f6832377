namespace Zavo;

/// <summary>Fetches the players on offer, or has them exchanged for others.</summary>
public sealed class GetSpotlightPlayers : ServerCallTask
{
    private readonly string refreshType;
    private readonly int refreshNumber;

    /// <param name="refreshType">How others are asked for; empty to see those of today.</param>
    public GetSpotlightPlayers(EventBase? postCallEvent, int refreshNumber, string refreshType)
        : base(AjaxRequest.DataTitles.GetSpotlightPlayers)
    {
        this.refreshNumber = refreshNumber;
        this.refreshType = refreshType;
        requiresToken = true;
        if (postCallEvent != null)
            OnPostServerCall = _ => ZavoController.Instance.Events.Emit(postCallEvent);
    }

    /// <summary>In credits, for others that are paid.</summary>
    public long? Price { get; init; }

    public override void SetupServerCall()
    {
        postData = [];
        if (refreshType != "")
            postData["type"] = refreshType;
        if (Price is { } price)
            AjaxRequest.ShowPrice(postData, price, ZavoController.PurchaseTypeZavo.premiumCurrency);
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data)
    {
        ZavoController.Instance.ConfigureServerResponse(new SpotlightPlayersResponse(data, refreshNumber));
        AnalyticsEventLogger.LogEvent("serverCallCompleteSpotlight", false);
        return data;
    }
}
