namespace Zavo;

/// <summary>Draws one kind of event as markers and an arrow.</summary>
public abstract class MatchEventDrawrer(MatchEventType typeToDraw)
{
    private readonly List<Widget> objectsDrawn = [];
    private MatchEventRenderer parent = null!;

    public MatchEventType typeToDraw { get; } = typeToDraw;

    public void InitDrawrer(MatchEventRenderer on)
    {
        parent = on;
        on.AddEventDrawrer(this);
    }

    public void DrawMultipleEvents(IEnumerable<MatchEvent> events)
    {
        foreach (MatchEvent happened in events)
            DrawEvent(happened);
    }

    public void CleanupEvent()
    {
        Debug.Log($"Match event cleanup {objectsDrawn.Count}");
        objectsDrawn.ForEach(static marker => marker.Destroy());
        objectsDrawn.Clear();
    }

    public abstract void DrawEvent(MatchEvent happened);

    protected static Colour Kit(int number, TeamID team) => MatchEventRenderer.GetColorForPlayer(number, team);

    protected void Player(Vector3 at, object label, Colour colour) => Mark(MatchEventMarker.Player(), at, label, colour);

    protected void Ball(Vector3 at, string label = "", Colour? colour = null) =>
        Mark(MatchEventMarker.Ball(), at, label, colour ?? Colour.White);

    protected void Mark(MatchEventMarker marker, Vector3 at, object label, Colour colour)
    {
        marker.SetText($"{label}");
        marker.SetColor(colour);
        AddObjectDrawn(marker, at);
    }

    protected void Duel(Shape sign, Vector3 at, int winner, TeamID winnerSide, int loser)
    {
        var icon = new TackleIcon(sign);
        icon.SetDetails(winner, loser, PlayerPositionRenderer.GetColorForTeam(winnerSide),
            PlayerPositionRenderer.GetColorForTeam(cSoccerEngine.otherTeam(winnerSide)));
        AddObjectDrawn(icon, at);
    }

    private void AddObjectDrawn(Widget marker, Vector3 at) => objectsDrawn.Add(parent.Place(marker, parent, at));

    protected void Arrow(Vector3 from, Vector3 to) =>
        parent.Pitch.Arrows.RenderArrow(parent.ConvertV3DToUIPosition(from), parent.ConvertV3DToUIPosition(to));
}
