namespace Zavo;

public static class PassRenderer
{
    public static bool shouldDrawCrosses = true, shouldDrawHeaders = true, shouldDrawShort = true, shouldDrawThrough = true,
        shouldDrawLobbed = true, shouldDrawNormal = true, shouldDrawLong = true;

    public static void DrawPasses(StatsOverviewController screen) => EventMark.Draw(screen, static happened => happened switch
    {
        PassEvent { EventType: MatchEventType.Pass } pass when StyleOf(pass.PassType).IsOn => MarkOf(pass),
        CrossEvent cross when shouldDrawCrosses => MarkOf(cross, cross.Passed),
        _ => null,
    });

    public static void DrawPassesForMiniViews(MiniStatsView view) => EventMark.Draw(view, static happened => happened switch
    {
        PassEvent { EventType: MatchEventType.Pass } pass => MarkOf(pass),
        CrossEvent cross => MarkOf(cross, cross.PlayerOnBall),
        _ => null,
    });

    private static EventMark MarkOf(PassEvent pass) =>
        new(pass.Team, pass.PassedBall, pass.PositionPassedFrom, pass.BallPosition, StyleOf(pass.PassType).Colour);

    private static EventMark MarkOf(CrossEvent cross, int player) =>
        new(cross.Team, player, cross.PasserPosition, cross.BallPosition, StatsColourStore.cross);

    private static (bool IsOn, Colour Colour) StyleOf(PassType type) => type switch
    {
        PassType.Headed => (shouldDrawHeaders, new Colour(0, 1, 1)),
        PassType.Lobbed => (shouldDrawLobbed, new Colour(1, 0, 1)),
        PassType.Long => (shouldDrawLong, StatsColourStore.longPass),
        PassType.Short => (shouldDrawShort, StatsColourStore.shortPass),
        PassType.Through => (shouldDrawThrough, StatsColourStore.throughPass),
        _ => (shouldDrawNormal, StatsColourStore.normalPass),
    };
}
