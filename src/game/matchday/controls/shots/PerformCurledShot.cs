/*
 * Takes the aimed input, bends it towards a top corner at fixed power and sends it as a curled
 * shot.
 */
using static ME.SwipeKickShoot;

namespace Zavo;

public sealed class PerformCurledShot(Vector2 joystickDirection) : PerformShoot(joystickDirection)
{
    private const float Power = 0.7f;

    public override eShotTarget GetShotTarget(v3d target, int goalDirection) =>
        target.vy * goalDirection < 0 ? eShotTarget.TopLeft : eShotTarget.TopRight;

    public override void PerformShot()
    {
        if (player == null)
            return;
        ShotInput input = Aimed();
        // The bend is 2 to 3 in size and negative for TopLeft, so 2.5 becomes -2.5 there.
        float curl = cMatch.soccerEngine.rand.minMax(2, 3) * (input.ShotTarget == eShotTarget.TopLeft ? -1 : 1);
        ShotData shot = CalculateCurledShot(input with { LineCurvature = new v3d(curl, 0, 0), PowerScale = Power });
        AddMatchInput(shot with { ShotAbilityType = ShotAbilityType.CurledShot },
            Qev_SpecialAbilitiesData.SpecialAbilityType.CurledShot);
    }
}
