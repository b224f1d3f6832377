/*
 * Runs the single-track season pass. OnCreated makes one element per level, draws them all and
 * scrolls to the first reward that waits. After a claim GoOnAfter moves the focus on; after a
 * purchase OnPurchaseComplete reads the values again, redraws only the levels concerned and tells
 * the rest of the game. The elements are kept by level from 1, and the last of them is the final
 * reward outside the list.
 */
using static Zavo.SeasonPassRules;
using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>The levels of the season pass in a row, each with one reward, and the last one always in sight.</summary>
public sealed partial class SeasonPassModal : BaseModalUI
{
    /// <summary>By level.</summary>
    private readonly Dictionary<int, SeasonPassReward> elements = [];

    /// <summary>
    /// The button now on display, kept so that it can be hidden when another level takes over.
    /// </summary>
    private Button? currentRankUpButton;
    private Product? levelBoostProduct;
    private bool isPremiumUser;
    private int currentLevel;

    private static int LastLevel => Levels.Count - 1;

    protected override void OnCreated()
    {
        Hear<PurchaseComplete>(ShopEvents, OnPurchaseComplete);
        base.OnCreated();
        // Must come before the drawing and the rank-up button, which go by the current level.
        ReadValues();
        SetModalTitle(Translation.GetText("zavo-season-pass"));
        SeasonWidgets.TellSeasonEnd(timeRemaining);

        // Stops before the last level, which gets the final reward below: of 30 levels, 1 to 29
        // stand in the row.
        for (int level = 1; level < LastLevel; level++)
        {
            elements[level] = SeasonPassReward.Create();
            contentPanel.AddChild(elements[level].Element.Named($"RewardContainer{level}"));
        }

        elements[LastLevel] = finalReward;
        // Each pass has its own level variable, so each handler keeps the level of its element.
        foreach ((int level, SeasonPassReward element) in elements)
            element.Claimed = () => GoOnAfter(level);
        Draw(1, LastLevel);
        PlaceRankUpButton();
        _ = AddressablesController.Instance.LoadAddressableByType(
            AddressableData.AddressableSpriteType.SeasonPassBackgroud, StaticData.MinorSeasonValueType, backgroundImage);
        ScrollTo(FirstWaitingLevel() ?? currentLevel);
    }

    /// <summary>
    /// Looks at the levels below the current one, to which the caller falls back on null. The cast
    /// to int? makes "none" null; without it, it would be 0, which is a level too.
    /// </summary>
    private static int? FirstWaitingLevel() => Enumerable.Range(0, Pass.Level)
        .Where(static level => IsWaiting(level, isPremium: false) || IsWaiting(level, isPremium: true))
        .Cast<int?>().FirstOrDefault();

    private void ReadValues() =>
        (isPremiumUser, levelBoostProduct, currentLevel) = (Pass.IsPremium, FindProduct(LevelBoostProduct), Pass.Level);

    /// <summary>
    /// There is no element for level 0, so a start of 0 is raised to 1. An element shows one
    /// reward: the premium one at the last level or where there is no free one, else the free one.
    /// </summary>
    private void Draw(int from, int to)
    {
        for (int level = Math.Max(from, 1); level <= to; level++)
            elements[level].SetupRewardUI(level, isPremium: level == LastLevel || Levels[level].FreeReward == null);
    }

    /// <summary>Keys go on at the next reward that waits, and not where a level costs gems.</summary>
    private void GoOnAfter(int claimed)
    {
        // False sorts before true, so the search goes on upwards and then starts over from the
        // bottom: after 5 come 6, 7 and so on to the last, then 1 to 4. If none waits, the default
        // pair has a null Value and the focus stays.
        if (elements.OrderBy(one => one.Key < claimed).FirstOrDefault(static one => one.Value.State == RewardState.Available)
            .Value is { } next)
        {
            InterfaceHost.GoOnAt(next.ClaimButton);
        }
    }

    private void PlaceRankUpButton()
    {
        // Hidden before the early return, so that no button is left behind at the last level.
        currentRankUpButton?.SetActive(false);
        if (currentLevel >= MaxSeasonPassLevel || !elements.TryGetValue(currentLevel, out SeasonPassReward? element))
            return;

        currentRankUpButton = element.RankUpButton;
        currentRankUpButton.Clicked = BuyLevelBoost;
        currentRankUpButton.SetActive(true);
    }

    /// <summary>
    /// The final reward is not in the list, so the last level scrolls to the one before it, and
    /// level 0 to level 1.
    /// </summary>
    private void ScrollTo(int level) => scrollContent.GlideTo(elements[Math.Clamp(level, 1, LastLevel - 1)].Element, seconds: 0);

    private void BuyLevelBoost()
    {
        // The credits are checked first; the question opens only if that check passes.
        if (levelBoostProduct != null && Validator.ValidateUserCredits(CreditsFor(levelBoostProduct)))
            AskToBuy(levelBoostProduct, isPremiumUser ? PremiumPicture : FreePicture);
    }

    private void OnPurchaseComplete(PurchaseComplete purchase)
    {
        // Read first, since both branches below work with the new level.
        ReadValues();
        if (purchase.product.ExternalIdentifier == PremiumProduct)
            OnPremiumBought();
        else if (purchase.product.ExternalIdentifier == LevelBoostProduct)
            OnLevelBought();

        overflow.RefreshUI();
        Events.Emit(new UpdateSeasonPass());
    }

    private void OnPremiumBought()
    {
        // Set on Pass as well, before the redraw and the notification check that follow it.
        isPremiumUser = Pass.IsPremium = true;
        // The levels above the current one are not redrawn here.
        Draw(1, currentLevel);
        NotificationController.CheckUnclaimedSeasonPassRewards();
        Events.Emit(new UpdateNotificationBlob(NotificationBlobType.SeasonPass));
        ModalController.Instance.ShowModal(UIConstants.Modal.SeasonPassUpgrade);
    }

    private void OnLevelBought()
    {
        // Both the level left behind and the one reached change: on reaching 6, levels 5 and 6 are
        // drawn again.
        Draw(currentLevel - 1, currentLevel);
        PlaceRankUpButton();
        AnalyticsEventLogger.LogEvent(
            "seasonPassRankup",
            new Dictionary<string, string> { ["premiumTier"] = $"{Pass.IsPremium}", ["rank"] = $"{Pass.Level}" },
            false);
        ScrollTo(currentLevel);

        Events.Emit(new UpdateSeasonPass());
        Events.Emit(new UpdateNotificationBlob(NotificationBlobType.SeasonPass));
        NotificationController.CheckUnclaimedSeasonPassRewards();
    }
}
