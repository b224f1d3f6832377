/*
 * Polls the profiler for its text on every update and shows it in a panel, or shows nothing while
 * there is no profiler.
 */
namespace Zavo;

/// <summary>The profiler's text in a corner, with a button that hides it.</summary>
public sealed class MemoryProfilerUI : Component
{
    private readonly Text memoryDisp = new("", DebugWords.Small) { Name = "memoryDisp", MaxLines = 4 };
    private readonly Button hide = new Button("Memory").MakeSmall();

    public Widget Layout() => this.On(new Column
    {
        Name = "MemoryProfilerUI", Anchor = Anchor.BottomLeft, Margin = 16, Gap = 4, Order = 600,
        Content = [hide, new Panel(Look.Surface.WithAlpha(0.9f)) { Padding = 12, Content = [memoryDisp] }],
    });

    /// <summary>
    /// The text's parent is the panel around it, so only the panel is switched off and the button
    /// stays to bring it back.
    /// </summary>
    protected override void OnStart() => hide.Clicked = () => memoryDisp.Parent!.SetActive(!memoryDisp.Parent.ActiveSelf);

    protected override void OnUpdate() => memoryDisp.Value = MemoryProfiler.Instance?.GetStatsText() ?? "";
}
