namespace Zavo;

/// <summary>
/// Where events go: a file on this machine, one JSON object a line. Nothing is written without a file, or once the user
/// has withdrawn his consent.
/// </summary>
public static class AnalyticsLog
{
    private const long LargestFile = 4 * 1024 * 1024;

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
            writer = new StreamWriter(path, append: true) { AutoFlush = true };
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
    }

    public static void SetUser(string userId) => SetUserProperty("user", userId);

    public static void SetUserProperty(string name, string value) => WriteLine(new JObject { ["property"] = name, ["value"] = value });

    public static void Write(string eventName, IEnumerable<(string Name, object Value)> parameters)
    {
        var line = new JObject { ["event"] = eventName };
        foreach ((string name, object value) in parameters)
            line[name] = new JValue(value);
        WriteLine(line);
    }

    private static void WriteLine(JObject line)
    {
        if (writer == null || HasWithdrawnConsent())
            return;
        line.AddFirst(new JProperty("time", DateTime.UtcNow));
        lock (writer)
            writer.WriteLine(line.ToString(Formatting.None));
    }

    private static bool HasWithdrawnConsent() => CustomerDataController.Instance is { CustomerDataHolder.GDPRejectedDate: > 0 };
}
