using System.Runtime.InteropServices;
using Platform;
using Raylib_cs;

namespace Desktop;

/// <summary>Fills the screen and comes back from it. What was chosen last holds at the next start.</summary>
internal static unsafe class FullScreen
{
    private const string Setting = "FullScreen";
    private const int LongestAnswerMilliseconds = 1000;
    private const int PropertyNotify = 28, ClientMessage = 33, TitleAtom = 39, ToDesktop = 3 << 19;

    public static void Restore()
    {
        if (Settings.GetInt(Setting) == 1)
            Toggle(canLeave: false);
    }

    public static void Switch() => Settings.Set(Setting, Toggle(canLeave: true) ? 1 : 0);

    /// <summary>Tells whether the window fills the screen from now on.</summary>
    /// <param name="canLeave">Not at the start, when the desktop may have filled the screen already.</param>
    private static bool Toggle(bool canLeave)
    {
        nint display = OperatingSystem.IsLinux() ? X11Buttons.glXGetCurrentDisplay() : 0;
        if (display != 0 && ListsFullScreen(display, XDefaultRootWindow(display), "_NET_SUPPORTED")
            && FindWindow(display) is var window and not 0)
        {
            return ToggleByDesktop(display, window, canLeave);
        }
        Raylib.ToggleBorderlessWindowed();
        // Else it would cover every other window, also one that has the focus.
        Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
        return Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode);
    }

    /// <summary>
    /// Linux's desktops lay their panels over a window that is merely as large as the screen, or don't let it shrink again.
    /// The window library would ask them too, but also changes the screen's resolution.
    /// </summary>
    private static bool ToggleByDesktop(nint display, nint window, bool canLeave)
    {
        const string state = "_NET_WM_STATE";
        bool fills = !canLeave || !ListsFullScreen(display, window, state);
        nint full = XInternAtom(display, "_NET_WM_STATE_FULLSCREEN", 0);
        nint[] message = [ClientMessage, 0, 0, 0, window, XInternAtom(display, state, 0), 32, fills ? 1 : 0, full, 0, 1, 0];
        _ = XSendEvent(display, XDefaultRootWindow(display), 0, ToDesktop, message);
        // Else a second press at once would find the window as it was.
        SpinWait.SpinUntil(() => ListsFullScreen(display, window, state) == fills, LongestAnswerMilliseconds);
        return fills;
    }

    private static bool ListsFullScreen(nint display, nint window, string list)
    {
        const int longest = 1024, atoms = 4;
        nint name = XInternAtom(display, list, 0), full = XInternAtom(display, "_NET_WM_STATE_FULLSCREEN", 0);
        _ = XGetWindowProperty(
            display, window, name, 0, longest, 0, atoms, out _, out _, out nint count, out _, out nint* listed);
        bool isListed = new Span<nint>(listed, (int)count).Contains(full);
        _ = XFree(listed);
        return isListed;
    }

    /// <summary>The window library doesn't name its window, but X11 does when it tells that the title was set.</summary>
    private static nint FindWindow(nint display)
    {
        Raylib.SetWindowTitle("Brisvale");
        _ = XSync(display, 0);
        nint window = 0;
        _ = XCheckIfEvent(display, new nint[24], &NoteTitled, &window);
        return window;
    }

    /// <summary>Takes nothing, since the window library wants to hear it all.</summary>
    [UnmanagedCallersOnly]
    private static int NoteTitled(nint display, nint* told, nint* window)
    {
        if ((int)told[0] == PropertyNotify && told[5] == TitleAtom)
            *window = told[4];
        return 0;
    }

    [DllImport("libX11.so.6")]
    private static extern nint XDefaultRootWindow(nint display);

    [DllImport("libX11.so.6")]
    private static extern nint XInternAtom(nint display, string name, int mustExist);

    [DllImport("libX11.so.6")]
    private static extern int XGetWindowProperty(
        nint display, nint window, nint name, nint from, nint longest, int deletes, nint wantedKind,
        out nint kind, out int bits, out nint count, out nint bytesLeft, out nint* values);

    [DllImport("libX11.so.6")]
    private static extern int XFree(void* values);

    [DllImport("libX11.so.6")]
    private static extern int XSync(nint display, int forgets);

    [DllImport("libX11.so.6")]
    private static extern int XCheckIfEvent(
        nint display, nint[] found, delegate* unmanaged<nint, nint*, nint*, int> isWanted, nint* window);

    [DllImport("libX11.so.6")]
    private static extern int XSendEvent(nint display, nint window, int propagates, nint kinds, nint[] message);
}
