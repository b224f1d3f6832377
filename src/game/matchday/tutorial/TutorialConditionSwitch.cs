using Zavo;
using static Zavo.AnalogInputController;

namespace MatchTutorial;

/// <summary>Waits until somebody else is better placed, or the taught press would lead away from the ball.</summary>
public sealed class TutorialConditionSwitch() : ButtonLesson(AnalogInputLayout.Type.Defensive, (int)DefensiveButtonType.Switch)
{
    private const float WorthMetres = 3;

    protected override bool Fits(SeController scene, cPlayer player)
    {
        if (!Defends(scene, player))
            return false;
        v3d ball = scene.match.ball.getPositionAbs(scene.time);
        float own = v3d.distXY(player.GetPositionAbs(scene.time), ball);
        foreach ((int number, cPlayer mate) in player.team.players)
        {
            if (number != 1 && mate.onPitch && v3d.distXY(mate.GetPositionAbs(scene.time), ball) < own - WorthMetres)
                return true;
        }
        return false;
    }
}
