/*
 * Reads single figures out of the sheet in two ways. Getters that go through Known answer 0 or
 * false for an unknown number and change nothing. Getters that go through the indexer create an
 * empty entry first, so the number then appears in GetTeamPlayers. GetFigure maps an event type to
 * one of these getters, and GetTotalOfType sums it over the side.
 */
namespace ME;

/// <summary>What one player did. Some of the figures take a number that was never seen into the sheet.</summary>
public partial class TeamEventData
{
    public int GetGoalsScored(int id) => Known(id)?.goalsScored ?? 0;
    public int GetTacklesMade(int id) => Known(id)?.tacklesMade ?? 0;
    public int GetShotsOnTarget(int id) => Known(id)?.shotsOnTarget ?? 0;
    public int GetShotsOffTarget(int id) => Known(id)?.shotsOffTarget ?? 0;
    public int GetShotsBlocked(int id) => Known(id)?.shotsBlocked ?? 0;
    public int GetYellowCards(int id) => Known(id)?.yellowCards ?? 0;
    public int GetRedCards(int id) => Known(id)?.redCards ?? 0;
    public int GetWarnings(int id) => Known(id)?.warnings ?? 0;
    public int GetSprints(int id) => Known(id)?.sprints ?? 0;
    public bool DidPlayerTakePartInMatch(int id) => Known(id)?.tookPart == true;

    /// <summary>
    /// From here on an unknown number is entered into the sheet, which looks it up in the squad and
    /// so needs a current cMatch. Do not call these with new numbers while looping over
    /// GetTeamPlayers.
    /// </summary>
    public int GetShots(int id) => this[id].shotsOnGoal;
    public int GetOwnGoals(int id) => this[id].ownGoals;
    public int GetAssists(int id) => this[id].assists;
    public int GetPassesMade(int id) => this[id].passesMade;
    public int GetPassesRecived(int id) => this[id].passesRecived;
    public int GetPassesFailed(int id) => this[id].failedPasses;
    public int GetCrosses(int id) => this[id].crosses;
    public int GetIntercepts(int id) => this[id].intercepts;
    public int GetChallengesWon(int id) => this[id].challengesWon;
    public int GetChallengesLost(int id) => this[id].challengesLost;
    public int GetClearances(int id) => this[id].clearances;
    public int GetSmothers(int id) => this[id].smothers;
    public float GetDribbleDistance(int id) => this[id].distanceDribbled;

    /// <summary>
    /// Crosses are counted apart and are not part of the attempts.
    /// </summary>
    public int GetPassesAttempted(int id) => GetPassesMade(id) + GetPassesFailed(id);
    public int GetTotalTackles(int id) => GetTacklesMade(id) + GetChallengesLost(id);

    /// <summary>
    /// Each number comes from the sheet itself, so the indexer adds nothing during this loop.
    /// </summary>
    public int GetTotalOfType(MatchEventType toGet) => sheet.Keys.Sum(player => GetFigure(toGet, player));

    /// <summary>
    /// Dribble gives metres, not a number of dribbles: 12.6 becomes 13. Types without a figure give
    /// 0.
    /// </summary>
    internal int GetFigure(MatchEventType type, int player) => type switch
    {
        MatchEventType.Goal => GetGoalsScored(player),
        MatchEventType.Pass => GetPassesMade(player),
        MatchEventType.Tackle => GetTacklesMade(player),
        MatchEventType.Shot => GetShots(player),
        MatchEventType.Intercept => GetIntercepts(player),
        MatchEventType.Cross => GetCrosses(player),
        MatchEventType.Dribble => (int)MathF.Round(GetDribbleDistance(player)),
        MatchEventType.Clearance => GetClearances(player),
        MatchEventType.FailedTackle => GetChallengesLost(player),
        MatchEventType.Smother => GetSmothers(player),
        _ => 0,
    };
}
