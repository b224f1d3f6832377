/*
 * Records a keeper taking the ball and when that ends, with a default end for incomplete parsed
 * data.
 */
namespace ME;

public sealed class KeeperTakeBallMEEvent : KeeperMEEventBase
{
    public float endTime;

    public KeeperTakeBallMEEvent(float startTime, Player subject, MEBallData? ball, float endTime)
        : base(startTime, MEEventType.KeeperTakeBall, subject, ball)
    {
        this.endTime = endTime;
        Record().AddData("endTime", endTime);
    }

    public KeeperTakeBallMEEvent(ParsedMatchEventData data) : base(data)
    {
        // Anything but a stored float falls through to ten after StartTime, so a start of 30 ends
        // at 40.
        if (data.data.GetValueOrDefault("endTime") is float stored)
        {
            endTime = stored;
            return;
        }
        Log.Info($"Error getting target pos {data.data.Count}");
        endTime = StartTime + 10;
    }
}
