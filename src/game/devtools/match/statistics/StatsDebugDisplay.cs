/*
 * Builds one debug panel over a running match and switches between its folded button and its three
 * screens. Register must come first, since Instance creates the panel from the template registered
 * there. Instance fills in the sides and leaves the panel unfolded; Show then gives the buttons
 * their work and folds it. The sides and events screens change by opacity, while the heat map is
 * opened and closed through its own renderer.
 */
namespace Zavo;

/// <summary>A floating panel over a match with its sides, its events and its heat maps.</summary>
public sealed class StatsDebugDisplay : Component
{
    private const string Template = "StatsDebugDisplay";

    private static StatsDebugDisplay? instance;

    private readonly Text statsDisplay = new("", Look.Body) { Name = "statsDisplay", MaxLines = 4, Anchor = Anchor.TopEdge };
    private readonly Button openStatsButton = new("Statistics"), closeStatsButton = new("Fold"),
        showStatsScreen = new("Sides"), showEventsScreen = new("Events"), showHeatmapScreen = new("Heat maps"),
        closeDebugScreen = new("Close");
    /// <summary>
    /// Set by Layout. openStats holds the small button seen while folded, and closeStats is the
    /// whole unfolded panel, not only the button that folds it.
    /// </summary>
    private Widget openStats = null!, closeStats = null!, statsScreen = null!, eventsScreen = null!;

    public static StatsDebugDisplay Instance
    {
        get
        {
            // After the close button has destroyed the panel this no longer holds, and the next
            // use builds a new one with its own buttons and screens.
            if (instance.Exists())
                return instance;
            SceneObject panel = Scenes.Active!.Add(Resources.Instantiate(Template)!);
            instance = panel.Get<StatsDebugDisplay>()!;
            instance.ShowStats();
            instance.closeDebugScreen.Clicked = static () => Instance.Object.Destroy();
            return instance;
        }
    }

    /// <summary>Whether the panel is there, without making it.</summary>
    public static bool IsOpen => instance.Exists();

    /// <summary>
    /// The second template runs Layout on a new component each time it is instantiated, so no
    /// widgets are shared between one panel and the next.
    /// </summary>
    public static void Register()
    {
        Resources.Register<SceneObject>(DebugEventsDisplay.MarkerTemplate, MatchEventMarker.Player);
        Resources.Register<SceneObject>(Template, static () => new StatsDebugDisplay().Layout());
    }

    /// <summary>
    /// The navigation and folding buttons get their handlers only here; the close button has its
    /// own from Instance.
    /// </summary>
    public void Show()
    {
        openStatsButton.Clicked = ShowStats;
        closeStatsButton.Clicked = HideStats;
        showStatsScreen.Clicked = ShowStatsScreen;
        showEventsScreen.Clicked = ShowEventsScreen;
        showHeatmapScreen.Clicked = ShowHeatmapScreen;
        HideStats();
    }

    /// <summary>
    /// Returns to the sides screen whichever was seen last, and writes the sides anew. It reads the
    /// current match through SetStatsText, so a match with its teams must exist.
    /// </summary>
    public void ShowStats()
    {
        openStats.DisableUIGroup();
        closeStats.ShowUIGroup();
        (statsScreen.Opacity, eventsScreen.Opacity) = (1, 0);
        SetStatsText();
        closeStats.SetActive(true);
    }

    /// <summary>
    /// The reverse of ShowStats. The heat map is closed as well, because it is opened apart from
    /// the opacity of the screens.
    /// </summary>
    public void HideStats()
    {
        openStats.ShowUIGroup();
        closeStats.DisableUIGroup();
        closeStats.SetActive(false);
        DebugHeatmapRenderer.Instance?.Close();
    }

    public void ShowStatsScreen() => ShowScreen(statsScreen);

    public void ShowEventsScreen()
    {
        // The screen is made visible before its display is initialised.
        ShowScreen(eventsScreen);
        DebugEventsDisplay.Instance?.Init();
    }

    /// <summary>
    /// Both other screens go to opacity 0 instead of through ShowScreen, which would close the heat
    /// map.
    /// </summary>
    public void ShowHeatmapScreen()
    {
        (eventsScreen.Opacity, statsScreen.Opacity) = (0, 0);
        DebugHeatmapRenderer.Instance?.Open();
    }

    /// <summary>
    /// One line for each side, made of homeAway, a bar and the team's name. The text does not
    /// follow the match by itself; it changes when this is called again.
    /// </summary>
    public void SetStatsText() => statsDisplay.Value =
        string.Concat(SeController.instance.match.teams.Select(static side => $"{side.homeAway} | {side.teamInfo.name}\n"));

    /// <summary>
    /// Compares by reference, so exactly the given screen gets opacity 1: for eventsScreen the pair
    /// becomes (0, 1). A hidden screen stays active and is merely not seen.
    /// </summary>
    private void ShowScreen(Widget screen)
    {
        (statsScreen.Opacity, eventsScreen.Opacity) = (screen == statsScreen ? 1 : 0, screen == eventsScreen ? 1 : 0);
        DebugHeatmapRenderer.Instance?.Close();
        closeStats.SetActive(true);
    }

    private Widget Layout() => this.On(new Widget
    {
        Order = 600,
        Content =
        [
            new Widget
            {
                Name = "openStats", Anchor = Anchor.BottomLeft, Margin = 16, Content = [openStatsButton.MakeSmall()],
            }.As(out openStats),
            new Panel(Look.Surface.WithAlpha(0.96f))
            {
                Name = "closeStats", Anchor = Anchor.Centre, Width = 1440, Height = 880, Padding = 20, Floats = true,
                Content =
                [
                    new Column
                    {
                        Gap = 16,
                        Content =
                        [
                            new Row
                            {
                                Gap = 8,
                                Content =
                                [
                                    showStatsScreen.MakeSmall(), showEventsScreen.MakeSmall(), showHeatmapScreen.MakeSmall(),
                                    new Spacer(), closeStatsButton.MakeSmall(), closeDebugScreen.MakeSmall(),
                                ],
                            },
                            new Widget
                            {
                                Grow = 1,
                                Content =
                                [
                                    new Widget { Name = "statsScreen", Content = [statsDisplay] }.As(out statsScreen),
                                    new Widget
                                    {
                                        Name = "eventsScreen", Opacity = 0, Content = [new DebugEventsDisplay().Layout()],
                                    }.As(out eventsScreen),
                                    new DebugHeatmapRenderer().Layout(),
                                ],
                            },
                        ],
                    },
                ],
            }.As(out closeStats),
        ],
    });
}
