/*
 * Teaches press tackle and slide tackle in one lesson, which fits while Defends holds and ends on
 * the press.
 */
using Zavo;
using static Zavo.AnalogInputController;

namespace MatchTutorial;

public sealed class TutorialConditionTackle()
    : ButtonLesson(AnalogInputLayout.Type.Defensive, (int)DefensiveButtonType.PressTackle, (int)DefensiveButtonType.SlideTackle)
{
    public override bool EndsOnPress => true;

    protected override bool Fits(SeController scene, cPlayer player) => Defends(scene, player);
}
