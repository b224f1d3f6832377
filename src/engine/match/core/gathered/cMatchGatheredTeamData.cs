/*
 * Holds one side's eleven player records and finds who is nearest to the player on the ball. A
 * refresh has a fixed order: ResetTeamData, the link to otherTeamData, PopulatePlayerPositionData
 * for both sides, then PopulatePlayerDistances, which calls FindSupport if the holder belongs to
 * this side. Otherwise the support fields stay null and 0. Distances run between stateEndPos
 * values, so a player on a run is measured from his target.
 */
namespace ME;

public class cMatchGatheredTeamData
{
    /// <summary>
    /// Must be linked before PopulatePlayerDistances, which reads the opponents' end positions
    /// through it.
    /// </summary>
    public cMatchGatheredTeamData otherTeamData = null!;
    /// <summary>Distance from the player on the ball to his nearest team-mate; 0 when unset.</summary>
    public float closestTeammateAtInterval;
    public float closestMidfielderDistanceToPoB;
    public cPlayer? closestMidfielderToPoB, closestPlayerToPoB;
    /// <summary>By the side's quick team position.</summary>
    public readonly cMatchGatheredPlayerData[] playerData = new cMatchGatheredPlayerData[11];

    public cMatchGatheredTeamData()
    {
        for (int i = 0; i < playerData.Length; i++)
            playerData[i] = new cMatchGatheredPlayerData();
    }

    /// <summary>
    /// Clears distances but not positions. Those are overwritten only for the first quickTeamLength
    /// records, so a side that got shorter leaves old positions in the rest.
    /// </summary>
    internal void ResetTeamData()
    {
        closestTeammateAtInterval = closestMidfielderDistanceToPoB = 0f;
        closestMidfielderToPoB = closestPlayerToPoB = null;
        foreach (cMatchGatheredPlayerData player in playerData)
        {
            Array.Clear(player.distancesToTeammates);
            Array.Clear(player.distancesToOpposition);
        }
    }

    /// <summary>
    /// Record i belongs to quickTeamPos[i], so quickTeamLength must not exceed the 11 records.
    /// </summary>
    internal void PopulatePlayerPositionData(cTeam team, float interval, float stateLength)
    {
        for (int i = 0; i < team.quickTeamLength; i++)
            playerData[i].PopulatePlayerPositionData(team.quickTeamPos[i], interval, stateLength);
    }

    internal void PopulatePlayerDistances(cMatch match, cTeam team)
    {
        // With no one in possession this is null, so that a former holder still in playerWithBall
        // gets no support search.
        cPlayer? holder = match.currentlyPlayerWithBall ? match.playerWithBall : null;
        int opponents = team.otherTeam.quickTeamLength;
        for (int i = 0; i < team.quickTeamLength; i++)
        {
            cMatchGatheredPlayerData data = playerData[i];
            for (int j = 0; j < team.quickTeamLength; j++)
                data.distancesToTeammates[j] = v3d.dist(data.stateEndPos, playerData[j].stateEndPos);
            for (int j = 0; j < opponents; j++)
                data.distancesToOpposition[j] = v3d.dist(data.stateEndPos, otherTeamData.playerData[j].stateEndPos);
            // FindSupport reads row i of the team-mate distances, which is complete by now.
            if (team.quickTeamPos[i] == holder)
                FindSupport(team, i);
        }
    }

    private void FindSupport(cTeam team, int holder)
    {
        for (int i = 0; i < team.quickTeamLength; i++)
        {
            // The holder's distance to himself is 0 and would win.
            if (i == holder)
                continue;
            cPlayer mate = team.quickTeamPos[i];
            float distance = playerData[holder].distancesToTeammates[i];
            // The null test lets the first mate in, as no distance could beat the 0 left by the
            // reset. With mates at 12, 8 and 8, the first one at 8 is kept.
            if (closestPlayerToPoB == null || distance < closestTeammateAtInterval)
            {
                closestTeammateAtInterval = distance;
                closestPlayerToPoB = mate;
            }
            // The nearest player is settled before this filter, so he may come from any position,
            // while the midfielder is sought only among those that pass it.
            if (!mate.CurrentlyIsOneOfTheseTacticalPos(cFormationConstants.POS_DM_MC_MLR_AM_AMLR))
                continue;
            if (closestMidfielderToPoB != null && distance >= closestMidfielderDistanceToPoB)
                continue;
            closestMidfielderDistanceToPoB = distance;
            closestMidfielderToPoB = mate;
        }
    }
}
