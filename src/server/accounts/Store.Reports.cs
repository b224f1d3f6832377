namespace Server;

// What players say about the words of others.
public sealed partial class Store
{
    /// <summary>An older game leaves the table alone, so it needs no new version of the file.</summary>
    private void MakeReports() =>
        Run("CREATE TABLE IF NOT EXISTS reports (uid TEXT, offender TEXT, kind TEXT, message TEXT, at INTEGER)");

    public int CountReports(string uid, long since) =>
        int.Parse(Text("SELECT CAST(count(*) AS TEXT) FROM reports WHERE uid = $0 AND at >= $1", uid, since)!);

    public void AddReport(string uid, string offender, string kind, string message, long now) =>
        Run("INSERT INTO reports VALUES ($0, $1, $2, $3, $4)", uid, offender, kind, message, now);
}
