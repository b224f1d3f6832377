namespace Zavo;

/// <summary>
/// Makes a button the way into the next match: first to the tactics, from there to the kick-off. While a pack won in the
/// division waits, it opens that instead.
/// </summary>
public sealed class PlayButtonScript : MenuPart
{
    private bool shownShopPopupAlready;

    /// <summary>Stands on the tactics page.</summary>
    public bool isTactics { get; init; }

    private Button playMatchBtn => (Button)Object;

    protected override void OnEnabled()
    {
        SetTranslationText();
        HearWhileShown<UpdateTranslations>(OnUpdateTranslations);
        HearWhileShown<DivisionClaimReward>(SetDivisionClaimButton);
        HearWhileShown<SaveTactics>(OnTacticsSaved);
        SetPlayMatchListener();
        if (GetDivisionPackKeyFromAccount() != null)
            Events.Emit(new DivisionClaimReward());
    }

    protected override void OnDisabled() => playMatchBtn.Clicked = null;

    public void SetPlayMatchListener() => playMatchBtn.Clicked = isTactics ? PlayMatchTactics : PlayMatch;

    public static string? GetDivisionPackKeyFromAccount() =>
        ZavoController.Zavoaccount.Packs.FirstOrDefault(static pack => pack.Value >= 1 && pack.Key.Contains("#Division")).Key;

    public void SetTranslationText() =>
        playMatchBtn.Text = Translation.GetText(GetDivisionPackKeyFromAccount() == null ? "play-match" : "zavo-claim-div-pack");

    /// <summary>From the landing page; now and then an offer or a question comes first.</summary>
    public void PlayMatch()
    {
        if (UIController.CurrentScreen == UIConstants.Screen.Tactics)
            return;
        int played = ZavoController.Instance.matchesPlayedThisSession;
        int frequency = RemoteDefaults.ProductPromoConfigValues.MatchFrequency;
        bool isOfferDue = IsDue(played, frequency);
        if (isOfferDue && !shownShopPopupAlready)
        {
            shownShopPopupAlready = true;
            Events.Emit(new ShopProductAdModalOpts());
        }
        if (!isOfferDue && IsDue(played, frequency - 1))
            SetRateAppFlow();
        // Who pressed on wants the tactics, not to answer what has come before them.
        if (ModalController.Instance.ModalCount > 0)
            InterfaceHost.Settle(isUnasked: true);
        UIController.Instance.ChangeScreen(UIConstants.Screen.Tactics, backFunc: false);
    }

    public void PlayMatchTactics()
    {
        bool isNewUser = ZavoController.Instance.GetCurrentGamestate() == GameStatePending.NewUser;
        if (!isNewUser)
            MatchDayFlow.StartMatchFlowForType(ZavoConstants.MatchType.Offline);
        else if (BackendServicesController.Instance.GetRemoteConfigValue(RemoteKeys.newMatchTutorial, false))
            MatchDayFlow.StartMatchFlowForType(ZavoConstants.MatchType.Tutorial);
        else
            Events.Emit(new ScreenshotTutorialModalOpts(true));
    }

    public void OnTacticsSaved(SaveTactics saved)
    {
        if (saved != MatchDayFlow.SavedForMatch)
            return;
        TacticsController.GetInstance().SaveTactics();
        MatchDayFlow.MatchSetup();
    }

    public void SetRateAppFlow()
    {
        int answer = Settings.GetInt(ZavoConstants.PlayerPrefsGameEnjoyment);
        if (answer == GameEnjoymentModal.Unasked)
            Events.Emit(new GameEnjoymentModalOpts());
        else if (answer == GameEnjoymentModal.Enjoys && Settings.GetInt(ZavoConstants.PlayerPrefsRateApp) == 0)
            Events.Emit(new RateAppModalOpts());
    }

    /// <summary>Every so many matches of this run; never when that number is 0.</summary>
    private static bool IsDue(int played, int every) => played > 0 && every != 0 && played % every == 0;

    private void OnUpdateTranslations(UpdateTranslations _) => SetTranslationText();

    private void SetDivisionClaimButton(DivisionClaimReward _)
    {
        if (GetDivisionPackKeyFromAccount() is not { } key)
            return;
        playMatchBtn.Text = Translation.GetText("zavo-claim-div-pack");
        playMatchBtn.Clicked = () => OpenClaimPack(key);
    }

    private void OpenClaimPack(string key)
    {
        if (SquadCapState.HasRoomOrSaysSo())
            ZavoController.Instance.ServerCallController.RequestServerCall(
                new OpenPack(key, OpenDivPackCallback, true, "Division"));
    }

    private void OpenDivPackCallback(object reply, string key)
    {
        playMatchBtn.Text = Translation.GetText("play-match");
        SetPlayMatchListener();
        NotificationController.UnclaimedDivisionPack();
    }
}
