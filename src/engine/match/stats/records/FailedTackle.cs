namespace ME;

/// <summary>A tackle that a player got past. The record belongs to the side that kept the ball.</summary>
public class FailedTackle : MatchEvent
{
    public int GetPlayerWhoFailed { get; }
    public TeamID GetFailedTeam { get; }

    public FailedTackle(cState state) : base(MatchEventType.FailedTackle)
    {
        ESI info = state.engineStateInfo;
        Time = state.time;
        PlayerOnBall = info.GetInt("TackleWinnerNum", state.nextPlayerOnBall);
        GetPlayerWhoFailed = info.GetInt("TackleLoserNum", -1);
        GetFailedTeam = (TeamID)info.GetInt("TackleLoserTeam");
        Team = other(GetFailedTeam);
        SetBallPosition(GetBallPos(state.time));
        countThird(Team);
    }
}
