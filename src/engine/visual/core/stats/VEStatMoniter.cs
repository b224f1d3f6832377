namespace VisualEngine;

public class VEStatMoniter
{
    public readonly List<float> eventTimes = [];

    private readonly List<(float Time, Action<int> Add)> counted = [];

    public virtual void CheckForStatChange(ActionEvent e, ActionEvent? nextEvent) => Record(e);

    public virtual float[]? GetStatResults() => null;

    public bool HasAlreadyProcessedEvent(ActionEvent e) => eventTimes.Contains(e.StartTime);

    /// <summary>Events are told a moment before they are seen, so one that was counted may never happen.</summary>
    public void OnRollback(float newTime)
    {
        foreach ((float time, Action<int> add) in counted)
        {
            if (time >= newTime)
                add(-1);
        }
        counted.RemoveAll(entry => entry.Time >= newTime);
        eventTimes.RemoveAll(time => time >= newTime);
    }

    /// <param name="add">Is given 1 now, and -1 should the event be rolled back.</param>
    protected void Count(ActionEvent e, Action<int> add)
    {
        Record(e);
        counted.Add((e.StartTime, add));
        add(1);
    }

    private void Record(ActionEvent e)
    {
        if (!HasAlreadyProcessedEvent(e))
            eventTimes.Add(e.StartTime);
    }
}
