namespace Zavo;

internal sealed class PenaltyEventDrawrer() : MatchEventDrawrer(MatchEventType.Penalty)
{
    protected override void Draw(MatchEvent happened)
    {
        var penalty = (PenaltyEvent)happened;
        Player(penalty.BallPosition, penalty.PlayerOnBall, Kit(penalty.PlayerOnBall, penalty.Team));
        Ball(penalty.BallPosition, penalty.WasPenGoal ? "Goal" : "Blocked");
        Arrow(penalty.BallPosition, penalty.PostPenaltyPosition);
    }
}
