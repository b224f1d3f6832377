namespace Zavo;

internal sealed class ClearanceEventDrawrer() : MatchEventDrawrer(MatchEventType.Clearance)
{
    private static readonly EventsDisplayVisual clearanceVisual = new(Look.Information, Colour.White);

    public override void DrawEvent(MatchEvent happened)
    {
        var clearance = (ClearanceEvent)happened;
        Player(clearance.BallPosition, clearance.PlayerOnBall, clearanceVisual.MainColor);
        Ball(clearance.GetBallAfterClearance);
        Arrow(clearance.BallPosition, clearance.GetBallAfterClearance);
    }
}
