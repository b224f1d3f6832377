/*
 * Records a free kick by its taker, with an optional wall.
 */
namespace ME;

public sealed class FreeKickMEEvent : MEEvent
{
    /// <summary>
    /// Null until a caller assigns it, after a rebuild too.
    /// </summary>
    public List<Player>? Wall { get; set; }

    public FreeKickMEEvent(float startTime, Player subject, MEBallData? ball)
        : base(startTime, MEEventType.FreeKick, subject, ball) =>
        Record();

    public FreeKickMEEvent(ParsedMatchEventData data) : base(data) { }
}
