namespace ME;

public class DribbleEvent : MatchEvent
{
    private readonly uint start;
    private readonly v3d from;
    private uint finish;

    public float FinishTime { get; private set; }
    public bool Intercepted { get; private set; }
    public int Intercepter { get; private set; } = -1;
    public Vector3 DribbleStartPosition => unpack(start);
    public Vector3 DribbleEndPosition => unpack(finish);
    /// <summary>Not taken from the packed places, which are coarse and hold the width twice.</summary>
    public float Length { get; private set; }

    public DribbleEvent(int player, TeamID team, float time) : base(MatchEventType.Dribble)
    {
        PlayerOnBall = player;
        Team = team;
        Time = time;
        from = match.ball.getPositionAbs(time);
        start = pack(GetBallPos(time));
        SetBallPosition(GetBallPos(time));
    }

    public void OnDribbleFinish(float time)
    {
        FinishTime = time;
        Length = v3d.distXY(from, match.ball.getPositionAbs(time));
        finish = pack(GetBallPos(time));
    }

    public void SetDribbleIntercepted(int player)
    {
        Intercepter = player;
        Intercepted = true;
    }
}
