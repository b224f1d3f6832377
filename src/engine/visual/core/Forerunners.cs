namespace VisualEngine;

// What the library needs of the manager's tuning and the log until those stand.
public sealed class VisualEngineVariables
{
    public static float AnimationBlendMultiplier = 1;
    public static VisualEngineVariables Instance { get; } = new();
    public List<Clip> IdleAnimations = [];
}

public static class Debug
{
    public static void Log(string message) { }
    public static void LogWarning(string message) => Platform.Log.Warning(message);
    public static void LogError(string message) => Platform.Log.Error(message);
}
