/*
 * Controls the menu that OverviewLayout built. ShowOverview and HideOverview are handed to
 * PageSlots, and both go through SetOpen, which changes the menu's opacity and input together.
 * CheckOverviewForReenable runs on each pause event and asks the scene to show or hide its stats
 * overlay. The two notes of a tactics pause are made on first use by AddNote, share one row, and
 * are filled by Show.
 */
namespace Zavo;

/// <summary>Opens and closes the menu over the pitch, and holds the countdown and the changes left of a tactics pause.</summary>
public sealed class OverviewParent(OverviewLayout layout) : HudComponent
{
    /// <summary>The countdown ends this much before the pause does.</summary>
    private const int SpareSeconds = 3, UrgentSeconds = 5;

    private readonly Widget menu = layout.Menu;
    /// <summary>
    /// One instance serves the whole match: it is attached to the countdown text when that is first
    /// made.
    /// </summary>
    private readonly PulseImage urgency = new() { lowerLimit = 0.95f, upperLimit = 1.15f, pulseSpeed = 0.6f };
    private Row? notes;
    private Text? pauseTimeText, changesRemainingText;

    public static OverviewParent? Instance => MatchdayUIBase.overviewScreen?.Get<OverviewParent>();

    private static SeController Scene => SeController.instance;

    public void ShowOverview()
    {
        SetOpen(true);
        HighlightInfoDisplay.Instance?.OnOpenMenu();
        Hub.ShowOverview.Execute();
        PenaltyParent.Instance?.SetCovered(true);
    }

    public void HideOverview()
    {
        SetOpen(false);
        HighlightInfoDisplay.Instance?.OnCloseMenu();
        Scene.SetStatsInactive();
        PenaltyParent.Instance?.SetCovered(false);
        // Hides the countdown and the changes left together; Show brings the row back when a new
        // figure arrives.
        notes?.SetActive(false);
    }

    /// <summary>
    /// An exact comparison works because SetOpen writes only 0 or 1.
    /// </summary>
    public bool isOpen() => menu.Opacity == 1;

    public float GetAlpha() => Object.IsActive ? menu.Opacity : 0;

    public static void CheckOverviewForReenable()
    {
        // These matches do not have the overlay switched from here at all, neither on nor off.
        if (Hub.isMultiplayerMatch || SeController.highlightMode == SeController.HIGHLIGHT_NONE || Scene.inEditMode)
            return;
        bool runsFast = Scene.match.currentEvent is cMatch.MatchEvent.FAST_FORWARD or cMatch.MatchEvent.FAST_FORWARD_2D;
        // The tactics view takes precedence: even in a paused match the overlay is hidden while it
        // is up.
        if (Hub.currentView != MatchView.Tactics && (runsFast || Scene.matchPaused))
            Scene.ShowStatsOverlay();
        else
            Scene.HideStatsOverlay();
    }

    public void ShowPauseTimer(int time)
    {
        // A time of 29 shows as 26, and 3 or less shows as 0.
        int left = Math.Max(time - SpareSeconds, 0);
        if (pauseTimeText == null)
            (pauseTimeText = AddNote("pauseTimeText", "match-tactics-seconds")).Add(urgency);
        Show(pauseTimeText, left);
        // Pulsing starts once, when 5 is shown, which is at a time of 8; later ticks find it
        // already pulsing.
        if (left <= UrgentSeconds && !urgency.IsPulsing())
            urgency.StartPulsing();
        // Show has just made the note visible again, so this must come after it.
        if (left < 1)
            HidePauseTimer();
    }

    public void HidePauseTimer()
    {
        if (pauseTimeText == null)
            return;
        pauseTimeText.Value = "-";
        // The parent is the column that also holds the caption, so both go, while the note on
        // changes left stays.
        pauseTimeText.Parent!.SetActive(false);
        urgency.StopPulsing();
    }

    public void ShowChangesRemaining(int changesRemaining) =>
        Show(changesRemainingText ??= AddNote("changesRemainingText", "match-tactics-subs-left"), changesRemaining);

    protected override void OnCreated()
    {
        (PageSlots.Instance.ShowOverview, PageSlots.Instance.HideOverview) = (ShowOverview, HideOverview);
        Hear<ME.MatchdayEvent.MatchPause>(Hub.events, static _ => CheckOverviewForReenable());
    }

    /// <summary>The badges are known only when the sides are dressed.</summary>
    protected override void OnStart()
    {
        SceneObject clubs = layout.Overview.Find("TopPanel")!;
        // Both badges are added at the end of the row, away first. The last one, home, is then
        // moved to the front, which leaves home at the left end and away at the right.
        foreach (TeamID side in (TeamID[])[TeamID.AWAY, TeamID.HOME])
            ClubBadge.Show(clubs.AddChild(new Image { Name = $"{side}Icon", Width = 72, Height = 72, WaitsForPicture = true }),
                side);
        clubs.Children[^1].SiblingIndex = 0;
    }

    private void SetOpen(bool open)
    {
        // Must be worked out before the opacity is written, because isOpen reads it. Opening an
        // open menu then neither refreshes the figures nor moves the focus.
        bool opens = open && !isOpen();
        (menu.Opacity, menu.Interactable, menu.IgnoresPointer, menu.IsModal) = (open ? 1 : 0, open, !open, open);
        if (!opens)
            return;
        layout.BringFiguresUpToDate();
        // Or keys would go on at what was pressed before the pause, such as a button at the edge.
        InterfaceHost.Leave((Widget)layout.Parent!);
    }

    /// <summary>
    /// Needs a figure made by AddNote, since that is what creates the row used here.
    /// </summary>
    private void Show(Text figure, int value)
    {
        figure.Value = $"{value}";
        figure.Parent!.SetActive(true);
        notes!.SetActive(true);
        notes.Opacity = 1;
    }

    /// <summary>Below the title of the tactics screen, if there is one.</summary>
    private Text AddNote(string name, string captionKey)
    {
        if (notes == null)
        {
            // Falls back to the menu itself if there is no tactics screen or it lacks this
            // content.
            notes = (Scene.tacticsScreen?.Find("ScreenContainer/ScreenContent") ?? menu).AddChild(
                new Row { Name = "Notes", Anchor = Anchor.TopLeft, Margin = (0, 80, 0, 0), Gap = 32, IgnoresPointer = true });
            notes.Add(new HideIfTacticsConfirmVisible { HideInReplay = true });
        }
        var figure = new Text("-", Look.Figure with { Size = 48, Figures = true }) { Name = name };
        notes.AddChild(new Column
        {
            Gap = 0, ContentAnchor = Anchor.TopLeft, Content = [figure, new Text(Translation.GetText(captionKey), Look.Small)],
        });
        return figure;
    }
}
