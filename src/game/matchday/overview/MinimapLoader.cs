using ME.MatchdayEvent;

namespace Zavo;

/// <summary>Gives the minimap its ball, which exists only once the match has started.</summary>
public static class MinimapLoader
{
    public static void AddEvents() => MatchdayData.instance.events.AddListener<MatchStarted>(
        static _ => MatchMinimap.instance?.SetupMinimapBall(cMatch.instance.ball));
}
