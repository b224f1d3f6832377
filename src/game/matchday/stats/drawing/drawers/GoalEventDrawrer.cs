namespace Zavo;

internal sealed class GoalEventDrawrer() : MatchEventDrawrer(MatchEventType.Goal)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var goal = (ScoreEvent)happened;
        Colour side = PlayerPositionRenderer.GetColorForTeam(goal.Team);
        Ball(goal.BallPosition, FormattableString.Invariant($"{goal.Time}"), goal.OwnGoal ? Colour.White : side);
        Ball(goal.GetBallNextState, "After Goal", goal.OwnGoal ? Kit(goal.PlayerOnBall, goal.Team) : side);
    }
}
