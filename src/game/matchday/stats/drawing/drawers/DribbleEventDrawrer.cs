namespace Zavo;

internal sealed class DribbleEventDrawrer() : MatchEventDrawrer(MatchEventType.Dribble)
{
    private static readonly EventsDisplayVisual dribbleVisual = new(Look.Line, Look.Information);

    public override void DrawEvent(MatchEvent happened)
    {
        var dribble = (DribbleEvent)happened;
        Player(dribble.DribbleStartPosition, dribble.PlayerOnBall, dribbleVisual.MainColor);
        Player(dribble.DribbleEndPosition, dribble.PlayerOnBall, dribbleVisual.AltColor);
        Arrow(dribble.DribbleStartPosition, dribble.DribbleEndPosition);
    }
}
