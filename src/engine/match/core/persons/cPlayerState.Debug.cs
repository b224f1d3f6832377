namespace ME;

public partial class cPlayerState
{
    /// <summary>Reports where a player differs from what was saved of him.</summary>
    public void equals(cPlayer player)
    {
        cMatch.compare(teamPos, player.teamPos);
        cMatch.compare(freshness, player.freshness);
        personState.rot?.equals(player.rot);
        personState.newRun?.equals(player.newRun);
    }
}
