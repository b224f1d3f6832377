using Zavo;
using static Zavo.ZavoConstants;

public sealed class ReminderTests : OwnedClub
{
    private const long Now = 1_800_000_000_000;

    public ReminderTests()
    {
        Content.GameData.Register();
        Translation.LoadTranslationFromFile();
        SetClock(Now);
    }

    private static ICollection<NotificationID> Planned => NotificationController.scheduledNotificationsDict.Keys;

    [Theory]
    [InlineData(3, 7, 15, true)]
    [InlineData(3, 7, 14, false)]
    [InlineData(3, 8, 15, false)]
    [InlineData(3, 7, 20, false)]
    [InlineData(9, 7, 15, false)]
    public void Promotion_is_near_within_five_points_and_with_three_games_left(int division, int played, int points, bool isNear)
    {
        ZavoMetaData.MetaData.DivisionData = new DivisionDataContainer
        {
            Divisions = [new DivisionDataObject { DivisionID = division, PromoCriteria = 20, TotalGames = 10 }],
        };
        Account.Division = new UsersDivision { DivisionID = division, Draws = played, TotalPoints = points };
        NotificationController.CheckNearPromotion();
        Assert.Equal(isNear, Planned.Contains(NotificationID.NearPromotion));
        if (isNear)
            Assert.EndsWith("2", NotificationController.TranslateDescription(Notifications[NotificationID.NearPromotion], null));
    }

    [Fact]
    public void Of_the_reminders_to_come_back_the_last_of_each_kind_stays()
    {
        StaticData.ExchangeFeatureUnlocks = new() { [Account.ClubLevel] = new() { FeatureObject = new ExchangeFeature() } };
        ZavoMetaData.MetaData.ClubLevelCosts = new() { [Account.ClubLevel + 1] = int.MaxValue };
        NotificationController.CheckForStartupNotifications();

        DateTime tomorrow = DateTime.UnixEpoch.AddMilliseconds(Now).ToLocalTime().Date.AddDays(1);
        foreach ((NotificationID id, int day) in (ReadOnlySpan<(NotificationID, int)>)
        [
            (NotificationID.TimeForMatch, 7), (NotificationID.SquadNeedsYou, 9), (NotificationID.CardTypeExchangeAvailable, 10),
            (NotificationID.HaveYouGot, 11),
        ])
        {
            Assert.Equal(
                tomorrow.AddDays(day).AddHours(18).ToUniversalTime(), NotificationController.scheduledNotificationsDict[id].FireTime,
                TimeSpan.FromMinutes(1));
        }
    }

    [Fact]
    public void The_top_club_level_is_not_reminded_of_another()
    {
        Account.ClubLevel = MaxClubLevel;
        NotificationController.CheckCanAffordUpgrade();
        Assert.Empty(Planned);
    }
}
