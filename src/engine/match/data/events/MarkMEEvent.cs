/*
 * Records the marked player by id and looks the player up again on reading. Aggressiveness isn't
 * recorded, so a rebuilt event has 0.5.
 */
namespace ME;

public sealed class MarkMEEvent : MEEvent
{
    public float Aggressiveness { get; set; } = 0.5f;
    public Player? Mark { get; }

    public MarkMEEvent(float startTime, Player subject, MEBallData? ball, Player mark)
        : base(startTime, MEEventType.Mark, subject, ball)
    {
        Mark = mark;
        Record().AddData("markTarget", mark.Id.GetIDVal());
    }

    public MarkMEEvent(ParsedMatchEventData data) : base(data) => Mark = data.Player("markTarget");
}
