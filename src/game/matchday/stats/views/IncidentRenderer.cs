namespace Zavo;

public static class IncidentRenderer
{
    public static bool drawPenalties = true, drawIncidents = true;

    public static void DrawIncidents(StatsOverviewController screen) => EventMark.Draw(screen, static happened =>
        drawIncidents && happened is IncidentEvent { MyIncidentType: not IncidentType.None } foul
            ? new EventMark(foul.GetTeamOfCausingPlayer, foul.GetPlayerInWrong, null, foul.BallPosition,
                ColourOf(foul.MyIncidentType))
            : null);

    public static Colour ColourOf(IncidentType type) => type switch
    {
        IncidentType.Warning => StatsColourStore.foul,
        IncidentType.RedCard => StatsColourStore.redCard,
        _ => StatsColourStore.yellowCard,
    };
}
