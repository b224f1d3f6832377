using System.Numerics;

namespace Platform;

/// <summary>Whether keys can do on a page what a pointer can, and no more.</summary>
public static class KeyWays
{
    private static readonly Key[] arrows = [Key.Up, Key.Down, Key.Left, Key.Right];

    /// <summary>They lie over a page for a while, and don't keep it from being used.</summary>
    private static readonly string[] notes = ["ObjectiveToastController", "TrainingComplete", "TutorialNavigator"];

    public static IEnumerable<string> Faults()
    {
        List<Widget> stops = InterfaceHost.Stops(), reached = [.. stops.Take(1)];
        for (int i = 0; i < reached.Count; i++)
        {
            reached.AddRange(arrows.Select(arrow => InterfaceHost.NextTowards(reached[i], arrow, stops)).OfType<Widget>()
                .Except(reached));
        }
        return
        [
            .. stops.Except(reached).Select(static lost => $"{lost.Path} is reached by no arrow"),
            .. stops.Select(static stop => (stop, CoverOf(stop))).Where(static pair => pair.Item2 != null)
                .Select(static pair => $"{pair.stop.Path} takes keys below {pair.Item2!.Path}"),
        ];
    }

    private static Widget? CoverOf(Widget stop)
    {
        Vector2 at = stop.AreaOnCanvas.Centre;
        for (var above = stop.Parent as Widget; above != null; above = above.Parent as Widget)
        {
            // What is scrolled out of sight comes into it with the focus.
            if (above.Clips && !above.AreaOnCanvas.Contains(at))
                return null;
        }
        Widget? hit = InterfaceHost.WidgetAt(at);
        return hit == null || InterfaceHost.IsWithin(hit, stop) || notes.Any(hit.Path.Contains) ? null : hit;
    }
}
