/*
 * Turns raw match statistics into the result shown after the game, and picks the man of the match
 * from it. ProcessMatchStats converts both sides through FillResult, which adds goals and then one
 * entry per squad number. CloseMatchStats is the end-of-match path: it books clean sheets into the
 * statistics, builds the result and chooses the best player. Squad and starter counts come from
 * MatchdayData.instance, which must be ready first.
 */
namespace ME.Data;

public static partial class MatchdayHelpers
{
    /// <summary>
    /// Finishing minute given to a player who appeared and was not taken off.
    /// </summary>
    private const int FullTimeMinute = 90;

    /// <summary>The result as the game shows and books it.</summary>
    public static MatchdayFixture ProcessMatchStats(FixtureInformation fixtureInfo, cMatchStats matchStats)
    {
        var result = new MatchdayFixture();
        FixtureInformation.TeamData home = fixtureInfo.Data.home, away = fixtureInfo.Data.away;
        FillResult(result.homeTeam, matchStats.teams[TeamID.HOME], home, away);
        FillResult(result.awayTeam, matchStats.teams[TeamID.AWAY], away, home);
        return result;
    }

    private static void FillResult(MatchdayTeam view, cTeamStats stats, FixtureInformation.TeamData team,
        FixtureInformation.TeamData opponent)
    {
        view.score = stats.score;
        view.pens = stats.shootout;
        // All goals of a scorer are added for each listing, so scorerIDs must name him once, and
        // each needs an entry in scorerInfo.
        foreach (int scorer in stats.scorerIDs)
            foreach (cScorerInfo goal in stats.scorerInfo[scorer]!)
            {
                // An own goal counts for this side but was scored by an opponent, so the number is
                // looked up in the other team.
                FixtureInformation.TeamData scorerTeam = goal.goalType == (int)goalTypes.OWN_GOAL ? opponent : team;
                // Only penalties and own goals keep their type; other goals are booked as 0.
                int type = goal.goalType is (int)goalTypes.PENALTY or (int)goalTypes.OWN_GOAL ? goal.goalType : 0;
                view.AddGoal(scorerTeam.players[scorer].id, Minute(goal.time), type);
            }

        int squad = MatchdayData.instance.GetTotalPlayerCount.Execute();
        int starters = MatchdayData.instance.GetOutfieldPlayerCount.Execute();
        view.RemoveAllPlayers();
        // Numbers start at 1, and those up to the starter count are the starting team.
        for (int number = 1; number <= squad; number++)
            view.AddPlayer(PlayerResult(number, isStarter: number <= starters, stats, team));
    }

    private static MatchdayPlayer PlayerResult(int number, bool isStarter, cTeamStats stats, FixtureInformation.TeamData team)
    {
        var player = new MatchdayPlayer { PlayerID = team.players[number].id };
        if (!isStarter)
        {
            cSubStats? cameOn = stats.sub.Find(sub => sub.playerOn == number);
            if (cameOn == null)
            {
                // An unused substitute is marked with -1 for both times and gets no rating.
                player.timeStarted = player.timeFinished = -1;
                return player;
            }
            player.timeStarted = (short)Minute(cameOn.time);
        }
        cSubStats? wentOff = stats.sub.Find(sub => sub.playerOff == number);
        player.timeFinished = (short)(wentOff == null ? FullTimeMinute : Minute(wentOff.time));
        float performance = MathF.Truncate(stats.playerStats[number]?.performance ?? 0);
        // The fraction is cut off first, so 7.9 becomes 7 and 10.4 becomes 10; what is still
        // outside 0 to 10 becomes 5. Missing statistics count as 0.
        player.performance = performance is < 0 or > 10 ? (byte)5 : (byte)performance;
        return player;
    }

    /// <summary>
    /// A started minute counts in full: 60 seconds is minute 1, 61 is minute 2, and exactly 0 stays
    /// 0.
    /// </summary>
    private static int Minute(float seconds) => (int)MathF.Ceiling(seconds / 60);

    /// <summary>Settles what only the end decides, and gives the man of the match.</summary>
    public static (TeamID Side, int PlayerID) CloseMatchStats(FixtureInformation fixture, cMatchStats stats)
    {
        // Adds to the statistics in place, so closing the same match twice would count the clean
        // sheets twice.
        AddCleanSheets(stats);
        return FindPlayerOfTheMatch(ProcessMatchStats(fixture, stats));
    }

    /// <summary>Books a clean sheet for the starters of each side that conceded nothing. Once a match, at full time.</summary>
    public static void AddCleanSheets(cMatchStats matchStats)
    {
        int starters = MatchdayData.instance.GetOutfieldPlayerCount.Execute();
        AddCleanSheets(matchStats.teams[TeamID.HOME], matchStats.teams[TeamID.AWAY].score, starters);
        AddCleanSheets(matchStats.teams[TeamID.AWAY], matchStats.teams[TeamID.HOME].score, starters);
    }

    private static void AddCleanSheets(cTeamStats team, int conceded, int starters)
    {
        // Only the score counts; shootout goals are not passed in, so a 0-0 decided on penalties
        // gives both sides a clean sheet.
        if (conceded > 0)
            return;
        for (int number = 1; number <= starters; number++)
            team.playerStats[number].cleanSheets++;
    }

    /// <summary>
    /// Drops the side, for callers that need only the id.
    /// </summary>
    public static int CalculateMOTD(MatchdayFixture fixture) => FindPlayerOfTheMatch(fixture).PlayerID;

    /// <summary>
    /// From the winning side, unless the other side's best was two points better. Both sides may field the same footballer,
    /// so his id alone doesn't say who it was.
    /// </summary>
    internal static (TeamID Side, int PlayerID) FindPlayerOfTheMatch(MatchdayFixture fixture)
    {
        (int homeId, int homeBest) = Best(fixture.homeTeam);
        (int awayId, int awayBest) = Best(fixture.awayTeam);
        // Shootout goals are included: 1-1 with 4-3 on penalties gives 1 + 4 - 1 - 3 = 1, a home
        // win.
        int lead = fixture.homeTeam.score + fixture.homeTeam.pens - fixture.awayTeam.score - fixture.awayTeam.pens;
        // With a home win and a home best of 7, an away player needs 9. With an away win the home
        // player needs the same margin. In a draw the higher rating wins, and equal ratings go to
        // the home side.
        bool isAway = lead switch
        {
            > 0 => awayBest >= homeBest + 2,
            < 0 => homeBest < awayBest + 2,
            _ => awayBest > homeBest,
        };
        return isAway ? (TeamID.AWAY, awayId) : (TeamID.HOME, homeId);
    }

    /// <summary>
    /// Highest rating in the squad; equal ratings are settled by more goals, then by the earlier
    /// place in the list. Gives (0, 0) when nobody qualifies.
    /// </summary>
    private static (int Id, int Performance) Best(MatchdayTeam team)
    {
        const int enoughMinutes = 30;
        int id = 0, performance = 0;
        foreach (MatchdayPlayer player in team.players.Take(MatchdayData.instance.GetTotalPlayerCount.Execute()))
        {
            // Skips entries without an id and players with under 30 minutes, so a short appearance
            // can't win.
            if (player.PlayerID == 0 || player.TimePlayed < enoughMinutes)
                continue;
            bool isBetter = player.performance > performance
                || player.performance == performance && team.GetPlayerGoalsCount(player.PlayerID) > team.GetPlayerGoalsCount(id);
            if (isBetter)
                (id, performance) = (player.PlayerID, player.performance);
        }
        return (id, performance);
    }
}
