namespace Zavo;

public sealed class PurchaseSpotlightPlayersResponse(JObject jsonData, int playerID) : ServerResponse(jsonData)
{
    public List<SpotlightPlayer> spotlightData { get; private set; } = [];
    public Player playerPurchased { get; private set; } = new();
    public UpdatedCurrency updatedCurrency { get; private set; } = new();

    public override void SetResponseData()
    {
        updatedCurrency = SetCurrencyValuesWithData();
        spotlightData = Data["Spotlight"]!.Read<List<SpotlightPlayer>>();
        playerPurchased = Data["PlayerObject"]![$"{playerID}"]!.Read<Player>();
        base.SetResponseData();
    }

    public override void UpdateUsersAccount(string placement)
    {
        const string reason = "PurchaseSpotlightPlayer";
        ZavoAccount account = ZavoController.Zavoaccount;
        updatedCurrency.ApplyCredits(reason);
        updatedCurrency.ApplyCash(reason);
        // An older server leaves it out.
        if (Data.TryRead("updatedClubValue", out long clubValue))
            account.UpdateClubValue(clubValue);
        account.SpotlightPlayer = SpotlightPlayersResponse.BestFirst(spotlightData);
        // Owned first, since only records of owned players are marked as new.
        account.AddPlayers([playerPurchased]);
        if (spotlightData.Find(offer => offer.PlayerID == playerID)?.PlayerData is { } record)
            account.PopulateUsersPlayerData([record], false);
        StaticData.AddPlayerData([.. spotlightData.Select(static offer => offer.PlayerData).OfType<PlayerData>()]);
        ZavoController.Instance.Events.Emit(
            new RewardedPlayerModalEvent(new PlayerRewardInfo(playerID), UIConstants.Screen.Spotlight));
    }
}
