/*
 * Fills the four reward tiles by comparing the current club level with the one after it. Enabling
 * subscribes to language changes and finished stadium upgrades and draws at once; either event
 * leads back to DrawRewards, which redraws everything. The levels are stored there first, because
 * the tile methods read them from the fields. The exchange and training tiles hide when the step
 * brings nothing for them.
 */
namespace Zavo;

/// <summary>What the next club level brings. At the top level there is nothing more to show.</summary>
public sealed partial class ClubLevelRewards : Component
{
    /// <summary>By the exchange's index.</summary>
    private static readonly string[] exchangeTitleOptions =
        ["zavo-challenge-exchange", "qev-card-Green", "qev-card-Blue", "qev-card-Purple", "qev-card-Gold"];

    private int currentLevel, nextLevel;

    protected override void OnEnabled()
    {
        ZavoController.Instance.Events.AddListener<UpdateTranslations>(UpdateTranslationLanguage);
        ZavoController.Instance.Events.AddListener<StadiumUpgradeComplete>(OnUpgradeComplete);
        // Events raised while the panel was disabled did not reach it, so it draws afresh.
        DrawRewards();
    }

    protected override void OnDisabled()
    {
        ZavoController.Instance.Events.RemoveListener<UpdateTranslations>(UpdateTranslationLanguage);
        ZavoController.Instance.Events.RemoveListener<StadiumUpgradeComplete>(OnUpgradeComplete);
    }

    public void DrawRewards()
    {
        currentLevel = ZavoController.Zavoaccount.ClubLevel;
        nextLevel = currentLevel + 1;
        // Must come before the tiles are drawn, since they look up data for nextLevel, which would
        // lie beyond the highest level.
        if (currentLevel >= ZavoConstants.MaxClubLevel)
        {
            Object.SetActive(false);
            return;
        }
        title.Value = Upper("zavo-rewards");
        DrawExchangeLevelRewards();
        DrawTrainingRewards();
        DrawStadiumReward();
        SetMatchCashMultiplier(nextLevel);
    }

    private void OnUpgradeComplete(StadiumUpgradeComplete _) => DrawRewards();

    private void UpdateTranslationLanguage(UpdateTranslations _) => DrawRewards();

    private void DrawExchangeLevelRewards()
    {
        // Asked with the current level, whereas the stadium and cash tiles use the next one.
        List<int> opened = StaticData.GetExchangeReward(currentLevel);
        exchange.SetActive(opened.Count > 0);
        if (opened.Count == 0)
            return;
        exchange.Title.Value = Upper("zavo-new-exchange-type-unlocked");
        // Only the first opened type is named, and its index must be 0 to 4. With 2 and 3 opened,
        // the tile reads "qev-card-Blue".
        exchange.Value.Value = Upper(exchangeTitleOptions[opened[0]]);
        // Index 0 is the general challenge title, for which no picture is loaded.
        if (opened[0] >= 1)
            UIController.Instance.LoadExchangeTypeImage(exchange.ImageCrest, opened[0]);
    }

    private void DrawTrainingRewards()
    {
        // A place opens when it is locked now but not at the next level. Locked 3, 4, 5 now and 4,
        // 5 next leaves 3, so the tile shows; equal lists leave nothing and hide it.
        bool opensPlace = LockedPlaces(currentLevel).Except(LockedPlaces(nextLevel)).Any();
        training.SetActive(opensPlace);
        training.Title.Value = Upper("zavo-training-upgrade");
        training.Value.Value = Translation.GetText("zavo-level-number").Replace("{Number}", $"{nextLevel}").ToUpperInvariant();
    }

    private void DrawStadiumReward()
    {
        AddressablesController.Instance.LoadStadiumImage(stadium.ImageCrest, nextLevel);
        stadium.Title.Value = Translation.GetText("qev-stadium-level").Replace("{x}", $"{nextLevel}").ToUpperInvariant();
        stadium.Value.Value = Upper("zavo-capacity-increase");
    }

    private void SetMatchCashMultiplier(int clubLevel)
    {
        cash.Value.Value = $"{ZavoConstants.GetMatchCashMultipier(clubLevel)}%";
        cash.Title.Value = Translation.GetText("zavo-cash-multiplier");
    }

    /// <summary>
    /// The static data must be loaded by now and hold an entry for the level asked for.
    /// </summary>
    private static List<int> LockedPlaces(int level) => StaticData.TrainingFeatureUnlocks![level].FeatureObject.LockedTrainingSlots;

    private static string Upper(string key) => Translation.GetText(key).ToUpperInvariant();
}
