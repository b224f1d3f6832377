/*
 * Applies a reply with spotlight players to the account: credits, player data, refresh timer and
 * count, and the sorted offers. ValidateResponse must pass first, since UpdateUsersAccount reads
 * most fields without checking that they are there.
 */
namespace Zavo;

public sealed class SpotlightPlayersResponse(JObject jsonData, int refreshNumber) : ServerResponse(jsonData)
{
    public override void ValidateResponse()
    {
        base.ValidateResponse();
        if ((string?)Data["error"] is { } error)
            throw new ServerResponseException(error);
    }

    public override void UpdateUsersAccount(string placement)
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        var players = Data["SpotlightPlayer"]!.Read<List<SpotlightPlayer>>();
        SetCurrencyValuesWithData().ApplyCredits("spotlightRefresh");
        // OfType drops offers without player data here; they stay in the list that the account
        // keeps.
        StaticData.AddPlayerData([.. players.Select(static offer => offer.PlayerData).OfType<PlayerData>()]);
        account.PlayerSpotlightRefreshTimer = Data["SpotlightRefreshTimer"]!.Read<long>();
        NotificationController.SendSpotlightRefresh();
        account.SpotlightRefreshCount = Data["SpotlightRefreshCount"]!.Read<int>();
        account.SpotlightPlayer = BestFirst(players);
        if (refreshNumber > 0)
            AnalyticsEventLogger.LogEvent("refreshSpotlightCredits", "refreshNumber", $"{refreshNumber}", false);
    }

    /// <summary>
    /// A missing rating counts as lowest: 80, none, 91 become 91, 80, none. Equal ratings keep
    /// their order.
    /// </summary>
    public static List<SpotlightPlayer> BestFirst(IEnumerable<SpotlightPlayer> players) =>
        [.. players.OrderByDescending(static offer => offer.PlayerData?.AdjustedRating)];
}
