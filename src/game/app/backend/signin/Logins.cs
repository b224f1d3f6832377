namespace Zavo;

/// <summary>
/// The keys to the clubs of this machine, by server, in a file of their own. None is ever replaced or removed: a server that
/// doesn't know one today may be another server at the same address. Without a file (tests) they live in memory only.
/// </summary>
public static class Logins
{
    private static Dictionary<string, List<string>> byServer = [];
    private static string? file;

    public static void Open(string? path) => (file, byServer) = (path, []);

    /// <summary>The one that was last let in comes first.</summary>
    public static IReadOnlyList<string> For(string server)
    {
        ReadFile();
        return [.. byServer.GetValueOrDefault(server) ?? []];
    }

    /// <summary>False when it could not be written; it then holds until the game ends.</summary>
    public static bool Keep(string server, string login)
    {
        IReadOnlyList<string> known = For(server);
        if (known is [var first, ..] && first == login)
            return true;
        byServer[server] = [login, .. known.Where(other => other != login)];
        return file == null
            || Try(static () => PrivateFile.Write(file, JsonConvert.SerializeObject(byServer, Formatting.Indented)));
    }

    /// <summary>Each time, for a second window may have added one.</summary>
    private static void ReadFile()
    {
        if (!File.Exists(file))
            return;
        Try(static () =>
        {
            try
            {
                byServer = JsonConvert.DeserializeObject<Dictionary<string, List<string>>>(File.ReadAllText(file)) ?? [];
            }
            catch (JsonException unreadable)
            {
                string aside = $"{file}.unreadable-{DateTime.UtcNow:yyyyMMdd-HHmmss}";
                File.Move(file, aside);
                Debug.LogError($"The logins can't be read ({unreadable.GetType().Name}); the file was kept as {aside}.");
            }
        });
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
            file = null;
            return false;
        }
    }
}
