/*
 * Checks the fixed measures of the pitch and a few small helpers: the two boxes, the time to
 * control a ball by its height, shot targets on the goal line, nested text building and state
 * names. Most cases sit on or next to a limit, so a change of comparison or constant shows up. The
 * text builder keeps state between static calls, so its starts and finishes must pair up.
 */
namespace Engine.Tests.Foundation;

public class PitchTests
{
    /// <summary>
    /// The direction picks the end of the pitch, 1 for positive x. The last two points lie exactly
    /// on a line, and a line does not count as inside.
    /// </summary>
    [Theory]
    [InlineData(30, 10, 1, true)]
    [InlineData(30, 10, -1, false)]
    [InlineData(-30, -10, -1, true)]
    [InlineData(28.5f, 0, 1, false)]
    [InlineData(40, 20.15f, 1, false)]
    public void The_penalty_area_ends_at_its_lines(float x, float y, float direction, bool inside) =>
        Assert.Equal(inside, PitchData.Dimensions.PenaltyArea.IsPointInside(new v3d(x, y, 0), direction));

    /// <summary>
    /// The same point, 9 metres from the middle, is inside the full width and outside half of it.
    /// </summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(0.5f, false)]
    public void The_six_yard_box_can_be_narrowed(float width, bool inside) =>
        Assert.Equal(inside, PitchData.Dimensions.SixYardBox.IsPointInside(new v3d(40, 9, 0), 1, width));

    /// <summary>
    /// The limit belongs to the higher class: 0.39 is still class 0 and 0.4 is already class 1.
    /// </summary>
    [Theory]
    [InlineData(0.39f, 0, 0.396f)]
    [InlineData(0.4f, 1, 0.429f)]
    [InlineData(1.6f, 3, 0.495f)]
    public void A_higher_ball_takes_longer_to_control(float height, int heightClass, float seconds)
    {
        Assert.Equal(heightClass, meConst.GetControlHeight(height));
        Assert.Equal(seconds, meConst.GetControlTime(height));
    }

    /// <summary>
    /// A target 7 metres wide of the middle is pulled in to 2.196, which is 0.6 of the 3.66 to the
    /// post. A position of v3d.NULL gets the middle of the goal.
    /// </summary>
    [Theory]
    [InlineData(40, 0, 0)]
    [InlineData(40, 7, 2.196f)]
    [InlineData(10, 0, 0)]
    [InlineData(v3d.NULL, 0, 0)]
    public void A_target_on_the_goal_line_stays_off_the_posts(float x, float y, float expected)
    {
        // Each list holds the goal line at -45 first and the one at 45 second; direction 1 must
        // use the second.
        cPlaces places = new()
        {
            frontPost = [new(-45, -3.66f, 0), new(45, -3.66f, 0)],
            backPost = [new(-45, 3.66f, 0), new(45, 3.66f, 0)],
            frontPenaltyArea = [new(-45, -20.15f, 0), new(45, -20.15f, 0)],
            backPenaltyArea = [new(-45, 20.15f, 0), new(45, 20.15f, 0)],
        };
        v3d target = places.GetClosestGoalLinePoint(1, new v3d(x, y, 0));
        Assert.Equal(45, target.vx);
        Assert.Equal(expected, target.vy, 4);
    }

    [Fact]
    public void Texts_can_be_built_inside_texts()
    {
        StringBuilderHelper.StartBuilder("a");
        StringBuilderHelper.StartBuilder("b");
        // The builders form a stack: "c" goes to "b", started last, and "d" reaches "a" only after
        // "bc" is finished.
        StringBuilderHelper.AppendToBuilder("c");
        Assert.Equal("bc", StringBuilderHelper.FinishBuilder());
        StringBuilderHelper.AppendToBuilder("d");
        Assert.Equal("ad", StringBuilderHelper.FinishBuilder());
        Assert.Equal("abc", StringBuilderHelper.MultiArgumentBuilder("a", "b", "c"));
        Assert.Equal("x2", StringBuilderHelper.EfficiantReplace("{a}{b}", new() { ["{a}"] = "x", ["{b}"] = "2" }));
    }

    /// <summary>
    /// Code 4 has no name and gives an empty text, not an exception.
    /// </summary>
    [Theory]
    [InlineData(250, "MATCH_FIRST_STATE")]
    [InlineData(604, "SHOOTOUT_PENALTY")]
    [InlineData(4, "")]
    public void States_have_names(int code, string name) => Assert.Equal(name, engineStates.GetConstantName(code));
}
