namespace Zavo;

internal sealed class PenaltyEventDrawrer() : MatchEventDrawrer(MatchEventType.Penalty)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var penalty = (PenaltyEvent)happened;
        Player(penalty.BallPosition, penalty.PlayerOnBall, Kit(penalty.PlayerOnBall, penalty.Team));
        Ball(penalty.BallPosition, penalty.WasPenGoal ? "Goal" : "Blocked");
        Arrow(penalty.BallPosition, penalty.PostPenaltyPosition);
    }
}
