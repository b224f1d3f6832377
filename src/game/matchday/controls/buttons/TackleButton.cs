namespace Zavo;

/// <summary>While it is held, the user's defender goes for whoever has the ball.</summary>
public abstract class TackleButton(AnalogInputButton.Type type) : AnalogInputButton(type)
{
    private int lastPlayerOnBall = -1;

    protected bool IsHeld { get; private set; }

    protected bool IsTackling => IsHeld && cPlayer.currentQevDefensive != null;

    public override void OnPointerDown()
    {
        base.OnPointerDown();
        IsHeld = true;
        RenewHold();
        Match.SetOffForTackle();
    }

    public override void OnPointerUp()
    {
        base.OnPointerUp();
        LetGo();
    }

    /// <summary>For a new defender, or a new man on the ball.</summary>
    internal void RenewHold()
    {
        if (!IsHeld)
            return;
        Match.RollbackDueToTacklePress(type == Type.SlideTackle);
        Controls.DefendingJoystickController.HasPerformedFirstDefensiveTouch = true;
        Controls.DefendingJoystickController.lastTackleRollBackTime = Scene.time;
        lastPlayerOnBall = Match.playerOnBall;
    }

    protected static bool IsSuperPossible(cPlayer? player) =>
        player != null && Match.teamVal != Match.managedTeam && Match.engineStateVal == engineStates.PLAYER_IN_CONTROL
        && player.getIndyType(Scene.time - ME.Match.SimTime) != indyTypes.SLIDING;

    protected void PerformSuper()
    {
        ModularMatchSections.PlayerOnBallAtSuperTackle = Scene.GetCurrentPlayerOnBall()?.Id.GetIDVal() ?? 0;
        Match.RollbackDueToSuperTackle(type == Type.SlideTackle);
    }

    protected override void UpdateUse()
    {
        EndSuperOnceSeen();
        SetInteractable(ActionState == AnalogInputActions.ActionState.OpenPlay);
        if (!Interactable)
            return;
        Match.SetOffOnceFree();
        if (!IsHeld)
            return;
        cPlayer.currentQevDefensive?.IndependentEnergyUse = true;
        if (Match.teamVal != Match.managedTeam && Match.playerOnBall != lastPlayerOnBall)
            RenewHold();
        // A slide or an ability in between has taken the place of his press. A held slide would be made again and again.
        if (type == Type.Tackle && Scene.time >= Match.RealtimeInputTackleEnd)
        {
            RenewHold();
            Match.SetOffForTackle();
        }
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        LetGo();
    }

    /// <summary>Until its tackle is seen, which is made ahead of the picture, the stick must not undo it.</summary>
    private static void EndSuperOnceSeen()
    {
        if (Match.RealtimeInputTackle || !ModularMatchSections.isSuperTackle && !ModularMatchSections.isSuperSlide)
            return;
        ModularMatchSections.isSuperTackle = ModularMatchSections.isSuperSlide = false;
        Match.CancelRealtimeTackle();
    }

    private void LetGo()
    {
        if (IsHeld && IsAlive && IsMatchRunning)
            Match.RollbackDueToTackleRelease();
        IsHeld = false;
    }
}
