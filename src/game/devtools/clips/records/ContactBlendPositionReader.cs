/*
 * Reads one end of a ball blend from JSON and picks its class by the Kind text. The object is
 * loaded whole first, since Kind may stand anywhere in it, and is then read again to fill the
 * chosen instance. A missing or unknown Kind gives the fixed kind.
 */
namespace VisualEngine.StandalonePlayer;

/// <summary>Makes one of the three known kinds, and never a type that the file names.</summary>
internal sealed class ContactBlendPositionReader : JsonConverter<VESP_ContactBlendPosition>
{
    /// <summary>
    /// Leaves writing to the serializer's default, which puts out the public Kind property along
    /// with the fields.
    /// </summary>
    public override bool CanWrite => false;

    public override VESP_ContactBlendPosition? ReadJson(JsonReader reader, Type objectType,
        VESP_ContactBlendPosition? existingValue, bool hasExistingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null)
            return null;
        JObject written = JObject.Load(reader);
        VESP_ContactBlendPosition position = (string?)written[nameof(VESP_ContactBlendPosition.Kind)] switch
        {
            "OnFlight" => new VESP_BallTimelineBlendPosition(),
            "HandToKick" => new VESP_HandToKickContactPosition(),
            _ => new VESP_ContactBlendPosition(),
        };
        using JsonReader parts = written.CreateReader();
        // Fills the instance already made; deserialising to this type would call this converter
        // again.
        serializer.Populate(parts, position);
        return position;
    }

    public override void WriteJson(JsonWriter writer, VESP_ContactBlendPosition? value, JsonSerializer serializer) =>
        throw new NotSupportedException();
}
