namespace Zavo;

/// <summary>What a purchase, an opened pack or a claimed reward changed.</summary>
public sealed class RewardData
{
    public PackUpdatedData? UpdatedData { get; set; }
    public PackAddedData? AddedItems { get; set; }

    /// <summary>Records of footballers whom the game may not know yet.</summary>
    public OrderedDictionary<int, PlayerData>? NewPlayerData { get; set; }

    public bool HasUpdatedOrNewPlayers() => UpdatedData?.UpdatedOrNewPlayers.Count > 0;
    public bool HasNewPlayers() => NewPlayerData?.Count > 0;
    public bool HasPacks() => UpdatedData?.Packs.Count > 0;
    public bool HasTimedPacks() => UpdatedData?.TimedPacks.Count > 0;
    public bool HasBattlepassChanges() => UpdatedData?.usersBattlePass != null;
    public bool HasFreeCurrency() => UpdatedData?.FreeCurrency >= 0;
    public bool HasPremiumCurrency() => UpdatedData?.PremiumCurrency >= 0;
    public bool HasClubValue() => UpdatedData?.ClubValue >= 0;
    public bool HasKits() => UpdatedData?.CosmeticsKits.Count > 0;
    public bool HasBanners() => UpdatedData?.CosmeticsBanners.Count > 0;
    public bool HasBadges() => UpdatedData?.CosmeticsBadges.Count > 0;
    public bool HasBundles() => UpdatedData?.CosmeticsBundles.Count > 0;

    /// <summary>The first newcomer, or else whoever came once more.</summary>
    public int? FirstPlayer() =>
        NewPlayerData?.Values.FirstOrDefault()?.PlayerID ?? UpdatedData?.UpdatedOrNewPlayers.Values.FirstOrDefault()?.PlayerID;

    /// <summary>The best card of a first pack, as the account holds it.</summary>
    public Player? BestPlayerFirstPack()
    {
        OrderedDictionary<int, Player> owned = ZavoController.Zavoaccount.Players;
        Player? best = BestOf(UpdatedData?.UpdatedOrNewPlayers.Values ?? Enumerable.Empty<Player>());
        return best == null ? null : owned.GetValueOrDefault(best.PlayerID) ?? owned.Values.FirstOrDefault();
    }

    public Player? BestPurchasedPackPlayer() =>
        BestOf(ZavoController.Zavoaccount.GetPlayers(AddedItems?.PlayersReceivedAmounts?.Keys ?? Enumerable.Empty<int>()));

    private static Player? BestOf(IEnumerable<Player> players) =>
        players.MaxBy(static player => player.PlayerData.AdjustedRating);
}
