/*
 * Checks the vector, scoring, segment and rotation helpers on small cases that can be worked out
 * by hand. Two tables hold a name, the expected result and the actual one, already computed when
 * the table is built; the theories only compare them. The rest covers what does not fit a table:
 * changes in place, the nearest point on a segment, crossings, blocked views and turns.
 */
namespace Engine.Tests.Foundation;

public class VectorTests
{
    private static readonly v3d OneTwoThree = new(1, 2, 3);

    /// <summary>
    /// The lengths of helper vectors do not count: the mirror's normal is 2 long and still only
    /// turns -4 into 4, and the point clear of the centre lies 5 from x 2 whatever the length of
    /// the heading. A zero vector has no direction and stays zero, so nothing divides by its
    /// length.
    /// </summary>
    public static TheoryData<string, v3d, v3d> Vectors => new()
    {
        { "normalise nothing", v3d.zero, v3d.normalize(v3d.zero) },
        { "scale nothing to a length", v3d.zero, v3d.normScale(v3d.zero, 4) },
        { "drop the height", new(2, 4, 0), v3d.scaleXY(OneTwoThree, 2) },
        { "attack to the left", new(-1, -2, 3), v3d.pitchPos(0, OneTwoThree) },
        { "attack to the right", OneTwoThree, v3d.pitchPos(1, OneTwoThree) },
        { "read the scene back", OneTwoThree, new(OneTwoThree.ToScreen(true)) },
        { "mirror in the ground", new(3, 0, 4), v3d.bounce(new(3, 0, -4), new(0, 0, 2)) },
        { "cross", new(0, 0, 1), v3d.cross(new(1, 0, 0), new v3d(0, 1, 0)) },
        { "stay within reach", new(6, 0, 0), v3d.clampedPoint(v3d.zero, new(10, 0, 0), 6) },
        { "reach it", new(10, 0, 0), v3d.clampedPoint(v3d.zero, new(10, 0, 0), 10) },
        { "clear of the centre", new(7, 0, 0), v3d.distanceFrom(new(2, 0, 0), 5, new(3, 0, 0)) },
    };

    [Theory]
    [MemberData(nameof(Vectors))]
    public void Vectors_come_out_exactly(string name, v3d expected, v3d actual) =>
        Assert.True(expected == actual, $"{name}: {actual}");

    /// <summary>
    /// The arrays hold pairs of input and score. 30 lies beyond (20, 3), so the last slope of 0.2
    /// carries on to 3 + 10 * 0.2 = 5. The squared form takes a squared input: 25 of 10 * 10 gives
    /// 0.25. Between limits 0, 2 and 6 the score is 0 at 2, so 1 gives -0.5 and 4 gives 0.5. A
    /// weight of 0.5 takes away half of what 0.5 lacks to 1, leaving 0.75.
    /// </summary>
    public static TheoryData<string, float, float> Numbers => new()
    {
        { "angle to nothing", 0, v3d.angleTo(v3d.zero, new(1, 0, 0)) },
        { "opposite", MathF.PI, v3d.angleTo(new(1, 0, 0), new(-1, 0, 0)) },
        { "rounding never leaves the circle", 0, v3d.angleTo(new(0.1f, 0.7f, 0.3f), new(0.1f, 0.7f, 0.3f)) },
        { "east", 0, v3d.directionXY(new(1, 0, 0)) },
        { "north", MathF.PI / 2, v3d.directionXY(new(0, 1, 0)) },
        { "south", 3 * MathF.PI / 2, v3d.directionXY(new(0, -1, 0)) },
        { "clockwise", -MathF.PI / 2, v3d.SignedAngle(new(1, 0, 0), new(0, -1, 0), new(0, 0, 1)) },
        { "same way", 1, v3d.CompareDirection(v3d.zero, new(1, 0, 0), new(2, 0, 0)) },
        { "between two pairs", 0.5f, cGameutil.scoreFromArray(5, [0, 0, 10, 1, 20, 3]) },
        { "beyond the last pair", 5, cGameutil.scoreFromArray(30, [0, 0, 10, 1, 20, 3]) },
        { "squared", 0.25f, cGameutil.scoreFromArraySqrd(25, [0, 0, 10, 1]) },
        { "behind an empty range", 0, cGameutil.GetScoreBetweenLimits(1, 2, 2, 6) },
        { "half way back", -0.5f, cGameutil.GetScoreBetweenLimits(1, 0, 2, 6) },
        { "half way ahead", 0.5f, cGameutil.GetScoreBetweenLimits(4, 0, 2, 6) },
        { "a range given backwards", 0.25f, cGameutil.limitRange(7.5f, 10, 0) },
        { "half a weight", 0.75f, cGameutil.ApplyWeight(0.5f, 0.5f) },
    };

    /// <summary>
    /// A NaN fails this comparison, so an angle whose cosine was rounded past 1 would be noticed.
    /// </summary>
    [Theory]
    [MemberData(nameof(Numbers))]
    public void Numbers_come_out_right(string name, float expected, float actual) =>
        Assert.True(MathF.Abs(expected - actual) < 1e-6f, $"{name}: {actual}");

    [Fact]
    public void Setting_a_length_on_the_ground_keeps_the_height()
    {
        v3d up = new(0, 0, 5);
        // A vector straight up has no heading on the ground to stretch, so it comes back
        // unchanged.
        Assert.Equal(new v3d(0, 0, 5), v3d.setLengthXY(ref up, 3));
        v3d run = new(3, 4, 5);
        // The ground part (3, 4) is 5 long and doubles to (6, 8); the height of 5 is not part of
        // the length.
        run.setLengthXY(10);
        Assert.Equal(0, v3d.dist(new v3d(6, 8, 5), run), 5);
    }

    [Fact]
    public void Raising_keeps_length_and_heading()
    {
        // The whole length, the root of 9 + 16 + 49 = 74, is laid flat along the old heading, so
        // the height becomes 0 and y / x stays 4 / 3.
        v3d flat = v3d.rotateZ(new v3d(3, 4, 7), 0);
        Assert.Equal(MathF.Sqrt(74), v3d.length(flat), 4);
        Assert.Equal(0, flat.vz);
        Assert.Equal(4f / 3, flat.vy / flat.vx, 4);
    }

    /// <summary>
    /// The kind tells where the nearest point lies: "p" between the ends, "s" at the start, "e" at
    /// the end. From x 14 the point stops at 10.
    /// </summary>
    [Theory]
    [InlineData(5, 5, 5, "p", true, true)]
    [InlineData(-3, 1, 0, "s", true, false)]
    [InlineData(14, 1, 10, "e", true, false)]
    public void The_nearest_point_of_a_segment_stops_at_its_ends(float x, float y, float expectedX,
        string kind, bool success, bool endless)
    {
        v3d end = new(10, 0, 0);
        cMinPath path = v3d.minPathToLine(new v3d(x, y, 0), v3d.zero, end);
        Assert.Equal((new v3d(expectedX, 0, 0), kind, success), (path.vIntercept, path.intType, path.success));
        Assert.Equal(v3d.dist(path.vIntercept, new v3d(x, y, 0)), path.dPointToIntercept);

        // Without the end check the kind stays "p", and success tells whether the point falls
        // within the segment.
        cMinPath line = v3d.minPathToLine(new v3d(x, y, 0), v3d.zero, end, noEndCheck: true);
        Assert.Equal(("p", endless), (line.intType, line.success));
    }

    [Fact]
    public void Segments_that_only_touch_do_not_cross()
    {
        v3d right = new(10, 0, 0);
        Assert.True(cGameutil.AreLinesIntersecting(v3d.zero, right, new(5, -1, 0), new(5, 1, 0), false));
        // The second segment passes through the very start of the first, which does not count as
        // crossing; the parallel pair below never meets.
        Assert.False(cGameutil.AreLinesIntersecting(v3d.zero, right, new(0, -1, 0), new(0, 1, 0), true));
        Assert.False(cGameutil.AreLinesIntersecting(v3d.zero, right, new(0, 1, 0), new(10, 1, 0), true));
    }

    [Fact]
    public void A_blocker_on_the_line_hides_the_target()
    {
        // The blocker at (5, 0, 0) is on the line and hides the target fully; the one at (0, 5, 0)
        // is far more than 0.5 away and hides nothing.
        Assert.Equal(0, cGameutil.GetDistinationVisibility(v3d.zero, new(10, 0, 0), [new(0, 5, 0), new(5, 0, 0)], 0.5f, 0));
        Assert.Equal(1, cGameutil.GetDistinationVisibility(v3d.zero, new(10, 0, 0), [new(0, 5, 0)], 0.5f, 0));
    }

    /// <summary>
    /// Whole turns are taken off until the angle fits, and both ends keep their sign: 540 gives 180
    /// and -540 gives -180. Infinity comes back as it is, since no number of turns would bring it
    /// into range.
    /// </summary>
    [Theory]
    [InlineData(540, 180)]
    [InlineData(-540, -180)]
    [InlineData(190, -170)]
    [InlineData(float.PositiveInfinity, float.PositiveInfinity)]
    public void Angles_are_brought_into_half_a_turn(float angle, float expected)
    {
        RotationHelpers.Clamp180Deg(ref angle);
        Assert.Equal(expected, angle);
    }

    [Fact]
    public void A_quarter_turn_about_the_vertical_brings_forward_to_the_right()
    {
        // Seen from the pivot the point is (0, 0, 1); a quarter turn makes that (1, 0, 0), and
        // adding the pivot gives (2, 0, 1).
        Vector3 turned = RotationHelpers.RotatePointAroundPivot(new Vector3(1, 0, 2), new Vector3(1, 0, 1),
            new Vector3(0, 90, 0));
        Assert.True(Vector3.Distance(new Vector3(2, 0, 1), turned) < 1e-5f, turned.ToString());
        Assert.Equal(Quaternion.Identity, cQuat.Normalize(new Quaternion(0, 0, 0, 20)));
    }
}
