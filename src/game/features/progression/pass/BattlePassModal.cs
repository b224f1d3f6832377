/*
 * Runs the two-track season pass. OnCreated makes the widgets of each level once and sorts them
 * into the reached and the locked ones; OnEnabled brings the granted marks up to date each time
 * the page is shown. Purchases are only asked for here, and their outcome arrives through
 * ShopEvents. The three lists run in step: index level - 1 belongs to the level.
 */
using static Zavo.SeasonPassRules;

namespace Zavo;

/// <summary>The season pass as two tracks with the levels between them. What is reached counts as granted here.</summary>
public sealed partial class BattlePassModal : BaseModalUI
{
    private const float LockedOpacity = 0.5f, ScrollSeconds = 0.4f;

    private static readonly Colour currentLevelColour = new(0, 1, 0, 1);

    /// <summary>The first is that of level 1.</summary>
    private readonly List<TrackReward> normalRewardsObjects = [], premiumRewardsObjects = [];

    private readonly List<Widget> levelObjects = [];
    private Product? bpPremiumProduct, bpLevelBoostProduct;
    private int currentLevel;
    private bool isPremiumUser;

    /// <summary>
    /// Levels also has an entry 0, so with 31 entries the top is level 30.
    /// </summary>
    private bool IsAtTheTop => currentLevel >= Levels.Count - 1;

    public void UnlockPremium() => AskToBuy(bpPremiumProduct, PremiumPicture);

    public void BuyLevelBoost() => AskToBuy(bpLevelBoostProduct, FreePicture);

    /// <summary>
    /// The event carries nothing that is used, so the page's own calls pass null. All values come
    /// from Pass.
    /// </summary>
    public void SeasonPassUpdateUI(UpdateSeasonPass? _)
    {
        (currentLevel, isPremiumUser) = (Pass.Level, Pass.IsPremium);
        buyPremiumButton.SetActive(!isPremiumUser);
        // Index i holds level i + 1: at level 3 the indices 0 to 2 are granted. ShowGranted runs
        // again at each refresh and must bear being repeated.
        foreach ((int i, TrackReward premium) in premiumRewardsObjects.Index())
        {
            premium.IsLocked = !isPremiumUser;
            if (i < currentLevel)
                normalRewardsObjects[i].ShowGranted();
            if (i < currentLevel && isPremiumUser)
                premium.ShowGranted();
        }
    }

    protected override void OnCreated()
    {
        (bpPremiumProduct, bpLevelBoostProduct) = (FindProduct(PremiumProduct), FindProduct(LevelBoostProduct));
        // Not bound to the page being shown, since the question before a purchase hides the page
        // and the answer must still be heard.
        Hear<PurchaseComplete>(ShopEvents, OnPurchaseComplete);
        Hear<PurchaseError>(ShopEvents, OnPurchaseError);
        base.OnCreated();

        SetModalTitle(Translation.GetText("zavo-season-pass"));
        SeasonWidgets.TellSeasonEnd(seasonEndText);
        if (bpPremiumProduct != null)
            buyPremiumButton.ShowCost(CreditsFor(bpPremiumProduct), ZavoController.PurchaseTypeZavo.premiumCurrency);

        // Once only: every question that opens above it hides it and shows it again.
        currentLevel = Pass.Level;
        // Entry 0 is not shown. The current level must be known by now, because PlaceLevel sorts
        // by it.
        for (int level = 1; level < Levels.Count; level++)
            AddLevel(level);

        PlaceRankUp(seconds: 0);
    }

    protected override void OnEnabled()
    {
        // What happened while the page was hidden was not heard, so the refresh below catches up.
        HearWhileShown<UpdateSeasonPass>(SeasonPassUpdateUI);
        SeasonPassUpdateUI(null);
    }

    /// <summary>
    /// Must be called with rising levels from 1, or the lists lose their step. PlaceLevel comes
    /// last as it reads all three.
    /// </summary>
    private void AddLevel(int level)
    {
        normalRewardsObjects.Add(new TrackReward($"Free{level}", Levels[level].FreeReward, Look.Information));
        premiumRewardsObjects.Add(new TrackReward($"Premium{level}", Levels[level].PremiumReward, Look.Premium));
        levelObjects.Add(LevelElement(level));
        PlaceLevel(level);
    }

    /// <summary>
    /// Moves the three widgets of one level to the track where they belong. Nothing else is sorted,
    /// so levels have to arrive in order.
    /// </summary>
    private void PlaceLevel(int level)
    {
        Tracks part = level <= currentLevel ? unlocked : locked;
        (Widget Element, Row Row)[] places =
            [
                (normalRewardsObjects[level - 1], part.Free), (levelObjects[level - 1], part.Level),
                (premiumRewardsObjects[level - 1], part.Paid)
            ];
        foreach ((Widget element, Row row) in places)
        {
            element.SetParent(row);
            element.Opacity = part == unlocked ? 1 : LockedOpacity;
        }
    }

    private void PlaceRankUp(float seconds)
    {
        foreach ((int i, Widget element) in levelObjects.Index())
            element.Find<Panel>("Circle")!.Fill = i + 1 == currentLevel ? currentLevelColour : Look.Quiet;

        rankUpParent.SetParent(unlocked.Level);
        // The button may already be in this row with a new level placed behind it; this puts it
        // last again, after the highest level reached.
        rankUpParent.SiblingIndex = unlocked.Level.Children.Count - 1;
        rankUpParent.SetActive(!IsAtTheTop);
        // At the top the button is hidden, so the last reward is the target instead.
        scrollView.GlideTo(IsAtTheTop ? normalRewardsObjects[^1] : rankUpParent, seconds);
    }

    private void OnPurchaseComplete(PurchaseComplete purchase)
    {
        if (purchase.product.ExternalIdentifier == PremiumProduct)
            SeasonPassUpdateUI(null);
        if (purchase.product.ExternalIdentifier != LevelBoostProduct)
            return;

        // Sent before the level is moved, so that listeners show the new level while the animation
        // runs here.
        Events.Emit(new UpdateSeasonPass());
        currentLevel = Pass.Level;
        // Only the level now reached is moved, so one purchase has to mean one step.
        PlaceLevel(currentLevel);
        // A level may lack a free reward; then only the premium side plays.
        if (normalRewardsObjects[currentLevel - 1].Reward != null)
            normalRewardsObjects[currentLevel - 1].PlayRankUp();

        premiumRewardsObjects[currentLevel - 1].PlayRankUp();
        PlaceRankUp(ScrollSeconds);
    }

    /// <summary>
    /// A failed purchase is only logged, and the page stays as it was.
    /// </summary>
    private void OnPurchaseError(PurchaseError failure) => Debug.LogError("Purchase failed: " + failure.product.Name);
}
