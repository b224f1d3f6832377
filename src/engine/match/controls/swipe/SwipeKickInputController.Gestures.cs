/*
 * Turns a finished gesture into a kick, a restart or a tackle. HandleInput is the way in: with the
 * ball going to the other side it calls Defend, otherwise Attack in live play or TakeRestart when
 * play is stopped. CurrentInputData must be set by then, since it tells what the press began on. A
 * dribble may wait in cachedDribble for Update to send it, and QueuedUpdate handles
 * mostRecentSwipe once the state of the last input has ended.
 */
namespace ME;

/// <summary>What a finished gesture means at this moment of the match.</summary>
public partial class SwipeKickInputController
{
    public const float TackleDistanceLimitNear = 4, TackleDistanceLimitFar = 6, MinDistFromCam = 30, MaxDistFromCam = 80;

    /// <summary>No finger stays on a gesture, so its tackle counts as held for this long.</summary>
    private const float GestureTackleSeconds = 2.5f;

    /// <summary>A gesture that is to wait for the state of the last input.</summary>
    public SwipeEndData? mostRecentSwipe;

    private SwipeEndData? lastSwipe;
    /// <summary>
    /// Both halves are kept together because a new press replaces CurrentInputData while the
    /// dribble still waits.
    /// </summary>
    private (SwipeInputData Input, SwipeEndData End)? cachedDribble;
    private double lastDribbleStateTime = double.NegativeInfinity;

    /// <summary>
    /// The slot names the defender only while a tackle button is held, which one finger can't do beside a swipe.
    /// </summary>
    private cPlayer? PendingTackler => TackleInputs.GetPlayerPerformingTackle(Match.managedTeam) ?? cPlayer.qevDefensive;

    private bool IsDribbleDue => Clock.Time - lastDribbleStateTime > MinTimeBetweenDribbleInputs;

    public SwipeEndData? GetLastSwipe() => lastSwipe;

    public bool DoWeNeedToProcessSwipe() => mostRecentSwipe != null;

    public bool DoWeOverrideQueueSystem(SwipeEndData end) => !end.Dribble;

    public bool ShouldQueueInput() => false;

    public bool IsSwipeAShot(Vector3 start, Vector3 end) => false;

    public bool IsPassCross() => true;

    public bool IsSwipePassAllowed() => true;

    /// <summary>
    /// The product is positive when the swipe runs the way the team attacks: -3 in X with a
    /// goalDirection of -1 gives 3. Without a player the comparison with null yields false.
    /// </summary>
    public bool IsForwardKickDirection(SwipeEndData end) =>
        (end.HitPoint.X - end.StartHitPoint.X) * CurrentInputData?.Target.PlayerInControl?.team.goalDirection > 0;

    /// <summary>
    /// The waiting flag is cleared before the gesture is handled, for HandleInput may raise it
    /// again.
    /// </summary>
    public void QueuedUpdate(float matchTime)
    {
        if (mostRecentSwipe is not { } waiting || matchTime < InputStateEndTime)
            return;
        (WaitingForInputStateEndTime, InputStateEndTime) = (false, -1);
        HandleInput(waiting);
        mostRecentSwipe = null;
    }

    public void HandleInput(SwipeEndData end, bool doubleTapped)
    {
        // A tap already queued is replaced by the newer single tap and waits on; a double tap, or
        // a tap with nothing queued, acts at once.
        if (!doubleTapped && delayedInput != null)
        {
            delayedInput = end;
            return;
        }
        end.doubleTapped = doubleTapped;
        HandleInput(end);
    }

    public void HandleInput(SwipeEndData end)
    {
        SwipeInputData data = CurrentInputData!;
        (lastSwipe, data.Time) = (end, Scene.time);
        // The next team counts, not the one in play, so a ball on its way to the opponents is
        // already defended against.
        if (Shown.nextTeamVal != Match.managedTeam)
        {
            Defend(data, end);
            return;
        }
        WaitingForInputStateEndTime |= data.Target.PlayerInControl != null;
        // A gesture begun for somebody else, or while defending, must not kick the ball of the man who has it now.
        if (data.Target.PlayerInControl != null && data.Target.PlayerInControl != GetPlayerToControl())
            return;
        if (IsInLivePlay() && data.Target.PlayerInControl != null)
            Attack(data, end);
        else if (!IsInLivePlay() && (SwipedFromPlayer || data.Target.PlayerInControl == null))
            TakeRestart(data, end);
    }

    public float GetRadiusToSelectPlayer(Vector3 tapped)
    {
        // The radius grows with the camera's distance: 4 at 30 or nearer, 5 at 55, 6 at 80 or
        // farther. Without a camera the distance is 0, which gives 4.
        float distance = SwipeLayer.Camera is { } camera ? Vector3.Distance(camera.Object.Position, tapped) : 0;
        return float.Lerp(TackleDistanceLimitNear, TackleDistanceLimitFar,
            Math.Clamp((distance - MinDistFromCam) / (MaxDistFromCam - MinDistFromCam), 0, 1));
    }

    public cPlayer? GetPlayerToInteractWith(cTeam team, Vector3 point, float limit)
    {
        cPlayer? nearest = null;
        foreach ((int position, cPlayer player) in team.teamPos)
        {
            // Each hit lowers the limit to its own distance, so a later man must be strictly
            // nearer. Position 1 is passed over.
            if (player.onPitch && position != 1 && !DefensiveSwitchIsPlayerIndependent(player)
                && Vector3.Distance(SwipeKickUtil.BodyPosition(player), point) is var away && away < limit)
                (nearest, limit) = (player, away);
        }
        return nearest;
    }

    private void Attack(SwipeInputData data, SwipeEndData end)
    {
        // A newer action drops a dribble that still waits, which would otherwise be sent after a
        // shot or pass.
        cachedDribble = null;
        if (end.ShotTarget != SwipeKickShoot.eShotTarget.None)
            InputKickActions.Shoot(data, end);
        else if (!end.Dribble)
            InputKickActions.Pass(data, end);
        else
        {
            cachedDribble = (data, end);
            SendCachedDribble();
        }
    }

    private void SendCachedDribble()
    {
        // Update retries this until the dribble may go. After one at 10.0 s the next waits until
        // past 11.25 s.
        if (cachedDribble is not var (data, end) || !IsDribbleDue || !TackleTimeMoniter.CanPerformInput(Scene.time))
            return;
        InputKickActions.Dribble(data, end);
        (cachedDribble, lastDribbleStateTime) = (null, Clock.Time);
    }

    private void TakeRestart(SwipeInputData data, SwipeEndData end)
    {
        if (IsThrowIn())
            InputKickActions.ThrowIn(end, GetPlayerToControl()!.getPosition(0));
        else if (IsKickOff())
            InputKickActions.KickOff(end);
        else if (IsCorner())
            InputKickActions.CornerKick(end);
        else if (IsFreeKick())
            InputKickActions.FreeKick(end);
        else if (IsKeeperKick())
            InputKickActions.KeeperKick(end);
        else if (IsGoalKick())
            InputKickActions.GoalKick(end);
        else if (IsPenalty() && data.Target.PlayerInControl != null)
            InputKickActions.Penalty(data, end);
    }

    private void Defend(SwipeInputData data, SwipeEndData end)
    {
        // A press that missed the floor was stored as the origin, so a hit there counts as no
        // place.
        if (end.HitPoint.Length() <= 0.01f)
            return;
        // A tap leaves the start at the origin, while drawn points are raised by LineHeight, 0.5,
        // and so pass 0.1.
        bool slides = end.SwipeStartPos.Length() > 0.1f;
        cPlayer? tackler = slides
            ? PendingTackler
            : GetPlayerToInteractWith(Match.UserTeam, end.HitPoint, GetRadiusToSelectPlayer(end.HitPoint));
        if (tackler == null)
            return;
        // The tackle is entered for the next state's time, replacing the scene time that
        // HandleInput set.
        data.Time = Shown.nextStateTime;
        InputKickActions.Tackle(data, tackler, slides);

        // The rules tackle only with the steered defender, and only while he is told to.
        OverrideCurrentlyContestingPlayer(cPlayer.qevDefensive = tackler);
        Match.RollbackDueToTacklePress(slides);
        Match.RealtimeInputTackleEnd = Scene.time + GestureTackleSeconds;
        Match.SetOffForTackle();
    }
}
