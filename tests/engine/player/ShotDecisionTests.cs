/*
 * Checks how a player judges and takes a shot: the kind of shot, the range, whether he can strike
 * first time, what the chance is worth and where the ball goes. xUnit builds a new instance for
 * each case, so the bench and the striker are fresh, and the constructor has already placed him at
 * 30 and set his decision weights. A test then moves the ball, an opponent or his facing and asks
 * him. Shots involve chance, so those tests take many of them and check a count or a set of
 * outcomes.
 */
namespace Engine.Tests;

public class ShotDecisionTests
{
    private readonly PitchBench bench = new();
    private readonly cPlayer striker;

    public ShotDecisionTests()
    {
        striker = bench.Stand(bench.HomePlayer(9), 30);
        cMatchSetup.ModDecisionWeights(striker);
    }

    [Theory]
    [InlineData(0.2f, cSoccerEngine.shotTypes.KICK)]
    [InlineData(0.5f, cSoccerEngine.shotTypes.VOLLEY)]
    [InlineData(1, cSoccerEngine.shotTypes.DIVING_HEADER)]
    [InlineData(1.3f, cSoccerEngine.shotTypes.HEADER)]
    public void The_balls_height_makes_the_shot(float height, cSoccerEngine.shotTypes expected)
    {
        bench.PutBall(30, 0, height);
        Assert.Equal(expected, striker.selectShotType(0));
    }

    /// <summary>
    /// The first pair is the range on the ground, between 27 and 29 metres. The last pair stands
    /// almost on the goal line, where 3 across is between the posts and 4 is beyond the post at
    /// 3.66.
    /// </summary>
    [Theory]
    [InlineData(0, 27, 0, true)]
    [InlineData(0, 29, 0, false)]
    [InlineData(1, 13, 0, false)] // too far for a header
    [InlineData(0, 2, 9, false)] // no angle left
    [InlineData(0, 0.2f, 4, false)]
    [InlineData(0, 0.2f, 3, true)]
    public void Only_some_places_are_in_range(float height, float along, float across, bool expected) =>
        Assert.Equal(expected, striker.inShootingRange(new v3d(0, 0, height), new v3d(along, across, 0)));

    [Theory]
    [InlineData(0.5f, 0.2f, 1, false)] // there is no time to prepare
    [InlineData(0.5f, 0.5f, 1, true)]
    [InlineData(0.5f, 0.5f, -1, false)] // with his back to the goal
    [InlineData(2.6f, 0.5f, -1, true)] // but he can head it
    public void A_ball_is_struck_first_time_when_he_is_ready_for_it(float height, float seconds, int facing, bool expected)
    {
        bench.PutBall(30, 0, height);
        striker.rot = cRot.constRot(facing * bench.Home.goalDirection * MathF.PI / 2, 0, 5);
        Assert.Equal(expected, striker.CanShootFirstTime(seconds));
    }

    [Fact]
    public void An_open_goal_is_worth_more_than_anything()
    {
        bench.PutBall(30);
        // Away player 1 is sent out to the side at the halfway line, which leaves the goal open.
        // The worth has to be read before player 4 steps in front of the striker, because the same
        // bench serves both readings.
        bench.Stand(bench.AwayPlayer(1), 0, 30);
        float open = Worth();
        bench.Stand(bench.AwayPlayer(4), 36);
        float blocked = Worth();

        Assert.Equal(10000, open);
        Assert.InRange(blocked, 1, 9000);
    }

    [Theory]
    [InlineData(TeamID.HOME, 1)]
    [InlineData(TeamID.AWAY, -1)]
    public void Most_shots_go_between_the_posts_at_both_ends(TeamID side, int end)
    {
        cPlayer shooter = bench.Match.teams[side].teamPos[9];
        (bench.Match.teamVal, bench.Match.playerOnBall) = (side, shooter.playerNum);
        int between = 0;
        for (int i = 0; i < 30; i++)
        {
            // This gives -12, 0 and 12 in turn, so ten shots are taken from each of three places.
            float y = i % 3 * 12 - 12;
            bench.Stand(shooter, 33 * end, y);
            bench.PutBall(33 * end, y);
            shooter.shoot(new cActionShoot { goalDirection = shooter.team.goalDirection });
            float time = 0;
            // The flight is sampled every sixtieth of a second until the ball reaches the goal
            // line at 45. A time of 3 or more means that it never got there, and such a shot does
            // not count.
            while (time < 3 && bench.Match.ball.getPosition(time).vx * shooter.team.goalDirection < 45)
                time += 1 / 60f;
            v3d crossing = bench.Match.ball.getPosition(time);
            // A goal is 7.32 m wide and 2.44 m high, so 3.66 is the distance from its middle to a
            // post.
            if (time < 3 && MathF.Abs(crossing.vy) < 3.66f && crossing.vz < 2.44f)
                between++;
        }
        // At least 16 of 30 is more than half, which leaves room for shots that miss by chance.
        Assert.InRange(between, 16, 30);
    }

    [Fact]
    public void A_tap_in_keeps_off_the_post()
    {
        bench.PutBall(43.5f, 3.16f);
        cPlayer.cShotAimRes aim = striker.GetShotAim(bench.Home.goalDirection, striker.getVecToGoal(0),
            1.5f, cSoccerEngine.shotTypes.KICK, 0);
        // The ball lies at 3.16, half a metre inside the post, yet the aim is moved to 2.66, a
        // full metre inside it. The kick that was asked for also comes back as a placed shot.
        Assert.Equal(2.66f, MathF.Abs(aim.aimPos.vy), 3);
        Assert.Equal(cSoccerEngine.shotTypes.PLACED, aim.shotType);
    }

    [Theory]
    [InlineData(actions.PASS, 31, true)]
    [InlineData(actions.PASS, 10, false)] // nobody is near enough to hurry him
    [InlineData(actions.DRIBBLE, 31, false)] // he has chosen his moment
    public void Only_a_defender_at_hand_spoils_a_shot_and_only_one_struck_first_time(
        actions before, float defenderAt, bool isSpoilt)
    {
        bench.PutBall(30);
        // All opponents are first sent far away, so that player 4 alone can put the striker under
        // pressure.
        foreach (cPlayer opponent in bench.Away.players.Values)
            bench.Stand(opponent, -30, 25);
        bench.Stand(bench.AwayPlayer(4), defenderAt);
        // The previous action decides whether the shot counts as first time: after a pass it does,
        // after his own dribble it does not.
        bench.Match.prevAction = before;
        var meant = new v3d(45 * bench.Home.goalDirection, 2, 1);
        var strayed = new v3d(45 * bench.Home.goalDirection, 3, 1);
        var shot = new ShotAtGoal(striker, new cActionShoot { goalDirection = bench.Home.goalDirection });

        v3d aim = shot.AimUnderPressure(new cPlayer.cShotAimRes { aimPos = meant, pos = strayed });

        // The two candidate points are 1 m apart, so an aim more than 0.3 m from the meant one has
        // been pulled off it.
        Assert.Equal(isSpoilt, v3d.dist(aim, meant) > 0.3f);
    }

    private float Worth() => striker.CheckShoot(1, null, cSoccerEngine.shotTypes.KICK, 0);

    [Fact]
    public void A_shot_that_must_miss_passes_the_goal_on_either_side()
    {
        var sides = new HashSet<bool>();
        for (int shot = 0; shot < 100; shot++)
        {
            // The ball has flown off with the last shot, so it is put back to give each one the
            // same start.
            bench.PutBall(34);
            cPlayResult result = striker.shoot(new cActionShoot
            {
                specialType = cSoccerEngine.specialShotTypes.PEN, goalDirection = bench.Home.goalDirection, forceMiss = true,
            });
            Assert.NotEqual(engineStates.GOAL, result.engineStateVal);
            // Not every result has to carry an end position, and those without one are passed
            // over. The set then holds true and false only if shots went by on both sides.
            if (result.engineStateInfo?.ContainsKey("shotEndPos") == true)
                sides.Add(result.engineStateInfo.GetVec("shotEndPos").vy > 0);
        }

        Assert.Equal(2, sides.Count);
    }
}
