using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Windows opens a console for a program that was started by a click. Closing it would end the game.</summary>
internal static class OwnConsole
{
    private const int Input = -10, Output = -11, Errors = -12;

    /// <summary>Before the first message. The console of whoever typed the command stays.</summary>
    public static void Leave()
    {
        if (!OperatingSystem.IsWindows() || GetConsoleProcessList(new uint[2], 2) != 1)
            return;
        FreeConsole();
        // Their numbers may soon belong to other files.
        foreach (int stream in (int[])[Input, Output, Errors])
            SetStdHandle(stream, 0);
    }

    [DllImport("kernel32.dll")]
    private static extern uint GetConsoleProcessList([Out] uint[] processes, uint room);

    [DllImport("kernel32.dll")]
    private static extern int FreeConsole();

    [DllImport("kernel32.dll")]
    private static extern int SetStdHandle(int stream, nint handle);
}
