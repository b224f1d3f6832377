/*
 * Builds the pause overview once, in the constructor: a row of tabs, the pages stacked under it
 * and the resume button. TabSystem_Overview then shows and hides the pages, and OverviewParent
 * opens and closes the whole menu. Both get this object and work through its properties, so the
 * widgets must exist before either is made. Ratings and stats are refreshed when their tab opens,
 * or by BringFiguresUpToDate when the menu opens on them.
 */
namespace Zavo;

/// <summary>What covers the pitch in a pause: the match's details and figures, and the tabs that lead to more.</summary>
public sealed class OverviewLayout : Widget
{
    private readonly RatingsParent ratings;
    /// <summary>
    /// Has no public property, since its tab gets no panel and reaches it through StatsOpened and
    /// StatsClosed.
    /// </summary>
    private readonly StatsOverviewController stats;

    public OverviewLayout()
    {
        var details = new VornOverviewDataScreen();
        // Starts transparent and deaf to input; OverviewParent.SetOpen switches these same
        // properties.
        AddChild(Menu = new Panel(Look.Veil)
        {
            Name = "OverviewPanel", Corner = 0, Opacity = 0, Interactable = false, IgnoresPointer = true,
            Content =
            [
                new Column
                {
                    // From the top, so that the tabs stay under the pointer whatever page they open.
                    Name = "Container", Anchor = Anchor.TopCentre, Margin = (0, 136, 0, 0), Gap = 16,
                    Content =
                    [
                        new Row { Name = "Tabs", Gap = 12, Gather = 0.5f }.As(out Row tabs),
                        Overview = details.Build(
                            new MatchEventParent(),
                            new MatchdayUIController_StatBarPossession().Build(), new MatchdayUIController_StatBarShots().Build(),
                            new MatchdayUIController_StatBarCorners().Build(), new MatchdayUIController_StatBarCards().Build(),
                            new Text(Translation.GetText("match-domination"), Look.Small) { Align = 0.5f },
                            new DominationBar().Build(), new LastFiveDisplay().Build()),
                        Ratings = new RatingsParent().As(out ratings),
                        new StatsOverviewController().As(out stats),
                        LatestScores = new Card { Name = "LatestScores" },
                        Controls = new Card { Name = "Settings" },
                        Tactics = new Widget { Name = "TacticsPanel" },
                    ],
                },
                ResumeButton = new Button(Translation.GetText("match-leave-no"), ButtonKind.Main, clicked: Resume)
                {
                    Name = "Resume", MinWidth = 360, Anchor = Anchor.BottomCentre, Margin = (0, 0, 0, 56), IsFirstFocus = true,
                },
            ],
        });
        // These three share one width, so the page keeps its size when the tab changes between
        // them.
        foreach (Widget panel in (Widget[])[Overview, LatestScores, Controls])
            (panel.Width, panel.Anchor) = (1280, Anchor.TopCentre);
        Tabs = Add(new TabSystem_Overview(this) { ButtonParent = tabs });
        // Handlers run in the order they are added: the ratings are refilled before the list goes
        // to its top, and the stats are initialised before they are shown.
        Tabs.RatingsOpened += ratings.UpdatePlayerStats;
        Tabs.RatingsOpened += ratings.ForceScrollToTop;
        Tabs.StatsOpened += () => stats.Init(international: false);
        Tabs.StatsOpened += () => stats.SetActive(true);
        // GenerateContent also raises StatsClosed at its end, which hides the stats page at the
        // start if this is attached by then.
        Tabs.StatsClosed += () => stats.SetActive(false);
        // Reads Menu while it is being constructed, so it has to come after the panel is assigned.
        Add(new OverviewParent(this));
        new LatestScoresParent().Fill(LatestScores);
        new MatchControlsParent().Fill(Controls);
        // Only a match without highlights gets the quick match switches and loses the resume
        // button.
        if (SeController.highlightMode == SeController.HIGHLIGHT_NONE)
            Add(new QuickMatchOverviewParent(this));
    }

    /// <summary>Its opacity says whether the overview is open.</summary>
    public Widget Menu { get; }
    public Widget Overview { get; }
    public Widget Ratings { get; }
    public Widget LatestScores { get; }
    public Widget Controls { get; }
    public Widget Tactics { get; }
    public TabSystem_Overview Tabs { get; }
    /// <summary>
    /// QuickMatchOverviewParent finds this button by its name, "Resume", so the name must stay in
    /// step.
    /// </summary>
    public Button ResumeButton { get; }

    /// <summary>The page that the last pause left open still shows how the match stood then.</summary>
    public void BringFiguresUpToDate()
    {
        if (ratings.ActiveSelf)
            ratings.UpdatePlayerStats();
        if (stats.ActiveSelf)
            stats.Init(international: false);
    }

    private static void Resume() => SeController.instance.UnPauseGame();
}
