namespace VisualEngine.StandalonePlayer;

/// <summary>Pairs in the order they were added; a key may occur several times.</summary>
public sealed class VESP_SerializableDictionary
{
    /// <summary>Both are absent until the first pair is added.</summary>
    public string[]? Keys, Values;

    [JsonIgnore] public int Count => Math.Min(Keys?.Length ?? 0, Values?.Length ?? 0);

    public void AddMetadata(string key, string value) => (Keys, Values) = ([.. Keys ?? [], key], [.. Values ?? [], value]);

    public void RemoveMetadataElement(int index)
    {
        if (index < 0 || index >= Count)
            return;
        (Keys, Values) = Count == 1 ? (null, null) : (Without(Keys!, index), Without(Values!, index));
    }

    public void Clear() => (Keys, Values) = ([], []);

    private static string[] Without(string[] from, int index) => [.. from[..index], .. from[(index + 1)..]];
}
