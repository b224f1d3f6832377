namespace ME;

public class DribbleEvent() : MatchEvent(MatchEventType.Dribble)
{
    private uint start, finish;
    private v3d from;

    public float FinishTime { get; private set; }
    public bool Intercepted { get; private set; }
    public int Intercepter { get; private set; } = -1;
    public Vector3 DribbleStartPosition => unpack(start);
    public Vector3 DribbleEndPosition => unpack(finish);
    /// <summary>Not taken from the packed places, which are coarse and hold the width twice.</summary>
    public float Length { get; private set; }

    public void InitEvent(float startTime, int playerOnBall, TeamID team)
    {
        (Time, PlayerOnBall, Team) = (startTime, playerOnBall, team);
        from = match.ball.getPositionAbs(startTime);
        start = pack(GetBallPos(startTime));
        SetBallPosition(GetBallPos(startTime));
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
