namespace Zavo;

public static class Util
{
    /// <summary>A whole number, grouped as the user's country does it.</summary>
    public static string NumberFormatter(float number) => number.ToString("n0");

    public static void ForceGarbageCollection()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
    }
}
