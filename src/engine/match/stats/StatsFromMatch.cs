namespace ME;

/// <summary>What one player did in one match.</summary>
public class StatsFromMatch(int playerID)
{
    public int playerID = playerID;
    public int goalsScored, assists, ownGoals, goalsConceded;
    public int passesMade, passesRecived, failedPasses, crosses, dribbleCount, sprints;
    public int tacklesMade, challengesWon, challengesLost, intercepts, clearances, smothers;
    public int shotsOnGoal, shotsOnTarget, shotsOffTarget, shotsBlocked;
    public int penaltiesTaken, penaltiesFaced, foulsWon, foulsConceded, warnings, yellowCards, redCards, injuries, injured;
    public float distanceDribbled;
    public bool tookPart;

    public int TotalTackles => tacklesMade + challengesLost;
    public int PassesAttempted => passesMade + failedPasses;
}
