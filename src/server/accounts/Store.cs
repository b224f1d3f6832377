using Microsoft.Data.Sqlite;
using Newtonsoft.Json;

namespace Server;

/// <summary>The one database file. What a change has committed survives the end of the process at any moment.</summary>
public sealed class Store : IDisposable
{
    /// <summary>What a record is born with gives way to what was kept.</summary>
    private static readonly JsonSerializerSettings Replacing = new() { ObjectCreationHandling = ObjectCreationHandling.Replace };

    private readonly SqliteConnection connection;
    private readonly Lock gate = new();

    public Store(string folder)
    {
        Directory.CreateDirectory(folder);
        string file = Path.Combine(folder, "brisvale.db");
        // The file holds the keys that sign tokens.
        if (!OperatingSystem.IsWindows() && !File.Exists(file))
            File.Open(file, new FileStreamOptions
            {
                Mode = FileMode.CreateNew,
                Access = FileAccess.Write,
                UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite,
            }).Dispose();
        connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        connection.Open();
        Run("PRAGMA journal_mode = WAL");
        Run("PRAGMA synchronous = FULL");
        Run("""
            CREATE TABLE IF NOT EXISTS secrets (name TEXT PRIMARY KEY, value TEXT NOT NULL);
            CREATE TABLE IF NOT EXISTS footballers (all_records BLOB NOT NULL);
            CREATE TABLE IF NOT EXISTS accounts
                (uid TEXT PRIMARY KEY, account TEXT NOT NULL, ledger TEXT NOT NULL, login TEXT NOT NULL UNIQUE);
            CREATE TABLE IF NOT EXISTS replies
                (uid TEXT, request TEXT, reply TEXT NOT NULL, at INTEGER NOT NULL, PRIMARY KEY (uid, request));
            CREATE TABLE IF NOT EXISTS groups (id TEXT PRIMARY KEY, record TEXT NOT NULL);
            """);
    }

    /// <summary>Runs the change alone and as a whole: when it throws, nothing of it has happened.</summary>
    public T Change<T>(Func<T> change)
    {
        lock (gate)
        {
            using SqliteTransaction transaction = connection.BeginTransaction(deferred: false);
            T result = change();
            transaction.Commit();
            return result;
        }
    }

    public string Secret(string name, Func<string> make) => Change(() =>
    {
        if (Text("SELECT value FROM secrets WHERE name = $0", name) is { } kept)
            return kept;
        string made = make();
        Run("INSERT INTO secrets VALUES ($0, $1)", name, made);
        return made;
    });

    public IReadOnlyList<Footballer> Footballers()
    {
        using SqliteCommand command = Command("SELECT all_records FROM footballers");
        if (command.ExecuteScalar() is not byte[] records)
            return [];
        using var reader = new BinaryReader(new MemoryStream(records));
        var footballers = new Footballer[reader.ReadInt32()];
        for (int i = 0; i < footballers.Length; i++)
            footballers[i] = Footballer.Read(reader);
        return footballers;
    }

    public void KeepFootballers(IReadOnlyList<Footballer> footballers)
    {
        var records = new MemoryStream();
        var writer = new BinaryWriter(records);
        writer.Write(footballers.Count);
        foreach (Footballer footballer in footballers)
            footballer.Write(writer);
        Run("INSERT INTO footballers VALUES ($0)", records.ToArray());
    }

    public void AddAccount(string uid, Account account, Ledger ledger, string login) =>
        Run("INSERT INTO accounts VALUES ($0, $1, $2, $3)", uid, Write(account), Write(ledger), login);

    public string? UserOfLogin(string login) => Text("SELECT uid FROM accounts WHERE login = $0", login);

    public (Account Account, Ledger Ledger)? Read(string uid)
    {
        using SqliteCommand command = Command("SELECT account, ledger FROM accounts WHERE uid = $0", uid);
        using SqliteDataReader reader = command.ExecuteReader();
        if (!reader.Read())
            return null;
        return (Parse<Account>(reader.GetString(0)), Parse<Ledger>(reader.GetString(1)));
    }

    public void Save(string uid, Account account, Ledger ledger) =>
        Run("UPDATE accounts SET account = $1, ledger = $2 WHERE uid = $0", uid, Write(account), Write(ledger));

    public IReadOnlyList<string> Users()
    {
        List<string> users = [];
        using SqliteCommand command = Command("SELECT uid FROM accounts ORDER BY rowid");
        using SqliteDataReader reader = command.ExecuteReader();
        while (reader.Read())
            users.Add(reader.GetString(0));
        return users;
    }

    public string? Reply(string uid, string request) =>
        Text("SELECT reply FROM replies WHERE uid = $0 AND request = $1", uid, request);

    public void KeepReply(string uid, string request, string reply, long now) =>
        Run("INSERT INTO replies VALUES ($0, $1, $2, $3)", uid, request, reply, now);

    public void ForgetRepliesBefore(long time) => Run("DELETE FROM replies WHERE at < $0", time);

    public Group? Group(string id) =>
        Text("SELECT record FROM groups WHERE id = $0", id) is { } record ? Parse<Group>(record) : null;

    public void Save(Group group) => Run("INSERT OR REPLACE INTO groups VALUES ($0, $1)", group.ID, Write(group));

    public void Remove(Group group) => Run("DELETE FROM groups WHERE id = $0", group.ID);

    public void Dispose() => connection.Dispose();

    private static T Parse<T>(string record) => JsonConvert.DeserializeObject<T>(record, Replacing)!;

    private static string Write(object record) => JsonConvert.SerializeObject(record);

    private string? Text(string sql, params object[] values)
    {
        using SqliteCommand command = Command(sql, values);
        return command.ExecuteScalar() as string;
    }

    private void Run(string sql, params object[] values)
    {
        using SqliteCommand command = Command(sql, values);
        command.ExecuteNonQuery();
    }

    private SqliteCommand Command(string sql, params object[] values)
    {
        SqliteCommand command = connection.CreateCommand();
        command.CommandText = sql;
        for (int i = 0; i < values.Length; i++)
            command.Parameters.AddWithValue($"${i}", values[i]);
        return command;
    }
}
