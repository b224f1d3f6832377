/*
 * Checks calcKick, longKick, the control score and the search for the man who meets a ball first.
 * Each test gets its own match, with the home side's number 9 position at the centre as the
 * kicker. Kick and FirstTo work on a computed flight without moving the match ball; FirstTo passes
 * only the named players to the search, so the others on the pitch cannot win it.
 */
namespace Engine.Tests;

/// <summary>Kicks and searches of a real player, in a match that has just been set up.</summary>
public class KickTests
{
    private static readonly cRange Speeds = new(20, 30);

    private readonly HeadlessMatch match = new(FixtureMaker.Make(3));
    private readonly cPlayer kicker;

    public KickTests()
    {
        kicker = match.Match.HomeTeam.teamPos[9];
        Place(kicker, v3d.zero);
    }

    /// <summary>
    /// The ground rows fit 20 + 10 * distance / 60: 30 m gives 25, and 90 m gives 35, beyond the
    /// upper end of Speeds. At a height of 1.5 the 25 shrinks by a factor of 0.7 to 17.5, while 1.4
    /// still counts as low.
    /// </summary>
    [Theory]
    [InlineData(0, 30, 25)]
    [InlineData(0, 90, 35)] // past 60 m the range is left
    [InlineData(1.4f, 30, 25)]
    [InlineData(1.5f, 30, 17.5f)] // a ball at the head flies slower
    public void A_kick_is_harder_the_farther_it_goes(float height, float distance, float speed)
    {
        p3d flight = Kick(new v3d(distance / 2, 0, 0), new v3d(-distance / 2, 0, height), flat: true);
        Assert.Equal(speed, v3d.length(flight.kickVelocity), 2);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1.8f, 0)]
    [InlineData(1.8f, 6)]
    [InlineData(0.5f, -6)]
    public void A_kick_arrives_where_it_is_aimed_however_it_curls(float height, float curl)
    {
        var target = new v3d(25, 10, height);
        p3d flight = kicker.calcKick(target, Speeds, new v3d(curl, 0, 0), v3d.zero, 0, 0.2f, 0.1f, false, 0);

        // Samples the first three seconds in steps of 0.01 s and compares only the place on the
        // ground plan, so the height of arrival is not checked.
        float closest = Enumerable.Range(1, 300).Min(step => v3d.distXY(flight.position(step / 100f), target));
        Assert.InRange(closest, 0, 0.3f);
    }

    /// <summary>
    /// With start and target equal the kick has no direction or length, which could turn into NaN
    /// by a division by zero.
    /// </summary>
    [Fact]
    public void A_target_at_the_ball_still_gives_a_flight() =>
        Assert.False(float.IsNaN(Kick(v3d.zero, v3d.zero, flat: false).position(1).vx));

    [Fact]
    public void A_throw_that_happens_to_leave_level_flies_all_the_same()
    {
        kicker.longKick(new cPlayer.LongKickConfig { vTarget = new v3d(7, 0, 0), angle = 0, throwin = true }, false);
        Assert.True(float.IsFinite(match.Match.ball.getPosition(0.5f).vz));
    }

    [Theory]
    [InlineData(0.1f, 0, 25, 0.3f)]
    [InlineData(0.1f, 0, 17, -0.075f)] // near his own goal he plays it first time
    [InlineData(1.7f, 0, 25, -1)]
    public void A_fast_ball_needs_a_touch(float height, float adjustment, float fromGoal, float total)
    {
        var info = new cPlayer.cControlInfo
        {
            relSpeed = 20, ballTime = 1, skillControlAdj = adjustment, myGoalDist = fromGoal,
            height = (ControlHeight)meConst.GetControlHeight(height),
        };
        Assert.Equal(total, kicker.getKickControlTotal(info, 0), 3);
        // Missing control info gives -1, the same total as the ball at 1.7 above.
        Assert.Equal(-1, kicker.getKickControlTotal(null, 0));
    }

    [Fact]
    public void The_man_in_the_way_gets_the_ball()
    {
        cPlayer receiver = match.Match.HomeTeam.teamPos[10];
        cPlayer opponent = match.Match.AwayTeam.teamPos[3];
        Place(receiver, new v3d(20, 0, 0));
        Place(opponent, new v3d(10, 0.3f, 0));

        Assert.Equal(opponent, FirstTo(20, receiver, opponent));
        Place(opponent, new v3d(10, 25, 0));
        Assert.Equal(receiver, FirstTo(20, receiver, opponent));
    }

    [Fact]
    public void Only_an_opponent_is_hit_by_a_hard_kick_before_he_can_react()
    {
        cPlayer receiver = match.Match.HomeTeam.teamPos[10];
        cPlayer mate = match.Match.HomeTeam.teamPos[8], opponent = match.Match.AwayTeam.teamPos[3];
        Place(receiver, new v3d(20, 0, 0));
        // A kick over 20 m leaves at about 23.3, so it passes 3 m after roughly 0.13 s, before the
        // reaction time of 0.2 s set in Place. The team-mate is therefore passed over, but an
        // opponent on the same spot is hit.
        Place(mate, new v3d(3, 0, 0));
        Assert.Equal(receiver, FirstTo(20, receiver, mate));

        Place(opponent, new v3d(3, 0, 0));
        Assert.Equal(opponent, FirstTo(20, receiver, opponent));
    }

    [Fact]
    public void A_keeper_takes_nothing_outside_his_area()
    {
        cPlayer keeper = match.Match.AwayTeam.teamPos[1];
        cPlayer defender = match.Match.AwayTeam.teamPos[3];
        // A place at 10 is far outside the area, so the ball has to run past him to the defender
        // behind.
        Place(keeper, new v3d(10, 0, 0));
        Place(defender, new v3d(25, 0, 0));
        Assert.Equal(defender, FirstTo(25, keeper, defender));
    }

    private static void Place(cPlayer player, v3d place)
    {
        player.newRun = new cNewRun(player.Id, place, 100);
        player.reactionTime = 0.2f;
    }

    private p3d Kick(v3d target, v3d from, bool flat) => kicker.calcKick(target, Speeds, v3d.zero, from, 0, 0.2f, 0.1f, flat, 0);

    private cPlayer? FirstTo(float distance, params List<cPlayer> players)
    {
        p3d flight = Kick(new v3d(distance, 0, 0), v3d.zero, flat: true);
        var search = new cPlayer.cInterceptPointGenConfig(
            flight, players, 1f / 30, 0, [true, true], TeamID.UNDEFINED, false, 0, 0);
        // Null when the search finds nobody.
        return kicker.interceptPointGen(search)?.player0;
    }
}
