/*
 * Builds the memory viewer's widgets and links its buttons to the analysis in the other half of
 * the class. Layout puts the component on a root widget that holds the open button, the main panel
 * and the options. Inside the panel two pages share one place, one for lists of objects and one
 * for snapshot comparisons, and ShowPage keeps just one of them active. Layout has to run before
 * any of the switching methods, since it sets the widgets that they use.
 */
namespace Zavo;

public sealed partial class IngameMemoryViewer
{
    private static readonly Colour paper = Colour.Hex("#4A5C70");

    /// <summary>
    /// One pause button for each page. PauseClick writes the same word on both, so they agree
    /// whichever page is open.
    /// </summary>
    private readonly Button BPause = Small("Pause"), BComparisonResume = Small("Pause");
    private readonly Text display = Summary("display"), comparisonOverview = Summary("comparisonOverview");
    private readonly LineList allObjectsDisplay = new() { Name = "allObjectsDisplay" },
        comparisonDisplay = new() { Name = "comparisonDisplay" };
    private readonly MemoryOptionsPanel memoryOptions = new();
    /// <summary>
    /// Null until Layout fills them through As.
    /// </summary>
    private Widget parentObject = null!, objectViewer = null!, memoryComparison = null!;

    /// <summary>
    /// Hides the panel only. The open button lies beside it under the root and stays, whereas
    /// OpenIngameMemViewer switches the root and with it the button.
    /// </summary>
    public void SwitchParent() => parentObject.SetActive(!parentObject.ActiveSelf);

    /// <summary>
    /// The options are a sibling of the main panel, so they show and hide independently of it.
    /// </summary>
    public void ToggleMemoryOptions() => memoryOptions.SetActive(!memoryOptions.ActiveSelf);

    public void SetSnapshot() => ShowPage(memoryComparison);

    public void SetViewer() => ShowPage(objectViewer);

    internal Widget Layout()
    {
        // Given here because a field initialiser cannot refer to an instance method.
        BPause.Clicked = BComparisonResume.Clicked = PauseClick;
        BPause.Anchor = BComparisonResume.Anchor = Anchor.TopRight;
        Button openClose = Small("Memory viewer", SwitchParent);
        (openClose.Anchor, openClose.Margin) = (Anchor.BottomRight, 16);
        return this.On(new Widget
        {
            Name = "IngameMemoryViewer", Order = 600,
            Content =
            [
                openClose,
                new Panel(paper)
                {
                    Name = "parentObject", Anchor = Anchor.Centre, Width = 1500, Height = 900, Padding = 20, Floats = true,
                    Content =
                    [
                        new Column
                        {
                            // The first row gets a button for each value of TypeToAnalyse. A new
                            // value appears there by itself, but finds nothing until
                            // GetObjectsToAnalyse has a case for it.
                            Gap = 12,
                            Content =
                            [
                                new Row { Gap = 6, Content = [.. Enum.GetValues<TypeToAnalyse>().Select(KindButton)] },
                                new Row
                                {
                                    Gap = 6,
                                    Content =
                                    [
                                        Small("Refresh", PerformAnalysis), Small("Sizes by type", GetSizesOfAll),
                                        Small("Take snapshot", TakeSnapshot), Small("Clear", ClearAllData), new Spacer(),
                                        Small("Objects", SetViewer), Small("Comparison", SetSnapshot),
                                        Small("Options", ToggleMemoryOptions),
                                    ],
                                },
                                new Widget
                                {
                                    Grow = 1,
                                    Content =
                                    [
                                        Page("objectViewer", display, BPause, allObjectsDisplay).As(out objectViewer),
                                        Page("memoryComparison", comparisonOverview, BComparisonResume, comparisonDisplay)
                                            .Hidden().As(out memoryComparison),
                                    ],
                                },
                            ],
                        },
                    ],
                }.As(out parentObject),
                memoryOptions.Hidden(),
            ],
        });
    }

    private static Button Small(string words, Action? clicked = null) => new Button(words, clicked: clicked).MakeSmall();

    private static Text Summary(string name) => new("", DebugWords.Small) { Name = name, MaxLines = 8 };

    /// <summary>
    /// The summary and the pause button stay in place above, and only the list scrolls. The list
    /// has to be the scrolled child, since LineList reads its scroll position from a ScrollView
    /// parent.
    /// </summary>
    private static Widget Page(string name, Text summary, Button pause, LineList list) => new Column
    {
        Name = name, Gap = 8,
        Content = [new Row { Content = [summary, new Spacer(), pause] }, new ScrollView { Grow = 1, Scrolled = list }],
    };

    /// <summary>
    /// Only stores the choice. The objects are gathered anew at the next press of Refresh.
    /// </summary>
    private Button KindButton(TypeToAnalyse kind) => Small($"{kind}", () => toAnalyse = kind);

    /// <summary>
    /// Any page other than these two would leave both inactive.
    /// </summary>
    private void ShowPage(Widget page)
    {
        objectViewer.SetActive(page == objectViewer);
        memoryComparison.SetActive(page == memoryComparison);
    }
}
