/*
 * Records a keeper smothering the ball; both constructors leave all the data to the base classes.
 */
namespace ME;

public sealed class KeeperSmotherBallMEEvent : KeeperMEEventBase
{
    public KeeperSmotherBallMEEvent(float startTime, Player subject, MEBallData? ball)
        : base(startTime, MEEventType.KeeperSmotherBall, subject, ball) =>
        Record();

    public KeeperSmotherBallMEEvent(ParsedMatchEventData data) : base(data) { }
}
