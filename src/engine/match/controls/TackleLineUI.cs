namespace ME;

/// <summary>Keeps the run-downs of the match; the picture draws a line for the one that the user steers.</summary>
public class TackleLineUI
{
    public static TackleLineUI instance { get; internal set; } = new();

    [WhenShown] public readonly RunDownMoniter RunDownMoniter = new();

    public static void StartMatch(SeController controller)
    {
        instance = new TackleLineUI();
        controller.OnRollback += instance.RunDownMoniter.RollBackRundown;
    }

    /// <summary>The user's defender while he runs the player on the ball down.</summary>
    public cPlayer? GetTacklingPlayer()
    {
        cMatch match = cMatch.instance;
        if (match.currentState == null || match.currentState.teamInPlay == match.managedTeam)
            return null;
        cPlayer? runner = RunDownMoniter.GetCurrentRundown(match.time)?.attacking;
        return runner == cPlayer.qevDefensive ? runner : null;
    }

    public static Vector3 GetPositionForPlayer(cPlayer? player) => player?.GetVisualPosition() ?? Vector3.Zero;

    public void ChopLastRundownEntry()
    {
        List<RunDownData> runDowns = RunDownMoniter.RunDownsInMatch;
        if (runDowns.Count > 0)
            runDowns.RemoveAt(runDowns.Count - 1);
    }
}
