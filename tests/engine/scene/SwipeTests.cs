/*
 * Checks how swipes on the screen are read as kicks: when a drawn pass counts as a shot and at
 * which part of the goal, how length sets power and reach, and how a bend becomes curl. The calls
 * go straight to the functions that work this out, and the match only supplies players, ball and
 * direction.
 */
using static ME.SwipeKickShoot;

namespace Engine.Tests.Scene;

public sealed class SwipeTests
{
    private readonly HeadlessMatch game = new(FixtureMaker.Make(5));

    private int Ahead => game.Match.HomeTeam.goalDirection;

    [Theory]
    [InlineData(43, -3, 10, eShotTarget.BottomLeft)]
    [InlineData(43, 0.5f, 10, eShotTarget.BottomMiddle)]
    [InlineData(43, 4.1f, 10, eShotTarget.BottomRight)]
    [InlineData(43, 4.5f, 10, eShotTarget.None)]
    [InlineData(37, 0, 10, eShotTarget.None)]
    [InlineData(43, 0, 3, eShotTarget.None)]
    public void A_pass_drawn_along_the_pitch_into_the_six_yard_box_is_a_shot(float x, float y, float along, eShotTarget part)
    {
        // Both coordinates are multiplied by the attacking direction, so the rows hold for either
        // end.
        var end = new SwipeEndData { HitPoint = new v3d(x * Ahead, y * Ahead, 0).ToScreen() };
        end.StartHitPoint = end.HitPoint - new Vector3(along * Ahead, 0, 5);
        var data = new SwipeInputData { Target = { PlayerInControl = game.Match.HomeTeam.teamPos[9] } };
        // Tuple parts are evaluated from left to right, so IsShot has run on the end data before
        // its ShotTarget is read.
        Assert.Equal((part != eShotTarget.None, part), (InputKickActions.IsShot(data, end), end.ShotTarget));
    }

    [Theory]
    [InlineData(4, 4, 0.3f)]
    [InlineData(22.5f, 22.5f, 0.65f)]
    [InlineData(100, 80, 1)]
    public void A_swiped_pass_is_as_hard_as_it_is_long(float metres, float reached, float power)
    {
        v3d ball = game.Match.ball.getPosition(0);
        // A swipe of 100 m is cut to a target 80 m off, at full power 1.
        InputKickActions.PassSettings pass = InputKickActions.GetPassSettings(new SwipeEndData(), ball + new v3d(metres, 0, 0));
        Assert.Equal(reached, v3d.distXY(ball, pass.target), 0.01f);
        Assert.Equal(power, pass.power, 0.01f);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(10, 0.4611f)]
    [InlineData(-10, -0.4611f)]
    public void A_bent_swipe_curls_the_way_it_bends(float bend, float curl)
    {
        // The only turn is at the third point: 45 against 26.57 degrees, averaged with the straight start.
        Vector2[] line = [new(0, 0), new(10, 0), new(20, bend), new(30, 3 * bend)];
        Assert.Equal(curl, SwipeKickInputController.CalcPolyLineCurvature(line, calcY: false).vx, 0.001f);
    }
}
