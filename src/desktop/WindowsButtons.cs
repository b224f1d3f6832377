using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// What <see cref="X11Buttons"/> does, under Windows: each message to the window passes here on its way to the window library.
/// </summary>
internal static unsafe class WindowsButtons
{
    private const int WindowProcedure = -4, LeftButtonDown = 0x201, LeftButtonUp = 0x202;

    private static nint library;
    private static Action<Vector2, bool>? tell;

    /// <summary>Tells the place in the window and whether the button went down. False where the system is not Windows.</summary>
    public static bool Listen(Action<Vector2, bool> listener)
    {
        if (!OperatingSystem.IsWindows())
            return false;
        tell = listener;
        library = SetWindowLongPtrW((nint)Raylib.GetWindowHandle(), WindowProcedure, &Read);
        return true;
    }

    [UnmanagedCallersOnly]
    private static nint Read(nint window, uint message, nint keys, nint place)
    {
        // Two signed halves: a held button is also told from beyond the window's edges.
        if (message is LeftButtonDown or LeftButtonUp)
            tell!(new Vector2((short)place, (short)(place >> 16)), message == LeftButtonDown);
        return CallWindowProcW(library, window, message, keys, place);
    }

    [DllImport("user32.dll")]
    private static extern nint SetWindowLongPtrW(
        nint window, int what, delegate* unmanaged<nint, uint, nint, nint, nint> procedure);

    [DllImport("user32.dll")]
    private static extern nint CallWindowProcW(nint procedure, nint window, uint message, nint keys, nint place);
}
