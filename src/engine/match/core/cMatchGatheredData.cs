namespace ME;

/// One picture of the pitch that many decisions of a state share.
public partial class cMatchGatheredData
{
    public float time = cMatch.DATA_GATHER_IS_EMPTY;
    public readonly cMatchGatheredTeamData homeData = new(), awayData = new();
    public v3d ballStartPos, ballIntervalPos, ballEndPos;
    public float interval;
    public cTeam? attackingTeam;

    public cMatchGatheredTeamData GetTeamData(TeamID side) => side == TeamID.HOME ? homeData : awayData;
    public cMatchGatheredTeamData GetOppositionData(TeamID side) => side == TeamID.HOME ? awayData : homeData;
}
