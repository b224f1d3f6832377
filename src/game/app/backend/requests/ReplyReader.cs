namespace Zavo;

/// <summary>
/// Reads records out of replies. Rewards become the class that their "itemID" names; types are never taken from outside.
/// </summary>
public static class ReplyReader
{
    [OutlivesMatch]
    private static readonly JsonSerializer reader = JsonSerializer.Create(new JsonSerializerSettings
    {
        TypeNameHandling = TypeNameHandling.None,
        Converters = [new RewardsConverter()],
    });

    public static T Read<T>(this JToken json) =>
        json.ToObject<T>(reader)
            ?? throw new JsonSerializationException($"The reply holds nothing where a {typeof(T).Name} belongs.");

    /// <summary>False when the reply leaves it out.</summary>
    public static bool TryRead<T>(this JToken json, string name, out T value)
    {
        bool isThere = json[name] is { Type: not JTokenType.Null };
        value = isThere ? json[name]!.Read<T>() : default!;
        return isThere;
    }
}
