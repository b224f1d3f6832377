using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>
/// The club's first upgrade, which is only played: the server has founded the club on level 2 already. It runs on a stadium
/// and with money of its own, and leaves the account as it found it.
/// </summary>
public sealed class MockClubUpgrade
{
    private const int Cash = ClubUpgradeOnboardingCostCash, Credits = ClubUpgradeOnboardingCostCredits;
    private const int BuildMilliseconds = 3_306_000;
    private const int LevelBefore = 1, LevelAfter = 2;
    private const string Placement = "clubUpgradeTutorial";

    private (long Cash, long Credits, int Level, ClubStadium Stadium)? real;

    public bool IsRunning => real != null;

    /// <summary>A new user is not shown the level that he is about to be led to.</summary>
    public static int ShownClubLevel =>
        IsAhead && Account.ClubLevel == LevelAfter
            && ClubSettings.GetInt(ClubLevelStartOnboardingFlowStep.CompletedSetting) == 0 ? LevelBefore : Account.ClubLevel;

    /// <summary>Also on the way back from the first match, which leads there.</summary>
    private static bool IsAhead => ZavoController.Instance.IsOnboarding
        || ZavoController.Instance.GetCurrentGamestate() == GameStatePending.PostMatch
            && Account.Club.GetNumberOfMatchesPlayed() <= 1;

    private static ZavoAccount Account => ZavoController.Zavoaccount;
    private static EventManager Events => ZavoController.Instance.Events;

    public void SetupAccountForMockClubUpgrade()
    {
        if (IsRunning)
            return;
        ClubStadium stadium = Account.Stadium;
        real = (Account.ZavoCash, Account.ZavoCredits, Account.ClubLevel, stadium);
        Account.Stadium = new ClubStadium(stadium.Name, stadium.Colour, 0, stadium.Pitch);
        Account.Stadium.AddDefaultStadiumPieces();
        Account.ZavoCash += Cash;
        Account.ZavoCredits += Credits;
        ShowLevel(LevelBefore);
        // The user is on the club's page by now, and it has been built as the club really is.
        MapController.Instance?.VornMap?.ShowLevel(LevelBefore);
    }

    public void Start()
    {
        DateTime end = CustomerDataController.Instance.ServerTime.AddMilliseconds(BuildMilliseconds);
        Account.Stadium.BuildTime = (long)(end - Constants.UnixEpochTime).TotalMilliseconds;
        Account.Stadium.UpgradeTargetLevel = LevelAfter;
        MapController.Instance?.VornMap?.InitialiseStadiumUpgrade(LevelAfter);
        Account.UpdateFreeCurrency(Account.ZavoCash - Cash, Placement);
        Events.Emit(new UpdateClubLevelPanel());
    }

    /// <summary>Who ends the game now isn't asked to build again; only the way back was still to be shown.</summary>
    public void Finish()
    {
        ClubSettings.Set(ClubLevelStartOnboardingFlowStep.CompletedSetting, 1);
        (Account.Stadium.Level, Account.Stadium.BuildTime, Account.Stadium.UpgradeTargetLevel) = (LevelAfter, -1, -1);
        ShowLevel(LevelAfter);
        Account.UpdatePremiumCurrency(Account.ZavoCredits - Credits, Placement);
        Events.Emit(new StadiumUpgradeComplete(true, LevelAfter));
        Events.Emit(new UpdateNotificationBlob(NotificationBlobType.ClubLevelUpgrade));
        NotificationController.CancelScheduledNotificationByType(NotificationID.ClubUpgradeComplete);
    }

    public void Restore()
    {
        if (real is not { } kept)
            return;
        real = null;
        (Account.ZavoCash, Account.ZavoCredits, Account.Stadium) = (kept.Cash, kept.Credits, kept.Stadium);
        ShowLevel(kept.Level);
    }

    private static void ShowLevel(int level)
    {
        Account.Stadium.SetStadiumCapacity();
        Account.SetNewClubLevel(level);
        Events.Emit(new CurrencyValueChanged(0, 0));
    }
}
