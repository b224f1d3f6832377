namespace Zavo;

/// <summary>Reads a record whose class depends on its content.</summary>
public abstract class JsonCreationConverter<T> : JsonConverter where T : class
{
    /// <summary>The instance to fill.</summary>
    public abstract T? Create(Type objectType, JObject jObject);

    public override bool CanConvert(Type objectType) => objectType == typeof(T);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer) =>
        throw new NotImplementedException();

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) =>
        throw new NotImplementedException($"{GetType().Name} only reads.");
}
