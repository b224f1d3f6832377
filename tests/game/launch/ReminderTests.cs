using Platform;
using Zavo;
using static Zavo.ZavoConstants;

public sealed class ReminderTests : OwnedClub
{
    private const long Now = 1_800_000_000_000;

    public ReminderTests()
    {
        Content.GameData.Register();
        Settings.Set(Constants.PREF_LANG, "en_EN");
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
                tomorrow.AddDays(day).AddHours(18).ToUniversalTime(),
                NotificationController.scheduledNotificationsDict[id].FireTime, TimeSpan.FromMinutes(1));
        }
    }

    [Theory]
    [InlineData(false, 3, 0)]
    [InlineData(false, 4, 1)]
    [InlineData(true, 4, 0)]
    public void The_desktop_is_told_once_of_what_falls_due_while_the_window_is_away(bool hasFocus, int minutes, int times)
    {
        List<string> told = [];
        Application.Notify = (_, _, text) => told.Add(text);
        Scenes.Persistent.Add(new SceneObject("Reminders")).Add<ReminderService>().ShowWhatWasMissed();
        Know(7, surname: "Lindqvist");
        Account.Training.TrainingSlots.Add(new TrainingSlot { PlayerID = 7, DrillCompleteTime = Now + 200_000 });
        NotificationController.CheckTrainingComplete();
        NotificationController.CheckTrainingComplete();
        Application.SetFocus(hasFocus);
        SetClock(Now + minutes * 60_000);
        for (int frame = 0; frame < 3; frame++)
            Step();
        Application.Notify = null;
        Assert.Equal(Enumerable.Repeat("Lindqvist has finished his drill.", times), told);
    }

    [Theory]
    [InlineData(false, 0, "5")]
    [InlineData(false, 5, null)]
    [InlineData(true, 0, "8")]
    public void Only_rewards_of_the_pass_that_can_be_taken_are_counted(bool isPremium, int claimed, string? told)
    {
        OfferSeasonPass();
        UsersBattlePass pass = Account.battlePassData;
        (pass.Level, pass.IsPremium, pass.ClaimedFree) = (4, isPremium, [.. Enumerable.Range(0, claimed)]);
        NotificationController.CheckUnclaimedSeasonPassRewards();
        Assert.Equal(told != null, Planned.Contains(NotificationID.UnclaimedSeasonPassRewards));
        if (told != null)
            Assert.EndsWith(told, NotificationController.TranslateDescription(
                Notifications[NotificationID.UnclaimedSeasonPassRewards], null));
    }

    [Fact]
    public void The_top_club_level_is_not_reminded_of_another()
    {
        Account.ClubLevel = MaxClubLevel;
        NotificationController.CheckCanAffordUpgrade();
        Assert.Empty(Planned);
    }
}
