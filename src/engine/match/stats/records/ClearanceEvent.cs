namespace ME;

public class ClearanceEvent : MatchEvent
{
    private readonly uint ballAfterClearance;

    public Vector3 GetBallAfterClearance => unpack(ballAfterClearance);

    public ClearanceEvent(cState state) : base(MatchEventType.Clearance)
    {
        Team = state.teamInPlay;
        PlayerOnBall = state.playerOnBall;
        Time = state.time;
        ballAfterClearance = pack(GetBallPos(state.nextStateTime));
        SetBallPosition(GetBallPos(state.time));
        countThird(Team);
    }
}
