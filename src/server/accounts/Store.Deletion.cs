namespace Server;

public sealed partial class Store
{
    public IReadOnlyList<string> UsersToDelete(long now) =>
        Text("SELECT group_concat(uid) FROM accounts WHERE json_valid(ledger) AND ledger ->> 'DeleteAt' <= $0", now)?.Split(',')
        ?? [];

    /// <summary>Leaves nothing of the player, also not in the file's free pages. The journal still has to be emptied.</summary>
    public void Delete(string uid)
    {
        Run("""
            DELETE FROM accounts WHERE uid = $0;
            DELETE FROM scores WHERE uid = $0;
            DELETE FROM replies WHERE uid = $0;
            DELETE FROM data_packs WHERE uid = $0;
            DELETE FROM reports WHERE uid = $0 OR offender = $0;
            UPDATE secrets SET value = '' WHERE name = 'own guest' AND value = $0
            """, uid);
    }

    /// <summary>Else what was deleted could be read there until as much again has been written.</summary>
    public void EmptyJournal()
    {
        lock (gate)
            Run("PRAGMA wal_checkpoint(TRUNCATE)");
    }
}
