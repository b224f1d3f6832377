/*
 * Fits the shot lesson when the player keeps the ball and both stand 29 or more along
 * goalDirection; at direction -1, a vx of -30 counts as 30.
 */
using Zavo;
using static Zavo.AnalogInputController;

namespace MatchTutorial;

public sealed class TutorialNodeShoot() : ButtonLesson(AnalogInputLayout.Type.Offensive, (int)OffensiveButtonType.Shoot)
{
    public const float tutShootDistance = 29;

    protected override bool Fits(SeController scene, cPlayer player) => KeepsBall(scene, player)
        && player.getPosition(0).vx * player.team.goalDirection >= tutShootDistance
        && scene.match.ball.getPosition(0).vx * player.team.goalDirection >= tutShootDistance;
}
