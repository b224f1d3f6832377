namespace ME;

public class ShotEvent : MatchEvent
{
    private readonly uint shooterPosition;

    public bool ShotOnTarget { get; }
    public bool ShotBlocked { get; }
    public Vector3 ShooterPosition => unpack(shooterPosition);

    public ShotEvent(cState state, bool onTarget, bool blocked) : base(MatchEventType.Shot)
    {
        PlayerOnBall = state.prevStatePlayerOnBall;
        Team = state.prevTeamInPlay;
        Time = state.time;
        ShotOnTarget = onTarget;
        ShotBlocked = blocked;
        AddPlayerToNotRender(Team, PlayerOnBall);
        shooterPosition = pack(GetBallPos(state.prevStateTime));
        SetBallPosition(GetBallPos(state.time));
        countThird(Team);
    }
}
