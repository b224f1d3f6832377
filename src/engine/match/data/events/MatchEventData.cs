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
