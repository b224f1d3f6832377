namespace Zavo;

internal sealed class SmotherEventDrawrer() : MatchEventDrawrer(MatchEventType.Smother)
{
    private static readonly EventsDisplayVisual smotherVisual = new(Look.Information, Look.Premium);

    public override void DrawEvent(MatchEvent happened)
    {
        var smother = (SmotherEvent)happened;
        if ((smother.GetSmotherdRunPoints(), smother.GetKeeperRunPoints()) is not ([var runner, ..], [var keeper, ..]))
            return;
        // The points of runs are the engine's, whose width is y.
        (runner.Z, keeper.Z) = (runner.Y, keeper.Y);
        Player(runner, "", smotherVisual.MainColor);
        Ball(keeper, "", smotherVisual.AltColor);
        Arrow(runner, keeper);
    }
}
