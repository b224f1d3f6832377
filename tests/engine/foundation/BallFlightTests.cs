/*
 * Pins down the flight of a kicked ball: rolling, bouncing, curl, and contact with net, boards,
 * stand, goal frame and pitch lines. Kick turns a start and a velocity into a p3d whose sections
 * are worked out in advance; position and velocity then answer for a time after the kick. The
 * crossing tests go through Sampled instead, which checks a short straight path against the pitch.
 * The ball needs a current match and clock, so the constructor sets both and Dispose puts the
 * earlier match back.
 */
namespace Engine.Tests.Foundation;

public sealed class BallFlightTests : IDisposable
{
    private readonly cMatch? before = cMatch.instance;
    private readonly cBall ball;

    public BallFlightTests()
    {
        Match.SimTime = 0;
        cMatch.instance = new cMatch();
        ball = new cBall(cMatch.instance);
    }

    public void Dispose()
    {
        Match.SimTime = 0;
        cMatch.instance = before!;
    }

    private static p3d Kick(v3d from, v3d velocity, v3d bend = default, bool checkSides = false)
    {
        p3d flight = new(from, velocity, -1);
        // The bend has to be added before the sections are worked out, since they are computed
        // from the force.
        flight.addForce(bend);
        flight.preCalcSections(false, checkSides);
        return flight;
    }

    private static void Near(v3d expected, v3d actual, float tolerance = 0.006f) =>
        Assert.True(v3d.dist(expected, actual) < tolerance, $"expected {expected:0.000}, was {actual.ToString("0.000")}");

    [Fact]
    public void A_ball_put_down_stays_there()
    {
        p3d flight = Kick(new v3d(3, 4, 0), v3d.zero);
        Assert.Single(flight.sections);
        Assert.Equal(new v3d(3, 4, 0), flight.position(100));
    }

    [Fact]
    public void A_pass_along_the_ground_rolls_to_a_stop()
    {
        p3d flight = Kick(new v3d(-10, 0, 0), new v3d(10, 0, 0));
        Assert.Equal(2, flight.sections.Count);
        Assert.True(flight.sections[0].grounded);
        // The numbers fit a speed of 10·e^(-t/2). It falls to 0.01 at t = 2·ln 1000 = 13.8155,
        // after (10 - 0.01) / 0.5 = 19.98 of way, and the start at -10 makes that 9.98.
        Assert.Equal(13.8155f, flight.sections[1].t, 3);
        Near(new v3d(9.98f, 0, 0.05f), flight.sections[1].pos);
        Near(new v3d(10, 0, 0), flight.position(60));
        Near(new v3d(0.01f, 0, 0), flight.sections[1].vel, 0.0001f);
    }

    [Fact]
    public void A_lofted_ball_lands_and_bounces()
    {
        p3d flight = Kick(v3d.zero, new v3d(10, 0, 10));
        cCurveSection bounce = flight.sections[1];
        // Without drag on the height, the ball lands after 2·10 / 9.81 = 2.0387 s. Along the
        // ground the speed drops to 10·e^(-2.0387/4) = 6.007, which makes (10 - 6.007) / 0.25 =
        // 15.97 of way. The bounce keeps 0.9 of the speed along the ground (5.406) and turns half
        // of the landing speed upwards (5).
        Assert.Equal(2.0387f, bounce.t, 3);
        Near(new v3d(15.97f, 0, 0.05f), bounce.pos);
        // Just before the bounce, because at bounce.t itself the next section already answers.
        Near(new v3d(6.007f, 0, -10), flight.velocity(bounce.t - 0.0001f));
        Near(new v3d(5.406f, 0, 5), bounce.vel);
        Assert.Equal(12, flight.sections.Count);
        Assert.True(flight.sections[^1].vel.vz < 0, "the last segment keeps its landing speed");
    }

    /// <summary>
    /// The constructor applies a bounce itself: 4 · 0.9 = 3.6, and -2 becomes 1.
    /// </summary>
    [Fact]
    public void A_ball_kicked_into_the_grass_comes_up_at_once() =>
        Assert.Equal(new v3d(3.6f, 0, 1), new p3d(v3d.zero, new v3d(4, 0, -2), -1).kickVelocity);

    [Fact]
    public void A_hardly_lifted_ball_rolls()
    {
        p3d flight = Kick(v3d.zero, new v3d(5, 0, 0.05f));
        // Any lift makes the first section a flight, but this one is too slight for a row of
        // bounces: two sections, against twelve for the lofted ball.
        Assert.False(flight.sections[0].grounded);
        Assert.Equal(2, flight.sections.Count);
    }

    [Fact]
    public void Curl_bends_only_until_the_first_bounce()
    {
        p3d flight = Kick(v3d.zero, new v3d(10, 0, 8), bend: new v3d(0, 3, 0));
        Assert.True(flight.sections[1].pos.vy > 1);
        Assert.All(flight.sections.Skip(1), section => Assert.Equal(new v3d(0, 0, -9.81f), section.force));
    }

    [Theory]
    [InlineData(30, 1, 25, 5, 46.95f)]
    [InlineData(-30, -2, -25, 4, -46.95f)]
    public void The_net_keeps_a_goal_in(float x, float y, float speed, float lift, float netX)
    {
        p3d flight = Kick(new v3d(x, y, 0), new v3d(speed, 0, lift));
        cCurveSection contact = flight.sections.First(section => section.collision);
        // The contact lies slightly in front of the net. Absolute values let one check serve both
        // ends of the pitch.
        Assert.InRange(MathF.Abs(netX) - MathF.Abs(contact.pos.vx), 0.05f, 0.15f);
        Assert.All(flight.sections, section => Assert.True(MathF.Abs(section.pos.vx) < 46.95f));
        Assert.True(MathF.Abs(flight.position(20).vx) > 45, "the ball lies in the goal");
    }

    [Fact]
    public void A_wide_shot_comes_back_off_the_boards()
    {
        p3d flight = Kick(new v3d(30, 10, 0), new v3d(25, 0, 0));
        cCurveSection contact = flight.sections.First(section => section.collision);
        Assert.InRange(contact.pos.vx, 49.8f, 50);
        Assert.True(contact.vel.vx < 0);
    }

    [Fact]
    public void A_ball_over_the_boards_stays_behind_them()
    {
        // With a lift of 12 the ball clears the boards but not the stand behind, so it comes to
        // lie between them; the next test reaches the stand with 14.
        p3d flight = Kick(new v3d(40, 12, 0), new v3d(30, 5, 12), checkSides: true);
        Assert.InRange(flight.position(20).vx, 48.9f, 68.7f);
    }

    [Fact]
    public void A_ball_over_everything_comes_back_off_the_stand()
    {
        p3d flight = Kick(new v3d(40, 12, 0), new v3d(30, 5, 14), checkSides: true);
        cCurveSection contact = flight.sections.First(section => section.collision);
        v3d into = flight.velocity(contact.t - 0.0001f);
        Assert.Equal(68.7f, contact.pos.vx, 2);
        // The stand turns the speed towards it round and keeps 0.36 of it, keeps 0.9 of the
        // sideways speed and leaves the vertical speed alone.
        Near(new v3d(-0.36f * into.vx, 0.9f * into.vy, into.vz), contact.vel, 0.01f);
        Near(flight.position(contact.t - 0.0001f), contact.pos, 0.05f);
    }

    [Fact]
    public void A_kick_gives_the_same_flight_on_every_machine()
    {
        p3d flight = Kick(new v3d(1.3f, -7, 0.2f), new v3d(21, 3, 6), new v3d(0.3f, 2, 0));
        cCurveSection bounce = flight.sections[1];
        // No tolerance here: even a reordered sum in the flight code can change the last digits
        // and fail this test.
        Assert.Equal([1.25571299f, 24.1062183f, -2.6053896f, 14.0203838f, 3.38976789f],
            new[] { bounce.t, bounce.pos.vx, bounce.pos.vy, bounce.vel.vx, bounce.vel.vy });
    }

    /// <summary>
    /// The first number is 2 for a goal and 0 for the rest of the goal line. Being beside the posts
    /// (y = 10) or over the bar (z = 3) is enough to lose the goal.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 2, 1)]
    [InlineData(10, 1, 0, 1)]
    [InlineData(1, 3, 0, 1)]
    public void Crossing_the_goal_line_is_a_goal_only_between_the_posts(float y, float z, int line, int side)
    {
        cCollisionInfo? crossing = Sampled(new v3d(44, y, z), new v3d(46, y, z));
        Assert.True(crossing!.hitBoundary);
        Assert.Equal([line, side], crossing.boundaryInfo);
        Assert.Equal(45.11f, crossing.pPos.vx, 3);
    }

    [Fact]
    public void Crossing_a_touchline_tells_which_one() =>
        Assert.Equal([1, 0], Sampled(new v3d(0, -31, 0), new v3d(0, -33, 0))!.boundaryInfo);

    [Theory]
    [InlineData(3.56f, 1, 1)]
    [InlineData(-3.56f, 1, 0)]
    [InlineData(0, 2.5f, 2)]
    public void A_shot_on_the_frame_names_the_part_it_hit(float y, float z, int part)
    {
        ball.kick(Kick(new v3d(40, y, z), new v3d(20, 0, 0)));
        cCollisionInfo contact = Sampled(new v3d(44, y, z), new v3d(46, y, z))!;
        Assert.False(contact.hitBoundary);
        Assert.Equal(part, contact.postIndex);
        Assert.True(contact.pVel.vx < 0);
        // The frame takes half of the speed away, whichever part is hit.
        Assert.Equal(v3d.length(contact.vel) / 2, v3d.length(contact.pVel), 3);
    }

    [Fact]
    public void A_ball_caught_in_the_net_never_falls_through_the_ground()
    {
        for (int i = 0; i < 2000; i++)
        {
            // The index runs through 10 · 10 · 20 different kicks. Kick 1234, for example, has the
            // velocity 18, 3.2, 6.6.
            p3d flight = Kick(new v3d(28.6f, -4.9f, 0.1f), new v3d(14 + i % 10, 2 + i / 10 % 10 * 0.4f, 3 + i / 100 * 0.3f));
            for (float t = 0; t < 8; t += 0.25f)
                Assert.True(flight.position(t).vz > -0.05f, $"kick {i} is at {flight.position(t)} after {t} s");
        }
    }

    private cCollisionInfo? Sampled(v3d from, v3d to)
    {
        // A ball that already has sections keeps them, so a kick made beforehand still counts.
        if (ball.sections.Count == 0)
            ball.initState();
        return p3d.collidePoints([from, to], ball, 2, true, 0.1f, 0);
    }
}
