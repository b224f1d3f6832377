/*
 * Checks who gets a ball that nobody holds and which state and info the match is given for it.
 * Play is the usual path: it rolls the ball on the bench and passes the same flight to
 * interceptFreeBallNew, with the kicker ignored so that he cannot win his own ball back. Other
 * tests enter further along, by handing LooseBall a ready search result or by setting up a save
 * that is already under way.
 */
namespace Engine.Tests;

public class LooseBallTests
{
    private readonly PitchBench bench = new();
    private readonly cPlayer kicker;

    public LooseBallTests()
    {
        ModularMatchLoader.LoadInMatchDelegates();
        kicker = bench.Stand(bench.HomePlayer(9), 0);
    }

    [Fact]
    public void A_team_mate_in_the_way_makes_it_a_pass()
    {
        cPlayer receiver = bench.Stand(bench.HomePlayer(10), 12);
        cPlayResult result = Play(bench.Point(0), bench.Point(12, 0, 0));

        Assert.Equal((actions.PASS, TeamID.HOME, receiver.playerNum), (result.action, result.teamInPlay, result.playerOnBall));
        Assert.Equal(engineStates.PLAYER_IN_CONTROL, result.engineStateVal);
        // Ties the result together: at the time it names, receiver and ball must really be near
        // each other.
        Assert.True(v3d.distXY(receiver.getPosition(result.t), bench.Match.ball.getPosition(result.t)) < 1.5f);
    }

    [Fact]
    public void Only_opponents_go_up_against_a_header()
    {
        cPlayer home = bench.Stand(bench.HomePlayer(10), 20), away = bench.Stand(bench.AwayPlayer(4), 21);
        bench.Stand(bench.HomePlayer(8), 20, 1);
        bench.Stand(bench.AwayPlayer(5), 30);
        // The team-mate is only 1 m away and AwayPlayer(5) is 10 m away, so side and distance both
        // have to count.
        Assert.Equal([away], home.GetPlayersWhoCouldBeChallenging(0, home.startPosition));
        // Sorting by playerNum makes the check independent of the order in which the players are
        // returned; it relies on position 10 having the higher number.
        Assert.Equal([home, bench.HomePlayer(8)],
            away.GetPlayersWhoCouldBeChallenging(0, away.startPosition).OrderByDescending(player => player.playerNum));
    }

    [Fact]
    public void An_opponent_in_the_way_makes_it_an_interception()
    {
        cPlayer opponent = bench.Stand(bench.AwayPlayer(4), 12);
        cPlayResult result = Play(bench.Point(0), bench.Point(12));
        Assert.Equal((actions.INTERCEPT, TeamID.AWAY, opponent.playerNum),
            (result.action, result.teamInPlay, result.playerOnBall));
    }

    [Fact]
    public void An_own_goal_disappoints_the_side_that_concedes_it()
    {
        var told = new List<MEEvent>();
        // Assigning instead of adding replaces handlers that are already there, so the list gets
        // the events of this call. Setting null afterwards detaches it again.
        MEEventManager.OnMEEventGenerated = told.Add;
        // The point lies 0.2 behind the line of the goal that the kicker's own side defends, which
        // makes it an own goal.
        kicker.createDeadBallEngineStateInfo(new cCollisionInfo
        {
            hitBoundary = true, boundaryInfo = [meConst.KEY_bGoal, 0], pPos = bench.Point(-45.2f),
        });
        MEEventManager.OnMEEventGenerated = null;
        Assert.Contains(told, happened => happened.Subject == kicker.Pointer);
        Assert.DoesNotContain(told, happened => happened.Subject == bench.AwayPlayer(9).Pointer);
    }

    [Fact]
    public void A_ball_over_the_touchline_is_out()
    {
        cPlayResult result = Play(bench.Point(0, 25), bench.Point(0, 25));
        Assert.Equal(engineStates.OUT_OF_PLAY, result.engineStateVal);
        Assert.Equal("deadBall", result.engineStateInfo!.GetText("type"));
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(-1, false)] // nobody rolls a loose ball into his own goal
    public void Only_the_other_goal_can_be_hit(int end, bool goal)
    {
        // Both keepers stand 30 m to the side, so that neither can save the ball and hide whether
        // the goal counts.
        bench.Stand(bench.AwayPlayer(1), 0, 30);
        bench.Stand(bench.HomePlayer(1), 0, -30);
        cPlayResult result = Play(bench.Point(40 * end), bench.Point(25 * end));
        Assert.Equal(goal, result.engineStateVal == engineStates.GOAL);
    }

    [Fact]
    public void A_goal_names_its_scorer()
    {
        bench.Stand(bench.AwayPlayer(1), 0, 30);
        cPlayResult result = Play(bench.Point(40), bench.Point(25));
        cPlayerID scorer = result.engineStateInfo!.Get<cPlayerID[]>("players")![0];
        Assert.Equal((kicker.playerNum, TeamID.HOME), (scorer.playerNum, scorer.team));
    }

    [Fact]
    public void The_other_keeper_saves_inside_his_area()
    {
        cPlayer keeper = bench.Stand(bench.AwayPlayer(1), 43);
        cPlayResult result = Play(bench.Point(34), bench.Point(12));
        Assert.Equal((engineStates.KEEPER_MAKING_SAVE, keeper.playerNum), (result.engineStateVal, result.playerOnBall));
        Assert.True(result.engineStateInfo!.ContainsKey("shotPos"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_keeper_holds_only_the_hard_ball_that_he_came_out_for(bool claimed)
    {
        cPlayer keeper = bench.Stand(bench.AwayPlayer(1), 33);
        (bench.Match.teamVal, bench.Match.playerOnBall) = (TeamID.AWAY, keeper.playerNum);
        // Together with the side and player set above, this puts the match in the middle of a
        // save. The two cases differ in isClaimed alone; the ball flies at 28, half a metre from
        // him.
        bench.Match.engineStateInfo = new ESI { { "isClaimed", claimed }, { "shotPos", bench.Point(30) } };
        bench.Roll(bench.Point(32.5f, 0, 1), bench.Point(28));

        keeper.processKeeperMakingSave(false, 0);

        Assert.Equal(claimed, bench.Match.ball.player == keeper);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(30, true)]
    public void A_keeper_far_from_his_goal_goes_for_a_ball_only_when_no_team_mate_is_there_in_time(float across, bool goes)
    {
        cPlayer keeper = bench.AwayPlayer(1);
        // The winner can differ from one attempt to the next, so the winners of 20 attempts are
        // collected: with a team-mate 1 m off the line the keeper may not be among them, with one
        // 30 m off he must appear at least once.
        var winners = new HashSet<cPlayer>();
        for (int attempt = 0; attempt < 20; attempt++)
        {
            bench.Stand(keeper, 22);
            bench.Stand(bench.HomePlayer(10), 18);
            bench.Stand(bench.AwayPlayer(4), 20, across);
            p3d flight = bench.Roll(bench.Point(20), bench.Point(0.1f));
            var contest = new cPlayer.InterceptFreeBallConfig { projectile = flight, ignore = [kicker] };
            // The search is skipped and its result made by hand, with the keeper first and the
            // opponent second at the ball, so only the contest itself is tested.
            cPlayResult result = new LooseBall(kicker, contest, false).Resolve(new cInterceptPointGenResult
            {
                player0 = keeper, player1 = bench.HomePlayer(10), ballInterceptPoint = bench.Point(20), index1 = 15,
            });
            // playerOnBall is a number within a side, so the side has to be looked up first.
            winners.Add(bench.Match.teams[result.teamInPlay].playerCache[result.playerOnBall]);
        }
        Assert.Equal(goes, winners.Contains(keeper));
    }

    private cPlayResult Play(v3d from, v3d velocity)
    {
        p3d flight = bench.Roll(from, velocity);
        return kicker.interceptFreeBallNew(new cPlayer.InterceptFreeBallConfig { projectile = flight, ignore = [kicker] }, false);
    }
}
