namespace ME;

public class cMatchGatheredTeamData
{
    public cMatchGatheredTeamData otherTeamData = null!;
    /// Distance from the player on the ball to his nearest team-mate; 0 when unset.
    public float closestTeammateAtInterval;
    public float closestMidfielderDistanceToPoB;
    public cPlayer? closestMidfielderToPoB, closestPlayerToPoB;
    /// By the side's quick team position.
    public cMatchGatheredPlayerData[] playerData = [];
}
