namespace Zavo;

internal sealed class PassEventDrawrer() : MatchEventDrawrer(MatchEventType.Pass)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var pass = (PassEvent)happened;
        Player(pass.PositionPassedFrom, $"{pass.PassedBall} | {pass.PassType} | Passer", Kit(pass.PassedBall, pass.Team));
        Player(pass.BallPosition, $"{pass.PlayerOnBall} Reciver", Kit(pass.PlayerOnBall, pass.Team));
        Arrow(pass.PositionPassedFrom, pass.BallPosition);
    }
}
