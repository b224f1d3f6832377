/*
 * Numbers the season figures of a player.
 */
namespace ME.Data;

/// <summary>What the host may be asked about a player's season.</summary>
public enum MatchdayStatType
{
    /// <summary>
    /// Explicit values keep each number fixed when a name is inserted or moved. Values run from 0
    /// to 34, so a new figure can take 35 without shifting others.
    /// </summary>
    Goal = 0, Assist = 1, Appearances = 2, SubstituteAppearances = 3, Yellows = 4, Reds = 5, TotalPerformance = 6,
    ManOfTheMatch = 7, MinutesPlayed = 8, CleanSheets = 9, OwnGoals = 10, NotAvail = 11, AveragePerformance = 12,
    TacklesMade = 13, PassesMade = 14, PassesReceived = 15, Crosses = 16, Intercepts = 17, ShotsOnGoal = 18, Clearances = 19,
    ChallengesWon = 20, ChallengesLost = 21, Smothers = 22, FailedPasses = 23, PenaltiesTaken = 24, PenaltiesFaced = 25,
    Warnings = 26, Injuries = 27, Injured = 28, FoulsWon = 29, FoulsConceded = 30, Sprints = 31, Dribbles = 32,
    DistanceDribbled = 33, GoalsConceded = 34,
}
