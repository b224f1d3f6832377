namespace Zavo;

/// <summary>Asks for a buzz in the hand. No device of the window's can give one, so only a listener hears of it.</summary>
public static class Haptics
{
    public const long SHORT_DURATION = 20, MEDIUM_DURATION = 40, LONG_DURATION = 60;

    /// <summary>Milliseconds, and the index from which they repeat or -1. No milliseconds end a buzz.</summary>
    public static event Action<long[], int>? Requested;

    public static bool Enabled => Settings.GetInt(ZavoConstants.PlayerPrefsHaptics, 1) == 1;

    public static void Vibrate(long milliseconds = MEDIUM_DURATION) => Vibrate([milliseconds], -1);

    public static void Vibrate(long[] pattern, int repeat)
    {
        if (Enabled)
            Requested?.Invoke(pattern, repeat);
    }

    public static void Cancel() => Vibrate([], -1);

    public static bool HasVibrator() => true;

    public static bool isAndroid() => true;
}
