/*
 * Listens to the log while enabled and keeps its lines in a ring, from which CreateOutputLog
 * writes the file. LogCallback stores each line and hands errors to HandleError, which drops
 * ignored, repeated and surplus ones. What remains is written at once, or marked in
 * LaunchErrorModalOnLoad until ShowErrorModalOnLoadIfRequired is called.
 */
using System.Text;

namespace Zavo;

/// <summary>
/// Keeps the last lines of the log, and writes them to a file when something new goes wrong. It listens to the log, so it
/// never writes there itself.
/// </summary>
public sealed class RuntimeErrorHandler : DontDestroySingleton<RuntimeErrorHandler>
{
    private const int LinesKept = 100, MostErrors = 5;

    /// <summary>
    /// A ring: when it is full, a new line overwrites the oldest. Places not yet used hold a null
    /// condition.
    /// </summary>
    private readonly (LogLevel Type, string Condition)[] outputLog = new (LogLevel, string)[LinesKept];
    /// <summary>
    /// Held by LogCallback while it changes the ring and the error state, so that two threads can't
    /// take the same place.
    /// </summary>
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

    /// <summary>The server names them; they are worth a word to the developers.</summary>
    private readonly List<string> errorsForSubmitBugModal = [];

    private readonly List<string> errorsForSilentSubmissionOnly = ["SaveInfoTbl.GetLastSaveServerTimeTicks"];

    /// <summary>Their log is written at the next start of the menus, when there is time for it.</summary>
    private readonly List<string> errorsForSubmitBugModalOnLoad = ["Save Game Failed", "Load Game Failed"];

    /// <summary>The next line to write, and so also the oldest.</summary>
    private int outputLogIndex;

    private string errorCondition = "", errorStackTrace = "", lastErrorCondition = "";
    /// <summary>
    /// Counts the errors acted on, up to MostErrors. Ignored ones and immediate repeats don't use
    /// it up.
    /// </summary>
    private int numAutomatedErrorsThisSession;
    private bool hasSetupErrorConfigFromServer;

    public static string OutputLogFilePath => Path.Combine(Application.DataFolder, "outputlog.txt");

    public bool LaunchErrorModalOnLoad { get; set; }

    protected override void OnEnabled() => Log.Written += LogCallback;

    protected override void OnDisabled() => Log.Written -= LogCallback;

    /// <summary>
    /// Writes the lines kept at the moment of this call, so a failure followed by 100 newer lines
    /// is no longer among them.
    /// </summary>
    public void ShowErrorModalOnLoadIfRequired()
    {
        if (!LaunchErrorModalOnLoad)
            return;
        ShowSubmitBugModal();
        LaunchErrorModalOnLoad = false;
    }

    public void ShowSubmitBugModal() => CreateOutputLog();

    public void SendErrorMessageSilently() => CreateOutputLog();

    /// <summary>Whether the last error may be shown to the user.</summary>
    public bool IsErrorForSubmitBugModal() => !IsListed(errorsForSilentSubmissionOnly, errorCondition, errorStackTrace);

    public static bool IsError(LogLevel type) => type is LogLevel.Error or LogLevel.Exception or LogLevel.Assert;

    /// <summary>Lines come from every thread.</summary>
    public void LogCallback(string condition, string stackTrace, LogLevel type)
    {
        // Warnings are not kept either, so they neither show up in the file nor push other lines
        // out.
        if (type == LogLevel.Warning)
            return;
        lock (door)
        {
            // Stored before the error is handled, so that the file ends with the very line that
            // caused it.
            outputLog[outputLogIndex] = (type, condition);
            // After place 99 comes place 0.
            outputLogIndex = (outputLogIndex + 1) % LinesKept;
            if (!IsError(type))
                return;
            HandleError(condition, stackTrace);
            // Set only after handling; earlier, every error would look like a repeat of itself.
            // Only direct repeats are dropped: of A, A, B, A the second alone is. Errors that were
            // ignored are remembered too.
            lastErrorCondition = condition;
        }
    }

    private void HandleError(string condition, string stackTrace)
    {
        (errorCondition, errorStackTrace) = (condition, stackTrace);
        // Comes before the check of the ignore list, so that the server's entries already hold for
        // this error.
        AddServersLists();
        if (numAutomatedErrorsThisSession >= MostErrors || condition == lastErrorCondition
            || IsListed(errorsToIgnore, condition, stackTrace))
            return;
        // Relies on the two fields set at the top of this method. The silent list is asked first,
        // so it wins over the list for the next load.
        if (!IsErrorForSubmitBugModal())
            SendErrorMessageSilently();
        else if (IsListed(errorsForSubmitBugModalOnLoad, condition, stackTrace))
            LaunchErrorModalOnLoad = true;
        else
            ShowSubmitBugModal();
        numAutomatedErrorsThisSession++;
    }

    /// <summary>
    /// An entry fits when it occurs anywhere in the condition or the stack trace, in the same case.
    /// </summary>
    private static bool IsListed(List<string> errors, string condition, string stackTrace) =>
        errors.Exists($"{condition},{stackTrace}".Contains);

    private void AddServersLists()
    {
        // Without an account nothing is marked as done, so the next error tries again; once the
        // lists are in, they aren't read a second time.
        if (hasSetupErrorConfigFromServer || CustomerDataController.Instance is not { HasAccount: true } store)
            return;
        ErrorSettings server = store.CustomerDataHolder.Metadata.ErrorSettings;
        // Except leaves out what is already listed, so the built-in entries stay single.
        errorsToIgnore.AddRange(server.ErrorIgnoreList.Except(errorsToIgnore));
        errorsForSubmitBugModal.AddRange(server.ErrorsReportBugModalToggleList.Except(errorsForSubmitBugModal));
        hasSetupErrorConfigFromServer = true;
    }

    private void CreateOutputLog()
    {
        var text = new StringBuilder();
        // Starts at the oldest line and goes round once. After only three lines the index is 3:
        // places 3 to 99 are empty and skipped, then 0, 1 and 2 follow in order.
        for (int i = 0; i < LinesKept; i++)
        {
            (LogLevel type, string? condition) = outputLog[(outputLogIndex + i) % LinesKept];
            if (!string.IsNullOrEmpty(condition))
                text.Append(type == LogLevel.Info ? "Log" : type.ToString()).Append(" - ").Append(condition).Append('\n');
        }
        try
        {
            // Replaces the file, so it holds the latest report only.
            File.WriteAllText(OutputLogFilePath, text.ToString());
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Saying so would come back here.
        }
    }
}
