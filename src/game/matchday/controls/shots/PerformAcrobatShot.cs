/*
 * Sends an acrobat shot to the match with the caller's stick, times and ability type, and does
 * nothing without a player.
 */
namespace Zavo;

public sealed class PerformAcrobatShot(Vector2 joystickDirection) : PerformShoot(joystickDirection)
{
    public void PerformShotWithOverride(Vector2 stick, float start, float end, Qev_SpecialAbilitiesData.SpecialAbilityType type)
    {
        if (player != null)
            AddMatchInput(Powered(SwipeKickShoot.ShotAbilityType.AcrobatShot), type, KickButton.Reading(stick, 1, start, end));
    }
}
