using Zavo;
using static Zavo.AnalogInputController;

namespace MatchTutorial;

public sealed class TutorialConditionSprint() : ButtonLesson(AnalogInputLayout.Type.Offensive, (int)OffensiveButtonType.Sprint)
{
    public override bool EndsOnPress => true;

    // The second before the kick-off is in none of the barred states, yet nobody can sprint in it.
    protected override bool Fits(SeController scene, cPlayer player) =>
        player.playerNum != 1 && scene.match.nextPlayerOnBall > 1 && KeepsBall(scene, player)
        && Controls.Actions.CurrentActionState == AnalogInputActions.ActionState.OpenPlay;
}
