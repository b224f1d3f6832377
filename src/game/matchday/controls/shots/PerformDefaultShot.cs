/*
 * Sends an ordinary shot to the match, with Calculate shaping the aimed input by stick and power.
 */
using static Zavo.AnalogInputConfig;

namespace Zavo;

public sealed class PerformDefaultShot(Vector2 localJoystickDirection, Vector2 joystickDirection, float power)
    : PerformShoot(joystickDirection)
{
    public override void PerformShot()
    {
        if (player != null)
            AddMatchInput(Calculate(), Qev_SpecialAbilitiesData.SpecialAbilityType.None);
    }

    /// <summary>
    /// Sideways stick bends the shot, scaled by power. Up past the threshold lobs, down past it
    /// keeps low, and between them neither is set.
    /// </summary>
    internal SwipeKickShoot.ShotData Calculate() => SwipeKickShoot.CalculateShot(Aimed() with
    {
        LineCurvature = new v3d(localJoystickDirection.X * k_ShootCurlScale.Lerp(power), 0, 0),
        PowerScale = power,
        Lob = localJoystickDirection.Y >= k_VerticalJoystickThreshold,
        ForceGround = localJoystickDirection.Y <= -k_VerticalJoystickThreshold,
    });
}
