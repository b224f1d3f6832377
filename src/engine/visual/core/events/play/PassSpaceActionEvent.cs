/*
 * Marks a pass to a point instead of a person; PassTime is copied from the start time, not tied to
 * it.
 */
namespace VisualEngine;

public class PassSpaceActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : KickActionEvent(startTime, ActionEventType.PassSpace, subject, ball)
{
    public float PassPower = 0.5f;
    public float PassAccuracy = 0.5f;
    public float PassTime = startTime;
    public Vector3 PassTarget;
    public bool IsSetPiece;
}
