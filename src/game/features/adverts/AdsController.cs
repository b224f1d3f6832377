/*
 * Decides whether an advert may be shown, starts it through Service, and turns the service's
 * events into sound, analytics, server calls and the next step of the game. Init must run first:
 * it sets the user and the consent on each call, but subscribes to the events just once. For a
 * rewarded advert, rewardVideoType carries the kind from ShowRewardVideo to the handlers that run
 * later. An interstitial stands before a match, so not being due, being closed and failing to show
 * all lead to MatchDayFlow.StartMatchOfType.
 */
using static Zavo.RewardVideoType;

namespace Zavo;

/// <summary>The one way to the adverts: those that are watched for a reward, and those between tactics and match.</summary>
public sealed class AdsController : DontDestroySingleton<AdsController>
{
    private const string ConsentSetting = "AcceptedTargetedAds";
    private const int NumberedSlots = 8;

    /// <summary>
    /// Set once the event handlers are attached by Init; until then no advert is offered.
    /// </summary>
    private bool runonce;
    private RewardVideoType rewardVideoType;

    public SponsorService Service { get; } = new();
    public int matchesSinceLastInterstitial { get; set; }

    /// <summary>The server's switch of a name; the splash knows them.</summary>
    public Func<string, string>? GetValue { get; set; }

    private static ZavoAccount Account => ZavoController.Zavoaccount;
    private static EventManager Events => ZavoController.Instance.Events;
    /// <summary>
    /// The key exists while a choice still has to reach the server. It holds the user's ID, so that
    /// one user's choice isn't sent for another who signs in on the same machine.
    /// </summary>
    private static string UntoldChoice => "UntoldAdvertConsent" + CurrentUser;

    private static string CurrentUser
    {
        get
        {
            if (SignInService.Instance.CurrentUser is { } user)
                return user.UserId;
            Debug.LogError("Nobody is signed in, so the adverts know no user.");
            return "";
        }
    }

    /// <summary>A slot without a placement of its own gives that of the first.</summary>
    public static RewardVideoType GetFacilitiesAdTitleFromIndex(int slotID) =>
        slotID is > 0 and < NumberedSlots ? RV_TrainingSlot1 + slotID : RV_TrainingSlot1;

    /// <summary>
    /// For training rewards this is the place in the row, counted from 1: RV_TrainingSlot1 gives 1
    /// and the value three after it gives 4. Other kinds give 1.
    /// </summary>
    public static int GetRewardValueForAd(RewardVideoType type) =>
        SaveUserProfileAfterAds.IsTrainingReward(type) ? type - RV_TrainingSlot1 + 1 : 1;

    public void Init()
    {
        // Another user may have signed in since the first time.
        SetDynamicUserID(CurrentUser);
        // A choice that is still untold beats the account's value, which may be older. It is sent
        // again without a spinner, as the user isn't waiting for it.
        if (Settings.Has(UntoldChoice))
            ChooseConsent(Settings.GetInt(UntoldChoice) == 1, isWaiting: false);
        else
            SendConsent(Account.AcceptTargetedAds);
        if (runonce)
            return;
        // A second subscription would run each handler twice and so ask the server for the same
        // reward twice.
        runonce = true;
        Service.Opened += OnOpened;
        Service.Rewarded += ShowAdBasedOnRewardType;
        Service.Closed += OnClosed;
        Service.ShowFailed += OnShowFailed;
    }

    public void SetDynamicUserID(string id) => Service.UserId = id;

    /// <summary>The choice holds even if the server can't be told now; it is told again at the next start.</summary>
    public void ChooseConsent(bool consent, bool isWaiting = true)
    {
        SendConsent(consent);
        // Stored before the request goes out, so that NoteConsentSaved, which deletes this key,
        // can't come first and leave a told choice marked as untold.
        Settings.Set(UntoldChoice, consent ? 1 : 0);
        ZavoController.Instance.ServerCallController.RequestServerCall(
            new SaveUserProfileAfterAds(AcceptedTargetedAds) { showLoadingSpinner = isWaiting });
    }

    /// <summary>
    /// With the key gone, the next Init takes the consent from the account again.
    /// </summary>
    public static void NoteConsentSaved() => Settings.Delete(UntoldChoice);

    public void SendConsent(bool consent)
    {
        Service.Consent = Account.AcceptTargetedAds = consent;
        Settings.Set(ConsentSetting, consent ? "1" : "0");
    }

    /// <summary>
    /// Changes just the running service; unlike SendConsent it leaves the account and the settings
    /// as they are.
    /// </summary>
    public void AcceptConsent() => Service.Consent = true;

    public void RejectConsent() => Service.Consent = false;

    /// <summary>
    /// Without the check on runonce an advert could run before OnOpened, OnClosed and the reward
    /// handler are attached, and would pay nothing.
    /// </summary>
    public bool IsRewardVideoAvailable(RewardVideoType type) => runonce && SponsorService.Offers(type);

    public void ShowRewardVideo(RewardVideoType type)
    {
        // Has to stand before rewardVideoType is overwritten, because the handlers of the advert
        // now on screen will still read it.
        if (Service.IsShowing)
            return;
        rewardVideoType = type;
        try
        {
            if (IsRewardVideoAvailable(type))
            {
                SetDynamicUserID(CurrentUser);
                Service.ShowRewardedVideo(type);
                return;
            }
            // After Init the refusal means that no adverts are left for this kind; before it, that
            // the adverts aren't ready, which gets the general message.
            UIController.Instance.ShowToast(Translation.GetText(runonce ? "advert-none-left" : "qev-something-went-wrong"));
        }
        catch (Exception exception)
        {
            Debug.LogError($"###ADSCONTROLLER###ShowRewardVideo(). Error occured with the error --> {exception.Message}");
            Debug.LogError(
                $"###ADSCONTROLLER###ShowRewardVideo(). Error occured with the stack trace --> {exception.StackTrace}");
        }
    }

    public void ShowPlayerBoostAd(int playerID)
    {
        // Set before the advert starts, because the later server call is given the kind of advert
        // and not the player.
        Account.playerBoostedForNextMatchID = playerID;
        ShowRewardVideo(RV_PreMatchBoost);
    }

    /// <summary>
    /// Without a stored session number, with a premium pass, or with a boosted player on the pitch,
    /// the answer is no whatever the counters say.
    /// </summary>
    public bool ShouldShowInterstitial()
    {
        if (!Settings.Has(ZavoController.SessionNumberSetting) || Account.battlePassData.IsPremium
            || Account.GetTacticsPlayersOnPitch().Any(static card => card.PreMatchBoost))
            return false;
        InterstitialConfig rule = RemoteDefaults.InterstitialConfigValues;
        // With a Trigger of 3 the advert comes before the session's third match, when two are
        // played and 2 + 1 = 3. Apart from that, a Frequency of 4 makes it due once the counter
        // stands at 4 or more.
        return rule.Trigger == ZavoController.Instance.matchesPlayedThisSession + 1
            || matchesSinceLastInterstitial >= rule.Frequency;
    }

    /// <summary>The match begins afterwards, whatever becomes of the advert.</summary>
    public void ShowInterstitial()
    {
        if (runonce && ShouldShowInterstitial())
            Service.ShowInterstitial();
        else
            MatchDayFlow.StartMatchOfType();
    }

    private void OnOpened(SponsorService.Advert advert)
    {
        AudioController.Instance.ChangeStateForAdvert(true);
        if (advert.IsRewarded)
            Log("adStart", advert);
        ReportRevenue(advert);
        Log("ad_impression", advert);
    }

    /// <summary>The server works the reward out; here only the advert is named.</summary>
    private void ShowAdBasedOnRewardType()
    {
        // The spotlight is renewed by a server call of its own, so the general reward call must
        // not follow.
        if (rewardVideoType == RV_SpotlightRefresh)
        {
            RefreshSpotlight();
            return;
        }
        if (rewardVideoType == None)
            UIController.Instance.ShowToast("NO AD TYPE");
        ZavoController.Instance.ServerCallController.RequestServerCall(new SaveUserProfileAfterAds(rewardVideoType));
    }

    private void OnClosed(SponsorService.Advert advert)
    {
        AudioController.Instance.ChangeStateForAdvert(false);
        // Reset on closing and not on failure, so an interstitial that couldn't be shown remains
        // due by frequency.
        if (!advert.IsRewarded)
            matchesSinceLastInterstitial = 0;
        GoOnAfter(advert);
    }

    private void OnShowFailed(SponsorService.Advert advert)
    {
        if (advert.IsRewarded)
            AnalyticsEventLogger.LogEvent("adReward_failed", false);
        GoOnAfter(advert);
    }

    /// <summary>
    /// Runs whether or not the advert was watched to its end. Of the rewarded kinds only the
    /// post-match one has something waiting for it; the service raises Rewarded before Closed, so
    /// its reward has been requested by then.
    /// </summary>
    private void GoOnAfter(SponsorService.Advert advert)
    {
        if (!advert.IsRewarded)
            MatchDayFlow.StartMatchOfType();
        else if (rewardVideoType == RV_PostMatchReward)
            Events.Emit(new PostMatchAnimationsEvent());
    }

    /// <summary>
    /// Nobody awaits this, so it reports a failed call to the user itself.
    /// </summary>
    private static async void RefreshSpotlight()
    {
        AnalyticsEventLogger.LogEvent("refreshSpotlightAd", false);
        var call = new GetSpotlightPlayers(new RefreshSpotlight(true), 0, nameof(SpotlightScreen.SpotlightRefreshType.Ads));
        await ZavoController.Instance.ServerCallController.RequestServerCallAsync(call);
        if (call.failed)
            UIController.Instance.ShowToast(Translation.GetText("qev-something-went-wrong"));
    }

    /// <summary>For whoever reckons which adverts have paid; like all events it stays on this machine.</summary>
    private void ReportRevenue(SponsorService.Advert advert) => AnalyticsLog.Write("adRevenue",
    [
        ("network", SponsorService.Name), ("currency", "USD"), ("revenue", advert.Revenue), ("adUnitId", nameof(SponsorBreak)),
        ("adUnitName", nameof(SponsorBreak)), ("impressionId", advert.ImpressionID), ("networkName", advert.Sponsor),
        ("placement", $"{advert.Placement}"), ("adType", advert.Format), ("user", Service.UserId),
    ]);

    /// <summary>
    /// An interstitial has no placement, and null is written into the text as nothing, so
    /// ad_placement is then empty.
    /// </summary>
    private static void Log(string name, SponsorService.Advert advert) =>
        AnalyticsEventLogger.LogEvent(name,
        [
            ("ad_platform", SponsorService.Name), ("ad_source", advert.Sponsor), ("ad_unit_name", nameof(SponsorBreak)),
            ("ad_format", advert.Format), ("currency", "USD"), ("value", advert.Revenue),
            ("ad_placement", $"{advert.Placement}"),
        ]);
}
