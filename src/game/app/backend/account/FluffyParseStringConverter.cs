/*
 * Lets a bool travel in JSON as the text "true" or "false"; null passes through in both
 * directions.
 */
namespace Zavo;

/// <summary>Yes and no that travel as text.</summary>
public sealed class FluffyParseStringConverter : JsonConverter
{
    public static readonly FluffyParseStringConverter Singleton = new();

    public override bool CanConvert(Type objectType) => objectType == typeof(bool) || objectType == typeof(bool?);

    /// <summary>
    /// bool.TryParse ignores case and surrounding white space, so " True " is read as true, while
    /// "yes" or "1" throws.
    /// </summary>
    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        // Null must leave here, because TryParse fails on it and the method would throw.
        if (reader.TokenType == JsonToken.Null)
            return null;
        return bool.TryParse(serializer.Deserialize<string>(reader), out bool flag)
            ? flag
            : throw new JsonSerializationException("Cannot unmarshal type bool");
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) =>
        serializer.Serialize(writer, value switch { null => null, true => "true", _ => "false" });
}
