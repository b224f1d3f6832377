/*
 * Records a keeper's kick and its target position, tolerating parsed data without a usable target.
 */
namespace ME;

public sealed class KeeperKickBallMEEvent : KeeperMEEventBase
{
    public Vector3 targetPosition;

    public KeeperKickBallMEEvent(float startTime, Player subject, MEBallData? ball, Vector3 targetPosition)
        : base(startTime, MEEventType.KeeperKick, subject, ball)
    {
        this.targetPosition = targetPosition;
        Record().AddData("targetPos", targetPosition);
    }

    public KeeperKickBallMEEvent(ParsedMatchEventData data) : base(data)
    {
        // A missing key or a value that isn't a Vector3 fails this test; the event is then logged
        // and given the zero vector.
        if (data.data.GetValueOrDefault("targetPos") is Vector3 stored)
        {
            targetPosition = stored;
            return;
        }
        Log.Info($"Error getting target pos {data.data.Count}");
        targetPosition = default;
    }
}
