/*
 * Reads memory figures in an endless routine and keeps the latest as text. The routine starts with
 * the first call of GetStatsText or StartProfilers, so a profiler that nobody asks costs no
 * readings.
 */
namespace Zavo;

/// <summary>Four figures of the program's memory as one text. There is one profiler, and it outlives its scene.</summary>
public sealed class MemoryProfiler : Component
{
    private const double SecondsBetweenReadings = 1;

    private static MemoryProfiler? instance;

    private bool profilersStarted;
    private string _statsText = "";

    public static MemoryProfiler? Instance => instance.Exists() ? instance : null;

    /// <summary>
    /// Returns the last reading, not a new one; the text is empty until Read has made its first
    /// pass.
    /// </summary>
    public string GetStatsText()
    {
        StartProfilers();
        return _statsText;
    }

    public void StartProfilers()
    {
        if (profilersStarted)
            return;
        profilersStarted = true;
        StartRoutine(Read());
    }

    protected override void OnCreated()
    {
        // A second profiler destroys itself before it can replace the first.
        if (Instance != null)
        {
            Object.Destroy();
            return;
        }
        instance = this;
        Object.SetParent(Scenes.Persistent.Root);
    }

    private IEnumerable<Wait> Read()
    {
        while (true)
        {
            // Each pass walks all scenes. A picture or mesh in shared use counts once, as All
            // lists by reference.
            List<object> loaded = LoadedObjects.All();
            // The GC figure is the one recorded at the last collection, so it can stay the same
            // over several readings.
            _statsText = $"Total Reserved Memory: {LoadedObjects.TotalBytes.ToPrettySize()}\n"
                + $"GC Reserved Memory: {GC.GetGCMemoryInfo().TotalCommittedBytes.ToPrettySize()}\n"
                + $"Texture Memory: {loaded.OfType<Picture>().Sum(LoadedObjects.GetSize).ToPrettySize()}\n"
                + $"Mesh Memory: {loaded.OfType<Mesh>().Sum(LoadedObjects.GetSize).ToPrettySize()}";
            yield return Wait.RealSeconds(SecondsBetweenReadings);
        }
    }
}
