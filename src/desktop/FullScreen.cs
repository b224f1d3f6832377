using Platform;
using Raylib_cs;

namespace Desktop;

/// <summary>Fills the screen and comes back from it. What was chosen last holds at the next start.</summary>
internal static class FullScreen
{
    private const string Setting = "FullScreen";

    public static void Restore()
    {
        if (Settings.GetInt(Setting) == 1)
            Toggle();
    }

    public static void Switch()
    {
        Toggle();
        Settings.Set(Setting, Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode) ? 1 : 0);
    }

    private static void Toggle()
    {
        Raylib.ToggleBorderlessWindowed();
        // Else it would cover every other window, also one that has the focus.
        Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
    }
}
