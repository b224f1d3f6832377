namespace Zavo;

internal sealed class IncidentEventDrawrer() : MatchEventDrawrer(MatchEventType.Incident)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var foul = (IncidentEvent)happened;
        if (foul.MyIncidentType == IncidentType.None)
            return;
        Mark(MatchEventMarker.Card(IncidentRenderer.ColourOf(foul.MyIncidentType)), foul.BallPosition, foul.GetPlayerInWrong,
            Kit(foul.GetPlayerInWrong, foul.GetTeamOfCausingPlayer));
    }
}
