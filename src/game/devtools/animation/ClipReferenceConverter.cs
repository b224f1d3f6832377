using VisualEngine;

namespace Zavo;

/// <summary>A clip as its name in the library.</summary>
internal sealed class ClipReferenceConverter : JsonConverter<Clip>
{
    public override void WriteJson(JsonWriter writer, Clip? value, JsonSerializer serializer) => writer.WriteValue(value?.Name);

    public override Clip? ReadJson(
        JsonReader reader, Type objectType, Clip? existingValue, bool hasExistingValue, JsonSerializer serializer)
    {
        if (reader.Value is not string name)
            return null;
        IEnumerable<PlayerAnimationData.ClipData> held = PlayerAnimationData.instance?.clipStorage.clipArray ?? [];
        return AnimationLibraryService.Instance?.GetAnimationWithName(name).Clip
            ?? held.Select(static record => record.clipReference).FirstOrDefault(clip => clip?.Name == name)
            ?? throw new JsonSerializationException($"There is no clip \"{name}\" in this scene's library.");
    }
}
