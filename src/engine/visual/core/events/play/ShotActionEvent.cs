/*
 * Marks a shot, taking ShotPower unscaled from shotSpeed instead of starting at 0.5 as passes do.
 */
namespace VisualEngine;

public class ShotActionEvent(
    float startTime, ActionEventSubject? subject, ActionEventBall? ball, float shotSpeed, float shotEndTime = -1)
    : KickActionEvent(startTime, ActionEventType.Shot, subject, ball)
{
    public float ShotPower = shotSpeed;
    public float ShotAccuracy = 0.5f;
    public float ShotTime = startTime;
    public bool Goal;
    public Vector3 TargetPosition;
    public bool IsSetPiece;
    /// <summary>
    /// Holds -1 when the caller gave no end, so check before using it as a time.
    /// </summary>
    public float ShotEndTime = shotEndTime;
    public bool ShotIntercepted;
}
