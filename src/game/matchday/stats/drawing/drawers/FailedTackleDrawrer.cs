namespace Zavo;

internal sealed class FailedTackleDrawrer() : MatchEventDrawrer(MatchEventType.FailedTackle)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var miss = (FailedTackle)happened;
        Duel(Icons.Close, miss.BallPosition, miss.PlayerOnBall, miss.Team, miss.GetPlayerWhoFailed);
    }
}
