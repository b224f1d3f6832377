/*
 * Marks a pass to a person, where PassSpaceActionEvent aims at a point; PassTime begins as the
 * start time.
 */
namespace VisualEngine;

public class PassActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball)
    : KickActionEvent(startTime, ActionEventType.Pass, subject, ball)
{
    public float PassPower = 0.5f;
    public float PassAccuracy = 0.5f;
    public float PassTime = startTime;
    public ActionEventSubject? PassTarget;
    public bool IsSetPiece;
}
