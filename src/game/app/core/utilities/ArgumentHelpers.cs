namespace Zavo;

/// <summary>Flags of the form "--name" and "--name=value", of this process unless others are given.</summary>
public static class ArgumentHelpers
{
    public static bool HasArgFlag(string name, string[]? arguments = null) =>
        (arguments ?? Environment.GetCommandLineArgs()).Contains("--" + name);

    public static string? GetArgFlagValue(string name, string[]? arguments = null) =>
        Array.Find(arguments ?? Environment.GetCommandLineArgs(),
            word => word.Contains("--" + name) && word.Contains('='))?.Split('=', 2)[1];
}
