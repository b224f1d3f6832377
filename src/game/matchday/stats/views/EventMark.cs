namespace Zavo;

/// <summary>How a view shows one record: an arrow, or a cross where it has no start.</summary>
internal readonly record struct EventMark(TeamID Side, int Player, Vector3? From, Vector3 To, Colour Colour)
{
    /// <summary>Draws what was seen of the players that the screen has chosen.</summary>
    public static void Draw(StatsOverviewController screen, Func<MatchEvent, EventMark?> markOf)
    {
        PitchDrawing pitch = screen.Pitch;
        foreach (MatchEvent happened in MatchEventManager.Instance.AllEvents)
        {
            if (!ShownClock.HasShown(happened.Time) || markOf(happened) is not { } mark
                || !screen.ShouldPlayerBeRendererd(mark.Player, mark.Side))
                continue;
            if (mark.From is { } from)
                pitch.Arrows.RenderArrow(Place(from), Place(mark.To), mark.Colour);
            else
                pitch.Crosses.RenderCross(Place(mark.To), mark.Colour);

            Vector2 Place(Vector3 point) => pitch.Events.ConvertV3DToUIPosition(happened.GetCorrectPosition(point));
        }
    }

    /// <summary>Draws what the view's one player did up to its time.</summary>
    public static void Draw(MiniStatsView view, Func<MatchEvent, EventMark?> markOf)
    {
        foreach (MatchEvent happened in MatchEventManager.Instance.AllEvents)
        {
            if (happened.Time > view.EndTime || markOf(happened) is not { } mark
                || (mark.Side, mark.Player) != (view.TeamToRender, view.PlayerToRender))
                continue;
            if (mark.From is { } from)
                view.TryToRenderArrow(Place(from), Place(mark.To), mark.Colour);
            else
                view.TryToRenderCross(Place(mark.To), mark.Colour);

            Vector2 Place(Vector3 point) => MatchEventRenderer.ConvertV3DToUIPosition2(happened.GetCorrectPosition(point));
        }
    }
}
