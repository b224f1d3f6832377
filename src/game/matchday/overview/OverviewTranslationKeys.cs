/*
 * Holds text keys as constants. TabSystem_Overview passes the same strings as literals for its
 * tabs, so a changed value must be changed there too.
 */
namespace Zavo;

public static class OverviewTranslationKeys
{
    public const string overview = "overview", playerRatings = "menu-ratings", latestScores = "menu-latestScores";
    public const string controls = "menu-controls", tactics = "tactics", stats = "stats";
    public const string playerNames = "menu-show-player-names", nearbyPlayers = "menu-players-on-ball";
    public const string allPlayers = "menu-all-players", showFitness = "menu-show-player-fitness";
}
