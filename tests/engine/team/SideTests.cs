namespace Engine.Tests.TeamPlay;

public class SideTests
{
    private readonly StandingMatch game = new();

    [Fact]
    public void Every_further_opponent_at_hand_makes_a_place_more_crowded()
    {
        cTeam side = game.Attackers;
        side.CreateQuickTeamPos();
        v3d point = new(10, 0, 0);
        Assert.Equal(8, side.GetScaledClosePlayerDistanceQuick(point, 8, 0.5f, -1, true));

        StandingMatch.Place(side.teamPos[5], 14, 0);
        Assert.Equal(4, side.GetScaledClosePlayerDistanceQuick(point, 8, 0.5f, -1, true), 4);

        StandingMatch.Place(side.teamPos[3], 10, 2);
        Assert.Equal(1.125f, side.GetScaledClosePlayerDistanceQuick(point, 8, 0.5f, -1, true), 4);
        Assert.Equal(4, side.GetScaledClosePlayerDistanceQuick(point, 8, 0.5f, 3, true), 4);
    }

    [Theory]
    [InlineData(5, 9)]
    [InlineData(9, 5)]
    public void Of_the_two_nearest_to_a_spot_the_second_stands_never_beyond_the_limit(int first, int second)
    {
        cTeam side = game.Attackers;
        StandingMatch.Place(side.teamPos[first], 0, 0);
        StandingMatch.Place(side.teamPos[second], -8, 0);
        StandingMatch.Place(side.teamPos[7], 3, 0);
        Assert.Equal([side.teamPos[first].playerNum, side.teamPos[second].playerNum],
            side.getClosestPlayers(v3d.zero, null, null, null, -2));
    }

    [Theory]
    [InlineData(30, 25, 20, 25)] // the second-deepest man makes the line
    [InlineData(30, 25, 28, 28)] // unless the ball is deeper
    [InlineData(30, -5, 10, 10)] // one man alone in his half: the ball
    [InlineData(30, -5, -10, 0)] // or the halfway line
    public void Offside_begins_behind_the_last_two_defenders_or_the_ball(float deepest, float second, float ball, float line)
    {
        foreach (var (position, player) in game.Defenders.teamPos)
            StandingMatch.Place(player, position switch { 1 => deepest, 2 => second, _ => -20 }, 0);
        game.PutBall(ball, 0);
        Assert.Equal(line, game.Defenders.findOffsideLine(0, 0), 3);
    }

    [Theory]
    [InlineData(false, 21, 0, cTeam.freeKickTypes.DIRECT)]
    [InlineData(true, 16, 0, cTeam.freeKickTypes.DIRECT)] // a good taker shoots from farther out
    [InlineData(false, 16, 0, cTeam.freeKickTypes.INDIRECT)]
    [InlineData(true, 30, 28, cTeam.freeKickTypes.WIDE)]
    [InlineData(true, 20, 28, cTeam.freeKickTypes.INDIRECT)]
    public void A_free_kick_is_shot_crossed_or_played(bool goodTaker, float x, float y, cTeam.freeKickTypes expected)
    {
        cPlayer taker = game.Attackers.teamPos[8];
        taker.attributes.longshots.value = taker.attributes.freekicks.value = goodTaker ? 1 : 0;
        Assert.Equal(expected, game.Attackers.getFreeKickType(new v3d(x, y, 0), taker, 1));
        Assert.Equal(expected, game.Attackers.getFreeKickType(new v3d(-x, -y, 0), taker, -1));
    }

    [Fact]
    public void The_wall_stands_at_its_distance_and_on_the_near_post()
    {
        v3d kick = new(28, 10, 0);
        List<int>? wall = null;
        game.Defenders.buildWall(kick, ref wall, cTeam.freeKickTypes.DIRECT);
        Assert.Equal(4, wall!.Count);
        Assert.DoesNotContain(game.Defenders.getKeeperNum(), wall);

        v3d middle = v3d.zero;
        foreach (int number in wall)
        {
            v3d end = game.Defenders.players[number].newRun.endPosition();
            middle += end * 0.25f;
            Assert.InRange(v3d.distXY(end, kick), 9, 9.4f);
        }

        Assert.True(middle.vx > kick.vx && middle.vy < kick.vy, $"The wall stands at {middle}.");

        // Earlier states keep their list, so the next wall needs its own.
        List<int> standing = [.. wall];
        List<int>? next = wall;
        game.Defenders.buildWall(kick, ref next, cTeam.freeKickTypes.INDIRECT);
        Assert.Equal(2, next!.Count);
        Assert.Equal(standing, wall);
    }

    [Fact]
    public void Who_stands_in_the_wall_is_known_by_his_number_and_not_by_his_place()
    {
        cTeam side = game.Defenders;
        (cPlayer waller, cPlayer other) = (side.teamPos[5], side.teamPos[8]);
        (side.teamPos[5], side.teamPos[8], waller.teamPos, other.teamPos) = (other, waller, 8, 5);
        waller.lastFormationFromBallPos = other.lastFormationFromBallPos = v3d.vNull;
        game.Match.engineStateInfo = new ESI();
        game.Match.engineStateInfo.Set("wallPlayers", new List<int> { waller.playerNum });

        game.Attackers.freekickFormations(cTeam.freeKickTypes.DIRECT, new v3d(28, 10, 0), v3d.zero, 3, 0);
        Assert.Equal(v3d.NULL, waller.lastFormationFromBallPos.vx);
        Assert.NotEqual(v3d.NULL, other.lastFormationFromBallPos.vx);
    }

    [Fact]
    public void A_corner_gives_every_attacker_a_man_and_keeps_men_off_the_ball()
    {
        cTeam attackers = game.Attackers;
        v3d corner = attackers.getCornerPos(new v3d(0, -1, 0));
        Assert.Equal((44.57f, -31.12f), (corner.vx, corner.vy));

        int taker = attackers.getCornerTaker(corner);
        SerializableDictionary<int, v3d> attack = attackers.getCornerPreferredAttackingPositions(taker, 0, corner, 1);
        SerializableDictionary<int, v3d> defence = game.Defenders.getCornerPreferredDefendingPositions(0, attack, corner, 1);
        Assert.False(attack.ContainsKey(taker));
        Assert.True(defence.Count >= 6);
        Assert.All(defence.Values, spot => Assert.False(game.Defenders.tooCloseToDeadBall(9.15f, corner, spot)));
    }

    [Theory]
    [InlineData(2, -10, true)]
    [InlineData(2, -10.5f, false)]
    [InlineData(1, 14, false)]
    [InlineData(3, -40, true)]
    public void A_side_presses_only_where_it_was_told(int pressing, float upfield, bool blocks)
    {
        game.Defenders.inst.pressingid = new cTactics.TacticsOption((byte)pressing);
        game.Defenders.currentStateTactics = null;
        cPlayer attacker = game.Attackers.teamPos[9];
        StandingMatch.Place(attacker, upfield, 0);
        Assert.Equal(blocks, game.Defenders.block(attacker, 1) != null);
    }
}
