/*
 * Measures the ball and both sides at three moments of the running state: its start, the asked
 * time and its end. PopulateMatchData refills the same two team objects on each call, so whoever
 * still holds one sees the new picture. The team objects then work out distances and the support
 * around the player on the ball.
 */
namespace ME;

/// <summary>One picture of the pitch that many decisions of a state share.</summary>
public class cMatchGatheredData
{
    /// <summary>The newest state that was finished when this was measured.</summary>
    public int madeAfterState;
    public float time = cMatch.DATA_GATHER_IS_EMPTY;
    public readonly cMatchGatheredTeamData homeData = new(), awayData = new();
    public v3d ballStartPos, ballIntervalPos, ballEndPos;
    public float interval;
    public cTeam? attackingTeam;

    /// <summary>
    /// Any side but HOME, UNDEFINED included, gets the away data.
    /// </summary>
    public cMatchGatheredTeamData GetTeamData(TeamID side) => side == TeamID.HOME ? homeData : awayData;
    public cMatchGatheredTeamData GetOppositionData(TeamID side) => side == TeamID.HOME ? awayData : homeData;

    public void PopulateMatchData(cMatch match, float matchTime)
    {
        time = matchTime;
        // Positions are asked for by time since the state's start: a state from 10 to 10.5
        // measured at 10.2 gives an interval of about 0.2 and a stateLength of 0.5.
        interval = matchTime - match.time;
        float stateLength = match.nextStateTime - match.time;
        ballStartPos = match.ball.getPosition(0f);
        ballIntervalPos = interval == 0f ? ballStartPos : match.ball.getPosition(interval);
        ballEndPos = match.ball.getPosition(stateLength);
        attackingTeam = match.attackers;

        homeData.ResetTeamData();
        awayData.ResetTeamData();
        homeData.otherTeamData = awayData;
        awayData.otherTeamData = homeData;
        homeData.PopulatePlayerPositionData(match.HomeTeam, interval, stateLength);
        awayData.PopulatePlayerPositionData(match.AwayTeam, interval, stateLength);
        // Distances need the end positions of both sides, so these two calls must follow both
        // position calls and the linking of otherTeamData.
        homeData.PopulatePlayerDistances(match, match.HomeTeam);
        awayData.PopulatePlayerDistances(match, match.AwayTeam);
    }
}
