namespace ME;

/// <summary>Collects the run events of one update by person and turns them into one map of values.</summary>
public class MERunEventManager
{
    private readonly List<(EntityId person, List<MERunEvent> events)> runEventsThisUpdate = [];
    private readonly int[] typeCounter = new int[Enum.GetValues<MERunEventType>().Length];
    private int totalEvents;

    public void AddRunEvent(MERunEvent toAdd)
    {
        int index = runEventsThisUpdate.FindIndex(entry => entry.person.Equals(toAdd.m_performing));
        if (index < 0)
        {
            index = runEventsThisUpdate.Count;
            runEventsThisUpdate.Add((toAdd.m_performing, []));
        }
        runEventsThisUpdate[index].events.Add(toAdd);
        typeCounter[(int)toAdd.m_myType]++;
        totalEvents++;
    }

    public bool HasRunEvents() => runEventsThisUpdate.Count > 0;

    public string TypesCounted()
    {
        string text = " TOTAL EVENTTS" + totalEvents + "|";
        for (int i = 0; i < typeCounter.Length; i++)
        {
            if (typeCounter[i] > 0)
                text += (MERunEventType)i + ":" + typeCounter[i] + "|";
        }
        return text;
    }

    /// <summary>All pending events under the key prefixes VER0, VER1 and so on. Empties the manager, also on failure.</summary>
    public ESI ConvertToESIFormat()
    {
        var result = new ESI();
        int count = 0;
        try
        {
            foreach ((EntityId _, List<MERunEvent> events) in runEventsThisUpdate)
                foreach (MERunEvent runEvent in events)
                    AddTo(result, runEvent.ConvertToESI("VER" + count++));
        }
        finally
        {
            runEventsThisUpdate.Clear();
            Array.Clear(typeCounter);
        }
        return result;

        static void AddTo(ESI all, ESI one)
        {
            foreach ((string key, object? value) in one)
                all.Add(key, value);
        }
    }
}
