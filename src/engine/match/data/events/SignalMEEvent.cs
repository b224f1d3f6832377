/*
 * Marks a player pointing, with no ball and no Record call here.
 */
namespace ME;

public sealed class SignalMEEvent : MEEvent
{
    public SignalMEEvent(float startTime, Player subject, Vector3 directionToPoint)
        : base(startTime, MEEventType.Point, subject, null) { }
}
