using System.ComponentModel;
using System.Diagnostics;

namespace Desktop;

/// <summary>The desktop's own notifications, through the program that it has for them.</summary>
internal static class DesktopNotifications
{
    private const string LinuxProgram = "notify-send";

    private const string AppleScript =
        "on run argv\ndisplay notification (item 2 of argv) with title (item 1 of argv)\nend run";

    /// <summary>Windows shows messages only in the name of a program that it knows, as it knows the one that runs this.</summary>
    private const string WindowsScript = """
        $null = [Windows.UI.Notifications.ToastNotificationManager, Windows.UI.Notifications, ContentType = WindowsRuntime]
        $kind = [Windows.UI.Notifications.ToastTemplateType]::ToastText02
        $content = [Windows.UI.Notifications.ToastNotificationManager]::GetTemplateContent($kind)
        $lines = $content.GetElementsByTagName('text')
        $null = $lines.Item(0).AppendChild($content.CreateTextNode($env:BRISVALE_TITLE))
        $null = $lines.Item(1).AppendChild($content.CreateTextNode($env:BRISVALE_TEXT))
        $sender = '{1AC14E77-02E7-4E5D-B744-2EB1AE5198B7}\WindowsPowerShell\v1.0\powershell.exe'
        $message = [Windows.UI.Notifications.ToastNotification]::new($content)
        [Windows.UI.Notifications.ToastNotificationManager]::CreateToastNotifier($sender).Show($message)
        """;

    /// <summary>Only Linux may have no program for them.</summary>
    public static Task<bool> Ask() => Task.Run(static () => !OperatingSystem.IsLinux()
        || (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator)
            .Any(static folder => File.Exists(Path.Combine(folder, LinuxProgram))));

    public static void Show(string sender, string title, string text)
    {
        // Players' names come from data packs, so they travel beside the command and never as part of it.
        ProcessStartInfo command =
            OperatingSystem.IsLinux() ? new(LinuxProgram, [$"--app-name={sender}", "--", title, text])
            : OperatingSystem.IsMacOS() ? new("osascript", ["-e", AppleScript, "--", title, text])
            : new("powershell", ["-NoProfile", "-NonInteractive", "-Command", WindowsScript])
            {
                CreateNoWindow = true, Environment = { ["BRISVALE_TITLE"] = $"{sender}: {title}", ["BRISVALE_TEXT"] = text },
            };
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
