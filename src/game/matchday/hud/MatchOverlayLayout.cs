/*
 * Builds the strip with score, clock, signs and buttons over a match and keeps it in step with the
 * match's controller. The constructor makes the widgets and offers them to other classes as
 * properties; Movements ties named states to fades of the strip or of the whole overlay. Follow
 * runs every frame, asks the controller for its state, shows or hides the parts and announces
 * changes on the match's bus. The last announced values are kept in isReplayShown,
 * areTacticsAllowed and AreCardsShown, so that each change goes out once.
 */
using ME.MatchdayEvent;

namespace Zavo;

/// <summary>The strip along the top of a match: score and clock on the left, pause and the way out on the right.</summary>
public sealed class MatchOverlayLayout : Widget
{
    public const float Inset = 32, BarHeight = 60;

    /// <summary>Of everything that lies over the pitch.</summary>
    public static readonly Colour Glass = Look.GroundTop.WithAlpha(0.78f);

    private readonly Button pause;
    private readonly Widget score;
    private bool isReplayShown;
    /// <summary>
    /// Null until the first announcement, so that the first round of Follow emits TacticsAllowed
    /// whichever value it finds.
    /// </summary>
    private bool? areTacticsAllowed;

    public MatchOverlayLayout()
    {
        // Starts clear and is brought into view by the fades in Movements; until one of them runs,
        // the strip is there but not seen.
        AddChild(TopPanel = new Widget
        {
            Name = "MatchDayTopPanel", Anchor = Anchor.TopEdge, Height = BarHeight, Margin = Inset, Opacity = 0,
            Content =
            [
                new Panel(Fill.Down(Look.GroundTop.WithAlpha(0.55f), Look.GroundTop.WithAlpha(0)))
                {
                    // The negative margins take back the strip's own inset, so that the shade
                    // reaches the edges of the picture.
                    Name = "Fade", Anchor = Anchor.TopEdge, Height = 2.4f * BarHeight, Margin = (-Inset, -Inset, -Inset, 0),
                    Corner = 0, IgnoresPointer = true,
                },
                score = new Row
                {
                    Name = "ScorePanel", Anchor = Anchor.LeftEdge, Gap = 8,
                    Content =
                    [
                        ScoreBoard.Build(Time.Build(Periods)),
                        Note("pen", new Text("", Look.SmallStrong) { Name = "PenScore" }).As(out Widget shootout),
                        Note("agg", new Text("", Look.SmallStrong) { Name = "aggregatescore" }).As(out Widget aggregate),
                        TacticsIcon.Build(),
                        Note("SubIconHome", new Icon(Icons.Swap, Look.Good)).As(out Widget subHome),
                        Note("SubIconAway", new Icon(Icons.Swap, Look.Bad)).As(out Widget subAway),
                        Note("TacticsPendingHome", new Icon(Icons.Pencil, Look.Good)).As(out Widget pendingHome),
                        Note("TacticsPendingAway", new Icon(Icons.Pencil, Look.Bad)).As(out Widget pendingAway),
                    ],
                },
                Controls = new Row
                {
                    Name = "MatchControls", Anchor = Anchor.RightEdge, Gap = 8,
                    Content =
                    [
                        Sign("Tactics", Icons.People, AskForTactics).As(out Button tactics)
                            .Hidden(!MatchdayFeatures.Instance.ShouldUseFeature(MatchdayFeature.Tactics)),
                        Sign("SoundOn", AudioController.AreEffectsOn ? Icons.Sound : Icons.Silence,
                            static () => Scene.ToggleSound()).As(out Button sound)
                            .Hidden(IsOnlyWatched || !MatchdayFeatures.Instance.ShouldUseFeature(MatchdayFeature.Settings)),
                        Sign("Pause", Icons.Pause, PauseOrResume).As(out pause).Hidden(IsOnlyWatched),
                        Sign("Leave", Icons.Close, () => Leave?.Invoke()),
                    ],
                }.Hidden(),
            ],
        });
        AddChild(ScoreBoard.BuildEmotes());
        (Shootout, Aggregate, TacticsButton, SoundButton) = (shootout, aggregate, tactics, sound);
        (SubIconHome, SubIconAway, TacticsPendingHome, TacticsPendingAway) = (subHome, subAway, pendingHome, pendingAway);
        // A child of the overlay and not of the strip, so it stays when Follow switches the strip
        // off.
        InputTimer = AddChild(new InputTimerUI());
        InputTimer.Add(new RestartCountdown());
        Animator = Add(Movements());
        Add<MatchOverlay>();
        // Hangs on the overlay itself, not on TopPanel, which Follow switches off during
        // cutscenes.
        Add(new EveryFrame(Follow));
    }

    public MatchDayUIScoreBoard ScoreBoard { get; } = new();
    public MatchScoreTimeUI Time { get; } = new();
    public MatchdayTimeUI Periods { get; } = new();
    public MatchdayTacticsIcon TacticsIcon { get; } = new();
    public InputTimerUI InputTimer { get; }
    public StateAnimator Animator { get; }
    public Widget TopPanel { get; }
    public Widget Controls { get; }
    public Widget Shootout { get; }
    public Widget Aggregate { get; }
    public Widget SubIconHome { get; }
    public Widget SubIconAway { get; }
    public Widget TacticsPendingHome { get; }
    public Widget TacticsPendingAway { get; }
    public Button TacticsButton { get; }
    public Button SoundButton { get; }

    /// <summary>The plates at the edge, which go with the names above the players' heads.</summary>
    public bool AreCardsShown { get; private set; }

    /// <summary>The user wants out.</summary>
    public Action? Leave { get; set; }

    /// <summary>Where the score, the clock and the signs beside them end.</summary>
    public float ScoreEnd => Inset + score.Size.X;

    /// <summary>How much of the top right corner the buttons take.</summary>
    public float ControlsWidth => Controls.Children.Count(static button => button.ActiveSelf) * (BarHeight + 8);

    /// <summary>The match is played elsewhere too, and waits for nobody.</summary>
    private static bool IsOnlyWatched => MatchdayData.instance.isSpectator;

    /// <summary>
    /// Takes the place of the inherited member of the same name. Follow allows for its being null;
    /// PauseOrResume does not.
    /// </summary>
    private static new SeController Scene => SeController.instance;

    /// <summary>
    /// Resuming is a plain call, while pausing is a routine and is started on the controller, not
    /// on this widget.
    /// </summary>
    public static void PauseOrResume()
    {
        if (Scene.matchPaused)
            Scene.UnPauseGame();
        else
            Scene.StartRoutine(Scene.PauseGame());
    }

    /// <summary>A small square button, half clear.</summary>
    internal static Button Sign(string name, Shape icon, Action clicked)
    {
        var button = new Button(kind: ButtonKind.Quiet, icon: icon, clicked: clicked)
        {
            Name = name, Width = BarHeight, MinWidth = 0, MinHeight = BarHeight, Padding = 0, Corner = Look.SmallCorner,
        };
        // Moved to the first place among the children, so that it lies behind the icon. It takes
        // no part in layout or pointer hits, which stay with the button.
        button.AddChild(new Panel(Glass)
        {
            Name = "Glass", Anchor = Anchor.Fill, Corner = Look.SmallCorner, IgnoresLayout = true, IgnoresPointer = true,
        }).SiblingIndex = 0;
        return button;
    }

    /// <summary>A question lies over it, and has the word.</summary>
    private static bool IsCovered(Widget sign)
    {
        // Asks what a pointer would meet at the middle of the sign. That may be a part of the
        // sign, such as its icon, so the loop climbs the parents until it comes to the sign. If it
        // runs out of parents, something else lies on top; a spot where nothing is hit counts as
        // covered too.
        Widget? hit = InterfaceHost.WidgetAt(sign.AreaOnCanvas.Centre);
        while (hit != null && hit != sign)
            hit = hit.Parent as Widget;
        return hit == null;
    }

    /// <summary>
    /// A plate for a passing sign. It is made hidden, and whoever holds the matching property shows
    /// it when there is something to tell.
    /// </summary>
    private static Widget Note(string name, Widget content) => new Panel(Glass)
    {
        Name = name, Corner = Look.SmallCorner, Padding = (14, 0), Anchor = Anchor.LeftEdge,
        ContentAnchor = Anchor.Centre, IgnoresPointer = true, Content = [content],
    }.Hidden();

    /// <summary>
    /// ReplayStart, ReplayEnd and the pause states change only the strip, while MatchLineUp and the
    /// two MatchUIFade states change the opacity of the whole overlay, everything on it included.
    /// </summary>
    private StateAnimator Movements()
    {
        var animator = new StateAnimator().With("Idle", new ObjectClip("Idle", 1));
        // The larger value wins, so a strip already in view does not blink when its fade begins:
        // at opacity 1 a fade that has come to 0.2 leaves it at 1.
        foreach (string state in (string[])["MatchScoreShow", "MatchUnPause", "MatchUnPauseQuick", "ReplayEnd"])
            animator.With(state, Fade(state, shown => TopPanel.Opacity = MathF.Max(TopPanel.Opacity, shown)));
        // Game time stands in a pause, so these are there with their first moment.
        foreach (string state in (string[])["MatchPause", "MatchPauseQuick"])
            animator.With(state, Fade(state, _ => TopPanel.Opacity = 1));
        return animator
            .With("MatchLineUp", Fade("MatchLineUp", shown => Opacity = MathF.Max(Opacity, shown)))
            .With("ReplayStart", Fade("ReplayStart", _ => TopPanel.Opacity = 0))
            .With("MatchUIFadeIn", Fade("MatchUIFadeIn", shown => Opacity = shown))
            .With("MatchUIFadeOut", Fade("MatchUIFadeOut", gone => Opacity = 1 - gone))
            .On("ReplayStart", "ReplayStart").On("ReplayEnd", "ReplayEnd")
            .On("FadeIn", "MatchUIFadeIn").On("FadeOut", "MatchUIFadeOut");

        // Runs from 0 to 1 within Look.Calm and hands each value to apply; a clip that fades out
        // has to turn it round itself, as MatchUIFadeOut does with 1 - gone.
        static ObjectClip Fade(string name, Action<float> apply) => new ObjectClip(name, Look.Calm).Change(0, 1, apply);
    }

    private void AskForTactics() => MatchdayData.instance.events.Emit(new TacticsButtonClick(TacticsButton, false));

    /// <summary>The controller announces neither a replay nor when play is on show or tactics may be changed.</summary>
    private void Follow()
    {
        // Before the controller's first update and once the match is being quit, nothing is shown,
        // hidden or announced.
        if (Scene is not { completedFirstUpdate: true, matchQuitting: false })
            return;
        bool isPlayShown = !Scene.ShouldControlsBeHidden();
        // Compared with true, so that a missing cutscene controller counts as no cutscene.
        TopPanel.SetActive(CutScenesController.instance?.IsCutscenePlaying != true);
        // Who has just scored still presses, and his controls rest: stick and arrows would lead him to these buttons.
        Controls.SetActive(isPlayShown && (Scene.matchPaused || !Scene.IsGoalCelebrated));
        pause.Icon.Shape = Scene.matchPaused ? Icons.Play : Icons.Pause;
        // The keys obey the same limits as the button: not for a spectator, not while play is off
        // show, and not under a dialog, where the press is meant for the dialog.
        if (isPlayShown && !IsOnlyWatched && (Input.WasPressed(Key.P) || Input.WasPressed(PadButton.Start)) && !IsCovered(pause))
            PauseOrResume();
        // After a goal the caption has the word.
        bool isPlayed = isPlayShown && !Scene.IsGoalCelebrated;
        // The cards are wanted while play goes on, unless the page hides them or the match is
        // paused. If that differs from what was last said, the property is turned over and its new
        // value sent in one step: shown and then paused sends false once.
        if (AreCardsShown != (isPlayed && !PageSlots.Instance.HidePlayerCards && !Scene.matchPaused))
            MatchdayData.instance.ShowMatchPlayerCard.Execute(AreCardsShown = !AreCardsShown);
        // Stored before it is emitted, so the event goes out on a change and not in every frame.
        if (areTacticsAllowed != Scene.tacticsAllowed)
        {
            areTacticsAllowed = Scene.tacticsAllowed;
            MatchdayData.instance.events.Emit(new TacticsAllowed(Scene.tacticsAllowed));
        }
        // Leaves the method in nearly every frame, so a step that must run each time belongs above
        // it.
        if (isReplayShown == Scene.IsInReplay)
            return;
        isReplayShown = Scene.IsInReplay;
        // The clips named ReplayStart and ReplayEnd in Movements hide the strip and bring it back.
        MatchdayData.instance.events.Emit(isReplayShown ? new ReplayStart() : new ReplayEnd());
    }
}
