namespace ME;

/// <summary>Who has the ball and how it lies to the goals, for a camera that turns with play. Angles are degrees.</summary>
public partial class SwipeKickInputController
{
    public static cPlayer? GetCurrentInPosessionPlayerOnTeam(TeamID team) =>
        OnBall(team, cMatch.instance.teamVal, cMatch.instance.playerOnBall);

    public static cPlayer? GetNextInPosessionPlayerOnTeam(TeamID team) =>
        OnBall(team, cMatch.instance.nextTeamInPlay, cMatch.instance.nextPlayerOnBall);

    public static float GetAngleToPoint(v3d a, v3d b) => v3d.radToDeg(cRot.vectorToAngle(a, b));

    public static float GetAngleToOpponentsGoal(TeamID side) => GetAngleToPoint(ShownBall, GoalOf(cSoccerEngine.otherTeam(side)));

    public static float GetAngleToBall(TeamID side) => GetAngleToPoint(GoalOf(side), ShownBall);

    /// <summary>Near the goal the ball counts as more central, so that the view does not swing round.</summary>
    public static float GetAngleToBallClamped(TeamID side)
    {
        v3d goal = GoalOf(side), ball = ShownBall;
        float away = Math.Clamp((MathF.Abs(ball.vx - goal.vx) - 5) / 30, 0, 1);
        float furthest = MathF.Abs(goal.vx) - 1.5f;
        return GetAngleToPoint(goal,
            new v3d(Math.Clamp(ball.vx, -furthest, furthest), Math.Clamp(ball.vy * (0.5f + 0.5f * away), -35, 35), 0));
    }

    private static v3d ShownBall => cMatch.instance.ball.getPositionAbs(SeController.instance.time);

    private static v3d GoalOf(TeamID side) => cSoccerEngine.instance.places.goal[cMatch.instance.teams[side].dirIndex];

    private static cPlayer? OnBall(TeamID team, TeamID inPlay, int number) =>
        team == inPlay ? cMatch.instance.GetPlayer(number, team) : null;
}
