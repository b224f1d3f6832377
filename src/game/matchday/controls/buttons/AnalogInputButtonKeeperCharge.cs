namespace Zavo;

/// <summary>While it is held and the ball is in his area, the keeper comes out.</summary>
public sealed class AnalogInputButtonKeeperCharge() : AnalogInputButton(Type.KeeperCharge)
{
    public const float activateThresholdX = -28.5f, activateThresholdY = 20.15f;

    private bool holdKeeperChargeInput;

    public static bool IsHoldingKeeperCharge =>
        Find<AnalogInputButtonKeeperCharge>() is { holdKeeperChargeInput: true, Interactable: true };

    public override void PerformInput()
    {
        if (Match.engineStateVal != engineStates.PLAYER_IN_CONTROL)
            return;
        holdKeeperChargeInput = true;
        InputKickActions.KeeperCharge();
        Match.SetOffForKeeperCharge();
    }

    public override void OnPointerUp()
    {
        base.OnPointerUp();
        LetGo();
    }

    protected override void UpdateUse()
    {
        v3d ball = Match.ball.getPosition(Match.nextStateTime - Match.time);
        SetInteractable(ActionState == AnalogInputActions.ActionState.OpenPlay
            && MathF.Abs(ball.vy) <= activateThresholdY && ball.vx * Match.UserTeam.goalDirection <= activateThresholdX);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        LetGo();
    }

    private void LetGo()
    {
        if (holdKeeperChargeInput && IsAlive && IsMatchRunning)
            Match.PlayAnew();
        holdKeeperChargeInput = false;
    }
}
