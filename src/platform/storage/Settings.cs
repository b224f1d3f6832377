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

    /// <summary>By their names. All others stay as they are in the file, for a second window may have changed them.</summary>
    private static readonly HashSet<string> unsaved = [];

    private static string? file;
    private static bool hasChanges;

    public static void Open(string? path)
    {
        (file, hasChanges) = (path, false);
        values.Clear();
        unsaved.Clear();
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

    public static void Delete(string key)
    {
        if (values.Remove(key))
            NoteChange(key);
    }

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
        try
        {
            PrivateFile.Write(file, BringUpToDate(ReadAgain(file)).ToString());
            unsaved.Clear();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The settings can't be saved to {file} ({exception.Message}); they hold until the game ends.");
        }
    }

    /// <summary>At the end of the game. By then a full disk may have room again.</summary>
    public static void SaveAtLast()
    {
        hasChanges |= unsaved.Count > 0;
        Save();
    }

    /// <summary>Nothing when the file has gone or was broken meanwhile.</summary>
    private static JObject ReadAgain(string path)
    {
        try
        {
            return File.Exists(path) ? JObject.Parse(File.ReadAllText(path)) : [];
        }
        catch (Newtonsoft.Json.JsonException)
        {
            return [];
        }
    }

    private static JObject BringUpToDate(JObject all)
    {
        // Then it gets back whatever is known here.
        if (all.Count == 0)
            unsaved.UnionWith(values.Keys);
        foreach (string key in unsaved)
        {
            if (values.TryGetValue(key, out JToken? value))
                all[key] = value;
            else
                all.Remove(key);
        }
        return all;
    }

    private static void Keep(string key, JToken value)
    {
        if (!JToken.DeepEquals(values.GetValueOrDefault(key), value))
            NoteChange(key);
        values[key] = value;
    }

    private static void NoteChange(string key)
    {
        unsaved.Add(key);
        hasChanges = true;
    }
}
