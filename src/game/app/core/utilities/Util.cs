namespace Zavo;

public static class Util
{
    /// <summary>A whole number, grouped as the user's country does it.</summary>
    public static string NumberFormatter(float number) => Writing.Whole(number);

    /// <summary>In the background, or the next page would wait for it.</summary>
    public static void ForceGarbageCollection() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
}
