namespace Zavo;

/// <summary>How the search for an opponent on another machine stands. The game starts no such search yet.</summary>
public static class MatchmakingClient
{
    public static MatchmakingStatus status { get; set; }

    public static bool failed { get; set; }
}
