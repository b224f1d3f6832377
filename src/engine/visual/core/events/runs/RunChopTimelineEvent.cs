namespace VisualEngine;

/// <summary>A limit of minus infinity empties the run.</summary>
public class RunChopTimelineEvent(float startTime, ActionEventSubject? subject)
    : RunnerEvent(startTime, subject)
{
    public float ChopLimit;
    public bool ApplyAtStart;
}
