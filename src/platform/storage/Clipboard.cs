namespace Platform;

/// <summary>Text that is copied. The program with a window shares it with the system's.</summary>
public static class Clipboard
{
    private static string text = "";

    public static Func<string?>? Read { get; set; }
    public static Action<string>? Write { get; set; }

    public static string Text
    {
        get => Read?.Invoke() ?? text;
        set
        {
            text = value;
            Write?.Invoke(value);
        }
    }
}
