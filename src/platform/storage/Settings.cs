using Newtonsoft.Json.Linq;

namespace Platform;

/// <summary>
/// Numbers and texts that stay on this machine. One file, written whole beside the old one and then renamed, so that
/// it is never half there. Without a file (tests) it lives in memory only.
/// </summary>
public static class Settings
{
    private static readonly Dictionary<string, JToken> values = [];
    private static string? file;

    public static void Open(string? path)
    {
        file = path;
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

    public static void Set(string key, int value) => values[key] = value;

    public static void Set(string key, string value) => values[key] = value;

    public static void Delete(string key) => values.Remove(key);

    public static void Save()
    {
        if (file == null)
            return;
        var all = new JObject();
        foreach ((string key, JToken value) in values)
            all[key] = value;
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
            // Logins are kept here too, which are nobody else's business.
            File.WriteAllText(file + ".new", "");
            if (!OperatingSystem.IsWindows())
                File.SetUnixFileMode(file + ".new", UnixFileMode.UserRead | UnixFileMode.UserWrite);
            File.WriteAllText(file + ".new", all.ToString());
            File.Move(file + ".new", file, overwrite: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The settings can't be saved to {file} ({exception.Message}); they hold until the game ends.");
        }
    }
}
