namespace Zavo;

/// <summary>Buys a better reward for the past season.</summary>
public sealed class PurchaseNextEOSPack : ServerCall
{
    private readonly string packID;

    public PurchaseNextEOSPack(string packID, Action? postCall) : base(AjaxRequest.DataTitles.PurchaseNextEOSPack)
    {
        this.packID = packID;
        PostSerCallDel = postCall;
    }

    /// <summary>In credits.</summary>
    public long? Price { get; init; }

    public override void Validate()
    {
        base.Validate();
        if (string.IsNullOrEmpty(packID))
            throw new ServerCallException("pack ID missing from purchase");
    }

    public override void SetupServerCall()
    {
        postData["packID"] = packID;
        if (Price is { } price)
            AjaxRequest.ShowPrice(postData, price, ZavoController.PurchaseTypeZavo.premiumCurrency);
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement)
    {
        if (data["data"] is not JObject news || !CustomerDataController.JsonDataGetSuccess(data))
            return;
        ZavoAccount account = ZavoController.Zavoaccount;
        long before = account.Club_Value;
        account.endOfSeasonData = news["updatedEndOfSeason"]!.Read<EndOfSeasonData>();
        if (news.TryRead(ServerResponse.CurrencyDataKey, out UpdatedCurrency money))
            money.ApplyCredits("PurchaseNextEOSPack");
        if (news.TryRead("updatedClubValue", out long value))
            account.UpdateClubValue(value);
        foreach (PlayerPicks picks in account.endOfSeasonData.PlayerPicks)
            StaticData.AddPlayerData(picks.PlayerData);
        AnalyticsEventLogger.LogEvent(
            "upgradedEndOfSeasonPack",
            new Dictionary<string, string>
            {
                ["clubValuePointsPrior"] = $"{before}",
                ["upgradedPackType"] = account.endOfSeasonData.packAchieved ?? "",
                ["clubValuePointsPost"] = $"{account.Club_Value}",
            },
            false);
    }
}
