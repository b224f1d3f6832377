/*
 * Plain data on the ball, kept in an event's Ball field.
 */
namespace VisualEngine;

public sealed class ActionEventBall
{
    public SceneObject? Visual;
    public Vector3 EntryPosition;
    public Vector3 ExitPosition;
    public Vector3 EntryVelocity;
}
