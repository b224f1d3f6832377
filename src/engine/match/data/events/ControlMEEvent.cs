/*
 * Records a player taking control of the ball; no payload is added beyond the base event.
 */
namespace ME;

public sealed class ControlMEEvent : MEEvent
{
    public ControlMEEvent(float startTime, Player subject, MEBallData? ball)
        : base(startTime, MEEventType.Control, subject, ball) =>
        Record();

    public ControlMEEvent(ParsedMatchEventData data) : base(data) { }
}
