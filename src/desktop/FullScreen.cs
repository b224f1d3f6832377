using System.Numerics;
using Platform;
using Raylib_cs;

namespace Desktop;

/// <summary>Fills the screen and comes back from it. What was chosen last holds at the next start.</summary>
internal static class FullScreen
{
    private const string Setting = "FullScreen";

    private static Vector2 placeBefore, sizeBefore;

    private static bool IsOn => Raylib.IsWindowFullscreen() || Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode);

    public static void Restore()
    {
        if (Settings.GetInt(Setting) == 1)
            Toggle();
    }

    public static void Switch()
    {
        Toggle();
        Settings.Set(Setting, IsOn ? 1 : 0);
    }

    private static void Toggle()
    {
        if (OperatingSystem.IsLinux())
        {
            ToggleByDesktop();
            return;
        }
        Raylib.ToggleBorderlessWindowed();
        // Else it would cover every other window, also one that has the focus.
        Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
    }

    /// <summary>
    /// Linux's desktops lay their panels over a window that is merely as large as the screen, or don't let it shrink again.
    /// </summary>
    private static void ToggleByDesktop()
    {
        if (Raylib.IsWindowFullscreen())
        {
            Raylib.ToggleFullscreen();
            Raylib.SetWindowSize((int)sizeBefore.X, (int)sizeBefore.Y);
            Raylib.SetWindowPosition((int)placeBefore.X, (int)placeBefore.Y);
            return;
        }
        placeBefore = Raylib.GetWindowPosition();
        sizeBefore = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        int monitor = Raylib.GetCurrentMonitor();
        // The library takes the window's size for the resolution that it asks of the screen.
        Raylib.SetWindowSize(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        ScreenSaver.KeepThrough(Raylib.ToggleFullscreen);
    }
}
