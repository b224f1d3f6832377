/*
 * Carries a turn of one person as angle, angular velocity and acceleration.
 */
namespace VisualEngine;

public class RotationActionEvent(float startTime, ActionEventSubject? subject)
    : RunnerEvent(startTime, subject)
{
    public float Angle;
    public float AngularVelocity;
    public float AngularAcceleration;
}
