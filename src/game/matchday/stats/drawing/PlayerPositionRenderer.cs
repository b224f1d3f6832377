namespace Zavo;

/// <summary>Everybody who had no part in an event, where he stood at its moment.</summary>
public sealed class PlayerPositionRenderer(PitchDrawing pitch, Func<TeamID, int, bool> isPlayerDrawn) : Widget
{
    private readonly List<MatchEventMarker> playersOnField = [];

    public static Colour GetColorForTeam(TeamID team) => team == TeamID.HOME ? new Colour(1, 0, 0) : new Colour(0, 0, 1);

    public void RenderPlayers(MatchEvent? happened)
    {
        ClearPlayers();
        if (happened == null)
            return;
        foreach (TeamID side in MatchSides.Both)
        {
            foreach ((int number,
                RecordedPlayerPosition? at) in PlayerPositionRecorder.Instance.GetAllPlayersAtTime(happened.Time, side))
            {
                // The recorder has turned them for the statistics, and a single event is drawn as it was played.
                if (at != null && ShouldRenderPlayer(happened, side, number))
                    DrawPlayerIcon(happened.flipEvent ? at.Value.Position : -at.Value.Position, number, side);
            }
        }
    }

    public bool ShouldRenderPlayer(MatchEvent happened, TeamID team, int number) =>
        happened.ShouldRenderPlayer(team, number) && isPlayerDrawn(team, number);

    public void DrawPlayerIcon(Vector3 position, int number, TeamID team)
    {
        MatchEventMarker icon = pitch.Events.Place(MatchEventMarker.Player(), this, position);
        icon.SetText($"{number}");
        icon.SetColor(MatchEventRenderer.GetColorForPlayer(number, team));
        icon.Scale = 0.8f;
        AddPlayerDrawn(icon);
    }

    private void AddPlayerDrawn(MatchEventMarker icon) => playersOnField.Add(icon);

    public void ClearPlayers()
    {
        playersOnField.ForEach(static icon => icon.Destroy());
        playersOnField.Clear();
    }
}
