using Modal = Zavo.UIConstants.Modal;
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>
/// Where a user arrives and where every other page leads back to: the next match, the season, one of his best players, and
/// the ways on.
/// </summary>
public sealed partial class LandingScreen : BaseScreenUI
{
    /// <summary>The adverts are what a message may cover.</summary>
    internal Widget ReminderPlace => (Widget)landingCarousel.Parent!;

    public void TriggerLandingPageEventsOnShow()
    {
        Events.Emit(new UpdateBadgeKit());
        Events.Emit(new UpdateNameplate());
        Events.Emit(new UpdateSeasonPass());
        Events.Emit(new UpdateDivisionInfo());
        Events.Emit(new UpdateTranslations());
        Events.Emit(new CurrencyValueChanged(0, 0));
    }

    protected override void OnCreated()
    {
        Hear<PlayPackRecieved>(PlayPackRecievedAniamtion);
        Hear<UpdateTranslations>(UpdateTranslationLanguage);
        Hear<UpdateSeasonPass>(UpdateSeaonPassAdvert);
        Hear<PostMatchAnimationsEvent>(PostMatchAnimations);
        BackBtnFunc = UIConstants.BackBtnType.NoFunction;
        ReloadDel = TriggerLandingPageEventsOnShow;
        SetupScreen();
        SetUpCarousel();
        if (ZavoController.Instance.NewsfeedController is { } news && news.HasNewsfeedUpdate())
            ZavoController.Instance.Announce(news.DisplayNewsfeedPopup);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Every way back ends here, however the user came: after a match the way to it would else be walked again.
        UIController.VisitedScreens.Clear();
        TriggerLandingPageEventsOnShow();
        ShowCasePlayersSetup();
    }

    /// <summary>
    /// A new one each time the page is shown, as far as the user has several. Even the same one may have a new shirt by then,
    /// or his position another name.
    /// </summary>
    private void ShowCasePlayersSetup()
    {
        const int StandIn = ZavoConstants.DefaultShowcasePlayerID;
        if (Account.GetRandomPlayerOfType(CardConstants.PlayerCardType.Gold) is { } owned)
            showcase.SetPromoPlayer(owned.PlayerData, isOwned: true);
        else if (Account.GetPlayerData(StandIn) is { } known)
            showcase.SetPromoPlayer(known, isOwned: false);
        else
            Request(new GetSpecificPlayerData([StandIn], OnPlayerDataRetrived));
    }

    private void OnPlayerDataRetrived(object _)
    {
        if (IsAlive && Account.GetPlayerData(ZavoConstants.DefaultShowcasePlayerID) is { } player)
            showcase.SetPromoPlayer(player, isOwned: false);
    }

    private void PressShowcase()
    {
        if (showcase.IsOwned)
            UIController.Instance.ChangeScreen(Screen.ShopHome);
    }

    private void UpdateSeaonPassAdvert(UpdateSeasonPass _) => seasonpassAdvert.Show(Account.battlePassData);

    private void UpdateTranslationLanguage(UpdateTranslations _)
    {
        foreach (PageTile tile in tiles)
            tile.Translate();
        seasonpassAdvert.Show(Account.battlePassData);
        (clubLevelCaption.Value, clubLevel.Value) = (Translation.GetText("zavo-club-level"), $"{MockClubUpgrade.ShownClubLevel}");
        nextFixture.Show(Account);
    }

    private static void PlayPackRecievedAniamtion(PlayPackRecieved _) => Events.Emit(new UpdateMatchPacks());

    /// <summary>What a match brought flies into the bar above and is counted there.</summary>
    private void PostMatchAnimations(PostMatchAnimationsEvent _)
    {
        ResultData? rewards = ZavoController.Instance.PostMatchController?.PostMatchRewards.ResultRewards;
        (long cash, long credits) = (rewards?.cashAmount ?? 0, rewards?.creditsAmount ?? 0);
        if (rewards?.battlePassData?.BPXPAdded is > 0 and int points)
            seasonpassAdvert.XPBarFillUp(points);
        if (cash > 0)
            Scatter(ParticlesController.Create(isCash: true), cash);
        if (credits > 0)
            Scatter(ParticlesController.Create(isCash: false), credits);
        Events.Emit(new CurrencyValueChanged(-credits, -cash));
    }

    private void Scatter(ParticlesController particles, long amount)
    {
        Object.AddChild(particles.Object);
        particles.InitialiseParticles((int)amount);
    }

    /// <summary>The offer to exchange players stands only while there is a challenge.</summary>
    private void SetUpCarousel() => landingCarousel.Add(new LandingScreenCarousel(static () =>
    [
        new SpotlightCarouselAdvert(), new CoinsCarouselAdvert(), new CashCarouselAdvert(), new RewardLadderCarouselAdvert(),
        new ExchangeCarouselAdvert(),
    ])).SetCarouselData(LandingScreenCarousel.AdvertCount);

    private static void ShowLeaderboards() =>
        Request(new GetLeaderboards(new LeaderboardModalOpts()));

    private static void RaiseChallenges() => Events.Emit(new ObjectivesModalOpts());

    private static void ViewOpponent()
    {
        if (Account.nextOpponent is { } opponent)
            Events.Emit(new NextFixtureModalOpts(opponent, false));
    }

    private static void Open(Modal modal) => ModalController.Instance.ShowModal(modal);

    private static void GoTo(Screen screen) => UIController.Instance.ChangeScreen(screen, backFunc: false);
}
