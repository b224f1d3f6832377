namespace VisualEngine;

/// <summary>Counts what the viewer has seen. An event is counted when the next is shown, which tells what came of it.</summary>
public sealed class VEStatsManager
{
    public readonly Dictionary<VEStatType, VEStatMoniter> StatMoniters = new()
    {
        [VEStatType.Posession] = new VEStatMoniter_Posession(),
        [VEStatType.Passes] = new VEStatMoniter_Passes(),
        [VEStatType.Shots] = new VEStatMoniter_Shots(),
        [VEStatType.Corners] = new VEStatMoniter_Corners(),
    };

    public Action<ActionEvent, ActionEvent> OnSafeToProcessAction;

    private ActionEvent? lastActionEvent;

    public VEStatsManager() => OnSafeToProcessAction = ProcessAction;

    public float lastTime { get; private set; }

    public void OnEventShownToUser(ActionEvent e)
    {
        if (e == lastActionEvent || e.HasBeenProcessedForStats)
            return;
        if (lastActionEvent != null)
            OnSafeToProcessAction(lastActionEvent, e);
        (lastActionEvent, lastTime) = (e, e.StartTime);
    }

    public void ProcessAction(ActionEvent e, ActionEvent nextEvent)
    {
        foreach (VEStatMoniter moniter in StatMoniters.Values)
            moniter.CheckForStatChange(e, nextEvent);
        e.HasBeenProcessedForStats = true;
    }

    public float[]? GetStats(VEStatType type) => StatMoniters.GetValueOrDefault(type)?.GetStatResults();

    public VEStatMoniterShotData GetTeamGoalsData(bool home) => ((VEStatMoniter_Shots)StatMoniters[VEStatType.Shots]).Of(home);

    /// <summary>
    /// An event that waits to be counted is forgotten only if it was rolled back: the user steers all the time.
    /// </summary>
    public void OnRollback(float newTime)
    {
        foreach (VEStatMoniter moniter in StatMoniters.Values)
            moniter.OnRollback(newTime);
        lastTime = newTime;
        if (lastActionEvent?.StartTime >= newTime)
            lastActionEvent = null;
    }
}
