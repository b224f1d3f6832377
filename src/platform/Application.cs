namespace Platform;

/// <summary>The running program as a whole: when it has focus and when it ends.</summary>
public static class Application
{
    public static event Action<bool>? FocusChanged;
    public static event Action? Quitting;

    public static bool IsQuitting { get; private set; }

    public static bool HasFocus { get; private set; } = true;

    /// <summary>The window closes after this frame.</summary>
    public static void Quit() => IsQuitting = true;

    public static void SetFocus(bool hasFocus)
    {
        if (HasFocus == hasFocus)
            return;
        HasFocus = hasFocus;
        Guard.Run(null, () => FocusChanged?.Invoke(hasFocus));
    }

    internal static void Reset() => (IsQuitting, HasFocus) = (false, true);

    public static void End()
    {
        Guard.Run(null, () => Quitting?.Invoke());
        Settings.Save();
    }
}
