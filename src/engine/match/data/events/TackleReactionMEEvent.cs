namespace ME;

public sealed class TackleReactionMEEvent : MEEvent
{
    public float Aggressiveness { get; set; } = 0.5f;

    public TackleReactionMEEvent(float startTime, Player subject, MEBallData? ball)
        : base(startTime, MEEventType.TackleReaction, subject, ball) =>
        Record();

    public TackleReactionMEEvent(ParsedMatchEventData data) : base(data) { }
}
