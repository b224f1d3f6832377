/*
 * Holds the controls of the event display, their colours and their arrangement on the page. The
 * constructor makes the switches and then groups them in kinds, one entry per event type, which
 * OnTypeValueChange uses to show the controls of the chosen type. Layout puts the pitch and the
 * event slider on the left and the filters and texts on the right. The controls do nothing with
 * sliders or the drop-down until Init has attached the handlers.
 */
namespace Zavo;

public sealed partial class DebugEventsDisplay
{
    internal const string MarkerTemplate = "UI/StatsIcons/BallPositionIcon";

    /// <summary>
    /// These must stay above the visuals: static fields are initialised in the order they are
    /// written, and Visual reads both.
    /// </summary>
    private static readonly Colour before = Colour.Hex("#8A97A6"), after = Colour.Hex("#D9DEE5");

    private static readonly EventsDisplayVisual
        clearanceVisual = Visual("#FFC857", "#B98A22"), tackleVisual = Visual("#FF8A5B", "#B95A33"),
        goalsVisual = Visual("#3DDC97", "#1F9C66"), ownGoalVisual = Visual("#3DDC97", "#FF5D73"),
        passesVisual = Visual("#5AB0FF", "#2C6FB0"), shotVisual = Visual("#B9F24A", "#6F9A1E"),
        offTargetShotVisual = Visual("#FFE066", "#B59A25"), blockedShotVisual = Visual("#C78BFF", "#7E4CB3"),
        crossesVisual = Visual("#4DE1E1", "#1F8F8F"), dribbleVisual = Visual("#FFA6D5", "#B3608B"),
        interceptVisual = Visual("#F2994A", "#9C5A1E"), failedTackleVisual = Visual("#FF5D3D", "#A83620"),
        smothersVisual = Visual("#E5E9F0", "#5B6B80");

    /// <summary>
    /// Parent of the markers. It fills the pitch widget, so marker offsets share the pitch's scale.
    /// </summary>
    public readonly Widget PitchUI = new() { Name = "PitchUI", Anchor = Anchor.Fill };
    public readonly DropDown eventTypeToRender = new() { Name = "eventTypeToRender", MinHeight = 56 };
    public readonly Slider startTimeToRender = Bar("startTimeToRender"), endTimeToRender = Bar("endTimeToRender"),
        eventToRender = Bar("eventToRender");
    public readonly Text startTimeDisp = Line("startTimeDisp", "Start Time: 0"),
        endTimeDisp = Line("endTimeDisp", "End Time: 0"),
        currentEventDisplay = Line("currentEventDisplay", "Event: (0/0)"),
        eventInfoDisplay = Line("eventInfoDisplay", "", lines: 8);

    /// <summary>
    /// Made in the constructor, because a field initialiser cannot refer to the instance method
    /// Redraw.
    /// </summary>
    public readonly ShowSwitch shouldShowBall, shouldShowPlayers, showClearances, showClearanceTrails, showTackles,
        showTackleTrails, showGoals, showGoalTrails, showOwnGoals, showPasses, showPassTrails, showShots, showOffTargetShots,
        showBlockedShots, showCrosses, showCrossTrails, showDribbles, showIntercepts, showFailedTackles, showSmothers;

    /// <summary>
    /// Looked up through ControlsOf, which gives null for a type that has no entry here.
    /// </summary>
    private readonly Dictionary<MatchEventType, EventKindControls> kinds;

    public DebugEventsDisplay()
    {
        shouldShowBall = new("Ball", Redraw);
        shouldShowPlayers = new("Players", Redraw);
        showClearances = new("Clearances", Redraw);
        showClearanceTrails = new("Clearance Trails", Redraw);
        showTackles = new("Normal Tackles", Redraw);
        showTackleTrails = new("Tackle Trails", Redraw);
        showGoals = new("Goals", Redraw);
        showGoalTrails = new("Goal Trails", Redraw);
        showOwnGoals = new("Own Goals", Redraw);
        showPasses = new("passes", Redraw);
        showPassTrails = new("pass trails", Redraw);
        showShots = new("on target shots", Redraw);
        showOffTargetShots = new("off target shots", Redraw);
        showBlockedShots = new("blocked shots", Redraw);
        showCrosses = new("Crosses", Redraw);
        showCrossTrails = new("Cross Trails", Redraw);
        showDribbles = new("Dribbles", Redraw);
        showIntercepts = new("Intercepts", Redraw);
        // Shows at the next redraw.
        showFailedTackles = new("Failed Tackles", static _ => { });
        showSmothers = new("Smothers", Redraw);
        // Has to follow the switches, since the entries take the references as they are now and
        // would otherwise hold nulls. Goal and Shot leave Visual unset: OnTypeValueChange then
        // keeps the current colours, and Render picks them for each event, as an own goal or a
        // blocked shot differs from the rest. A new event type needs an entry here to get
        // controls, and a case in RenderEvent to be drawn.
        kinds = new()
        {
            [MatchEventType.Goal] = new()
            {
                Switches = [showGoals, showGoalTrails, showOwnGoals], SideSwitch = Side(), StartsWithOtherSide = true,
            },
            [MatchEventType.Pass] = new() { Switches = [showPasses, showPassTrails], SideSwitch = Side(), Visual = passesVisual },
            [MatchEventType.Tackle] = new() { Switches = [showTackles, showTackleTrails], Visual = tackleVisual },
            [MatchEventType.Shot] = new()
            {
                Switches = [showShots, showOffTargetShots, showBlockedShots], SideSwitch = Side(),
            },
            [MatchEventType.Intercept] = new() { Switches = [showIntercepts], Visual = interceptVisual },
            [MatchEventType.Cross] = new()
            {
                Switches = [showCrosses, showCrossTrails], SideSwitch = Side(), Visual = crossesVisual,
            },
            [MatchEventType.Dribble] = new() { Switches = [showDribbles], SideSwitch = Side(), Visual = dribbleVisual },
            [MatchEventType.Clearance] = new()
            {
                Switches = [showClearanceTrails, showClearances], IsOfOneSide = true, Visual = clearanceVisual,
            },
            [MatchEventType.FailedTackle] = new()
            {
                Switches = [showFailedTackles], SideSwitch = Side(), Visual = failedTackleVisual,
            },
            [MatchEventType.Smother] = new() { Switches = [showSmothers], SideSwitch = Side(), Visual = smothersVisual },
        };
    }

    internal Widget Layout()
    {
        // The groups in kinds share one box of fixed height, which works because
        // HideAllUISubGroups runs before the chosen one is shown.
        Widget page = new Row
        {
            Gap = 24,
            Content =
            [
                new Column
                {
                    Gap = 8, Width = 920,
                    Content =
                    [
                        new Widget
                        {
                            // Uses the same UnitsPerMetre as ConvertV3DToUIPosition. With another
                            // factor the markers would no longer match the size of the pitch.
                            Width = PitchDrawing.Metres.X * UnitsPerMetre, Height = PitchDrawing.Metres.Y * UnitsPerMetre,
                            Content = [new PitchMarkings(), PitchUI],
                        },
                        currentEventDisplay, eventToRender,
                    ],
                },
                new Column
                {
                    Gap = 8, Grow = 1,
                    Content =
                    [
                        eventTypeToRender,
                        new Row { Gap = 8, Content = [shouldShowBall, shouldShowPlayers] },
                        new Widget { Height = 200, Content = [.. kinds.Values] },
                        eventInfoDisplay, startTimeDisp, startTimeToRender, endTimeDisp, endTimeToRender,
                    ],
                },
            ],
        };
        // The component joins the page it has just built, so the caller has one widget to place.
        page.Add(this);
        return page;
    }

    /// <summary>
    /// Passes the same two trail colours to every visual, so the kinds differ in their main and
    /// alternative colours alone.
    /// </summary>
    private static EventsDisplayVisual Visual(string main, string alt) => new(Colour.Hex(main), Colour.Hex(alt), before, after);

    /// <summary>
    /// Limits are left out here: SetSliderLimits gives them to the two time sliders, and
    /// OnTypeValueChange gives eventToRender its maximum.
    /// </summary>
    private static Slider Bar(string name) => new() { Name = name, Height = 40 };

    /// <summary>
    /// One line is enough for the captions. The event's details need more: a shot has three lines
    /// of heading and three of its own.
    /// </summary>
    private static Text Line(string name, string words, int lines = 1) =>
        new(words, DebugWords.Small) { Name = name, MaxLines = lines };

    /// <summary>
    /// Gives each kind a button of its own. The words match the start value of teamToRender, which
    /// is HOME.
    /// </summary>
    private static Button Side() => new("Show Away Team") { Name = "SwitchTeam" };
}
