/*
 * Names the optional match-day parts that MatchdayFeatures keeps in its set.
 */
namespace ME.Data;

public enum MatchdayFeature
{
    Minimap = 0, AssistantManager = 1, Stats = 2, Tactics = 3, Ratings = 4, Settings = 5, OverviewStats = 6,
    Commentery = 7, GoalHighlightsUI = 8, PausingMatch = 9, LiveTable = 10, TacticsOpposition = 11, NightMatch = 12,
    HomeKitsOnly = 13,
}
