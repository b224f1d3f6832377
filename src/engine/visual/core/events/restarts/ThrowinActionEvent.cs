/*
 * Marks a throw-in; isThrowingIntoSpace tells whether the point or PassTarget counts.
 */
namespace VisualEngine;

public class ThrowinActionEvent : ActionEvent
{
    public ActionEventSubject? PassTarget;
    public List<ActionEventSubject>? Feints;
    public Vector3 throwIntoSpaceTarget;
    public bool isThrowingIntoSpace;

    /// <param name="spaceTarget">Zero for a throw to a player.</param>
    public ThrowinActionEvent(float startTime, ActionEventSubject? subject, ActionEventBall? ball, Vector3 spaceTarget = default)
        : base(startTime, ActionEventType.ThrowIn, subject, ball)
    {
        // The squared length is held against about 1e-10, so a target within 0.00001 of zero still
        // means a throw to a player.
        isThrowingIntoSpace = spaceTarget.LengthSquared() >= 9.999999439624929e-11f;
        if (isThrowingIntoSpace)
            throwIntoSpaceTarget = spaceTarget;
    }
}
