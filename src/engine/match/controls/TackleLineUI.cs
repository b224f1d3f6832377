namespace ME;

/// <summary>Keeps the run-downs of the match; the picture draws a line for the one that the user steers.</summary>
public class TackleLineUI
{
    public static TackleLineUI instance { get; private set; } = new();

    public readonly RunDownMoniter RunDownMoniter = new();

    /// <summary>Set by the picture while it draws the line.</summary>
    public bool IsShown;

    public static void StartMatch(SeController controller)
    {
        instance = new TackleLineUI();
        controller.OnRollback += instance.RunDownMoniter.RollBackRundown;
    }

    public cPlayer? GetTacklingPlayer() => IsShown ? RunDownMoniter.currentRunDown?.playerRunningDown : null;

    public void ChopLastRundownEntry()
    {
        List<RunDownData> runDowns = RunDownMoniter.RunDownsInMatch;
        if (runDowns.Count > 0)
            runDowns.RemoveAt(runDowns.Count - 1);
    }
}
