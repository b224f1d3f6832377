using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>The system counts neither a running match nor a gamepad as use, and would darken the screen.</summary>
internal static class ScreenSaver
{
    private const long EveryMilliseconds = 20_000;
    private const uint DisplayRequired = 2;

    private static long due;

    /// <summary>Starts the system's idle time anew. Nothing has to be undone, also after a crash.</summary>
    public static void PutOff()
    {
        if (Environment.TickCount64 < due)
            return;
        due = Environment.TickCount64 + EveryMilliseconds;
        if (OperatingSystem.IsWindows())
            _ = SetThreadExecutionState(DisplayRequired);
        else if (OperatingSystem.IsLinux() && X11Buttons.glXGetCurrentDisplay() is not 0 and var display)
            _ = XResetScreenSaver(display);
        if (VirtualDisplay.IsWayland)
            Task.Run(HoldOff);
    }

    /// <summary>Under Wayland the desktop counts for itself, and is held off for as long as another program runs.</summary>
    private static void HoldOff()
    {
        bool isKde = Environment.GetEnvironmentVariable("XDG_CURRENT_DESKTOP")?.Contains("KDE") == true;
        (string program, string how) = isKde
            ? ("kde-inhibit", "--power --screenSaver") : ("gnome-session-inhibit", "--app-id brisvale --inhibit idle");
        try
        {
            Process.Start(program, $"{how} sleep {2 * EveryMilliseconds / 1000}")?.Dispose();
        }
        catch (Win32Exception)
        {
            // Other desktops have neither.
        }
    }

    [DllImport("libX11.so.6")]
    private static extern int XResetScreenSaver(nint display);

    [DllImport("kernel32.dll")]
    private static extern uint SetThreadExecutionState(uint needs);
}
