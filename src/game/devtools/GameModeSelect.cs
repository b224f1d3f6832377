namespace Zavo;

/// <summary>Switches for those who work on the game.</summary>
public static class GameModeSelect
{
    /// <summary>The first page opens without the launch flow.</summary>
    public static bool SkipGamestate { get; set; }

    /// <summary>A match of the user's club begins as soon as the game has loaded, once.</summary>
    public static bool StandaloneMatch { get; set; }

    /// <summary>The game begins as if a major season had ended.</summary>
    public static bool NuvraTestSeason { get; set; }
}
