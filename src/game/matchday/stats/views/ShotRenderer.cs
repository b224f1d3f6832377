namespace Zavo;

public static class ShotRenderer
{
    public static bool drawGoals = true, drawOnTarget = true, drawOffTarget = true, drawBlocked = true;

    public static void DrawShots(StatsOverviewController screen) =>
        EventMark.Draw(screen, static happened => StyleOf(happened).IsOn ? MarkOf(happened) : null);

    public static void RenderShotsForMiniView(MiniStatsView view) => EventMark.Draw(view, MarkOf);

    private static EventMark? MarkOf(MatchEvent happened) => happened switch
    {
        ShotEvent shot => new(shot.Team, shot.PlayerOnBall, shot.ShooterPosition, shot.BallPosition, StyleOf(shot).Colour),
        ScoreEvent { OwnGoal: false } goal =>
            new(goal.Team, goal.PlayerOnBall, goal.GetShotPosition, goal.GetBallNextState, StyleOf(goal).Colour),
        _ => null,
    };

    private static (bool IsOn, Colour Colour) StyleOf(MatchEvent happened) => happened switch
    {
        ShotEvent { ShotOnTarget: true } => (drawOnTarget, StatsColourStore.onTargetShot),
        ShotEvent { ShotBlocked: true } => (drawBlocked, StatsColourStore.blocked),
        ShotEvent => (drawOffTarget, StatsColourStore.offTargetShot),
        _ => (drawGoals, StatsColourStore.goal),
    };
}
