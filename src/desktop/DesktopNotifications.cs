using System.ComponentModel;
using System.Diagnostics;

namespace Desktop;

/// <summary>The desktop's own notifications, through the program that it has for them.</summary>
internal static class DesktopNotifications
{
    private const string AppleScript =
        "on run argv\ndisplay notification (item 2 of argv) with title (item 1 of argv)\nend run";

    public static void Show(string title, string text)
    {
        // Players' names come from data packs, so they travel as arguments and never as part of a command.
        ProcessStartInfo? command =
            OperatingSystem.IsLinux() ? new("notify-send", ["--app-name=Brisvale", "--", title, text])
            : OperatingSystem.IsMacOS() ? new("osascript", ["-e", AppleScript, "--", title, text])
            : null;
        if (command == null)
            return;
        try
        {
            Process.Start(command)?.Dispose();
        }
        catch (Win32Exception)
        {
            // This desktop has none; the window shows the reminder when the user is back.
        }
    }
}
