using static Zavo.CardConstants;
using static Zavo.ZavoConstants;

namespace Zavo;

// When each reminder is worth planning.
public static partial class NotificationController
{
    private const int UnclaimedRewardsWorthAReminder = 4, LastPassLevel = 50, PointsOfAWin = 3;
    private const int FewestGamesLeft = 3, MostPointsMissing = 5;
    private const int MinutesOfADay = 1440, EveningHour = 18;

    private static DivisionDataObject? DivisionTargets =>
        ZavoMetaData.MetaData.DivisionData?.Divisions.Find(static division => division.DivisionID == Account.Division.DivisionID);

    public static void CheckForStartupNotifications()
    {
        Service?.ShowWhatWasMissed();
        CancelAllNotifications();
        ScheduleChurnNotifications();
        CheckUnclaimedSeasonPassRewards();
        NearSeasonPassLevelUp();
        CheckUnclaimedObjectiveRewards();
        UnclaimedDivisionPack();
        CheckTrainingComplete();
        SendFreePackAvailable();
        CheckNearPromotion();
        CheckNearChampionship();
        CheckNearRelegation();
        CheckCanAffordUpgrade();
        CheckChallengeExchange();
        // These two run on from an earlier start, and were cancelled with the rest.
        CheckClubLevelUpgrade();
        SendSpotlightRefresh();
    }

    public static void SetPostMatchNotifications()
    {
        CheckUnclaimedSeasonPassRewards();
        NearSeasonPassLevelUp();
        UnclaimedDivisionPack();
        CheckNearPromotion();
        CheckNearChampionship();
        CheckNearRelegation();
        CheckClubLevelUpgrade();
    }

    /// <summary>The premium pass's rewards count for whether to remind, but without the pass none of them can be taken.</summary>
    public static void CheckUnclaimedSeasonPassRewards()
    {
        int count = Account.GetNumberOfUnclaimedFreeSeasonPassRewards() + Account.GetNumberOfUnclaimedPremiumSeasonPassRewards();
        PlanIf(
            count >= UnclaimedRewardsWorthAReminder && Account.UserHasUnclaimedSeasonPassRewards() > 0,
            NotificationID.UnclaimedSeasonPassRewards);
    }

    public static void NearSeasonPassLevelUp()
    {
        UsersBattlePass pass = Account.battlePassData;
        if (pass.Level >= LastPassLevel || StaticData.BattlePassData?.ElementAtOrDefault(pass.Level + 1) is not { } next)
            return;
        long within = pass.XP - (pass.Level > 0 ? StaticData.BattlePassData[pass.Level].XPAccumlated : 0);
        if (next.XPRequired - within <= next.XPRequired / 10)
            ScheduleNotification(NotificationID.SeasonPassLevelUp);
    }

    public static void CheckUnclaimedObjectiveRewards() =>
        PlanIf(Account.UserHasUnclaimedObjectiveRewards(), NotificationID.UnclaimedObjectiveReward);

    /// <summary>Whether what a reminder tells of is still there, or has been collected meanwhile.</summary>
    public static bool IsStillTrue(NotificationID id) => id switch
    {
        NotificationID.UnclaimedSeasonPassRewards => Account.UserHasUnclaimedSeasonPassRewards() > 0,
        NotificationID.UnclaimedObjectiveReward => Account.UserHasUnclaimedObjectiveRewards(),
        NotificationID.UnclaimedDivisionPack => PlayButtonScript.GetDivisionPackKeyFromAccount() != null,
        NotificationID.TrainingComplete => Account.UserHasCompletedTrainingDrill(),
        NotificationID.NoPlayersInTraining => !RunningDrills().Any(),
        NotificationID.ClubUpgradeComplete => Account.Stadium.BuildStarted(),
        NotificationID.FreePackAvailable => Account.CanOpenFreePack(),
        NotificationID.ExchangeChallengeAvailable => Account.UserHasNewChallengeExchange(),
        _ => true,
    };

    public static void UnclaimedDivisionPack() =>
        PlanIf(PlayButtonScript.GetDivisionPackKeyFromAccount() != null, NotificationID.UnclaimedDivisionPack);

    public static void CheckTrainingComplete()
    {
        TrainingSlot? first = RunningDrills().MinBy(static slot => slot.DrillCompleteTime);
        double minutes = first == null ? 0 : MinutesUntil(first.DrillCompleteTime);
        string? surname = first == null ? null : Account.GetPlayerData(first.PlayerID)?.GetSurname(false);
        PlanIf(minutes > 0, NotificationID.TrainingComplete, minutes, surname);
    }

    public static void SendFreePackAvailable() => PlanAt(NotificationID.FreePackAvailable, Account.FreePackNextAvailable);

    public static void SendSpotlightRefresh() => PlanAt(NotificationID.SpotlightRefresh, Account.PlayerSpotlightRefreshTimer);

    public static void CheckClubLevelUpgrade()
    {
        double minutes = MinutesUntil(Account.Stadium.BuildTime);
        PlanIf(minutes >= 1, NotificationID.ClubUpgradeComplete, minutes);
    }

    public static void CheckCanAffordUpgrade()
    {
        if (MapController.FacilitiesUpgardeInProgress() || Account.ClubLevel >= MaxClubLevel)
            CancelScheduledNotificationByType(NotificationID.CanAffordUpgrade);
        else if (Account.ZavoCash >= MapController.GetStartFacilityUpgradeCost())
            ScheduleNotification(NotificationID.CanAffordUpgrade);
    }

    public static void CheckNearPromotion()
    {
        if (Account.Division.DivisionID < NumberOfDivisions - 1)
            CheckNear(NotificationID.NearPromotion);
    }

    public static void CheckNearChampionship() => CheckNear(NotificationID.NearChampions);

    public static void CheckNearRelegation()
    {
        if (Account.Division.DivisionID > 0)
            CheckNear(NotificationID.NearRelegation);
    }

    public static void CheckChallengeExchange() =>
        ScheduleNotification(
            NotificationID.ExchangeChallengeAvailable,
            Account.UserHasNewChallengeExchange()
                ? MinutesOfADay
                : (long)(CustomerDataController.Instance.SeasonEndTime - Now).TotalMinutes);

    public static void CheckForNoPlayersTraining() => PlanIf(!RunningDrills().Any(), NotificationID.NoPlayersInTraining);

    /// <summary>Reminders to come back, on the evenings of the next twelve days.</summary>
    private static void ScheduleChurnNotifications()
    {
        NotificationID training = Account.Players.Values.Any(static card => card.CanTrainSlot(card.CardType))
            ? NotificationID.TrainPlayerAbilities
            : NotificationID.SquadNeedsYou;
        string? star = StarCard()?.PlayerData.ShortName;
        NotificationID shiny = star == null ? NotificationID.HaveYouGot : NotificationID.ShiniesReadyToPlay;
        string colour = BestExchangeColour();
        foreach ((int firstDay, int shinyDay) in (ReadOnlySpan<(int, int)>)[(0, 4), (6, 11)])
        {
            PlanForEvening(firstDay, NotificationID.SquadNeedsYou);
            PlanForEvening(firstDay + 1, NotificationID.TimeForMatch);
            PlanForEvening(firstDay + 2, NotificationID.HaveYouGot);
            PlanForEvening(firstDay + 3, training);
            PlanForEvening(firstDay + 4, NotificationID.CardTypeExchangeAvailable, colour);
            PlanForEvening(shinyDay, shiny, star);
        }
    }

    /// <summary>Day 0 is tomorrow. Reckoned in local time first, so that a change of the clocks moves nothing.</summary>
    private static void PlanForEvening(int day, NotificationID id, string? placeholder = null)
    {
        DateTime today = DateTime.SpecifyKind(Now, DateTimeKind.Utc).ToLocalTime().Date;
        DateTime evening = today.AddDays(1 + day).AddHours(EveningHour).ToUniversalTime();
        ScheduleNotification(id, (long)(evening - Now).TotalMinutes, placeholder);
    }

    private static string BestExchangeColour()
    {
        List<int> locked = StaticData.ExchangeFeatureUnlocks![Account.ClubLevel].FeatureObject.LockedExchangeUpgradeOptionsIndex;
        return Translation.GetText(
            CardData.GetCardTypeTranslation(locked is [int first, ..] ? (PlayerCardType)(first - 1) : PlayerCardType.Gold));
    }

    private static Player? StarCard() =>
        Account.Players.Values.FirstOrDefault(static card => CardData.IsShinyCard(card.CardType))
        ?? Account.Players.Values.FirstOrDefault(static card => CardData.IsCaptainCard(card.CardType));

    private static IEnumerable<TrainingSlot> RunningDrills() =>
        Account.Training.TrainingSlots.Where(static slot => slot.DrillCompleteTime > 0);

    private static void CheckNear(NotificationID id)
    {
        if ((DivisionTargets?.TotalGames ?? 0) - Account.Division.GetGamesPlayed() < FewestGamesLeft)
            return;
        int missing = PointsMissing(id);
        PlanIf(missing is >= 1 and <= MostPointsMissing, id, 0, $"{WinsFor(missing)}");
    }

    private static int PointsMissing(NotificationID id) =>
        (id switch
        {
            NotificationID.NearPromotion => DivisionTargets?.PromoCriteria,
            NotificationID.NearChampions => DivisionTargets?.ChampionCriteria,
            _ => DivisionTargets?.MidTableCriteria,
        } ?? 0) - (int)Account.Division.TotalPoints;

    private static int WinsFor(int points) => points / PointsOfAWin + (points % PointsOfAWin == 0 ? 0 : 1);

    private static double MinutesUntil(long milliseconds) => CustomerDataController.Instance.TimeUntil(milliseconds).TotalMinutes;

    /// <summary>Rounded up, as nothing may be called done before it is.</summary>
    private static long WholeMinutes(double minutes) => (long)Math.Ceiling(minutes);

    private static void PlanIf(bool isDue, NotificationID id, double minutes = 0, string? placeholder = null)
    {
        if (isDue)
            ScheduleNotification(id, WholeMinutes(minutes), placeholder);
        else
            CancelScheduledNotificationByType(id);
    }

    private static void PlanAt(NotificationID id, long milliseconds)
    {
        if (MinutesUntil(milliseconds) is > 0 and var minutes)
            ScheduleNotification(id, WholeMinutes(minutes));
    }
}
