/*
 * Holds the running figures of one player, which TeamEventData raises as events arrive and the
 * statistics screens read back.
 */
using System.Reflection;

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

    /// <summary>Adds another match of the same player; goals conceded belong to one match only.</summary>
    public void MergeWithOtherStats(StatsFromMatch other)
    {
        // Figures of a different player are ignored without an error.
        if (other.playerID != playerID)
            return;
        // Reflection sums the public int fields, so a new int counter is merged without any change
        // here, while a field of another type needs its own line, as distanceDribbled has. An int
        // that must not be summed has to be named in the exclusion.
        foreach (FieldInfo count in typeof(StatsFromMatch).GetFields())
            if (count.FieldType == typeof(int) && count.Name is not (nameof(playerID) or nameof(goalsConceded)))
                count.SetValue(this, (int)count.GetValue(this)! + (int)count.GetValue(other)!);
        distanceDribbled += other.distanceDribbled;
    }
}
