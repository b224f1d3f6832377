using static ME.Qev_SpecialAbilitiesData;
using static ME.SwipeKickShoot;
using static Zavo.AnalogInputActions.ActionState;

namespace Zavo;

/// <summary>Shoots at the side of the goal that the stick points to, harder the longer it is held.</summary>
public sealed class AnalogInputButtonShoot() : KickButton(Type.Shoot)
{
    public const float MinShotPosition = 12;

    public static AnalogInputButtonShoot? instance => Find<AnalogInputButtonShoot>();

    private static Vector2 Stick => DirectionJoystick.StickDirection;

    public override void PerformInput()
    {
        if (Kicker is not { } kicker)
            return;
        OnInput?.Invoke();
        ButtonUsedCounter++;
        float power = GetPowerNormalised();
        var drag = new Vector2(GetCurlValue(), GetLobShot() ? 1 : GetGroundShot() ? -1 : 0);
        var performer = new PerformDefaultShot(drag, Stick, power);
        ShotData shot = performer.Calculate();
        // Handed in as a shot of open play as well, it would be fired again if the ball came back to the taker.
        if (!Controls.Actions.IsSetPieceInput(type, kicker, shot))
            performer.AddMatchInput(shot, SpecialAbilityType.None, Reading(power));
    }

    public void CalculateShot() => new PerformDefaultShot(uiButton.Direction, Stick, GetPowerNormalised()).PerformShot();

    public void PerformPowerShot() => new PerformPowerShot(Stick).PerformShot();

    public void PerformCurledShot() => new PerformCurledShot(Stick).PerformShot();

    public void PerformAcrobatShot(cPlayer player)
    {
        TriggerAcrobatShot(player, OverrideTime);
        ShootInTheAir(player, SpecialAbilityType.AcrobatShot);
    }

    public void PerformAerialShot(cPlayer player)
    {
        TriggerAerialShot(player, OverrideTime);
        ShootInTheAir(player, SpecialAbilityType.AerialShot);
    }

    public void TriggerAcrobatShot(cPlayer player, float time) =>
        OverrideShot(player, time, MESpecialAbilityAnimationOverride.AcrobatPass);

    public void TriggerAerialShot(cPlayer player, float time) =>
        OverrideShot(player, time, MESpecialAbilityAnimationOverride.AerialShot);

    public eShotTarget GetShotType(v3d direction, v3d target, int goalDirection) =>
        target.vy * goalDirection < 0 ? eShotTarget.Left : eShotTarget.Right;

    protected override void UpdateUse()
    {
        if (Kicker is { } player)
        {
            SetInteractable(ActionState switch
            {
                Penalty => true,
                FreeKick => IsInRange(player, Scene.GetKickPlace(player)),
                // Where he is seen, or where the ball will reach him.
                Unknown or OpenPlay => IsInRange(player, player.GetPositionAbs(Scene.time))
                    || IsInRange(player, player.GetPositionAbs(Match.nextStateTime)),
                _ => false,
            });
        }
    }

    private static bool IsInRange(cPlayer player, v3d place) => place.vx * player.team.goalDirection >= MinShotPosition;

    private static void OverrideShot(cPlayer player, float time, MESpecialAbilityAnimationOverride kind) =>
        OverrideAnimation(player, time, kind, MEEventType.Pass, MEEventType.PassSpace, MEEventType.FiftyFifty, MEEventType.Shot);

    private void ShootInTheAir(cPlayer player, SpecialAbilityType ability)
    {
        if (Scene.InStatePriorTo5050())
            player.forceFiftyFiftyWinner = player.team.homeAway;
        new PerformAcrobatShot(Stick).PerformShotWithOverride(Stick, SeControllerStartTime, SeControllerEndTime, ability);
    }
}
