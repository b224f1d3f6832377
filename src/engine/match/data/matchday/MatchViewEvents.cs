/*
 * Messages between the match flow and its view: camera, speed, highlights, replays, live figures
 * and the showing or hiding of screen elements. Each event only carries values from the emitter to
 * the listeners of its exact class, and emitting one changes nothing by itself. Payloads are
 * mostly get-only properties; a few are public fields, which also show up in the text that
 * MatchdayEventBase.Describe builds.
 */
namespace ME.MatchdayEvent;

public sealed class UIInitialised : MatchdayEventBase;

public sealed class ControllerReadyForUI(SceneObject matchCanvas) : MatchdayEventBase
{
    public SceneObject matchCanvas { get; } = matchCanvas;
}

public sealed class MatchControlsVisible(bool visible) : MatchdayEventBase
{
    public bool visible { get; } = visible;
}

public sealed class OverviewReenableCheck : MatchdayEventBase;

public sealed class ChangeView(MatchView matchview, bool manuallyChanged) : MatchdayEventBase
{
    public MatchView matchview { get; } = matchview;
    public bool manuallyChanged { get; } = manuallyChanged;
}

/// <summary>
/// The mode is a public field, so Describe prints it and a listener could overwrite it for those
/// called after it.
/// </summary>
public sealed class UpdateCamera(MatchdayConstants.CameraMode newCameraMode) : MatchdayEventBase
{
    public MatchdayConstants.CameraMode NewCameraMode = newCameraMode;
}

public sealed class HighlightChange(int highlightMode) : MatchdayEventBase
{
    public int highlightMode { get; } = highlightMode;
}

public sealed class SpeedChange(int speedLevel, float speed) : MatchdayEventBase
{
    public int speedLevel { get; } = speedLevel;
    public float speed { get; } = speed;
}

public sealed class SkipUIToggle(bool enabled) : MatchdayEventBase
{
    public bool enabled { get; } = enabled;
}

/// <summary>
/// Request, start and end are separate classes, so a listener can follow one stage without
/// filtering out the others.
/// </summary>
public sealed class ReplayRequested : MatchdayEventBase;
public sealed class ReplayStart : MatchdayEventBase;
public sealed class ReplayEnd : MatchdayEventBase;

/// <summary>
/// The time comes with both state flags, so a listener needs no earlier event to interpret it.
/// </summary>
public sealed class LiveUpdateTime(float playTime, bool matchStarted, bool matchFinished) : MatchdayEventBase
{
    public float playTime { get; } = playTime;
    public bool matchStarted { get; } = matchStarted;
    public bool matchFinished { get; } = matchFinished;
}

public sealed class LiveUpdateStats(cTeamStats homeStats, cTeamStats awayStats) : MatchdayEventBase
{
    public cTeamStats homeStats { get; } = homeStats;
    public cTeamStats awayStats { get; } = awayStats;
}

/// <summary>
/// The constructor doesn't tie the flags to the scores: first-leg and shootout numbers are present
/// whatever isSecondLeg and hasShootout say, so a listener should read the flags first.
/// </summary>
public sealed class LiveUpdateShootout(
    bool hasShootout, int homeScore, int awayScore, bool isSecondLeg, int firstLegHomeScore, int firstLegAwayScore,
    int homeShootoutScore, int awayShootoutScore) : MatchdayEventBase
{
    public bool hasShootout { get; } = hasShootout;
    public int homeScore { get; } = homeScore;
    public int awayScore { get; } = awayScore;
    public bool isSecondLeg { get; } = isSecondLeg;
    public int firstLegHomeScore { get; } = firstLegHomeScore;
    public int firstLegAwayScore { get; } = firstLegAwayScore;
    public int homeShootoutScore { get; } = homeShootoutScore;
    public int awayShootoutScore { get; } = awayShootoutScore;
}

public sealed class ShowScoreboardEvent(bool show) : MatchdayEventBase
{
    public bool show = show;
}

public sealed class ShowCommentaryBar(bool showCommBar) : MatchdayEventBase
{
    public bool showCommBar { get; } = showCommBar;
}

public sealed class ShowMatchPlayerCardEvent(bool show) : MatchdayEventBase
{
    public bool show = show;
}

public sealed class ShowCameraOptionsButtonEvent(bool show) : MatchdayEventBase
{
    public bool show = show;
}

public sealed class ShowMatchOverShieldEvent(bool show) : MatchdayEventBase
{
    public bool show = show;
}

/// <summary>
/// Both icons travel with the new state as plain objects, which a listener must cast before use.
/// </summary>
public sealed class ToggleSound(bool soundOn, object soundOnIcon, object soundOffIcon) : MatchdayEventBase
{
    public bool soundOn { get; } = soundOn;
    public object soundOnIcon { get; } = soundOnIcon;
    public object soundOffIcon { get; } = soundOffIcon;
}

/// <summary>
/// Time can be set after construction. Listeners are handed the same instance in turn, so a change
/// by one is seen by the next.
/// </summary>
public sealed class TidyUpSpecialEffectsEvent(float time) : MatchdayEventBase
{
    public float Time { get; set; } = time;
}

public sealed class MatchEditorOpened : MatchdayEventBase;
public sealed class MatchEditorClosed : MatchdayEventBase;
