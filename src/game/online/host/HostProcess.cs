namespace Zavo;

/// <summary>How the process of a match host ends.</summary>
public static class HostProcess
{
    public static string? Trouble { get; private set; }

    public static void Fail(string trouble)
    {
        Trouble = trouble;
        ZavoLogger.ErrorLogger(trouble);
        Application.Quit();
    }

    public static void Reset() => Trouble = null;
}
