namespace ME;

/// <summary>The log of the match's run-downs; the line from the user's defender to the ball is drawn from it.</summary>
public class RunDownMoniter
{
    public List<RunDownData> RunDownsInMatch = [];
    public RunDownData? currentRunDown;
    public bool started;

    public void StartRunDown(cPlayer attacking, float time)
    {
        if (started)
            EndRunDown(time);
        currentRunDown = new RunDownData(attacking, time);
        started = true;
    }

    public void EndRunDown(float time)
    {
        if (currentRunDown == null)
            return;
        currentRunDown.endTime = time;
        RunDownsInMatch.Add(currentRunDown);
        started = false;
    }

    public RunDownData? GetCurrentRundown(float time) => RunDownsInMatch.FindLast(run => run.IsTimeWithinRundown(time));

    /// <summary>Forgets every run-down that was not over before <paramref name="time"/>.</summary>
    public void RollBackRundown(float time) => RunDownsInMatch.RemoveAll(run => run.startTime >= time || run.endTime >= time);

    public void Cleanup()
    {
        RunDownsInMatch.Clear();
        currentRunDown = null;
        started = false;
    }
}
