namespace Zavo;

internal sealed class InjuryEventDrawrer() : MatchEventDrawrer(MatchEventType.Injury)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var injury = (InjuryEvent)happened;
        Duel(Icons.Plus, injury.BallPosition, injury.InjuredBy, injury.GetTeamOfCausingPlayer, injury.PlayerOnBall);
    }
}
