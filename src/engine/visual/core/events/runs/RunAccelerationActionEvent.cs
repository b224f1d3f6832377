/*
 * Carries a runner's position, velocity and acceleration at a change of pace; SubSections may stay
 * null.
 */
namespace VisualEngine;

public class RunAccelerationActionEvent(float startTime, ActionEventSubject? subject)
    : RunnerEvent(startTime, subject)
{
    public Vector3 PositionAtApplication;
    public Vector3 VelocityAfterApplication;
    public Vector3 AccelerationAfterApplication;
    public List<RunEntry>? SubSections;
}
