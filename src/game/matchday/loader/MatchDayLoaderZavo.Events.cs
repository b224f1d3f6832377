using ME.MatchdayEvent;

namespace Zavo;

// What the match's events do to its interface.
public partial class MatchDayLoaderZavo
{
    private const float RedSeconds = 10, YellowSeconds = 30, ForbiddenOpacity = 0.4f;

    private int prevTimeLeft = -1;

    protected static MatchOverlayLayout? Overlay => MatchdayUIBase.matchOverlayObject;

    private static bool IsQuickMatch => SeController.highlightMode == SeController.HIGHLIGHT_NONE;

    /// <summary>Minutes and seconds, in warning colours towards the end.</summary>
    public static string CountdownText(float secondsLeft)
    {
        string text = ClockText(secondsLeft);
        return secondsLeft <= RedSeconds ? $"<color=#FF0000FF>{text}</color>"
            : secondsLeft <= YellowSeconds ? $"<color=#E5EB32FF>{text}</color>"
            : text;
    }

    public override void OnMatchStarted(MatchStarted e)
    {
        // Whoever looked away while it loaded is still away, and no change of focus tells it.
        ApplicationEventHandler.Instance?.PauseMatchIfMatchScene();
        ColourCircles();
        LogMatchStart();
        Overlay?.Animator.Play("MatchScoreShow");
    }

    public override void OnLiveUpdateTime(LiveUpdateTime e)
    {
        float left = MathF.Max(0, Scene.quon!.matchSetup.periods.fullTime - e.playTime);
        if ((int)left == prevTimeLeft)
            return;
        if (left <= YellowSeconds)
            MatchScoreTimeUI.SetShowPulse?.Invoke(true);
        MatchScoreTimeUI.SetMatchTime?.Invoke(CountdownText(left));
        prevTimeLeft = (int)left;
    }

    public override void OnReplayRequested(ReplayRequested e)
    {
        if (!IsQuickMatch)
            Overlay?.Animator.Play("MatchScoreShow");
    }

    public override void OnReplayStart(ReplayStart e) => Overlay?.Animator.SetTrigger("ReplayStart");

    public override void OnReplayEnd(ReplayEnd e) => Overlay?.Animator.SetTrigger("ReplayEnd");

    public override void OnLiveUpdateShootout(LiveUpdateShootout e)
    {
        if (e.hasShootout && Overlay is { } overlay)
            ShowBesideScore(overlay.Shootout, e.homeShootoutScore, e.awayShootoutScore);
    }

    public override void OnShowSubIcon(ShowSubIcon e)
    {
        Overlay?.SubIconHome.SetActive(e.showHomeIcon);
        Overlay?.SubIconAway.SetActive(e.showAwayIcon);
    }

    public override void OnMatchPrePause(MatchPrePause e) =>
        Overlay?.Animator.Play(e.highlightModeNone ? "MatchPauseQuick" : "MatchPause");

    public override void OnMatchPause(MatchPause e)
    {
        if (e.matchPausing && !e.matchPaused)
            Overlay?.Animator.Play(IsQuickMatch ? "MatchPauseQuick" : "MatchPause");
    }

    public override void OnMatchPostResume(MatchPostResume e) =>
        Overlay?.Animator.Play(e.highlightModeNone ? "MatchUnPauseQuick" : "MatchUnPause");

    public override void OnToggleSound(ToggleSound e) =>
        Overlay?.SoundButton.Icon.Shape = e.soundOn ? Icons.Sound : Icons.Silence;

    public override void OnMatchEditorOpened(MatchEditorOpened e) => ShowInterface(false);

    public override void OnMatchEditorClosed(MatchEditorClosed e) => ShowInterface(true);

    public override void OnSkipUIToggle(SkipUIToggle e) => matchdayUI.skipOverlay?.SetActive(e.enabled);

    protected static string ClockText(float seconds) => $"{(int)seconds / 60:D1}:{(int)seconds % 60:D2}";

    /// <summary>In the order of the score.</summary>
    protected void ShowBesideScore(Widget note, int home, int away)
    {
        ((Text)note.Children[0]).Value =
            Overlay!.ScoreBoard.IsHomeOnTheLeft ? InBrackets(home, away) : InBrackets(away, home);
        note.SetActive(true);
    }

    protected static string InBrackets(int first, int second) => $"( {Writing.SpacedScore(first, second)} )";

    private void ShowInterface(bool show)
    {
        matchdayUI.matchOverviewScreen.SetActive(show);
        if (Overlay is { } overlay)
            (overlay.Opacity, overlay.Interactable, overlay.IgnoresPointer) = (show ? 1 : 0, show, !show);
    }
}
