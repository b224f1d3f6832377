/*
 * Checks how a keeper saves, parries, charges and punches, with HomePlayer(9) as the striker
 * against AwayPlayer(1). Shots come in two ways: Dive builds the flight by hand and asks checkDive
 * alone, while IsSaved plays a whole kick and looks at the state that results. Both use the shared
 * keeper, whose position and independents outlast a shot. IsSaved puts him back before each kick;
 * Dive does not, so a test that calls it repeatedly has to do that itself.
 */
namespace Engine.Tests;

public class KeeperTests
{
    private readonly PitchBench bench = new();
    private readonly cPlayer striker, keeper;

    public KeeperTests()
    {
        ModularMatchLoader.LoadInMatchDelegates();
        striker = bench.Stand(bench.HomePlayer(9), 25);
        keeper = bench.Stand(bench.AwayPlayer(1), 43.5f);
    }

    /// <summary>
    /// At a speed of 27 a shot from 25 takes about 0.75 s to the corner, one from 36 only about
    /// 0.35 s. The dive is shown in both cases, even when it fails; once he is set to DIVING, the
    /// same shot gives neither a save nor a dive.
    /// </summary>
    [Theory]
    [InlineData(25, true)]
    [InlineData(36, false)] // too soon in the corner for him
    public void A_keeper_saves_what_he_reaches_and_dives_once(float x, bool saves)
    {
        Assert.Equal((saves, true), Dive(x));
        keeper.setIndependent(indyTypes.DIVING, bench.Match.time, bench.Match.time + 2, false);
        Assert.Equal((false, false), Dive(x));
    }

    [Fact]
    public void He_saves_a_ball_that_is_passed_at_the_goal_as_often_as_a_shot()
    {
        int passed = 0, shot = 0, tries = 0;
        for (float x = 30; x <= 36; x += 1)
        {
            for (float y = -3; y <= 3; y += 1.5f, tries++)
            {
                if (IsSaved(x, y, aim => striker.spaceBallCustom(new(aim, v3d.vNull, 0) { speedRange = new cRange(1, 0) })))
                    passed++;
                if (IsSaved(x, y, aim => striker.shoot(new() { HasInput = true, Target = aim, Speed = 27 })))
                    shot++;
            }
        }
        // The grid has 7 x 5 = 35 tries and the divisions drop fractions, so more than 7 passed
        // balls must be saved and the two counts must differ by less than 11.
        Assert.True(passed > tries / 5 && Math.Abs(passed - shot) < tries / 3,
            $"Of {tries} balls he saves {passed} passed and {shot} shot.");
    }

    [Theory]
    [InlineData(-44.5f, 0.3f)]
    [InlineData(-43.5f, 1.5f)]
    [InlineData(-41, 0.5f)]
    public void A_ball_that_he_parries_does_not_go_into_his_goal(float x, float height)
    {
        var rand = new DeterministicRandom(5);
        for (int i = 0; i < 300; i++)
        {
            // The remainders by 7, 5 and 3 combine into 105 different cases, so 300 rounds try
            // each of them at least twice.
            var ball = new v3d(x, i % 7 - 3, height);
            v3d way = new Parry(ball, new v3d(-25, i % 5 - 2, 0), new v3d(0, i % 3 - 1, 0), rand).Velocity(0.5f);
            // Time until the ball is level with the goal line at -45, negative when it flies away
            // from it. A ball that gets there must be wide of a post (3.66) or above the bar
            // (2.44) at that moment; the squared term is its fall, about 1.2 m after half a
            // second.
            float seconds = (-45 - x) / way.vx;
            Assert.False(seconds > 0 && MathF.Abs(ball.vy + way.vy * seconds) < 3.66f
                && height + way.vz * seconds - 4.9f * seconds * seconds < 2.44f, $"{ball} goes {way}.");
        }
    }

    [Fact]
    public void The_better_he_is_the_more_he_saves_from_afar()
    {
        int[] saves = [Saves(0.1f), Saves(0.5f), Saves(0.9f)];
        Assert.True(saves[0] < saves[1] && saves[1] <= saves[2], $"Of 60 shots they save {string.Join(", ", saves)}.");

        int Saves(float skill)
        {
            keeper.attributes.shotStopping.value = skill;
            // The remainder and the quotient by 6 spread the shots over 6 distances and 10
            // sideways places, the same for each skill. IsSaved's own aim is ignored for one
            // closer to the post.
            return Enumerable.Range(0, 60).Count(i => IsSaved(24 + i % 6, i / 6 - 5,
                _ => striker.shoot(new() { HasInput = true, Target = bench.Point(45, 3.3f, 1), Speed = 29 })));
        }
    }

    [Fact]
    public void He_leaps_no_faster_than_he_runs()
    {
        const float Leap = 0.35f;
        float fastest = 0;
        for (float x = 20; x < 40; x++)
        {
            Dive(x);
            // Takes his mean speed over each window of 0.35 s. Below, the lower bound of 2 proves
            // that he moved at all, and the upper one allows 5% over his running speed.
            for (float time = 0; time < 1; time += 0.05f)
                fastest = MathF.Max(fastest, v3d.dist(keeper.getPosition(time), keeper.getPosition(time + Leap)) / Leap);
            bench.Stand(keeper, 43.5f);
            keeper.ChopIndyListAtEnd(0);
        }
        Assert.InRange(fastest, 2, 1.05f * keeper.maxSpeed());
    }

    [Fact]
    public void He_who_misreads_a_penalty_chooses_a_side_by_lot_and_leaves_the_middle_open()
    {
        keeper.attributes.savingPenalties.value = -1;
        int left = 0, away = 0;
        for (int i = 0; i < 40; i++)
        {
            (bool saves, _) = Dive(34, 0, isPenalty: true);
            // The ball comes down the middle, so his sideways distance after 0.4 s tells whether
            // he has left its path.
            float beside = MathF.Abs(keeper.getPosition(0.4f).vy);
            Assert.False(saves && beside > 0.6f, $"He saves it from {beside} m beside the ball.");
            left += keeper.debugDivePos.vy < 0 ? 1 : 0;
            away += saves ? 0 : 1;
            ComeBack();
            // So near he is still in its way.
            Assert.True(Dive(40.5f, 0, isPenalty: true).Saves);
            ComeBack();
        }
        Assert.InRange(left, 10, 30);
        Assert.InRange(away, 20, 40);

        void ComeBack()
        {
            bench.Stand(keeper, 43.5f);
            keeper.ChopIndyListAtEnd(0);
        }
    }

    [Theory]
    [InlineData(41, true, true)] // in his goal area
    [InlineData(35, false, true)]
    [InlineData(35, true, false)] // a team-mate sees to it
    [InlineData(25, false, false)]
    public void A_computers_keeper_comes_out_where_nobody_else_defends(float x, bool isCovered, bool comes)
    {
        bench.PutBall(x);
        if (isCovered)
            bench.Stand(bench.AwayPlayer(4), x + 2);
        Assert.Equal(comes, keeper.CanPerformKeeperCharge(0));
    }

    [Fact]
    public void He_takes_the_ball_from_the_feet_of_a_man_who_goes_down_over_him()
    {
        bench.Stand(striker, 41);
        bench.Stand(keeper, 42.5f);
        var ball = new TackleData { Projectile = bench.Roll(bench.Point(41), v3d.zero), TimeStep = 0.1f };
        cPlayResult? charge = ModularMatchSections.KeeperCharge_Qev_Unified(striker, 0.5f, ball);
        Assert.Equal((TeamID.AWAY, keeper.playerNum), (charge!.teamInPlay, charge.playerOnBall));
        Assert.Equal(indyTypes.FALLING, striker.getIndyType(1));
    }

    [Fact]
    public void What_he_parries_is_also_for_the_man_with_whom_the_attackers_user_defended_last()
    {
        bench.Stand(striker, 40);
        bench.PutBall(43);
        cPlayer.qevDefensive = striker;
        cPlayResult rebound = keeper.keeperDeflectBall(0.5f, bench.Away.goalDirection);
        Assert.Equal((TeamID.HOME, striker.playerNum), (rebound.teamInPlay, rebound.playerOnBall));
    }

    [Fact]
    public void After_a_charge_he_punches_and_then_catches_again()
    {
        cDecisionResult choice = new();
        keeper.PerformedKeeperCharge = true;
        keeper.getKeeperActionScore(choice, true, 0);
        v3d punch = Assert.IsType<cActionPunchBall>(choice.plan!.actions[0]).velocity;
        Assert.InRange(v3d.length(punch), 14, 20);
        // goalDirection points to the goal that his side attacks, so a positive product means that
        // the punch leaves his own goal, whichever end he keeps.
        Assert.True(punch.vx * keeper.team.goalDirection > 0);

        // Nothing here resets PerformedKeeperCharge between the calls, so the change to a catch
        // has to come from the first call itself.
        keeper.getKeeperActionScore(choice, true, 0);
        Assert.Equal(subPlan.CATCH_BALL, choice.plan!.intent);
    }

    private bool IsSaved(float x, float y, Func<v3d, cPlayResult> kick)
    {
        bench.Stand(striker, x, y);
        bench.Stand(keeper, 43.5f);
        keeper.ChopIndyListAtEnd(0);
        bench.PutBall(x, y);
        return kick(bench.Point(45, 2.5f)).engineStateVal == engineStates.KEEPER_MAKING_SAVE;
    }

    private (bool Saves, bool IsShown) Dive(float x, float side = 3.3f, bool isPenalty = false)
    {
        v3d from = bench.Point(x), aim = bench.Point(45, side, 0.5f);
        p3d shot = striker.calcKick(aim, new cRange(27, 27), v3d.zero, from, 0.1f, 0.2f, 0.1f, false, 0);
        cBall ball = bench.Match.ball;
        ball.kick(shot);
        // The points must be generated before collidePoints and prunePoints, which read them from
        // the ball. The same step of 1/30 goes to each call, so that an index means the same time
        // throughout.
        shot.genPoints(ball, 6, 1f / 30, false);
        cCollisionInfo crossing = p3d.collidePoints(ball.posList, ball, ball.posListLength, true, 1f / 30, 0)!;
        bool saves = keeper.checkDive(striker, crossing, new cPlayResult(), bench.Home.goalDirection, aim, out bool isShown,
            p3d.prunePoints(ball.posList, ball.posListLength, false), 1f / 30, isPenalty, true, true);
        return (saves, isShown);
    }
}
