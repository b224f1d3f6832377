/*
 * Has an official watch play until stopLook, which the parsed constructor leaves at its initial
 * -1.
 */
namespace ME;

public sealed class RefObserveGameMEEvent : MEEvent
{
    public float stopLook = -1;

    public RefObserveGameMEEvent(float startTime, Person subject, MEBallData? ball, float endTime)
        : base(startTime, MEEventType.RefObserve, subject, ball) =>
        stopLook = endTime;

    public RefObserveGameMEEvent(ParsedMatchEventData data) : base(data) { }
}
