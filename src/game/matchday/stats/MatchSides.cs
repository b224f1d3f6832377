namespace Zavo;

internal static class MatchSides
{
    public static readonly TeamID[] Both = [TeamID.HOME, TeamID.AWAY];

    public static TeamID Other(TeamID side) => side == TeamID.HOME ? TeamID.AWAY : TeamID.HOME;
}
