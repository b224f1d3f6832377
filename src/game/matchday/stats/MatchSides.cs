namespace Zavo;

internal static class MatchSides
{
    public static readonly TeamID[] Both = [TeamID.HOME, TeamID.AWAY];
}
