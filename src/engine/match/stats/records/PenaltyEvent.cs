namespace ME;

public class PenaltyEvent : MatchEvent
{
    private readonly uint postPenaltyPosition;

    public bool WasPenGoal { get; }
    public int GetKeeperForPen { get; }
    public Vector3 PostPenaltyPosition => unpack(postPenaltyPosition);

    public PenaltyEvent(cState state) : base(MatchEventType.Penalty)
    {
        PlayerOnBall = state.prevEngineStateInfo!.GetInt("takerNum");
        Time = state.prevStateTime;
        SetBallPosition(GetBallPos(state.prevStateTime));
        WasPenGoal = state.engineStateVal == engineStates.GOAL;
        Team = state.prevTeamInPlay;
        GetKeeperForPen = state.teams[other(Team)].players.Find(player => player.teamPos == 1)?.playerNum ?? -1;
        postPenaltyPosition = pack(GetBallPos(state.time));
        countThird(Team);
        AddPlayerToNotRender(Team, PlayerOnBall);
    }

    public static bool HasPenaltyData(cState state) => state.prevEngineStateInfo?.ContainsKey("takerNum") == true;
}
