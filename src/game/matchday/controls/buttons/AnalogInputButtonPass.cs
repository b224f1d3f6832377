using static ME.PitchData.Dimensions.Pitch;
using static ME.Qev_SpecialAbilitiesData;
using PassSettings = ME.InputKickActions.PassSettings;

namespace Zavo;

/// <summary>Passes the way the stick points, further the longer it is held. It also plays the special passes.</summary>
public sealed class AnalogInputButtonPass() : KickButton(Type.Pass)
{
    private const float AcrobatPower = 0.1f, WhippedPower = 20, WhippedRadians = 0.2617994f, DrilledPower = 15;

    public float lastAcrobatTime = -1;

    public static AnalogInputButtonPass? instance => Find<AnalogInputButtonPass>();

    public override void PerformInput()
    {
        if (Kicker is not { } kicker)
            return;
        ButtonUsedCounter++;
        Send(kicker, ShapedPass(CalculatePassTarget(kicker, GetPowerNormalised())));
        OnInput?.Invoke();
    }

    public v3d CalculatePassTarget(cPlayer kicker, float power) =>
        Match.GetButtonPassTargetWithAimAssist(kicker, Direction, power);

    public cPlayer? GetPlayerToPassTo(cPlayer kicker, float power, v3d targetPos, bool overrideJoystick) =>
        Match.GetPlayerToTargetWithAimAssist(kicker, overrideJoystick ? targetPos - kicker.getPosition(0) : Direction, targetPos);

    public cPlayer? GetPlayerNearOppGoal(cPlayer kicker) => Match.GetPlayerCloseToTarget(kicker.GetOppositionGoalPos(), kicker);

    public cPlayer? GetPlayerToPassToForHollywoodBall(cPlayer kicker)
    {
        v3d farCorner = kicker.GetOppositionGoalPos() with { vy = kicker.getPosition(0).vy <= 0 ? HalfWidth : -HalfWidth };
        return kicker.team.players.Values.Where(mate => mate != kicker).MinBy(mate => v3d.dist(mate.getPosition(0), farCorner));
    }

    public void TriggerAcrobaticPassAnimation(cPlayer player, float time) =>
        OverrideAnimation(player, time, MESpecialAbilityAnimationOverride.AcrobatPass, MEEventType.Pass,
            MEEventType.PassSpace, MEEventType.FiftyFifty);

    public void PerformAcrobatPass(cPlayer player)
    {
        cPlayer? receiver = GetPlayerNearOppGoal(player);
        var settings = new PassSettings
        {
            target = receiver?.getPosition(0) ?? CalculatePassTarget(player, AcrobatPower),
            power = AcrobatPower, alongGround = true, canIntercept = false,
        };
        if (Scene.InStatePriorTo5050())
            player.forceFiftyFiftyWinner = player.team.homeAway;
        TriggerAcrobaticPassAnimation(player, lastAcrobatTime = OverrideTime);
        Match.Inputs.AddInput(new MatchInputPass(Match.time, player, settings, receiver?.playerNum ?? -1)
        {
            FlatKick = true, MyRawInput = Reading(AcrobatPower), CanRollBack5050Decision = true,
            SpecialAbilityData = new(SpecialAbilityType.AcrobatPass),
        });
        OnInput?.Invoke();
    }

    public void PerformWhippedCross()
    {
        if (Kicker is not { } kicker)
            return;
        v3d goal = kicker.GetOppositionGoalPos(), from = kicker.getPosition(0), soon = kicker.getPosition(0.5f);
        v3d target = GetPlayerNearOppGoal(kicker) is { } receiver
            ? (receiver.getPosition(0) + goal) / 2
            : new v3d((soon.vx + goal.vx) / 2, 0, soon.vz);
        var settings = new PassSettings
        {
            target = target, curl = FoldedCurl(target - from, from), OverrideCurl = true,
            power = PassPower(GetPowerNormalised()), lofted = true, canIntercept = false,
        };
        if (Send(kicker, settings) is { } input)
        {
            (input.power, input.OverrideCurl, input.whippedCross, input.KickAngleOverride) =
                (WhippedPower, true, true, WhippedRadians);
            input.SpecialAbilityData = new(SpecialAbilityType.WhippedCross);
        }
        OnInput?.Invoke();
    }

    public void PerformHollywoodBall()
    {
        if (Kicker is not { } kicker || GetPlayerToPassToForHollywoodBall(kicker) is not { } receiver)
            return;
        float spin = Match.soccerEngine.rand.minMax(2, 3);
        Send(kicker, new PassSettings
        {
            target = receiver.getPosition(0), curl = new v3d(spin * AnalogInputConfig.k_PassCurlScale.Lerp(1), spin, spin),
            power = 1, lofted = true, canIntercept = false,
        })?.SpecialAbilityData = new(SpecialAbilityType.HollywoodBall);
        OnInput?.Invoke();
    }

    public void PerformDrilledPass()
    {
        if (Kicker is not { } kicker)
            return;
        v3d target = CalculatePassTarget(kicker, 1);
        cPlayer? receiver = GetPlayerToPassTo(kicker, 1, target, overrideJoystick: false);
        var settings = new PassSettings
        {
            target = target, curl = new v3d(4, 1, 0), power = 1, alongGround = true, canIntercept = false
        };
        if (Send(kicker, settings, receiver?.playerNum ?? -1) is { } input)
        {
            input.power = input.MyRawInput!.Power = receiver == null ? 1 : DrilledPower;
            input.SpecialAbilityData = new(SpecialAbilityType.DrilledPass);
        }
        OnInput?.Invoke();
    }

    public void PerformFarThrow()
    {
        if (Kicker is not { } kicker
            || kicker.team.GetPlayerWithNumber(
                kicker.team.getClosePlayer(kicker.GetOppositionGoalPos(), 0, null)) is not { } receiver)
            return;
        var settings = new PassSettings
        {
            target = receiver.getPosition(0), power = 1, lofted = GetLobShot(), canIntercept = false
        };
        if (Send(kicker, settings) is { } input)
            (input.MyRawInput, input.SpecialAbilityData) = (null, new(SpecialAbilityType.FarThrow));
    }

    protected override void UpdateUse()
    {
        SetInteractable(ActionState is not (AnalogInputActions.ActionState.Penalty or AnalogInputActions.ActionState.NoInput));
        if (pointerDown && Match.EnableDebugVisuals && Kicker is { } kicker)
            CalculatePassTarget(kicker, GetPowerNormalised());
    }

    /// <summary>By the quarter of the pitch, so that the ball bends the same way to the goal from each.</summary>
    private static v3d FoldedCurl(v3d way, v3d from) => (from.vx > 0, from.vy) switch
    {
        (true, > 0) => way with { vy = MathF.Abs(way.vy) },
        (true, < 0) => way with { vx = -MathF.Abs(way.vx) },
        (false, > 0) => way with { vy = -MathF.Abs(way.vy) },
        (false, < 0) => way with { vx = MathF.Abs(way.vx) },
        _ => way,
    };
}
