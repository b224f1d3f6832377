using ME;

namespace VisualEngine;

/// <summary>Replaces a person's whole path by the engine's.</summary>
public class RunSyncActionEvent(float startTime, ActionEventSubject? subject, cNewRun run)
    : RunnerEvent(startTime, subject)
{
    public cNewRun run = run;
}
