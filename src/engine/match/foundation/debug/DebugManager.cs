/*
 * Keeps one tracker for runs and one for turns, and passes each call on to the matching one. Track
 * calls register an object under a name, update calls hand its record to a successor, and
 * ShowMemoryBlobs logs what has gathered so far. The trackers are static, so their records add up
 * across calls.
 */
namespace ME;

/// <summary>Shows how the timelines of runs and turns are used again. Calls of it are put where they are wanted.</summary>
[OutlivesMatch]
public static class DebugManager
{
    /// <summary>
    /// Plain counters that ShowMemoryBlobs logs; nothing in this class raises them.
    /// </summary>
    public static int cPersonTotalNewRun, cRunCount, cRotCount;

    public static readonly MemoryBlobTracker<cNewRun> NewRunTracker = new(static () => new cNewRun(default));
    public static readonly MemoryBlobTracker<cRot> RotTracker = new(static () => new cRot());

    public static void TrackNewRunBlob(cNewRun run, string name) => NewRunTracker.TrackBlob(run, name);

    /// <summary>
    /// The number picks one of the tracker's three ready-made objects, so it must be 0 to 2.
    /// </summary>
    public static void TrackNewRunBlob(int which, string name) => NewRunTracker.TrackBlob(which, name);

    public static void TrackRotBlob(cRot rot, string name) => RotTracker.TrackBlob(rot, name);

    public static void TrackRotBlob(int which, string name) => RotTracker.TrackBlob(which, name);

    public static void UpdateToNewRunBlob(cNewRun oldRun, cNewRun newRun) => NewRunTracker.UpdateBlob(oldRun, newRun);

    public static void UpdateToRotBlob(cRot oldRot, cRot newRot) => RotTracker.UpdateBlob(oldRot, newRot);

    public static string GetCallerMethodName(string callerName) => callerName;

    public static void ShowMemoryBlobs()
    {
        // Section counts are read from the live object at logging time, not from when it was
        // tracked.
        foreach ((cNewRun run, MemoryBlob blob) in NewRunTracker.Blobs)
        {
            Log.Info($"|| {blob.Name} - {run.sectionCount} (count) - {blob.Total} (Total) - {blob.Reallocated} (Reallocated)");
        }
        Log.Info($"|| cPerson.TotalNewRun = {cPersonTotalNewRun}");
        Log.Info($"|| cPerson.cRunCount = {cRunCount}");
        Log.Info($"|| cPerson.cRotCount = {cRotCount}");
        foreach ((cRot rot, MemoryBlob blob) in RotTracker.Blobs)
        {
            Log.Info($"|| {blob.Name} - {rot.numSections} (count) - {rot.sections.Capacity} (capacity) - {blob.Total} (Total)"
                + $" - {blob.Reallocated} (Reallocated)");
        }
    }
}
