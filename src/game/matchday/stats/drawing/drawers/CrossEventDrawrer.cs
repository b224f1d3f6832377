namespace Zavo;

internal sealed class CrossEventDrawrer() : MatchEventDrawrer(MatchEventType.Cross)
{
    private static readonly EventsDisplayVisual crossVisual = new(Look.Good, Look.Information);

    public override void DrawEvent(MatchEvent happened)
    {
        var cross = (CrossEvent)happened;
        Player(cross.BallPosition, cross.PlayerOnBall, crossVisual.MainColor);
        Player(cross.PasserPosition, cross.Passed, crossVisual.AltColor);
        Arrow(cross.PasserPosition, cross.BallPosition);
    }
}
