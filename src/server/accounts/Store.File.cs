using System.Globalization;
using Microsoft.Data.Sqlite;
using Newtonsoft.Json;
using static Server.AccountFileException;

namespace Server;

// The file itself: its tables, its version, and what can be wrong with it.
public sealed partial class Store
{
    /// <summary>
    /// Raise it with each release that keeps something new, be it only a field of the account: an older game would drop
    /// that field at its next save.
    /// </summary>
    public const int Version = 2;

    /// <summary>There was no file, or an empty one.</summary>
    public bool IsNew { get; private set; }

    private const string FileName = "brisvale.db";
    private const int SqliteBusy = 5, SqliteReadOnly = 8, SqliteInputOutput = 10, SqliteCorrupt = 11, SqliteFull = 13,
        SqliteCantOpen = 14, SqliteNotADatabase = 26;

    /// <summary>For another program to let go of the file. While the game starts, somebody looks at a loading bar.</summary>
    private const int LongestWaitSeconds = 30, LongestWaitAtStartSeconds = 5;

    /// <summary>Gives a damaged file another name, so that the next start begins with an empty one.</summary>
    public static void SetAside(string folder)
    {
        string file = Path.Combine(folder, FileName);
        string aside = string.Create(CultureInfo.InvariantCulture, $"{file}.damaged-{DateTime.UtcNow:yyyyMMdd-HHmmss}");
        foreach (string ending in (string[])["-wal", "-shm", ""])
            if (File.Exists(file + ending))
                File.Move(file + ending, aside + ending);
    }

    /// <summary>What an exception from opening or first reading says about the file; none if it has another cause.</summary>
    public static Trouble? TroubleOf(Exception fault) => fault switch
    {
        AccountFileException => null,
        SqliteException { SqliteErrorCode: SqliteCorrupt or SqliteNotADatabase } => Trouble.Damaged,
        SqliteException { SqliteErrorCode: SqliteBusy } => Trouble.InUse,
        JsonException or EndOfStreamException or FormatException => Trouble.Damaged,
        SqliteException or IOException or UnauthorizedAccessException => Trouble.Unwritable,
        _ => null,
    };

    /// <summary>After the start, when requests can wait in peace.</summary>
    public void WaitLonger() => connection.DefaultTimeout = LongestWaitSeconds;

    /// <summary>Once there is room again, everything goes on.</summary>
    public static bool IsDiskTrouble(SqliteException fault) =>
        fault.SqliteErrorCode is SqliteReadOnly or SqliteInputOutput or SqliteFull or SqliteCantOpen;

    private static SqliteConnection Connect(string folder)
    {
        Directory.CreateDirectory(folder);
        string file = Path.Combine(folder, FileName);
        // The file holds the keys that sign tokens.
        if (!OperatingSystem.IsWindows() && !File.Exists(file))
            File.Open(file, new FileStreamOptions
            {
                Mode = FileMode.OpenOrCreate,
                Access = FileAccess.Write,
                UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite,
            }).Dispose();
        return new SqliteConnection(new SqliteConnectionStringBuilder
        {
            DataSource = file, Pooling = false, DefaultTimeout = LongestWaitAtStartSeconds,
        }.ToString());
    }

    private void Open(string folder)
    {
        connection.Open();
        // The journal is only safe among programs of one computer, so no other one may open the file meanwhile.
        if (IsOnNetwork(Path.GetFullPath(folder)))
            Run("PRAGMA locking_mode = EXCLUSIVE");
        int version = int.Parse(Text("SELECT CAST(user_version AS TEXT) FROM pragma_user_version")!);
        if (version > Version)
            throw new AccountFileException(Trouble.Newer, folder);
        if (Text("PRAGMA quick_check(1)") != "ok")
            throw new AccountFileException(Trouble.Damaged, folder);
        Run("PRAGMA journal_mode = WAL");
        Run("PRAGMA synchronous = FULL");
        // Else the journal grows to several times the size of the accounts.
        Run("PRAGMA wal_autocheckpoint = 200");
        Run("PRAGMA journal_size_limit = 1000000");
        // Kept answers go every day, and they too tell of players who may want to be forgotten.
        Run("PRAGMA secure_delete = ON");
        MakeReports();
        if (version < Version)
        {
            Change(BringUpToDate);
            IsNew = Users().Count == 0;
            Run("VACUUM");
        }
        // Each sign-in asks who is to be deleted, and would read all accounts.
        Run("CREATE INDEX IF NOT EXISTS deletions ON accounts (ledger ->> 'DeleteAt') WHERE json_valid(ledger)");
    }

    private static bool IsOnNetwork(string folder) =>
        folder.StartsWith(@"\\", StringComparison.Ordinal) || new DriveInfo(folder).DriveType == DriveType.Network;

    private int BringUpToDate()
    {
        Run($"""
            CREATE TABLE IF NOT EXISTS secrets (name TEXT PRIMARY KEY, value TEXT NOT NULL);
            CREATE TABLE IF NOT EXISTS footballers (all_records BLOB NOT NULL);
            CREATE TABLE IF NOT EXISTS accounts
                (uid TEXT PRIMARY KEY, account TEXT NOT NULL, ledger TEXT NOT NULL, login TEXT NOT NULL UNIQUE);
            CREATE TABLE IF NOT EXISTS groups (id TEXT PRIMARY KEY, record TEXT NOT NULL);
            CREATE TABLE IF NOT EXISTS scores
                (uid TEXT, season INTEGER, score INTEGER, name TEXT, kit INTEGER, badge INTEGER, nameplate INTEGER,
                PRIMARY KEY (uid, season));
            CREATE TABLE IF NOT EXISTS data_packs (id INTEGER PRIMARY KEY AUTOINCREMENT, uid TEXT, name TEXT, url TEXT);
            CREATE INDEX IF NOT EXISTS ranking ON scores (season, score DESC);
            DROP TABLE IF EXISTS replies;
            CREATE TABLE replies
                (uid TEXT, request TEXT, fields TEXT NOT NULL, reply TEXT NOT NULL, at INTEGER NOT NULL,
                PRIMARY KEY (uid, request));
            CREATE INDEX age ON replies (at);
            PRAGMA user_version = {Version};
            """);
        foreach (string user in Users())
        {
            try
            {
                SaveScore(user, Read(user)!.Value.Account);
            }
            catch (JsonException)
            {
                // One unreadable account must not lock the others out.
            }
        }
        return Version;
    }
}
