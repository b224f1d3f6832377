namespace Zavo;

/// <summary>Numbers that last until the game ends.</summary>
public static class SessionPrefs
{
    public static readonly Dictionary<string, long> data = [];
}
