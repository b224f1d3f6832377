/*
 * Draws the engine's state history as bars on a strip, scaled so that the span of time in view
 * fills its width. Layout builds the widgets and has to run first, because canvasGroup is null
 * until then. From there OnLateUpdate starts from the match again at each call: FindBounds sets
 * earliestStateStart and latestStateEnd, their distance gives the scale, and ShowStates places one
 * StateBar per state with it.
 */
using Zavo;

namespace ME;

/// <summary>The engine's stored states on a line of time, with a mark at the moment that is shown.</summary>
public sealed class MatchStateViewer : Component
{
    public readonly Toggle onOffToggle = new("States", true) { Name = "onOffToggle", Width = 240, MinHeight = 44 };

    private readonly List<StateBar> bars = [];
    private readonly Widget overallRect = new() { Name = "overallRect", Height = 140 },
        statesParent = new() { Name = "statesParent", Clips = true };
    private readonly Panel liveTime = new(Look.Accent) { Name = "liveTime", Anchor = Anchor.LeftEdge, Width = 3, Corner = 0 };
    private readonly Text startTimeText = new("", DebugWords.Small), endTimeText = new("", DebugWords.Small) { Align = 1 };
    private Widget canvasGroup = null!;
    private float earliestStateStart, latestStateEnd;

    public int Count => bars.Count;

    public Widget Layout()
    {
        overallRect.AddChild(statesParent);
        overallRect.AddChild(liveTime);
        canvasGroup = new Panel(Look.Surface.WithAlpha(0.85f))
        {
            Padding = 8,
            Content =
            [
                new Column { Gap = 4, Content = [new Row { Content = [startTimeText, new Spacer(), endTimeText] }, overallRect] },
            ],
        };
        return this.On(new Column
        {
            Name = "MatchStateViewer", Anchor = Anchor.BottomEdge, Margin = (134, 0, 16, 16), Gap = 4,
            Content = [onOffToggle, canvasGroup],
        });
    }

    protected override void OnLateUpdate()
    {
        if (onOffToggle.Value)
            canvasGroup.ShowUIGroup();
        else
            canvasGroup.DisableUIGroup();
        // The group is shown or hidden before this test, so the switch works without a match too.
        // The bars then stay as they were last drawn.
        if (!onOffToggle.Value || SeController.instance is not { match: { } match } scene)
            return;
        FindBounds(match.stateHistory, scene.time);
        (startTimeText.Value, endTimeText.Value) = (StateBar.InSeconds(earliestStateStart), StateBar.InSeconds(latestStateEnd));
        float length = latestStateEnd - earliestStateStart;
        // A strip 600 wide over 30 seconds gives 20 units a second. A span of zero gives 0 here,
        // not a division by zero.
        float pixelSize = length > 0 ? MathF.Max(overallRect.Size.X, 1) / length : 0;
        liveTime.Offset = new Vector2(pixelSize * (scene.time - earliestStateStart), 0);
        ShowStates(match.stateHistory, pixelSize);
    }

    /// <summary>The oldest state is kept for the time before the others, and would stretch the line.</summary>
    private void FindBounds(List<cState> states, float matchTime)
    {
        // Index 1 restarts both bounds, which drops what index 0 and the previous call left in
        // them. States that start at 0, 10 and 14, the second ending at 14, give a line from 10 to
        // 16 when the match stands at 16.
        foreach ((int i, cState state) in states.Index())
        {
            (earliestStateStart, latestStateEnd) = i == 1
                ? (state.time, state.nextStateTime)
                : (MathF.Min(earliestStateStart, state.time), MathF.Max(latestStateEnd, state.time));
        }
        (earliestStateStart, latestStateEnd) = (MathF.Min(earliestStateStart, matchTime), MathF.Max(latestStateEnd, matchTime));
    }

    private void ShowStates(List<cState> states, float pixelSize)
    {
        // Bars are reused between calls. Extra ones go from the end, so that bars[i] still belongs
        // to states[i] below.
        while (bars.Count < states.Count)
            bars.Add(statesParent.AddChild(new StateBar()));
        while (bars.Count > states.Count)
        {
            bars[^1].Destroy();
            bars.RemoveAt(bars.Count - 1);
        }
        foreach ((int i, cState state) in states.Index())
        {
            bars[i].Offset = new Vector2((state.time - earliestStateStart) * pixelSize, 0);
            bars[i].Width = (state.nextStateTime - state.time) * pixelSize;
            // Show reads Width to decide whether the type fits, so the width has to be set first.
            bars[i].Show(state, i);
        }
    }
}
