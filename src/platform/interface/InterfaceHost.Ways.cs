using System.Numerics;

namespace Platform;

/// <summary>Where Tab, the arrows and the keys that turn pages lead.</summary>
public static partial class InterfaceHost
{
    /// <summary>So much may two things overlap that stand side by side.</summary>
    private const float Touching = 8;

    /// <summary>Whoever goes sideways looks no further up and down than this, or than the way ahead is long.</summary>
    private const float SidewaysReach = 400;

    /// <summary>What lies further up or down than this isn't next only because it is in the own column.</summary>
    private const float Leap = 500;

    private static void FocusNext(int direction)
    {
        List<Widget> all = Stops();
        int at = Focused == null ? -1 : all.IndexOf(Focused);
        if ((at < 0 ? FirstOf(all) : all[(at + direction + all.Count) % all.Count]) is { } next)
            MoveFocus(next);
    }

    private static void FocusTowards(Key key)
    {
        List<Widget> all = Stops();
        if (Focused is not { IsActive: true })
        {
            if (((ShowsFocus ? LastOf(all) : null) ?? FirstOf(all)) is { } first)
                MoveFocus(first);
            return;
        }
        Widget? next = NextTowards(Focused, key, all);
        // What is still out of sight that way comes before what lies beyond it.
        for (Widget? above = Focused; above != null; above = above.Parent as Widget)
        {
            if (above is not ScrollView view)
                continue;
            if (next != null && IsWithin(next, view) && view.IsNear(next))
                break;
            if (view.ScrollBy(key))
                return;
        }
        if (next != null)
            MoveFocus(next);
        else
            ReadOn(key);
    }

    /// <summary>What is only to be read scrolls also from the button below it.</summary>
    private static void ReadOn(Key key) => Stops().OfType<ScrollView>().FirstOrDefault()?.ScrollBy(key);

    /// <summary>
    /// The nearest that way: in the own row or column if there is one, first that of the same list, else in the own panel,
    /// else anywhere.
    /// </summary>
    internal static Widget? NextTowards(Widget from, Key key, List<Widget> all)
    {
        Widget? list = Above(from, static widget => widget is ScrollView), best = null;
        Widget? panel = Above(from, static widget => widget is Panel or Card);
        (int Rank, float Distance) least = (int.MaxValue, 0);
        foreach (Widget candidate in all)
        {
            if (candidate == from)
                continue;
            if (IsWithin(candidate, from))
            {
                // A button on something larger that can be pressed too.
                if (key == Key.Down && from is not ScrollView)
                    return candidate;
                continue;
            }
            (float ahead, float aside, float offCentre) = Measure(
                PlaceSeenFrom(candidate, from, out _), PlaceSeenFrom(from, candidate, out float hidden), key);
            if (ahead < -Touching)
                continue;
            bool isLeap = ahead > Leap && key is Key.Up or Key.Down;
            int rank = aside < 0 && list != null && IsWithin(candidate, list) ? 0
                : aside < 0 && !isLeap ? 1
                : panel != null && IsWithin(candidate, panel) ? 2 : 3;
            if (rank >= 2 && key is Key.Left or Key.Right && aside > MathF.Max(ahead, SidewaysReach))
                continue;
            // Being off to the side counts more than being further on.
            float distance = MathF.Max(0, ahead) + MathF.Max(0, aside) * 3 + offCentre * 0.25f + hidden;
            if ((rank, distance).CompareTo(least) < 0)
                (best, least) = (candidate, (rank, distance));
        }
        return best;
    }

    /// <summary>How far on another box is in a direction, how far beside the own row or column, how far off its middle.</summary>
    private static (float Ahead, float Aside, float OffCentre) Measure(Rect from, Rect to, Key key) => key switch
    {
        Key.Left or Key.Right => (
            key == Key.Right ? to.X - from.Right : from.X - to.Right, MathF.Max(to.Y - from.Bottom, from.Y - to.Bottom),
            MathF.Abs(to.Centre.Y - from.Centre.Y)),
        _ => (
            key == Key.Down ? to.Y - from.Bottom : from.Y - to.Bottom, MathF.Max(to.X - from.Right, from.X - to.Right),
            MathF.Abs(to.Centre.X - from.Centre.X)),
    };

    /// <summary>What is scrolled out of a view waits at its edge for whoever comes from outside.</summary>
    private static Rect PlaceSeenFrom(Widget from, Widget widget, out float hidden)
    {
        Rect place = widget.AreaOnCanvas, whole = place;
        for (var above = widget.Parent as Widget; above != null && !IsWithin(from, above); above = above.Parent as Widget)
        {
            if (above is not ScrollView)
                continue;
            Rect view = above.AreaOnCanvas;
            Vector2 end = view.Position + view.Size;
            Vector2 start = Vector2.Clamp(place.Position, view.Position, end);
            place = new Rect(start, Vector2.Clamp(place.Position + place.Size, view.Position, end) - start);
        }
        hidden = Vector2.Distance(place.Centre, whole.Centre);
        return place;
    }

    private static Widget? Above(Widget widget, Predicate<Widget> test)
    {
        var above = widget.Parent as Widget;
        while (above != null && !test(above))
            above = above.Parent as Widget;
        return above;
    }

    private static void MoveFocus(Widget widget)
    {
        SetFocus(widget);
        for (var above = widget.Parent as Widget; above != null; above = above.Parent as Widget)
            (above as ScrollView)?.Reveal(widget);
    }

    /// <summary>After a view was scrolled by keys: the focus is on something that can be seen in it, or on itself.</summary>
    internal static void KeepFocusIn(ScrollView view, Key key)
    {
        List<Widget> inSight = Stops().FindAll(widget => widget != view && IsWithin(widget, view) && view.WillShow(widget));
        Vector2 from = view.PlaceOf(Focused ?? view).Centre;
        Widget? next = key switch
        {
            Key.Home => inSight.FirstOrDefault(),
            Key.End => inSight.LastOrDefault(),
            _ when Focused != null && inSight.Contains(Focused) => Focused,
            _ => inSight.MinBy(widget => Vector2.Distance(view.PlaceOf(widget).Centre, from)),
        };
        SetFocus(next ?? view);
    }
}
