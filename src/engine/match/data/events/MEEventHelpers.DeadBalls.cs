/*
 * Raises the events around a stopped ball: the dead ball itself, wall jumps, picking up and
 * placing the ball, and restarts. Corner, goal kick and throw-in raise the player's event first,
 * then the signals of the referee and both linesmen with the same time. The dead ball alone keeps
 * state: s_lastDeadball holds the time last told, so a repeat at that time is dropped unless
 * ForgetDeadballFrom has reset it.
 */
namespace ME;

public static partial class MEEventHelpers
{
    /// <summary>One ball that goes dead is told once.</summary>
    public static void AddDeadballMEEvent(float time)
    {
        // The match must be exact: after 61.2, another 61.2 is dropped but 61.3 is told.
        if (time == s_lastDeadball)
            return;
        Raise(new DeadballMEEvent(time));
        s_lastDeadball = time;
    }

    /// <summary>A rollback takes the event back, so the same dead ball must be told anew.</summary>
    internal static void ForgetDeadballFrom(float time)
    {
        // Going back to 50 clears a last time of 50 or 60 but keeps 49.9, whose event still
        // stands.
        if (s_lastDeadball >= time)
            s_lastDeadball = -1;
    }

    public static void AddWallJumpMEEvent(Player subject, float time, List<Player> wallPlayers) =>
        Raise(new WallJumpMEEvent(time, subject, null, wallPlayers));

    public static void AddWallJumpMEEvent(Player subject, float time) => Raise(new WallJumpMEEvent(time, subject, null, null));

    public static void AddPickUpBallMEEvent(Player subject, float pickUpTime, Vector3 posForPickup) =>
        Raise(new PickUpMEEvent(pickUpTime, subject, BallAround(subject), posForPickup));

    public static void AddPlaceBallMEEvent(Player subject, float time, Vector3 placementPosition) =>
        Raise(new PlaceBallMEEvent(time, subject, BallAround(subject), placementPosition));

    public static void AddCornerSetup(
        Player subject, Person referee, Person linesman1, Person linesman2, float time, Vector3 placementPosition)
    {
        // The setup is told as an ordinary PlaceBall event; no Corner event is raised here.
        AddPlaceBallMEEvent(subject, time, placementPosition);
        AddRefSignal(time, referee, linesman1, linesman2, MERefSignal.Corner);
    }

    public static void AddGoalKickMEEvent(
        Player subject, Person referee, Person linesman1, Person linesman2, float time, Vector3 targetPosition)
    {
        Raise(new GoalKickMEEvent(time, subject, BallAround(subject), targetPosition));
        AddRefSignal(time, referee, linesman1, linesman2, MERefSignal.GoalKick);
    }

    public static void AddThrowinMEEvent(
        Player subject, Person referee, Person linesman1, Person linesman2, float time, Player? targetPlayer,
        List<Player>? feintPlayers, Vector3 alternateTarget)
    {
        // The alternate target counts only without a target player; with one, the event gets a
        // zero vector instead. The feint list is copied, so later changes to the caller's list
        // don't reach the event.
        Raise(new ThrowinMEEvent(time, subject, BallAround(subject), targetPlayer,
            targetPlayer == null ? alternateTarget : Vector3.Zero)
        {
            Feints = feintPlayers == null ? null : [.. feintPlayers],
            Duration = s_ThrowinEventDuration,
        });
        AddRefSignal(time, referee, linesman1, linesman2, MERefSignal.ThrowIn);
    }
}
