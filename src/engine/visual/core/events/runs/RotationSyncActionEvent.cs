/*
 * Carries the engine's rotation for one person; Rot is null until set.
 */
using ME;

namespace VisualEngine;

public class RotationSyncActionEvent(float startTime, ActionEventSubject? subject)
    : RunnerEvent(startTime, subject)
{
    public cRot? Rot;
}
