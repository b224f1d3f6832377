/*
 * Builds the overview's tabs and ties each to its page. GenerateContent adds a tab per available
 * feature through AddTab, which wraps GenerateButton and makes opening show the panel and closing
 * hide it. Ratings and stats are passed on as events that OverviewLayout handles. Tactics has no
 * tab: its panel follows the tactics and view events of the match.
 */
using ME.MatchdayEvent;

namespace Zavo;

/// <summary>The tabs of the overview. Which there are depends on the features of the match.</summary>
public sealed class TabSystem_Overview(OverviewLayout layout) : TabSystem
{
    /// <summary>
    /// OfflineMatchTacticsTimer looks the tab system up under this ID to open the overview when the
    /// pause ends.
    /// </summary>
    public const string ID = "Overview_Zavo";

    /// <summary>For the panels behind the tabs, which others fill.</summary>
    public event Action? RatingsOpened, StatsOpened, StatsClosed;

    private static MatchdayData Hub => MatchdayData.instance;

    public override string TabSystemID() => ID;

    public override void GenerateContent()
    {
        // Closing is heard on both event hubs; hiding a hidden panel changes nothing, so hearing
        // it twice does no harm.
        Hub.uiEvents.AddListener<TacticsClose>(HideTactics);
        Hub.uiEvents.AddListener<ChangeView>(OnChangeView);
        Hub.events.AddListener<TacticsClose>(HideTactics);
        Hub.events.AddListener<TacticsOpen>(_ => layout.Tactics.SetActive(true));

        TabSystemButton_Overview? overview = AddTab("overview", Icons.Ball, layout.Overview, PauseUnlessMultiplayer);
        // Marked directly, not by opening the tab, so building the tabs does not pause the match.
        overview?.Highlight(true);
        // Every match bears the mark of an online one; those that are played elsewhere are only watched here.
        bool isOnline = Hub.isSpectator;
        if (!isOnline && Has(MatchdayFeature.Ratings))
        {
            AddTab("menu-ratings", Icons.Star, layout.Ratings, () =>
            {
                RatingsOpened?.Invoke();
                PauseUnlessMultiplayer();
            });
        }
        if (!Hub.isMultiplayerMatch && Has(MatchdayFeature.LiveTable))
            AddTab("menu-latestScores", Icons.Globe, layout.LatestScores);
        // No panel is given, so only the two events show and hide the stats.
        if (!isOnline && Has(MatchdayFeature.Stats))
            AddTab("stats", Icons.Chart, null, () => StatsOpened?.Invoke())?.OnTabClose += () => StatsClosed?.Invoke();
        if (!isOnline && Has(MatchdayFeature.Settings))
            AddTab("menu-controls", Icons.Settings, layout.Controls);

        // From another tab there must be a way back.
        overview?.Object.SetActive(MyButtons.Values.Count(static tab => tab.Object.ActiveSelf) > 1);
        // The overview page is left out, as it is the one shown first.
        foreach (Widget panel in (Widget[])[layout.Controls, layout.LatestScores, layout.Ratings, layout.Tactics])
            panel.SetActive(false);
        StatsClosed?.Invoke();
    }

    public override SceneObject? GenerateButton(ButtonContent content, Action? OnButtonClick)
    {
        // Yields null for other content and for a name already in use. Names are translated text,
        // so two keys with the same translation would give only one tab.
        if (content is not OverviewButtonContent { ButtonName: var name, ButtonIcon: var icon } || MyButtons.ContainsKey(name))
            return null;
        var tab = ButtonParent.AddChild(ButtonTemplate()).Add<TabSystemButton_Overview>();
        // Anyone looking up a tab needs the translated name, not the key.
        MyButtons[name] = tab;
        tab.SetupTabButton(this);
        tab.SetButtonVisuals(name, icon);
        // Selection is added first, so it runs before the action that shows the panel.
        tab.OnTabOpen += () => OnButtonSelect(tab);
        tab.OnTabOpen += OnButtonClick;
        tab.OnTabClose += () => tab.Highlight(false);
        return tab.Object;
    }

    public override void OnButtonSelect(TabSystemButton pressed)
    {
        (pressed as TabSystemButton_Overview)?.Highlight(true);
        base.OnButtonSelect(pressed);
    }

    private static bool Has(MatchdayFeature feature) => MatchdayFeatures.Instance.ShouldUseFeature(feature);

    private static void PauseUnlessMultiplayer()
    {
        // PauseGame is a routine and does nothing until it is started. Multiplayer matches are
        // never paused from here.
        if (!Hub.isMultiplayerMatch)
            SeController.instance.StartRoutine(SeController.instance.PauseGame());
    }

    /// <summary>
    /// Returns null when GenerateButton made no tab, so callers must allow for that. The action
    /// given as opened runs after the panel is shown.
    /// </summary>
    private TabSystemButton_Overview? AddTab(string key, Shape icon, Widget? panel, Action? opened = null)
    {
        TabSystemButton_Overview? tab = GenerateButton(new OverviewButtonContent(Translation.GetText(key), icon), () =>
        {
            panel?.SetActive(true);
            opened?.Invoke();
        })?.Named(key).Get<TabSystemButton_Overview>();
        tab?.OnTabClose += () => panel?.SetActive(false);
        return tab;
    }

    private void HideTactics(TacticsClose e) => layout.Tactics.SetActive(false);

    private void OnChangeView(ChangeView e)
    {
        // Other views leave the panels as they are; returning to the overview swaps tactics for
        // the overview page.
        if (e.matchview != MatchView.Overview)
            return;
        layout.Tactics.SetActive(false);
        layout.Overview.SetActive(true);
    }
}
