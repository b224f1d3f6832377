/*
 * Lets the pass lesson fit only while the match's teamVal is the player's own side and the engine
 * stands in KICK_OFF_PREPARE.
 */
using Zavo;
using static Zavo.AnalogInputController;

namespace MatchTutorial;

public sealed class TutorialConditionPass() : ButtonLesson(AnalogInputLayout.Type.Offensive, (int)OffensiveButtonType.Pass)
{
    protected override bool Fits(SeController scene, cPlayer player) =>
        scene.match.teamVal == player.team.homeAway && scene.match.engineStateVal == engineStates.KICK_OFF_PREPARE;
}
