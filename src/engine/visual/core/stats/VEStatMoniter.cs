namespace VisualEngine;

public class VEStatMoniter
{
    public readonly List<float> eventTimes = [];

    public virtual void CheckForStatChange(ActionEvent e, ActionEvent? nextEvent)
    {
        if (!HasAlreadyProcessedEvent(e))
            eventTimes.Add(e.StartTime);
    }

    public virtual float[]? GetStatResults() => null;

    public bool HasAlreadyProcessedEvent(ActionEvent e) => eventTimes.Contains(e.StartTime);

    /// <summary>The counts stay.</summary>
    public void OnRollback(float newTime) => eventTimes.RemoveAll(time => time > newTime);
}
