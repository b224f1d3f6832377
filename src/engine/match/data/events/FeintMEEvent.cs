/*
 * Records a feint by a player; the base event holds everything, so no payload is added.
 */
namespace ME;

public sealed class FeintMEEvent : MEEvent
{
    public FeintMEEvent(float startTime, Player subject, MEBallData? ball) : base(startTime, MEEventType.Feint, subject, ball) =>
        Record();

    public FeintMEEvent(ParsedMatchEventData data) : base(data) { }
}
