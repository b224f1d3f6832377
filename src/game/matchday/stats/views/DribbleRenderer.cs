namespace Zavo;

public static class DribbleRenderer
{
    public static bool shouldDrawDribbles = true;

    public static void DrawDribbles(StatsOverviewController screen) =>
        EventMark.Draw(screen, static happened => shouldDrawDribbles ? MarkOf(happened) : null);

    public static void RenderDribblesForMiniViews(MiniStatsView view) => EventMark.Draw(view, MarkOf);

    /// <summary>One that is still going on has no end to point at.</summary>
    private static EventMark? MarkOf(MatchEvent happened) => happened is DribbleEvent { Length: > 0 } run
        ? new EventMark(run.Team, run.PlayerOnBall, run.DribbleStartPosition, run.DribbleEndPosition, StatsColourStore.dribble)
        : null;
}
