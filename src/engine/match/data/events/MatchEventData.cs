namespace ME;

/// <summary>One event as keys and values, in the order in which they were added.</summary>
public sealed class MatchEventData(int ind)
{
    public int index = ind;
    public readonly List<KeyValuePair<string, object>> data = [];

    public void AddData(string key, object obj)
    {
        foreach (KeyValuePair<string, object> entry in data)
        {
            if (entry.Key == key)
                throw new ArgumentException($"The event has \"{key}\" already.", nameof(key));
        }
        data.Add(new KeyValuePair<string, object>(key, obj));
    }
}

/// <summary>One event as read back from an engine state.</summary>
public sealed class ParsedMatchEventData
{
    public const uint NoSubject = 999;

    public float time;
    public uint id = NoSubject;
    public MEEventType type;
    public Dictionary<string, object?> data = [];

    /// <summary>Throws when the key is missing or holds another type; the event is then left out.</summary>
    public T Read<T>(string key) where T : struct => (T)data[key]!;

    public Person? Person(string key) => ME.Person.GetPersonFromRawID(Read<uint>(key));

    public Player? Player(string key) => (Player?)Person(key);
}
