/*
 * Marks a substitution; the subject is the one leaving, and JoiningSubject is set later.
 */
namespace VisualEngine;

public class SubActionEvent : ActionEvent
{
    /// <summary>Of the substitution that was built last.</summary>
    public static float PlayerLeavePitchTime = -1;

    public float AngleForPlayerOn;
    public ActionEventSubject? JoiningSubject;
    public ActionEventSubject? LeavingSubject;

    public SubActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball, float leaveTime)
        : base(startTime, ActionEventType.Sub, subject, ball)
    {
        LeavingSubject = subject;
        // The time is static, so building another substitution overwrites it for whoever still
        // reads GetTimePlayerLeavesPitch.
        PlayerLeavePitchTime = leaveTime;
    }

    public static float GetTimePlayerLeavesPitch() => PlayerLeavePitchTime;
}
