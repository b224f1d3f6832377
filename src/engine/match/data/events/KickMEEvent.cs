/*
 * Gives kick events such as PassMEEvent a settable link to a ReceiveMEEvent, which starts as null.
 */
namespace ME;

public abstract class KickMEEvent : MEEvent
{
    public ReceiveMEEvent? ReceiveEvent { get; set; }

    protected KickMEEvent(float startTime, MEEventType type, Person subject, MEBallData? ball)
        : base(startTime, type, subject, ball) { }

    protected KickMEEvent(ParsedMatchEventData data) : base(data) { }
}
