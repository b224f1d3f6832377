namespace Zavo;

/// <summary>The menus' way to the log. Plain lines can be switched off, all others are always written.</summary>
public static class Debug
{
    public static void Log(object? message, object? context = null)
    {
        if (ZavoConstants.isLoggingEnabled)
            LogInfo(message, context);
    }

    public static void LogInfo(object? message, object? context = null) => Platform.Log.Info($"{message}", context);

    public static void LogWarning(object? message, object? context = null) => Platform.Log.Warning($"{message}", context);

    public static void LogError(object? message, object? context = null) => Platform.Log.Error($"{message}", context);

    public static void LogException(Exception exception, object? context = null) => Platform.Log.Exception(exception, context);
}
