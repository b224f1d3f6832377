using static Zavo.SeasonPassRules;
using static Zavo.SeasonWidgets;
using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>What the gold pass brings, and the bucket that its owner fills beyond the last level.</summary>
internal sealed class XPOverflowSeasonPass : Row
{
    private readonly Text unlockedText, bucketText, bucketXP;
    private readonly CostButton buyButton;
    private readonly Widget lockSign, bucketBar;
    private readonly Platform.ProgressBar bucketFill;
    private readonly Button claimButton;
    private Product? premiumProduct;
    private bool isPremiumUser;
    private int currentLevel = 1;

    public XPOverflowSeasonPass()
    {
        Name = "XPOverflow";
        AddChild(new Card
        {
            Name = "VipPanel", Grow = 1, Floats = false, Padding = (24, 16), Edge = Look.Premium.WithAlpha(0.6f),
            Fill = Fill.Across(Colour.Lerp(Look.Surface, Look.Premium, 0.22f), Look.Surface),
            Content =
            [
                new Row
                {
                    ContentAnchor = Anchor.MiddleLeft,
                    Content =
                    [
                        Drawn(PremiumPicture, 120),
                        new Column
                        {
                            Grow = 1, Gap = 2,
                            Content =
                            [
                                new Text(Translation.GetText("zavo-season-pass-gold"),
                                    Look.BodyStrong with { Colour = Look.Premium, Capitals = true }),
                                new Text(Translation.GetText("double-xp"), Look.SmallStrong with { Capitals = true }),
                                new Text(Translation.GetText("more-rewards"), Look.SmallStrong with { Capitals = true }),
                            ],
                        },
                        new Text(Translation.GetText("zavo-unlocked"),
                            Look.BodyStrong with { Colour = Look.Good, Capitals = true })
                        {
                            Name = "Unlocked",
                        }
                            .As(out unlockedText),
                        new CostButton(ButtonKind.Premium, BuyPremium) { Name = "BuyPremium", Width = 180 }.As(out buyButton),
                    ],
                },
            ],
        });
        AddChild(new Card
        {
            Name = "Bucket", Grow = 1, Floats = false, Padding = (24, 16), Fill = Look.Raised.WithAlpha(0.55f), Gather = 0.5f,
            Content =
            [
                new Row
                {
                    ContentAnchor = Anchor.MiddleAcross,
                    Content =
                    [
                        new Disc(Icons.Gift, Look.Premium, 88),
                        new Column
                        {
                            Grow = 1, Gap = 2,
                            Content =
                            [
                                new Text(Translation.GetText("qev-bonus-xp-reward"), Look.BodyStrong),
                                new Text("", Look.Small) { Name = "BucketText", MaxLines = 2 }.As(out bucketText),
                            ],
                        },
                        new Icon(Icons.Lock, Look.Quiet).As(out Icon padlock),
                        new Column
                        {
                            Name = "BucketBar", Width = 220, Gap = 8,
                            Content =
                            [
                                Centred("BucketXP", "", Look.SmallStrong).As(out bucketXP),
                                new Platform.ProgressBar { Fill = ProgressGreen }.As(out bucketFill),
                            ],
                        }.As(out Column bar),
                        new QuonButton(Translation.GetText("zavo-claim"), ButtonKind.Main, clicked: Claim) { Name = "ClaimBonus" }
                            .As(out claimButton),
                    ],
                },
            ],
        });
        (lockSign, bucketBar) = (padlock, bar);
        RefreshUI();
    }

    public void RefreshUI()
    {
        (isPremiumUser, currentLevel, premiumProduct) = (Pass.IsPremium, Pass.Level, FindProduct(PremiumProduct));
        unlockedText.SetActive(isPremiumUser);
        buyButton.SetActive(!isPremiumUser && premiumProduct != null);
        if (premiumProduct != null)
            buyButton.ShowCost(CreditsFor(premiumProduct), ZavoController.PurchaseTypeZavo.premiumCurrency);

        DrawBucket();
    }

    public BucketOverflowState GetBucketState() =>
        !isPremiumUser ? BucketOverflowState.NotPremium
        : currentLevel < MaxSeasonPassLevel ? BucketOverflowState.PremiumNot50
        : Pass.XP < MaxOverflowXP ? BucketOverflowState.PremiumProgressing
        : BucketOverflowState.ReadyToClaim;

    private void DrawBucket()
    {
        BucketOverflowState state = GetBucketState();
        bucketText.Value = state switch
        {
            BucketOverflowState.NotPremium => Translation.WithNumber("qev-unlock-overflow", MaxSeasonPassLevel),
            BucketOverflowState.PremiumNot50 => Translation.WithNumber("qev-unlock-at", MaxSeasonPassLevel),
            // Written as in the bar beside it.
            _ => Translation.GetText("qev-xp-overflow-random").Replace("{Number}", $"{MaxOverflowXPAdded}"),
        };
        lockSign.SetActive(state < BucketOverflowState.PremiumProgressing);
        bucketBar.SetActive(state == BucketOverflowState.PremiumProgressing);
        claimButton.SetActive(state == BucketOverflowState.ReadyToClaim);
        (bucketXP.Value, bucketFill.Value) = (Progress(XPInBucket, MaxOverflowXPAdded), (float)XPInBucket / MaxOverflowXPAdded);
    }

    private void BuyPremium()
    {
        if (Validator.ValidateUserCredits(CreditsFor(premiumProduct!)))
            AskToBuy(premiumProduct, PremiumPicture);
    }

    private void Claim() => ZavoController.Instance.ServerCallController.RequestServerCall(
        new ClaimSeasonpassReward(currentLevel, isPremiumUser, isOverflowReward: true, _ =>
        {
            if (IsAlive)
                DrawBucket();
        }));
}
