namespace ME;

/// <summary>Keeps a rollback from touching a person's timelines until a time has passed.</summary>
public struct RegenerationLock(cPerson playerLocking, float timeToUnlock)
{
    public cPerson playerLocking = playerLocking;
    public float timeToUnlock = timeToUnlock;

    public void UpdateTime(float time) => timeToUnlock = time;

    public readonly float Time() => timeToUnlock;
}
