namespace Platform;

/// <summary>The running program as a whole: when it has focus and when it ends.</summary>
public static class Application
{
    public const string Version = "1.0.0";

    /// <summary>Names the program to its server.</summary>
    public const string Identifier = "game.brisvale";

    private static bool wasDrawn = true;

    /// <summary>
    /// Where the game keeps its files on this machine. Until the program has chosen, that is a folder of this run alone.
    /// </summary>
    public static string DataFolder
    {
        get => field ??= FolderOfThisRun();
        set;
    }

    public static event Action<bool>? FocusChanged;
    public static event Action? Quitting;

    /// <summary>The program with a window puts it out of the way.</summary>
    public static event Action? Minimising;

    /// <summary>
    /// Hands the name of their sender, a title and a text to the desktop's own notifications, where it has them.
    /// </summary>
    public static Action<string, string, string>? Notify { get; set; }

    /// <summary>Whether this desktop shows such notifications; it may take a moment to find out.</summary>
    public static Func<Task<bool>>? AskToNotify { get; set; }

    public static GraphicsInterface GraphicsInterface { get; set; }

    /// <summary>The most frames a second that the window draws.</summary>
    public static int TargetFrameRate { get; set; } = 60;

    /// <summary>
    /// Returns to the system what loading needed and the game doesn't. That takes as long as some frames, so a cover should
    /// hide it.
    /// </summary>
    public static Action? GiveBackMemory { get; set; }

    /// <summary>For what is watched without a hand on mouse or keys.</summary>
    public static bool KeepsScreenAwake { get; set; }

    public static bool IsQuitting { get; private set; }

    public static bool HasFocus { get; private set; } = true;

    /// <summary>
    /// Whether the last frame and the one before it were drawn. Else its time tells nothing about the machine: what stands
    /// still is drawn now and then only, and a frame after a rest doesn't wait for its turn.
    /// </summary>
    public static bool DrawsSteadily { get; private set; } = true;

    /// <summary>The window closes after this frame.</summary>
    public static void Quit() => IsQuitting = true;

    /// <summary>Leaves the screen to others; the game goes on.</summary>
    public static void Minimise() => Minimising?.Invoke();

    public static void SetFocus(bool hasFocus)
    {
        if (HasFocus == hasFocus)
            return;
        HasFocus = hasFocus;
        Guard.Run(null, static () => FocusChanged?.Invoke(HasFocus));
    }

    /// <summary>The window says it of every frame.</summary>
    public static void NoteFrame(bool isDrawn) => (DrawsSteadily, wasDrawn) = (isDrawn && wasDrawn, isDrawn);

    internal static void Reset()
    {
        (IsQuitting, HasFocus, KeepsScreenAwake) = (false, true, false);
        DrawsSteadily = wasDrawn = true;
    }

    private static string FolderOfThisRun()
    {
        DirectoryInfo folder = Directory.CreateTempSubdirectory("brisvale-");
        AppDomain.CurrentDomain.ProcessExit += (_, _) =>
        {
            try
            {
                folder.Delete(recursive: true);
            }
            catch (IOException)
            {
                // Something of it is still in use; the system clears such folders in time.
            }
        };
        return folder.FullName;
    }

    public static void End()
    {
        Guard.Run(null, () => Quitting?.Invoke());
        Settings.SaveAtLast();
    }
}
