namespace ME;

/// <summary>A memory of what has been run, for going back without the states that carry the pending events.</summary>
public partial class cUpdater
{
    private const int longestMemory = 2000;

    /// <summary>Events that have been run, the newest last.</summary>
    [NotCarried] public readonly List<cEvent> oldEvents = new();

    private void Remember(cEvent ev)
    {
        if (oldEvents.Count >= longestMemory)
            oldEvents.RemoveRange(0, longestMemory / 2);
        oldEvents.Add(ev);
    }

    /// <summary>What was pending at a time becomes pending again. Answers how much that is.</summary>
    public int rollback(float time)
    {
        List<cEvent> pending = oldEvents.Concat(events).Where(ev => ev.creationTime <= time && time < ev.time).ToList();
        oldEvents.RemoveAll(ev => ev.time >= time);
        events.Clear();
        foreach (cEvent ev in pending)
            _add(ev);
        return events.Count;
    }

    public void Clear()
    {
        events.Clear();
        oldEvents.Clear();
    }
}
