using static Zavo.DivisionUpdate;

namespace Zavo;

/// <summary>After the final whistle: first the score and the figures, then what the match has brought.</summary>
public sealed partial class PostMatchScreen : BaseScreenUI
{
    private const float WaitSeconds = 2, FadePerFrame = 0.1f, BackgroundSeconds = 1;

    private PostMatchData data = null!;
    private Kit? homeKit, awayKit;

    private static PostMatchController Controller => ZavoController.Instance.PostMatchController!;

    private static ResultData Result => Controller.PostMatchRewards.ResultRewards!;

    public override void BackBtn() { }

    public void SetTeamData(cTeamStats home, cTeamStats away, bool userAtHome) =>
        (data.homeTeamStats, data.awayTeamStats, data.userAtHome) = (home, away, userAtHome);

    public void SetFixtureData(MatchdayFixture fixture, TeamData opponent) =>
        (data.fixture, data.oppTeamData) = (fixture, opponent);

    /// <summary>The server will not book the result; nothing follows but the way back.</summary>
    public void ShowRefusal()
    {
        delivery.Stop("match-result-refused");
        LightStadium();
    }

    protected override void OnCreated() => MatchdayData.instance.events.AddListener<PostMatchRewardEvent>(OnResultsSet);

    protected override void OnEnabled()
    {
        data = Controller.PostMatchData!;
        // A quick answer of the server clears the match away before its best player is shown.
        if (ZavoController.Instance.IsMatchScene())
            (homeKit, awayKit) = (MatchCards.KitOf(TeamID.HOME), MatchCards.KitOf(TeamID.AWAY));
        matchStats.DrawStats();
        NoteUse();
        HearWhileShown<ShowSpinnerInPostMatch>(ToggleLoadSpinner);
        HearWhileShown<CurrencyValueChanged>(ShowDoubledCash);
        HearWhileShown<ServerCallError>(OfferDoublingAgain);
        StartRoutine(ShowTeamsAndScore());
        // Among the menus no match is left to give figures or announce the rewards.
        if (ZavoController.Instance.IsMatchScene())
            return;
        base.OnEnabled();
        OnResultsSet(new PostMatchRewardEvent());
        OnStatsContinuePressed();
    }

    protected override void OnDisabled() => rewards.Clear();

    protected override void OnDestroyed() => MatchdayData.instance.events.RemoveListener<PostMatchRewardEvent>(OnResultsSet);

    private static void Leave() => OfflineMatchLoader.instance.LeaveResult();

    private IEnumerable<Wait> ShowTeamsAndScore()
    {
        Fade(0);
        yield return Wait.RealSeconds(WaitSeconds);
        yield return Wait.Until(static () => CutScenesController.instance?.IsCutscenePlaying != true);
        ResultMood felt = result.Show(data);
        ShowBestPlayer();
        backgroundStadium.Show(felt);
        PlaySounds(felt);
        // Whoever was skipping the last scene has not seen this page yet.
        InterfaceHost.SetFocus(null);
        InterfaceHost.Settle();
        for (float alpha = FadePerFrame; alpha < 1; alpha += FadePerFrame)
        {
            Fade(alpha);
            yield return Wait.NextFrame;
        }
        Fade(1);

        void Fade(float alpha) =>
            cover.Opacity = figures.Opacity = result.Opacity = rewards.Opacity = delivery.Opacity = alpha;
    }

    private void PlaySounds(ResultMood felt)
    {
        if (!AudioController.AreEffectsOn)
            return;
        foreach ((string name, float volume) in ((string, float)[])[(felt.Sound, 1), (felt.Crowd, felt.CrowdVolume)])
        {
            if (Resources.Load<SoundClip>(name) is { } sound)
                Object.GetOrAdd<SoundSource>().PlayOnce(sound, volume);
        }
    }

    /// <summary>His card says more than his name.</summary>
    private void ShowBestPlayer()
    {
        // Among the menus the figures are gone, and he with them.
        if (!ZavoController.Instance.IsMatchScene())
            return;
        PlayerData? best = OfflineMatchLoader.instance.FindPlayerDataInTeams(OfflineMatchLoader.instance.manOfMatchPlayerID);
        bestPlayer.SetActive(best != null);
        if (!bestPlayer.ActiveSelf)
            return;
        bestCard.InitPlayerCard(best!);
        bool isHome = OfflineMatchLoader.instance.IsManOfMatchOwn == data.userAtHome;
        PlayerPortrait.Load(best!, bestFace.Portrait, kit: isHome ? homeKit : awayKit);
    }

    private void OnResultsSet(PostMatchRewardEvent e)
    {
        delivery.SetActive(false);
        matchStats.SetupContinueButton(OnStatsContinuePressed);
        LightStadium();
    }

    private void LightStadium()
    {
        backgroundStadium.SetActive(true);
        Tween.Run(backgroundStadium, BackgroundSeconds, share => backgroundStadium.Opacity = share, ease: Ease.Line);
    }

    private void OnStatsContinuePressed()
    {
        rewards.ShowDivisionChange(Result, data.DivisionID);
        doubleRewardButton.Clicked = DoubleRewardsAd;
        doubleRewardButton.SetActive(!Result.DivisionHasChanged());
        doubleRewardButton.Interactable = AdsController.Instance.IsRewardVideoAvailable(RewardVideoType.RV_PostMatchReward);
        rewards.ShowGains(Result);
        continueButton.SetActive(true);
        // Among the menus the page is kept from one result to the next.
        continueButton.Interactable = true;
        Get<ObjectClipPlayer>()!.Play("PostMatchScreenPart2");
        rewards.ShowExpiredItems(Controller);
        Account.ClearPostMatchData();
        matchStats.FadeOutMatchStats();
        bestPlayer.SetActive(false);
        LogAnalytics();
        InterfaceHost.Settle();
    }

    private void Continue()
    {
        Events.Emit(new UpdateSeasonPass());
        Events.Emit(new UpdateMatchPacks());
        continueButton.Interactable = false;
        if (!OfflineMatchLoader.instance.WasFirstMatch
            && Result.divisionUpdate?.promoType is (PromotionType.Relegation or PromotionType.Champions) and var change)
            ResourceController.LoadPostMatchScene(new PostMatchCutsceneData(data.fixture!, change));
        else
            Leave();
        NotificationController.SetPostMatchNotifications();
    }

    private void ToggleLoadSpinner(ShowSpinnerInPostMatch e)
    {
        if (e.reasonToWait is { } reason)
            delivery.Stop(reason);
        else
            delivery.Show(e.enabled);
    }
}
