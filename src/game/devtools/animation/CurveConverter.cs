namespace Zavo;

/// <summary>A curve as its keys, each with time, value and both slopes.</summary>
internal sealed class CurveConverter : JsonConverter<Curve>
{
    public override void WriteJson(JsonWriter writer, Curve? value, JsonSerializer serializer) =>
        serializer.Serialize(writer, value?.Keys.Select(static key => new[] { key.Time, key.Value, key.SlopeIn, key.SlopeOut }));

    public override Curve? ReadJson(
        JsonReader reader, Type objectType, Curve? existingValue, bool hasExistingValue, JsonSerializer serializer)
    {
        float[][]? keys = serializer.Deserialize<float[][]>(reader);
        if (keys == null)
            return null;
        return Array.TrueForAll(keys, static key => key is { Length: 4 })
            ? new Curve([.. keys.Select(static key => new CurveKey(key[0], key[1], key[2], key[3]))])
            : throw new JsonSerializationException("A curve's key needs a time, a value and two slopes.");
    }
}
