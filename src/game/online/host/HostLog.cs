using System.Text;

namespace Zavo;

/// <summary>Where a host of a fleet tells what it does. Each port has files of its own: hosts can run side by side.</summary>
public static class HostLog
{
    [ME.OutlivesMatch] private static TextWriter? writer;

    /// <summary>Where whoever has started the host looks. None if all is told there.</summary>
    [field: ME.OutlivesMatch] public static TextWriter? Terminal { get; private set; }

    public static string FolderFor(int port) => Path.Combine(Application.DataFolder, "ServerLogs", $"{port}");

    /// <summary>From here on the console's lines go there.</summary>
    public static (string Log, string Errors) SetServerLog(int port)
    {
        Terminal = Console.Error;
        string folder = FolderFor(port);
        string log = Path.Combine(folder, "gameSessionLogs.txt"), errors = Path.Combine(folder, "gameSessionLogs_Error.txt");
        Redirect(log, "---Setup log file ");
        File.WriteAllText(errors, "");
        return (log, errors);
    }

    /// <summary>For what is told before a port is known.</summary>
    public static void SetTemporaryServerLog() => Redirect(
        Path.Combine(Application.DataFolder, "ServerLogs", "ServerLog_temporary.txt"), "---Setup temporary log file ");

    private static void Redirect(string log, string greeting)
    {
        // Windows renames no file that is still open.
        writer?.Dispose();
        Directory.CreateDirectory(Path.GetDirectoryName(log)!);
        // The next host may follow at once, and what went wrong in the last match is still to be read.
        if (File.Exists(log))
            File.Move(log, Path.ChangeExtension(log, ".last.txt"), overwrite: true);
        writer = TextWriter.Synchronized(
            new MessageWriter(new StreamWriter(log, append: false, new UTF8Encoding(false)) { AutoFlush = true }));
        Console.SetOut(writer);
        Console.SetError(writer);
        FleetServer.Logger($"{greeting}{DateTime.Now}----");
    }
}
