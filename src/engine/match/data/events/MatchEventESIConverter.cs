namespace ME;

/// <summary>
/// Writes events into the engine state in which they happen, under keys like "12_MEV_startTime", and reads them back.
/// </summary>
public sealed partial class MatchEventESIConverter
{
    private const string Mark = "_MEV_";

    internal static MatchEventESIConverter? instance;

    [NotCarried] private int currentEvent;
    private readonly List<MatchEventData> dataWaiting = [];

    public static MatchEventESIConverter Instance => instance ??= new MatchEventESIConverter();

    public MatchEventData AddEvent(MEEvent toAdd)
    {
        var entry = new MatchEventData(currentEvent++);
        entry.AddData("startTime", toAdd.StartTime);
        entry.AddData("eventType", (int)toAdd.EventType);
        if (toAdd.Subject != null)
            entry.AddData("subjectId", toAdd.Subject.Id.GetIDVal());
        dataWaiting.Add(entry);
        return entry;
    }

    /// <summary>Everything recorded since the last call.</summary>
    public ESI GetDataWaiting()
    {
        var drained = new ESI();
        foreach (MatchEventData entry in dataWaiting)
            foreach ((string key, object value) in entry.data)
                drained.Add(StringBuilderHelper.MultiArgumentBuilder($"{entry.index}", Mark, key), value);
        dataWaiting.Clear();
        return drained;
    }

    /// <summary>
    /// Rebuilds a state's events for what this does besides: a substitution sets the time at which players leave.
    /// </summary>
    public void ConvertESIToEvents(ESI? esiData) => ReadEvents(esiData);

    public List<MEEvent> ReadEvents(ESI? esiData) => [.. Parse(esiData).Select(TryGenerate).OfType<MEEvent>()];

    public void GetIndexFromKey(string key, out int id, out string original)
    {
        string[] parts = key.Split('_');
        id = int.Parse(parts[0], System.Globalization.CultureInfo.InvariantCulture);
        original = parts[2];
    }
}
