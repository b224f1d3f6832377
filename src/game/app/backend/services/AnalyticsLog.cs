namespace Zavo;

/// <summary>
/// Where events go: a file on this machine, one JSON object a line. Nothing is written without a file, before the account
/// has told whether its user consents, or once he has withdrawn that.
/// </summary>
public static class AnalyticsLog
{
    private const long LargestFile = 4 * 1024 * 1024;

    private static readonly List<string> waiting = [];

    private static StreamWriter? writer;

    /// <summary>The last file is kept beside the new one when it has grown too large.</summary>
    public static void Open(string path)
    {
        Close();
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            if (File.Exists(path) && new FileInfo(path).Length > LargestFile)
                File.Move(path, path + ".old", overwrite: true);
            // Without a buffer, in which a line that found no room would wait for the next one.
            var options = new FileStreamOptions { Mode = FileMode.Append, Access = FileAccess.Write, BufferSize = 0 };
            writer = new StreamWriter(path, options) { AutoFlush = true };
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"Events can't be written to {path} ({exception.Message}); they are dropped.");
        }
    }

    public static void Close()
    {
        writer?.Dispose();
        writer = null;
        waiting.Clear();
    }

    public static void SetUser(string userId) => SetUserProperty("user", userId);

    public static void SetUserProperty(string name, string value) =>
        WriteLine(new JObject { ["property"] = name, ["value"] = value });

    public static void Write(string eventName, IEnumerable<(string Name, object Value)> parameters)
    {
        var line = new JObject { ["event"] = eventName };
        foreach ((string name, object value) in parameters)
            line[name] = new JValue(value);
        WriteLine(line);
    }

    private static void WriteLine(JObject line)
    {
        if (writer == null)
            return;
        line.AddFirst(new JProperty("time", DateTime.UtcNow));
        lock (waiting)
            waiting.Add(line.ToString(Formatting.None));
        FollowConsent();
    }

    /// <summary>What was noted before the account came is written now, or dropped.</summary>
    private static void FollowConsent()
    {
        lock (waiting)
        {
            if (CustomerDataController.Instance is not { HasAccount: true } store
                || !InitGameSplashScreen.InitialiseFlag.SignInDone)
                return;
            try
            {
                if (store.CustomerDataHolder.GDPRejectedDate < 1)
                    waiting.ForEach(static line => writer?.WriteLine(line));
            }
            catch (IOException)
            {
                // The disk is full, and the match goes on without its notes.
            }
            waiting.Clear();
        }
    }
}
