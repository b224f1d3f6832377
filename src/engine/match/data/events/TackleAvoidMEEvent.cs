/*
 * Marks a player avoiding a tackle; Aggressiveness isn't recorded and starts at 0.5 in both
 * constructors.
 */
namespace ME;

public sealed class TackleAvoidMEEvent : MEEvent
{
    public float Aggressiveness { get; set; } = 0.5f;

    public TackleAvoidMEEvent(float startTime, Player subject, MEBallData? ball)
        : base(startTime, MEEventType.TackleAvoid, subject, ball) =>
        Record();

    public TackleAvoidMEEvent(ParsedMatchEventData data) : base(data) { }
}
