/*
 * Marks a dodge made during a dribble, whose start time it takes, so dribbleDuring must not be
 * null.
 */
namespace VisualEngine;

public class TackleDodgeActionEvent(DribbleActionEvent dribbleDuring, ActionEventSubject? subject, ActionEventBall? ball)
    : ActionEvent(dribbleDuring.StartTime, ActionEventType.TackleDodge, subject, ball)
{
    public Vector3 m_PositionToDodgeTo;
    public DribbleActionEvent m_dribbleDuring = dribbleDuring;
    public float m_tackleImpactTime;
}
