/*
 * Records a keeper's attempt to deflect the ball.
 */
namespace ME;

public sealed class KeeperDeflectBallMEEvent : KeeperMEEventBase
{
    /// <summary>
    /// Holds the outcome given to the live constructor; it is not recorded, and a rebuilt event
    /// leaves it false.
    /// </summary>
    public bool deflectedBall;

    public KeeperDeflectBallMEEvent(float startTime, Player subject, MEBallData? ball, bool success)
        : base(startTime, MEEventType.KeeperDeflectBall, subject, ball)
    {
        deflectedBall = success;
        Record();
    }

    public KeeperDeflectBallMEEvent(ParsedMatchEventData data) : base(data) { }
}
