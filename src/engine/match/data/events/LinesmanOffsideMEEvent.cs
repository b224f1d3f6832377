/*
 * Records a linesman's offside call with the common fields alone, so reading it back needs no
 * further keys.
 */
namespace ME;

public sealed class LinesmanOffsideMEEvent : MEEvent
{
    public LinesmanOffsideMEEvent(float startTime, Person subject)
        : base(startTime, MEEventType.LinesmanOffside, subject, null) => Record();

    public LinesmanOffsideMEEvent(ParsedMatchEventData data) : base(data) { }
}
