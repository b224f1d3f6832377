/*
 * Offers two switches for a quick match, goals and replays. Build puts them in a row, attaches
 * this component to it and calls InitButtons, which loads the saved choices. A later change goes
 * through OnShowGoalsSet or OnShowReplaysSet to ShowGoals or ShowReplays, which update the switch,
 * the scene's flag and the saved setting together.
 */
using static ME.Data.MatchdayConstants;

namespace Zavo;

/// <summary>Whether a quick match slows down for its goals, and shows them again.</summary>
public sealed class QuickMatchButtonParent : Component
{
    private readonly Toggle showGoals = new() { Name = "ShowGoals", Width = 300 }, showReplay = new()
    {
        Name = "ShowReplay", Width = 300
    };

    public static QuickMatchButtonParent? Instance => Scenes.FindFirst<QuickMatchButtonParent>();

    private static SeController Scene => SeController.instance;

    /// <summary>
    /// The row made in Build, so this works only once the component has been added to it.
    /// </summary>
    private Widget cg => (Widget)Object;

    public Widget Build()
    {
        var panel = new Row { Name = "QuickMatchButtons", Gap = 64, Gather = 0.5f, Content = [showGoals, showReplay] };
        panel.Add(this);
        InitButtons();
        return panel;
    }

    public void InitButtons()
    {
        (showGoals.Label.Value, showReplay.Label.Value) = (Translation.GetText("goals"), Translation.GetText("replay"));
        // Without a saved setting the default of 1 applies, so goals start switched on, as do
        // replays below.
        showGoals.SetQuietly(Scene.quickMatchHighlightsEnabled = Settings.GetInt(PREFS_MATCH_QUICK_GOALS, 1) == 1);
        showReplay.SetQuietly(Scene.quickMatchReplaysEnabled = Settings.GetInt(PREFS_MATCH_QUICK_REPLAYS, 1) == 1);
        // Replays are offered only while goals are shown.
        showReplay.SetActive(showGoals.Value);
        (showGoals.Changed, showReplay.Changed) = (OnShowGoalsSet, OnShowReplaysSet);
    }

    public void OnShowGoalsSet(bool value)
    {
        if (value)
            SetShowGoalsTrue();
        else
            SetShowGoalsFalse();
    }

    public void OnShowReplaysSet(bool val)
    {
        if (val)
            SetShowReplaysTrue();
        else
            SetShowReplaysFalse();
    }

    public void SetShowGoalsTrue() => ShowGoals(true);

    public void SetShowGoalsFalse() => ShowGoals(false);

    public void SetShowReplaysTrue() => ShowReplays(true);

    public void SetShowReplaysFalse() => ShowReplays(false);

    public void ShowButtons() => (cg.Opacity, cg.Interactable, cg.IgnoresPointer) = (1, true, false);

    /// <summary>
    /// Makes the row invisible and deaf to input, but leaves it active and in its place.
    /// </summary>
    public void HideButtons() => (cg.Opacity, cg.Interactable, cg.IgnoresPointer) = (0, false, true);

    private void ShowGoals(bool value)
    {
        showGoals.SetQuietly(Scene.quickMatchHighlightsEnabled = value);
        Settings.Set(PREFS_MATCH_QUICK_GOALS, value ? 1 : 0);
        // Hides the replay switch but keeps its choice: with goals off and on again, replays are
        // as they were.
        showReplay.SetActive(value);
    }

    private void ShowReplays(bool value)
    {
        showReplay.SetQuietly(Scene.quickMatchReplaysEnabled = value);
        Settings.Set(PREFS_MATCH_QUICK_REPLAYS, value ? 1 : 0);
    }
}
