/*
 * Keeps footballers and one account in an SQLite file. Every public read and write passes its work
 * to Use, which opens the file, makes missing tables, runs the work and closes the file again. The
 * properties of PlayerDataSQL set the columns for making, filling and reading the player table
 * alike, and ToRow and ToPlayer convert between such a row and the game's PlayerData. The account
 * is stored whole, as JSON text in a single row.
 */
using System.Data.Common;
using System.Reflection;
using Microsoft.Data.Sqlite;

namespace Zavo;

/// <summary>
/// Footballers and accounts in a file of their own, for work on the game without a server. A failed read gives nothing, and
/// a failed write changes nothing.
/// </summary>
public static class DatabaseInterface
{
    private const int AccountID = 3;
    private const string PlayerTable = nameof(PlayerDataSQL);

    /// <summary>
    /// A property added to PlayerDataSQL becomes a column only in a newly made table; one that
    /// exists in the file is not altered.
    /// </summary>
    private static readonly PropertyInfo[] columns = typeof(PlayerDataSQL).GetProperties();

    public static string FilePath => Path.Combine(Application.DataFolder, "ZavoDB.db");

    public static List<PlayerData> GetPlayersData(int[] ids)
    {
        List<PlayerData> players = [];
        bool isRead = Use(database =>
        {
            using SqliteCommand command = database.CreateCommand();
            // The ids travel as one JSON text, such as [4,9], so a list of any length needs a
            // single parameter. An id that is unknown is left out, a repeated one gives one
            // player, and the order of the ids is not kept.
            command.CommandText = $"SELECT * FROM {PlayerTable} WHERE PlayerID IN (SELECT value FROM json_each($ids))";
            command.Parameters.AddWithValue("$ids", JsonConvert.SerializeObject(ids));
            using SqliteDataReader rows = command.ExecuteReader();
            while (rows.Read())
                players.Add(ToPlayer(rows));
        });
        // Rows read before a failure are thrown away, so the caller gets the whole answer or an
        // empty list.
        return isRead ? players : [];
    }

    /// <summary>Takes the stored account for the one that is played.</summary>
    public static bool GetClub()
    {
        UserDataContainer? stored = null;
        bool isRead = Use(database =>
        {
            using SqliteCommand command = database.CreateCommand();
            command.CommandText = "SELECT ZavoAccount FROM Account WHERE ID = $id LIMIT 1";
            command.Parameters.AddWithValue("$id", AccountID);
            // Without a stored row the text "null" is parsed, which leaves stored null and makes
            // the method return false.
            stored = JsonConvert.DeserializeObject<UserDataContainer>((string?)command.ExecuteScalar() ?? "null");
        });
        if (!isRead || stored == null)
            return false;
        // Reached only after a good read, so a failure leaves the account in play untouched.
        CustomerDataController.Instance.CustomerDataHolder.Userdata = stored;
        return true;
    }

    /// <summary>
    /// The fixed ID makes each call replace the row of the one before. A failure shows only as a
    /// warning in the log.
    /// </summary>
    public static void InsertNewAccount() => Use(static database =>
    {
        using SqliteCommand command = database.CreateCommand();
        command.CommandText = "INSERT OR REPLACE INTO Account (ID, ZavoAccount) VALUES ($id, $account)";
        command.Parameters.AddWithValue("$id", AccountID);
        command.Parameters.AddWithValue(
            "$account", JsonConvert.SerializeObject(CustomerDataController.Instance.CustomerDataHolder.Userdata));
        command.ExecuteNonQuery();
    });

    /// <summary>All whom the game knows; one who is there already is brought up to date.</summary>
    public static void InsertAllPlayers() => Use(static database =>
    {
        using SqliteTransaction whole = database.BeginTransaction();
        using SqliteCommand command = database.CreateCommand();
        command.CommandText =
            $"""
            INSERT OR REPLACE INTO {PlayerTable} ({string.Join(", ", columns.Select(static column => column.Name))})
            VALUES ({string.Join(", ", columns.Select(static column => "$" + column.Name))})
            """;
        foreach (PlayerDataSQL row in StaticData.PlayerDataDict.Values.Select(ToRow))
        {
            // The command is used again for each row, so the last row's parameters must go before
            // the same names are added.
            command.Parameters.Clear();
            foreach (PropertyInfo column in columns)
                command.Parameters.AddWithValue("$" + column.Name, column.GetValue(row));
            command.ExecuteNonQuery();
        }
        // If a row fails before this, leaving the block rolls back the rows already written: all
        // players are stored, or none.
        whole.Commit();
    });

    /// <summary>
    /// Fields pass over by name. The three set by hand differ: the attributes become JSON text to
    /// fit one column, the rating is the adjusted one, and the league comes from LeagueDataID.
    /// </summary>
    private static PlayerDataSQL ToRow(PlayerData player)
    {
        var fields = JObject.FromObject(player);
        fields[nameof(PlayerDataSQL.PlayerAttributes)] = JsonConvert.SerializeObject(player.PlayerAttributes);
        fields[nameof(PlayerDataSQL.Rating)] = player.AdjustedRating;
        fields[nameof(PlayerDataSQL.LeagueID)] = player.LeagueDataID;
        return fields.ToObject<PlayerDataSQL>()!;
    }

    private static PlayerData ToPlayer(SqliteDataReader row)
    {
        var fields = new JObject();
        foreach (PropertyInfo column in columns)
            fields[column.Name] = JToken.FromObject(row[column.Name]);
        // Undoes what ToRow did to the attributes: the text from the column is parsed back into an
        // object before the player is made.
        fields[nameof(PlayerDataSQL.PlayerAttributes)] = JObject.Parse((string)row[nameof(PlayerDataSQL.PlayerAttributes)]);
        return fields.ToObject<PlayerData>()!;
    }

    private static bool Use(Action<SqliteConnection> work)
    {
        try
        {
            // Without pooling, closing the connection lets go of the file instead of keeping it
            // open for later use.
            using var database = new SqliteConnection($"Data Source={FilePath};Pooling=False");
            database.Open();
            MakeTables(database);
            work(database);
            return true;
        }
        catch (Exception exception) when (exception is DbException or JsonException or InvalidCastException)
        {
            // Database, JSON and cast errors end here as a warning and false; other exceptions
            // reach the caller.
            Debug.LogWarning($"The built-in database {FilePath} can't be used: {exception.Message}");
            return false;
        }
    }

    private static void MakeTables(SqliteConnection database)
    {
        // Strings become TEXT and all other types INTEGER. The primary key on PlayerID is what
        // lets INSERT OR REPLACE find the row to replace.
        IEnumerable<string> fields = columns.Select(static column =>
            $"{column.Name} {(column.PropertyType == typeof(string) ? "TEXT" : "INTEGER")}"
            + (column.Name == nameof(PlayerDataSQL.PlayerID) ? " PRIMARY KEY" : ""));
        using SqliteCommand command = database.CreateCommand();
        command.CommandText =
            $"""
            CREATE TABLE IF NOT EXISTS Account (ID INTEGER PRIMARY KEY, ZavoAccount TEXT);
            CREATE TABLE IF NOT EXISTS {PlayerTable} ({string.Join(", ", fields)})
            """;
        command.ExecuteNonQuery();
    }
}
