/*
 * Checks how a ball remembers its flights over absolute time, so that play can be rolled back and
 * replayed. KickAt moves the clock and kicks from where the ball is then; chopEnd takes back later
 * kicks and chopStart forgets early ones. The current match, the clock and the hooks on cBall are
 * shared, so they are put back when a test is done.
 */
namespace Engine.Tests.Foundation;

public sealed class BallHistoryTests : IDisposable
{
    private readonly cMatch? before = cMatch.instance;
    private readonly cMatch match = new();
    private readonly cBall ball;
    private readonly List<int> removed = [];

    public BallHistoryTests()
    {
        Match.SimTime = 0;
        cMatch.instance = match;
        ball = new cBall(match);
        ball.initState();
        cBall.OnSectionRemoved = removed.Add;
    }

    public void Dispose()
    {
        cBall.OnSectionRemoved = null;
        Match.SimTime = 0;
        cMatch.instance = before!;
    }

    private void KickAt(float time, v3d velocity)
    {
        // Both clocks have to move together, and before getPosition(0), which asks for the place
        // at the present time.
        Match.SimTime = match.time = time;
        ball.kickP3d(ball.getPosition(0), velocity);
    }

    [Fact]
    public void A_new_kick_replaces_only_the_future()
    {
        KickAt(8, new v3d(5, 0, 8));
        v3d past = ball.getPositionAbs(9);

        KickAt(10, new v3d(0, 5, 0));
        Assert.Empty(removed);
        Assert.Equal(past, ball.getPositionAbs(9));
        Assert.Equal(10, ball.kickTime);

        // A kick at the very same time takes the place of the one before, so section 2 is reported
        // as removed; the kick two seconds after the first removed nothing.
        KickAt(10, new v3d(0, -5, 0));
        Assert.Equal([2], removed);
        Assert.True(ball.getPositionAbs(11).vy < 0);
    }

    [Fact]
    public void A_rollback_brings_the_old_ball_back()
    {
        KickAt(2, new v3d(10, 0, 0));
        v3d before = ball.getPositionAbs(3);
        KickAt(3, new v3d(0, 10, 0));
        ball.chopEnd(2.5f);
        Assert.Equal(2, ball.sections.Count);
        Assert.Equal(before, ball.getPositionAbs(3));
    }

    [Fact]
    public void The_old_ball_bounces_on_when_no_other_kick_follows()
    {
        KickAt(2, new v3d(10, 0, 8));
        // The way is recorded for times 2 to 9 before the second kick, then compared exactly after
        // the rollback.
        v3d[] way = [.. Enumerable.Range(2, 8).Select(time => ball.getPositionAbs(time))];
        KickAt(3, new v3d(0, 10, 0));
        ball.chopEnd(2.5f);
        Assert.Equal(way, Enumerable.Range(2, 8).Select(time => ball.getPositionAbs(time)));
        Assert.All(way, place => Assert.True(place.vz >= 0));
    }

    [Fact]
    public void Old_flights_are_forgotten_but_never_the_last()
    {
        KickAt(5, new v3d(1, 0, 0));
        KickAt(9, new v3d(1, 0, 0));
        // The flight from 5 is still in force at 6, so only the state before it goes. The result
        // tells whether anything was removed.
        Assert.True(ball.chopStart(6));
        Assert.Equal(2, ball.sections.Count);
        Assert.True(ball.chopStart(1000));
        Assert.False(ball.chopStart(1000));
        Assert.Single(ball.sections);
    }

    [Fact]
    public void The_drawn_path_ends_with_the_first_bounce_even_when_play_goes_on_to_another_state()
    {
        cBall.ShownPosition = static _ => Vector3.Zero;
        KickAt(2, new v3d(10, 0, 8));
        Match.SimTime = match.time = 5;
        ball.DisplaySectionAtTime(0.2f);
        cBall.ShownPosition = null;
        // A lift of 8 comes down after 2·8 / 9.81 = 1.63 s, although the clock already stands 3 s
        // after the kick.
        Assert.True(ball.lastDrawnSection!.t > 1.5f);
    }

    [Fact]
    public void Absolute_questions_leave_the_clock_alone()
    {
        KickAt(7, new v3d(3, 0, 0));
        ball.getVelocityAbs(7.5f);
        Assert.Equal(7, Match.SimTime);
    }
}
