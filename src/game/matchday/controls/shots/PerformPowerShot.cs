/*
 * Queues a power shot as match input, and does nothing when there is no kicking player.
 */
namespace Zavo;

public sealed class PerformPowerShot(Vector2 joystickDirection) : PerformShoot(joystickDirection)
{
    public override void PerformShot()
    {
        if (player != null)
            AddMatchInput(Powered(SwipeKickShoot.ShotAbilityType.PowerShot),
                Qev_SpecialAbilitiesData.SpecialAbilityType.PowerShot);
    }
}
