/*
 * Holds three button lessons that differ in the buttons handed to the base constructor, in the
 * match moment that Fits accepts, and in whether the press itself ends them.
 */
using Zavo;
using static Zavo.AnalogInputController;

namespace MatchTutorial;

public sealed class TutorialConditionPass() : ButtonLesson(AnalogInputLayout.Type.Offensive, (int)OffensiveButtonType.Pass)
{
    protected override bool Fits(SeController scene, cPlayer player) =>
        scene.match.teamVal == player.team.homeAway && scene.match.engineStateVal == engineStates.KICK_OFF_PREPARE;
}

public sealed class TutorialConditionSprint() : ButtonLesson(AnalogInputLayout.Type.Offensive, (int)OffensiveButtonType.Sprint)
{
    public override bool EndsOnPress => true;

    /// <summary>
    /// The next man on the ball must be number 2 or higher: 0 and 1 both fail, even when KeepsBall
    /// holds.
    /// </summary>
    protected override bool Fits(SeController scene, cPlayer player) =>
        player.playerNum != 1 && scene.match.nextPlayerOnBall > 1 && KeepsBall(scene, player);
}

public sealed class TutorialConditionTackle()
    : ButtonLesson(AnalogInputLayout.Type.Defensive, (int)DefensiveButtonType.PressTackle, (int)DefensiveButtonType.SlideTackle)
{
    public override bool EndsOnPress => true;

    protected override bool Fits(SeController scene, cPlayer player) => Defends(scene, player);
}
