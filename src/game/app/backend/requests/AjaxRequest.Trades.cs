using static Zavo.ZavoController;

namespace Zavo;

// Requests that change what the user has. Whoever gives something for it must know the account as it is now.
public sealed partial class AjaxRequest
{
    private const string PriceField = "shownPrice";

    /// <summary>An advert's reward is asked for by the road of a saved profile, which changes nothing else by itself.</summary>
    public bool BringsReward { get; set; }

    /// <summary>Writes into an order what its button said. The server takes no more.</summary>
    public static void ShowPrice(OrderedDictionary<string, object?> order, long price, PurchaseTypeZavo currency) =>
        order[PriceField] = currency == PurchaseTypeZavo.FreeCurrency
            ? new { Credits = 0L, Cash = price }
            : new { Credits = price, Cash = 0L };

    private static bool GivesSomething(OrderedDictionary<string, object?> body, DataTitles title) =>
        body.ContainsKey(PriceField) || title == DataTitles.zavo_SellPlayers;

    /// <summary>The shop fetches these by itself when the day turns, so they may be newer than the account.</summary>
    private static bool IsOnTodaysShelf(OrderedDictionary<string, object?> body) =>
        body.GetValueOrDefault("productType") is "Kit" or "Badge" or "Nameplate"
        && StaticData.ShopMetaData?.shopRegenTimestampAdjusted > CustomerDataController.Instance.ServerTime;

    /// <summary>These would else be paid or claimed in the season that has begun meanwhile.</summary>
    private static bool IsOfSeason(DataTitles title) =>
        title is DataTitles.zavo_BuyNonIapItem or DataTitles.ClaimRewardAPI or DataTitles.ClaimCompletedObjective;

    private bool ChangesAccount(OrderedDictionary<string, object?> body, DataTitles title) => BringsReward || title switch
    {
        DataTitles.GetSpotlightPlayers => body.ContainsKey("type"),
        DataTitles.GroupAPI => body["method"] is not nameof(ZavoConstants.GroupAPICalls.GET_GROUP),
        DataTitles.PacksAPI or DataTitles.FacilitiesAPI or DataTitles.zavo_CompleteTrainingFacilityUpgrade
            or DataTitles.zavo_PurchasePlayer or DataTitles.ExchangePlayers or DataTitles.AddPlayerPick
            or DataTitles.OpenEOSRewardPack or DataTitles.PurchaseNextEOSPack => true,
        _ => IsOfSeason(title) || GivesSomething(body, title),
    };
}
