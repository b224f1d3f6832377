/*
 * Checks how the log of runs finds the one under way at a given time, closes an open run when the
 * next begins, and drops runs on a rollback.
 */
namespace Engine.Tests;

public class RunDownTests
{
    private static RunDownMoniter Log(params (float start, float end)[] runs)
    {
        var log = new RunDownMoniter();
        foreach ((float start, float end) in runs)
        {
            log.StartRunDown(null!, start);
            log.EndRunDown(end);
        }
        return log;
    }

    /// <summary>
    /// Both ends of a run are inclusive: 10 and 13 still find one. At 11.5 both runs are under way,
    /// and the one that began at 11 is returned.
    /// </summary>
    [Theory]
    [InlineData(9.9f, null)]
    [InlineData(10, 10f)]
    [InlineData(11.5f, 11f)]
    [InlineData(13, 11f)]
    [InlineData(13.1f, null)]
    public void The_later_of_two_overlapping_runs_counts(float time, float? start) =>
        Assert.Equal(start, Log((10, 12), (11, 13)).GetCurrentRundown(time)?.startTime);

    [Fact]
    public void A_new_run_closes_the_one_under_way()
    {
        var log = new RunDownMoniter();
        log.StartRunDown(null!, 1);
        log.StartRunDown(null!, 3);

        // Single also shows that the run begun at 3 is not listed while it is still open.
        Assert.Equal(3, Assert.Single(log.RunDownsInMatch).endTime);
    }

    [Fact]
    public void A_rollback_keeps_only_what_was_over()
    {
        RunDownMoniter log = Log((1, 2), (3, 5), (6, 7));
        // The run from 3 to 5 ends exactly at the rollback time and goes too, so only an end
        // before 5 survives.
        log.RollBackRundown(5);
        Assert.Equal(1, Assert.Single(log.RunDownsInMatch).startTime);
    }
}
