using Microsoft.Data.Sqlite;
using Newtonsoft.Json;

namespace Server;

/// <summary>The one database file. What a change has committed survives the end of the process at any moment.</summary>
public sealed partial class Store : IDisposable
{
    /// <summary>What a record is born with gives way to what was kept.</summary>
    private static readonly JsonSerializerSettings Replacing = new()
    {
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        DateParseHandling = DateParseHandling.None,
        MetadataPropertyHandling = MetadataPropertyHandling.Ignore,
    };

    /// <summary>A client sends a request again within seconds, and never after this.</summary>
    private static readonly TimeSpan RepliesKept = TimeSpan.FromDays(2);

    /// <summary>Of each player. He only repeats what he sent last, and some answers are long.</summary>
    private const int MostReplies = 50;

    private readonly SqliteConnection connection;
    private readonly Lock gate = new();

    public Store(string folder)
    {
        (Folder, connection) = (folder, Connect(folder));
        try
        {
            Open(folder);
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    public string Folder { get; }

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
        int count = reader.ReadInt32();
        if (count < 0 || count > records.Length)
            throw new FormatException($"{count} footballers can't be in {records.Length} bytes.");
        var footballers = new Footballer[count];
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

    /// <summary>A request that changed nothing writes nothing.</summary>
    public void Save(string uid, Account account, Ledger ledger)
    {
        const string Update = "UPDATE accounts SET account = $1, ledger = $2 WHERE uid = $0 AND (account, ledger) <> ($1, $2)";
        if (Run(Update, uid, Write(account), Write(ledger)) > 0)
            SaveScore(uid, account);
    }

    /// <summary>The best of a season, also of one that is over; who came first to the season wins a tie.</summary>
    public List<Leaderboard.Entry> BestScores(int season, int most)
    {
        List<Leaderboard.Entry> best = [];
        using SqliteCommand command = Command("""
            SELECT score, nameplate, name, kit, badge, uid FROM scores
            WHERE season = $0 AND score > 0 ORDER BY score DESC, rowid LIMIT $1
            """, season, most);
        using SqliteDataReader row = command.ExecuteReader();
        while (row.Read())
            best.Add(new Leaderboard.Entry(
                row.GetInt64(0), row.GetInt32(1), row.GetString(2), row.GetInt32(3), row.GetInt32(4), season, row.GetString(5)));
        return best;
    }

    /// <summary>
    /// The player who plays in this folder, as against those who only visit its server. Files from before it was noted belong
    /// to their only player.
    /// </summary>
    public string? OwnGuest
    {
        get => (Text("SELECT value FROM secrets WHERE name = 'own guest'") ?? (Users() is [string only] ? only : null))
            is { Length: > 0 } guest ? guest : null;
        // Each sign-in names him again, and on a full disk nothing can be written.
        set => Run(
            "INSERT INTO secrets VALUES ('own guest', $0) ON CONFLICT DO UPDATE SET value = $0 WHERE value <> $0", value ?? "");
    }

    /// <summary>Else the first visitor would pass for its player.</summary>
    public int GiveNewFolderToNobody() =>
        Run("INSERT OR IGNORE INTO secrets SELECT 'own guest', '' WHERE NOT EXISTS (SELECT * FROM accounts)");

    public void ReplaceLogin(string uid, string login) => Run("UPDATE accounts SET login = $1 WHERE uid = $0", uid, login);

    public IReadOnlyList<string> Users()
    {
        List<string> users = [];
        using SqliteCommand command = Command("SELECT uid FROM accounts ORDER BY rowid");
        using SqliteDataReader reader = command.ExecuteReader();
        while (reader.Read())
            users.Add(reader.GetString(0));
        return users;
    }

    /// <summary>The answer that a request got, and a hash of the fields that it had.</summary>
    public (string Fields, string Reply)? Reply(string uid, string request)
    {
        using SqliteCommand command = Command("SELECT fields, reply FROM replies WHERE uid = $0 AND request = $1", uid, request);
        using SqliteDataReader reader = command.ExecuteReader();
        return reader.Read() ? (reader.GetString(0), reader.GetString(1)) : null;
    }

    public void KeepReply(string uid, string request, string fields, string reply, long now)
    {
        Run("DELETE FROM replies WHERE at < $0 - $1 OR at > $0 + $1", now, (long)RepliesKept.TotalMilliseconds);
        Run("INSERT INTO replies VALUES ($0, $1, $2, $3, $4)", uid, request, fields, reply, now);
        Run("""
            DELETE FROM replies WHERE rowid IN
                (SELECT rowid FROM replies WHERE uid = $0 ORDER BY rowid DESC LIMIT -1 OFFSET $1)
            """, uid, MostReplies);
    }

    public Group? Group(string id) =>
        Text("SELECT record FROM groups WHERE id = $0", id) is { } record ? Parse<Group>(record) : null;

    public void Save(Group group) => Run("INSERT OR REPLACE INTO groups VALUES ($0, $1)", group.ID, Write(group));

    public void Remove(Group group) => Run("DELETE FROM groups WHERE id = $0", group.ID);

    public void Dispose() => connection.Dispose();

    private void SaveScore(string uid, Account account)
    {
        ClubRecord club = account.Club;
        Run("""
            DELETE FROM scores WHERE uid = $0 AND season > $1;
            INSERT INTO scores VALUES ($0, $1, $2, $3, $4, $5, $6)
                ON CONFLICT DO UPDATE SET (score, name, kit, badge, nameplate) = ($2, $3, $4, $5, $6)
            """, uid, account.SeasonNumber, account.LeaderboardScore, club.Name, club.Kit.HomeID, club.BadgeID, club.BannerID);
    }

    private static T Parse<T>(string record) => JsonConvert.DeserializeObject<T>(record, Replacing)!;

    private static string Write(object record) => JsonConvert.SerializeObject(record);

    private string? Text(string sql, params object[] values)
    {
        using SqliteCommand command = Command(sql, values);
        return command.ExecuteScalar() as string;
    }

    private int Run(string sql, params object[] values)
    {
        using SqliteCommand command = Command(sql, values);
        return command.ExecuteNonQuery();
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
