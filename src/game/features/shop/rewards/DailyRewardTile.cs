using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>One day of the week of rewards: to come, to be claimed, or claimed.</summary>
public sealed class DailyRewardTile : Card
{
    private readonly int day;
    private readonly bool isLarge;
    private readonly Text dayText, amount, rewardName;
    private readonly Widget pictureHolder, claimedMark, lockedMark;
    private readonly Image rewardImage;
    private readonly Sunburst stars;
    private readonly Button claimButton;

    public DailyRewardTile(int day, bool isLarge)
    {
        (this.day, this.isLarge) = (day, isLarge);
        (Name, Width, Floats, Clips, Padding, Gap) = ($"Day{day}", isLarge ? 440 : null, false, true, 16, 8);
        AddChild(stars = new Sunburst
        {
            Name = "Stars", Scale = isLarge ? 0.45f : 0.16f, Reach = 1, IgnoresLayout = true,
            Offset = new Vector2(0, isLarge ? -14 : -44),
        });
        AddChild(dayText = new Text("", Look.SmallStrong) { Name = "Day", Align = 0.5f });
        AddChild(pictureHolder = new Widget
        {
            Name = "Picture", Grow = 1, ContentAnchor = Anchor.Centre, Interactable = false,
            Content =
                [new Image { Name = "RewardImage", Height = isLarge ? 300 : 124, WaitsForPicture = true }.As(out rewardImage)],
        });
        AddChild(new Row
        {
            Gap = 10, Gather = 0.5f, ContentAnchor = Anchor.MiddleLeft,
            Content =
            [
                new Text("", Look.BodyStrong) { Name = "Amount" }.As(out amount),
                new Text("", Look.Body with { Size = 22 }) { Name = "RewardName" }.As(out rewardName),
            ],
        });
        AddChild(new Widget
        {
            Height = Look.ControlHeight,
            Content =
            [
                new QuonButton(Translation.GetText("zavo-claim"), ButtonKind.Main) { Name = "ClaimButton" }.As(out claimButton),
                new Disc(Icons.Check, Look.Good) { Name = "RewardClaimed" }.As(out Disc check),
                new Icon(Icons.Lock, Look.Quiet.WithAlpha(0.6f)) { Name = "Locked" }.As(out Icon padlock),
            ],
        });
        (claimedMark, lockedMark, claimButton.Label.Name) = (check, padlock, "ButtonText");
        claimButton.Add(new EveryFrame(TurnStars));
        Add(new ObjectClipPlayer(new ObjectClip("DailyDayClaimed", 0.4f).Pops(claimedMark, 0)));
    }

    public void SetDailyRewards(RewardItem reward, Action claim)
    {
        SetRewardImage(reward);
        amount.Value = Helpers.FormatNumberString(reward.GetRewardAmount());
        amount.SetActive(reward.GetRewardAmount() != -1);
        rewardName.Value = SeasonWidgets.NameOf(reward);
        // A large card that stands for any player says so itself.
        rewardName.SetActive(!isLarge || reward is not RandomPlayerReward);
        claimButton.Clicked = claim;
    }

    public void Show(bool isClaimed, bool canClaim)
    {
        dayText.Value = Translation.GetText("zavo-day-number").Replace("{Number}", $"{day}");
        Edge = canClaim ? Look.Accent : Look.Line;
        claimedMark.SetActive(isClaimed);
        stars.SetActive(!isClaimed);
        claimButton.SetActive(canClaim);
        lockedMark.SetActive(!isClaimed && !canClaim);
        pictureHolder.Opacity = amount.Opacity = 1;
        if (isClaimed)
            ShowClaimedUI();
    }

    /// <summary>
    /// Only while there is something to claim, and by half a degree at a time: without a graphics card it is slow to paint
    /// the tile anew for each turn.
    /// </summary>
    private void TurnStars() => stars.SpinDegrees = (float)Math.Floor(Clock.RealTime * 10 % 720) / 2;

    private void ShowClaimedUI()
    {
        dayText.Value = Translation.GetText("zavo-claimed");
        pictureHolder.Opacity = amount.Opacity = 0.8f;
    }

    private void SetRewardImage(RewardItem reward)
    {
        var kind = (RewardsItemIDsServer)reward.ItemID;
        bool isCard = kind is RewardsItemIDsServer.SelectedPlayer or RewardsItemIDsServer.RandomPlayer;
        if (isCard)
            (rewardImage.Height, pictureHolder.Scale) = (null, !isLarge ? 0.4f : reward.IsPlayerReward() ? 0.85f : 1.4f);
        reward.GetImage(rewardImage, isLarge ? CardConstants.CardSize.Large : CardConstants.CardSize.Small);
        stars.Colour = TintOf(kind);
        Fill = Fill.Glow(Colour.Lerp(Look.Raised, TintOf(kind), 0.3f), Look.Raised, new Vector2(0.5f, 0.35f), new Vector2(0.6f));
    }

    private static Colour TintOf(RewardsItemIDsServer kind) => kind switch
    {
        RewardsItemIDsServer.FreeCurrency => Look.Premium,
        RewardsItemIDsServer.PremiumCurrency => Look.Information,
        RewardsItemIDsServer.UnopenedPack => Look.Bad,
        RewardsItemIDsServer.SelectedPlayer or RewardsItemIDsServer.RandomPlayer => Colour.Hex("#A678FF"),
        RewardsItemIDsServer.BattlePassXP => Look.Good,
        _ => Look.Raised,
    };
}
