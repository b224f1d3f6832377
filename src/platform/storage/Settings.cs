using Newtonsoft.Json.Linq;

namespace Platform;

/// <summary>
/// Numbers and texts that stay on this machine. One file, written whole beside the old one and then renamed, so that
/// it is never half there; a change is written at the end of its frame.
/// Without a file (tests) it lives in memory only.
/// </summary>
public static class Settings
{
    private static readonly Dictionary<string, JToken> values = [];
    private static string? file;
    private static bool hasChanges, foundNoRoom;

    public static void Open(string? path)
    {
        (file, hasChanges, foundNoRoom) = (path, false, false);
        values.Clear();
        if (path == null || !File.Exists(path))
            return;
        try
        {
            foreach (JProperty entry in JObject.Parse(File.ReadAllText(path)).Properties())
                values[entry.Name] = entry.Value;
        }
        catch (Newtonsoft.Json.JsonException exception)
        {
            File.Copy(path, path + ".unreadable", overwrite: true);
            Log.Error($"The settings in {path} can't be read ({exception.Message}); a copy was kept and the defaults hold.");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            file = null;
            Log.Error(
                $"The settings in {path} can't be opened ({exception.Message}); the defaults hold and nothing will be saved.");
        }
    }

    public static bool Has(string key) => values.ContainsKey(key);

    public static int GetInt(string key, int fallback = 0) =>
        values.TryGetValue(key, out JToken? value)
        && value is JValue { Value: long and >= int.MinValue and <= int.MaxValue or int }
            ? (int)value
            : fallback;

    public static string GetText(string key, string fallback = "") =>
        values.TryGetValue(key, out JToken? value) && value.Type is JTokenType.String ? (string)value! : fallback;

    public static void Set(string key, int value) => Keep(key, value);

    public static void Set(string key, string value) => Keep(key, value);

    public static void Delete(string key) => hasChanges |= values.Remove(key);

    public static void DeleteAllBut(params string[] kept)
    {
        foreach (string key in values.Keys.Except(kept).ToArray())
            Delete(key);
    }

    /// <summary>For what must not wait for the end of the frame.</summary>
    public static void Save()
    {
        if (file == null || !hasChanges)
            return;
        hasChanges = false;
        var all = new JObject();
        foreach ((string key, JToken value) in values)
            all[key] = value;
        try
        {
            PrivateFile.Write(file, all.ToString());
            foundNoRoom = false;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            foundNoRoom = true;
            Log.Error($"The settings can't be saved to {file} ({exception.Message}); they hold until the game ends.");
        }
    }

    /// <summary>At the end of the game. By then a full disk may have room again.</summary>
    public static void SaveAtLast()
    {
        hasChanges |= foundNoRoom;
        Save();
    }

    private static void Keep(string key, JToken value)
    {
        hasChanges |= !JToken.DeepEquals(values.GetValueOrDefault(key), value);
        values[key] = value;
    }
}
