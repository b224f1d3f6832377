using static Zavo.AnalogInputActions.ActionState;
using static Zavo.AnalogInputConfig;

namespace Zavo;

/// <summary>Plays into the best space near where the stick points; from the wing it crosses.</summary>
public sealed class AnalogInputButtonPassSpace() : KickButton(Type.PassSpace)
{
    private const float CrossFromX = 18.5f, CrossFromY = 17.15f, NoInterception = 100;

    private static readonly v3d[] targetOffsets =
    [
        new(3, 3, 0), new(3, 0, 0), new(3, -3, 0),
        new(0, 3, 0), new(0, 0, 0), new(0, -3, 0),
        new(-3, 3, 0), new(-3, 0, 0), new(-3, -3, 0),
    ];

    private static float LookAhead => Match.nextStateTime - Match.time + 0.5f;

    public override void PerformInput()
    {
        if (Kicker is not { } kicker)
            return;
        Send(kicker, ShapedPass(GetTargetPosition()));
        OnInput?.Invoke();
    }

    public v3d CalculateCrossTarget(cPlayer kicker, float power) => Match.GetButtonCrossPosition(kicker, power, -1);

    public v3d CalculateRawPassTarget(cPlayer kicker, v3d direction, float power) =>
        Match.GetButtonPassSpacePosition(kicker, direction, power);

    public cPlayer? CalculatePassReceiver(cPlayer kicker, v3d direction, float power) =>
        Match.GetButtonPassSpaceReceiver(kicker, direction, power);

    public v3d GetTargetPosition()
    {
        cPlayer kicker = Kicker!;
        float power = GetPowerNormalised();
        if (IsInCrossZone(kicker))
            return CalculateCrossTarget(kicker, power);

        v3d raw = CalculateRawPassTarget(kicker, Direction, power);
        Vector2 drag = uiButton.Direction;
        var result = new cDecisionResult { parent = kicker.attackingPlayerDecisions };
        cSpaceballConfig.ForceOutcome outcome = new()
        {
            Targets = [.. targetOffsets.Select(offset => raw + offset)],
            Curl = new v3d(drag.X * k_PassCurlScale.Lerp(power), 0, 0),
            AlongGround = drag.Y <= -k_VerticalJoystickThreshold,
            Lofted = drag.Y >= k_VerticalJoystickThreshold,
        };
        Match.SearchAsShown(() => kicker.getSpaceBallScore(result, new cPlayer.cPlanData(), null, cSpaceballConfig.spaceBall,
            NoInterception, LookAhead, outcome));
        v3d target = result.plan?.actions is [.., cActionSpaceball best] ? best.passPos : raw;
        if (Match.EnableDebugVisuals)
            SwipeKickAreaController.Instance?.Setup(kicker.getPosition(0).ToScreen(), target.ToScreen());
        return target;
    }

    protected override void UpdateUse()
    {
        SetInteractable(ActionState is Unknown or OpenPlay or FreeKick);
        // A cross draws its height, which only the kick itself may.
        if (pointerDown && Match.EnableDebugVisuals && Kicker is { } kicker && !IsInCrossZone(kicker))
            GetTargetPosition();
    }

    private static bool IsInCrossZone(cPlayer kicker) => Match.GroundUnderBall is var ball
        && ball.vx * kicker.team.goalDirection > CrossFromX && MathF.Abs(ball.vy) > CrossFromY;
}
