namespace Zavo;

/// <summary>The club's ground, and the way to its next level: pay, wait or pay again, and have it opened.</summary>
public sealed partial class ClubUpgradeScreen : BaseScreenUI
{
    public enum UpgradeState { Idle, Upgrading, UpgradeFinished, MaxLevel }

    /// <summary>How long an opening that failed rests before it is asked for again.</summary>
    private const float RetrySeconds = 10;

    private ServerCallBase? completion;

    /// <summary>It stands below the page, and so is shown and hidden with it.</summary>
    private SceneObject? map;

    private static bool IsDue =>
        MapController.FacilitiesUpgradeCompleted() && ZavoController.Instance.GetCurrentGamestate() != GameStatePending.NewUser
        && TutorialController.Instance?.MockUpgrade.IsRunning != true;

    public static UpgradeState GetCurrentClubState()
    {
        if (Account.Stadium.BuildStarted())
            return IsDue ? UpgradeState.UpgradeFinished : UpgradeState.Upgrading;
        return Account.ClubLevel < ZavoConstants.MaxClubLevel ? UpgradeState.Idle : UpgradeState.MaxLevel;
    }

    /// <summary>Asks whether the next level shall be built, if the club can pay for it.</summary>
    public static void OfferUpgrade()
    {
        if (Validator.ValidateUserCash(MapController.GetStartFacilityUpgradeCost()))
            Events.Emit(new StartStadiumUpgradeOpts(Account.ClubLevel + 1));
    }

    private static TimeSpan BuildTime =>
        TimeSpan.FromMinutes(ZavoMetaData.MetaData.ClubLevelUpgradeTimes.GetValueOrDefault(Account.ClubLevel + 1));

    protected override void OnCreated()
    {
        SetupScreen();
        timerText.Add(new Countdown(TimeLeft, ShowTimeLeft));
        map = Resources.Instantiate(MapTemplates.Map, Object);
        SetUpAnimation(new ClubLevelCompletedAnimation(levelUp));
        Hear<UpdateClubLevelPanel>(Refresh);
        Hear<UpdateTranslations>(Refresh);
        Hear<StadiumUpgradeComplete>(OnUpgradeCompleted);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (map != null)
            MapController.Instance!.InitialiseMap(map);
        ShowState();
    }

    protected override void OnDisabled()
    {
        MapController.Instance?.MapDisabled();
        StopAllRoutines();
        // Or the next visit would begin with the rest of it.
        levelUp.Get<ObjectClipPlayer>()!.Stop();
        levelUp.Opacity = 0;
    }

    private void Refresh(EventBase _) => ShowState();

    private void ShowState()
    {
        UpgradeState state = GetCurrentClubState();
        bool isBuilding = state is UpgradeState.Upgrading or UpgradeState.UpgradeFinished;
        levelPanel.SetActive(state != UpgradeState.MaxLevel);
        maxLevelPanel.SetActive(state == UpgradeState.MaxLevel);
        upgradeButton.SetActive(state == UpgradeState.Idle);
        duration.SetActive(state == UpgradeState.Idle);
        speedUpButton.SetActive(isBuilding);
        advertButton.SetActive(state == UpgradeState.Upgrading);
        timer.SetActive(isBuilding);
        WriteTexts(state);

        StopAllRoutines();
        if (isBuilding && Object.IsActive)
            StartRoutine(OpenWhenBuilt());
    }

    private void WriteTexts(UpgradeState state)
    {
        int level = Account.ClubLevel;
        headerTitle.Value = Translation.GetText("zavo-club-level");
        headerLevel.Value = $"{level}";
        infoButton.Text = Translation.GetText("zavo-view-levels");
        advertButton.Text = Translation.GetText("zavo-reduce-time");
        maxLevelText.Value = Translation.GetText("zavo-max-level");
        if (state == UpgradeState.MaxLevel)
            return;
        levelStep.Show(level);
        nextLevelTitle.Value = Translation.WithNumber("zavo-next-club-level", level + 1);
        caption.Value = state == UpgradeState.Idle
            ? Translation.GetText("zavo-club-level-increase")
            : Translation.GetText("zavo-upgrading");
        duration.Value = MapController.TimeToCompleteFacilityUpgrade(level + 1);
        upgradeButton.Show(
            Translation.GetText("club-build"), Helpers.FormatNumberString(MapController.GetStartFacilityUpgradeCost()));
    }

    private IEnumerable<Wait> OpenWhenBuilt()
    {
        while (true)
        {
            bool hasCountedDown = MapController.FacilitiesUpgardeInProgress();
            yield return Wait.Until(static () => !MapController.FacilitiesUpgardeInProgress());
            // The server's clock may be a little behind.
            if (hasCountedDown)
                yield return Wait.Seconds(1);
            CheckUpgrade();
            yield return Wait.Seconds(RetrySeconds);
        }
    }

    /// <summary>The server's clock may be a little ahead.</summary>
    private static TimeSpan TimeLeft()
    {
        TimeSpan left = MapController.RemainingFacilityTimeSpan(), all = BuildTime;
        return left < all ? left : all;
    }

    private void ShowTimeLeft(string time)
    {
        bool isRunning = TimeLeft() > TimeSpan.Zero;
        timerText.Value = time;
        timerBar.Value = isRunning ? 1 - (float)(TimeLeft() / BuildTime) : 1;
        speedUpButton.Show(Translation.GetText("zavo-instant-train"), $"{MapController.CalculateFacilityCreditsCost()}");
        speedUpButton.Interactable = advertButton.Interactable = isRunning;
    }

    private void CheckUpgrade()
    {
        if (!IsDue || completion is { Running.IsCompleted: false })
            return;
        completion =
            new CompleteFacilityLevelUpgrade(payToFinish: false, new StadiumUpgradeComplete(false, Account.ClubLevel + 1));
        Request(completion);
    }

    private void OnUpgradeCompleted(StadiumUpgradeComplete completed)
    {
        ModalController.Instance.CloseAllModal();
        ShowState();
        newTraining.DrawTrainingRewards(completed.NewLevel);
        newExchange.DrawExchangeLevelRewards(completed.NewLevel);
        newCash.SetMatchCashMultiplier(completed.NewLevel);
        AnimationController.Instance.FireAnimationEvent(new ClubLevelCompletedAnimationEvent(completed.NewLevel));
    }

    private static void PressUpgrade()
    {
        if (TutorialController.Instance?.MockUpgrade is { IsRunning: true } mock)
        {
            mock.Start();
            return;
        }
        AnalyticsEventLogger.LogEvent("clubLevelUpgradePress", false);
        OfferUpgrade();
    }

    private static void WatchAdvert()
    {
        AdsController.Instance.ShowRewardVideo(RewardVideoType.RV_ClubUpgradeTimer);
        AnalyticsEventLogger.LogEvent("clubLevelUpgradeReduceTime", false);
    }

    private static void PressSpeedUp()
    {
        if (TutorialController.Instance?.MockUpgrade is { IsRunning: true } mock)
        {
            mock.Finish();
            return;
        }
        int price = MapController.CalculateFacilityCreditsCost();
        if (Validator.ValidateUserCredits(price))
            Events.Emit(new FinishStadiumUpgradeEarlyOpts(Account.Stadium.UpgradeTargetLevel, price));
    }
}
