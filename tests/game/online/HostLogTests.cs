using Platform;
using Zavo;

/// <summary>A host plays one match after the other, and begins its log anew for each.</summary>
public sealed class HostLogTests : Fresh
{
    [Fact]
    public void The_last_match_s_log_is_kept_and_no_longer_open()
    {
        (TextWriter console, TextWriter errors, string folder) = (Console.Out, Console.Error, Application.DataFolder);
        Application.DataFolder = Directory.CreateTempSubdirectory().FullName;
        TextWriter? current = null;
        try
        {
            for (int match = 1; match <= 3; match++)
            {
                HostLog.SetServerLog(1600);
                current = Console.Out;
                Console.WriteLine($"match {match}");
                Console.SetOut(console);
                Console.SetError(errors);
            }
            // Nobody else may have it open for this. Windows asks the same before it renames a file.
            string last = Path.Combine(HostLog.FolderFor(1600), "gameSessionLogs.last.txt");
            using var log = new StreamReader(new FileStream(last, FileMode.Open, FileAccess.Read, FileShare.None));
            Assert.Contains("match 2", log.ReadToEnd());
        }
        finally
        {
            Console.SetOut(console);
            Console.SetError(errors);
            // Windows deletes no file that is still open.
            current?.Dispose();
            Directory.Delete(Application.DataFolder, recursive: true);
            Application.DataFolder = folder;
        }
    }

    [Fact]
    public void A_full_disk_keeps_no_log_from_being_closed()
    {
        if (!OperatingSystem.IsLinux())
            return;
        var log = new MessageWriter(new StreamWriter("/dev/full") { AutoFlush = true });
        log.WriteLine("lost");
        log.Dispose();
    }

    [Fact]
    public void Whoever_still_writes_into_a_closed_log_goes_on()
    {
        var log = new MessageWriter(new StreamWriter(new MemoryStream()) { AutoFlush = true });
        log.Dispose();
        log.WriteLine("too late");
    }
}
