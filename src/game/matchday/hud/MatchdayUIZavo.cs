/*
 * Assembles the interface over the pitch in Load, then answers match events by showing and hiding
 * its parts. Place makes each part from a registered template, and parts that may be missing stay
 * null and are skipped later. Load runs in a fixed order: canvas and overlay first, then what
 * hangs on them, then the hooks in PageSlots, and the listeners last, since they use the finished
 * overlay. When the match quits, hooks set in Load clear the static screens and the commentary. At
 * the end CloseMatch hides the overlay and reports the match as completed.
 */
using ME.MatchdayEvent;

namespace Zavo;

/// <summary>Builds the interface over the pitch, and shows and hides its parts as the match asks.</summary>
public sealed class MatchdayUIZavo : MatchdayUIBase
{
    /// <summary>
    /// About 1.83, so a 1920 by 1080 screen (1.78) gets no margin. A 3200 by 1440 screen (2.22)
    /// with 120 pixels lost at its wider side gets 120 * 1080 / 1440 = 90 canvas units.
    /// </summary>
    private const float WideFrom = 1974f / 1080, CanvasHeight = 1080;

    /// <summary>
    /// Null until SetOppTeamData is called, which must happen before the prematch animation starts
    /// if the line-up is to appear.
    /// </summary>
    private TeamData? oppTeamData;

    public float screenMargin { get; private set; }
    public SceneObject? prematchLineup { get; private set; }
    public SceneObject? skipOverlay { get; private set; }
    public SceneObject? matchPlayerStatsScreen { get; private set; }
    public SceneObject? matchMinimap { get; private set; }
    public PlayerScorePopup GoalPopup { get; private set; } = null!;
    public MatchPlayerCard? LeftMatchPlayerCard { get; private set; }
    public MatchPlayerCard? RightMatchPlayerCard { get; private set; }
    public MatchOverShield MatchOverShield { get; private set; } = null!;
    public CameraOptionsButton? cameraOptionsButton { get; private set; }

    /// <summary>The wider of the two strips beside the safe area, in canvas units; none unless the screen is wide.</summary>
    public static float SideMargin(Vector2 screen, Rect safeArea) =>
        screen.X / screen.Y > WideFrom ? MathF.Max(safeArea.X, screen.X - safeArea.Right) * CanvasHeight / screen.Y : 0;

    public override void Load(Widget canvas)
    {
        // Stores the canvas that FitToScreen and ShowToast use.
        base.Load(canvas);
        overviewScreen = matchOverviewScreen = (OverviewLayout)Place("UI/VornMatchOverviewMode", canvas)!;
        // Also kept in the static property, from which PlaceCard and the listener setup take it,
        // so both must come later.
        MatchOverlayLayout overlay = matchOverlayObject = (MatchOverlayLayout)Place("UI/MatchOverlay_Zavo", canvas)!;
        prematchLineup = Place("Screens/LineUpOverlay", overlay)?.Named("LineUps").Hidden();
        skipOverlay = Place("UI/MatchSkipOverlay", canvas)?.Hidden();
        matchPlayerStatsScreen = Place("UI/PlayerStatsScreen", canvas)?.Hidden();
        matchMinimap = Place("UI/Minimap", canvas)?.Named("Minimap");
        // Below the pages that a pause opens.
        matchMinimap?.SiblingIndex = 0;
        canvas.AddChild(new HighlightInfoDisplay().Build());
        canvas.AddChild(new PenaltyParent().Build());
        if (MatchdayFeatures.Instance.ShouldUseFeature(MatchdayFeature.Tactics))
            seController.tacticsScreen = canvas.AddChild(TacticsMatchScreen.Create());
        seController.match3DUI?.Find("Wipe")!.Add<Overlay3D>();
        // Widens the margins of what is on the canvas by now; children added later keep their own.
        // A second call would add the margin again.
        FitToScreen();
        postMatchScreen = Scenes.Find(MatchSceneBuilder.ResultPageName);

        // Needs its template: Place gives null for an unknown name, and the "!" checks nothing at
        // run time.
        GoalPopup = Place("PlayerScorePopup", overlay)!.Hidden().Get<PlayerScorePopup>()!;
        overlay.ScoreBoard.ScorerCard = (Widget)GoalPopup.Object;
        LeftMatchPlayerCard = PlaceCard("HomeMatchPlayerCard", isPlayerTeam: true);
        RightMatchPlayerCard = PlaceCard("AwayMatchPlayerCard", isPlayerTeam: false);
        // Goes to the canvas when the scene has no 3D interface.
        MatchOverShield = Place("3GoalWinObject", seController.match3DUI ?? canvas)!.Hidden().Get<MatchOverShield>()!;
        cameraOptionsButton = Place("CameraOptionsButton", overlay.TopPanel)?.Get<CameraOptionsButton>();
        cameraOptionsButton?.SetDropdownVisible(false);
        // Left of the other signs, and so before them for Tab.
        cameraOptionsButton?.Object.SiblingIndex = overlay.Controls.SiblingIndex;
        PlaceCommentary(overlay);

        (seController.matchOverlay, seController.topPanel) = (overlay, overlay.TopPanel);
        PageSlots.Instance.PlayOverlayAnimation = state => overlay.Animator.Play(state);
        PageSlots.Instance.TriggerOverlayAnimation = overlay.Animator.SetTrigger;
        // The overlay and overview are static and would otherwise keep the finished match in
        // memory.
        PageSlots.Instance.MatchQuitting += ForgetScreens;
        // Comes after everything is placed, because it searches the scenes for score panels and
        // reads the overlay's parts.
        Zavo_InitObjectsWithEventListeners();
        ToggleObjectsBasedOnFeatures();
    }

    public void SetOppTeamData(TeamData opponent) => oppTeamData = opponent;

    /// <summary>
    /// Makes the post-match record if there is none yet, and leaves the rest of an existing one
    /// alone.
    /// </summary>
    public void SetPostMatchMom(PlayerData? best) => (ZavoController.Zavoaccount.postMatchData ??= new()).momPlayerData = best;

    /// <summary>The menus' own strip has gone with them.</summary>
    public void ShowToast(string message) => matchCanvas.AddChild(new Platform.Toast(message));

    public override void OnMatchOutroStart(MatchStartOutro e) => matchOverlayObject?.Animator.SetTrigger("FadeIn");

    public override void OnShowMatchOverDialog(SetAndShowMatchOver e) => seController.StartRoutine(CloseMatch(e.delay));

    /// <summary>What nobody has made is left out.</summary>
    internal static SceneObject? Place(string template, SceneObject parent) =>
        Resources.Has(template) ? Resources.Instantiate(template, parent) : null;

    private void PlaceCommentary(Widget overlay)
    {
        CommenteryUI bar = overlay.AddChild(new CommenteryUI());
        overlay.AddChild(new CommenteryParent());
        bar.Add(new MatchdayUIController_Commentery(bar));
        // A kit's second colour can seldom be read on its first.
        Assets.Character.KitData kits = seController.fixtureKitHelper;
        seController.match.commentary.SetupHomeAwayColours(kits.homeColour1, kits.awayColour1);
        // Both commentary objects are reached through static instances, which have to be emptied
        // with the match.
        PageSlots.Instance.MatchQuitting += CommenteryUI.NullifyInstance;
        PageSlots.Instance.MatchQuitting += CommenteryParent.NullifyInstance;
    }

    private MatchPlayerCard PlaceCard(string name, bool isPlayerTeam)
    {
        // Both cards come from the same template; name merely labels the copy, so the right one is
        // a home card called "AwayMatchPlayerCard".
        MatchPlayerCard card = Place("HomeMatchPlayerCard", matchOverlayObject!)!.Named(name).Get<MatchPlayerCard>()!;
        card.SetPLayerTeam(isPlayerTeam);
        return card;
    }

    /// <summary>The canvas grows with the window by itself, and all of a window is safe.</summary>
    private void FitToScreen()
    {
        var screen = new Vector2(InterfaceHost.Width, InterfaceHost.Height);
        // The safe area passed is the whole window, so both strips are 0 wide and the margin comes
        // to 0 at any window size.
        screenMargin = SideMargin(screen, new Rect(Vector2.Zero, screen));
        // Adds to each child's own left and right margin instead of replacing it, and passes over
        // the tactics screen by name.
        foreach (Widget child in matchCanvas.Children.OfType<Widget>().Where(static child => child.Name != "TacticsScreen"))
            child.Margin = child.Margin with
            {
                Left = child.Margin.Left + screenMargin,
                Right = child.Margin.Right + screenMargin
            };
    }

    private void Zavo_InitObjectsWithEventListeners()
    {
        MatchOverlayLayout overlay = matchOverlayObject!;
        Scenes.FindAll<MatchdayScoreUI>().ForEach(static panel => panel.InitListener());
        overlay.ScoreBoard.InitListener();
        // Emptied before the new clock's InitListener, so that nothing set for an earlier match is
        // left in this static callback.
        MatchScoreTimeUI.SetMatchTime = null;
        overlay.Time.InitListener();
        overlay.Periods.InitListener();
        overlay.TacticsIcon.InitListeners();
        DominationBar.Instance?.InitListener();

        // The line-up listens on the match's events, everything below it on the interface's; a
        // listener added to the other manager would wait on the wrong source.
        events.AddListener<PrematchAnimationStart>(ShowLineup);
        events.AddListener<PrematchAnimationEnd>(CloseLineup);
        uiEvents.AddListener<EndPlayerScoredEvent>(HidePlayerScoreCard);
        uiEvents.AddListener<PlayerScoredEvent>(ShowPlayerScoreCard);
        uiEvents.AddListener<ShowMatchPlayerCardEvent>(ShowMatchPlayerCard);
        uiEvents.AddListener<ShowMatchOverShieldEvent>(ShowMatchOverShield);
        uiEvents.AddListener<ShowScoreboardEvent>(ShowScoreboard);
        uiEvents.AddListener<ShowCameraOptionsButtonEvent>(ShowCameraOptions);
    }

    private static void ToggleObjectsBasedOnFeatures()
    {
        MatchdayFeatures features = MatchdayFeatures.Instance;
        // Without tactics the icons are switched off wherever they are in the scenes, as the
        // screen they belong to wasn't made in Load.
        if (!features.ShouldUseFeature(MatchdayFeature.Tactics))
            Scenes.FindAll<MatchdayTacticsIcon>().ForEach(static icon => icon.Object.SetActive(false));
        if (features.ShouldUseFeature(MatchdayFeature.Minimap))
            MinimapLoader.AddEvents();
        TabSystem.InitTabSystems();
    }

    /// <summary>A match without clubs has no cards to show.</summary>
    private void ShowLineup(PrematchAnimationStart e)
    {
        if (oppTeamData == null || !prematchLineup.Exists())
            return;
        // Filled before it is switched on, so the line-up never appears empty.
        prematchLineup.Get<MatchLineup>()!.SetupPreMatchData(oppTeamData);
        prematchLineup.SetActive(true);
    }

    private static void CloseLineup(PrematchAnimationEnd e) => MatchOverlay.Instance?.DestroyLineupObject();

    private void ShowPlayerScoreCard(PlayerScoredEvent e)
    {
        // A second event while the card is up is ignored; the card stays with the first scorer
        // until EndPlayerScoredEvent.
        if (GoalPopup.Object.ActiveSelf)
            return;
        GoalPopup.Object.SetActive(true);
        // A negative team or player means "not given" and is taken from the controller, each on
        // its own: team 0 with player -1 keeps team 0 and looks up the player.
        GoalPopup.Show(
            e.teamScored < 0 ? seController.ScoringTeam : e.teamScored,
            e.playerID < 0 ? seController.ScoringPlayerId : e.playerID);
        // The touch controls make way for the card; HidePlayerScoreCard brings them back.
        ShowControls(false);
    }

    private void HidePlayerScoreCard(EndPlayerScoredEvent e)
    {
        GoalPopup.Hide();
        ShowControls(true);
    }

    private void ShowMatchPlayerCard(ShowMatchPlayerCardEvent e)
    {
        LeftMatchPlayerCard?.Show(e.show);
        RightMatchPlayerCard?.Show(e.show);
    }

    private void ShowMatchOverShield(ShowMatchOverShieldEvent e) => MatchOverShield.Show(e.show);

    private void ShowScoreboard(ShowScoreboardEvent e)
    {
        matchOverlayObject?.ScoreBoard.Show(e.show);
        // The event's flag goes to the scoreboard alone; the controls and the minimap are switched
        // on with either value.
        ShowControls(true);
        PageSlots.Instance.ShowMinimap?.Invoke(true);
    }

    private void ShowCameraOptions(ShowCameraOptionsButtonEvent e)
    {
        // Exists also covers a button whose object has been destroyed, so a late event is logged
        // instead of throwing.
        if (cameraOptionsButton.Exists())
            cameraOptionsButton.SetButtonVisible(e.show);
        else
            Debug.LogError($"Second Match: error with camera options button {cameraOptionsButton?.Object.IsAlive == true}|");
    }

    private static void ShowControls(bool show) => AnalogInputController.Instance?.Show(show);

    /// <summary>The server answers sooner than the scene of the final whistle ends, and must not cut it short.</summary>
    private IEnumerable<Wait> CloseMatch(float delay)
    {
        // With no cutscene controller the comparison holds at once. The delay is counted from the
        // end of the scene, not from the event.
        yield return Wait.Until(static () => CutScenesController.instance?.IsCutscenePlaying != true);
        yield return Wait.Seconds(delay);
        // The overlay may have gone during the waits, hence the null checks; the completed event
        // is fired in either case, and last.
        matchOverlayObject?.Animator.SetTrigger("FadeOut");
        matchOverlayObject?.SetActive(false);
        seController.FireMatchCompletedEvent();
    }
}
