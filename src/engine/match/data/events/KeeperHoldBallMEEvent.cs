/*
 * Records a keeper holding the ball, with no payload beyond what the shared keeper base passes on.
 */
namespace ME;

public sealed class KeeperHoldBallMEEvent : KeeperMEEventBase
{
    public KeeperHoldBallMEEvent(float startTime, Player subject, MEBallData? ball)
        : base(startTime, MEEventType.KeeperHoldBall, subject, ball) =>
        Record();

    public KeeperHoldBallMEEvent(ParsedMatchEventData data) : base(data) { }
}
