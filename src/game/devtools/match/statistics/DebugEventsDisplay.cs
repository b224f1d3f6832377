/*
 * Chooses which logged event is on the pitch and redraws it when a control changes. Init fills the
 * drop-down and attaches the handlers; picking a type runs OnTypeValueChange, which loads the list
 * into eventsToRender and shows its first entry. The slider, the switches and a new type all end
 * in OnEventToRenderChange, which clears the old markers and draws the ball, the players and the
 * event.
 */
namespace Zavo;

/// <summary>
/// Steps through the logged events of one kind and draws each on a flat pitch, with the players and the ball's way around it.
/// </summary>
public sealed partial class DebugEventsDisplay : Component
{
    private const float LogEnd = 9999, LongestMatch = 6000, UnitsPerMetre = 10;

    private static DebugEventsDisplay? instance;

    public readonly float rangeToRenderBall = 5;

    private readonly List<MatchEventMarker> createdObjects = [];
    private List<MatchEvent>? eventsToRender;
    /// <summary>
    /// Starts with a real visual, so there are colours to draw with before a type that has its own
    /// is picked.
    /// </summary>
    private EventsDisplayVisual currentVisual = goalsVisual;
    private TeamID teamToRender = TeamID.HOME;
    private bool isInit;

    public static DebugEventsDisplay? Instance =>
        instance.Exists() ? instance : instance = Scenes.FindFirst<DebugEventsDisplay>(includeHidden: false);

    /// <summary>The list goes on growing with the match, so a later showing only takes the kinds and times anew.</summary>
    public void Init()
    {
        PopulateDropdown();
        SetSliderLimits();
        // What follows must run once: a repeated Init would call Switch on the ball and player
        // switches again and change what the user had set.
        if (isInit)
            return;
        isInit = true;
        startTimeToRender.Changed = from =>
        {
            // The end slider's minimum follows the start, so its range begins where the chosen
            // start lies.
            SetEndTimeSliderLimits(from);
            SetStartSliderText(from);
        };
        endTimeToRender.Changed = SetEndSliderText;
        eventToRender.IsWhole = true;
        eventToRender.Changed = OnEventToRenderChange;
        eventTypeToRender.Changed = OnTypeValueChange;
        shouldShowBall.Switch();
        shouldShowPlayers.Switch();
    }

    /// <summary>
    /// Option 0 is None and the names follow by value, so option n stands for the type with value n
    /// - 1. This holds while the enum's values run from 0 without gaps. The present choice is kept,
    /// and a negative one becomes 0.
    /// </summary>
    public void PopulateDropdown() =>
        eventTypeToRender.SetOptions(["None", .. Enum.GetNames<MatchEventType>()], Math.Max(eventTypeToRender.Chosen, 0));

    public void SetSliderLimits()
    {
        (startTimeToRender.Min, startTimeToRender.Max) = (0, LongestMatch);
        SetEndTimeSliderLimits(startTimeToRender.Value);
    }

    public void SetEndTimeSliderLimits(float val) => (endTimeToRender.Min, endTimeToRender.Max) = (val, LongestMatch);

    public void SetStartSliderText(float f) => startTimeDisp.Value = "Start Time: " + f.Words();

    public void SetEndSliderText(float f) => endTimeDisp.Value = "End Time: " + f.Words();

    public bool shouldWeRenderEvent() => eventTypeToRender.Chosen != 0;

    /// <summary>
    /// With None chosen this gives -1, which is no type, so ask shouldWeRenderEvent first.
    /// </summary>
    public MatchEventType getEventToRender() => (MatchEventType)(eventTypeToRender.Chosen - 1);

    public TeamID GetTeamToRender() => ControlsOf(eventTypeToRender.Chosen) is { IsOfOneSide: true } ? teamToRender : TeamID.BOTH;

    public float GetStartTime() => startTimeToRender.Value;

    public float GetEndTime() => endTimeToRender.Value;

    public void OnTypeValueChange(int i)
    {
        if (i <= 0)
            return;
        HideAllUISubGroups();
        if (ControlsOf(i) is { } controls)
        {
            controls.Init(OnSwitchTeamRendering);
            currentVisual = controls.Visual ?? currentVisual;
            controls.ShowUIGroup();
        }
        eventsToRender = MatchEventManager.Instance.GetEventsOfTypeInRange((MatchEventType)(i - 1), 0, LogEnd, GetTeamToRender());
        // With no events the maximum is -1, and the call below finds place 0 outside the empty
        // list and leaves the pitch clear.
        eventToRender.Max = eventsToRender.Count - 1;
        eventToRender.Value = 0;
        // The slider tells nothing where it stood at its first place already.
        OnEventToRenderChange(0);
        // Needed for an empty list, where OnEventToRenderChange returns before it refreshes the
        // count.
        RefreshCurrentEventUI();
    }

    public void OnSwitchTeamRendering(Button b)
    {
        (teamToRender, b.Text) = teamToRender != TeamID.HOME
            ? (TeamID.HOME, "Show Away Team")
            : (TeamID.AWAY, "Show Home Team");
        // Loads the list again, now for the other team where the type is of one side.
        OnTypeValueChange(eventTypeToRender.Chosen);
    }

    public void OnEventToRenderChange(float i)
    {
        int chosen = (int)MathF.Round(i);
        // Clears before the range test, so a place outside the list leaves an empty pitch and no
        // old text.
        CreatedObjectsCleanup();
        eventInfoDisplay.Value = "";
        if (eventsToRender is not { } events || chosen < 0 || chosen >= events.Count)
            return;
        MatchEvent ev = events[chosen];
        if (shouldShowBall.IsOn)
            DrawBall(ev);
        if (shouldShowPlayers.IsOn)
            DrawPlayers(ev);
        RenderEvent(ev, ev.EventType);
        RefreshCurrentEventUI();
    }

    public void HideAllUISubGroups()
    {
        foreach (EventKindControls controls in kinds.Values)
            controls.DisableUIGroup();
    }

    public void RefreshCurrentEventUI() =>
        currentEventDisplay.Value = $"Event: ({eventToRender.Value.Words()}/{eventsToRender?.Count ?? 0})";

    private EventKindControls? ControlsOf(int option) => kinds.GetValueOrDefault((MatchEventType)(option - 1));

    /// <summary>
    /// The new value is not needed, because the drawing methods read the switches themselves.
    /// </summary>
    private void Redraw(bool isShown) => OnEventToRenderChange(eventToRender.Value);
}
