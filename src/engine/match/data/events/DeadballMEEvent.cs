/*
 * Records the ball going dead, an event with neither subject nor ball data.
 */
namespace ME;

public sealed class DeadballMEEvent : MEEvent
{
    public DeadballMEEvent(float startTime) : base(startTime, MEEventType.Deadball, null, null) => Record();

    public DeadballMEEvent(ParsedMatchEventData data) : base(data) { }
}
