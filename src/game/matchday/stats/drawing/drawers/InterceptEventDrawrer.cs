namespace Zavo;

internal sealed class InterceptEventDrawrer() : MatchEventDrawrer(MatchEventType.Intercept)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var pass = (InterceptedPassEvent)happened;
        Player(pass.BallPosition, pass.PlayerOnBall, Kit(pass.PlayerOnBall, pass.Team));
        Player(pass.PositionPassedFrom, pass.PlayerIntercepted, Kit(pass.PlayerIntercepted, pass.TeamIntercepted));
        Arrow(pass.PositionPassedFrom, pass.BallPosition);
    }
}
