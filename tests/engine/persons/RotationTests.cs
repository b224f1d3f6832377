/*
 * Checks turning, in radians, on cRot: that turns end where they should, take equally long both
 * ways and follow a run. Angles are compared by wrapping their difference with cRot.clamp, so
 * directions a full circle apart count as equal.
 */
namespace Engine.Tests.Persons;

public class RotationTests
{
    private const float Pi = MathF.PI;

    /// <summary>
    /// From 3 to -3 the short way leads over Pi and measures only about 0.28. The last three rows
    /// start with a turn already under way, once against the way to go.
    /// </summary>
    [Theory]
    [InlineData(0f, 1.5f, 0f)]
    [InlineData(0f, -1.5f, 0f)]
    [InlineData(3f, -3f, 0f)]
    [InlineData(0.5f, 2.5f, 1f)]
    [InlineData(0.5f, -2f, 1f)]
    [InlineData(0f, 0.2f, 2.5f)]
    public void A_turn_ends_on_its_target(float from, float to, float rate)
    {
        cRot quickest = cRot.moveTo(from, to, rate, 0f, 0, cRot.maxSpeed, cRot.maxAcc);
        Assert.True(MathF.Abs(cRot.clamp(quickest.angle(quickest.stop) - to)) < 0.05f,
            $"quickest ends at {quickest.angle(quickest.stop)}");
        Assert.InRange(quickest.stop, 0f, 2.5f);

        cRot inTime = cRot.moveToTime(from, to, rate, 1f, 0, 30f, 60f);
        Assert.True(MathF.Abs(cRot.clamp(inTime.angle(1f) - to)) < 0.05f, $"in time ends at {inTime.angle(1f)}");
    }

    [Fact]
    public void Turning_left_takes_as_long_as_turning_right()
    {
        Assert.Equal(cRot.turnTime(0f, 1f, 0f, 3f, 30f, 0), cRot.turnTime(0f, -1f, 0f, 3f, 30f, 0), 4);
        Assert.True(cRot.turnTime(0f, -0.05f, 0f, 3f, 30f, 0) > 0f);
    }

    /// <summary>
    /// The arc from 0 to -0.1 goes almost all the way round and so contains Pi, and the one from
    /// 2.5 to -2.5 passes over Pi.
    /// </summary>
    [Theory]
    [InlineData(1f, 0f, 2f, true)]
    [InlineData(-1f, 0f, 2f, false)]
    [InlineData(Pi, 0f, -0.1f, true)]
    [InlineData(3f, 2.5f, -2.5f, true)]
    public void Arcs_run_counter_clockwise(float angle, float from, float to, bool inside)
    {
        Assert.Equal(inside, cRot.insideArc(angle, from, to));
    }

    [Fact]
    public void A_runner_faces_the_way_he_runs()
    {
        Match.SimTime = 1f;
        var run = new cNewRun(new EntityId(7), v3d.zero, 1f);
        run.moveTo(new v3d(20f, 0f, 0f), 8f, 10f);
        run.moveTo(new v3d(20f, -30f, 0f), 8f, 10f);
        cRot rot = cRot.rotFromRun(run, 0f, 10f);
        // The first time falls on the leg along x, the second on the leg after the right-angled
        // turn.
        foreach (float t in new[] { 1.5f, 5.5f })
            Assert.True(MathF.Abs(cRot.clamp(rot.angle(t) - cRot.GetAngleFromDirection(run.velocity(t)))) < 0.3f,
                $"looks away at {t}");
        // The clock is static, so it is put back for whatever runs next.
        Match.SimTime = 0f;
    }

    [Fact]
    public void Wrapping_ends_for_every_number()
    {
        Assert.Equal(3.2f - 2f * Pi, cRot.clamp(3.2f), 4);
        // At this size, subtracting 2 Pi changes nothing in a float, so wrapping by repeated
        // subtraction would never end.
        Assert.InRange(cRot.clamp(1e30f), -Pi - 0.001f, Pi + 0.001f);
        Assert.Equal(0f, cRot.clamp(float.NaN));
    }
}
