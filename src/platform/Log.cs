namespace Platform;

/// <summary>The one log of the program. Listeners get every line; the console shows warnings and worse.</summary>
public static class Log
{
    public delegate void LineHandler(string text, string stackTrace, LogLevel level);

    public static event LineHandler? Written;

    public static LogLevel ConsoleLevel { get; set; } = LogLevel.Warning;

    /// <summary>A developer may silence all of it.</summary>
    public static bool IsWriting { get; set; } = true;

    public static void Info(string text, object? context = null) => Write(text, "", LogLevel.Info, context);

    public static void Warning(string text, object? context = null) => Write(text, "", LogLevel.Warning, context);

    /// <summary>Its trace has no line numbers: looking them up would cost two frames.</summary>
    public static void Error(string text, object? context = null) =>
        Write(text, new System.Diagnostics.StackTrace().ToString(), LogLevel.Error, context);

    /// <summary>With its causes, of which the innermost mostly says what went wrong.</summary>
    public static void Exception(Exception exception, object? context = null)
    {
        (string text, string stackTrace) = ($"{exception.GetType().Name}: {exception.Message}", exception.StackTrace ?? "");
        for (Exception? cause = exception.InnerException; cause != null; cause = cause.InnerException)
        {
            string name = $"{cause.GetType().Name}: {cause.Message}";
            (text, stackTrace) = ($"{text} Cause: {name}", $"{stackTrace}\n{name}\n{cause.StackTrace}");
        }
        Write(text, stackTrace, LogLevel.Exception, context);
    }

    private static void Write(string text, string stackTrace, LogLevel level, object? context)
    {
        if (!IsWriting)
            return;
        if (context != null)
            text = $"{text} ({context})";
        if (level >= ConsoleLevel)
            Console.Error.WriteLine($"{level}: {text}{(level == LogLevel.Exception ? "\n" + stackTrace : "")}");
        Written?.Invoke(text, stackTrace, level);
    }
}
