namespace Zavo;

/// <summary>The stick while the other side has the ball: it moves the user's defender directly.</summary>
public sealed class AnalogInputJoystick_Defensive(Stick widget) : AnalogStick(widget)
{
    public const float TIME_BETWEEN_UPDATES = 0.01f, MAX_JOYSTICK_SPEED = 0.8f;

    private const float ReachMetres = 15, SecondsAfterTackle = 2;

    /// <summary>
    /// Each move has the coming seconds played anew, so a stick that is held still repeats its move this seldom.
    /// </summary>
    private const float SameMoveSeconds = 0.2f, SameMoveMetres = 1.5f;

    /// <summary>From the way to the ball, and from the push under which a tackle was asked for.</summary>
    private const float ElsewhereAngle = 1, ChangedAngle = 0.5f;

    /// <summary>The shown moment at which the last held tackle began to be played anew.</summary>
    internal float lastTackleRollBackTime = -1;

    private double lastDribbleTime;
    private float lastPush;
    private v3d lastWay;
    private cPlayer? lastPlayerInControl;

    /// <summary>None once the stick was let go.</summary>
    private v3d pushAtTackle;

    public static AnalogInputJoystick_Defensive? instance => AnalogInputController.Instance?.DefendingJoystickController;

    public bool HasPerformedFirstDefensiveTouch { get; set; }

    private static bool IsTackleHeld => AnalogInputButtonTackle.IsHoldingTackle || AnalogInputButtonSlideTackle.IsHoldingTackle;

    public void SetFirstInputPerformed() => HasPerformedFirstDefensiveTouch = true;

    public bool IsNewStateSinceLastTackle() => Match.currentState!.nextStateTime > lastTackleRollBackTime;

    public void OnPlayerSwitch() => HasPerformedFirstDefensiveTouch = false;

    protected override void OnCreated()
    {
        SwipeKickInputController.OnDefensiveSwitch = OnPlayerSwitch;
        Widget.Moved += _ => SetFirstInputPerformed();
    }

    protected override void OnUpdate()
    {
        HasPerformedFirstDefensiveTouch |= IsTackleHeld;
        if (!HasPerformedFirstDefensiveTouch || !TakesInput || cPlayer.currentQevDefensive is not { } defender)
            return;
        TakeBackFromTackle(defender);
        if (!IsFree(defender))
            return;
        if (defender != lastPlayerInControl)
        {
            lastPlayerInControl?.OnDefensiveSwitchPlayer();
            (lastPlayerInControl, lastWay) = (defender, v3d.zero);
        }
        bool isInPlay = !Scene.ShouldControlsBeHidden()
            && Controls.Actions.CurrentActionState == AnalogInputActions.ActionState.OpenPlay;
        defender.ShowDirectionArrow(isInPlay);
        if (!isInPlay || defender.getIndyType(Scene.time - ME.Match.SimTime) is indyTypes.FALLING or indyTypes.SLIDING)
            return;

        Vector2 direction = StickDirection;
        float push = MathF.Min(lastPush, MAX_JOYSTICK_SPEED);
        lastPush = direction.Length();
        if (lastPush < MIN_JOYSTICK_MOVEMENT)
            return;
        if (push > 0 && Clock.RealTime - lastDribbleTime >= TIME_BETWEEN_UPDATES)
            Move(defender, v3d.normalize(new v3d(direction.X, direction.Y, 0)) * (push * ReachMetres), push);
        defender.SetDirectionArrowRotation(DegreesOf(direction));
    }

    /// <summary>
    /// Whoever holds the stick all the time leaves his man to the tackle he asked for; a new push to somewhere else ends it.
    /// </summary>
    private void TakeBackFromTackle(cPlayer defender)
    {
        v3d push = new(StickDirection.X, StickDirection.Y, 0);
        bool isPushed = v3d.length(push) >= MIN_JOYSTICK_MOVEMENT;
        if (IsTackleHeld || !isPushed || Scene.time >= Match.RealtimeInputTackleEnd)
        {
            pushAtTackle = isPushed ? push : v3d.zero;
            return;
        }
        bool isNew = v3d.length(pushAtTackle) == 0 || v3d.angleTo(push, pushAtTackle) > ChangedAngle;
        v3d toBall = v3d.flattenZ(Match.ball.getPositionAbs(Scene.time) - defender.GetPositionAbs(Scene.time));
        if (isNew && Match.IsTackleOnItsWay && v3d.angleTo(push, toBall) > ElsewhereAngle)
            Match.GiveUpTackle();
    }

    private static bool IsFree(cPlayer defender) =>
        defender.onPitch && !IsTackleHeld && Scene.time >= Match.RealtimeInputTackleEnd
        && !ModularMatchSections.isSuperTackle && !ModularMatchSections.isSuperSlide
        && Match.nextEngineStateVal is engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT
        && Controls.CurrentPlayer == null && !HasJustMissed(defender) && !IsInChallenge(defender)
        && defender.getIndyType(0.1f) != indyTypes.SLIDING && defender.getIndyType(0) != indyTypes.OCCUPIED;

    /// <summary>
    /// Whoever is taken after him needs no rest. As the shown state has it: the static field also knows the tackles that lie
    /// ahead of the picture.
    /// </summary>
    private static bool HasJustMissed(cPlayer defender)
    {
        float lastTackle = Match.currentState!.LastInputTackleTime;
        return defender.LastTackleTime > lastTackle && Scene.time < lastTackle + SecondsAfterTackle;
    }

    /// <summary>The shown state has settled that he meets the ball at its end.</summary>
    private static bool IsInChallenge(cPlayer defender) =>
        Match.nextTeamInPlay == Match.managedTeam && Match.nextPlayerOnBall == defender.playerNum
        || Match.currentState!.nextEngineStateInfo?.Get<cFoul>("checkFoul")?.tackledPlayer == defender
        || !defender.IsAbleToTackle(Match.nextStateTime - ME.Match.SimTime);

    private void Move(cPlayer defender, v3d way, float push)
    {
        if (Clock.RealTime - lastDribbleTime < SameMoveSeconds && v3d.dist(way, lastWay) < SameMoveMetres)
            return;
        defender.DefensiveAnalogMovement(Match.clampToPitch(defender.GetPositionAbs(Scene.time) + way, 0),
            push * defender.maxSpeed());
        SwipeKickInputController.Instance.OverrideCurrentlyContestingPlayer(defender);
        (lastDribbleTime, lastWay) = (Clock.RealTime, way);
    }
}
