namespace Zavo;

/// <summary>Keeps the last lines of the log and writes them to a file when something goes wrong.</summary>
public sealed partial class RuntimeErrorHandler : DontDestroySingleton<RuntimeErrorHandler>
{
    public bool LaunchErrorModalOnLoad { get; set; }

    public void ShowErrorModalOnLoadIfRequired() => throw new NotImplementedException();

    public void ShowSubmitBugModal() => throw new NotImplementedException();
}
