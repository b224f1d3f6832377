using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// Without a graphics card, the drawing library takes and gives back many megabytes in every frame. Keeping them with the
/// program instead of the system nearly halves the time of a frame.
/// </summary>
internal static partial class ProcessMemory
{
    private const int TrimThreshold = -1, TopPad = -2, MapThreshold = -3;

    public static void Keep()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            SetOption(MapThreshold, 32 << 20);
            SetOption(TrimThreshold, 256 << 20);
            SetOption(TopPad, 16 << 20);
        }
        catch (EntryPointNotFoundException)
        {
            // Another C library has no such option, and no such habit.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
