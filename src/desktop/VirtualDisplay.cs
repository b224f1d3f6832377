using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>A display that nobody sees, for machines without one. It ends with the program.</summary>
public static partial class VirtualDisplay
{
    public static void StartIfNeeded()
    {
        if (!OperatingSystem.IsLinux() || HasDisplay() || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("WAYLAND_DISPLAY")))
            return;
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
            throw new InvalidOperationException("There is no display, and no virtual one could be started; install xvfb.");
        Environment.SetEnvironmentVariable("DISPLAY", ":" + number);
        // The window library reads the C environment, which .NET doesn't write to.
        SetNativeVariable("DISPLAY", ":" + number, 1);
    }

    /// <summary>A display of this machine may be named although it has ended, as the virtual one does with its last window.</summary>
    private static bool HasDisplay()
    {
        string name = Environment.GetEnvironmentVariable("DISPLAY") ?? "";
        return name != "" && (!name.StartsWith(':') || File.Exists($"/tmp/.X11-unix/X{name[1..].Split('.')[0]}"));
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetNativeVariable(string name, string value, int overwrite);
}
