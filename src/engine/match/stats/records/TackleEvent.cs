namespace ME;

public class TackleEvent : MatchEvent
{
    private uint positionOfTackle;

    public int GetPlayerTackled { get; }
    public bool IsTackleClearance { get; }
    public TeamID GetTackledTeam => other(Team);
    public Vector3 Position => unpack(positionOfTackle);

    public TackleEvent(cState state, int winner, TeamID team) : base(MatchEventType.Tackle)
    {
        PlayerOnBall = winner;
        Team = team;
        Time = state.time;
        IsTackleClearance = state.clearance;
        GetPlayerTackled = state.engineStateInfo.GetInt("TackleLoserNum", state.prevPlayerOnBall);
        v3d position = runOf(state, team, winner)?.positionAbs(state.time)
            ?? match.teams[team].playerCache[winner].GetPositionAbs(state.time);
        positionOfTackle = pack(position.toVector3(true));
        AddPlayerToNotRender(Team, PlayerOnBall);
        AddPlayerToNotRender(GetTackledTeam, GetPlayerTackled);
        SetBallPosition(GetBallPos(state.time));
        countThird(Team);
    }

    public bool CanCalculatePositionOfTackle() => match.teams[Team].players.ContainsKey(PlayerOnBall);

    public void CalculatePositionOfTackle()
    {
        if (CanCalculatePositionOfTackle())
            positionOfTackle = pack(match.teams[Team].players[PlayerOnBall].GetPositionAbs(Time).toVector3(true));
    }
}
