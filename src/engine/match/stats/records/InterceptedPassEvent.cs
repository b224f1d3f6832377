namespace ME;

public class InterceptedPassEvent : PassEvent
{
    public TeamID TeamIntercepted { get; }
    public int PlayerIntercepted => PassedBall;

    public InterceptedPassEvent(cState state) : base(MatchEventType.Intercept)
    {
        Time = state.time;
        SetBallPosition(GetBallPos(state.time));
        PassedBall = state.prevStatePlayerOnBall;
        PlayerOnBall = state.playerOnBall;
        Team = state.teamInPlay;
        countThird(Team);
        TeamIntercepted = other(Team);
        if (runOf(state, TeamIntercepted, PassedBall) is { } run)
            passedFromPosition = pack(run.positionAbs(state.nextStateTime).toVector3(true));
        AddPlayerToNotRender(Team, PlayerOnBall);
        AddPlayerToNotRender(TeamIntercepted, PassedBall);
    }
}
