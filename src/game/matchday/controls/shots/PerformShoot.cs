using static ME.Qev_SpecialAbilitiesData;
using static ME.SwipeKickShoot;

namespace Zavo;

/// <summary>One shot of the user's player, along the stick.</summary>
public abstract class PerformShoot(Vector2 joystickDirection)
{
    public const float GoalPosX = 51.5f;

    protected readonly cMatch cMatch = cMatch.instance;
    protected readonly cPlayer? player = KickButton.Kicker;

    private readonly float time = cMatch.instance.time;

    private int GoalDirection => player!.team.goalDirection;

    public virtual void PerformShot() { }

    public virtual eShotTarget GetShotTarget(v3d target, int goalDirection) =>
        target.vy * goalDirection < 0 ? eShotTarget.Left : eShotTarget.Right;

    /// <summary>
    /// Where the stick's line, or that of his run, crosses a line behind the goal. A way that leads away from the goal counts as
    /// if it led there, for it still means its side.
    /// </summary>
    public float GetYDestinationPosition()
    {
        v3d from = player!.getPosition(0);
        Vector2 way = joystickDirection.LengthSquared() < 0.1f ? player.getVelocity(0).toVector2() : joystickDirection;
        // A stick pushed straight to one side, as a single key does, has no such crossing and means that side.
        if (MathF.Abs(way.X) < 0.01f && joystickDirection.LengthSquared() >= 0.1f)
            return MathF.CopySign(p3d.postY, way.Y);
        return way.X == 0 ? from.vy : from.vy + way.Y / MathF.Abs(way.X) * MathF.Abs(GoalDirection * GoalPosX - from.vx);
    }

    public void AddMatchInput(ShotData shot, SpecialAbilityType type, RawInput? rawinput = null) =>
        cMatch.Inputs.AddInput(new MatchInputShoot(time, player!, shot)
        {
            MyRawInput = rawinput, SpecialAbilityData = type == SpecialAbilityType.None ? null : new(type),
        });

    protected ShotInput Aimed() => new()
    {
        ShotTarget = GetShotTarget(new v3d(GoalDirection * GoalPosX, GetYDestinationPosition(), 0), GoalDirection),
        PlayerShooting = player!,
    };

    protected ShotData Powered(ShotAbilityType ability)
    {
        float power = SpecialAbilityController.PercentageOf(SpecialAbilityType.PowerShot);
        ShotInput shot = Aimed() with { ForceOnTarget = true, PowerShotValue = power };
        return CalculatePowerShot(shot) with { ShotAbilityType = ability };
    }
}
