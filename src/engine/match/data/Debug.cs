/*
 * Passes log messages on to Platform.Log and developer lines to whoever listens on LineDrawn. The
 * Cat and Format variants first make one text and then go through LogInfo, LogWarning or LogError,
 * so a change to one of these reaches its whole family. Log, Assert and ClearDeveloperConsole have
 * empty bodies and can be called at no risk to the match.
 */
using System.Globalization;

namespace ME;

/// <summary>The engine's own log. Plain lines and assertions are silenced, the rest is written.</summary>
public abstract class Debug
{
    public static bool developerConsoleVisible { get; set; }

    public static bool isDebugBuild => false;

    /// <summary>
    /// The caller still evaluates the condition, so side effects in it happen, but a false one
    /// stops nothing.
    /// </summary>
    public static void Assert(bool condition) { }

    public static void Assert(bool condition, object? message) { }

    /// <summary>Stops an attached debugger; without one the match goes on.</summary>
    public static void Break()
    {
        if (System.Diagnostics.Debugger.IsAttached)
            System.Diagnostics.Debugger.Break();
    }

    public static void DebugBreak() => Break();

    public static void ClearDeveloperConsole() { }

    /// <summary>Where developer lines go; a scene that shows them listens.</summary>
    public static Action<Vector3, Vector3, Colour, float, bool>? LineDrawn;

    public static void DrawLine(Vector3 start, Vector3 end) => DrawLine(start, end, Colour.White);

    /// <summary>
    /// Without a listener the line is dropped. Duration and depthTest are only handed on, so their
    /// effect is up to the listener.
    /// </summary>
    public static void DrawLine(Vector3 start, Vector3 end, Colour color, float duration = 0, bool depthTest = true) =>
        LineDrawn?.Invoke(start, end, color, duration, depthTest);

    /// <summary>
    /// The second argument is an offset from the start, not an end point.
    /// </summary>
    public static void DrawRay(Vector3 start, Vector3 dir) => DrawLine(start, start + dir);

    public static void DrawRay(Vector3 start, Vector3 dir, Colour color, float duration = 0, bool depthTest = true) =>
        DrawLine(start, start + dir, color, duration, depthTest);

    /// <summary>
    /// The message is dropped, yet the caller still pays for building it.
    /// </summary>
    public static void Log(object? message, object? context = null) { }

    /// <summary>
    /// The interpolation turns a null message into an empty text.
    /// </summary>
    public static void LogInfo(object? message, object? context = null) => Platform.Log.Info($"{message}", context);

    /// <summary>
    /// The parts are joined without spaces, so "run" and 3 give "run3".
    /// </summary>
    public static void LogCat(params object?[] args) => LogInfo(string.Concat(args));

    public static void LogInfoCat(params object?[] args) => LogInfo(string.Concat(args));

    public static void LogFormat(string format, params object?[] args) => LogInfo(Fill(format, args));

    /// <summary>
    /// The context stands first because a params array has to be last.
    /// </summary>
    public static void LogFormat(SceneObject context, string format, params object?[] args) =>
        LogInfo(Fill(format, args), context);

    public static void LogWarning(object? message, object? context = null) => Platform.Log.Warning($"{message}", context);

    public static void LogWarningCat(params object?[] args) => LogWarning(string.Concat(args));

    public static void LogWarningFormat(string format, params object?[] args) => LogWarning(Fill(format, args));

    public static void LogWarningFormat(SceneObject context, string format, params object?[] args) =>
        LogWarning(Fill(format, args), context);

    public static void LogError(object? message, object? context = null) => Platform.Log.Error($"{message}", context);

    public static void LogErrorCat(params object?[] args) => LogError(string.Concat(args));

    public static void LogErrorFormat(string format, params object?[] args) => LogError(Fill(format, args));

    public static void LogErrorFormat(SceneObject context, string format, params object?[] args) =>
        LogError(Fill(format, args), context);

    public static void LogException(Exception exception, object? context = null) => Platform.Log.Exception(exception, context);

    /// <summary>
    /// The invariant culture writes 1.5 with a point on every machine. A format that names more
    /// arguments than are given throws a FormatException.
    /// </summary>
    private static string Fill(string format, object?[] args) => string.Format(CultureInfo.InvariantCulture, format, args);
}
