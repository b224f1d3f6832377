using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>How much the program keeps of the memory that it no longer uses.</summary>
internal static partial class ProcessMemory
{
    private const int TrimThreshold = -1, TopPad = -2, MapThreshold = -3, MostPools = -8;

    /// <summary>
    /// Without a graphics card, the drawing library takes and gives back many megabytes in every frame. Keeping them with the
    /// program instead of the system nearly halves the time of a frame.
    /// </summary>
    public static void Keep()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            SetOption(TrimThreshold, 256 << 20);
            SetOption(TopPad, 16 << 20);
            // It takes them in pieces of 64 kB. Pictures are larger, and go back whole.
            SetOption(MapThreshold, 256 << 10);
            // Each thread would keep a pool of its own.
            SetOption(MostPools, 8);
        }
        catch (EntryPointNotFoundException)
        {
            // Another C library has no such option, and no such habit.
        }
    }

    /// <summary>
    /// What is kept stays in pieces between things that live on, and the next match finds few of them large enough. Without
    /// this, each match would take more than the one before.
    /// </summary>
    public static void GiveBack()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            Trim(0);
        }
        catch (EntryPointNotFoundException)
        {
            // As above.
        }
    }

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint keptBytes);

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
