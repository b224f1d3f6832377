/*
 * Forms the base of the clip data types and converts them to and from JSON with one shared format.
 * The text does not name its own type, so FromJSON must be told it.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace VisualEngine;

/// <summary>Something that a clip says about itself, for a query to ask.</summary>
public class QueryData
{
    /// <summary>
    /// Replace makes a collection read from JSON take the place of a field's initial one instead of
    /// adding to it.
    /// </summary>
    private static readonly JsonSerializerSettings format = new()
    {
        Converters = [new VectorConverter()],
        ObjectCreationHandling = ObjectCreationHandling.Replace,
    };

    public virtual string GetDataTypeName() => "Unassigned Data";

    public virtual string ToJSON() => JsonConvert.SerializeObject(this, format);

    /// <summary>
    /// A text that holds only null raises an exception here and does not pass on a null.
    /// </summary>
    internal static QueryData FromJSON(string text, Type kind) => JsonConvert.DeserializeObject(text, kind, format) as QueryData
        ?? throw new JsonException($"A clip's {kind.Name} is empty; it must be a JSON object.");

    /// <summary>
    /// Writes just x, y and z; a component missing from the text reads as 0.
    /// </summary>
    private sealed class VectorConverter : JsonConverter<Vector3>
    {
        public override void WriteJson(JsonWriter writer, Vector3 value, JsonSerializer serializer) =>
            new JObject { ["x"] = value.X, ["y"] = value.Y, ["z"] = value.Z }.WriteTo(writer);

        public override Vector3 ReadJson(JsonReader reader, Type type, Vector3 old, bool hasOld, JsonSerializer serializer)
        {
            JObject read = JObject.Load(reader);
            return new Vector3(read.Value<float>("x"), read.Value<float>("y"), read.Value<float>("z"));
        }
    }
}
