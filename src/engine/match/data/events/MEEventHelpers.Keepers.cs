/*
 * Raises the goalkeeper's actions on the ball: deflecting, smothering, taking and kicking. Their
 * ball data comes from BallAround, which looks half a second either side of the simulation time,
 * not of the time passed in for the event.
 */
namespace ME;

public static partial class MEEventHelpers
{
    public static void AddKeeperDeflectMEEvent(Player subject, float time, bool goalKeeper, bool success) =>
        Raise(new KeeperDeflectBallMEEvent(time, subject, BallAround(subject), success));

    public static void AddKeeperSmotherMEEvent(Player subject, float time) =>
        Raise(new KeeperSmotherBallMEEvent(time, subject, BallAround(subject)));

    public static void AddKeeperGetBallMEEvent(Player subject, float time, float kickTime) =>
        Raise(new KeeperTakeBallMEEvent(time, subject, BallAround(subject), kickTime));

    public static void AddKeeperKickMEEvent(Player subject, float time, Vector3 targetPosition) =>
        Raise(new KeeperKickBallMEEvent(time, subject, BallAround(subject), targetPosition));
}
