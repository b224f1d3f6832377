using Microsoft.Data.Sqlite;

namespace Server;

// The addresses of data packs that players have entered.
public sealed partial class Store
{
    public void AddDataPack(string uid, string name, string url) =>
        Run("INSERT INTO data_packs (uid, name, url) VALUES ($0, $1, $2)", uid, name, url);

    public int CountDataPacks(string uid) =>
        int.Parse(Text("SELECT CAST(count(*) AS TEXT) FROM data_packs WHERE uid = $0", uid)!);

    /// <summary>Nobody has rated them.</summary>
    public List<DataPacks.Entry> DataPackEntries()
    {
        List<DataPacks.Entry> entries = [];
        using SqliteCommand command = Command("SELECT id, name, url FROM data_packs ORDER BY id");
        using SqliteDataReader row = command.ExecuteReader();
        while (row.Read())
            entries.Add(new DataPacks.Entry(DataPacks.Entered + row.GetInt32(0), row.GetString(1), row.GetString(2), Rating: 0));
        return entries;
    }
}
