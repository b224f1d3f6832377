using System.Numerics;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// Every press and release of the left button under X11. The window library keeps only the button's last state, and so
/// loses a click that is shorter than a frame; Xlib lets one look at each event as it arrives.
/// </summary>
internal static unsafe class X11Buttons
{
    private const int ButtonPress = 4, ButtonRelease = 5, LeftButton = 1;

    private static delegate* unmanaged<nint, nint, WireEvent*, int> readPress, readRelease;
    private static Action<Vector2, bool>? tell;

    /// <summary>Tells the place in the window and whether the button went down. False where the window is not X11's.</summary>
    public static bool Listen(Action<Vector2, bool> listener)
    {
        nint display = OperatingSystem.IsLinux() ? glXGetCurrentDisplay() : 0;
        if (display == 0)
            return false;
        tell = listener;
        readPress = XESetWireToEvent(display, ButtonPress, &Read);
        readRelease = XESetWireToEvent(display, ButtonRelease, &Read);
        return true;
    }

    [UnmanagedCallersOnly]
    private static int Read(nint display, nint read, WireEvent* wire)
    {
        // The highest bit only says that another program has sent it.
        bool isDown = (wire->Kind & 0x7F) == ButtonPress;
        if (wire->Button == LeftButton)
            tell!(new Vector2(wire->X, wire->Y), isDown);
        return (isDown ? readPress : readRelease)(display, read, wire);
    }

    [DllImport("libGL.so.1")]
    internal static extern nint glXGetCurrentDisplay();

    [DllImport("libX11.so.6")]
    private static extern delegate* unmanaged<nint, nint, WireEvent*, int> XESetWireToEvent(
        nint display, int kind, delegate* unmanaged<nint, nint, WireEvent*, int> reader);

    [StructLayout(LayoutKind.Explicit)]
    private readonly struct WireEvent
    {
        [FieldOffset(0)] public readonly byte Kind;
        [FieldOffset(1)] public readonly byte Button;
        [FieldOffset(24)] public readonly short X;
        [FieldOffset(26)] public readonly short Y;
    }
}
