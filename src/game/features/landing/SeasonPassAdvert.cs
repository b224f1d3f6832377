namespace Zavo;

/// <summary>How far the season pass is and what comes next; leads to it.</summary>
public sealed class SeasonPassAdvert : QuonButton
{
    private static readonly Colour premiumTint = Colour.Hex(ZavoConstants.PremiumPassColour);
    private static readonly Colour freeTint = Colour.Hex(ZavoConstants.FreePassColour);

    /// <summary>So large that only the season's sky is seen, and nothing stands behind the words.</summary>
    private readonly Image theme = new()
    {
        Name = "Theme", WaitsForPicture = true, Width = 4_200, Anchor = Anchor.TopCentre, Offset = new Vector2(1_700, 0),
    };

    private readonly SquaresEffect squares = new();
    private readonly Text title, daysRemaining, level, points, nextRewardTitle, rewardTitle;
    private readonly Platform.ProgressBar bar;
    private readonly Image imageStandard, imagePremium;
    private readonly RewardPicture reward;
    private readonly Widget randomReward;
    private readonly Widget lockIcon;
    private readonly Badge unclaimed;

    public SeasonPassAdvert(Action open) : base(clicked: open)
    {
        Name = "SeasonPass";
        (Padding, Clips) = (24, true);
        // Inside the edge.
        AddChild(new Panel(Colour.Clear)
        {
            Name = "PanelBackground", Margin = 2 - 24, Corner = Look.Corner - 2, Clips = true, CatchesPointer = false,
            Content = [theme, squares],
        });
        AddChild(new Column
        {
            Gap = 8,
            Content =
            [
                new Row
                {
                    Gap = 16, ContentAnchor = Anchor.MiddleAcross,
                    Content =
                    [
                        new Image(Resources.Load<Picture>(SeasonPassRules.FreePicture))
                        {
                            Name = "ImageStandard", Width = 72, Height = 72,
                        }.As(out imageStandard),
                        new Image(Resources.Load<Picture>(SeasonPassRules.PremiumPicture))
                        {
                            Name = "ImagePremium", Width = 72, Height = 72,
                        }.As(out imagePremium),
                        new Column
                        {
                            Gap = 0, Grow = 1,
                            Content =
                            [
                                new Text("", Look.BodyStrong with { Capitals = true })
                                {
                                    Name = "Title", MaxLines = 2,
                                }.As(out title),
                                new Text("", Look.Small) { Name = "DaysRemaining" }.As(out daysRemaining),
                            ],
                        },
                    ],
                },
                new Row
                {
                    Name = "Progress", ContentAnchor = Anchor.BottomLeft, Margin = (0, 8, 0, 0),
                    Content =
                    [
                        new Text("", Look.Section with { Capitals = true }) { Name = "Level", Grow = 1 }.As(out level),
                        new Text("", Look.Small with { Figures = true }) { Name = "Points" }.As(out points),
                    ],
                },
                new Platform.ProgressBar { Name = "XPBar" }.As(out bar),
                new Panel(Look.Hollow.WithAlpha(0.5f))
                {
                    Name = "NextReward", Corner = Look.SmallCorner, Grow = 1, Margin = (0, 8, 0, 0), Padding = (20, 4),
                    CatchesPointer = false,
                    Content =
                    [
                        new Row
                        {
                            Gap = 16, ContentAnchor = Anchor.MiddleAcross,
                            Content =
                            [
                                new Widget
                                {
                                    Width = 64, Height = 64,
                                    Content =
                                    [
                                        new RewardPicture(64) { Name = "Rewards1" }.As(out reward),
                                        new Disc(Icons.Gift, Look.Premium, 64) { Name = "RandomReward" }.As(out randomReward),
                                        new Icon(Icons.Lock, Look.Premium)
                                        {
                                            Name = "LockIcon", Width = 32, Height = 32, Anchor = Anchor.BottomRight,
                                            Offset = new Vector2(8, 8),
                                        }.As(out lockIcon),
                                    ],
                                },
                                new Column
                                {
                                    Gap = 0, Grow = 1,
                                    Content =
                                    [
                                        new Text("", Look.Small with { Size = 20, Capitals = true })
                                        {
                                            Name = "NextRewardTitle", MaxLines = 2,
                                        }.As(out nextRewardTitle),
                                        new Text("", Look.SmallStrong) { Name = "Title", MaxLines = 2 }.As(out rewardTitle),
                                    ],
                                },
                            ],
                        },
                    ],
                },
                new Badge("") { Name = "UnclaimedText", Anchor = Anchor.MiddleLeft }.As(out unclaimed).Hidden(),
            ],
        });
        unclaimed.Label.Style = unclaimed.Label.Style with { Capitals = true };
        daysRemaining.Add(new Countdown(
            static () => CustomerDataController.Instance.MinorSeasonTimeLeft,
            _ => daysRemaining.Value = CustomerDataController.Instance.GetBattlePassEndDate()));
        SetupAdvertPanel();
    }

    public void Show(UsersBattlePass pass)
    {
        bool isLast = pass.Level >= ZavoConstants.MaxSeasonPassLevel;
        BattlePassLevel? next = isLast ? null : StaticData.BattlePassData?.ElementAtOrDefault(pass.Level + 1);
        Colour tint = pass.IsPremium ? premiumTint : freeTint;
        imageStandard.SetActive(!pass.IsPremium);
        imagePremium.SetActive(pass.IsPremium);
        squares.Colour = tint;
        bar.Fill = Fill.Across(tint, Colour.Lerp(tint, Colour.White, 0.3f));
        ShowPoints();

        title.Value = Translation.GetText(pass.IsPremium ? "zavo-season-pass-gold" : "zavo-season-pass");
        level.Value = Translation.GetText("zavo-level").Replace("{Number}", $"{pass.Level}");
        nextRewardTitle.Value = Translation.GetText("next-reward");
        rewardTitle.Value = Writing.InCapitals(Translation.GetText(isLast ? "random-reward" : "premium-reward"));
        // The picture tells a free one.
        rewardTitle.SetActive(next?.FreeReward == null);

        lockIcon.SetActive(!pass.IsPremium && (isLast || next?.PremiumReward != null));
        reward.SetActive(!isLast);
        randomReward.SetActive(isLast);
        reward.Show(next?.FreeReward ?? next?.PremiumReward);

        int waiting = ZavoController.Zavoaccount.UserHasUnclaimedSeasonPassRewards();
        unclaimed.SetActive(waiting > 0);
        unclaimed.Label.Value = Translation.GetText("zavo-unclaimed-rewards");
    }

    private void SetupAdvertPanel() => _ = AddressablesController.Instance.LoadAddressableByType(
        AddressableData.AddressableSpriteType.SeasonPassBackgroud, StaticData.MinorSeasonValueType, theme);

    /// <summary>From where the bar stood before these points came.</summary>
    public void XPBarFillUp(int added)
    {
        long needed = ShowPoints();
        float to = bar.Value, from = needed > 0 ? MathF.Max(0, to - (float)added / needed) : to;
        Tween.Run(this, 1, t => bar.Value = float.Lerp(from, to, t), purpose: "points");
    }

    /// <summary>
    /// On the way to the next level, or of a premium pass to the next bonus. Gives how many that takes, 0 when nothing follows.
    /// </summary>
    private long ShowPoints()
    {
        UsersBattlePass pass = SeasonPassRules.Pass;
        (long within, long needed) = SeasonPassRules.Levels.ElementAtOrDefault(pass.Level + 1) is { } next
            ? (Math.Max(0, SeasonPassRules.XPInLevel), next.XPRequired)
            : SeasonPassRules.FillsBonus ? (SeasonPassRules.XPInBucket, ZavoConstants.MaxOverflowXPAdded) : (0, 0);
        bar.Value = needed > 0 ? (float)within / needed : 1;
        points.Value = needed > 0 ? SeasonPassRules.Progress(within, needed) : Translation.GetText("zavo-max-level");
        return needed;
    }
}
