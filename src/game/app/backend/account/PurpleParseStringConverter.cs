/*
 * Lets a long travel in JSON as text, in the invariant culture both ways, so the machine's
 * language doesn't change the digits or the sign.
 */
using System.Globalization;

namespace Zavo;

/// <summary>Whole numbers that travel as text.</summary>
public sealed class PurpleParseStringConverter : JsonConverter
{
    public static readonly PurpleParseStringConverter Singleton = new();

    public override bool CanConvert(Type objectType) => objectType == typeof(long) || objectType == typeof(long?);

    /// <summary>
    /// Accepts a leading sign and surrounding white space: "-42" gives -42. "1.5", "1,000", empty
    /// text and numbers beyond the range of long throw.
    /// </summary>
    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null)
            return null;
        return long.TryParse(serializer.Deserialize<string>(reader), CultureInfo.InvariantCulture, out long number)
            ? number
            : throw new JsonSerializationException("Cannot unmarshal type long");
    }

    /// <summary>
    /// Null stays null. The cast unboxes a long only; a boxed int would throw.
    /// </summary>
    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) =>
        serializer.Serialize(writer, ((long?)value)?.ToString(CultureInfo.InvariantCulture));
}
