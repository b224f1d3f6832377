using System.Globalization;

namespace Zavo;

/// <summary>
/// The keys to the clubs of this machine, by server, in a file of their own. A server that has proved who it is stands there
/// twice, by its own key and by its address. None is ever replaced or removed: a server that doesn't know one today may be
/// another server at the same address. Without a file (tests) they live in memory only.
/// </summary>
public static class Logins
{
    /// <summary>How the name of a server begins that is known by its own key.</summary>
    public const string OfKey = "key ";

    /// <summary>
    /// What this game has added, by server. It is written again with each change: a full disk may have room by then, and a
    /// second window that wrote at the same moment has left it out.
    /// </summary>
    private static readonly Dictionary<string, string> added = [];

    private static Dictionary<string, List<string>> byServer = [];
    private static string? file;

    public static void Open(string? path)
    {
        (file, byServer) = (path, []);
        added.Clear();
    }

    /// <summary>The one that was last let in comes first.</summary>
    public static IReadOnlyList<string> For(string server)
    {
        ReadFile();
        return [.. byServer.GetValueOrDefault(server) ?? []];
    }

    /// <summary>Those that the server with these names may see: none that is known to belong to another one's key.</summary>
    public static IReadOnlyList<string> ToShow(params string[] names)
    {
        ReadFile();
        var others = byServer.Where(entry => entry.Key.StartsWith(OfKey, StringComparison.Ordinal) && !names.Contains(entry.Key));
        return [.. names.SelectMany(For).Except(others.SelectMany(static entry => entry.Value))];
    }

    /// <summary>False when it could not be written yet.</summary>
    public static bool Keep(string server, string login)
    {
        if (For(server) is not [var first, ..] || first != login)
            added[server] = login;
        return Write();
    }

    /// <summary>Once more when a club was founded and at the end of the game, or the club may be lost.</summary>
    public static bool Write()
    {
        if (added.Count == 0)
            return true;
        ReadFile();
        return file == null
            || Try(static () => PrivateFile.Write(file, JsonConvert.SerializeObject(byServer, Formatting.Indented)));
    }

    /// <summary>Each time, for a second window may have added one.</summary>
    private static void ReadFile()
    {
        // What can't be read must not be written over.
        if (File.Exists(file) && !Try(ReadWhole))
            file = null;
        foreach ((string server, string login) in added)
            byServer[server] = [login, .. (byServer.GetValueOrDefault(server) ?? []).Where(other => other != login)];
    }

    private static void ReadWhole()
    {
        try
        {
            byServer = JsonConvert.DeserializeObject<Dictionary<string, List<string>>>(File.ReadAllText(file!)) ?? [];
        }
        catch (JsonException unreadable)
        {
            string aside = string.Create(CultureInfo.InvariantCulture, $"{file}.unreadable-{DateTime.UtcNow:yyyyMMdd-HHmmss}");
            File.Move(file!, aside);
            Debug.LogError($"The logins can't be read ({unreadable.GetType().Name}); the file was kept as {aside}.");
        }
    }

    private static bool Try(Action useFile)
    {
        try
        {
            useFile();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Debug.LogError($"The logins in {file} can't be used ({exception.Message}); the file stays as it is.");
            return false;
        }
    }
}
