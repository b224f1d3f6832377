namespace Zavo;

/// <summary>The menus' way to the log. Plain lines can be switched off, all others are always written.</summary>
public abstract class Debug : ME.Debug
{
    public static new void Log(object? message, object? context = null)
    {
        if (ZavoConstants.isLoggingEnabled)
            LogInfo(message, context);
    }
}
