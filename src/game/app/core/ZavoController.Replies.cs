using static Zavo.ZavoConstants;

namespace Zavo;

// What the server's replies do to the account. Amounts are new totals; what a reply leaves out stays as it is.
public sealed partial class ZavoController
{
    public void UpdateUserAccount(JObject jsonData, string placement) =>
        UpdateUserAccountWithRewards(jsonData.Read<RewardData>(), placement);

    /// <summary>The placement says in the analytics where money came from.</summary>
    public void UpdateUserAccountWithRewards(RewardData? rewardData, string placement)
    {
        if (rewardData == null)
            return;
        if (rewardData.UpdatedData is { UpdatedOrNewPlayers.Count: > 0 } cards)
            Zavoaccount.UpdateUsersPlayers(cards.UpdatedOrNewPlayers);
        if (rewardData.NewPlayerData is { Count: > 0 } records)
            Zavoaccount.PopulateUsersPlayerData(records.Values, false);
        foreach ((int id, Player card) in rewardData.AddedItems?.updatedPlayers ?? [])
            UpdateDuration(id, card);
        if (rewardData.UpdatedData is not { } updated)
            return;
        if (updated.FreeCurrency >= 0)
            Zavoaccount.UpdateFreeCurrency(updated.FreeCurrency, placement);
        if (updated.PremiumCurrency >= 0)
            Zavoaccount.UpdatePremiumCurrency(updated.PremiumCurrency, placement);
        Zavoaccount.UpdatePacks(updated.Packs);
        if (updated.ClubValue >= 0)
            Zavoaccount.UpdateClubValue(updated.ClubValue);
        if (updated.usersBattlePass != null)
            Zavoaccount.battlePassData = updated.usersBattlePass;
        Zavoaccount.AddBadges(updated.CosmeticsBadges);
        Zavoaccount.AddKits(updated.CosmeticsKits);
        Zavoaccount.AddBanners(updated.CosmeticsBanners);
        Zavoaccount.AddBundles(updated.CosmeticsBundles);
        Zavoaccount.AddCornerFlags(updated.CosmeticsCornerFlags);
        Zavoaccount.AddPitchStyles(updated.CosmeticsPitchStyles);
        Zavoaccount.AddSeats(updated.CosmeticsSeats);
        Zavoaccount.UpdateTimedPacks(updated.TimedPacks);
    }

    public void UpdateUserObjectives(JObject jsonData)
    {
        Update("updatedAccountObjectiveData", ChallengeCategory.Account);
        Update("updatedSeasonObjectiveData", ChallengeCategory.Seasonal);
        Update("updatedDailyObjectiveData", ChallengeCategory.Daily);
        Events.Emit(new UpdateObjectives());
        Events.Emit(new UpdateNotificationBlob(NotificationBlobType.Challenges));
        NotificationController.CheckUnclaimedObjectiveRewards();

        void Update(string member, ChallengeCategory category)
        {
            if (jsonData.TryRead(member, out List<Challenge> newer))
                Zavoaccount.UpdateObjectives(newer, category);
        }
    }

    /// <summary>A response that doesn't hold is not applied; its caller gets the <see cref="ServerResponseException"/>.</summary>
    public void ConfigureServerResponse(ServerResponse serverResponse)
    {
        serverResponse.ValidateResponse();
        serverResponse.SetResponseData();
    }

    public void CurrencyErrorChecking(long userCurrency, long cost, string currencyType)
    {
        if (userCurrency >= cost)
            return;
        UIController.Instance.ShowToast(Translation.GetText("zavo-insufficient-funds"));
        throw new InvalidOperationException("Not Enough " + currencyType);
    }

    /// <summary>The records of the cards that the user has from the start; none of them is news.</summary>
    public void UserSetup(List<PlayerData> playerData) => Zavoaccount.PopulateUsersPlayerData(playerData, true);

    private static void UpdateDuration(int id, Player card)
    {
        if (Zavoaccount.Players.TryGetValue(id, out Player? owned))
            owned.Duration = card.Duration;
        else
            Debug.LogError($"The server changed card {id}, which this account doesn't have; the card was left out.");
    }
}
