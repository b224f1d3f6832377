/*
 * Feeds events to a cMatchStats and checks the totals kept per team and per player, then the
 * result that MatchdayHelpers.ProcessMatchStats builds from them. The constructor hosts the
 * fixture, creates the stats and calls init before it takes the two team entries; Dispose empties
 * the shared hub. Players go by their number in the stats, but by number minus one in the player
 * lists of the result.
 */
namespace Engine.Tests.Data;

public sealed class MatchStatsTests : IDisposable
{
    private const int Shoot = 6;

    private readonly FixtureInformation fixture = FixtureMaker.Make(4);
    private readonly cMatchStats stats;
    private readonly cTeamStats home;
    private readonly cTeamStats away;

    public MatchStatsTests()
    {
        HeadlessHost.Host(fixture);
        stats = new cMatchStats(fixture.Data);
        stats.init();
        home = stats.teams[TeamID.HOME];
        away = stats.teams[TeamID.AWAY];
    }

    public void Dispose() => MatchdayData.instance.Reset();

    [Fact]
    public void A_goal_counts_for_scorer_and_assister_and_as_a_shot()
    {
        // The time 61.8 is kept as 61, without its fraction, and the one call also raises the
        // team's shot counts.
        stats.registerGoal(TeamID.HOME, TeamID.HOME, 9, (int)goalTypes.OPEN_PLAY, 61.8f, TeamID.HOME, 7, Shoot);

        cScorerInfo goal = Assert.Single(home.scorerInfo[9]!);
        Assert.Equal((61f, 0, 7), (goal.time, goal.goalType, goal.assister));
        Assert.Equal((1, 1, 1), (home.score, home.shot, home.shotot));
        Assert.Equal((1, 1), (home.playerStats[9].goalsScored, home.playerStats[7].assists));
    }

    [Fact]
    public void An_own_goal_is_listed_with_the_side_that_gains()
    {
        // The first side gains the goal and the second is that of the player, here number 4 of the
        // away team. An own goal adds no shot, and the assister named in the call gets nothing.
        stats.registerGoal(TeamID.HOME, TeamID.AWAY, 4, (int)goalTypes.OWN_GOAL, 30, TeamID.HOME, 7, Shoot);

        Assert.Equal((1, 0, 0), (home.score, away.score, home.shot));
        Assert.Equal([4], home.scorerIDs);
        Assert.Equal((1, 0), (away.playerStats[4].ownGoals, home.playerStats[7].assists));
    }

    [Fact]
    public void A_second_yellow_card_is_a_red_one_too()
    {
        stats.registerCard(TeamID.AWAY, 5, "yc", 10);
        Assert.Equal(0, away.rc);

        stats.registerCard(TeamID.AWAY, 5, "yc", 90);

        Assert.Equal((2, 1), (away.yc, away.rc));
        Assert.Equal([5], away.rcIDs);
        Assert.Equal([10f, 90f], away.ycInfo[5]!);
    }

    [Fact]
    public void Possession_shares_always_add_up()
    {
        stats.updatePossession(TeamID.HOME, 10);
        Assert.Equal((2f, 0f), (home.poss, away.poss));

        // The two shares add up to 2, not 1: 1.7071 + 0.2929.
        stats.updatePossession(TeamID.AWAY, 30);
        Assert.Equal(1.7071f, away.poss, 4);
        Assert.Equal(0.2929f, home.poss, 4);

        for (int i = 0; i < 20; i++)
            stats.updatePossession(TeamID.HOME, i);
        // There were 22 updates in all, but domination holds 15 entries with the newest last.
        Assert.Equal(15, stats.domination.Count);
        Assert.Equal(19, stats.domination[^1].time);
    }

    [Fact]
    public void Each_milestone_is_kept_once_even_in_the_same_second()
    {
        stats.registerTimingEvent(30, 1);
        stats.registerTimingEvent(95, 1);
        // Event 1 at 95 was dropped because it is already known. Event 2 falls on a time already
        // in use as a key, so its key differs from 30 by an amount too small to show at three
        // decimals.
        stats.registerTimingEvent(30, 2);

        Assert.Equal([1, 2], stats.timingEvents.Values);
        Assert.All(stats.timingEvents.Keys, time => Assert.Equal(30, time, 3));
    }

    [Fact]
    public void Counters_stop_when_they_are_full()
    {
        for (int i = 0; i < 300; i++)
            stats.registerEvent(TeamID.HOME, 8, "cpass");
        // The team total stops at 255, while the player's own count goes on to 300.
        Assert.Equal((255, 300), (home.pass, home.playerStats[8].successfulPasses));
    }

    [Fact]
    public void The_result_names_scorers_and_minutes_played()
    {
        stats.registerGoal(TeamID.HOME, TeamID.AWAY, 4, (int)goalTypes.OWN_GOAL, 130, TeamID.UNDEFINED, 0, Shoot);
        stats.registerSub(TeamID.HOME, 14, 9, 3672);
        stats.updatePerf(TeamID.HOME, 14, 7.9f);
        stats.updatePerf(TeamID.HOME, 9, 11);

        MatchdayFixture result = MatchdayHelpers.ProcessMatchStats(fixture, stats);

        MatchdayGoal goal = Assert.Single(result.homeTeam.goals);
        // A time in seconds becomes the minute under way: 130 s is 2.17 minutes and gives 3, and
        // 3672 s is 61.2 minutes and gives 62 below.
        Assert.Equal((fixture.Data.away.players[4].id, 3, 4), (goal.playerid, goal.time, goal.type));
        // Number 14 came on for number 9. A performance of 7.9 loses its fraction, 11 leaves
        // number 9 with 5, and a player who was not used has -1 for both times.
        MatchdayPlayer cameOn = result.homeTeam.players[13], wentOff = result.homeTeam.players[8], stayedOut =
            result.homeTeam.players[14];
        Assert.Equal((62, 90, 7), (cameOn.timeStarted, cameOn.timeFinished, cameOn.performance));
        Assert.Equal((0, 62, 5), (wentOff.timeStarted, wentOff.timeFinished, wentOff.performance));
        Assert.Equal((-1, -1, 0), (stayedOut.timeStarted, stayedOut.timeFinished, stayedOut.performance));
    }

    /// <summary>
    /// One point better on the losing side is not enough (8 against 9), but two points are (8
    /// against 10). After a draw the better player is taken, and equal ones go to the home side.
    /// </summary>
    [Theory]
    [InlineData(2, 1, 8, 9, "home")]
    [InlineData(2, 1, 8, 10, "away")]
    [InlineData(0, 1, 8, 7, "away")]
    [InlineData(1, 1, 8, 8, "home")]
    [InlineData(1, 1, 7, 8, "away")]
    public void The_player_of_the_match_comes_from_the_winners_unless_another_was_far_better(int homeScore,
        int awayScore, byte homeBest, byte awayBest, string side)
    {
        MatchdayFixture result = MatchdayHelpers.ProcessMatchStats(fixture, stats);
        (result.homeTeam.score, result.awayTeam.score) = (homeScore, awayScore);
        foreach (MatchdayPlayer player in result.homeTeam.players.Concat(result.awayTeam.players))
            player.performance = 5;
        result.homeTeam.players[6].performance = homeBest;
        result.awayTeam.players[3].performance = awayBest;

        MatchdayPlayer expected = side == "home" ? result.homeTeam.players[6] : result.awayTeam.players[3];
        Assert.Equal(expected.PlayerID, MatchdayHelpers.CalculateMOTD(result));

        // Clubs may field the same footballer.
        result.homeTeam.players[6].PlayerID = result.awayTeam.players[3].PlayerID;
        // Both players now carry the same id, so the side is what tells them apart.
        Assert.Equal(side == "home" ? TeamID.HOME : TeamID.AWAY, MatchdayHelpers.FindPlayerOfTheMatch(result).Side);
    }
}
