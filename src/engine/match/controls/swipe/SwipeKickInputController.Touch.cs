/*
 * Reads the pointer each frame and turns press, drag and release into a SwipeEndData for
 * HandleInput. Update drives it: StartTouch fixes what the press aimed at in CurrentInputData,
 * DragTouch adds points to the line, and EndTouch sorts the result into a gesture on the ball, off
 * the ball or on open pitch. A release inside the double-tap window is kept in EndTouchPos and
 * finished by a later Update, so TapCount can still grow. Touching marks a press in progress;
 * drags and releases without it are ignored.
 */
using static ME.SwipeEndData;
using static ME.SwipeInputTarget;
using static ME.SwipeKickConstants;

namespace ME;

/// <summary>From press, drag and release to a gesture. Screen points are pixels from the bottom left.</summary>
public partial class SwipeKickInputController
{
    public enum eControlScheme { TapToDribble, TapToPass }

    public const float MinTimeBetweenDribbleInputs = 1.25f, SwipeEndDistForSlideTackle = 99999;

    private const float LongestTapSeconds = 0.5f, UIBlockSeconds = 0.1f;

    public eControlScheme ControlScheme = eControlScheme.TapToDribble;
    public bool AllowDoubleTap = true, InputBlocked, Running, InputBlockedByUIEvent;
    public float doubleTapWindow = 0.2f;
    public Func<bool>? CanDoubleTapOccur;
    public SwipeInputData? CurrentInputData, PreviousInputData;
    public FocusArrowManager? FocusArrowManager;

    /// <summary>What a gesture aims from.</summary>
    public SceneObject? Target;

    private Vector3 FirstRayHit, LastRayHit;
    private Vector2 StartTouchPos;
    /// <summary>
    /// EndTouchPos holds a release that still waits for the double-tap window to close.
    /// </summary>
    private Vector2? EndTouchPos, previousPointer;
    private double StartTime, StartTouchTime = double.NegativeInfinity;
    private bool Touching, SwipedFromPlayer, actionEnded = true;
    private int TapCount;
    private float timeToDoubleTap, actionEndTimer;
    private SwipeEndData? delayedInput;

    /// <summary>
    /// Null until the first Update, which uses that to do its one-time wiring.
    /// </summary>
    internal SwipeLayer Layer { get; private set; } = null!;

    private static SeController Scene => SeController.instance;

    /// <summary>
    /// The window runs from the first press of a series, not from its release.
    /// </summary>
    private bool IsInDoubleTapWindow => Clock.RealTime - StartTouchTime < doubleTapWindow;

    /// <summary>Gestures are made in the scene, whose height comes second.</summary>
    public static v3d InputToPitch(Vector3 scenePoint) => new(scenePoint);

    public void QueueInput(SwipeEndData endData) => delayedInput = endData;

    public void SetDoubleTapTime(float seconds) => doubleTapWindow = seconds;

    public bool CanDoubleTap() => CanDoubleTapOccur?.Invoke() ?? true;

    public void ChangeInteractionEndPosition(Vector3 position) => CurrentInputData?.EndPosition = position;

    public void SetUIBlockedByUIEvent()
    {
        // While this is set, Update stops after the arrows: no pointer is read, no line fades and
        // no held release is finished.
        InputBlockedByUIEvent = true;
        Tween.Delay(this, UIBlockSeconds, () => InputBlockedByUIEvent = false);
    }

    internal void Update(SwipeLayer layer)
    {
        // This must come before Layer is set, or the callbacks would never be wired.
        if (Layer == null)
            (CanDoubleTapOccur, PageSlots.Instance.QueuedUpdate) = (Scene.playerInputEnergy.CanDoubleTap, QueuedUpdate);
        Layer = layer;
        (FocusArrowManager ??= new FocusArrowManager()).Update();
        if (InputBlockedByUIEvent)
            return;
        CountDoubleTapHold();
        // Press at 0, release at 0.05, press at 0.12 and release at 0.17 thus end as one gesture
        // with a TapCount of 2, once 0.2 s have passed. This stands before the block check, so a
        // held release is still finished when InputBlocked is set.
        if (EndTouchPos is { } released && !IsInDoubleTapWindow)
            EndTouch(released, skipChecks: true);
        if (!InputBlocked && !Scene.IsInReplay && !Match.UserTeam.isBot)
        {
            SendCachedDribble();
            ReadPointer();
        }
        FadeLine();
        ReleaseCamera();
    }

    /// <summary>
    /// Hiding keeps the data as PreviousInputData, clears the line and gives ReleaseCamera 2
    /// seconds to count down. Showing picks the goal collider by the direction of attack, except
    /// while the kick-off is prepared, and then places the aim through Setup.
    /// </summary>
    public void Show(bool show, SwipeInputData data)
    {
        (CurrentInputData, Running) = (data, show);
        if (!show)
        {
            (Target, actionEnded, actionEndTimer, PreviousInputData) = (Scenes.Find("BallSprite"), false, 2, data);
            ResetWidgetFade();
            return;
        }
        if (Match.engineStateVal != engineStates.KICK_OFF_PREPARE)
        {
            // The side that is about to have the ball: a shot may be swiped while it is still on its way to the man.
            bool attacksPositive = (data.Target.PlayerInControl?.team ?? Match.teams[Match.teamVal]).goalDirection >= 1;
            Layer.GoalColliders[0].SetActive(!attacksPositive);
            Layer.GoalColliders[1].SetActive(attacksPositive);
        }
        Setup(data);
    }

    public void Setup(SwipeInputData data)
    {
        Target = Layer.PositionHelper;
        Target.Position = VornUtil.Instance.GetInteractionTarget()?.ToScreen() ?? data.StartPosition;
        SwipeKickUtil.AddPlayerColliders();
    }

    private void CountDoubleTapHold()
    {
        // The timer runs down just while it is above 0; the frame that takes it below sends the
        // queued tap, if there is one.
        if (timeToDoubleTap <= 0 || (timeToDoubleTap -= Clock.Delta) >= 0)
            return;
        if (delayedInput != null)
            HandleInput(delayedInput);
        (delayedInput, timeToDoubleTap) = (null, 0);
    }

    private void ReadPointer()
    {
        // The pointer's Y is measured from the top, screen points from the bottom: at a height of
        // 1080, 100 becomes 980.
        Vector2 at = Input.PointerPosition with { Y = InterfaceHost.Height - Input.PointerPosition.Y };
        if (Input.WasPressed(0))
            StartTouch(at);
        if (Input.WasReleased(0) && Touching)
        {
            // A slow frame may hold the last stretch of a quick swipe.
            DragTouch(at);
            EndTouch(at, skipChecks: false);
        }
        if (!Input.IsHeld(0) || previousPointer == at)
            return;
        previousPointer = at;
        DragTouch(at);
    }

    private void ReleaseCamera()
    {
        if (MatchCameraController.instance?.Vorn_CAM is not { allowMovement: false } rig)
            return;
        // A tutorial stops the countdown, so the camera stays locked meanwhile.
        if (!actionEnded && actionEndTimer > 0)
            actionEndTimer -= VornUtil.Instance.launchTutorial ? 0 : SeController.FrameDeltaTime;
        else
            actionEnded = rig.allowMovement = true;
    }

    private void StartTouch(Vector2 screenPoint)
    {
        // Any widget takes the press for itself; a pause or a scene has no pitch to press.
        if (!Layer._TouchEnabled || Match.engineStateVal == engineStates.MATCH_FIRST_STATE
            || InterfaceHost.WidgetAt(InterfaceHost.ToCanvas(Input.PointerPosition)) != null
            || Scene.matchPaused || Scene.manualPaused || Scene.ShouldControlsBeHidden())
            return;
        // A second press inside the window belongs to the same series and leaves StartTouchTime
        // alone; a later one starts afresh and drops any held release.
        if (IsInDoubleTapWindow)
            TapCount++;
        else
            (EndTouchPos, StartTouchTime, TapCount) = (null, Clock.RealTime, 1);
        if (Match.engineStateVal != engineStates.KICK_OFF_PREPARE && !IsInputValid())
            return;

        FirstRayHit = LastRayHit = SwipeKickUtil.GetFloorHit(screenPoint, SwipeLayer.Camera) ?? Vector3.Zero;
        var data = new SwipeInputData
        {
            AllowedInputTypes = SwipeInputData.eSwipeInputType.Default, ID = 1, State = Match.engineStateVal, Time = Match.time,
        };
        // The target is chosen before Show runs, since Show and Setup read its player and the
        // start position.
        ChooseTarget(data);
        Show(true, data);
        (Touching, StartTime, StartTouchPos) = (true, Clock.RealTime, screenPoint);
        ResetWidgetFade();
    }

    private void ChooseTarget(SwipeInputData data)
    {
        SwipeInputTarget target = data.Target;
        // With the ball, the steered man is the target's player wherever the press lands, and the
        // distance decides between PlayerInControl and Pitch. Off the ball the player comes from
        // OffBallPlayerAt, and a press on him gives OffBallPlayer if he is the pending tackler.
        // PlayerInControl and OffBallPlayer are the two kinds on which DragTouch draws a line.
        bool attacks = GetPlayerToControl()?.team == Match.UserTeam;
        cPlayer? player = target.PlayerInControl = attacks ? GetPlayerToControl() : OffBallPlayerAt(FirstRayHit);
        target.PitchPosition = player?.GetPositionAbs(Scene.time) ?? v3d.zero;
        target.Position = target.PitchPosition.ToScreen(true);
        bool isOnHim = player != null && IsWithinSwipeZone(target.Position, FirstRayHit);
        SwipedFromPlayer = attacks && isOnHim;
        target.InputTarget = attacks ? isOnHim ? eInputTarget.PlayerInControl : eInputTarget.Pitch
            : isOnHim && player == PendingTackler ? eInputTarget.OffBallPlayer : eInputTarget.OutOfPossession;
        // A press on the man snaps to his position, so a swipe aims from him.
        data.StartPosition = data.EndPosition = isOnHim ? target.Position : FirstRayHit;
    }

    /// <summary>A press on the marked defender means him, though another may soon be nearer to that place.</summary>
    private cPlayer? OffBallPlayerAt(Vector3 point) =>
        PendingTackler is { } marked && IsWithinSwipeZone(marked.GetPositionAbs(Scene.time).ToScreen(true), point)
            ? marked
            : GetPlayerOffBallToControl(InputToPitch(point));

    private static bool IsWithinSwipeZone(Vector3 centre, Vector3 point) =>
        Vector3.Distance(point, centre + new Vector3(0, 0.01f, 0)) <= SWIPE_AREA_START_RADIUS;

    private void DragTouch(Vector2 screenPoint)
    {
        // Points come at least 0.01 s apart, and when the pointer leaves the floor the last good
        // hit stands.
        if (!Layer._TouchEnabled || !Running || !Touching || Clock.RealTime - LastPointAddTime < LineUpdateDelay
            || SwipeKickUtil.GetFloorHit(screenPoint, SwipeLayer.Camera) is not { } hit)
            return;
        (LastRayHit, LastPointAddTime) = (hit, Clock.RealTime);
        if (CurrentInputData!.Target.InputTarget is eInputTarget.OffBallPlayer or eInputTarget.PlayerInControl)
            AddWidgetPoint(hit + new Vector3(0, LineHeight, 0), screenPoint);
    }

    private void EndTouch(Vector2 screenPoint, bool skipChecks)
    {
        EndTouchPos = null;
        if (!Layer._TouchEnabled || !Touching)
            return;
        // The press may yet become a double tap, so Update finishes it later with skipChecks.
        if (!skipChecks && IsInDoubleTapWindow)
        {
            EndTouchPos = screenPoint;
            return;
        }
        (Touching, LastPointAddTime, previousPointer) = (false, 0, null);
        Vector3? floor = SwipeKickUtil.GetFloorHit(screenPoint, SwipeLayer.Camera);
        var end = new SwipeEndData
        {
            SwipeStartPos = HasLine ? Layer.Widget.Points[0] : Vector3.Zero,
            SwipeEndPos = floor ?? new Vector3(screenPoint, 0),
            ShotTarget = SwipedFromPlayer
                ? SwipeKickShoot.GetShotTarget(CurrentInputData!, screenPoint, SwipeLayer.Camera)
                : SwipeKickShoot.eShotTarget.None,
        };
        // A release while the timer runs discards the queued tap, so that the older one isn't sent
        // as well.
        if (timeToDoubleTap > 0)
            delayedInput = null;
        else if (AllowDoubleTap)
            timeToDoubleTap = doubleTapWindow;

        SwipeInputTarget target = CurrentInputData!.Target;
        float seconds = (float)(Clock.RealTime - StartTime);
        // The man must still be the one in control; if that has changed, the gesture falls to the
        // branches below.
        if (target.PlayerInControl != null && target.PlayerInControl == GetPlayerToControl())
            EndOnBall(end, floor, seconds);
        else if (floor != null && target.InputTarget == eInputTarget.OffBallPlayer)
            EndOffBall(end, seconds);
        else if (floor is { } point)
            HandleInput(Tapped(end, point), TapCount > 1);
        // A swipe has started its fade by now, and its line must stay until that ends; other lines
        // go at once.
        if (!fading)
            ResetWidgetFade();
        // Cleared last, because HandleInput reads it to decide on restarts.
        SwipedFromPlayer = false;
    }

    private void EndOnBall(SwipeEndData end, Vector3? floor, float seconds)
    {
        if (HasLine)
        {
            HandleInput(Dragged(end, Math.Clamp(SpeedOfSwipe(seconds), 0, 1)));
            return;
        }
        // A tap acts when it is short and lands on open pitch away from the man; special states
        // accept longer taps and taps on him.
        bool isOnPitch = seconds <= LongestTapSeconds && CurrentInputData!.Target.InputTarget == eInputTarget.Pitch;
        if (floor is not { } point || !isOnPitch && !SwipeKickUtil.IsSpecialEngineState(CurrentInputData!.State))
            return;
        ShowPitchTappedIndicator(point, TapCount > 1);
        // One tap dribbles under TapToDribble, while TapToPass needs two and takes a single tap as
        // a pass in live play.
        end.Dribble = isOnPitch && (ControlScheme == eControlScheme.TapToDribble || TapCount >= 2);
        HandleInput(Tapped(end, point), TapCount > 1);
    }

    private void EndOffBall(SwipeEndData end, float seconds)
    {
        if (!HasLine)
        {
            (end.Action, end.StartHitPoint, end.HitPoint) = (eInputAction.TappedSpace, FirstRayHit, LastRayHit);
            HandleInput(end);
            return;
        }
        // The speed isn't clamped here, unlike on the ball: a swipe of 0.1 s gives about 1.18.
        Dragged(end, SpeedOfSwipe(seconds));
        if (Scene.GetCurrentPlayerOnBall() is { } onBall
            && v3d.dist(InputToPitch(end.HitPoint), onBall.getPosition(0)) < SwipeEndDistForSlideTackle)
            HandleInput(end);
    }

    /// <summary>
    /// Faster swipes score higher: 0.25 s gives 1, 0.675 s gives 0.5 and 1.1 s gives 0.
    /// </summary>
    private static float SpeedOfSwipe(float seconds) =>
        (seconds - SWIPE_TIME_POWER_MIN) / (SWIPE_TIME_POWER_MAX - SWIPE_TIME_POWER_MIN);

    private static SwipeEndData Tapped(SwipeEndData end, Vector3 point)
    {
        (end.Action, end.StartHitPoint, end.HitPoint) = (eInputAction.TappedSpace, point, point);
        return end;
    }

    private SwipeEndData Dragged(SwipeEndData end, float speed)
    {
        // The curl is taken from the screen points below, which a started fade leaves in place
        // until it resets the line.
        BeginWidgetFade(LineFadeSeconds);
        (end.Action, end.StartHitPoint, end.HitPoint) = (eInputAction.DraggedToSpace, FirstRayHit, LastRayHit);
        (end.Curl, end.Speed) = (CalcPolyLineCurvature(swipeScreenPoints, calcY: false), speed);
        return end;
    }
}
