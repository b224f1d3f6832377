using static ME.Data.MatchdayConstants;

namespace ME;

/// <summary>How the user wants to see his matches. What he never chose is stored as it stands.</summary>
internal static class StoredPreferences
{
    /// <summary>The speed level that stands for a quick match; it has no speed of its own.</summary>
    public const int QuickSpeedLevel = 5;

    public static void ReadHighlightMode(int speedLevel)
    {
        bool isForcedQuick = Settings.Has(PREFS_HIGHLIGHT_MODE) && speedLevel == QuickSpeedLevel;
        SeController.highlightMode = isForcedQuick
            ? SeController.HIGHLIGHT_NONE
            : Stored(PREFS_HIGHLIGHT_MODE, SeController.highlightMode);
    }

    public static void ReadInto(SeController scene)
    {
        scene.replaysEnabled = (SeController.eReplayType)Stored(PREFS_REPLAYS_ENABLED, (int)scene.replaysEnabled);
        scene.currentMatchView = (SeController.MatchViewType)Stored(PREFS_MATCH_VIEW, (int)scene.currentMatchView);
        if (SeController.InQuickMatch)
            scene.currentMatchView = SeController.MatchViewType.View_3D;
        scene.currentHighlightView = Stored(PREFS_HIGHLIGHT_VIEW, scene.currentHighlightView);
        scene.quickMatchHighlightsEnabled = Stored(PREFS_MATCH_QUICK_GOALS, scene.quickMatchHighlightsEnabled);
        scene.quickMatchReplaysEnabled = Stored(PREFS_MATCH_QUICK_REPLAYS, scene.quickMatchReplaysEnabled);
    }

    private static bool Stored(string key, bool current) => Stored(key, current ? 1 : 0) == 1;

    private static int Stored(string key, int current)
    {
        if (!Settings.Has(key))
            Settings.Set(key, current);
        return Settings.GetInt(key, current);
    }
}
