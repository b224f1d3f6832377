using System.Text;

namespace Zavo;

/// <summary>
/// Keeps the last lines of the log, and writes them to a file when something new goes wrong. It listens to the log, so it
/// never writes there itself.
/// </summary>
public sealed class RuntimeErrorHandler : DontDestroySingleton<RuntimeErrorHandler>
{
    private const int LinesKept = 100, MostErrors = 5;

    private readonly (LogLevel Type, string Condition)[] outputLog = new (LogLevel, string)[LinesKept];
    private readonly Lock door = new();

    private readonly List<string> errorsToIgnore =
    [
        "Cannot load image: download failed",
        "Screen position out of view frustum",
        "Unsupported GraphicsFormat(117) for GetPixel operations.",
        "MISSING TRANS KEYS invalid-value",
        "MISSING TRANS KEYS top50",
        "MISSING TRANS KEYS wonderkids",
        "MISSING TRANS KEYS pick-manager-style",
    ];

    /// <summary>Their log is written at the next start of the menus, when there is time for it.</summary>
    private readonly List<string> errorsForSubmitBugModalOnLoad = ["Save Game Failed", "Load Game Failed"];

    /// <summary>The next line to write, and so also the oldest.</summary>
    private int outputLogIndex;

    private string lastErrorCondition = "";
    private int numAutomatedErrorsThisSession;
    private bool hasSetupErrorConfigFromServer;

    public static string OutputLogFilePath => Path.Combine(Application.DataFolder, "outputlog.txt");

    public bool LaunchErrorModalOnLoad { get; set; }

    protected override void OnEnabled() => Log.Written += LogCallback;

    protected override void OnDisabled() => Log.Written -= LogCallback;

    public void ShowErrorModalOnLoadIfRequired()
    {
        if (!LaunchErrorModalOnLoad)
            return;
        CreateOutputLog();
        LaunchErrorModalOnLoad = false;
    }

    public static bool IsError(LogLevel type) => type is LogLevel.Error or LogLevel.Exception or LogLevel.Assert;

    /// <summary>Lines come from every thread.</summary>
    public void LogCallback(string condition, string stackTrace, LogLevel type)
    {
        if (type == LogLevel.Warning)
            return;
        lock (door)
        {
            outputLog[outputLogIndex] = (type, condition);
            outputLogIndex = (outputLogIndex + 1) % LinesKept;
            if (!IsError(type))
                return;
            HandleError(condition, stackTrace);
            lastErrorCondition = condition;
        }
    }

    private void HandleError(string condition, string stackTrace)
    {
        AddServersErrorsToIgnore();
        if (numAutomatedErrorsThisSession >= MostErrors || condition == lastErrorCondition || IsListed(errorsToIgnore))
            return;
        if (IsListed(errorsForSubmitBugModalOnLoad))
            LaunchErrorModalOnLoad = true;
        else
            CreateOutputLog();
        numAutomatedErrorsThisSession++;

        bool IsListed(List<string> errors) => errors.Exists($"{condition},{stackTrace}".Contains);
    }

    private void AddServersErrorsToIgnore()
    {
        if (hasSetupErrorConfigFromServer || CustomerDataController.Instance is not { HasAccount: true } store)
            return;
        errorsToIgnore.AddRange(store.CustomerDataHolder.Metadata.ErrorSettings.ErrorIgnoreList.Except(errorsToIgnore));
        hasSetupErrorConfigFromServer = true;
    }

    private void CreateOutputLog()
    {
        var text = new StringBuilder();
        for (int i = 0; i < LinesKept; i++)
        {
            (LogLevel type, string? condition) = outputLog[(outputLogIndex + i) % LinesKept];
            if (!string.IsNullOrEmpty(condition))
                text.Append(type == LogLevel.Info ? "Log" : type.ToString()).Append(" - ").Append(condition).Append('\n');
        }
        try
        {
            File.WriteAllText(OutputLogFilePath, text.ToString());
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Saying so would come back here.
        }
    }
}
