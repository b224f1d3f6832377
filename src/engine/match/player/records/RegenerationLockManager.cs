/*
 * Keeps at most one lock per person; it holds until UpdateTimes is called with a time at or past
 * its unlock time.
 */
namespace ME;

public class RegenerationLockManager
{
    public Dictionary<cPerson, RegenerationLock> locks = [];

    /// <summary>A person who is locked already keeps the time he has.</summary>
    public void AddRegenerationLock(cPerson player, float time) => locks.TryAdd(player, new RegenerationLock(player, time));

    public bool IsPlayerRegenerationLocked(cPerson player) => locks.ContainsKey(player);

    public void UpdateTimes(float newTime)
    {
        // ToList collects the expired locks first, so the loop does not enumerate the dictionary
        // that it removes from.
        foreach (RegenerationLock held in locks.Values.Where(held => held.timeToUnlock <= newTime).ToList())
            locks.Remove(held.playerLocking);
    }
}
