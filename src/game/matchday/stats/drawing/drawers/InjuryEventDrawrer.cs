namespace Zavo;

internal sealed class InjuryEventDrawrer() : MatchEventDrawrer(MatchEventType.Injury)
{
    protected override void Draw(MatchEvent happened)
    {
        var injury = (InjuryEvent)happened;
        Duel(Icons.Plus, injury.BallPosition, injury.InjuredBy, injury.GetTeamOfCausingPlayer, injury.PlayerOnBall);
    }
}
