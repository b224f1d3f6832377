/*
 * Queues timed events and runs them as match time reaches them. Events enter through _add, which
 * keeps the list sorted from latest to earliest; update then takes due ones off the end, and
 * updateOne remembers each before running it. The reads at the end of the list depend on that
 * order, so code that touches the public list directly must preserve it.
 */
namespace ME;

/// <summary>The pending events of the match. The earliest stands last, so running it shifts nothing.</summary>
public partial class cUpdater
{
    public readonly List<cEvent> events = new();

    public int add(float time, cEvent.Type type) => _add(new cEvent(time, type));

    public int add(float time, cEvent.Type type, cPerson person, eventStates state) =>
        _add(new cPersonEvent(time, type, person, state));

    /// <summary>
    /// Returns the index where the event landed, which holds only until the list next changes.
    /// Adding time 7 to [9, 5] gives index 1. On a tie with the last entry the new event goes
    /// behind it in the list and runs first; on a tie further in, it runs after the older one.
    /// </summary>
    public int _add(cEvent ev)
    {
        if (events.Count == 0 || ev.time <= events[^1].time)
        {
            events.Add(ev);
            return events.Count - 1;
        }
        int index = 0;
        while (index < events.Count && ev.time < events[index].time)
            index++;
        events.Insert(index, ev);
        return index;
    }

    /// <summary>
    /// A null person removes every event of the type. With a person given, only person events of
    /// somebody else are spared; events of the type that belong to no person go too.
    /// </summary>
    public bool removeType(cEvent.Type type, cPerson? person)
    {
        bool removed = false;
        // Walking backwards means a removal does not shift entries still to be checked.
        for (int i = events.Count - 1; i >= 0; i--)
        {
            if (events[i].type != type)
                continue;
            if (person != null && events[i] is cPersonEvent wake && wake.person != person)
                continue;
            events.RemoveAt(i);
            removed = true;
        }
        return removed;
    }

    /// <summary>
    /// Searches the whole list, so it does not depend on the sorting. It leaves the event in place
    /// and gives null when nothing is pending.
    /// </summary>
    public cEvent? GetEarliestEvent()
    {
        cEvent? earliest = null;
        foreach (cEvent ev in events)
            if (earliest == null || ev.time < earliest.time)
                earliest = ev;
        return earliest;
    }

    /// <summary>
    /// Runs at most one event and answers NONE if it is not yet due. The list must not be empty,
    /// since the last entry is read without a check; update makes sure of that through
    /// nextEventTime.
    /// </summary>
    public cEvent.Type updateOne(float time)
    {
        cEvent earliest = events[^1];
        if (time < earliest.time)
            return cEvent.Type.NONE;
        // The event leaves the list before it runs, because its update may add events and change
        // which one stands last.
        events.RemoveAt(events.Count - 1);
        Remember(earliest);
        earliest.update();
        return earliest.type;
    }

    /// <summary>Runs everything that is due.</summary>
    public void update(float time)
    {
        // The time is read afresh on each round, so an event added by a running one is also run in
        // this call if it is due.
        while (nextEventTime() <= time)
            updateOne(time);
    }

    /// <summary>
    /// Infinity for an empty list ends the loop in update for any finite time.
    /// </summary>
    public float nextEventTime() => events.Count > 0 ? events[^1].time : float.PositiveInfinity;

    /// <summary>Drops what is due without running it. Answers whether there was any.</summary>
    public bool chopEarliest(float time) => events.RemoveAll(ev => ev.time <= time) > 0;

    /// <summary>
    /// An event exactly at the given time stays, whereas chopEarliest would drop it. Dropped events
    /// do not enter oldEvents.
    /// </summary>
    public void chopLatest(float time) => events.RemoveAll(ev => ev.time > time);

    public bool HasMatchUpdate()
    {
        foreach (cEvent ev in events)
            if (ev.type == cEvent.Type.MATCH)
                return true;
        return false;
    }
}
