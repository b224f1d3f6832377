namespace Zavo;

/// <summary>Objects and components belong to an open scene, so a file only has their places.</summary>
internal sealed class SceneReferenceConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) =>
        typeof(SceneObject).IsAssignableFrom(objectType) || typeof(Component).IsAssignableFrom(objectType);

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => writer.WriteNull();

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        reader.Skip();
        return null;
    }
}
