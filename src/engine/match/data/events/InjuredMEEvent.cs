/*
 * Records a player as injured, relying on the base event for all its data.
 */
namespace ME;

public sealed class InjuredMEEvent : MEEvent
{
    public InjuredMEEvent(float startTime, Player subject, MEBallData? ball)
        : base(startTime, MEEventType.Injured, subject, ball) =>
        Record();

    public InjuredMEEvent(ParsedMatchEventData data) : base(data) { }
}
