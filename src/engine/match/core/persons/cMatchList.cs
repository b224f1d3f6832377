namespace ME;

/// <summary>Time-stamped sections in the order they were added. Every cut keeps at least the first.</summary>
public class cMatchList
{
    public List<cMatchSection> sections = [];

    public cMatchList() { }

    public cMatchList(cMatchSection first) => sections.Add(first);

    /// <summary>The section in force at an offset from the simulation time, or the first.</summary>
    public cMatchSection getSection(float time)
    {
        float at = Match.SimTime + time;
        for (int i = sections.Count - 1; i >= 0; i--)
        {
            if (sections[i].t <= at)
                return sections[i];
        }
        return sections[0];
    }

    public void Add(cMatchSection section) => sections.Add(section);

    public void chopEnd(float time) => chopEndAtTime(time);

    /// <summary>Removes what starts at or after the simulation time plus the offset.</summary>
    public void chopEndAtTime(float time) => ChopFrom(Match.SimTime + time);

    /// <summary>The same with an absolute time.</summary>
    public void ChopFrom(float absoluteTime)
    {
        while (sections.Count > 1 && sections[^1].t >= absoluteTime)
            sections.RemoveAt(sections.Count - 1);
    }

    public bool chopStart(float time)
    {
        int dropped = 0;
        while (sections.Count - dropped >= 2 && sections[dropped].t < Match.SimTime + time)
            dropped++;
        sections.RemoveRange(0, dropped);
        return dropped > 0;
    }

    /// <summary>Removes every section but the first that starts at or after an absolute time, wherever it stands.</summary>
    public void chopIndyEnd(float absoluteTime)
    {
        for (int i = sections.Count - 1; i >= 1; i--)
        {
            if (sections[i].t >= absoluteTime)
                sections.RemoveAt(i);
        }
    }
}
