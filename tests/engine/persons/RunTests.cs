/*
 * Checks how a single run is planned, cut, extended and stored, without a person or a match around
 * it. RunningAt supplies a runner who is at (-10, 4) at time 2 with a given velocity, and the
 * tests append orders to that run and read positions in absolute time. The last test checks the
 * acceleration formulas by themselves.
 */
namespace Engine.Tests.Persons;

public class RunTests
{
    private const float Frame = 1f / 60f;

    public RunTests() => Match.SimTime = 0f;

    private static cNewRun RunningAt(float vx, float vy)
    {
        var run = new cNewRun(new EntityId(7), new v3d(-10f, 4f, 0f), 1f);
        // The section starts one second's travel back, so that it ends at the common point: with
        // vx = 6 he goes from -16 to -10 between times 1 and 2.
        run.addSection(1f, new v3d(-10f - vx, 4f - vy, 0f), new v3d(vx, vy, 0f));
        return run;
    }

    [Theory]
    [InlineData(0f, 0f, 12f, -5f)]
    [InlineData(6f, 0f, 20f, 0f)]
    [InlineData(6f, 3f, 20f, 0f)]
    [InlineData(-5f, 5f, 3f, 1f)]
    [InlineData(0f, 7f, 8f, -2f)]
    public void A_runner_arrives_whatever_way_he_was_going(float vx, float vy, float dx, float dy)
    {
        var target = new v3d(-10f + dx, 4f + dy, 0f);
        foreach (string plan in new[] { "at speed", "to a stop", "in time" })
        {
            cNewRun run = RunningAt(vx, vy);
            switch (plan)
            {
                case "at speed": run.moveTo(target, 8f, 10f); break;
                case "to a stop": run.moveToX(target, 0f, 8f, 10f); break;
                case "in time": run.moveToTime(target, 5f, 10f); break;
            }

            Assert.True(v3d.dist(run.endPosition(), target) < 0.1f, $"{plan}: ended at {run.endPosition()}, not at {target}");
            if (plan == "to a stop")
                Assert.True(v3d.length(run.endVelocity()) < 2.5f, $"still runs at {run.endVelocity()}");
            // Starts at 2, where the planned part begins, and allows 15 m/s, or 0.25 m a frame.
            for (float t = 2f; t < run.stop; t += Frame)
                Assert.True(v3d.dist(run.positionAbs(t), run.positionAbs(t + Frame)) < 15f * Frame, $"{plan}: jumps at {t}");
        }
    }

    [Fact]
    public void A_cut_run_does_not_come_back_to_life_when_its_end_moves_later()
    {
        cNewRun run = RunningAt(0f, 0f);
        run.moveToX(new v3d(30f, 4f, 0f), 0f, 8f, 10f);
        run.chopEnd(3f);
        v3d seen = run.positionAbs(3f);
        // Moving the end from 3 to 8 must stretch the stop, not bring back the part of the run
        // that was cut off.
        run.FinishAtTime(8f);
        Assert.Equal(seen, run.positionAbs(8f));
    }

    [Fact]
    public void Momentum_carries_a_runner_on_for_a_moment()
    {
        cNewRun run = RunningAt(6f, 0f);
        run.FinishAtTime(2.5f);
        // Keeping 6 m/s for the half second would give 3 m, so the range demands that he slows
        // down but does not stop dead.
        Assert.InRange(run.endPosition().vx, -10f + 1.5f, -10f + 2.9f);
    }

    [Fact]
    public void A_saved_section_does_not_see_what_was_planned_after_it()
    {
        cNewRun run = RunningAt(0f, 0f);
        run.moveTo(new v3d(10f, 4f, 0f), 8f, 10f);
        cRunSection saved = run.sections[^1];
        // Time 20 lies well beyond the plan, where a section that looked at its run's later
        // entries would give a different answer after standStill.
        v3d before = saved.EvaluatePosition(20f);
        run.standStill(1f, true);
        Assert.Equal(before, saved.EvaluatePosition(20f));
    }

    [Fact]
    public void Pieces_of_one_manoeuvre_share_a_section_only_within_their_timeline()
    {
        cNewRun run = RunningAt(3f, 0f);
        int sections = run.sectionCount;
        run.runToStandstill(5f);
        run.standStill(1f, true);
        Assert.Equal(sections + 1, run.sectionCount);
        // Under a new timeline the same order must open a section of its own; before that, braking
        // and standing shared one.
        Match.TimelineID++;
        run.standStill(1f, true);
        Assert.Equal(sections + 2, run.sectionCount);
    }

    /// <summary>
    /// From rest at 10 m/s² he reaches 9 m/s after 0.9 s and 4.05 m. The remaining 0.1 s adds 0.9
    /// m, making 4.95; with 1.1 s left it is 9.9 m, making 13.95.
    /// </summary>
    [Theory]
    [InlineData(1f, 4.95f)]
    [InlineData(2f, 13.95f)]
    public void Speeding_up_takes_the_distance_and_the_time_that_belong_together(float time, float distance)
    {
        Assert.Equal(distance, PlayerMovementModel.CalculateDistanceOfAcceleratedMovementOverTime(time, 0f, 9f, 10f), 3);
        Assert.Equal(time, PlayerMovementModel.CalculateTimeOfAcceleratedMovementOverDistance(distance, 0f, 9f, 10f), 3);
    }
}
