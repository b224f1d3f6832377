using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>A display that nobody sees, for machines without one. It ends with the program.</summary>
public static partial class VirtualDisplay
{
    private static bool isOwn;

    internal static bool IsWayland => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("WAYLAND_DISPLAY"));

    public static void StartIfNeeded()
    {
        if (!OperatingSystem.IsLinux() || HasDisplay())
            return;
        if (IsWayland)
            throw new NoDisplayException("This desktop can show the game only with Xwayland; install it and log in anew.");
        // In a session of its own, so that Ctrl+C reaches the game only; -terminate ends it with its last window.
        var start = new ProcessStartInfo("setsid", "Xvfb -displayfd 1 -terminate -nolisten tcp -screen 0 3840x2160x24")
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        string? number;
        try
        {
            number = Process.Start(start)?.StandardOutput.ReadLine();
        }
        catch (System.ComponentModel.Win32Exception)
        {
            number = null;
        }
        if (string.IsNullOrEmpty(number))
            throw new NoDisplayException("There is no display, and no virtual one could be started; install xvfb.");
        isOwn = true;
        Name(":" + number);
    }

    /// <summary>It ended with its last window; whoever comes next must not look for it.</summary>
    public static void Forget()
    {
        if (!isOwn)
            return;
        isOwn = false;
        Name("");
    }

    private static void Name(string display)
    {
        Environment.SetEnvironmentVariable("DISPLAY", display);
        // The window library reads the C environment, which .NET doesn't write to.
        SetNativeVariable("DISPLAY", display, 1);
    }

    /// <summary>
    /// A name alone isn't enough: the display of an ended session can't be opened, and the window library would fall over it.
    /// What was opened stays open, since a display starts anew when its last guest leaves, and then turns the window away.
    /// </summary>
    private static bool HasDisplay() => OpenDisplay(0) != 0;

    [LibraryImport("libX11.so.6", EntryPoint = "XOpenDisplay")]
    private static partial nint OpenDisplay(nint name);

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetNativeVariable(string name, string value, int overwrite);
}
