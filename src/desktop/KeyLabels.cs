using System.Runtime.InteropServices;
using Platform;

namespace Desktop;

/// <summary>
/// What the chosen keyboard layout prints on the keys where some layout has a letter. The window library names a key by its
/// place on an American keyboard, and a French one has an A where that has its Q.
/// </summary>
internal static class KeyLabels
{
    private const int UseCoreKeyboard = 0x100, ToVirtualKey = 1, X11Offset = 8;

    /// <summary>Each row with the scan code of its first key.</summary>
    private static readonly (string Keys, int ScanCode)[] rows =
        [("QWERTYUIOP", 0x10), ("ASDFGHJKL;'", 0x1E), ("ZXCVBNM,./", 0x2C)];

    /// <summary>Empty where the system doesn't tell. A Thai key, say, has its American letter beside its own.</summary>
    public static Dictionary<Key, string> Read()
    {
        Func<int, long> signOf;
        if (OperatingSystem.IsWindows())
            signOf = static scanCode => MapVirtualKeyW((uint)scanCode, ToVirtualKey);
        else if (OperatingSystem.IsLinux() && X11Buttons.glXGetCurrentDisplay() is var display and not 0)
        {
            // The first byte of the state is the layout in use; the user may have several.
            byte[] state = new byte[32];
            _ = XkbGetState(display, UseCoreKeyboard, state);
            signOf = scanCode => XkbKeycodeToKeysym(display, (byte)(scanCode + X11Offset), state[0], 0);
        }
        else
            return [];

        return rows.SelectMany(row => row.Keys.Select((letter, place) => (Key: (Key)letter, Sign: signOf(row.ScanCode + place))))
            .Where(static key => key.Sign is > ' ' and <= '~')
            .ToDictionary(static key => key.Key, static key => $"{char.ToUpperInvariant((char)key.Sign)}");
    }

    [DllImport("user32.dll")]
    private static extern uint MapVirtualKeyW(uint code, uint kind);

    [DllImport("libX11.so.6")]
    private static extern int XkbGetState(nint display, uint device, [Out] byte[] state);

    [DllImport("libX11.so.6")]
    private static extern nint XkbKeycodeToKeysym(nint display, byte keycode, int group, int level);
}
