/*
 * Offers the lesson on the defensive Switch button at the moments when Defends holds for the
 * player.
 */
using Zavo;
using static Zavo.AnalogInputController;

namespace MatchTutorial;

public sealed class TutorialConditionSwitch() : ButtonLesson(AnalogInputLayout.Type.Defensive, (int)DefensiveButtonType.Switch)
{
    protected override bool Fits(SeController scene, cPlayer player) => Defends(scene, player);
}
