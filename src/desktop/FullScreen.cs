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
            Raylib.ToggleBorderlessWindowed();
    }

    public static void Switch()
    {
        Raylib.ToggleBorderlessWindowed();
        Settings.Set(Setting, Settings.GetInt(Setting) == 1 ? 0 : 1);
    }
}
