using ME.MatchdayEvent;

namespace Zavo;

/// <summary>The loader of the match without menus: a clock that counts up, tactics, and the result among the menus.</summary>
public sealed partial class MatchDayLoaderZavoStandalone : MatchDayLoaderZavo
{
    private bool matchOverDialogShown, isTimeUp;

    public MatchDayLoaderZavoStandalone(float minutes) : base(minutes)
    {
        ZavoController.Instance.PostMatchController = new PostMatchController();
        EnableFeature(MatchdayFeature.Tactics);
        matchdayData.SetMatchRunMode(MatchRunMode.Standalone);
        events.AddListener<OnServerPauseDone>(OnPauseDone);
        uiEvents.AddListener<TacticsImplemented>(_ => OnTacticsPending(new TacticsPending(false, false, false, false)));
        PageSlots.Instance.MatchQuitting += () => matchdayData.SetMatchRunMode(default);
    }

    public override void LoadMatchdayData(FixtureInformation fixtureInfo, DateTime fixtureTime, int fixtureSeed,
        FixtureInformation.TeamData homeTeam, FixtureInformation.TeamData awayTeam)
    {
        base.LoadMatchdayData(fixtureInfo, fixtureTime, fixtureSeed, homeTeam, awayTeam);
        AddCustomDataToTeam(homeTeam, Fixture.homeTeam);
        AddCustomDataToTeam(awayTeam, Fixture.awayTeam);
        Fixture.SetCompetition(0, "Match", 0, "", 0, false, 0);
        Fixture.homeTeam.stadium.SetPieces(StadiumPiecesFactory(
            Enum.GetValues<ZavoConstants.StadiumPosition>().Select(static place => new StadiumPiece(place, Account.ClubLevel))));
    }

    public override void OnLiveUpdateTime(LiveUpdateTime e)
    {
        if (!e.matchFinished)
            MatchScoreTimeUI.SetMatchTime?.Invoke(ClockText(e.matchStarted ? e.playTime * cTimescale.TIMER_SCALE : 0));
    }

    public override void OnLiveUpdateShootout(LiveUpdateShootout e)
    {
        base.OnLiveUpdateShootout(e);
        if (e is { hasShootout: false, isSecondLeg: true } && Overlay is { } overlay)
            ShowBesideScore(overlay.Aggregate, e.homeScore + e.firstLegAwayScore, e.awayScore + e.firstLegHomeScore);
    }

    public override void OnTacticsPending(TacticsPending e)
    {
        Overlay?.TacticsPendingHome.SetActive(e.homeTacticsPending);
        Overlay?.TacticsPendingAway.SetActive(e.awayTacticsPending);
    }

    public override void OnTacticsOpen(TacticsOpen e)
    {
        OfflineMatchTacticsTimer.StartTimerCountdown();
        Overlay?.TacticsButton.Interactable = false;
        base.OnTacticsOpen(e);
    }

    public override void OnTacticsClose(TacticsClose e)
    {
        if (!isTimeUp)
            OfflineMatchTacticsTimer.ExitedEarly();
        isTimeUp = false;
        OverviewParent.Instance?.HidePauseTimer();
        Overlay?.TacticsButton.Interactable = true;
        base.OnTacticsClose(e);
    }

    public override void OnChangeView(ChangeView e)
    {
        if (matchOverDialogShown)
            return;
        base.OnChangeView(e);
        if (e.matchview == MatchView.Tactics)
            return;
        if (e.manuallyChanged)
            matchdayData.currentView = e.matchview;
        matchdayData.lastView = e.matchview;
    }

    public override void OnMatchCompleted(MatchCompleted e)
    {
        Destroy();
        var call = new GetMatchReadyData(null);
        call.SetupServerCall();
        Scene.StartRoutine(LoadBackToMenu(call.Running));
    }

    /// <summary>With the controller's next frame.</summary>
    protected override void StartMatch(SeController controller) => MatchData.ReadyForSeControllerStart = true;

    protected override void EndMatch(DelegateStructs.MatchEndData result)
    {
        matchOverDialogShown = true;
        events.Emit(new SetAndShowMatchOver(0, false, result.MatchStats, Fixture));
    }

    private static void AddCustomDataToTeam(FixtureInformation.TeamData teamData, MatchdayTeam team)
    {
        team.kit.SetHomeKits(teamData.colour, teamData.numberColour);
        team.kit.SetAwayKits(teamData.colourAway, teamData.numberColourAway);
        team.kit.SetHomeKitStyle(teamData.kitID);
        team.kit.SetAwayKitStyle(teamData.kitIDAway);
        team.kit.SetLogo(teamData.logoFilename);
    }

    private static IEnumerable<Wait> LoadBackToMenu(Task answer)
    {
        yield return Wait.Completed(answer);
        ResourceController.LoadLoadingScene(SceneController.Scenes.Vexlane, static () =>
        {
            ZavoController.RestoreMenus();
            ZavoController.Instance.PostMatchScene();
        });
    }

    private void OnPauseDone(OnServerPauseDone e)
    {
        isTimeUp = true;
        events.Emit(new TacticsClose(false, false, false));
    }
}
