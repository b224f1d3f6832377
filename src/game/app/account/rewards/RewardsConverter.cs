using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>Makes the kind of reward that "itemID" names. One that the game does not know becomes an empty place.</summary>
public sealed class RewardsConverter : JsonCreationConverter<RewardItem>
{
    public override RewardItem? Create(Type objectType, JObject jObject) => (RewardsItemIDsServer?)(int?)jObject["itemID"] switch
    {
        RewardsItemIDsServer.FreeCurrency => new FreeCurrencyReward(),
        RewardsItemIDsServer.PremiumCurrency => new PremiumCurrencyReward(),
        RewardsItemIDsServer.UnopenedPack => new PackReward(),
        RewardsItemIDsServer.SelectedPlayer => new PlayerReward(),
        RewardsItemIDsServer.RandomPlayer => new RandomPlayerReward(),
        RewardsItemIDsServer.Cosmetic => new CosmeticReward(),
        RewardsItemIDsServer.ClubValue => new ClubValueReward(),
        RewardsItemIDsServer.BattlePassXP => new BattlePassXPReward(),
        _ => null,
    };
}
