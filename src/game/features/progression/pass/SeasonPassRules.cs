namespace Zavo;

/// <summary>How the user's season pass is read against the table of its levels.</summary>
internal static class SeasonPassRules
{
    public const string PremiumProduct = "qev_seasonpass", LevelBoostProduct = "vorn_seasonpass_levelupgrade";
    public const string FreePicture = "SeasonPassFree", PremiumPicture = "SeasonPassGold";

    public static UsersBattlePass Pass => ZavoController.Zavoaccount.battlePassData;

    public static List<BattlePassLevel> Levels => StaticData.BattlePassData ?? [];

    public static long XPInLevel => Pass.Level < 1 ? Pass.XP : Pass.XP - Levels[Pass.Level].XPAccumlated;

    public static long XPInBucket => Math.Max(0, Pass.XP - ZavoConstants.MaxBattlePassXP);

    /// <summary>Until the bonus is claimed, no more fits in.</summary>
    public static bool FillsBonus =>
        Pass.IsPremium && Pass.Level == ZavoConstants.MaxSeasonPassLevel && Pass.XP < ZavoConstants.MaxOverflowXP;

    public static string Progress(long xp, long needed) => $"{xp}/{needed}";

    public static EventManager ShopEvents => ZavoController.Instance.ShopLoader.Events;

    public static Product? FindProduct(string externalID) =>
        ZavoController.Instance.ShopLoader.Controller.GetProductByExternalID(externalID);

    public static long CreditsFor(Product product) => product.GetCostByType((int)ZavoController.PurchaseTypeZavo.premiumCurrency);

    public static void AskToBuy(Product? product, string picture)
    {
        if (product != null)
            ZavoController.Instance.Events.Emit(
                new ConfirmShopPurchaseModalOpts(product, Resources.Load<Picture>(picture), false));
    }

    public static RewardItem? RewardOf(int level, bool isPremium) =>
        isPremium ? Levels[level].PremiumReward : Levels[level].FreeReward;

    public static RewardState StateOf(int level, bool isPremium)
    {
        if (Pass.Level < level || isPremium && !Pass.IsPremium)
            return RewardState.Locked;

        return (isPremium ? Pass.ClaimedPrem : Pass.ClaimedFree).Contains(level) ? RewardState.Claimed : RewardState.Available;
    }

    public static bool IsWaiting(int level, bool isPremium) =>
        RewardOf(level, isPremium) != null && StateOf(level, isPremium) == RewardState.Available;
}
