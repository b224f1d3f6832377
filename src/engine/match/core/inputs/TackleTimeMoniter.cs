/*
 * Collects tackle times through AddTackle, and AreWeInTacklePeriod checks a time against each of
 * them until one is in range. The constructor hooks OnRollback to the controller, so
 * SeController.instance must exist before a monitor is made.
 */
namespace ME;

/// <summary>Remembers when tackles happened, so that inputs close to one can be held back.</summary>
public class TackleTimeMoniter
{
    public readonly List<TackleOccured> AllTackles = new();

    public TackleTimeMoniter() => SeController.instance.OnRollback += OnRollback;

    public static void S_AddTackle(float time) => cMatch.instance.m_tackleTimeMoniter.AddTackle(time);
    public static bool CanPerformInput(float time) => SeController.instance?.match != null;

    public void AddTackle(float time) => AllTackles.Add(new TackleOccured(time));

    public bool AreWeInTacklePeriod(float time)
    {
        foreach (TackleOccured tackle in AllTackles)
            if (tackle.TimeInRange(time))
                return true;
        return false;
    }

    public void OnRollback(float time)
    {
        // Runs backwards, since RemoveAt moves the later entries down and a forward loop would
        // skip one.
        for (int i = AllTackles.Count - 1; i >= 0; i--)
            if (AllTackles[i].ShouldRemoveInRollback(time))
                AllTackles.RemoveAt(i);
    }
}
