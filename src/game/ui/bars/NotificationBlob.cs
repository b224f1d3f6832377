using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>The small red mark on a button behind which something waits.</summary>
public sealed class NotificationBlob : MenuPart
{
    private readonly Badge image;
    private bool wasDue;
    private int lookedAtSecond;

    private NotificationBlob(Badge image) => this.image = image;

    public NotificationBlobType Type { get; init; }

    /// <summary>Builders, drills and the free pack are ready when their time has run out, and nobody tells.</summary>
    private bool ComesWithTime =>
        Type is NotificationBlobType.ClubLevelUpgrade or NotificationBlobType.Training or NotificationBlobType.Shop;

    /// <summary>For the upper right corner of a button.</summary>
    /// <param name="padding">That of the button, beyond which the mark stands.</param>
    public static Widget Create(NotificationBlobType type, Edges padding = default)
    {
        var blob = new Widget
        {
            Name = "NotificationBlob", IgnoresLayout = true, IgnoresPointer = true, StandsOut = true, Anchor = Anchor.TopRight,
            Margin = (0, -8 - padding.Top, -8 - padding.Right, 0),
            Content = [new Badge("!", Look.Bad) { Name = "Image", Height = 32, MinWidth = 32 }.As(out Badge image)],
        };
        blob.Add(new NotificationBlob(image) { Type = type });
        return blob;
    }

    public void CheckIfNeeded()
    {
        if (Type == NotificationBlobType.SeasonPass)
            ShowCount(Account.UserHasUnclaimedSeasonPassRewards());
        else
            Show(wasDue = IsDue());
    }

    public static bool CheckIfTrainingBlobIsNeeded() =>
        Account.Players.Values.Any(static card => card.CanTrainSlot(card.CardType)) && Account.UserHasAvailableTrainingSlot()
        || Account.UserHasCompletedTrainingDrill();

    protected override void OnCreated()
    {
        Hear<UpdateNotificationBlob>(CheckIfUpdateNeeded);
        Hear<SetNotificationBlobSeen>(SetIsSeen);
    }

    protected override void OnEnabled() => CheckIfNeeded();

    protected override void OnUpdate()
    {
        if (!ComesWithTime || lookedAtSecond == (int)Clock.RealTime)
            return;
        lookedAtSecond = (int)Clock.RealTime;
        if (IsDue() != wasDue)
            CheckIfNeeded();
    }

    private void CheckIfUpdateNeeded(UpdateNotificationBlob raised)
    {
        if (raised.BlobType == Type)
            CheckIfNeeded();
    }

    private void SetIsSeen(SetNotificationBlobSeen raised)
    {
        if (raised.BlobType == Type || raised.BlobType == NotificationBlobType.All)
            Show(!raised.IsSeen);
    }

    private bool IsDue() => Type switch
    {
        NotificationBlobType.Exchange => Account.UserHasNewChallengeExchange(),
        NotificationBlobType.Training => CheckIfTrainingBlobIsNeeded(),
        NotificationBlobType.Challenges => Account.UserHasUnclaimedObjectiveRewards(),
        NotificationBlobType.DailyLogin => Account.UserHasUnclaimedDailyLoginRewards(),
        NotificationBlobType.ClubLevelUpgrade => MapController.FacilitiesUpgradeCompleted(),
        NotificationBlobType.DailyChallenges => Account.HasUnclaimedDailyObjectiveRewards(),
        NotificationBlobType.SeasonChallenges => Account.HasUnclaimedSeasonObjectiveRewards(),
        NotificationBlobType.ClubChallenges => Account.HasUnclaimedClubObjectiveRewards(),
        NotificationBlobType.Shop => Account.CanOpenFreePack() || Account.CheckIfFreePlayerIsAvailable(),
        NotificationBlobType.Friends => Account.UserHasGroup(),
        NotificationBlobType.OverflowSeasonPass => Account.HasUnclaimedOverflowReward(),
        NotificationBlobType.NewsFeed => ZavoController.Instance.NewsfeedController?.HasNewsfeedUpdate() ?? false,
        _ => false,
    };

    private void Show(bool enable) => image.SetActive(enable);

    private void ShowCount(int count)
    {
        image.Label.Value = $"{count}";
        Show(count > 0);
    }
}
