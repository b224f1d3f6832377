namespace Zavo;

internal sealed class TackleEventDrawrer() : MatchEventDrawrer(MatchEventType.Tackle)
{
    protected override void Draw(MatchEvent happened)
    {
        var tackle = (TackleEvent)happened;
        Duel(Icons.Check, tackle.Position, tackle.PlayerOnBall, tackle.Team, tackle.GetPlayerTackled);
    }
}
