using Newtonsoft.Json;

namespace Server;

/// <summary>Reads the files of this folder and the shared tables, which a designer edits.</summary>
public static class WorldFiles
{
    private static readonly JsonSerializerSettings Strict = new() { MissingMemberHandling = MissingMemberHandling.Error };

    /// <summary>A misspelt name or a wrong value ends the start with a message that names the file and the place.</summary>
    public static T Read<T>(string name)
    {
        using Stream file = typeof(WorldFiles).Assembly.GetManifestResourceStream(name)
            ?? throw new InvalidDataException($"The world has no file {name}.");
        using var reader = new StreamReader(file);
        try
        {
            return JsonConvert.DeserializeObject<T>(reader.ReadToEnd(), Strict)!;
        }
        catch (JsonException mistake)
        {
            throw new InvalidDataException($"{name} can't be read: {mistake.Message}", mistake);
        }
    }
}
