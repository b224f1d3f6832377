namespace Zavo;

internal sealed class FailedTackleDrawrer() : MatchEventDrawrer(MatchEventType.FailedTackle)
{
    protected override void Draw(MatchEvent happened)
    {
        var miss = (FailedTackle)happened;
        Duel(Icons.Close, miss.BallPosition, miss.PlayerOnBall, miss.Team, miss.GetPlayerWhoFailed);
    }
}
