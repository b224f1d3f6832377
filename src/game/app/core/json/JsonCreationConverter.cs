/*
 * Loads the whole record first, lets a subclass choose the instance from its content through
 * Create, then fills that instance from a second reader over the same content.
 */
namespace Zavo;

/// <summary>Reads a record whose class depends on its content.</summary>
public abstract class JsonCreationConverter<T> : JsonConverter where T : class
{
    /// <summary>The instance to fill. None leaves the record's place empty.</summary>
    public abstract T? Create(Type objectType, JObject jObject);

    /// <summary>
    /// Only T itself matches; a member declared as a class derived from T isn't read through here.
    /// </summary>
    public override bool CanConvert(Type objectType) => objectType == typeof(T);

    public override bool CanWrite => false;

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (ReadToken(reader) is not JObject content || Create(objectType, content) is not { } created)
            return null;
        using JsonReader members = content.CreateReader();
        // Populate fills the instance at hand. Deserialising to T with this serializer would lead
        // back into this converter.
        serializer.Populate(members, created);
        return created;
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) =>
        throw new NotSupportedException($"{GetType().Name} only reads.");

    private static JToken? ReadToken(JsonReader reader)
    {
        try
        {
            return JToken.Load(reader);
        }
        catch (JsonReaderException)
        {
            // Malformed JSON counts as no record, so ReadJson gives null before Create is asked.
            return null;
        }
    }
}
