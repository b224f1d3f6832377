/*
 * Lists up to seven deeds of a watched match as they stood at a given time of its film. Show
 * gathers them anew on each call, so the time may also jump back, and rewrites the lines only when
 * the count or the newest time differs. It reads Film.Deeds from the end, which must therefore be
 * in order of time.
 */
using ME;
using Platform;

namespace VelderSpace;

/// <summary>What people did last, the newest at the bottom.</summary>
internal sealed class EventFeed : Panel
{
    private const int Lines = 7;
    private const float SameDeedSeconds = 2.5f;

    private readonly WatchedMatch watched;
    private readonly Text[] lines;
    private readonly List<MatchFilm.Deed> recent = [];
    /// <summary>
    /// No real count is -1, so the first Show draws even an empty list and makes the panel clear.
    /// </summary>
    private int shownCount = -1;
    private float shownLast;

    public EventFeed(WatchedMatch watched) : base(Look.GroundTop.WithAlpha(0.72f))
    {
        this.watched = watched;
        (Padding, Width, IgnoresPointer) = (20, 440, true);
        lines = [.. Enumerable.Range(0, Lines).Select(_ => new Text("", Look.Small))];
        AddChild(new Column { Gap = 6, Content = lines });
    }

    public void Show(float time)
    {
        recent.Clear();
        List<MatchFilm.Deed> all = watched.Film.Deeds;
        for (int i = all.Count - 1; i >= 0 && recent.Count < Lines; i--)
        {
            if (all[i].Time <= time && !IsRepeated(all, i))
                recent.Add(all[i]);
        }
        float last = recent.Count > 0 ? recent[0].Time : 0;
        if (recent.Count == shownCount && last == shownLast)
            return;
        (shownCount, shownLast) = (recent.Count, last);
        Opacity = recent.Count > 0 ? 1 : 0;
        for (int i = 0; i < Lines; i++)
            lines[i].Value = Lines - 1 - i is var from && from < recent.Count
                ? MatchWords.Happening(recent[from], watched.Game.Match)
                : "";
    }

    /// <summary>A dribble is told anew with every touch.</summary>
    private static bool IsRepeated(List<MatchFilm.Deed> all, int index)
    {
        MatchFilm.Deed deed = all[index];
        // Looks back less than 2.5 seconds: a deed at 10.0 is left out if the same person did the
        // same after 7.5.
        for (int i = index - 1; i >= 0 && all[i].Time > deed.Time - SameDeedSeconds; i--)
        {
            if (all[i].Type == deed.Type && all[i].Person.Equals(deed.Person))
                return true;
        }
        return false;
    }
}
