namespace Zavo;

public static class BattlePassConstants
{
    /// <summary>What a reward is; the numbers are the "itemID" of rewards.</summary>
    public enum BattlePassRewardType
    {
        FreeCurrency, PremiumCurrency, UnopenedPack, ContractCard, MatchReadyCard, SelectedPlayer, RandomPlayer, Cosmetic,
        ClubValue, BattlePassXP, BattlePassLevel, BattlePassPremium,
    }
}
