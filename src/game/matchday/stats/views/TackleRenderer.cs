namespace Zavo;

public static class TackleRenderer
{
    public static bool drawFailed = true, drawIntercepts = true, drawNormal = true, drawArialChallenges;

    public static void DrawTackles(StatsOverviewController screen) => EventMark.Draw(screen, static happened => happened switch
    {
        TackleEvent when drawNormal => Cross(happened, StatsColourStore.normalTackle),
        FailedTackle miss when drawFailed =>
            Cross(miss, StatsColourStore.failedTackle) with { Side = miss.GetFailedTeam, Player = miss.GetPlayerWhoFailed },
        InterceptedPassEvent when drawIntercepts => Cross(happened, StatsColourStore.intercept),
        ArialChallengeEvent when drawArialChallenges => Cross(happened, StatsColourStore.aerialChallenge),
        _ => null,
    });

    /// <summary>Where the view's player lost the ball.</summary>
    public static void DrawOppositionTacklesForMiniViews(MiniStatsView view) =>
        EventMark.Draw(view, static happened => happened switch
    {
        TackleEvent tackle =>
            Cross(tackle, StatsColourStore.normalTackle) with { Side = tackle.GetTackledTeam, Player = tackle.GetPlayerTackled },
        InterceptedPassEvent pass =>
            Cross(pass, StatsColourStore.intercept) with { Side = pass.TeamIntercepted, Player = pass.PlayerIntercepted },
        _ => null,
    });

    private static EventMark Cross(MatchEvent happened, Colour colour) =>
        new(happened.Team, happened.PlayerOnBall, null, happened.BallPosition, colour);
}
