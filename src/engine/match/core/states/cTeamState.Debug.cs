namespace ME;

public partial class cTeamState
{
    /// <summary>Reports where a side differs from what was saved of it.</summary>
    public void equals(cTeam team)
    {
        cMatch.compare(lastFreshnessUpdate, team.lastFreshnessUpdate);
        foreach (cPlayerState saved in players)
        {
            if (team.GetPlayerWithNumber(saved.playerNum) is { } player)
                saved.equals(player);
            else
                cDebugMatch.breaky();
        }
    }
}
