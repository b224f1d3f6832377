namespace Zavo;

internal sealed class TackleEventDrawrer() : MatchEventDrawrer(MatchEventType.Tackle)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var tackle = (TackleEvent)happened;
        Duel(Icons.Check, tackle.Position, tackle.PlayerOnBall, tackle.Team, tackle.GetPlayerTackled);
    }
}
